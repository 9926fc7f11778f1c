import type { AppState } from '../../core/state/appState';
import type { Form } from '../../platform/form';
import type { Id } from '../../services/types/shared';
import { deleteDocument, patchDocument, resetDocument } from './actions';
import { selectDocuments } from './selectors';

/** The documents as the pages of a register read them: each is known by its type. */
export const documents = {
  select: (state: AppState) => state.documentReducer,
  selectRows: selectDocuments,
  update: (form: Form, type: Id) => patchDocument(form, String(type)),
  remove: (type: Id) => deleteDocument(String(type)),
  reset: resetDocument,
};
