/*
 * Holds the fixed content of the seller's dashboard: banners, short notices, the seller's rating
 * and the list of document types for financing. Nothing here is computed from orders or accounts,
 * so the figures stay the same whatever happens in the sandbox. The financing types use the same
 * keys as the document names in `documents.ts`.
 */
import { drawn } from '../files.ts';
import type { CmsBanner, DashboardInfo, SellerRating } from './types.ts';

/**
 * The switch for the right side is on while its one banner has status false, so the two flags have
 * to be read separately.
 */
export const BANNERS: CmsBanner = {
  banners: {
    left_banner: [
      {
        status: true,
        link: 'https://seller.umkm.example/pusat-edukasi',
        banner_mobile: drawn('banner-pusat-edukasi.png'),
      },
      {
        status: true,
        link: 'https://seller.umkm.example/biaya-transaksi-penjual',
        banner_mobile: drawn('banner-biaya-transaksi.png'),
      },
    ],
    right_banner: [
      {
        status: false,
        link: 'https://seller.umkm.example/promo-lama',
        banner_mobile: drawn('banner-promo-lama.png'),
      },
    ],
  },
  right_banner_is_active: true,
};

export const INFOS: DashboardInfo[] = [
  {
    desc: 'Batas waktu merespon pesanan baru adalah 4x24 jam.',
    url: 'https://seller.umkm.example/info/batas-waktu',
  },
  {
    desc: 'Kurir baru telah tersedia. Atur layanan pengiriman toko Anda.',
    url: 'https://seller.umkm.example/settings?setting=3',
  },
  { desc: 'Unggah faktur pajak agar pendapatan cepat dicairkan.', url: '' },
];

/**
 * Each percentage is `achieved` out of `total`, written by hand: 46 of 50 is 92. Nothing
 * recalculates them, so change the three numbers together, and look at `progress` as well.
 */
export const RATING: SellerRating = {
  total_rating: 87,
  rating_code: 1,
  rating_label: 'SANGAT BAIK',
  delivery: {
    progress: 92,
    details: [
      { type: 'success', percentage: 96, achieved: 48, total: 50 },
      { type: 'on_time', percentage: 92, achieved: 46, total: 50 },
      { type: 'cancel', percentage: 4, achieved: 2, total: 50 },
    ],
  },
  transaction: { progress: 80, details: [{ percentage: 80, achieved: 40, total: 50 }] },
  financing: {
    progress: 75,
    details: [
      { type: 'po', percentage: 50, achieved: 1, total: 2 },
      { type: 'invoice', percentage: 100, achieved: 2, total: 2 },
    ],
  },
};

/** Documents that a financer asks for. */
export const FINANCING_DOCUMENTS = [
  'identity_file',
  'npwp_file',
  'nib_file',
  'siup_file',
  'tdp_file',
  'akta_pendirian_file',
  'akta_penyesuaian_file',
  'sk_menhumkam',
];
