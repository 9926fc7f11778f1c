import { createReducer } from '@reduxjs/toolkit';
import { joinRows } from '../../core/state/joinRows';
import {
  GET_SHARE_HOLDER,
  PUT_SHARE_HOLDER,
  SET_APPROVAL_STATUS,
} from '../../core/state/sharedActions';
import {
  IDLE_TRIGGER,
  markFailure,
  markStart,
  markSuccess,
  triggerCases,
} from '../../core/state/triggerRecord';
import type { LegalityDocument } from '../../services/types/document';
import { DELETE_DOCUMENT, DOCUMENT_RESET, GET_DOCUMENT_LIST, PATCH_DOCUMENT } from './actionTypes';
import type { DocumentState } from './types';

declare module '../../core/state/appState' {
  interface AppState {
    documentReducer: DocumentState;
  }
}

const idOf = ({ type }: LegalityDocument) => type;

const initial: DocumentState = { ...IDLE_TRIGGER, listDocument: [], data: {}, approvalStatus: 0 };

export const documentReducer = createReducer(initial, (on) => {
  triggerCases(on, (state) => state, [PATCH_DOCUMENT, DELETE_DOCUMENT, PUT_SHARE_HOLDER]);
  on.addCase(GET_DOCUMENT_LIST.start, markStart);
  on.addCase(GET_DOCUMENT_LIST.success, (state, action) => {
    markSuccess(state, action);
    const { data } = action.payload;
    state.rowsTab = action.meta.tab;
    const received = Array.isArray(data) ? data : [];
    state.listDocument = [...joinRows(state.listDocument, received, { isMore: false, idOf })];
  });
  on.addCase(GET_DOCUMENT_LIST.failure, markFailure);
  on.addCase(GET_SHARE_HOLDER.start, markStart);
  on.addCase(GET_SHARE_HOLDER.success, (state, action) => {
    markSuccess(state, action);
    state.data = action.payload.data ?? {};
  });
  on.addCase(GET_SHARE_HOLDER.failure, markFailure);
  on.addCase(DOCUMENT_RESET, (state) => ({ ...state, ...IDLE_TRIGGER }));
  on.addCase(SET_APPROVAL_STATUS, (state, { payload }) => {
    state.approvalStatus = payload;
  });
});
