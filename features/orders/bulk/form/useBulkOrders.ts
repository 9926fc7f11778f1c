import { useState } from 'react';
import { lacksSuccess } from '../../../../core/state/refusals';
import { useList } from '../../../../core/state/useList';
import { TRANSACTION } from '../../../../services/transaction';
import type { TransactionOrder } from '../../../../services/types/order';
import { orderKey } from '../../list/useOrders';
import type { BulkType } from '../texts';
import { filterQuery, type BulkFilter } from './filter';

/** The summary's tab of open orders, and its chip for each action. */
const PLACE = { 'accept-order': { type: 1, status: 1 }, 'sent-order': { type: 1, status: 2 } };

export const invoicesOf = (orders: readonly TransactionOrder[]) =>
  orders.flatMap(({ invoice_number }) => invoice_number ?? []);

type Search = {
  type: BulkType;
  filter: BulkFilter;
  keyword: string;
  /** Called with the orders of each page. */
  onLoaded: (orders: readonly TransactionOrder[]) => void;
};

/** The orders that wait for a bulk action, and how many they are. */
export function useBulkOrders({ type, filter, keyword, onLoaded }: Search) {
  const [total, setTotal] = useState(0);
  const list = useList({
    load: TRANSACTION.getTransactionList,
    query: { limit: 10, ...PLACE[type], ...filterQuery(filter), ...(keyword && { keyword }) },
    rows: ({ orders }) => orders,
    refused: lacksSuccess,
    idOf: orderKey,
    onAnswer: ({ orders, paginator }) => {
      setTotal(paginator?.itemCount ?? 0);
      onLoaded(orders ?? []);
    },
  });
  return { list, total };
}
