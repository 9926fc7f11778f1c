import type { Paginator } from '../http/reply';

/** The registration of a business licence (NIB). Its names are the licence office's own. */
export type NibSubmission = {
  status?: string;
  createdAt?: string;
  nama?: string;
  nomor_induk?: string;
  tanggal_lahir?: string;
  /** "L" or "P". */
  jenis_kelamin?: string;
  daerah_id?: NibRegion;
  /** With the country code 62. */
  telp?: string;
  total_modal_dasar?: number;
  kbli?: KbliEntry;
  proyek_daerah_id?: NibRegion;
  alamat?: string;
  luas_tanah?: string | number;
  satuan?: string;
  jumlah_tki_l?: string | number;
  jenis_produksi?: string;
  kapasitas?: number;
};

/** The same registration as it is sent: regions and classification by their keys. */
export type NibSubmissionBody = Omit<
  NibSubmission,
  'status' | 'createdAt' | 'daerah_id' | 'kbli' | 'proyek_daerah_id'
> & {
  daerah_id?: string | number;
  kbli?: string;
  id_ruang_lingkup?: string | number;
  proyek_daerah_id?: string | number;
};

export type NibRegion = {
  region_id?: string | number;
  kelurahan?: string;
  kecamatan?: string;
  kab_kota?: string;
  propinsi?: string;
};

/** One class of the business classification. */
export type KbliEntry = {
  kbli?: string;
  judul?: string;
  uraian?: string;
  id_ruang_lingkup?: string | number;
};

export type NibRegions = { nibAddress?: NibRegion[]; paginator?: Paginator };
export type KbliEntries = { nibKbli?: KbliEntry[]; paginator?: Paginator };
