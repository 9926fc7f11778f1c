type Content = {
  title: string;
  description?: string;
  titleButton: string;
  variantButton: 'solid' | 'outline';
};

const FEATURE = {
  title: 'Fitur E-Sign & E-Meterai',
  description: 'Tanda tangan dan pembubuhan meterai elektronik jadi lebih cepat dan mudah.',
};

/** How the screen presents the seller's account at the provider, by its status. */
export const CONTENT = {
  unregister: { ...FEATURE, titleButton: 'Aktifkan Sekarang', variantButton: 'solid' },
  waiting_verification: {
    title: 'Pengajuan Sedang Diproses!',
    description: 'Silakan menunggu proses verifikasi maksimal 30 menit sejak Pengajuan',
    titleButton: 'Update Status Pengajuan',
    variantButton: 'outline',
  },
  // Why it was rejected, the account says itself.
  rejected: {
    title: 'Pengajuan Ditolak',
    titleButton: 'Ajukan Ulang di Privy',
    variantButton: 'solid',
  },
  registered: { ...FEATURE, titleButton: '', variantButton: 'solid' },
} as const satisfies Record<string, Content>;

/** While nobody knows whether there is an account. */
export const UNKNOWN = { titleButton: 'Coba Lagi', variantButton: 'solid' } as const;

export type Presentation = keyof typeof CONTENT;

const PRESENTED: Readonly<Record<string, Presentation>> = {
  unregister: 'unregister',
  pending: 'unregister',
  waiting_otp: 'unregister',
  waiting_verification: 'waiting_verification',
  rejected: 'rejected',
  registered: 'registered',
};

/** Nothing for a status that the app doesn't know. */
export const presentationOf = (status: string | undefined) => PRESENTED[status ?? ''];

export const CONTENT_LIST = [
  'Seluruh biaya meterai dan tanda tangan ditanggung oleh Vorna',
  'Meterai dan tanda-tangan GRATIS',
  'Pemasangan meterai otomatis',
  'Dokumen lebih cepat di-approve',
];
