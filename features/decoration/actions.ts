import type { Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { oneAtATime } from '../../core/state/oneAtATime';
import { lacksCode200 } from '../../core/state/refusals';
import { ask, REPLY_OR_FAILURE, send, type Outcome } from '../../core/state/send';
import type { Form } from '../../platform/files/form';
import { SETTINGS } from '../../services/settings';
import { GET_STORE_DECORATION_STATUS, PATCH_STORE_DECORATION_STATUS } from './actionTypes';

const loads = loadGuard();

/** Loads how the store page looks. */
export const getStoreDecoration = () =>
  send(GET_STORE_DECORATION_STATUS, SETTINGS.getSettingBanner, {
    ...REPLY_OR_FAILURE,
    refused: lacksCode200,
    isLatest: loads.begin(),
  });

/** Forgets it, also what is still on its way. */
export function getStoreDecorationReset() {
  loads.end();
  return GET_STORE_DECORATION_STATUS.reset();
}

/** Saves the banner. It counts as saved once the store page has been loaded again, or failed to. */
export function patchStoreDecoration(form: Form): Thunk<Promise<Outcome>> {
  const { start, success, failure } = PATCH_STORE_DECORATION_STATUS;
  return (dispatch) =>
    oneAtATime(start.type, true, async () => {
      dispatch(start());
      const outcome = await ask(() => SETTINGS.patchSettingBanner(form), lacksCode200);
      if (outcome.ok) {
        await dispatch(getStoreDecoration());
        dispatch(success(outcome.reply));
      } else if (outcome.end !== 'outdated') {
        dispatch(failure({ message: outcome.message }));
      }
      return outcome;
    });
}

export const patchStoreDecorationReset = PATCH_STORE_DECORATION_STATUS.reset;
