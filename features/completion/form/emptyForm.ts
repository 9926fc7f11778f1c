/*
 * Builds a blank wizard state in the grouped shape that drafts have too: texts in `formNib`,
 * `formDoc` and `formAddress`, choices as options with a `selected` flag, and the rest as plain
 * values. Two small builders give each text and option its starting state. The labels, numbers and
 * descriptions of the choices repeat those in `choices.ts`, so a change to one needs the same
 * change in the other.
 */
import type { ChoiceOption, CompletionField, CompletionForm } from '../types';

const NPWP =
  'NPWP Perusahaan jika Anda mendaftar sebagai PT/CV. NPWP Pribadi jika Anda mendaftar sebagai Perorangan/Lainnya.';

/**
 * `nameForm` is left out altogether when it isn't given, rather than set to undefined.
 */
const field = (label: string, nameForm?: string): CompletionField => ({
  label,
  value: '',
  message: '',
  required: true,
  error: false,
  ...(nameForm && { nameForm }),
});

/**
 * `value` stays undefined for the company statuses, which have no number.
 */
const option = (label: string, value?: number, desc?: string): ChoiceOption => ({
  label,
  value,
  desc,
  selected: false,
});

/** The wizard's form before anything is known of the company. */
export function emptyForm(): CompletionForm {
  // Each call makes new objects, and `selDate` is the moment of that call, so two results differ
  // in it. Both `hasNib` flags false means that the question is still unanswered.
  return {
    hasNib: { nohave: false, have: false },
    accepted: false,
    formNib: {
      nib: field('Masukkan Nomor Induk Berusaha (NIB)', 'Nomor Induk Berusaha (NIB)'),
      npwp: field(NPWP, 'NPWP'),
    },
    formDoc: {
      companyName: field('Nama Perusahaan'),
      ktpInfo: field('KTP'),
      npwpInfo: field(NPWP),
      nibInfo: field('Nomor Induk Berusaha (NIB)'),
    },
    ktpImage: null,
    npwpImage: null,
    nibImage: null,
    selDate: new Date().toISOString(),
    isNIBLifetime: false,
    organizationType: {
      pt: option('PT', 1),
      cv: option('CV', 2),
      other: option('Lainnya', 3),
    },
    companyType: {
      micro: option(
        'Mikro',
        1,
        'Kekayaan bersih maks, 1 miliar, atau penghasilan maks. 2 miliar/tahun',
      ),
      small: option(
        'Kecil',
        2,
        'Kekayaan bersih 1 - 5 miliar, atau penghasilan 2 - 15 miliar/tahun',
      ),
      medium: option(
        'Menengah',
        3,
        'Kekayaan bersih 5 - 10 miliar, atau penghasilan 15 - 50 miliar/tahun',
      ),
      big: option(
        'Besar',
        6,
        'Omzet per tahun lebih dari Rp 50 miliar, atau aset lebih dari Rp 10 miliar',
      ),
    },
    companyStatus: {
      nonpkp: option(
        'NON-PKP',
        undefined,
        'Pengusaha yang belum dikukuhkan sebagai pengusaha yang kena pajak (PKP), Omset kurang dari Rp 4,8 Miliar setahun.',
      ),
      pkp: option(
        'PKP',
        undefined,
        'Pengusaha yang dikenakan pajak yang berlaku berdasarkan Undang-Undang.',
      ),
    },
    selOrgActivity: null,
    selBumn: [],
    selOrg: [],
    formAddress: {
      address: field('Alamat'),
      province: field('Provinsi/Kota/Kecamatan'),
      zipCode: field('Kode Pos'),
      phoneCompany: field('Nomor Telepon Perusahaan'),
    },
    selArea: null,
    selZipcode: null,
    steps: false,
  };
}
