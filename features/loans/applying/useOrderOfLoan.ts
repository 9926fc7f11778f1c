/*
 * Settles which order the apply screen is about and keeps its financing terms and transaction
 * detail loaded. The order comes from the route, ready-made or reshaped from a transaction, and
 * passes through `useOpenOrder`; its invoice number then drives both loads. The detail sits in the
 * shared store, where another order's may still stand, so the state handed out depends on
 * comparing invoice numbers.
 */
import { useEffect, useEffectEvent } from 'react';
import type { RouteParams } from '../../../core/navigation/params';
import { useOnNews, useOnReturn } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { DONE, LOADING } from '../../../core/state/requestState';
import { useOwnLoad } from '../../../core/state/useOwnLoad';
import type { AvailableLoan } from '../../../services/types/loan';
import type { TransactionOrder } from '../../../services/types/order';
import { getTransactionDetail } from '../../orders/actions';
import { getPoFinanceDetail } from '../store/loanApply/actions';
import { useOpenOrder } from '../useOpenOrder';

const NO_ORDER: AvailableLoan = {};

/** An order's own page hands over the order as it knows it. */
const asLoan = (order: TransactionOrder): AvailableLoan => ({
  invoice_number: order.invoice_number,
  vso: order.sales_order_number,
  grand_total: order.price_total_buyer ?? order.price_grandtotal,
  buyer_name: order.users?.profile?.name,
  buyer_group: order.buyer_name,
  due_at: order.due_at,
});

/** The apply screen's order with its loads, which run again after each accepted application. */
export function useOrderOfLoan({ order: chosen, detail: given, pageType }: Given = {}) {
  const dispatch = useAppDispatch();
  const asked = chosen ?? (given && asLoan(given));
  const { state: search, ...open } = useOpenOrder({ order: chosen, asked, kind: pageType });
  const { order = NO_ORDER } = open;
  const { invoice_number: invoice } = order;
  const isSuccessApply = useAppSelector((state) => state.loanApply.isSuccessApply);
  const detail = useAppSelector((state) => state.transaction.detailTransaction);

  const terms = useOwnLoad(getPoFinanceDetail);

  const load = () => {
    // A return to the screen or news may come before the order is known, and then there is nothing
    // to ask for.
    if (!invoice) return;
    terms.load(invoice);
    void dispatch(getTransactionDetail(invoice));
  };
  // The arguments only tie the effect to its two triggers. `isSuccessApply` works as a switch: a
  // flip from true to false loads again just as one from false to true does.
  const loadAnew = useEffectEvent((_invoice: string | undefined, _application: boolean) => load());
  useEffect(() => loadAnew(invoice, isSuccessApply), [invoice, isSuccessApply]);
  // An order's own page, which this one leads to, leaves no order behind in the store.
  useOnReturn(load);
  useOnNews(load);

  // Another order's detail says nothing of this one.
  const held = detail.data.invoice_number;
  // With no number held the store is merely empty, not another order's, and the detail's own state
  // passes through. If A is held while B is wanted, B shows as loading; after a failed request the
  // error stays, but A's data is emptied.
  const isOther = held !== undefined && held !== invoice;
  const loaded = isOther && !detail.isError ? LOADING : { ...detail, ...(isOther && { data: {} }) };
  // A search that has finished still counts as loading until its order is open, so only its
  // failure shows.
  const searched = search.isError ? search : LOADING;
  const isWaiting = Boolean(asked?.invoice_number) && !open.order;
  return {
    order,
    state: isWaiting ? searched : invoice ? loaded : DONE,
    terms: { ...terms, load: () => terms.load(invoice ?? '') },
    reload: isWaiting ? open.reload : load,
  };
}

type Given = RouteParams['loanApply'];
