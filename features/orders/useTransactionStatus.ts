import { useAppSelector } from '../../core/state/appState';
import type { TransactionLog } from '../../services/types/order';

const STATUSES = {
  processed: [5],
  acceptChangesData: [30],
  billAccepted: [24],
  paid: [21, 8],
  received: [7],
  rejection: [10, 35],
} as const;

/** The newest step of each kind that the order has ever been through. */
export type TransactionStatus = Partial<Record<keyof typeof STATUSES, TransactionLog>>;

function statusOf(logs: readonly TransactionLog[]): TransactionStatus {
  const steps = Object.entries(STATUSES).map(([name, ids]: [string, readonly number[]]) => [
    name,
    logs.find(({ status }) => ids.includes(status?.id ?? 0)),
  ]);
  return Object.fromEntries(steps) as TransactionStatus;
}

/** Of the order on the detail screen. */
export function useTransactionStatus(): TransactionStatus {
  return statusOf(useAppSelector((state) => state.transaction.logs.data));
}
