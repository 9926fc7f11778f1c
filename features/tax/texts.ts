/** The states of a serial number: each is a tab, in this order. */
export const STATUS = [
  { key: 'available', title: 'Stok NSFP' },
  { key: 'created', title: 'eFaktur Terbit' },
  { key: 'canceled', title: 'Dibatalkan' },
  { key: 'pending_canceled', title: 'Pending Batal' },
  { key: 'failed', title: 'Gagal Terbit' },
] as const;

export type NsfpTab = (typeof STATUS)[number];

/** The two ways to enter new numbers: one, or a range. */
export const NSFP_TAB = [
  { key: 'one', title: 'Satuan' },
  { key: 'many', title: 'Banyak Sekaligus' },
] as const;

/** Who signs with the certificate: its owner, or somebody whom the owner has authorised. */
export const SIGNATORY_TYPE = [
  { label: 'Pribadi', value: 'PRIBADI' },
  { label: 'Kuasa', value: 'KUASA' },
] as const;

/** What a seller prepares before the records are withdrawn from the tax service (PJAP). */
export const REMOVE_SERTEL_DOCS = [
  'Surat Permohonan Pindah/Cabut Berkas PJAP.',
  'NPWP',
  'Sertifikat Elektronik',
];

type Info = {
  title: string;
  subtitle?: string;
  /** The day by which the certificate is verified follows. */
  data?: boolean;
};

/** What the e-Faktur screen says while no certificate is active. */
export const TEXT_INFO = {
  revoke_data: {
    title: 'Pencabutan Berkas Dalam Proses.',
    subtitle: 'Hubungi CS jika ada pertanyaan atau kendala.',
  },
  empty_certificate: {
    title: 'Aktifkan E-Faktur',
    subtitle: 'Proses faktur pajak secara otomatis dengan E-Faktur!',
  },
  waiting: {
    title: 'Pengajuan Sedang Diproses!',
    subtitle: 'Silahkan menunggu proses verifikasi\nhingga maksimal ',
    data: true,
  },
  deactivate: {
    title: 'Fitur eFaktur Pajak Otomatis Sudah Dinonaktifkan.',
    subtitle:
      'Untuk menghapus data dari PJAP, pilih "Cabut Berkas." Jika ingin menggunakan fitur ini lagi, pilih "Aktifkan Kembali."',
  },
  rejected: { title: 'Pengajuan Gagal' },
} satisfies Record<string, Info>;
