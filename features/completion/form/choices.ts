/** What a choice of one shows, and the number that the marketplace knows it by. */
export type Option = { label: string; value?: number; desc?: string };
/**
 * The keys are what the form's fields hold as their value; a lookup with a key that isn't there
 * gives undefined, so readers use `?.`.
 */
export type Options = Readonly<Record<string, Option>>;

/**
 * `completionBody` turns 'cv' into 2 for sending, and `keyOf` turns a stored 2 back into 'cv'.
 */
export const ORGANIZATION_TYPES = {
  pt: { label: 'PT', value: 1 },
  cv: { label: 'CV', value: 2 },
  other: { label: 'Lainnya', value: 3 },
};

/**
 * The numbers aren't positions: the fourth entry has 6, so an index can't replace `value`.
 */
export const COMPANY_TYPES = {
  micro: {
    label: 'Mikro',
    value: 1,
    desc: 'Kekayaan bersih maks, 1 miliar, atau penghasilan maks. 2 miliar/tahun',
  },
  small: {
    label: 'Kecil',
    value: 2,
    desc: 'Kekayaan bersih 1 - 5 miliar, atau penghasilan 2 - 15 miliar/tahun',
  },
  medium: {
    label: 'Menengah',
    value: 3,
    desc: 'Kekayaan bersih 5 - 10 miliar, atau penghasilan 15 - 50 miliar/tahun',
  },
  big: {
    label: 'Besar',
    value: 6,
    desc: 'Omzet per tahun lebih dari Rp 50 miliar, atau aset lebih dari Rp 10 miliar',
  },
};

/**
 * These have no number, so `keyOf` can't tell them apart; the body sends the status as a boolean
 * instead.
 */
export const COMPANY_STATUSES = {
  nonpkp: {
    label: 'NON-PKP',
    desc: 'Pengusaha yang belum dikukuhkan sebagai pengusaha yang kena pajak (PKP), Omset kurang dari Rp 4,8 Miliar setahun.',
  },
  pkp: {
    label: 'PKP',
    desc: 'Pengusaha yang dikenakan pajak yang berlaku berdasarkan Undang-Undang.',
  },
};

/** The key of the option with this number. */
export const keyOf = (options: Options, value: number | undefined) =>
  Object.keys(options).find((key) => options[key]?.value === value);
