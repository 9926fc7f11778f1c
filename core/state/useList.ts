import { useState } from 'react';
import { setErrorMessage } from '../../foundation/errors';
import type { Answer } from '../../services/http/api';
import type { Paginator } from '../../services/http/reply';
import { furtherPage, pagesUpTo } from './furtherPage';
import { joinRows } from './joinRows';
import type { ListLoad, ListRecord } from './listRecord';
import { refusedWith } from './outcome';
import type { RefusalCheck } from './refusals';
import { ask, type Outcome } from './send';
import { useListLoads } from './useListLoads';

type ListRequest<Search extends object, Data, Row> = {
  /** Loads one page. The list stays empty without it. */
  load: ((query: Search & { page: number }) => Answer<Data>) | undefined;
  /** What each load brings with it, of however many pages. */
  onLoad?: () => void;
  /** Filters and keyword. Other values load other rows; an answer to the old ones is dropped. */
  query?: Search;
  /** Where an answer holds its rows. */
  rows: (data: Data) => readonly Row[] | null | undefined;
  refused?: RefusalCheck;
  /** The rows of the search before show until the new ones are there. */
  keepsRows?: boolean;
  /** By what a row is known from one answer to the next: `_id` or `id` when left out. */
  idOf?: (row: Row) => string | number | undefined;
  /** Called with each answer, for what else it says. */
  onAnswer?: (data: Data) => void;
};

type Found<Row> = { rows: readonly Row[]; paginator?: Paginator | null };
type Paged = { paginator?: Paginator | null };

/**
 * A list that one view keeps, page by page:
 *
 *     const vouchers = useList({
 *       load: VOUCHER.list,
 *       query: { status, keyword },
 *       rows: (data) => data.vouchers,
 *     });
 *     return <ListPage title="Voucher" {...vouchers} renderItem={...} />;
 */
export function useList<Data extends Paged, Row, Search extends object = object>(
  request: ListRequest<Search, Data, Row>,
): ListRecord<Row> {
  const { load, onLoad, query = {} as Search, rows, refused, keepsRows, idOf, onAnswer } = request;
  const [found, setFound] = useState<Found<Row>>({ rows: [] });
  const { page, hasNextPage, nextPage, itemCount } = found.paginator ?? {};

  async function loadPages(kind: ListLoad, isWanted: () => boolean): Promise<Outcome<Data>> {
    if (!load) return refusedWith('');
    onLoad?.();
    const call = (at: number) => load({ ...query, page: at });
    const outcome = await ask(() => {
      if (kind === 'loadmore') return furtherPage(call, nextPage ?? 1, itemCount);
      return pagesUpTo(call, kind === 'again' ? page : 1, isWanted);
    }, refused);
    if (!outcome.ok || Array.isArray(outcome.reply.data && rows(outcome.reply.data))) {
      return outcome;
    }
    return refusedWith(setErrorMessage(undefined));
  }

  const hasOlderRows = Boolean(keepsRows) && found.rows.length > 0;
  const { isShown, ...progress } = useListLoads({
    search: JSON.stringify(query),
    isOff: !load,
    length: found.rows.length,
    hasMore: Boolean(hasNextPage && nextPage),
    hasOlderRows,
    load: loadPages,
    take: ({ data }, kind) => {
      const received = (data && rows(data)) ?? [];
      setFound((held) => ({
        rows: joinRows(held.rows, received, { isMore: kind === 'loadmore', idOf }),
        paginator: data?.paginator,
      }));
      if (data) onAnswer?.(data);
    },
  });
  return {
    ...progress,
    data: isShown || hasOlderRows ? found.rows : undefined,
  };
}
