import {
  getErrorMessage,
  getErrStatusCode,
  handleNetworkError,
  readable,
} from '../../foundation/errors';
import type { BankAccountCheck, PayoutChannel } from '../../services/types/bank';
import type { AccountPair, SheetState, SheetSteps } from './sheetSteps';

/** What the bank sheet calls in its first phase: bank, number, and the gateway's check of both. */
export function accountSteps(steps: SheetSteps) {
  const { state, host } = steps;

  /** What was said about the account no longer holds for another one. */
  function changeAccount(change: Partial<SheetState>) {
    state.set({
      checkAccountNumberLoading: false,
      checkAccountNumberMessage: '',
      showClearIcon: false,
      ...(host().rules.otherBank !== 'keepsAll' && { checked: undefined }),
      ...change,
    });
  }

  return {
    onOpenDropdown: () => state.set({ dropdownVisible: true }),
    onCloseDropdown: () => state.set({ dropdownVisible: false }),
    onSearchBankChannel(text: string) {
      const { searchesLetters } = host().rules;
      const shown = searchesLetters ? text.replace(/[^a-z]/gi, '') : text;
      state.set({ searchBankChannel: shown, searchedText: text });
    },
    onPressListBank(bank: PayoutChannel) {
      changeAccount({
        bank,
        dropdownVisible: false,
        isBankEmpty: false,
        ...(host().rules.otherBank === 'clearsAll' && { checkAccountNumber: '' }),
      });
    },
    onSearchAccountNumber: (text: string) => changeAccount({ checkAccountNumber: text }),
    onPressClearIcon: () => changeAccount({ checkAccountNumber: '', checked: undefined }),
    onPressCheckButton: () => void checkAccount(steps),
    onChangeTextAccountHolderName: (text: string) => state.set({ accountNameHolderInput: text }),

    /** "Simpan": on to the password, unless the account isn't the one that was checked. */
    onPressSaveAccount() {
      const { checked, showAccountHolder } = state.get();
      if (!steps.isAt('account')) return;
      if (showAccountHolder ? markMissing(steps) : !checked) return;
      if (showAccountHolder || isChecked(state.get())) steps.show('password', 500);
      else void checkAccount(steps);
    },
  };
}

const pairOf = ({ bank, checkAccountNumber }: SheetState): AccountPair => ({
  account_number: checkAccountNumber,
  channel_code: bank.channel_code ?? '',
});

const isSamePair = (a: AccountPair, b: AccountPair | undefined) =>
  a.account_number === b?.account_number && a.channel_code === b.channel_code;

/** Whether the account that is entered is the one that was checked. */
const isChecked = (state: SheetState) => isSamePair(pairOf(state), state.checked);

/** Marks what the account lacks, and says whether anything does. */
function markMissing({ state, host }: SheetSteps) {
  const { account_number, channel_code } = pairOf(state.get());
  state.set({
    isBankEmpty: !channel_code,
    checkAccountNumberMessage: account_number ? '' : host().wording.emptyAccountNumber,
  });
  return !account_number || !channel_code;
}

/** Asks the gateway whether the bank has the account, and shows what it says. */
async function checkAccount(steps: SheetSteps) {
  const { state, host } = steps;
  if (state.get().checkAccountNumberLoading) return;
  const pair = pairOf(state.get());
  const isCurrent = steps.stepCheck();
  state.set({
    checkAccountNumberLoading: true,
    checkAccountNumberMessage: '',
    checked: undefined,
    snackbarMessage: '',
    errorCode: 0,
  });
  const outcome = await host().requests.checkAccount({ params: pair });
  if (!isCurrent() || !isSamePair(pair, pairOf(state.get()))) return;
  if (outcome.ok) showResult(steps, outcome.reply.data ?? {}, pair);
  else if (outcome.end !== 'outdated') showFailure(steps, outcome.cause);
  // Without an answer the same number can be checked again at once, unless the banner holds it up.
  const canRetry = outcome.end === 'unanswered' && !state.get().snackbarMessage;
  state.set({ checkAccountNumberLoading: false, showClearIcon: !canRetry });
}

function showResult(
  { state, host }: SheetSteps,
  { status, bank_account_number, result }: BankAccountCheck,
  pair: AccountPair,
) {
  const { rules, wording } = host();
  if (status === wording.PENDING) {
    state.set({ isStatusPending: true });
  } else if (result?.is_found && (status === 'COMPLETED' || rules.takesAnyStatus)) {
    const { account_holder_name } = result;
    state.set({
      checked: { ...pair, bank_account_number, account_holder_name },
      // The holder is known now; a name typed before may be another one's.
      showAccountHolder: false,
      accountNameHolderInput: '',
      isBannerShown: false,
    });
  } else {
    state.set({ checkAccountNumberMessage: wording.wrongAccountNumber });
  }
}

function showFailure(steps: SheetSteps, cause: unknown) {
  const { state } = steps;
  const status = getErrStatusCode(cause);
  state.set({
    snackbarMessage: handleNetworkError(status) ?? '',
    isBannerShown: true,
    errorCode: status,
  });
  if (status === 429) {
    state.set({ showAccountHolder: true, bottomSheetTitle: 'Ubah Rekening' });
  } else if (status !== 400 || !markMissing(steps)) {
    state.set({ checkAccountNumberMessage: readable(getErrorMessage(cause)) });
  }
}
