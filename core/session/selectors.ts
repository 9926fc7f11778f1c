import type { AppState } from '../state/appState';

export const selectToken = (state: AppState) => state.login.authToken;
export const selectUser = (state: AppState) => state.core.userData;
export const selectSeller = (state: AppState) => state.core.userData.seller;
export const selectIsComplete = (state: AppState) => state.core.statComplete;
