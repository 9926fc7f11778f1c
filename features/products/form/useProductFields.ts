import { useState } from 'react';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { useForm } from '../../../foundation/form/useForm';
import type { ProductDetail } from '../../../services/types/product';
import { PRICE_TYPE } from '../pricing/priceTypes';
import { useDynamicPricingForm } from '../pricing/useDynamicPricingForm';
import type { TaxOption } from '../taxOptions';
import {
  kindOf,
  NOTHING_CHOSEN,
  nounOf,
  openingChoices,
  openingFields,
  TYPES,
  type Choices,
  type ProductKind,
} from './opening';
import { OTHER_UNIT, unitStockStuffKey } from './units';

/** 0 before the seller has chosen one. */
function openingPriceType(product?: ProductDetail) {
  if (!product) return 0;
  return product.use_tempo ? PRICE_TYPE.tempo : PRICE_TYPE.normal;
}

/** What the seller types and chooses. It begins as the stored product, or empty. */
export function useProductFields(product?: ProductDetail) {
  const isTaxable = useAppSelector((state) => Boolean(selectSeller(state)?.pkp_status));
  const [choices, setChoices] = useState(() => openingChoices(product, isTaxable));
  const choose = (changed: Partial<Choices>) => setChoices((now) => ({ ...now, ...changed }));
  const opening = openingFields(product, choices.prodType);
  // A form for each section: what is typed in one renders no other again.
  const information = useForm(opening.information);
  const price = useForm(opening.price);
  const tkdn = useForm(opening.tkdn);
  const stock = useForm(opening.stock);
  const shipment = useForm(opening.shipment);
  const pricing = useDynamicPricingForm(product);
  const [checkedPrice, checkedTypePrice] = useState(() => openingPriceType(product));

  // They stay the same while the seller types, unlike their groups.
  const { amend } = information;
  const { setRequired, fill } = stock;

  function chooseUnit(units: string) {
    choose({ units });
    setRequired('stockUnitOther', units === OTHER_UNIT);
    if (units !== OTHER_UNIT) fill({ stockUnitOther: '' });
  }

  function chooseWeightUnit(unit: string) {
    const { change, form } = shipment;
    change('weightUnit', unit);
    // Checked again in this unit.
    change('productWeight', form.productWeight.value);
  }

  /** What was set for the other type stays, and isn't sent. */
  function chooseType(kind: ProductKind) {
    const prodType = TYPES[kind];
    amend('productName', { field: `Nama ${nounOf(prodType)}` });
    amend('productDesc', { field: `Deskripsi ${nounOf(prodType)}` });
    choose({ prodType });
    if (!unitStockStuffKey.includes(choices.units)) chooseUnit('pcs');
  }

  const kind = kindOf(choices.prodType);
  const chooseTax = (tax: TaxOption) => choose({ taxes: { ...choices.taxes, [kind]: tax } });

  /** Makes room for the next product, which may be of the same kind. */
  function reset() {
    for (const group of [information, price, tkdn, stock, shipment]) group.change('@reset');
    setRequired('stockUnitOther', choices.units === OTHER_UNIT);
    shipment.change('weightUnit', shipment.form.weightUnit.value);
    choose({ ...NOTHING_CHOSEN, prodTax: isTaxable });
    checkedTypePrice(0);
    pricing.func.onResetFormTempo();
  }

  const groups = { information, price, tkdn, stock, shipment };
  const prices = { pricing, checkedPrice, checkedTypePrice };
  const choosing = { choices, choose, chooseUnit, chooseWeightUnit, chooseType, chooseTax };
  return { product, ...groups, ...prices, ...choosing, tax: choices.taxes[kind], reset };
}

export type ProductFields = ReturnType<typeof useProductFields>;
