import type { AppState } from '../../core/state/appState';

export const selectBankAccount = (state: AppState) => state.financeBankReducer.bank;
export const selectIsBankLoaded = (state: AppState) => state.financeBankReducer.isSuccess;
/** The banks that an account may belong to. */
export const selectPayoutBanks = (state: AppState) => state.financeBankReducer.xenditBankList;
