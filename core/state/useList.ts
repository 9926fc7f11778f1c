import { useState } from 'react';
import { setErrorMessage } from '../../foundation/errors';
import type { Answer } from '../../services/http/api';
import type { Paginator } from '../../services/http/reply';
import { furtherPage } from './furtherPage';
import { joinRows } from './joinRows';
import type { ListRecord } from './listRecord';
import { refusedWith } from './outcome';
import type { RefusalCheck } from './refusals';
import { ask, type Outcome } from './send';
import { useListLoads } from './useListLoads';

type ListRequest<Search extends object, Data, Row> = {
  /** Loads one page. The list stays empty without it. */
  load: ((query: Search & { page: number }) => Answer<Data>) | undefined;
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
  const { load, query = {} as Search, rows, refused, keepsRows, idOf, onAnswer } = request;
  const [found, setFound] = useState<Found<Row>>({ rows: [] });
  const { hasNextPage, nextPage } = found.paginator ?? {};

  async function loadPage(page: number): Promise<Outcome<Data>> {
    if (!load) return refusedWith('');
    const call = (at: number) => load({ ...query, page: at });
    const outcome = await ask(() => furtherPage(call, page, found.paginator?.itemCount), refused);
    if (!outcome.ok || Array.isArray(outcome.reply.data && rows(outcome.reply.data))) {
      return outcome;
    }
    return refusedWith(setErrorMessage(undefined));
  }

  const hasOlderRows = Boolean(keepsRows) && found.rows.length > 0;
  const { isShown, ...progress } = useListLoads({
    search: JSON.stringify(query),
    isOff: !load,
    hasOlderRows,
    load: (kind) => loadPage((kind === 'loadmore' && nextPage) || 1),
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
    hasMore: isShown && Boolean(hasNextPage && nextPage),
  };
}
