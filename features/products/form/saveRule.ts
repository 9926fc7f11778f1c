/*
 * Finds the first thing that keeps a product from being saved and says where it is on the page.
 * One function for each group checks its part and gives a `Missing`, or something falsy when the
 * part is complete; `firstMissing` runs them in turn and stops at the first find. A find points to
 * a form field or, where there is none, to a place.
 */
import { firstBlocking, type FormState } from '../../../foundation/form/formState';
import { PRICE_TYPE } from '../pricing/priceTypes';
import { discountOf, isUsualDiscount } from '../pricing/pricing';
import { idsOf, type CategoryPath } from './categories';
import { HEAVIEST, volumeWeight } from './fields';
import type { Media } from './media';
import { nounOf } from './opening';
import type { Place } from './places';
import type { ProductFields } from './useProductFields';

/** Something that saving needs: its name on the page, and where it is there. */
export type Missing = { name: string } & ({ place: Place } | { group: Group; field: string });

type Group = 'information' | 'price' | 'stock' | 'tkdn' | 'shipment';
/**
 * The falsy members let checks be chained with `&&` and `||`.
 */
type Found = Missing | false | undefined;

const at = (place: Place, name: string): Missing => ({ place, name });

const inForm = (group: Group, field: string, name: string): Missing => ({ group, field, name });

function firstField(group: Group, form: FormState): Found {
  // The name shown to the seller is the field's own `field`, not its key in the form.
  const field = firstBlocking(form);
  return field !== undefined && inForm(group, field, form[field]?.field ?? '');
}

function missingPrice({ price, pricing, checkedPrice, choices }: ProductFields): Found {
  // Prices for credit are settled here, so neither the single price nor a discount left from
  // before can block them.
  if (checkedPrice === PRICE_TYPE.tempo) {
    const isMissing = pricing.disableButtonDynamicPricing || pricing.showAlertTempo;
    return isMissing && at('price', 'Harga Tempo');
  }
  if (checkedPrice !== PRICE_TYPE.normal) return at('price', 'Jenis Harga');
  const { value } = pricing.form.unit_price_normal;
  // Written as a negation so that NaN counts as missing too; `value <= 0` would let it pass. Null
  // and an empty text become 0.
  if (!(Number(value) > 0)) return at('price', 'Harga Satuan');
  // Comes after the check of the price, so it is worked out from a price above zero. An unusual
  // result matters only while the discount is switched on.
  const discount = discountOf(price.form.beforeDiscountPrice.value, value);
  return (
    choices.is_discount &&
    !isUsualDiscount(discount) &&
    inForm('price', 'beforeDiscountPrice', 'Harga Sebelum Diskon')
  );
}

function missingStock({ stock, choices, product }: ProductFields): Found {
  const { stockUnit, stockUnitOther, minimumOrder, preorder } = stock.form;
  // A stored order time that hasn't been touched is accepted even if its value is empty or has an
  // error. A new product has none stored, so its time is checked.
  const isAsStored = product?.pre_order && !stock.hasChanged('preorder');
  const others = { stockUnitOther, minimumOrder };
  return (
    // What is always there isn't counted.
    firstField('stock', choices.ready ? others : { stockUnit, ...others }) ||
    (choices.pre_order &&
      !isAsStored &&
      (!Number(preorder.value) || preorder.error) &&
      inForm('stock', 'preorder', 'Waktu Proses'))
  );
}

function missingOrigin({ tkdn, choices }: ProductFields, { certificate }: Media): Found {
  const { certThird, notKnown } = choices.typeTkdn;
  // Comes first: an unknown origin needs neither a certificate nor its fields, even if `certThird`
  // is checked as well.
  if (notKnown.checked) return undefined;
  if (!certThird.checked) return at('tkdn', 'Jenis TKDN');
  if (!certificate) return at('tkdn', 'Dokumen Pendukung TKDN');
  return firstField('tkdn', tkdn.form);
}

function missingParcel({ shipment }: ProductFields): Found {
  // Fields come first, as sizes that are no numbers give no volume to compare. The volume has no
  // field of its own, so its message leads to the length.
  return (
    firstField('shipment', shipment.form) ||
    (volumeWeight(shipment.form) > HEAVIEST && inForm('shipment', 'productLength', 'Dimensi'))
  );
}

/**
 * The first thing on the page that saving lacks, if any. `hasThird`: the second category has others
 * below it.
 */
export function firstMissing(
  fields: ProductFields,
  media: Media,
  path: CategoryPath,
  hasThird: boolean,
): Missing | undefined {
  const { information, choices, tax } = fields;
  const { stuff } = choices.prodType;
  const noun = nounOf(choices.prodType);
  const [, second, third] = path;
  // With '1' and '2' chosen, the category is lacking if `hasThird` is true and complete if it is
  // false.
  const lacksCategory = !idsOf(path).parent || (hasThird && Boolean(second) && !third);
  // The order decides which of several lacks the seller is led to first. Stock and parcel are
  // asked only of goods, and the last line turns a final false into undefined.
  return (
    firstField('information', information.form) ||
    (lacksCategory && at('category', `Kategori ${noun}`)) ||
    (!media.image && at('photos', `Foto ${noun}`)) ||
    missingPrice(fields) ||
    (stuff.checked && missingStock(fields)) ||
    missingOrigin(fields, media) ||
    (!tax && at('tax', 'Pajak Penghasilan PPh')) ||
    (stuff.checked && missingParcel(fields)) ||
    undefined
  );
}
