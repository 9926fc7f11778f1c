import { isAxiosError } from 'axios';
import type { Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { ask, failureText, send, type Outcome, type SendActions } from '../../core/state/send';
import { lacksCode200, lacksSuccess } from '../../core/state/verdict';
import { getErrorMessage } from '../../foundation/errors';
import type { Form } from '../../platform/form';
import { COMPANY } from '../../services/company';
import type { Answer } from '../../services/http/client';
import type { ApiResponse, Paginator } from '../../services/http/reply';
import { MASTER } from '../../services/master';
import type { LegalityDocumentType } from '../../services/types/document';
import type { MasterQuery } from '../../services/types/master';
import { USER } from '../../services/user';
import {
  AREAS,
  CHECK_NIB_STATE,
  COMPLETE,
  COMPLETE_RESET_STATE,
  DOCUMENT,
  DRAFT,
  GET_BUMN,
  GET_BUSINESS_ACTIVITIES,
  GET_BUSINESS_FIELDS,
  GET_ORGANIZTION,
  RESET_LOCAL,
} from './actionTypes';
import type { CompleteState, LoadType } from './types';

/** One paged list to choose from. `keyword` searches in it. */
function lookup<Page extends object>(
  actions: SendActions<Page, string>,
  call: (query: MasterQuery) => Answer<Page>,
  paginator: (state: CompleteState) => Paginator | null,
) {
  const guard = loadGuard();
  return (query: MasterQuery = {}, loadType?: LoadType): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      const isMore = loadType === 'loadmore';
      const nextPage = paginator(getState().complete)?.nextPage;
      if (isMore && !nextPage) return;
      const turn = isMore ? guard.beginMore() : guard.begin();
      if (!turn) return;
      const page = isMore ? nextPage : loadType ? 1 : query.page;
      await dispatch(
        send(
          { ...actions, success: (reply: Page) => ({ ...actions.success(reply), loadType }) },
          () => call({ ...query, page }),
          {
            turn,
            refused: lacksSuccess,
            success: (reply) => reply.data ?? ({} as Page),
            failure: failureText,
          },
        ),
      );
    };
}

export const getBUMN = lookup(GET_BUMN, MASTER.getBUMN, (s) => s.paginatorBUMN);
export const getOrganization = lookup(
  GET_ORGANIZTION,
  MASTER.getOrganization,
  (s) => s.paginatorOrganization,
);
export const getBusinessActivities = lookup(
  GET_BUSINESS_ACTIVITIES,
  MASTER.getBusinessActivities,
  (s) => s.paginatorActivities,
);
export const getBusinessField = lookup(
  GET_BUSINESS_FIELDS,
  MASTER.getBusinessField,
  (s) => s.paginatorFields,
);
export const getArea = lookup(AREAS, MASTER.getAreaMaster, (s) => s.paginatorArea);

/** The wizard knows a check without an answer by this first word. */
export const NETWORK_FAILURE = 'Network Error';

/** The register's refusals come as a text, or as a list of entries with the text in `value`. */
export function checkFailure(_message: string, cause: unknown): string {
  if (isAxiosError(cause) && !cause.response) return NETWORK_FAILURE;
  const reply = isAxiosError<ApiResponse | undefined>(cause)
    ? cause.response?.data
    : (cause as ApiResponse | undefined);
  const message: unknown = reply?.meta?.message;
  const value: unknown = Array.isArray(message) ? message[0]?.value : undefined;
  return typeof value === 'string' && value ? value : getErrorMessage(cause);
}

/** Asks the business register for a licence number. */
export const checkNib = (body: { nib: string; npwp?: string }) =>
  send(CHECK_NIB_STATE, () => COMPANY.checkNib(body), {
    refused: lacksCode200,
    success: (reply) => reply.data ?? null,
    failure: checkFailure,
  });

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
    else if (!outcome.isOutdated) dispatch(DOCUMENT.failure(outcome.message));
  };
}

/** Deletes a document at the server. Whether that worked changes nothing for the caller. */
export const deleteDocumentFile =
  (type: LegalityDocumentType): Thunk<Promise<Outcome>> =>
  () =>
    ask(() => USER.deleteDocument(type));

export { handOver } from './form/handOver';

// The server's draft status outlives these resets: callers hand over the current one.
export const resetState = COMPLETE_RESET_STATE;
export const resetLocal = RESET_LOCAL;
export const resetComplete = COMPLETE.reset;
export const onCloseDraftModal = DRAFT.closeModal;
