import { useState } from 'react';
import { loadGuard } from '../../core/state/loadGuard';
import type { Outcome } from '../../core/state/outcome';
import { readable } from '../../foundation/errors';
import type { SellerBankAccount } from '../../services/types/bank';
import type { PayoutAccount } from './types';

type Loaded = {
  /** Empty until the first answer. */
  sellerBankAccountData: PayoutAccount;
  sellerBankAccountDataLoading: boolean;
  /** Why nobody knows whether there is an account: show it with "Coba Lagi". */
  failure: string;
};

const LOADING: Loaded = {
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
  const [loaded, setLoaded] = useState(LOADING);
  const [guard] = useState(loadGuard);

  async function reload() {
    const isLatest = guard.begin();
    setLoaded(LOADING);
    const outcome = await load();
    if (!isLatest() || outcome.end === 'outdated') return;
    const loadedNow = { ...LOADING, sellerBankAccountDataLoading: false };
    const stored = outcome.ok ? outcome.reply.data : undefined;
    if (outcome.end === 'unanswered') {
      setLoaded({ ...loadedNow, failure: readable(outcome.message) });
    } else {
      const account = stored ? { ...read(stored), not_have: false } : { not_have: true };
      setLoaded({ ...loadedNow, sellerBankAccountData: account });
    }
  }

  return { ...loaded, reload };
}
