/*
 * Keeps the state of the older document in work: the request's status, the loaded detail and the
 * envelope of the last save. Loading, adding and editing each have their own actions, which `send`
 * ties to a call on `DOCUMENT`. The reducer folds them into one shared status, so the flags tell
 * of whichever request reported last.
 */
import { createReducer } from '@reduxjs/toolkit';
import { lacksSuccess } from '../../../core/state/refusals';
import { requestActions } from '../../../core/state/requestActions';
import { DONE, FAILED, IDLE, LOADING, type FetchStatus } from '../../../core/state/requestState';
import { failureText, send } from '../../../core/state/send';
import { RESET_STATE } from '../../../core/state/sharedActions';
import type { Form } from '../../../platform/files/form';
import { DOCUMENT, type OlderDocument } from '../../../services/document';
import type { ApiResponse } from '../../../services/http/reply';
import type { Id } from '../../../services/types/shared';

type Meta = ApiResponse['meta'];

/** Documents as the older server keeps them. */
type OlderDocumentState = FetchStatus & {
  message?: string;
  detail?: OlderDocument;
  /** The envelope of the last save. */
  data?: Meta;
};

/**
 * Adds the slice to the app's state type, so selectors can read `formDocumentReducers` with its
 * type.
 */
declare module '../../../core/state/appState' {
  interface AppState {
    formDocumentReducers: OlderDocumentState;
  }
}

const GET_DETAIL_DOCUMENT = requestActions<OlderDocument, string>()('GET_DETAIL_DOCUMENT');
const ADD_DOCUMENT = requestActions<Meta, string>()('ADD_DOCUMENT');
const EDIT_DOCUMENT = requestActions<Meta, string>()('EDIT_DOCUMENT');

const initial: OlderDocumentState = IDLE;

export const olderDocumentReducer = createReducer(initial, (on) => {
  for (const { start, failure } of [GET_DETAIL_DOCUMENT, ADD_DOCUMENT, EDIT_DOCUMENT]) {
    on.addCase(start.type, (state) => ({ ...state, ...LOADING }));
    // `detail` and `data` outlive a failure; only the flags and the message change.
    on.addCase(failure, (state, { payload }) => ({ ...state, ...FAILED, message: payload }));
  }
  on.addCase(GET_DETAIL_DOCUMENT.success, (state, { payload }) => ({
    ...state,
    ...DONE,
    detail: payload,
  }));
  for (const { success } of [ADD_DOCUMENT, EDIT_DOCUMENT]) {
    on.addCase(success, (state, { payload }) => ({ ...state, ...DONE, data: payload }));
  }
  // The loaded `detail` and the last envelope survive a reset. The message is cleared by name, so
  // that the spread of the old state doesn't carry it over.
  on.addCase(RESET_STATE, (state) => ({ ...state, ...IDLE, message: undefined }));
});

const options = { failure: failureText, refused: lacksSuccess };

export const fetchDetailDocument = (id: Id) =>
  send(GET_DETAIL_DOCUMENT, () => DOCUMENT.getDetailDocument(id), {
    ...options,
    // A reply without `data` is stored as an empty object, so `detail` is set after every
    // successful load.
    success: ({ data }) => data ?? {},
  });

const saved = { ...options, success: ({ meta }: ApiResponse) => meta, once: true } as const;

export const addDocumentSeller = (form: Form) =>
  send(ADD_DOCUMENT, () => DOCUMENT.addDocument(form), saved);

export const editDocumentSeller = (form: Form) =>
  send(EDIT_DOCUMENT, () => DOCUMENT.updateDocument(form), saved);

export const resetDefault = RESET_STATE;
