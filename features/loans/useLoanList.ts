import { useState } from 'react';
import type { Outcome } from '../../core/state/outcome';
import { paginateType, type PagedList } from '../../core/state/pagedList';
import { useStoredList } from '../../core/state/useStoredList';
import type { PaginateType } from '../../foundation/constants/paging';
import { useOnApplication } from './applications';

type LoanList<Row, Filters> = {
  list: PagedList<Row>;
  /** What the list is filtered by at first. */
  start: Filters;
  /** Without a type it loads the next page. */
  load: (filters: Filters, type?: PaginateType) => Promise<Outcome>;
};

/** One of the loans' lists. Beranda loads some of them too, three rows each. */
export function useLoanList<Row, Filters extends object>(one: LoanList<Row, Filters>) {
  const { list, start, load } = one;
  const [filters, setFilters] = useState(start);
  const rows = useStoredList({
    rows: list.data,
    hasMore: list.hasNextPage,
    query: filters,
    isHeld: list.isLoading,
    load: (kind) => load(filters, paginateType(kind)),
  });
  useOnApplication(rows.reload);
  return {
    filters,
    change: (part: Partial<Filters>) => setFilters((now) => ({ ...now, ...part })),
    /** What `AppList` takes. */
    rows,
  };
}
