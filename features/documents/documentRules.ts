import { firstFailing } from '../../foundation/form/validationResult';
import type { LegalityDocumentType } from '../../services/types/document';

/** How long the numbers are that consist of digits. */
const DIGITS = new Map<LegalityDocumentType, readonly [shortest: number, longest: number]>([
  ['npwp_file', [15, 16]],
  ['identity_file', [16, 16]],
  ['nib_file', [1, 13]],
]);

/** As offices write theirs: "KET-00045/SKB/2025", "AHU-0012345.AH.01.01". */
const OFFICIAL = /^[a-z\d][a-z\d ./-]*$/i;

/** Exemptions end. */
const NEVER_FOREVER = ['skb_pph22_file', 'skb_pph23_file', 'skb_pph42_file', 'sket_pph42_file'];

/** What a document's number and validity may be, and what is said once it is saved. */
export function documentRules(type: LegalityDocumentType) {
  const [shortest = 1, longest = Infinity] = DIGITS.get(type) ?? [];
  const isDigits = DIGITS.has(type);
  const allowed = isDigits ? /^\d+$/ : OFFICIAL;
  return {
    isDigits,
    canBeForever: !NEVER_FOREVER.includes(type),
    saved:
      type === 'sppkp_file'
        ? 'Status perusahaan akan otomatis berubah menjadi PKP ketika dokumen telah terverifikasi'
        : 'Berhasil mengubah dokumen',
    check: (number: string, name: string) =>
      firstFailing(
        [number.length > longest, `${name} maksimal ${longest} digit`],
        [number.length < shortest, `${name} minimal ${shortest} digit`],
        [!allowed.test(number), `${name} hanya dapat diinput dengan alphanumeric`],
      ),
  };
}
