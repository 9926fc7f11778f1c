/*
 * Sends the company's two kinds of change, the whole profile or the address alone, through one
 * `save`. They differ in the request and in the actions that report it; refusals, failures and the
 * loading afterwards are handled alike. The caller gets the outcome, also when the change has
 * failed.
 */
import { getProfile } from '../../core/session/profile';
import type { Thunk } from '../../core/state/appState';
import { isRefusedUnlessPending } from '../../core/state/refusals';
import { failureText, send, WHOLE_REPLY, type Outcome } from '../../core/state/send';
import type { Form } from '../../platform/files/form';
import type { Answer } from '../../services/http/api';
import { PROFILE } from '../../services/profile';
import {
  PATCH_COMPANY_PROFILE,
  PATCH_COMPANY_PROFILE_RESET,
  PUT_PROFILE_WITHOUT_CMS,
  PUT_PROFILE_WITHOUT_CMS_RESET,
} from './actionTypes';

/**
 * Taken from the service's second parameter, so the type follows the request it is sent with.
 */
type CompanyAddress = Parameters<typeof PROFILE.putSellerProfileWithoutCms>[1];

type Change = typeof PATCH_COMPANY_PROFILE | typeof PUT_PROFILE_WITHOUT_CMS;

/** Sends a change of the company, and loads the profile that holds it once it is accepted. */
function save(actions: Change, call: () => Answer<unknown>): Thunk<Promise<Outcome>> {
  return async (dispatch) => {
    const outcome = await dispatch(
      send(actions, call, {
        once: true,
        refused: isRefusedUnlessPending,
        success: WHOLE_REPLY.success,
        failure: failureText,
      }),
    );
    // Nobody waits for this load: the caller has the outcome while the new profile may still be
    // under way. A failed change loads nothing.
    if (outcome.ok) void dispatch(getProfile());
    return outcome;
  };
}

/** Changes the company's whole profile. */
export const patchProfile = (form: Form) =>
  save(PATCH_COMPANY_PROFILE, () => PROFILE.patchSellerProfile(undefined, form));

/** Changes the company's address alone. */
export const putProfileWithoutCms = (body: CompanyAddress) =>
  save(PUT_PROFILE_WITHOUT_CMS, () => PROFILE.putSellerProfileWithoutCms(undefined, body));

export const patchProfileReset = PATCH_COMPANY_PROFILE_RESET;
export const putProfileWithoutCmsReset = PUT_PROFILE_WITHOUT_CMS_RESET;
