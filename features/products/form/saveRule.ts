import { isSubmitDisabled } from '../../../foundation/form/formState';
import { PRICE_TYPE } from '../pricing/priceTypes';
import type { CategoryPath } from './categories';
import { discountOf, isUsualDiscount } from './discount';
import { HEAVIEST, volumeWeight } from './fields';
import type { Media } from './media';
import type { ProductFields } from './useProductFields';

function lacksParcel({ shipment }: ProductFields) {
  return isSubmitDisabled(shipment.form) || volumeWeight(shipment.form) > HEAVIEST;
}

function lacksStock({ stock, choices }: ProductFields) {
  const { stockUnit, stockUnitOther, minimumOrder } = stock.form;
  const others = { stockUnitOther, minimumOrder };
  // What is always there isn't counted.
  return isSubmitDisabled(choices.ready ? others : { ...others, stockUnit });
}

function lacksPrice({ price, pricing, checkedPrice, choices }: ProductFields) {
  const { unit_price_normal } = pricing.form;
  const discount = discountOf(price.form.beforeDiscountPrice.value, unit_price_normal.value);
  if (choices.is_discount && !isUsualDiscount(discount)) return true;
  // Of a normal price the marketplace itself says what is wrong with it.
  if (checkedPrice === PRICE_TYPE.normal) return false;
  return pricing.disableButtonDynamicPricing || pricing.showAlertTempo;
}

function lacksDuration({ stock, choices }: ProductFields) {
  const { value, error } = stock.form.preorder;
  return choices.pre_order && (!value || error);
}

function lacksOrigin({ tkdn, choices }: ProductFields, { certificate }: Media) {
  const { certThird, notKnown } = choices.typeTkdn;
  if (notKnown.checked) return false;
  return !certThird.checked || !certificate || isSubmitDisabled(tkdn.form);
}

/** Whether the form lacks what saving needs. `hasThird`: the second category has others below it. */
export function isIncomplete(
  fields: ProductFields,
  media: Media,
  [, second, third]: CategoryPath,
  hasThird: boolean,
): boolean {
  const { information, choices } = fields;
  return (
    isSubmitDisabled(information.form) ||
    !choices.selTax ||
    !media.image ||
    (hasThird && Boolean(second) && !third) ||
    lacksPrice(fields) ||
    lacksDuration(fields) ||
    lacksOrigin(fields, media) ||
    (choices.prodType.stuff.checked && (lacksStock(fields) || lacksParcel(fields)))
  );
}
