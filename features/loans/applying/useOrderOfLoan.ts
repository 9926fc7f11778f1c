import { useEffect, useEffectEvent } from 'react';
import { useOnReturn } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { DONE, LOADING } from '../../../core/state/requestState';
import type { AvailableLoan } from '../../../services/types/loan';
import type { TransactionOrder } from '../../../services/types/order';
import { getTransactionDetail } from '../../orders/actions';
import { getPoFinanceDetail } from '../store/loanApply/actions';
import { useGivenOrder } from './useGivenOrder';

/** The apply screen's order with its loads, which run again after each accepted application. */
export function useOrderOfLoan(given: TransactionOrder | undefined) {
  const dispatch = useAppDispatch();
  const { order, isWaiting, search, chooseGiven } = useGivenOrder(given);
  const isSuccessApply = useAppSelector((state) => state.loanApply.isSuccessApply);
  const detail = useAppSelector((state) => state.transaction.detailTransaction);

  const load = ({ invoice_number }: AvailableLoan) => {
    if (!invoice_number) return;
    void dispatch(getPoFinanceDetail(invoice_number));
    void dispatch(getTransactionDetail(invoice_number));
  };
  const loadAnew = useEffectEvent((order: AvailableLoan, _application: boolean) => load(order));
  useEffect(() => loadAnew(order, isSuccessApply), [order, isSuccessApply]);
  // An order's own page, which this one leads to, leaves no order behind in the store.
  useOnReturn(() => load(order));

  // Another order's detail says nothing of this one.
  const held = detail.data.invoice_number;
  const isOther = held !== undefined && held !== order.invoice_number;
  const loaded = isOther && !detail.isError ? LOADING : { ...detail, ...(isOther && { data: {} }) };
  const searched = search.isError ? search : LOADING;
  return {
    order,
    state: isWaiting ? searched : order.invoice_number ? loaded : DONE,
    reload: () => (isWaiting ? chooseGiven() : load(order)),
  };
}
