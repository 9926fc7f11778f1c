import { TRANSACTION } from '../../services/transaction';
import type { TransactionSummary } from '../../services/types/order';
import { GET_TRANSACTION_SUMMARY } from './orderSummaryActions';
import { lacksCode200 } from './refusals';
import { send, WHOLE_REPLY } from './send';

/** The tabs of the order list with their counts. One request at a time. */
export const getTransactionSummary = () =>
  send(GET_TRANSACTION_SUMMARY, () => TRANSACTION.getTransactionSummary(), {
    ...WHOLE_REPLY,
    once: true,
    refused: lacksCode200,
    success: ({ meta, data }) =>
      Array.isArray(data) ? { meta, data: withFilterChips(data) } : undefined,
  });

/** The tabs of one order type begin with a chip that opens the filter sheet. */
function withFilterChips(tabs: TransactionSummary): TransactionSummary {
  const filter = { status_id: 0, name: 'filter' };
  return tabs.map(({ type_id, name, count, children }, position) => {
    const chips = children ?? [];
    const hasFilter = position >= 1 && position <= 5;
    return { type_id, name, count, children: hasFilter ? [filter, ...chips] : chips };
  });
}
