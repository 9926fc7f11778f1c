/*
 * Turns what the product form hands over into the ordered name and value pairs that are sent.
 * `fieldsOf` works out the plain values once for both kinds of save, `inOrder` picks and orders
 * them, and `mediaOf` adds the files picked just now. The two exported functions differ in the
 * order of the parts, in how they treat an empty tax, and in the list of deleted files.
 */
import { filePart } from '../../../foundation/files';
import type { Form } from '../../../platform/files/form';
import type { ProductMedia, ProductMediaList, ProductSubmission } from '../types';

type Value = Form[number][1];
type Fields = Record<keyof ReturnType<typeof fieldsOf>, Value>;

/** The fields of a changed product, in their order. One that is `undefined` isn't sent. */
function fieldsOf(product: ProductSubmission) {
  // `certThird` wins over `mindset`: with both checked `tkdn_type` is 1, with `mindset` alone 2,
  // with neither 3. The certificate goes along for 1 only. Likewise `stock` is sent only if the
  // product isn't always ready, and measurements only for goods, type 1.
  const { typeTkdn, taxProd, variants } = product;
  const isGoods = product.type === 1;
  const tkdn_type = typeTkdn.certThird.checked ? 1 : typeTkdn.mindset?.checked ? 2 : 3;
  return {
    category: JSON.stringify(product.prodCat),
    product_type: product.type,
    name: product.prodName,
    description: product.prodDesc,
    price_before_ppn: product.prodPrice,
    product_with_ppn: product.prodTax,
    is_discount: product.is_discount,
    price_before_discount: product.is_discount ? product.price_before_discount : undefined,
    stock: product.prodReady === false ? product.prodStock : undefined,
    always_ready_stock: product.prodReady,
    tkdn_type,
    tkdn_file: tkdn_type === 1 && product.tkdnImage ? filePart(product.tkdnImage) : undefined,
    variants: variants.length > 0 ? JSON.stringify(variants) : undefined,
    use_tempo: product.useTempo,
    tkdn_value: product.tkdnVal,
    pdn: product.pdn,
    pph: taxProd.toLowerCase(),
    weight: isGoods ? product.prodWeight : undefined,
    length: isGoods ? product.prodLength : undefined,
    width: isGoods ? product.prodWidth : undefined,
    height: isGoods ? product.prodHeight : undefined,
    unit: isGoods ? product.prodUnit : undefined,
    weight_unit: product.weightUnit,
    free_shipping_cost: product.freeShip,
    pre_order: product.pre_order,
    pre_order_duration: product.pre_order_duration || 0,
    shipping_insurance: product.insurance.mustInsurance.checked,
    min_purchase: product.prodMinOrder,
    multiple_purchase: 1,
    brand: product.brand,
  } satisfies Record<string, Value>;
}

/**
 * Only `undefined` is left out; `false`, 0, null and '' are sent. Without `names` the order is
 * that in which `fieldsOf` writes its keys, so moving a line there moves the field in a changed
 * product's form.
 */
const inOrder = (fields: Fields, names = Object.keys(fields) as (keyof Fields)[]): Form =>
  names.filter((name) => fields[name] !== undefined).map((name) => [name, fields[name]]);

/**
 * An empty `fileName` falls back to `name` too, since `||` is used.
 */
const partOf = (media: ProductMedia) => filePart({ ...media, name: media.fileName || media.name });

/** What was picked just now; the marketplace has the rest already. */
const newOnes = (list?: ProductMediaList | null) =>
  (list?.assets ?? []).filter(({ isEdit }) => isEdit !== 1);

/** Photos, files and videos. The marketplace takes a file's own name from the part behind it. */
const mediaOf = ({ prodImage, productFile, video }: ProductSubmission): Form => [
  ...newOnes(prodImage).map((photo) => ['product_image', partOf(photo)] as const),
  ...newOnes(productFile).flatMap((file) => [
    ['product_file', partOf(file)] as const,
    ['originalname', file.fileName] as const,
  ]),
  ...newOnes(video).map((film) => ['product_video', partOf(film)] as const),
];

/**
 * Fields are named one by one here, so one added to `fieldsOf` isn't sent for a new product until
 * it is listed below.
 */
export function newProductForm(product: ProductSubmission): Form {
  const fields = fieldsOf(product);
  // A new product has no tax to take back, a changed one may have.
  const own = { ...fields, pph: fields.pph || undefined };
  // The media stand between the two groups of fields; `pre_order`, `pre_order_duration` and
  // `weight_unit` follow them.
  return [
    ...inOrder(own, [
      'category',
      'product_type',
      'name',
      'description',
      'price_before_ppn',
      'is_discount',
      'price_before_discount',
      'product_with_ppn',
      'stock',
      'always_ready_stock',
      'tkdn_type',
      'tkdn_file',
      'pdn',
      'tkdn_value',
      'pph',
      'unit',
      'weight',
      'length',
      'width',
      'height',
      'free_shipping_cost',
      'variants',
      'use_tempo',
      'shipping_insurance',
      'min_purchase',
      'multiple_purchase',
      'brand',
    ]),
    ...mediaOf(product),
    ...inOrder(own, ['pre_order', 'pre_order_duration', 'weight_unit']),
  ];
}

/**
 * Sends every defined field of `fieldsOf`, among them an empty `pph`, which is how a tax chosen
 * earlier is taken back.
 */
export function changedProductForm(product: ProductSubmission): Form {
  const { delAssets } = product;
  // `deleted_assets` is one JSON text for the whole list, and is left out when nothing was
  // deleted.
  return [
    ...inOrder(fieldsOf(product)),
    ...mediaOf(product),
    ...(delAssets.length > 0 ? [['deleted_assets', JSON.stringify(delAssets)] as const] : []),
  ];
}
