/*
 * Builds the list of legal documents of a seller. It begins with an empty entry for each known
 * type and, for an account that trades, fills in those that have been given, so the list has the
 * same length and order for everyone. A separate function returns the single document of the older
 * server. Expiry dates are counted from the moment of the call.
 */
import { daysAgo, daysAhead } from '../clock.ts';
import { drawn } from '../files.ts';
import type { Trade } from './account.types.ts';
import type { LegalityDocument } from './types.ts';

/** The marketplace's own order and names. */
const DOCUMENT_NAMES = {
  identity_file: 'KTP Pemilik Perusahaan',
  npwp_file: 'NPWP Perusahaan',
  nib_file: 'NIB (Nomor Induk Berusaha)',
  sppkp_file: 'SPPKP (Surat Pengukuhan Pengusaha Kena Pajak)',
  siup_file: 'SIUP (Surat Izin Usaha Perdagangan)',
  tdp_file: 'TDP (Tanda Daftar Perusahaan)',
  akta_pendirian_file: 'Akta Pendirian dan Pengesahan',
  akta_penyesuaian_file: 'Akta Perubahan dan Pengesahan',
  sk_menhumkam: 'SK Kementerian Hukum dan HAM',
  skb_pph22_file: 'SKB PPh 22',
  skb_pph23_file: 'SKB PPh 23',
  skb_pph42_file: 'SKB PPh 4 Ayat 2',
  sket_pph42_file: 'SKET PPh 4 Ayat 2',
};

/** One entry per type; `data` stays empty until the seller gives the document. */
function emptyDocuments(): LegalityDocument[] {
  // Each call makes new entries with their own `data`, so a change to one seller's documents does
  // not reach another's.
  return Object.entries(DOCUMENT_NAMES).map(([type, name]) => ({ type, name, data: {} }));
}

/** A company that has traded for years has most of them. */
export function documents(trade?: Trade): LegalityDocument[] {
  if (!trade) return emptyDocuments();
  // The keys must match those of DOCUMENT_NAMES. They are typed as plain strings, so a misspelt
  // one compiles but is never picked up below.
  const given: Record<string, LegalityDocument['data']> = {
    identity_file: { doc_number: '3174052304780001', forever: true, approval_status: 2 },
    npwp_file: { doc_number: '012345678901000', forever: true, approval_status: 2 },
    nib_file: { doc_number: '1234567890123', forever: true, approval_status: 2 },
    sppkp_file: { doc_number: 'S-123PKP/WPJ.04/2019', forever: true, approval_status: 2 },
    siup_file: {
      doc_number: '510/1123/SIUP/2019',
      valid_until: daysAgo(40),
      forever: false,
      approval_status: 4,
    },
    akta_pendirian_file: { doc_number: 'AHU-0012345', forever: true, approval_status: 1 },
    skb_pph23_file: {
      doc_number: 'KET-00045/SKB/2025',
      valid_until: daysAhead(90),
      forever: false,
      approval_status: 3,
    },
  };
  return emptyDocuments().map((entry) => {
    const data = given[entry.type ?? ''];
    // Seven of the thirteen types are given; the other six, such as tdp_file, keep their empty
    // `data`.
    if (!data) return entry;
    const _id = `document-${entry.type}`;
    // The given fields are spread last and would win over the defaults. For npwp_file the id
    // becomes "document-npwp_file" and the picture is drawn from "npwp_file.png".
    return {
      ...entry,
      data: { _id, createdAt: daysAgo(200), doc_ref: drawn(`${entry.type}.png`), ...data },
    };
  });
}

/** What the older server knows. */
export const olderDocument = (
  trade?: Trade,
): { fileName?: string; no_doc?: string; datestamp?: string } =>
  trade ? { fileName: 'Izin Usaha', no_doc: 'IU-2020-114', datestamp: daysAhead(120) } : {};
