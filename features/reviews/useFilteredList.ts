import { useState } from 'react';
import { findIn } from '../../core/state/findIn';
import { lacksSuccess } from '../../core/state/refusals';
import { useList } from '../../core/state/useList';
import type { Answer } from '../../services/http/api';
import type { Paginator } from '../../services/http/reply';

type Page<Row> = { rating?: Row[]; paginator?: Paginator };

type FilteredList<Search, Row> = {
  load: ((query: Search & { page: number; limit: number }) => Answer<Page<Row>>) | undefined;
  onAnswer?: (page: Page<Row>) => void;
};

/**
 * A list whose filters the seller changes. Each change loads it, also one to what it is already.
 * While its first page is on the way no row shows.
 */
export function useFilteredList<Search extends object, Row>(request: FilteredList<Search, Row>) {
  const [filters, setFilters] = useState<Partial<Search>>({});
  const list = useList({
    ...request,
    query: { limit: 10, ...filters } as Search & { limit: number },
    rows: ({ rating }) => rating ?? [],
    refused: lacksSuccess,
  });
  const filter = (change: Partial<Search>) =>
    findIn(list.onRefresh, [filters, setFilters], { ...filters, ...change });
  const isLoading = list.isLoading || list.isRefreshing;
  return {
    filters,
    filter,
    list: { ...list, isLoading, data: isLoading ? undefined : list.data },
  };
}
