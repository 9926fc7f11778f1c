import type { AppState } from '../../core/state/appState';

const OPEN_ORDERS = 1;
const WAITING_STATUSES = [1, 2, 3];

/** Orders that wait for the seller: the badge of the Transaksi tab. */
export function selectNewOrderCount(state: AppState): number {
  return state.transaction.summary.data
    .filter((tab) => tab.type_id === OPEN_ORDERS)
    .flatMap((tab) => tab.children ?? [])
    .filter((status) => WAITING_STATUSES.includes(status.status_id ?? 0))
    .reduce((sum, status) => sum + (status.count ?? 0), 0);
}
