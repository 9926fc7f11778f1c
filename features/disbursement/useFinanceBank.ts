import { useState } from 'react';
import { RULES } from '../../components/payout/rules';
import { useAuthorisation } from '../../components/payout/useAuthorisation';
import { usePayoutAccount } from '../../components/payout/usePayoutAccount';
import { useOnFocus } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { showSnackbar } from '../../foundation/notices';
import { selectLacksPassword, selectSellerAccount } from '../account/selectors';
import {
  AUTHORISATION_REQUESTS,
  DisbursementUseCase,
  getXenditBankList,
  prepareAuthorisation,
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
  const bank = usePayoutAccount(() => DisbursementUseCase.getBankAccount(dispatch));
  const { account } = bank;
  const [isChange, setChange] = useState(false);

  const flow = useAuthorisation<'success'>({
    rules: RULES.bank,
    wording: UI_WORDING,
    requests: REQUESTS,
    banks,
    loadBanks: () => void dispatch(getXenditBankList()),
    contact,
    lacksPassword: useAppSelector(selectLacksPassword),
    onSaved(saved) {
      bank.know(saved);
      flow.show('success');
    },
    onSaveFailed({ message: text }) {
      showSnackbar({ text, duration: 'long' });
      void bank.reload();
    },
  });

  useOnFocus(() => {
    dispatch(prepareAuthorisation());
    void bank.reload();
  });

  const open = (options: Parameters<typeof flow.openAccount>[0], change: boolean) => {
    dispatch(prepareAuthorisation());
    setChange(change);
    flow.openAccount(options);
  };
  return {
    ...bank,
    flow,
    isChange,
    onOpenBottomsheet: () => open({}, false),
    onOpenChangeBottomsheet: () => open({ title: 'Ubah Rekening', account }, true),
    onCloseBottomsheetSuccess: flow.close,
  };
}
