/*
 * Serves, replaces and edits the one document at `account.olderDocument`, on the older API alone.
 * Both changes go through `kept`, which turns the names a form sends into those the document is
 * stored under.
 */
import { input } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { ok } from '../reply.ts';

/** The older server keeps one document of a seller: a change doesn't name the one it is about. */
export function olderDocuments(_api: Api, _market: Marketplace, older: Api) {
  older.get('/document-detail', (c) => ok(c, c.var.account.olderDocument));

  older.post('/add-document', async (c) => {
    const sent = await input(c, { ...FIELDS, document_name: 'text' });
    // A new object takes the place of the earlier document, so nothing of that one is left.
    c.var.account.olderDocument = { fileName: sent.document_name, ...kept(sent) };
    return ok(c, null, 'Dokumen berhasil ditambahkan');
  });

  older.patch('/edit-document', async (c) => {
    // `kept` gives no `fileName`, so the name survives an edit. It does give `datestamp`, even as
    // undefined, so leaving out `has_expired` clears the date.
    Object.assign(c.var.account.olderDocument, kept(await input(c, FIELDS)));
    return ok(c, null, 'Dokumen berhasil diubah');
  });
}

const FIELDS = {
  document_number: 'text',
  has_expired: 'text?',
  select_expired: 'boolean',
  files: 'files',
} as const;

const kept = (sent: { document_number: string; has_expired?: string }) => ({
  no_doc: sent.document_number,
  datestamp: sent.has_expired,
});
