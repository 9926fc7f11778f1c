/*
 * Works out what is shown of a listed document: its review state, and the labelled facts of its
 * detail with the former value beside a changed one. Both functions read the document and change
 * nothing; a value from `changes.new_data` goes before the stored one.
 */
import { FileLink } from '../../components/register/FileLink';
import type { Entry, Fact } from '../../components/register/register.types';
import { formatDate } from '../../foundation/dates';
import type { DocumentValues } from '../../services/types/document';
import { isCertificate, type ListedDocument } from './certificate';

const CHANGES = { create: 'Ditambahkan', update: 'Diubah', delete: 'Dihapus' };

/** What the admins have decided about a document. */
export function reviewOf({ data = {}, state }: ListedDocument): Entry {
  if (state) return state;
  // A status of 2 passes through as it is; 0, 7 or a missing one comes out as 3 and is marked
  // plain.
  const { approval_status, changes } = data;
  const desc = changes?.action && CHANGES[changes.action];
  const review = { changes: { action: changes?.action, desc } };
  // What the marketplace has no word for counts as rejected.
  return approval_status && approval_status <= 4
    ? { ...review, approval_status }
    : { ...review, approval_status: 3, isStatusPlain: true };
}

/**
 * `forever` beats a date: with both set, the text is "Seumur Hidup" and the date isn't read.
 */
function validity(values?: DocumentValues | null) {
  return values?.forever ? 'Seumur Hidup' : formatDate(values?.valid_until, 'YYYY-MM-DD');
}

/** What a document says, or will say once the admins agree. */
export function documentFacts(document: ListedDocument, close: () => void): Fact[] {
  const { name, data = {} } = document;
  const { new_data, old_data } = data.changes ?? {};
  // `||` lets an empty new reference fall back to the stored file too, where `??` would stop at an
  // empty string.
  const file = new_data?.doc_ref || data.doc_ref;
  const oldFile = old_data?.doc_ref;
  const attachment: Fact = {
    label: 'Lampiran',
    value: file && <FileLink file={file} close={close} />,
    before: oldFile && <FileLink isOld file={oldFile} text="Lihat Lampiran" close={close} />,
  };
  return [
    { label: 'Nama Dokumen', value: name },
    {
      label: 'Nomor Dokumen',
      value: new_data?.doc_number || data.doc_number,
      before: old_data?.doc_number,
    },
    {
      label: 'Berlaku Sampai',
      value: validity(new_data) || validity(data),
      before: validity(old_data),
    },
    {
      label: 'Waktu',
      value: `Ditambahkan:\n${formatDate(data.createdAt, 'YYYY/MM/DD, HH:mm:ss')}`,
    },
    ...(isCertificate(document) ? [] : [attachment]),
  ];
}
