import { getProfile } from '../../core/session/profile';
import type { Thunk } from '../../core/state/appState';
import { failureText, send, WHOLE_REPLY, type Outcome } from '../../core/state/send';
import { isRefusedUnlessPending } from '../../core/state/verdict';
import { PROFILE } from '../../services/profile';
import { PUT_PROFILE_WITHOUT_CMS, PUT_PROFILE_WITHOUT_CMS_RESET } from './actionTypes';

export type CompanyAddress = Parameters<typeof PROFILE.putSellerProfileWithoutCms>[1];

/** Saves the company's address, and loads the profile that holds it. */
export function putProfileWithoutCms(body: CompanyAddress): Thunk<Promise<Outcome>> {
  return async (dispatch) => {
    const outcome = await dispatch(
      send(PUT_PROFILE_WITHOUT_CMS, () => PROFILE.putSellerProfileWithoutCms(undefined, body), {
        once: true,
        refused: isRefusedUnlessPending,
        success: WHOLE_REPLY.success,
        failure: failureText,
      }),
    );
    if (outcome.ok) void dispatch(getProfile());
    return outcome;
  };
}

export const putProfileWithoutCmsReset = PUT_PROFILE_WITHOUT_CMS_RESET;
