/*
 * Holds the documents as last loaded next to the shareholder of the shareholder form. Requests of
 * both kinds write to the same trigger fields, so a reset clears the outcome of either. The
 * success matchers at the end put the received data itself into the state.
 */
import { createReducer } from '@reduxjs/toolkit';
import { joinRows } from '../../core/state/joinRows';
import {
  GET_SHARE_HOLDER,
  PUT_SHARE_HOLDER,
  SET_APPROVAL_STATUS,
} from '../../core/state/sharedActions';
import { IDLE_TRIGGER, triggerCases, type TriggerRecord } from '../../core/state/triggerRecord';
import type { ApprovalTab } from '../../foundation/constants/approvalStatus';
import type { Shareholder } from '../../services/types/companyRecords';
import type { LegalityDocument } from '../../services/types/document';
import { DELETE_DOCUMENT, DOCUMENT_RESET, GET_DOCUMENT_LIST, PATCH_DOCUMENT } from './actionTypes';

type DocumentState = TriggerRecord & {
  /** In the marketplace's order. */
  listDocument: LegalityDocument[];
  /** The shareholder that the shareholder form loaded last. */
  data: Shareholder;
  /** The tab of the last list load of any register. */
  approvalStatus: ApprovalTab;
  /** The tab that the list belongs to. */
  rowsTab?: ApprovalTab;
};

declare module '../../core/state/appState' {
  interface AppState {
    documentReducer: DocumentState;
  }
}

const idOf = ({ type }: LegalityDocument) => type;

const initial: DocumentState = { ...IDLE_TRIGGER, listDocument: [], data: {}, approvalStatus: 0 };

export const documentReducer = createReducer(initial, (on) => {
  triggerCases(on, (state) => state, [
    GET_DOCUMENT_LIST,
    PATCH_DOCUMENT,
    DELETE_DOCUMENT,
    GET_SHARE_HOLDER,
    PUT_SHARE_HOLDER,
  ]);
  // Only the trigger fields go back to idle: the list, the shareholder and both tabs stay.
  on.addCase(DOCUMENT_RESET, (state) => ({ ...state, ...IDLE_TRIGGER }));
  on.addCase(SET_APPROVAL_STATUS, (state, { payload }) => {
    state.approvalStatus = payload;
  });
  // Redux Toolkit refuses an addCase after a matcher, so the matchers stand last.
  on.addMatcher(GET_DOCUMENT_LIST.success.match, (state, { payload, meta }) => {
    const received = Array.isArray(payload.data) ? payload.data : [];
    // The tab comes from the request, as approvalStatus may have changed while the answer was on
    // its way.
    state.rowsTab = meta.tab;
    state.listDocument = [...joinRows(state.listDocument, received, { isMore: false, idOf })];
  });
  on.addMatcher(GET_SHARE_HOLDER.success.match, (state, { payload }) => {
    state.data = payload.data ?? {};
  });
});
