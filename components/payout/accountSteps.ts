import type { PayoutChannel } from '../../services/types/bank';
import { checkAccount, isChecked, markMissing } from './accountCheck';
import type { SheetState, SheetSteps } from './sheetSteps';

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
