import type { Thunk } from '../../core/state/appState';
import { ask, send, WHOLE_REPLY } from '../../core/state/send';
import { wait } from '../../foundation/wait';
import type { Form } from '../../platform/form';
import { PROFILE } from '../../services/profile';
import { GET_SELLER_ACCOUNT, PATCH_PROFILE, PATCH_PROFILE_RESET } from './actionTypes';

/** Loads the account of the person who signs in for the company. */
export const getSellerAccount = () =>
  send(GET_SELLER_ACCOUNT, () => PROFILE.getSellerAccount(), WHOLE_REPLY);

/**
 * Saves the account. `next` starts at once, the success is told a moment later: a form that reloads
 * the account has the new values by the time it confirms them.
 */
export function patchProfile(form: Form, next?: () => Thunk<unknown>): Thunk<Promise<void>> {
  return async (dispatch) => {
    dispatch(PATCH_PROFILE.start());
    const outcome = await ask(() => PROFILE.patchSellerAccount(undefined, form));
    if (!outcome.ok) {
      dispatch(PATCH_PROFILE.failure(outcome.message));
      return;
    }
    if (next) dispatch(next());
    await wait(500);
    dispatch(PATCH_PROFILE.success(outcome.reply.meta?.message ?? ''));
  };
}

export const patchProfileReset = PATCH_PROFILE_RESET;
