import type { Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import type { Failure } from '../../core/state/outcome';
import { lacksCode200, lacksSuccess } from '../../core/state/refusals';
import { ask, failureText, send, type Outcome } from '../../core/state/send';
import { getErrorMessage, getRefusal } from '../../foundation/errors';
import type { Form } from '../../platform/files/form';
import { COMPANY } from '../../services/company';
import { USER } from '../../services/user';
import {
  CHECK_NIB_STATE,
  COMPLETE,
  COMPLETE_RESET_STATE,
  DOCUMENT,
  DRAFT,
  RESET_LOCAL,
} from './actionTypes';
import {
  activityLookup,
  areaLookup,
  bumnLookup,
  fieldLookup,
  LOOKUPS,
  organizationLookup,
} from './lookups';
import { selectDraftStatus } from './selectors';

export { activityLookup, areaLookup, bumnLookup, fieldLookup, organizationLookup };

export const getBUMN = bumnLookup.load;
export const getOrganization = organizationLookup.load;
export const getBusinessActivities = activityLookup.load;
export const getBusinessField = fieldLookup.load;
export const getArea = areaLookup.load;

/** Loads the beginning of all these lists, for a form that offers them. */
export const loadLookups = (): Thunk => (dispatch) => {
  for (const { load } of LOOKUPS) void dispatch(load({}, 'init'));
};

/** The wizard knows a check without an answer by this first word. */
export const NETWORK_FAILURE = 'Network Error';

export const checkFailure = (_message: string, cause: unknown, end?: Failure['end']) =>
  end === 'unanswered' && !getRefusal(cause).message ? NETWORK_FAILURE : getErrorMessage(cause);

const nibChecks = loadGuard();

/** Asks the business register for a licence number. */
export const checkNib = (body: { nib: string; npwp?: string }) =>
  send(CHECK_NIB_STATE, () => COMPANY.checkNib(body), {
    refused: lacksCode200,
    success: (reply) => reply.data ?? null,
    failure: checkFailure,
    isLatest: nibChecks.begin(),
  });

/** The answer of a check under way counts for nothing any more. */
export const dropNibCheck = (): Thunk => (dispatch, getState) => {
  nibChecks.end();
  dispatch(RESET_LOCAL(selectDraftStatus(getState())));
};

/** Hands in the company's data; `onAccepted` runs only when the marketplace has taken them. */
export function completeData(form: Form, onAccepted?: () => void): Thunk<Promise<Outcome>> {
  return async (dispatch) => {
    const outcome = await dispatch(
      send(COMPLETE, () => USER.completeSeller(form), {
        once: true,
        refused: lacksSuccess,
        success: (reply) => reply,
        failure: failureText,
      }),
    );
    if (outcome.ok) onAccepted?.();
    return outcome;
  };
}

export function postDraftProfile(form: Form): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    const token = getState().core.auth?.token;
    await dispatch(
      send(DRAFT, () => USER.draftProfile(form, token), {
        once: true,
        refused: lacksSuccess,
        success: (reply) => reply.data?.status ?? null,
        failure: failureText,
      }),
    );
  };
}

export function getDocument(): Thunk<Promise<void>> {
  return async (dispatch) => {
    const outcome = await ask(() => USER.getDocument(), lacksSuccess);
    if (outcome.ok) dispatch(DOCUMENT.success(outcome.reply.data));
    else if (outcome.end !== 'outdated') dispatch(DOCUMENT.failure(outcome.message));
  };
}

export { handOver } from './form/handOver';

// The server's draft status outlives these resets: callers hand over the current one.
export const resetState = COMPLETE_RESET_STATE;
export const resetLocal = RESET_LOCAL;
export const resetComplete = COMPLETE.reset;
export const onCloseDraftModal = DRAFT.closeModal;
