import type { Failure } from '../../core/state/outcome';
import { getErrorMessage, handleNetworkError, isCutOff, readable } from '../../foundation/errors';
import type { BankAccountCheck, PayoutChannel } from '../../services/types/bank';
import type { SheetState, SheetSteps } from './sheetSteps';

/** Nothing is known of the account that is entered. */
const UNCHECKED = {
  checkAccountNumberLoading: false,
  checkAccountNumberMessage: '',
  isStatusPending: false,
  showClearIcon: false,
  checked: undefined,
  snackbarMessage: '',
  errorCode: 0,
};

/** What the bank sheet calls in its first phase: bank, number, and the gateway's check of both. */
export function accountSteps(steps: SheetSteps) {
  const { state } = steps;

  /** What was said about the account no longer holds for another one. */
  const changeAccount = (change: Partial<SheetState>) => state.set({ ...UNCHECKED, ...change });

  return {
    onOpenDropdown: () => state.set({ dropdownVisible: true }),
    onCloseDropdown: () => state.set({ dropdownVisible: false }),
    onSearchBankChannel: (text: string) => state.set({ searchBankChannel: text }),
    onPressListBank: (bank: PayoutChannel) =>
      changeAccount({ bank, dropdownVisible: false, isBankEmpty: false }),
    onSearchAccountNumber: (text: string) => changeAccount({ checkAccountNumber: text }),
    onPressClearIcon: () => changeAccount({ checkAccountNumber: '' }),
    onPressCheckButton: () => void checkAccount(steps),
    onChangeTextAccountHolderName: (text: string) => state.set({ accountNameHolderInput: text }),

    /** "Simpan": on to the password. */
    onPressSaveAccount() {
      const { checked, showAccountHolder } = state.get();
      if (!steps.isAt('account')) return;
      if (showAccountHolder ? !markMissing(steps) : checked) steps.show('password', 500);
    },
  };
}

/** Marks what the account lacks, and says whether anything does. */
function markMissing({ state, host }: SheetSteps) {
  const { bank, checkAccountNumber } = state.get();
  state.set({
    isBankEmpty: !bank.channel_code,
    checkAccountNumberMessage: checkAccountNumber ? '' : host().wording.emptyAccountNumber,
  });
  return !bank.channel_code || !checkAccountNumber;
}

/** Asks the gateway whether the bank has the account, and shows what it says. */
async function checkAccount(steps: SheetSteps) {
  const { state, host } = steps;
  if (state.get().checkAccountNumberLoading || markMissing(steps)) return;
  const { bank, checkAccountNumber: account_number } = state.get();
  const isCurrent = steps.stepCheck();
  state.set({ ...UNCHECKED, checkAccountNumberLoading: true });
  const params = { account_number, channel_code: bank.channel_code ?? '' };
  const outcome = await host().requests.checkAccount({ params });
  const now = state.get();
  if (!isCurrent() || now.bank !== bank || now.checkAccountNumber !== account_number) return;
  state.set({ checkAccountNumberLoading: false });
  if (outcome.ok) showResult(steps, outcome.reply.data ?? {});
  else if (outcome.end !== 'outdated') showFailure(steps, outcome);
}

function showResult(
  { state, host }: SheetSteps,
  { status, bank_account_number, result }: BankAccountCheck,
) {
  const { rules, wording } = host();
  if (status === wording.PENDING) {
    state.set({ isStatusPending: true });
  } else if (result?.is_found && (status === 'COMPLETED' || rules.takesAnyStatus)) {
    const { account_holder_name } = result;
    state.set({
      checked: { bank_account_number, account_holder_name },
      showClearIcon: true,
      // The holder is known now; a name typed before may be another one's.
      showAccountHolder: false,
      accountNameHolderInput: '',
    });
  } else {
    state.set({ checkAccountNumberMessage: wording.wrongAccountNumber, showClearIcon: true });
  }
}

/** "Cek" stays, for the same account can be asked for again at once. */
function showFailure({ state }: SheetSteps, { cause, code, end }: Failure) {
  if (code === 429) return state.set({ showAccountHolder: true });
  state.set({ checkAccountNumberMessage: readable(getErrorMessage(cause)) });
  if (end !== 'unanswered' || isCutOff(cause)) return;
  state.set({ snackbarMessage: handleNetworkError(code) ?? '', errorCode: code });
}
