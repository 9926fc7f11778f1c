import type { AppState } from '../../core/state/appState';

export const selectSellerAccount = (state: AppState) => state.editProfile.sellerData;
export const selectAccountTrigger = (state: AppState) => state.editProfile.trigger;
export const selectAccountMessage = (state: AppState) => state.editProfile.message;
export const selectIsAccountLoading = (state: AppState) => state.editProfile.isLoading;
