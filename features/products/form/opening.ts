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
  /** The withheld tax of each type: what was chosen for goods is there again after a look at services. */
  taxes: Record<ProductKind, TaxOption | null>;
  /** Always in stock. */
  ready: boolean;
  units: string;
};

export type ProductKind = keyof ProductType;

export const TYPES: Record<ProductKind, ProductType> = {
  stuff: { stuff: { checked: true }, service: { checked: false } },
  service: { stuff: { checked: false }, service: { checked: true } },
};

export const kindOf = ({ service }: ProductType): ProductKind =>
  service.checked ? 'service' : 'stuff';

const taxNamed = (options: TaxOption[], value?: string) =>
  options.find((option) => option.value === value) ?? null;

/** What "Simpan & Tambah Baru" takes back as well. */
export const NOTHING_CHOSEN = {
  typeTkdn: { certThird: { checked: false }, notKnown: { checked: false } },
  insurance: { mustInsurance: { checked: false }, optionalInsurance: { checked: false } },
  is_discount: false,
  pre_order: false,
  ready: false,
  freeShip: false,
};

const FIRST_CHOICES: Omit<Choices, 'prodTax'> = {
  ...NOTHING_CHOSEN,
  prodType: TYPES.stuff,
  taxes: { stuff: taxNamed(stuffTaxData, 'pph22'), service: taxNamed(serviceTaxData, 'pph23') },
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

/** One that isn't offered any more stays the product's own until the seller chooses another. */
function storedTax(pph: string | undefined, options: TaxOption[]): TaxOption | null {
  const known = taxNamed(options, pph || undefined);
  if (known || !pph) return known;
  const named = serviceTaxData.find(({ label }) => label.toLowerCase() === pph.toLowerCase());
  return { label: pph, desc: '', ...named, value: pph };
}

/** For the other type the seller has a tax to choose. */
function typeAndTax({ product_type, pph }: ProductDetail) {
  if (product_type !== 1 && product_type !== 2) return {};
  const kind = product_type === 2 ? 'service' : 'stuff';
  const options = product_type === 2 ? serviceTaxData : stuffTaxData;
  const taxes = { stuff: null, service: null, [kind]: storedTax(pph, options) };
  return { prodType: TYPES[kind], taxes };
}

/** The choices for a new product, or those of a stored one. */
export function openingChoices(product: ProductDetail | undefined, isTaxable: boolean): Choices {
  if (!product) return { ...FIRST_CHOICES, prodTax: isTaxable };
  const isCertified = product.tkdn_type === 1;
  const isInsured = Boolean(product.shipping_insurance);
  return {
    ...FIRST_CHOICES,
    ...typeAndTax(product),
    typeTkdn: {
      certThird: { checked: isCertified },
      notKnown: { checked: !isCertified },
      // The form has no choice of its own for it.
      mindset: { checked: product.tkdn_type === 2 },
    },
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
