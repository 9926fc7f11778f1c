import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOnNews } from '../../core/navigation/useOnFocus';
import type { PagedList } from '../../core/state/pagedList';
import { PAGINATE_TYPE, type PaginateType } from '../../foundation/constants/paging';
import { useOnApplication } from './applications';

type LoanList<Row, Filters> = {
  list: PagedList<Row>;
  /** What the list is filtered by at first. */
  start: Filters;
  /** With a type the first page, without one the next. */
  load: (filters: Filters, type?: PaginateType) => Promise<unknown>;
};

/**
 * When one of the loans' lists loads. Beranda loads some of them too, three rows each: while a list
 * loads nothing is sent for it, and what new filters ask for follows when that load has ended.
 */
export function useLoanList<Row, Filters extends object>(one: LoanList<Row, Filters>) {
  const { list, load } = one;
  const [filters, setFilters] = useState(one.start);
  const asked = useRef<Filters>(undefined);
  const [shown, setShown] = useState<Filters>();
  const [isLoadingMore, setLoadingMore] = useState(false);

  /** Another record loads the list again, so there is one only when a value is another one. */
  const change = (part: Partial<Filters>) =>
    setFilters((now) => {
      const next = { ...now, ...part };
      const names = Object.keys(part) as (keyof Filters)[];
      return names.every((name) => Object.is(next[name], now[name])) ? now : next;
    });
  async function loadFirst() {
    if (list.isLoading) return;
    asked.current = filters;
    await load(filters, PAGINATE_TYPE.RESET);
    setShown(filters);
  }
  async function loadMore() {
    if (list.isLoading) return;
    setLoadingMore(true);
    await load(filters);
    setLoadingMore(false);
  }
  const catchUp = useEffectEvent((wanted: Filters) => {
    if (asked.current !== wanted) void loadFirst();
  });
  useEffect(() => {
    if (!list.isLoading) catchUp(filters);
  }, [list.isLoading, filters]);

  useOnApplication(() => void loadFirst());
  useOnNews(() => void loadFirst());

  const isThere = shown === filters;
  return {
    filters,
    change,
    /** What `AppList` takes. */
    rows: {
      data: isThere ? list.data : undefined,
      isLoading: !isThere || (list.isLoading && list.data.length === 0),
      isLoadingMore,
      hasMore: isThere && list.hasNextPage,
      failure: list.isError ? list.message : undefined,
      onRetry: () => void (list.data.length > 0 ? loadMore() : loadFirst()),
      onEndReached: () => void loadMore(),
    },
    loadFirst,
    /** The rows of new filters are on their way. */
    isFiltering: shown !== undefined && !isThere,
  };
}
