import type { AppState } from '../../core/state/appState';

/** Who signs in for the company; empty until it is loaded. */
export const selectSellerAccount = (state: AppState) => state.editProfile.sellerData;

/** Who has registered with Google has none until he sets one. */
export const selectLacksPassword = (state: AppState) =>
  selectSellerAccount(state).has_password === false;
