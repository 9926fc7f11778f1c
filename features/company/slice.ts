/*
 * Keeps the progress of the last profile change in a single record that two requests share.
 * Whichever runs later overwrites what the other left, and either reset brings back the idle
 * record.
 */
import { createReducer } from '@reduxjs/toolkit';
import { DONE } from '../../core/state/requestState';
import {
  IDLE_TRIGGER,
  markFailure,
  markStart,
  triggerCases,
  type TriggerRecord,
} from '../../core/state/triggerRecord';
import {
  PATCH_COMPANY_PROFILE,
  PATCH_COMPANY_PROFILE_RESET,
  PUT_PROFILE_WITHOUT_CMS,
  PUT_PROFILE_WITHOUT_CMS_RESET,
} from './actionTypes';

/**
 * This extends only the type; the reducer still has to be registered under the same key.
 */
declare module '../../core/state/appState' {
  interface AppState {
    /** How the last change of the company's profile went; the profile itself is `core.userData`. */
    companyProfile: TriggerRecord;
  }
}

export const companyProfileReducer = createReducer(IDLE_TRIGGER, (on) => {
  triggerCases(on, (state) => state, [PATCH_COMPANY_PROFILE]);
  on.addCase(PATCH_COMPANY_PROFILE_RESET, () => IDLE_TRIGGER);
  on.addCase(PUT_PROFILE_WITHOUT_CMS.start, markStart);
  // Writes into the draft, so members that DONE doesn't name keep their values; trigger tells
  // which request has ended.
  on.addCase(PUT_PROFILE_WITHOUT_CMS.success, (state, { type }) => {
    Object.assign(state, DONE, { trigger: type });
  });
  on.addCase(PUT_PROFILE_WITHOUT_CMS.failure, markFailure);
  on.addCase(PUT_PROFILE_WITHOUT_CMS_RESET, () => IDLE_TRIGGER);
});
