import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useOnNews, useOnReturn } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { DONE, LOADING } from '../../../core/state/requestState';
import { useGetService } from '../../../core/state/useGetService';
import { useOwnLoad } from '../../../core/state/useOwnLoad';
import { noop } from '../../../foundation/values';
import { FINANCES } from '../../../services/finances';
import type { AvailableLoan } from '../../../services/types/loan';
import type { TransactionOrder } from '../../../services/types/order';
import { getTransactionDetail } from '../../orders/actions';
import { selectOrder } from '../selectors';
import { getPoFinanceDetail } from '../store/loanApply/actions';
import { setSelectedLoanAvailable } from '../store/loanAvailable/actions';

/** The apply screen's order with its loads, which run again after each accepted application. */
export function useOrderOfLoan(given: TransactionOrder | undefined) {
  const dispatch = useAppDispatch();
  const { order, isWaiting, search, chooseGiven } = useGivenOrder(given);
  const isSuccessApply = useAppSelector((state) => state.loanApply.isSuccessApply);
  const detail = useAppSelector((state) => state.transaction.detailTransaction);

  const terms = useOwnLoad(getPoFinanceDetail);

  const load = ({ invoice_number }: AvailableLoan) => {
    if (!invoice_number) return;
    terms.load(invoice_number);
    void dispatch(getTransactionDetail(invoice_number));
  };
  const loadAnew = useEffectEvent((order: AvailableLoan, _application: boolean) => load(order));
  useEffect(() => loadAnew(order, isSuccessApply), [order, isSuccessApply]);
  // An order's own page, which this one leads to, leaves no order behind in the store.
  useOnReturn(() => load(order));
  useOnNews(() => load(order));

  // Another order's detail says nothing of this one.
  const held = detail.data.invoice_number;
  const isOther = held !== undefined && held !== order.invoice_number;
  const loaded = isOther && !detail.isError ? LOADING : { ...detail, ...(isOther && { data: {} }) };
  const searched = search.isError ? search : LOADING;
  return {
    order,
    state: isWaiting ? searched : order.invoice_number ? loaded : DONE,
    terms: { ...terms, load: () => terms.load(order.invoice_number ?? '') },
    reload: () => (isWaiting ? chooseGiven() : load(order)),
  };
}

const NO_ORDER: AvailableLoan = {};

const findOrder = ({ sales_order_number: keyword }: TransactionOrder) =>
  FINANCES.getFinanceLoanAvailable({ keyword, page: 1 });

/** An order that isn't open for financing: no lender takes it. */
const asLoan = (order: TransactionOrder): AvailableLoan => ({
  invoice_number: order.invoice_number,
  vso: order.sales_order_number,
  grand_total: order.price_total_buyer ?? order.price_grandtotal,
  buyer_name: order.users?.profile?.name,
  buyer_group: order.buyer_name,
  due_at: order.due_at,
});

/**
 * The order that the seller applies for: the one chosen before the screen opened, or the one that
 * an order's own page hands over, which is then chosen first.
 */
function useGivenOrder(given: TransactionOrder | undefined) {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(selectOrder);
  const { state: search, service: find } = useGetService(findOrder);
  const invoice = given?.invoice_number;
  const isChosen = !given || (search.isSuccess && selected.invoice_number === invoice);

  async function choose(order: TransactionOrder) {
    const page = await find(order);
    const row = page?.finances?.find((one) => one.invoice_number === order.invoice_number);
    dispatch(setSelectedLoanAvailable(row ?? asLoan(order)));
  }
  // A failure is in the search's state.
  const chooseGiven = () => void (given && choose(given).catch(noop));
  // Another order may be chosen while other screens cover this one.
  const isFocused = useIsFocused();
  const open = useEffectEvent(() => {
    if (!isChosen) chooseGiven();
  });
  useEffect(() => {
    if (invoice && isFocused) open();
  }, [invoice, isFocused]);

  return {
    order: isChosen ? selected : NO_ORDER,
    isWaiting: Boolean(invoice) && !isChosen,
    search,
    chooseGiven,
  };
}
