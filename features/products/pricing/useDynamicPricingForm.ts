/*
 * Turns the pricing state into what the form shows and what the marketplace takes. One reducer
 * holds what was entered and switched; the fields, entries and checks are worked out from it on
 * each render, so they can't disagree. The functions in `func` only dispatch, and their effect
 * shows in the next render.
 */
import { useReducer } from 'react';
import { useFeatureFlag } from '../../../core/flags/remoteFlags';
import { initialForm, type FormField } from '../../../foundation/form/formState';
import { calculateEstimationPriceProduct } from '../../../foundation/money';
import type { ProductDetail } from '../../../services/types/product';
import type { TempoPriceEntry } from '../types';
import {
  isIncomplete,
  lacksOwnPrice,
  NO_PRICES,
  priceOf,
  pricingOf,
  reducePricing,
  TIERS,
  type Price,
  type PriceKey,
  type Pricing,
  type TempoPriceKey,
  type Tier,
} from './pricing';

type PriceField = FormField<Price> & { label: string; placeholder: string };

/** Three fields for each tier: its caption, its price and what the seller gets of it. */
type PricingForm = Record<
  `payment_type_${Tier}` | PriceKey | `estimated_income_${Tier}`,
  PriceField
>;

const PRICE = { ...initialForm, placeholder: '0', type: 'currency' };

function formOf(pricing: Pricing, isNewFee: boolean): PricingForm {
  // Each tier gives three name and value pairs, laid flat so that they can become one object.
  const fields = TIERS.flatMap((tier) => {
    const placeholder = tier === 'normal' ? 'LANGSUNG' : tier.replace('tempo', 'HARGA TEMPO ');
    const price = priceOf(pricing, tier);
    // Based on the price that applies, so a term without its own shows the income of the direct
    // price.
    const income = calculateEstimationPriceProduct(price.value, isNewFee);
    // In the price field `...price` comes last: it brings the value and any error, which must win
    // over the initial ones.
    return [
      [`payment_type_${tier}`, { ...initialForm, label: 'Jenis Harga', placeholder }],
      [`unit_price_${tier}`, { ...PRICE, label: 'Harga Satuan', ...price }],
      [`estimated_income_${tier}`, { ...PRICE, label: 'Estimasi Pendapatan', value: income }],
    ];
  });
  return Object.fromEntries(fields);
}

/**
 * With a direct price of 400, a term of 30 days that follows it gives tier '30', price 400 and
 * both flags false. An empty or unreadable price becomes 0, never NaN.
 */
const entryOf = (pricing: Pricing, tier: Tier): TempoPriceEntry => ({
  tier: tier === 'normal' ? 'normal-price' : tier.replace('tempo', ''),
  price_before_ppn: Number(priceOf(pricing, tier).value) || 0,
  is_active: pricing.isOwn[tier],
  is_custom_price: pricing.isOwn[tier],
});

/**
 * Turns 'unit_price_tempo30' into 'tempo30', the name the reducer knows.
 */
const tierOf = (key: PriceKey) => key.replace('unit_price_', '') as Tier;

const openingPrices = (product?: ProductDetail) => (product ? pricingOf(product) : NO_PRICES);

/**
 * A product's prices: the direct one, and one for each term of credit, which follows the direct one
 * until the seller switches it on. They begin as those of `product`.
 */
export function useDynamicPricingForm(product?: ProductDetail) {
  // `openingPrices` runs on the first render only. A product that arrives later doesn't change the
  // prices, so the form must be mounted once it is there.
  const [pricing, dispatch] = useReducer(reducePricing, product, openingPrices);
  const isNewFee = useFeatureFlag('is_use_estimated_value');
  const toggles = TIERS.map((tier) => [`unit_price_${tier}`, pricing.isOwn[tier]]);
  return {
    form: formOf(pricing, isNewFee),
    toggles: Object.fromEntries(toggles) as Record<PriceKey, boolean>,
    /** As the marketplace takes them, the direct price first. */
    dataAllVariantTempo: TIERS.map((tier) => entryOf(pricing, tier)),
    disableButtonDynamicPricing: isIncomplete(pricing),
    showAlertTempo: lacksOwnPrice(pricing),
    func: {
      // Either way of switching sets the term's own price to 0, so an earlier one doesn't return.
      handleToggle: (key: TempoPriceKey) => dispatch({ kind: 'switch', tier: tierOf(key) }),
      onChangeFormEstimated: (value: Price, key: PriceKey) =>
        dispatch({ kind: 'enter', tier: tierOf(key), value }),
      onResetFormTempo: () => dispatch({ kind: 'reset' }),
    },
  };
}
