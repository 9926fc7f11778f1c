import { createAction, type ActionReducerMapBuilder, type Draft } from '@reduxjs/toolkit';
import type { ApprovalTab } from '../../foundation/constants/approvalStatus';
import type { Answer } from '../../services/http/api';
import type { ApiResponse, Paginator } from '../../services/http/reply';
import type { AppState, Thunk } from './appState';
import { joinRows } from './joinRows';
import { loadGuard } from './loadGuard';
import { loadPage } from './loadPage';
import { neverRefused } from './refusals';
import { WHOLE_REPLY, type Outcome } from './send';
import { SET_APPROVAL_STATUS } from './sharedActions';
import {
  IDLE_TRIGGER,
  markFailure,
  markStart,
  markSuccess,
  type TriggerRecord,
} from './triggerRecord';

/** "loadmore" asks for the next page, "again" for all that are there; the others for the first. */
export type LoadType = 'init' | 'search' | 'pulldown' | 'loadmore' | 'again';

type PullFlag = 'isLoadingPullDown' | 'isPulldown';

/**
 * A register that the admins verify, shown in approval tabs. `Field` holds its rows, absent until
 * the first load.
 */
export type ApprovalList<Field extends string, Row> = TriggerRecord & {
  /** The tab of the last list load of any register. */
  approvalStatus: ApprovalTab;
  /** The tab that the rows belong to: another one doesn't show them. */
  rowsTab?: ApprovalTab;
  paginator?: Paginator;
  loadType?: LoadType;
} & { [field in Field]?: Row[] } & { [flag in PullFlag]?: boolean };

export const EMPTY_APPROVAL_LIST = {
  ...IDLE_TRIGGER,
  approvalStatus: 0,
  loadType: 'init',
} as const satisfies ApprovalList<never, never>;

type Page = { paginator?: Paginator };
export type ApprovalQuery = {
  approval_status?: ApprovalTab;
  keyword?: string;
  sort?: string;
  page?: number;
};

/** The three actions of a register's list load. */
export function approvalListActions<Data extends Page>() {
  return <Name extends string>(name: Name) => ({
    start: createAction<LoadType | undefined, Name>(name),
    success: createAction(
      `${name}_SUCCESS`,
      (reply: ApiResponse<Data>, loadType?: LoadType, tab: ApprovalTab = 0) => ({
        payload: reply,
        meta: { loadType, tab },
      }),
    ),
    failure: createAction<string, `${Name}_FAILURE`>(`${name}_FAILURE`),
  });
}

export type ListActions<Data extends Page> = ReturnType<
  ReturnType<typeof approvalListActions<Data>>
>;

export type Pulls = {
  /** What pulling the list down raises while it loads. */
  flag: PullFlag;
  /** In place of `isLoading`, not beside it. */
  isAlone?: boolean;
};

/** The cases of a register's list and of its approval tab. */
export function approvalListCases<State, Field extends string, Row, Data extends Page>(
  on: ActionReducerMapBuilder<State>,
  actions: ListActions<Data>,
  record: (state: Draft<State>) => ApprovalList<Field, Row>,
  field: Field,
  rows: (data: Data) => Row[] | undefined,
  pulls?: Pulls,
) {
  const pullEnds = pulls && { [pulls.flag]: false };
  on.addCase(SET_APPROVAL_STATUS, (state, { payload }) => {
    Object.assign(record(state), { approvalStatus: payload });
  });
  on.addCase(actions.start, (state, action) => {
    markStart(record(state), { type: action.type });
    Object.assign(record(state), { loadType: action.payload }, pullEnds);
    if (!pulls || action.payload !== 'pulldown') return;
    Object.assign(record(state), { isLoading: !pulls.isAlone, [pulls.flag]: true });
  });
  on.addCase(actions.success, (state, action) => {
    const list = record(state);
    const { data } = action.payload;
    const before: unknown = list[field];
    const held = Array.isArray(before) ? (before as Row[]) : [];
    const { loadType, tab: rowsTab } = action.meta;
    const isMore = loadType === 'loadmore';
    const joined = joinRows(held, (data && rows(data)) ?? [], { isMore });
    markSuccess(list, action);
    Object.assign(list, { [field]: joined, rowsTab, paginator: data?.paginator }, pullEnds);
  });
  on.addCase(actions.failure, (state, action) => {
    markFailure(record(state), action);
    Object.assign(record(state), pullEnds);
  });
}

/** Makes the use case that loads a register's list. */
export function approvalListLoader<Data extends Page>(
  actions: ListActions<Data>,
  setup: {
    call: (query: ApprovalQuery) => Answer<Data>;
    rows: (data: Data) => unknown;
    paginator: (state: AppState) => Paginator | undefined;
  },
) {
  const guard = loadGuard();
  return (query: ApprovalQuery = {}, loadType?: LoadType): Thunk<Promise<Outcome<Data>>> =>
    async (dispatch) => {
      const tab = query.approval_status ?? 0;
      const outcome = await dispatch(
        loadPage(
          {
            start: () => actions.start(loadType),
            success: (reply: ApiResponse<Data>) => actions.success(reply, loadType, tab),
            failure: actions.failure,
          },
          {
            call: (page) => setup.call(loadType ? { ...query, page } : query),
            isMore: loadType === 'loadmore',
            isAgain: loadType === 'again',
            last: setup.paginator,
            guard,
            // Whatever the envelope says, the rows decide.
            refused: neverRefused,
            success: (reply) =>
              reply.data && Array.isArray(setup.rows(reply.data)) ? reply : undefined,
            failure: WHOLE_REPLY.failure,
          },
        ),
      );
      if (outcome.ok) dispatch(SET_APPROVAL_STATUS(tab));
      return outcome;
    };
}
