import { useState } from 'react';
import { RULES } from '../../components/payout/rules';
import { useAuthorisation } from '../../components/payout/useAuthorisation';
import { usePayoutAccount } from '../../components/payout/usePayoutAccount';
import { useOnFocus } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { showSnackbar } from '../../foundation/notices';
import { getSellerAccount } from '../account/actions';
import { selectSellerAccount } from '../account/selectors';
import {
  AUTHORISATION_REQUESTS,
  DisbursementUseCase,
  getXenditBankList,
  PutBankAccountUseCase,
  UI_WORDING,
} from './actions';
import { selectPayoutBanks } from './selectors';

const REQUESTS = { ...AUTHORISATION_REQUESTS, saveAccount: PutBankAccountUseCase.execute };

/** The bank screen: the account, and its change. */
export function useFinanceBank() {
  const dispatch = useAppDispatch();
  const banks = useAppSelector(selectPayoutBanks);
  const contact = useAppSelector(selectSellerAccount);
  const account = usePayoutAccount((callbacks) =>
    DisbursementUseCase.getBankAccount(dispatch, callbacks),
  );
  const { sellerBankAccountData: stored } = account;
  const [isChange, setChange] = useState(false);

  const flow = useAuthorisation<'success'>({
    rules: RULES.bank,
    wording: UI_WORDING,
    requests: REQUESTS,
    banks,
    contact,
    onSaved: () => flow.show('success'),
    onSaveFailed(text) {
      showSnackbar({ text, duration: 'long' });
      void account.reload();
    },
  });

  /** What the sheets need, as far as it isn't there: an earlier load may have failed. */
  function prepare() {
    if (banks.length === 0) void dispatch(getXenditBankList());
    if (!contact.phone_number && !contact.email) void dispatch(getSellerAccount());
  }
  useOnFocus(() => {
    prepare();
    void account.reload();
  });

  const open = (options: Parameters<typeof flow.openAccount>[0], change: boolean) => {
    prepare();
    setChange(change);
    flow.openAccount(options);
  };
  return {
    ...account,
    flow,
    isChange,
    onOpenBottomsheet: () => open({}, false),
    onOpenChangeBottomsheet: () => open({ title: 'Ubah Rekening', account: stored }, true),
    onCloseBottomsheetSuccess() {
      flow.close();
      void account.reload();
    },
  };
}
