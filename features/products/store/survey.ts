import type { Thunk } from '../../../core/state/appState';
import { lookFor } from '../../../core/state/makeSure';
import { oneAtATime } from '../../../core/state/oneAtATime';
import { refusedWith, type Outcome } from '../../../core/state/outcome';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask, failureText, send } from '../../../core/state/send';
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

const surveyTaken = (): Thunk => (dispatch) => {
  dispatch(CREATE_NPS.success(true));
  dispatch(RESET_TOGGLE_NPS());
  dispatch(NPS_STATUS_CREATED());
};

/** Sends the survey. */
export function createNps(body: Survey): Thunk<Promise<Outcome>> {
  return (dispatch) =>
    oneAtATime(CREATE_NPS.start.type, true, async (): Promise<Outcome> => {
      dispatch(CREATE_NPS.start());
      const answer = await ask(() => PRODUCT.createNPS(body), lacksSuccess);
      if (answer.end === 'outdated') return answer;
      if (!answer.ok) {
        dispatch(CREATE_NPS.failure(getErrorMessage(answer.cause)));
      } else if (answer.reply.data?.status === true) {
        dispatch(surveyTaken());
      } else {
        // A success without its status says neither that the survey was taken nor that it wasn't.
        return { ...refusedWith(getErrorMessage(answer.reply)), end: 'unanswered' };
      }
      return answer;
    });
}

/** Whether a survey was taken whose answer got lost: there is one for each seller. */
export const findSurvey = (): Thunk<Promise<Outcome>> => async (dispatch) => {
  const found = await lookFor(
    ask(() => PRODUCT.getNpsStatusInfo(), lacksSuccess),
    (survey) => survey?.status === true,
  );
  if (found.ok) dispatch(surveyTaken());
  return found;
};
