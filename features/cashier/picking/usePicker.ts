import { useState } from 'react';
import { findIn } from '../../../core/state/findIn';
import type { Outcome } from '../../../core/state/send';
import { useLatest } from '../../../core/state/useLatest';
import { useStoredList } from '../../../core/state/useStoredList';
import { showSnackbar } from '../../../foundation/notices';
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
    load: async (type) => {
      const first = keyword ? 'search' : 'init';
      const outcome = await load({ limit: 10, keyword }, type === 'loadmore' ? 'next' : first);
      // The rows of the search before stay: nobody may take them for what was found.
      if (type === 'init' && rows.length > 0 && !outcome.ok && outcome.end !== 'outdated') {
        showSnackbar({ text: outcome.message });
      }
      return outcome;
    },
  });
  const latest = useLatest(list);
  /** The seller asks for it, so the same text searches again. */
  const find = (text: string) => findIn(latest(), [keyword, setKeyword], text);
  return {
    list,
    find,
    /** The seller has typed it: the same again only after a lost search. */
    onType: (text: string) => (latest().failure === undefined ? setKeyword(text) : find(text)),
    refresh: () => latest().onRefresh(),
  };
}
