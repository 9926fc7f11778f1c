import type { Thunk } from '../../../core/state/appState';
import { oneAtATime } from '../../../core/state/oneAtATime';
import { ask, failureText, send } from '../../../core/state/send';
import { lacksSuccess } from '../../../core/state/verdict';
import { getErrorMessage } from '../../../foundation/errors';
import { PRODUCT } from '../../../services/product';
import { CREATE_NPS, GET_NPS_STATUS, NPS_STATUS_CREATED, RESET_TOGGLE_NPS } from '../actionTypes';

type Survey = Parameters<typeof PRODUCT.createNPS>[0];

/** Asks whether the seller has answered the survey. */
export const getNpsStatus = () =>
  send(GET_NPS_STATUS, () => PRODUCT.getNpsStatusInfo(), {
    refused: lacksSuccess,
    success: ({ data }) => data ?? {},
    failure: failureText,
  });

/** Sends the survey. */
export function createNps(body: Survey): Thunk<Promise<void>> {
  return (dispatch) =>
    oneAtATime(CREATE_NPS.start.type, true, async () => {
      dispatch(CREATE_NPS.start());
      const answer = await ask(() => PRODUCT.createNPS(body), lacksSuccess);
      if (answer.isOutdated) return;
      if (!answer.ok) dispatch(CREATE_NPS.failure(getErrorMessage(answer.cause)));
      // A success without its status says neither that the survey was taken nor that it wasn't.
      else if (answer.reply.data?.status === true) {
        dispatch(CREATE_NPS.success(true));
        dispatch(RESET_TOGGLE_NPS());
        dispatch(NPS_STATUS_CREATED());
      }
    }) as Promise<void>;
}
