import type { AppState } from '../../core/state/appState';
import type { PayoutBanks } from '../../core/state/payoutBanks';

export const selectBankAccount = (state: AppState) => state.financeBankReducer.bank;
export const selectIsBankLoaded = (state: AppState) => state.financeBankReducer.isSuccess;
/** The banks that an account may belong to, and how their load goes. */
export const selectPayoutBanks = (state: AppState): PayoutBanks => state.financeBankReducer;
