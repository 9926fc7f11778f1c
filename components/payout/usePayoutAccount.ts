import { useState } from 'react';
import { loadGuard } from '../../core/state/loadGuard';
import { getErrorMessage, isServerSilent, readable } from '../../foundation/errors';
import type { SellerBankAccount } from '../../services/types/bank';
import type { PayoutAccount } from './types';

type Callbacks = {
  onSuccess: (account: SellerBankAccount) => void;
  onError: (failure: unknown) => void;
};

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
 * The account that income is paid to. Its owner says when to load it:
 *
 *     const account = usePayoutAccount((callbacks) =>
 *       DisbursementUseCase.getBankAccount(dispatch, callbacks),
 *     );
 *     useOnFocus(account.reload);
 */
export function usePayoutAccount(
  load: (callbacks: Callbacks) => Promise<unknown>,
  read: (account: SellerBankAccount) => PayoutAccount = asStored,
) {
  const [loaded, setLoaded] = useState(LOADING);
  const [guard] = useState(loadGuard);

  async function reload() {
    const isNewest = guard.begin();
    const finish = (result: Partial<Loaded>) => {
      if (isNewest()) setLoaded({ ...LOADING, sellerBankAccountDataLoading: false, ...result });
    };
    setLoaded(LOADING);
    await load({
      onSuccess: (account) =>
        finish({ sellerBankAccountData: { ...read(account), not_have: false } }),
      onError: (failure) =>
        finish(
          isServerSilent(failure)
            ? { failure: readable(getErrorMessage(failure)) }
            : { sellerBankAccountData: { not_have: true } },
        ),
    });
  }

  return { ...loaded, reload };
}
