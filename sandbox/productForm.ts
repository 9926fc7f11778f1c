/*
 * Turns a submitted product form into the product fields to be stored, for a new product as well
 * as for an edited one. One group of fields passes through unchanged, while the other is parsed,
 * given defaults or checked against the stored product. Uploaded media go into the marketplace's
 * files, and the product holds just their references. The first broken rule throws a refusal, so
 * the caller gets either a complete product or none.
 */
import type { Context } from 'hono';
import { keepFile } from './files.ts';
import { input } from './input.ts';
import type { Env, Marketplace } from './marketplace.ts';
import { Refusal } from './reply.ts';
import { categoryOf, pathTo } from './seed/categories.ts';
import { volumeWeight, withVat, type Product } from './seed/products.ts';
import type { ProductAsset } from './seed/types.ts';

type Entered = Omit<Product, '_id' | 'status' | 'publish' | 'unpublish_reason' | 'sold'>;

/** The product that a form describes. A stored one keeps its media, less what the form deletes. */
export async function readProduct(
  c: Context<Env>,
  market: Marketplace,
  stored?: Product,
): Promise<Entered> {
  const kept = await input(c, KEPT);
  const sent = await input(c, READ);
  const { price_before_ppn, product_with_ppn, tkdn_type } = kept;
  if (price_before_ppn <= 0) throw new Refusal('Harga produk harus lebih dari 0');
  // Kept media come before new ones. The photo rule counts both, so an edit that uploads no image
  // passes as long as one stored image isn't deleted.
  const assets = [...keptAssets(sent.deleted_assets, stored), ...(await newAssets(sent, market))];
  if (!assets.some(({ type }) => type === 'image')) throw new Refusal('Foto produk wajib diisi');
  const isGoods = sent.product_type === 1;
  // Forms of services leave these out: what is stored stays.
  const sized = isGoods ? sent : stored;
  // A service that was never stored has neither source and gets an empty unit and zeros, which is
  // why the weight rule below is for goods alone.
  const { unit = '', weight = 0, length = 0, width = 0, height = 0 } = sized ?? {};
  if (isGoods && !(weight > 0)) throw new Refusal('Berat produk harus lebih dari 0');
  const isHeavy = sent.weight_unit === 'kg';
  // The volume weight follows the unit of the form: 1500 becomes 1.5 for "kg" and stays 1500
  // otherwise. The weight itself isn't converted.
  const grams = volumeWeight({ length, width, height });
  return {
    ...kept,
    brand: sent.brand ?? '',
    product_type: isGoods ? 1 : 2,
    category: categoryIn(sent.category),
    price_after_ppn: product_with_ppn ? withVat(price_before_ppn) : price_before_ppn,
    price_before_discount: sent.price_before_discount ?? 0,
    variants: sent.variants ? JSON.parse(sent.variants) : [],
    pph: sent.pph ?? '',
    stock: sent.stock ?? stored?.stock ?? 0,
    unit,
    weight,
    weight_volume: isHeavy ? grams / 1000 : grams,
    weight_unit: isHeavy ? 'kg' : 'gram',
    length,
    width,
    height,
    tkdn_ref: tkdn_type === 1 ? await certificateOf(sent.tkdn_file, market, stored) : '',
    assets,
  };
}

/** What a product keeps as it was sent. */
const KEPT = {
  name: 'text',
  description: 'text',
  price_before_ppn: 'number',
  is_discount: 'boolean',
  product_with_ppn: 'boolean',
  always_ready_stock: 'boolean',
  tkdn_type: 'number',
  tkdn_value: 'number',
  pdn: 'boolean',
  free_shipping_cost: 'boolean',
  use_tempo: 'boolean',
  shipping_insurance: 'boolean',
  min_purchase: 'number',
  pre_order: 'boolean',
  pre_order_duration: 'number',
} as const;

const READ = {
  category: 'text',
  product_type: 'number',
  price_before_discount: 'number?',
  stock: 'number?',
  tkdn_file: 'file?',
  pph: 'text?',
  unit: 'text?',
  weight: 'number?',
  length: 'number?',
  width: 'number?',
  height: 'number?',
  weight_unit: 'text',
  variants: 'text?',
  multiple_purchase: 'number',
  brand: 'text?',
  product_image: 'files?',
  product_file: 'files?',
  originalname: 'texts?',
  product_video: 'files?',
  deleted_assets: 'text?',
} as const;

function categoryIn(sent: string) {
  const { id, id_child, id_grand_child } = JSON.parse(sent);
  // The deepest level that was chosen wins. With || an empty id falls through to its parent, which
  // ?? would not do.
  const category = categoryOf(id_grand_child || id_child || id);
  if (!category) throw new Refusal('Kategori produk wajib diisi');
  return pathTo(category);
}

function keptAssets(deleted: string | undefined, stored?: Product): ProductAsset[] {
  // Media are matched by their reference alone. A form without the field deletes nothing, and a
  // new product has nothing to keep.
  const gone = new Set((JSON.parse(deleted ?? '[]') as ProductAsset[]).map((one) => one.asset_ref));
  return (stored?.assets ?? []).filter(({ asset_ref }) => !gone.has(asset_ref));
}

type Media = {
  product_image?: File[];
  product_file?: File[];
  originalname?: string[];
  product_video?: File[];
};

function newAssets(sent: Media, market: Marketplace): Promise<ProductAsset[]> {
  const keep = async (type: string, file: File, originalname?: string) => {
    const asset_ref = await keepFile(market, file);
    // A missing or empty name adds no field at all, so images and videos carry just a type and a
    // reference.
    return { type, asset_ref, ...(originalname && { originalname }) };
  };
  const { product_image = [], product_file = [], product_video = [] } = sent;
  // The files are stored side by side, yet the result keeps this order: images, documents, videos.
  // Documents find their names by position, so the second name belongs to the second document.
  return Promise.all([
    ...product_image.map((file) => keep('image', file)),
    ...product_file.map((file, index) => keep('product_file', file, sent.originalname?.[index])),
    ...product_video.map((file) => keep('video', file)),
  ]);
}

/** A certificate that the seller kept isn't sent again. */
async function certificateOf(file: File | undefined, market: Marketplace, stored?: Product) {
  // Asked for type 1 only; other types store an empty reference, so a later change back to type 1
  // needs the file again.
  const address = file ? await keepFile(market, file) : stored?.tkdn_ref;
  if (!address) throw new Refusal('Sertifikat TKDN wajib diisi');
  return address;
}
