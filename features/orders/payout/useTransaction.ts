/*
 * Picks the remedy for an order whose income can't be paid out, and drives the sheets that carry
 * it out. A press is turned into an account action or a talk with customer service; the
 * authorisation flow then runs the steps, and its results come back through the two save
 * callbacks. The account is loaded again on focus and after a failed save, while a successful save
 * puts the new account in place directly.
 */
import { useState } from 'react';
import { RULES } from '../../../components/payout/rules';
import type { AuthorisationRequests } from '../../../components/payout/types';
import { useAuthorisation } from '../../../components/payout/useAuthorisation';
import { usePayoutAccount } from '../../../components/payout/usePayoutAccount';
import { useOnFocus } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import type { TransactionOrder } from '../../../services/types/order';
import { selectLacksPassword, selectSellerAccount } from '../../account/selectors';
import {
  AUTHORISATION_REQUESTS,
  DisbursementUseCase,
  getXenditBankList,
  prepareAuthorisation,
  UI_WORDING,
  ValidatePasswordUseCase,
} from '../../disbursement/actions';
import { selectPayoutBanks } from '../../disbursement/selectors';
import type { OrderHost } from '../flows.types';
import { showMessage } from '../showMessage';
import { remedyOnDetail, remedyOnList, selectIsAstray, type AccountAction } from './remedies';

const TITLES: Record<AccountAction, string> = {
  add: UI_WORDING.bottomSheetTitle,
  update: 'Pembaruan Rekening',
  change: 'Ubah Rekening',
};

const REQUESTS: AuthorisationRequests = {
  ...AUTHORISATION_REQUESTS,
  // Nothing but the password: what it is for isn't sent here.
  checkPassword: ({ params: { password } }) =>
    ValidatePasswordUseCase.execute({ params: { password } }),
};

/** Helps when an order's income can't be paid out: by the bank account or customer service. */
export function useTransaction(host: OrderHost) {
  const dispatch = useAppDispatch();
  const banks = useAppSelector(selectPayoutBanks);
  const contact = useAppSelector(selectSellerAccount);
  const isAstray = useAppSelector(selectIsAstray);
  // Saving hands its result to know, so the new account shows without another request.
  const { account, reload, know } = usePayoutAccount(() =>
    DisbursementUseCase.getBankAccount(dispatch),
  );
  // Kept as state because it is read again when the save ends: it decides between the sheet and
  // the short message.
  const [action, setAction] = useState<AccountAction>('add');
  /** The one that customer service is asked about. */
  const [order, setOrder] = useState<TransactionOrder>({});

  const flow = useAuthorisation<'contact' | 'added'>({
    rules: RULES.orders,
    wording: UI_WORDING,
    requests: REQUESTS,
    banks,
    loadBanks: () => void dispatch(getXenditBankList()),
    contact,
    lacksPassword: useAppSelector(selectLacksPassword),
    // The host is reloaded too, since its orders were fetched before the account was saved. A
    // first account gets the sheet "added"; an update or a change only gets a message.
    onSaved(saved) {
      know(saved);
      host.reload();
      if (action === 'add') flow.show('added');
      else showMessage(UI_WORDING.changeAccountSuccessfully);
    },
    // What is stored after a failed save isn't certain here, so the account is read again.
    onSaveFailed({ message }) {
      showMessage(message);
      void reload();
    },
  });

  useOnFocus(() => {
    dispatch(prepareAuthorisation());
    void reload();
  });

  /** After a pause in ms where another sheet leaves first. */
  const openAccount = (next: AccountAction, pause?: number) => {
    // Prepares the authorisation anew for each opening, besides the one on focus.
    dispatch(prepareAuthorisation());
    setAction(next);
    flow.openAccount({ title: TITLES[next], pause });
  };
  return {
    /** Undefined until it has loaded. */
    account,
    openAccount,
    /** Adds or changes the account, or calls customer service. */
    handleOnPress(pressed: TransactionOrder) {
      // The list judges by the pressed order alone; the detail judges by the loaded account and
      // isAstray, and leaves the order out.
      const remedy =
        host.name === 'list' ? remedyOnList(pressed) : remedyOnDetail(account, isAstray);
      if (remedy !== 'contact') return openAccount(remedy);
      // The sheet for customer service reads this order from sheets, so it is set along with
      // showing the sheet.
      setOrder(pressed);
      flow.show('contact');
    },
    sheets: { flow, order },
  };
}
