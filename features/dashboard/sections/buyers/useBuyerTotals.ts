import { useEffect, useState } from 'react';
import { loadGuard, type Turn } from '../../../../core/state/loadGuard';
import { ask } from '../../../../core/state/send';
import { neverRefused } from '../../../../core/state/verdict';
import type { Answer } from '../../../../services/http/client';
import type { Paginator } from '../../../../services/http/reply';
import type { BuyerTotals } from '../../../../services/types/dashboard';
import type { Query } from '../../../../services/types/shared';

/** The first and the last day, "YYYY-MM-DD"; all days without them. */
export type DateRange = { from?: string; to?: string };
export type BuyerTotal = NonNullable<BuyerTotals['orders']>[number];
export type LoadBuyers = (query: Query) => Answer<BuyerTotals>;

type Page = { rows: BuyerTotal[]; paginator: Paginator };
const NOTHING: Page = { rows: [], paginator: {} };

/** Nothing when the load failed or another one has taken its place. */
async function loadPage(load: LoadBuyers, query: Query, isCurrent: Turn) {
  const outcome = await ask(() => load(query), neverRefused);
  const { orders, paginator = {} } = (outcome.ok && outcome.reply.data) || {};
  return isCurrent() && Array.isArray(orders) ? { rows: orders, paginator } : undefined;
}

const queryOf = (page: number, { from, to }: DateRange): Query => ({
  page,
  start_date: from,
  end_date: to,
});

/** Buyers page by page. A failed load keeps what shows; the next scroll or range asks again. */
export function useBuyerTotals(load: LoadBuyers | undefined) {
  const [{ rows, paginator }, setFound] = useState(NOTHING);
  const [isLoadingMore, setLoadingMore] = useState(false);
  const [range, setRange] = useState<DateRange>({});
  const [guard] = useState(loadGuard);

  useEffect(() => {
    if (!load) return;
    const start = async () => {
      // A new range doesn't wait for the load of the one before, whose answer no longer counts.
      const page = await loadPage(load, queryOf(1, range), guard.begin());
      if (page) setFound(page);
    };
    void start();
  }, [load, range, guard]);

  const { hasNextPage: hasMore = false, nextPage } = paginator;
  async function loadMore() {
    if (!load || !hasMore || !nextPage) return;
    const turn = guard.beginMore();
    if (!turn) return;
    setLoadingMore(true);
    const page = await loadPage(load, queryOf(nextPage, range), turn);
    setLoadingMore(false);
    if (page) setFound({ ...page, rows: [...rows, ...page.rows] });
  }
  return { rows, isLoadingMore, hasMore, show: setRange, loadMore: () => void loadMore() };
}
