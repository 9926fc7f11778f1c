/** `at` names the `TourStop` that it explains. */
type Tip = { at: string; title: string; description: string };
/**
 * Finishing a tour passes on its `flag` alone. Skipping passes `counter` and `flag` together,
 * because a first skip is counted and a repeated one sets the flag.
 */
type Tour = {
  /** Among the seller's flags once it needn't start any more. */
  flag: string;
  /** In `state.core.walkthrough`. */
  counter: string;
  /**
   * Shown in this order and counted from 1, so step 2 is `tips[1]`, and 0 is left to mean that the
   * tour has ended. With a single tip there is no count and no skipping, just closing.
   */
  tips: readonly Tip[];
};

/**
 * Closes three of the tours. Its button stands in the sheet's footer, which is missing on the
 * first step, so a tour of that step couldn't show this tip.
 */
const CONFIRM = {
  at: 'confirm',
  title: 'Konfirmasi Pengiriman',
  description: 'Jika data diinputkan telah sesuai Anda bisa klik tombol Konfirmasi Kirim.',
};
/**
 * Shared by both third-party tours: it is tip 1 of 3 for a listed courier and tip 2 of 4 for
 * "Lainnya", after the name. The seller's own delivery has a different text at a place of its own,
 * `ownNumber`.
 */
const NUMBER = {
  at: 'number',
  title: 'Input Nomor Resi',
  description: 'Masukkan nomor resi agar pesanan dapat dilacak oleh Pembeli.',
};

/**
 * Each name needs an entry in `TOURS`. The order of those entries, not of this union, settles
 * which tour shows first: with `courierName` and `thirdParty` both at step 1, `courierName` shows
 * until it ends.
 */
export type TourName = 'method' | 'self' | 'courierName' | 'thirdParty' | 'thirdPartyOther';

/** When several have begun, the first one shows. */
export const TOURS: Record<TourName, Tour> = {
  method: {
    flag: 's_shpmnt_method',
    counter: 'countSelfMethodSkipped',
    tips: [
      {
        at: 'method',
        title: 'Metode Pengiriman Kurir Pribadi',
        description: 'Terdapat dua opsi tipe kurir yang bisa Anda pilih.',
      },
      {
        at: 'self',
        title: 'Antar Sendiri',
        description: 'Pilih opsi ini jika mengantar pesanan sendiri.',
      },
      {
        at: 'thirdParty',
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
        at: 'ownNumber',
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
        at: 'couriers',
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
        at: 'check',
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
        at: 'name',
        title: 'Masukkan Nama Kurir Lainnya',
        description: 'Ketik nama kurir jika kurir pilihan tidak tersedia.',
      },
      NUMBER,
      {
        at: 'photo',
        title: 'Upload Bukti Pengiriman',
        description: 'Tambahkan bukti resi jika nomor resi yang Anda masukkan tidak ditemukan.',
      },
      CONFIRM,
    ],
  },
};
