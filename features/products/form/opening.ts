import { revalidate } from '../../../foundation/form/fieldRule';
import { withValues } from '../../../foundation/form/formReducer';
import type { ProductDetail } from '../../../services/types/product';
import { serviceTaxData, stuffTaxData, type TaxOption } from '../taxOptions';
import type { ProductSubmission, ProductType } from '../types';
import { informationFields, PRICE, SHIPMENT, STOCK, TKDN } from './fields';
import { OTHER_UNIT, unitStockServiceKey, unitStockStuffKey } from './units';

/** What the seller chooses rather than types. */
export type Choices = Pick<
  ProductSubmission,
  'typeTkdn' | 'insurance' | 'prodTax' | 'is_discount' | 'pre_order' | 'freeShip' | 'pdn'
> & {
  prodType: ProductType;
  selTax: TaxOption | null;
  /** Always in stock. */
  ready: boolean;
  units: string;
};

const GOODS: ProductType = { stuff: { checked: true }, service: { checked: false } };
const SERVICE: ProductType = { stuff: { checked: false }, service: { checked: true } };

const taxNamed = (options: TaxOption[], value?: string) =>
  options.find((option) => option.value === value) ?? null;

/** What a new product of this type begins with. */
export const usualTax = (kind: keyof ProductType) =>
  kind === 'service' ? taxNamed(serviceTaxData, 'pph23') : taxNamed(stuffTaxData, 'pph22');

/** What "Simpan & Tambah Baru" takes back as well. */
export const NOTHING_CHOSEN = {
  typeTkdn: { certThird: { checked: false }, notKnown: { checked: false } },
  insurance: { mustInsurance: { checked: false }, optionalInsurance: { checked: false } },
  prodTax: false,
  is_discount: false,
  pre_order: false,
  ready: false,
  freeShip: false,
};

const FIRST_CHOICES: Choices = {
  ...NOTHING_CHOSEN,
  prodType: GOODS,
  selTax: usualTax('stuff'),
  pdn: false,
  units: 'pcs',
};

const textOf = (value: string | number | null | undefined) => String(value ?? '');

/** A unit of no list is one of the seller's own. */
function unitOf({ unit = '', product_type }: ProductDetail) {
  const name = unit.toLowerCase() || FIRST_CHOICES.units;
  const known = product_type === 2 ? unitStockServiceKey : unitStockStuffKey;
  return known.includes(name)
    ? { units: name, stockUnitOther: '' }
    : { units: OTHER_UNIT, stockUnitOther: unit };
}

function typeAndTax({ product_type, pph }: ProductDetail) {
  if (product_type !== 1 && product_type !== 2) return {};
  const options = product_type === 2 ? serviceTaxData : stuffTaxData;
  return {
    prodType: product_type === 2 ? SERVICE : GOODS,
    selTax: taxNamed(options, pph) ?? taxNamed(options),
  };
}

/** The choices for a new product, or those of a stored one. */
export function openingChoices(product: ProductDetail | undefined, isTaxable: boolean): Choices {
  if (!product) return { ...FIRST_CHOICES, prodTax: isTaxable };
  const isCertified = product.tkdn_type === 1;
  const isInsured = Boolean(product.shipping_insurance);
  return {
    ...FIRST_CHOICES,
    ...typeAndTax(product),
    typeTkdn: { certThird: { checked: isCertified }, notKnown: { checked: !isCertified } },
    insurance: {
      mustInsurance: { checked: isInsured },
      optionalInsurance: { checked: !isInsured },
    },
    prodTax: Boolean(product.product_with_ppn),
    is_discount: Boolean(product.is_discount),
    pre_order: Boolean(product.pre_order),
    ready: Boolean(product.always_ready_stock),
    freeShip: Boolean(product.free_shipping_cost),
    pdn: Boolean(product.pdn),
    units: unitOf(product).units,
  };
}

/** What texts call the product of a form. */
export const nounOf = ({ service }: ProductType) => (service.checked ? 'Jasa' : 'Produk');

/** Kilograms are entered as whole numbers: 1.4 of them open as 1400 grams. */
function weightOf({ weight, weight_unit }: ProductDetail) {
  const isBroken = weight_unit === 'kg' && !Number.isInteger(Number(weight ?? 0));
  return isBroken
    ? { productWeight: textOf(Math.round(Number(weight) * 1000)), weightUnit: 'gram' as const }
    : { productWeight: textOf(weight), weightUnit: weight_unit };
}

/** The fields for a new product, or those of a stored one. Only its parcel says at once what it lacks. */
export function openingFields(product: ProductDetail | undefined, type: ProductType) {
  const information = informationFields(nounOf(type));
  if (!product) {
    return { information, price: PRICE, tkdn: TKDN, stock: STOCK, shipment: SHIPMENT };
  }
  const { units, stockUnitOther } = unitOf(product);
  const ownUnit = { ...STOCK.stockUnitOther, required: units === OTHER_UNIT };
  return {
    information: withValues(information, {
      productName: textOf(product.name),
      productDesc: textOf(product.description),
      productBrand: textOf(product.brand),
    }),
    price: withValues(PRICE, { beforeDiscountPrice: product.price_before_discount || null }),
    tkdn: withValues(TKDN, { tkdnValue: textOf(product.tkdn_value) }),
    stock: withValues(
      { ...STOCK, stockUnitOther: ownUnit },
      {
        stockUnit: textOf(product.stock),
        stockUnitOther,
        minimumOrder: textOf(product.min_purchase),
        preorder: product.pre_order ? textOf(product.pre_order_duration) : undefined,
      },
    ),
    shipment: revalidate(
      withValues(SHIPMENT, {
        ...weightOf(product),
        productLength: textOf(product.length),
        productWidth: textOf(product.width),
        productHeight: textOf(product.height),
      }),
    ),
  };
}
