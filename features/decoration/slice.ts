/*
 * Holds the loaded profile and the banner's save as two separate request records, so a running or
 * failed save leaves the profile on show untouched.
 */
import { createReducer } from '@reduxjs/toolkit';
import { recordCases } from '../../core/state/recordCases';
import { idleRecord } from '../../core/state/requestState';
import type { StoreDecorationProfile } from '../../services/types/settings';
import { GET_STORE_DECORATION_STATUS, PATCH_STORE_DECORATION_STATUS } from './actionTypes';

const initial = {
  /** How the store page looks. */
  profile: idleRecord<StoreDecorationProfile>({}),
  /** The save of its banner; the answer isn't kept. */
  editBanner: idleRecord({}),
};

declare module '../../core/state/appState' {
  interface AppState {
    storeDecoration: typeof initial;
  }
}

/**
 * `reset` is split off from the load's actions because it restores `profile` alone and keeps
 * `editBanner`. A reply without data is stored as `{}`, so readers can destructure it.
 */
export const storeDecorationReducer = createReducer(initial, (on) => {
  const { reset, ...load } = GET_STORE_DECORATION_STATUS;
  recordCases(on, load, (state) => state.profile, { read: ({ data }) => ({ data: data ?? {} }) });
  on.addCase(reset, (state) => ({ ...state, profile: initial.profile }));
  recordCases(on, PATCH_STORE_DECORATION_STATUS, (state) => state.editBanner);
});
