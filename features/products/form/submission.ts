import { PRICE_TYPE } from '../pricing/priceTypes';
import type { ProductSubmission } from '../types';
import { categoryIds, type CategoryPath } from './categories';
import type { Media } from './media';
import { OTHER_UNIT } from './units';
import type { ProductFields } from './useProductFields';

/** What the marketplace calls the withheld tax: of goods it takes the label, of services the code. */
function taxOf({ choices, tax }: ProductFields): string {
  if (choices.prodType.service.checked) return tax?.value ?? '';
  return tax?.value ? tax.label : '';
}

/** The one variant of a product that has prices for credit; `tempo_prices` is added to it. */
const INITIAL_STATE_VARIANTS = {
  wholesale_prices: [],
  term_prices: [],
  size: '',
  color: '',
  sku: '',
  price_before_ppn: 0,
  stock: 0,
  image_url: '',
  custom_attributes: '',
  is_default: true,
  is_active: true,
};

/** One variant with the prices for each term; a stored one keeps the rest of what it holds. */
function variantsOf({ pricing, product }: ProductFields) {
  const tempo_prices = pricing.dataAllVariantTempo.filter(({ tier }) => tier !== 'normal-price');
  const [stored, ...others] = product?.variants ?? [];
  return [{ ...INITIAL_STATE_VARIANTS, ...stored, tempo_prices }, ...others];
}

/** A count that the seller left alone isn't sent: buyers may have ordered since the form opened. */
function stockOf({ stock, product }: ProductFields) {
  const isLeftAlone = product && !stock.hasChanged('stockUnit');
  return isLeftAlone ? undefined : numberIn(stock.form.stockUnit.value);
}

/** What a service's form hides may hold anything. */
const numberIn = (value: string | number | null | undefined) => Number(value) || 0;

/** The product as the form holds it. */
export function submissionOf(
  fields: ProductFields,
  media: Media,
  path: CategoryPath,
): ProductSubmission {
  const { information, price, tkdn, stock, shipment, pricing, checkedPrice, choices } = fields;
  const { prodType, ready, units, taxes: _, ...asChosen } = choices;
  const isService = prodType.service.checked;
  const useTempo = checkedPrice === PRICE_TYPE.tempo;
  const { certificate, supportedFile, image, video, delAssets } = media;
  return {
    ...asChosen,
    // Prices for credit have no discount, and only goods are made to order.
    is_discount: choices.is_discount && !useTempo,
    pre_order: choices.pre_order && (!isService || fields.product?.product_type === 2),
    type: isService ? 2 : 1,
    prodName: information.form.productName.value,
    prodDesc: information.form.productDesc.value,
    brand: information.form.productBrand.value,
    prodCat: categoryIds(path),
    prodPrice: numberIn(pricing.form.unit_price_normal.value),
    price_before_discount: numberIn(price.form.beforeDiscountPrice.value),
    variants: useTempo ? variantsOf(fields) : [],
    useTempo,
    prodReady: isService || ready,
    prodStock: stockOf(fields),
    prodUnit: units === OTHER_UNIT ? stock.form.stockUnitOther.value : units,
    prodMinOrder: numberIn(stock.form.minimumOrder.value),
    pre_order_duration: stock.form.preorder.value,
    taxProd: taxOf(fields),
    tkdnVal: numberIn(tkdn.form.tkdnValue.value),
    // The marketplace keeps the one that it has.
    tkdnImage: certificate && certificate.isEdit !== 1 ? certificate : undefined,
    prodWeight: numberIn(shipment.form.productWeight.value),
    prodLength: numberIn(shipment.form.productLength.value),
    prodWidth: numberIn(shipment.form.productWidth.value),
    prodHeight: numberIn(shipment.form.productHeight.value),
    weightUnit: shipment.form.weightUnit.value === 'gram' ? 'gram' : 'kg',
    prodImage: image,
    video,
    // Goods have none, even if some were chosen while the product was a service.
    productFile: isService ? supportedFile : null,
    delAssets,
  };
}
