import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { useGetService } from '../../../core/state/useGetService';
import { noop } from '../../../foundation/values';
import { FINANCES } from '../../../services/finances';
import type { AvailableLoan } from '../../../services/types/loan';
import type { TransactionOrder } from '../../../services/types/order';
import { selectOrder } from '../selectors';
import { setSelectedLoanAvailable } from '../store/loanAvailable/actions';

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
export function useGivenOrder(given: TransactionOrder | undefined) {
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
