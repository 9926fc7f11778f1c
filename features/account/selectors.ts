import type { AppState } from '../../core/state/appState';

/** Who signs in for the company; empty until it is loaded. */
export const selectSellerAccount = (state: AppState) => state.editProfile.sellerData;
