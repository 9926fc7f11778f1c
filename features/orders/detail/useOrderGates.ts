import { useEffect } from 'react';
import { selectSeller } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import type { TransactionOrder } from '../../../services/types/order';
import { useNpwpGate } from '../../dashboard/actions';
import { getDocumentList } from '../../documents/actions';
import { getStatus, resetNsfpStock } from '../../tax/actions';
import { getDownloadPdf } from '../actions';
import { factsOf } from '../facts';

/** Whether the order still takes one of the seller's numbers for tax invoices. */
const needsNumber = (order: TransactionOrder) =>
  [3, 8, 5, 36, 37, 38].includes(order.status?.id ?? 0) || factsOf(order).isPrepaidBilling;

/** What each order that arrives asks for, and what the seller owes before any order goes on. */
export function useOrderGates(order: TransactionOrder) {
  const dispatch = useAppDispatch();
  const lacksNpwp = useAppSelector((state) => {
    const seller = selectSeller(state);
    return seller !== undefined && !seller.npwp;
  });

  useEffect(() => {
    if (!order.invoice_number) return;
    void dispatch(getDownloadPdf(order.invoice_number));
    if (needsNumber(order)) void dispatch(getStatus());
    else dispatch(resetNsfpStock());
  }, [dispatch, order]);

  // The gate leads to one of the seller's documents.
  useEffect(() => {
    if (lacksNpwp) void dispatch(getDocumentList({}, 'init'));
  }, [dispatch, lacksNpwp]);
  useNpwpGate();
}
