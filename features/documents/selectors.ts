import type { AppState } from '../../core/state/appState';
import type { LegalityDocumentType } from './types';

export const selectDocuments = (state: AppState) => state.documentReducer.listDocument;

/** One entry of the list, whether or not the seller has given that document. */
export const selectDocument = (type: LegalityDocumentType) => (state: AppState) =>
  state.documentReducer.listDocument.find((document) => document.type === type);

export const selectDocumentTrigger = (state: AppState) => state.documentReducer.trigger;
export const selectDocumentMessage = (state: AppState) => state.documentReducer.message;
export const selectIsDocumentLoading = (state: AppState) => state.documentReducer.isLoading;
export const selectIsDocumentError = (state: AppState) => state.documentReducer.isError;
export const selectDocumentTab = (state: AppState) => state.documentReducer.approvalStatus;
