import type { AppState } from '../../core/state/appState';
import { lookFor } from '../../core/state/makeSure';
import { ask } from '../../core/state/send';
import type { Form } from '../../platform/files/form';
import { COMPANY } from '../../services/company';
import type { LegalityDocument } from '../../services/types/document';
import type { Id } from '../../services/types/shared';
import { deleteDocument, patchDocument, resetDocument } from './actions';
import { selectDocuments } from './selectors';

/** The documents that the seller has given. Each may have another file. */
const given = (documents: readonly LegalityDocument[] = []) =>
  documents.flatMap(({ type, data }) => {
    if (!data?._id) return [];
    const { action, new_data } = data.changes ?? {};
    const doc_number = new_data?.doc_number ?? data.doc_number;
    return [{ _id: type, doc_number, changes: { action }, data }];
  });

/** The documents as the pages of a register read them: each is known by its type. */
export const documents = {
  select: (state: AppState) => state.documentReducer,
  selectRows: selectDocuments,
  update: (form: Form, type: Id) => patchDocument(form, String(type)),
  remove: (type: Id) => deleteDocument(String(type)),
  reset: resetDocument,
  loadAll: () => lookFor(ask(COMPANY.getDocumentList), given),
};
