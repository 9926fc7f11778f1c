import type { PayoutAccount } from '../../../../components/payout/types';
import { getCachedData, setCachedData } from '../../../../foundation/deviceStorage';
import type { TransactionSummary } from '../../../../services/types/order';

const CLOSED_AT = 'lastNotificationCloseDate';
/** So long a notice that the seller has closed stays away. */
const REST_MS = 12 * 60 * 60 * 1000;

const hasPaidOrders = (summary: TransactionSummary) =>
  summary
    .filter(({ name }) => name === 'Pembayaran')
    .flatMap(({ children = [] }) => children)
    .some(({ name, count = 0 }) => name === 'Pembayaran Terverifikasi' && count > 0);

/** What keeps income from the seller: no account, or a wrong one. */
export function accountProblem(account: PayoutAccount, summary: TransactionSummary) {
  if (account.not_have) return hasPaidOrders(summary) ? 'missing' : undefined;
  return account.is_valid === false ? 'wrong' : undefined;
}

export type AccountProblem = NonNullable<ReturnType<typeof accountProblem>>;

/** A clock that was set back doesn't keep the notice away either. */
export const canShowNotification = () =>
  new Promise<boolean>((resolve) => {
    void getCachedData({
      key: CLOSED_AT,
      onSuccess: (closedAt) => resolve(!(Math.abs(Date.now() - Date.parse(closedAt)) < REST_MS)),
      onError: () => resolve(true),
    });
  });

export const rememberClosing = () => void setCachedData({ key: CLOSED_AT, value: new Date() });
