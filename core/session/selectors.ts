/*
 * Plain reads of the app state for the session: the token sits in `login`, the rest in `core`.
 */
import { SELLER_STATUS } from '../../foundation/constants/sellerStatus';
import type { AppState } from '../state/appState';

export const selectToken = (state: AppState) => state.login.authToken;
export const selectUser = (state: AppState) => state.core.userData;
export const selectSeller = (state: AppState) => state.core.userData.seller;
export const selectIsComplete = (state: AppState) => state.core.statComplete;
/**
 * Without a seller the comparison fails, so the answer is false.
 */
export const selectIsSuspended = (state: AppState) =>
  selectSeller(state)?.status === SELLER_STATUS.SUSPENDED;
