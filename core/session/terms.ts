import { createAction } from '@reduxjs/toolkit';
import type { ApiResponse } from '../../services/http/reply';
import type { TncStatus } from '../../services/types/terms';
import { USER } from '../../services/user';
import type { Thunk } from '../state/appState';
import { loadGuard } from '../state/loadGuard';
import { lacksPlainSuccess } from '../state/refusals';
import { requestActions } from '../state/requestActions';
import { REPLY_OR_FAILURE, send } from '../state/send';

export const GET_TNC_STATUS = requestActions<ApiResponse<TncStatus>>()('GET_TNC_STATUS');
// Its name is another request's, under which everybody knows it.
export const GET_TNC_STATUS_RESET = createAction('GET_LAST_NOTIFICATION_RESET');

/** Whether the seller has yet to agree to something. What the server doesn't say is no question. */
export const isAgreementMissing = ({ is_tnc_agree, is_privacy_policy_agree }: TncStatus) =>
  is_tnc_agree === false || is_privacy_policy_agree === false;

const loads = loadGuard();

/** The start asks, and the first screen right after it: for so long an answer counts as new. */
const FRESH_MS = 5000;
const loadedAt = new WeakMap<TncStatus, number>();

/** Loads which terms the seller has agreed to, with the current texts. */
export function getTNCStatus(): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    const known = loadedAt.get(getState().dashboard.tnc.data);
    if (known !== undefined && performance.now() - known < FRESH_MS) return;
    const outcome = await dispatch(
      send(GET_TNC_STATUS, () => USER.getTNCStatus(), {
        isLatest: loads.begin(),
        ...REPLY_OR_FAILURE,
        refused: lacksPlainSuccess,
      }),
    );
    if (outcome.ok && outcome.reply.data) loadedAt.set(outcome.reply.data, performance.now());
  };
}

export function getTNCStatusReset(): Thunk {
  return (dispatch) => {
    // A load under way would bring back the former seller's status.
    loads.end();
    dispatch(GET_TNC_STATUS_RESET());
  };
}
