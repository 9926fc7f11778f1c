import type { AppState } from '../../core/state/appState';
import type { PayoutBanks } from '../../core/state/payoutBanks';

/** The banks that an account may belong to, and how their load goes. */
export const selectPayoutBanks = (state: AppState): PayoutBanks => state.financeBankReducer;
