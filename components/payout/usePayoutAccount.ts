import { useState } from 'react';
import { loadGuard } from '../../core/state/loadGuard';
import type { Outcome } from '../../core/state/outcome';
import { readable } from '../../foundation/errors';
import type { SellerBankAccount } from '../../services/types/bank';
import type { PayoutAccount } from './types';

type Loaded = {
  /** Empty until the first answer. It stays while it loads again, and after a failure. */
  sellerBankAccountData: PayoutAccount;
  sellerBankAccountDataLoading: boolean;
  /** Why nobody knows how the account is now: without any, show it with "Coba Lagi". */
  failure: string;
};

const FIRST: Loaded = {
  sellerBankAccountData: {},
  sellerBankAccountDataLoading: true,
  failure: '',
};

const asStored = (account: SellerBankAccount): PayoutAccount => {
  const { account_name, account_number, bank_name, bank_code, is_valid } = account;
  return { account_name, account_number, bank_name, bank_code, is_valid };
};

/**
 * The account that income is paid to. Its screen says when to load it:
 *
 *     const account = usePayoutAccount(() => DisbursementUseCase.getBankAccount(dispatch));
 *     useOnFocus(account.reload);
 */
export function usePayoutAccount(
  load: () => Promise<Outcome<SellerBankAccount>>,
  read: (account: SellerBankAccount) => PayoutAccount = asStored,
) {
  const [loaded, setLoaded] = useState(FIRST);
  const [guard] = useState(loadGuard);

  async function reload() {
    const isLatest = guard.begin();
    setLoaded((now) => ({ ...now, sellerBankAccountDataLoading: true, failure: '' }));
    const outcome = await load();
    if (!isLatest() || outcome.end === 'outdated') return;
    const ended = { sellerBankAccountDataLoading: false, failure: '' };
    if (outcome.end === 'unanswered') {
      setLoaded((now) => ({ ...now, ...ended, failure: readable(outcome.message) }));
      return;
    }
    const stored = outcome.ok ? outcome.reply.data : undefined;
    const account = stored ? { ...read(stored), not_have: false } : { not_have: true };
    setLoaded({ ...ended, sellerBankAccountData: account });
  }

  return { ...loaded, reload };
}
