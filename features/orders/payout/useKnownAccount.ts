/*
 * Hands out the payout account together with a way to reload it, and asks for the account again
 * whenever the screen gains focus. The account is copied into local state only after a load that
 * ended without failure.
 */
import { useState } from 'react';
import type { PayoutAccount } from '../../../components/payout/types';
import { usePayoutAccount } from '../../../components/payout/usePayoutAccount';
import { useOnFocus } from '../../../core/navigation/useOnFocus';
import { useAppDispatch } from '../../../core/state/appState';
import { DisbursementUseCase } from '../../disbursement/actions';

/** The seller's bank account. The last one known stays while it loads, and after a failure. */
export function useKnownAccount() {
  const dispatch = useAppDispatch();
  const { sellerBankAccountData, sellerBankAccountDataLoading, failure, reload } = usePayoutAccount(
    () => DisbursementUseCase.getBankAccount(dispatch),
  );
  const [account, setAccount] = useState<PayoutAccount>();
  const isKnown = !sellerBankAccountDataLoading && !failure;
  // Setting state during render is allowed here because the comparison stops it: once both are the
  // same object, no further render is asked for.
  if (isKnown && account !== sellerBankAccountData) setAccount(sellerBankAccountData);

  useOnFocus(() => void reload());
  return { account, reload };
}
