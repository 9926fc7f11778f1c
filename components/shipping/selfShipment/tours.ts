type Tip = { title: string; description: string };
type Tour = {
  /** Among the seller's flags once it needn't start any more. */
  flag: string;
  /** In `state.core.walkthrough`. */
  counter: string;
  tips: readonly Tip[];
};

const CONFIRM = {
  title: 'Konfirmasi Pengiriman',
  description: 'Jika data diinputkan telah sesuai Anda bisa klik tombol Konfirmasi Kirim.',
};
const NUMBER = {
  title: 'Input Nomor Resi',
  description: 'Masukkan nomor resi agar pesanan dapat dilacak oleh Pembeli.',
};

/** When several have begun, the first one shows. */
export const TOURS = {
  method: {
    flag: 's_shpmnt_method',
    counter: 'countSelfMethodSkipped',
    tips: [
      {
        title: 'Metode Pengiriman Kurir Pribadi',
        description: 'Terdapat dua opsi tipe kurir yang bisa Anda pilih.',
      },
      {
        title: 'Antar Sendiri',
        description: 'Pilih opsi ini jika mengantar pesanan sendiri.',
      },
      {
        title: 'Pihak Ketiga',
        description: 'Pilih opsi ini jika Anda mengirim menggunakan Kurir Ekspedisi.',
      },
    ],
  },
  self: {
    flag: 's_shpmnt_courier',
    counter: 'countSelfSkipped',
    tips: [
      {
        title: 'Input Nomor Resi',
        description: 'Masukkan nomor resi sebagai identifikasi per order.',
      },
      CONFIRM,
    ],
  },
  courierName: {
    flag: 's_shpmnt_choose',
    counter: 'countSelfCourierNameSkipped',
    tips: [
      {
        title: 'Kurir Pihak Ketiga',
        description:
          'Pilih salah satu kurir ekspedisi sesuai dengan kurir yang Anda gunakan untuk mengirim pesanan ini.',
      },
    ],
  },
  thirdParty: {
    flag: 's_shmpnt_pt',
    counter: 'countSelfThirdPartySkipped',
    tips: [
      NUMBER,
      {
        title: 'Periksa Nomor Resi',
        description:
          'Pastikan nomor resi yang Anda masukkan telah valid sebelum klik tombol Cek agar pelacakan pesanan dapat ditemukan.',
      },
      CONFIRM,
    ],
  },
  thirdPartyOther: {
    flag: 's_shmpnt_pt_other',
    counter: 'countSelfThirdPartyOtherSkipped',
    tips: [
      {
        title: 'Masukkan Nama Kurir Lainnya',
        description: 'Ketik nama kurir jika kurir pilihan tidak tersedia.',
      },
      NUMBER,
      {
        title: 'Upload Bukti Pengiriman',
        description: 'Tambahkan bukti resi jika nomor resi yang Anda masukkan tidak ditemukan.',
      },
      CONFIRM,
    ],
  },
} satisfies Record<string, Tour>;

export type TourName = keyof typeof TOURS;
/** A tour and the number of its tip, from 1. */
export type TipPlace = readonly [tour: TourName, step: number];
