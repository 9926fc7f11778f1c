import type { Thunk } from '../../core/state/appState';
import { oneAtATime } from '../../core/state/oneAtATime';
import { ask, OUTDATED, send, WHOLE_REPLY, type Outcome } from '../../core/state/send';
import { sessionCheck } from '../../core/state/sessionCheck';
import { wait } from '../../foundation/wait';
import type { Form } from '../../platform/files/form';
import { PROFILE } from '../../services/profile';
import { GET_SELLER_ACCOUNT, PATCH_PROFILE, PATCH_PROFILE_RESET } from './actionTypes';
import { selectSellerAccount } from './selectors';

/** Loads the account of the person who signs in for the company. */
export const getSellerAccount = () =>
  send(GET_SELLER_ACCOUNT, () => PROFILE.getSellerAccount(), WHOLE_REPLY);

/** Loads it where it isn't known, or lacked a password, which the seller may have set elsewhere. */
export const ensureSellerAccount = (): Thunk => (dispatch, getState) => {
  const { phone_number, email, has_password } = selectSellerAccount(getState());
  if ((!phone_number && !email) || has_password === false) void dispatch(getSellerAccount());
};

/**
 * Saves the account. `next` starts at once, the success comes a moment later: a form that reloads
 * the account has the new values by the time it confirms them.
 */
export function patchProfile(form: Form, next?: () => Thunk<unknown>): Thunk<Promise<Outcome>> {
  return (dispatch) =>
    oneAtATime(PATCH_PROFILE.start.type, true, async () => {
      const isSameSession = sessionCheck();
      dispatch(PATCH_PROFILE.start());
      const outcome = await ask(() => PROFILE.patchSellerAccount(undefined, form));
      if (outcome.ok) {
        if (next) dispatch(next());
        await wait(500);
        if (!isSameSession()) return OUTDATED;
        dispatch(PATCH_PROFILE.success(outcome.reply.meta?.message ?? ''));
      } else if (outcome.end !== 'outdated') {
        dispatch(PATCH_PROFILE.failure(outcome.message));
      }
      return outcome;
    });
}

export const patchProfileReset = PATCH_PROFILE_RESET;
