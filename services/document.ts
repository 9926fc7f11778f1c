/*
 * Lists, adds, changes and deletes documents on the older server, and reads the document check
 * from the usual one. Arguments that begin with an underscore are ignored.
 */
import type { Form } from '../platform/files/form';
import { api, APIARY, sendForm, type Answer } from './http/api';
import { path } from './http/path';
import type { DocumentCheck } from './types/document';
import type { Id } from './types/shared';

/**
 * Spreading `APIARY` keeps the older server's base address, which both form calls need.
 */
const FORM = { ...APIARY, headers: { Accept: 'multipart/form-data' } };

export type OlderDocument = { fileName?: string; no_doc?: string; datestamp?: string };

/** All but the last call go to the older server. */
export const DOCUMENT = {
  listAll: (_argument?: unknown): Answer => api.get('/document', APIARY),
  getDetailDocument: (id: Id, _token?: unknown): Answer<OlderDocument> =>
    api.get(path`/document-detail?id=${id}`, APIARY),
  addDocument: (form: Form, _token?: unknown): Answer =>
    sendForm('post', '/add-document', form, FORM),
  // No id is taken beside the form, so the form itself has to say which document it changes.
  updateDocument: (form: Form, _token?: unknown): Answer =>
    sendForm('patch', '/edit-document', form, FORM),
  deleteDocument: (id: Id, _token?: unknown): Answer =>
    api.delete(path`/delete-document?id=${id}`, APIARY),
  getCheckDocument: (): Answer<DocumentCheck> => api.get('/seller/finance/my/document-check'),
};
