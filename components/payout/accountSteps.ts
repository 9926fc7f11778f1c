import {
  getErrorMessage,
  getErrStatusCode,
  handleNetworkError,
  readable,
} from '../../foundation/errors';
import type { BankAccountCheck, PayoutChannel } from '../../services/types/bank';
import type { AccountPair, Run, RunState } from './run';

const pairOf = ({ bank, checkAccountNumber }: RunState): AccountPair => ({
  account_number: checkAccountNumber,
  channel_code: bank.channel_code ?? '',
});

const isSamePair = (a: AccountPair, b: AccountPair | undefined) =>
  a.account_number === b?.account_number && a.channel_code === b.channel_code;

/** The bank sheet's first phase: bank, number, and the gateway's check of both. */
export function accountSteps(run: Run) {
  const { state } = run;

  /** What was said about the account no longer holds for another one. */
  function changeAccount(change: Partial<RunState>) {
    const { rules } = run.host();
    state.set({
      checkAccountNumberLoading: false,
      checkAccountNumberMessage: '',
      showClearIcon: false,
      ...(rules.otherBank !== 'keepsAll' && { checked: undefined }),
      ...change,
    });
  }

  /** Marks what the account lacks; tells whether anything does. */
  function markMissing() {
    const { account_number, channel_code } = pairOf(state.get());
    state.set({
      isBankEmpty: !channel_code,
      checkAccountNumberMessage: account_number ? '' : run.host().wording.emptyAccountNumber,
    });
    return !account_number || !channel_code;
  }

  function take({ status, bank_account_number, result }: BankAccountCheck, pair: AccountPair) {
    const { rules, wording } = run.host();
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

  function tellFailure(cause: unknown) {
    const status = getErrStatusCode(cause);
    state.set({
      snackbarMessage: handleNetworkError(status) ?? '',
      isBannerShown: true,
      errorCode: status,
    });
    if (status === 429) {
      state.set({ showAccountHolder: true, bottomSheetTitle: 'Ubah Rekening' });
    } else if (status !== 400 || !markMissing()) {
      state.set({ checkAccountNumberMessage: readable(getErrorMessage(cause)) });
    }
  }

  async function check() {
    if (state.get().checkAccountNumberLoading) return;
    const pair = pairOf(state.get());
    const isCurrent = run.turn();
    state.set({
      checkAccountNumberLoading: true,
      checkAccountNumberMessage: '',
      checked: undefined,
      snackbarMessage: '',
      errorCode: 0,
    });
    const outcome = await run.host().requests.checkAccount({ params: pair });
    if (!isCurrent() || !isSamePair(pair, pairOf(state.get()))) return;
    if (outcome.ok) take(outcome.reply.data ?? {}, pair);
    else if (!outcome.isOutdated) tellFailure(outcome.cause);
    // Without an answer the same number can be checked again at once, unless the banner holds it up.
    const canRetry = outcome.end === 'unanswered' && !state.get().snackbarMessage;
    state.set({ checkAccountNumberLoading: false, showClearIcon: !canRetry });
  }

  return {
    onOpenDropdown: () => state.set({ dropdownVisible: true }),
    onCloseDropdown: () => state.set({ dropdownVisible: false }),
    onSearchBankChannel(text: string) {
      const { searchesLetters } = run.host().rules;
      const shown = searchesLetters ? text.replace(/[^a-z]/gi, '') : text;
      state.set({ searchBankChannel: shown, searchedText: text });
    },
    onPressListBank(bank: PayoutChannel) {
      changeAccount({
        bank,
        dropdownVisible: false,
        isBankEmpty: false,
        ...(run.host().rules.otherBank === 'clearsAll' && { checkAccountNumber: '' }),
      });
    },
    onSearchAccountNumber: (text: string) => changeAccount({ checkAccountNumber: text }),
    onPressClearIcon: () => changeAccount({ checkAccountNumber: '', checked: undefined }),
    onPressCheckButton: () => void check(),
    onChangeTextAccountHolderName: (text: string) => state.set({ accountNameHolderInput: text }),

    /** "Simpan": on to the password, unless the account isn't the one that was checked. */
    onPressSaveAccount() {
      const { checked, showAccountHolder } = state.get();
      if (!run.isAt('account')) return;
      if (showAccountHolder ? markMissing() : !checked) return;
      if (showAccountHolder || isSamePair(pairOf(state.get()), checked)) run.show('password', 500);
      else void check();
    },
  };
}
