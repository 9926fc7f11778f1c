import { useState } from 'react';
import { findIn } from '../../../core/state/findIn';
import type { Outcome } from '../../../core/state/send';
import { useLatest } from '../../../core/state/useLatest';
import { useStoredList } from '../../../core/state/useStoredList';
import type { Paginator } from '../../../services/http/reply';
import type { ProductListItem } from '../../../services/types/product';
import type { ProductLoad } from '../store/types';

type Picker = {
  rows: readonly ProductListItem[];
  paginator: Paginator | null;
  load: (query: { limit: number; keyword: string }, type: ProductLoad) => Promise<Outcome>;
};

/** One of the two lists that products are picked from. */
export function usePicker({ rows, paginator, load }: Picker) {
  const [keyword, setKeyword] = useState('');
  const { hasNextPage, nextPage } = paginator ?? {};
  const list = useStoredList({
    rows,
    hasMore: Boolean(hasNextPage && nextPage),
    query: { keyword },
    keepsRows: true,
    load: (type) => {
      const query = { limit: 10, keyword };
      if (type === 'again') return load(query, type);
      return load(query, type === 'loadmore' ? 'next' : keyword ? 'search' : 'init');
    },
  });
  const latest = useLatest(list);
  /** The seller asks for it, so the same text searches again. */
  const find = (text: string) => findIn(latest().onRefresh, [keyword, setKeyword], text);
  return {
    list,
    isSearching: keyword !== '',
    find,
    /** The seller has typed it: the same again only after a lost search. */
    onType: (text: string) => (latest().failure === undefined ? setKeyword(text) : find(text)),
    reload: () => latest().reload(),
  };
}
