/*
 * Keeps the seller's account together with the state of its requests. A load and a save share one
 * request record, so the latest start, success or failure of either is what the screens see. The
 * account itself changes only with an answered load.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { LOADING } from '../../core/state/requestState';
import {
  IDLE_TRIGGER,
  markFailure,
  markSuccess,
  type TriggerRecord,
} from '../../core/state/triggerRecord';
import type { SellerAccount } from '../../services/types/user';
import { GET_SELLER_ACCOUNT, PATCH_PROFILE, PATCH_PROFILE_RESET } from './actionTypes';

type EditProfileState = TriggerRecord & { sellerData: SellerAccount };

declare module '../../core/state/appState' {
  interface AppState {
    editProfile: EditProfileState;
  }
}

const initial: EditProfileState = { ...IDLE_TRIGGER, sellerData: {} };

export const editProfileReducer = createReducer(initial, (on) => {
  on.addCase(PATCH_PROFILE.success, markSuccess);
  on.addCase(GET_SELLER_ACCOUNT.success, (state, action) => {
    markSuccess(state, action);
    // An answer without an account must not take away the one that is there.
    state.sellerData = action.payload.data ?? state.sellerData;
  });
  // Clears the request's record but keeps the loaded account, as `sellerData` is not in
  // `IDLE_TRIGGER`'s part.
  on.addCase(PATCH_PROFILE_RESET, (state) => ({ ...state, ...IDLE_TRIGGER }));
  on.addMatcher(isAnyOf(PATCH_PROFILE.start, GET_SELLER_ACCOUNT.start), (state, { type }) => {
    // `trigger` tells whether a load or a save is running.
    Object.assign(state, LOADING, { trigger: type });
  });
  on.addMatcher(isAnyOf(PATCH_PROFILE.failure, GET_SELLER_ACCOUNT.failure), markFailure);
});
