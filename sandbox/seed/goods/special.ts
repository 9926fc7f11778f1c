/*
 * Builds per-product overrides, looked up by product key, that hold just the fields in which a
 * product differs. Small helpers each return a fragment of fields, and an entry uses one fragment
 * directly or spreads several into one object, where a later field would replace an earlier one of
 * the same name. Prices given to the helpers are typed by hand, so the 49,500 for `kertas-a4` has
 * to change together with its line in `office.ts`. For that price, `tempo` gives 49,700 at 14
 * days, 50,000 at 30 and 50,500 at 60; the longer terms keep 49,500 and are inactive.
 */
import { drawn } from '../../files.ts';
import { PRODUCT_STATUS } from '../productStatuses.ts';
import type { Product } from '../products.ts';

/**
 * Entries such as `genta-angin` and `roti-sobek` point to this same object, so changing it through
 * one of them would change the others too.
 */
const INACTIVE = { publish: false, status: PRODUCT_STATUS.inactive };
const IN_REVIEW = { publish: false, status: PRODUCT_STATUS.inReview };
const BLOCKED = { publish: false, status: PRODUCT_STATUS.blocked };

/**
 * A function rather than a constant, because the reason differs for each product.
 */
const revision = (unpublish_reason: string) => ({
  publish: false,
  status: PRODUCT_STATUS.revision,
  unpublish_reason,
});

const preOrder = (days: number) => ({ pre_order: true, pre_order_duration: days });

/**
 * Takes the old, higher price; the selling price stays in the goods list. `parsel-lebaran` sells
 * at 285,000 there and passes 325,000 here, a cut of 40,000.
 */
const discountFrom = (price_before_discount: number) => ({
  is_discount: true,
  price_before_discount,
});

/** A price for each length of credit; the first three have one of their own. */
const tempo = (price: number) => ({
  use_tempo: true,
  variants: [
    {
      wholesale_prices: [],
      term_prices: [],
      size: '',
      color: 'Putih',
      sku: `TEMPO-${price}`,
      price_before_ppn: 0,
      stock: 40,
      image_url: '',
      custom_attributes: '',
      is_default: true,
      is_active: true,
      tempo_prices: [14, 30, 60, 90, 120, 150, 180].map((days, index) => ({
        tier: String(days),
        price_before_ppn: index < 3 ? Math.round((price * (1 + days / 3000)) / 100) * 100 : price,
        is_active: index < 3,
        is_custom_price: index < 3,
      })),
    },
  ],
});

/**
 * Keeps the order of the names: `kain-batik` becomes `product-kain-batik.png`. It makes image
 * entries only, which is why `pelatihan-k3`, with its PDF files, writes out `assets` itself.
 */
const pictures = (...names: string[]) => ({
  assets: names.map((name) => ({ type: 'image', asset_ref: drawn(`product-${name}.png`) })),
});

/** What sets some products apart from the rest, by key. */
export const special: Record<string, Partial<Product>> = {
  'kemeja-batik': {
    ...discountFrom(210_000),
    ...pictures('kemeja-batik', 'kain-batik', 'seragam-batik'),
  },
  'seragam-batik': { ...tempo(210_000), min_purchase: 10 },
  'seragam-lapangan': { ...preOrder(10), min_purchase: 12 },
  'kaos-sablon': { ...preOrder(7), min_purchase: 24 },
  'kertas-a4': { ...tempo(49_500), free_shipping_cost: true },
  'kertas-f4': tempo(55_500),
  'kopi-lampung': { ...tempo(62_000), brand: 'Kopi Pesagi' },
  'sabun-tangan': { ...tempo(98_500), always_ready_stock: true },
  stempel: { always_ready_stock: true },
  'nasi-kotak': { ...preOrder(1), min_purchase: 20 },
  'kue-kotak': { ...preOrder(1), min_purchase: 30 },
  'kue-lapis': preOrder(3),
  'plakat-kayu': preOrder(7),
  'meja-kerja': { ...preOrder(14), free_shipping_cost: true },
  'parsel-lebaran': discountFrom(325_000),
  'ransel-laptop': discountFrom(310_000),
  'lemari-arsip': { tkdn_type: 1, tkdn_value: 42.5, tkdn_ref: drawn('sertifikat-tkdn-lemari.pdf') },
  'kursi-kantor': { tkdn_type: 1, tkdn_value: 31, tkdn_ref: drawn('sertifikat-tkdn-kursi.pdf') },
  'sabun-kriya': revision('Foto utama buram. Unggah foto yang lebih jelas.'),
  'minyak-kelapa': revision('Deskripsi memuat klaim kesehatan yang belum terbukti.'),
  apar: revision('Lampirkan sertifikat standar nasional pada foto produk.'),
  'tas-kulit': BLOCKED,
  'genta-angin': INACTIVE,
  'kebaya-kutu': INACTIVE,
  'telepon-meja': INACTIVE,
  'roti-sobek': INACTIVE,
  'cetak-spanduk': INACTIVE,
  'madu-hutan': IN_REVIEW,
  'pelatihan-publik': IN_REVIEW,
  'kunyit-asam': { stock: 0 },
  'lukisan-sawah': { product_with_ppn: false, pph: '' },
  'sewa-truk': { pph: 'pph42_10' },
  'pelatihan-k3': {
    assets: [
      { type: 'image', asset_ref: drawn('product-stethoscope.png') },
      {
        type: 'product_file',
        asset_ref: drawn('silabus-pertolongan-pertama.pdf'),
        originalname: 'Silabus Pertolongan Pertama.pdf',
      },
      {
        type: 'product_file',
        asset_ref: drawn('profil-instruktur.pdf'),
        originalname: 'Profil Instruktur.pdf',
      },
    ],
  },
};
