import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import { PAGINATE_TYPE, SHOWN_PAGES, type PaginateType } from '../../foundation/constants/paging';
import type { Answer } from '../../services/http/api';
import type { ApiResponse, Paginator } from '../../services/http/reply';
import type { AppState, Thunk } from './appState';
import { joinRows } from './joinRows';
import type { ListLoad } from './listRecord';
import type { LoadGuard } from './loadGuard';
import { loadPage } from './loadPage';
import { recordCases, type RecordActions } from './recordCases';
import { idleRecord, type RequestRecord } from './requestState';
import { asFailure, type Outcome, type SendActions } from './send';

/** A list that grows page by page. */
export type PagedList<Row> = RequestRecord<Row[]> & ReturnType<typeof pagingOf>;

export function emptyPagedList<Row>(): PagedList<Row> {
  return {
    ...idleRecord<Row[]>([]),
    ...pagingOf(),
    // A list that has never loaded asks for its first page.
    hasNextPage: true,
    nextPage: 1,
  };
}

export function pagingOf(paginator?: Paginator | null) {
  return {
    limit: paginator?.limit ?? 0,
    /** The number of items, not of pages. */
    totalPages: paginator?.itemCount ?? 0,
    page: paginator?.page ?? 0,
    hasPrevPage: paginator?.hasPrevPage ?? false,
    hasNextPage: paginator?.hasNextPage ?? false,
    prevPage: paginator?.prevPage ?? null,
    nextPage: paginator?.nextPage ?? null,
  };
}

/** The cases of one paged list. The success action carries all rows, as `sendPage` joins them. */
export function pagedListCases<State, Row, Page extends { paginator?: Paginator }>(
  on: ActionReducerMapBuilder<State>,
  actions: RecordActions<Page>,
  list: (state: Draft<State>) => PagedList<Row>,
  rows: (page: Page) => Row[] | undefined,
) {
  recordCases(on, actions, list, {
    read: (page) => ({ ...pagingOf(page.paginator), data: rows(page) ?? [] }),
  });
}

type PageRequest<Query, Field extends string, Row, Page> = {
  call: (query: Query) => Answer<Page>;
  /** With the page to load. */
  query: Query;
  /** The reply's field that holds the rows. */
  field: Field;
  /** The rows loaded so far. */
  held: (state: AppState) => Row[];
  /** The newest first page wins, and one further page loads at a time. */
  guard: LoadGuard;
  type?: PaginateType;
};

/** As what `sendPage` loads a `useStoredList`. */
export function paginateType(load: ListLoad): PaginateType | undefined {
  if (load === 'loadmore') return undefined;
  return load === 'again' ? SHOWN_PAGES : PAGINATE_TYPE.RESET;
}

/** How many items each list had at its last page. */
const itemCounts = new WeakMap<LoadGuard, number | undefined>();

/** Loads one page. A further page's rows come behind those that the list holds. */
export function sendPage<
  Query extends { page?: unknown },
  Field extends string,
  Row,
  Page extends { [field in Field]?: Row[] } & { paginator?: Paginator },
>(
  actions: SendActions<Page>,
  { call, query, field, held, guard, type }: PageRequest<Query, Field, Row, Page>,
): Thunk<Promise<Outcome<Page>>> {
  return (dispatch, getState) => {
    const asked = Number(query.page ?? 1);
    const joined = ({ data }: ApiResponse<Page>) => {
      if (!data) return undefined;
      itemCounts.set(guard, data.paginator?.itemCount);
      const received = data[field];
      const rows = Array.isArray(received) ? received : [];
      return { ...data, [field]: joinRows(held(getState()), rows, { isMore: !type }) };
    };
    return dispatch(
      loadPage(actions, {
        call: (page) => call(page === asked ? query : { ...query, page }),
        isMore: !type,
        isAgain: type === SHOWN_PAGES,
        first: asked,
        last: () => ({ page: asked, nextPage: asked, itemCount: itemCounts.get(guard) }),
        guard,
        success: joined,
        failure: asFailure,
      }),
    );
  };
}
