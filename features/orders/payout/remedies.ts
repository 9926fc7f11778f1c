import type { PayoutAccount } from '../../../components/payout/types';
import type { AppState } from '../../../core/state/appState';
import { payoutOutcome } from '../../../foundation/payoutProblem';
import type { PayoutOutcome } from '../../../services/types/orderParts';

/** What the seller can do about the bank account that income is paid to. */
export type AccountAction = 'add' | 'update' | 'change';

/** What would bring an order's income to the seller. */
type Remedy = AccountAction | 'contact';

type Paid = { disbursement_status?: PayoutOutcome | null };

const WRONG_ACCOUNT = 'WRONG_BANK_ACCOUNT';

/** On the list the order itself says what is wrong. */
export const remedyOnList = ({ disbursement_status }: Paid): Remedy =>
  disbursement_status?.code === WRONG_ACCOUNT ? 'change' : 'contact';

/** As the notice on the order detail promises. */
export function remedyOnDetail(account: PayoutAccount | undefined, isAstray: boolean): Remedy {
  if (!account?.account_number) return 'add';
  if (account.is_valid === false) return 'update';
  return isAstray ? 'change' : 'contact';
}

/** Whether the income of the order on the detail went to a wrong account. */
export const selectIsAstray = ({ transaction }: AppState) =>
  payoutOutcome(transaction.logs.data) === WRONG_ACCOUNT;
