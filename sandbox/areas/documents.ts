/*
 * Lets a seller list, upload, change and withdraw the account's documents. The account already
 * holds an entry for a type, so these routes fill or empty the entry's data and don't add entries.
 * An upload goes through propose together with the earlier data, and a deletion takes one of two
 * ways, depending on the approval status.
 */
import { propose, proposeDeletion } from '../approval.ts';
import { nowText } from '../clock.ts';
import { keepFile } from '../files.ts';
import { input } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { ok, refuse } from '../reply.ts';
import type { DocumentValues } from '../seed/types.ts';

/** Every upload, change and deletion waits for the admins. */
export function documents(api: Api, market: Marketplace) {
  api.get('/seller/documents', (c) => {
    // A missing or non-numeric status gives NaN, and 0 is falsy too, so both return the whole
    // list.
    const status = Number(c.req.query('approval_status'));
    const list = c.var.account.documents;
    return ok(c, status ? list.filter(({ data }) => data?.approval_status === status) : list);
  });

  api.patch('/seller/documents/:type', async (c) => {
    const sent = await input(c, {
      doc_number: 'text',
      valid_until: 'text?',
      forever: 'boolean?',
      file: 'file?',
    });
    const { account } = c.var;
    const entry = account.documents.find(({ type }) => type === c.req.param('type'));
    if (!entry) return refuse(c, 'Jenis dokumen tidak dikenal');
    // Data emptied by a deletion has no _id, so it counts as a first upload and needs a file
    // again.
    const old = entry.data?._id ? entry.data : undefined;
    if (!old && !sent.file) return refuse(c, 'file wajib diisi');
    const values: DocumentValues = {
      doc_number: sent.doc_number,
      forever: sent.forever ?? false,
      valid_until: sent.valid_until,
      doc_ref: sent.file ? await keepFile(market, sent.file) : old?.doc_ref,
    };
    const given = { _id: `document-${entry.type}`, createdAt: nowText() };
    // propose is spread last, so its keys win over the new _id and createdAt.
    entry.data = { ...given, ...propose(old, values) };
    return ok(c, null, 'Dokumen berhasil disimpan');
  });

  api.delete('/seller/documents/:type', (c) => {
    const entry = c.var.account.documents.find(({ type }) => type === c.req.param('type'));
    if (!entry?.data?._id) return refuse(c, 'Dokumen tidak ditemukan');
    // What the admins have seen stays until they agree.
    if (entry.data.approval_status === 2) {
      proposeDeletion(entry.data);
    } else {
      // Emptying the data instead of removing the entry keeps the type open for a later upload.
      entry.data = {};
    }
    return ok(c, null, 'Dokumen berhasil dihapus');
  });
}
