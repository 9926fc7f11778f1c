import type { AppState } from '../../core/state/appState';
import type { LegalityDocumentType } from '../../services/types/document';

export const selectDocuments = (state: AppState) => state.documentReducer.listDocument;

/** One entry of the list, whether or not the seller has given that document. */
export const selectDocument = (type: LegalityDocumentType) => (state: AppState) =>
  state.documentReducer.listDocument.find((document) => document.type === type);
