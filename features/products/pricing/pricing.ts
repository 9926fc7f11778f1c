import { VALID, type ValidationResult } from '../../../foundation/form/validationResult';
import type { ProductDetail } from '../../../services/types/product';

/** After how many days a buyer on credit may pay. */
const TERMS = [14, 30, 60, 90, 120, 150, 180] as const;

type TempoTier = `tempo${(typeof TERMS)[number]}`;
export type Tier = 'normal' | TempoTier;
export type TempoPriceKey = `unit_price_${TempoTier}`;
export type PriceKey = `unit_price_${Tier}`;

/** The direct price, and one for each term. */
export const TIERS: Tier[] = ['normal', ...TERMS.map((days) => `tempo${days}` as const)];

/** As the input gives it: a number, or nothing once it is cleared. Stored prices are texts. */
export type Price = number | string | null | undefined;

type Entered = ValidationResult & { value: Price };

export type Pricing = {
  entered: Record<Tier, Entered>;
  /** The terms that have a price of their own. The others follow the direct price. */
  isOwn: Record<Tier, boolean>;
  /** Prices without any of their own came from a saved product: they stay until a switch is on. */
  isRestored: boolean;
};

const forEach = <Value>(value: (tier: Tier) => Value) =>
  Object.fromEntries(TIERS.map((tier) => [tier, value(tier)])) as Record<Tier, Value>;

export const NO_PRICES: Pricing = {
  entered: forEach((tier) => ({ ...VALID, value: tier === 'normal' ? 0 : '' })),
  isOwn: forEach(() => false),
  isRestored: false,
};

type PricingAction =
  | { kind: 'enter'; tier: Tier; value: Price }
  | { kind: 'switch'; tier: Tier }
  | { kind: 'reset' };

const textOf = (value: Price) => String(value ?? '');
const isAnyOn = (isOwn: Pricing['isOwn']) => Object.values(isOwn).includes(true);

const EMPTY_PRICE = { error: true, message: 'Harga satuan tidak boleh "0"' };

export function reducePricing(pricing: Pricing, action: PricingAction): Pricing {
  const { entered, isOwn, isRestored } = pricing;
  switch (action.kind) {
    case 'enter': {
      const { tier, value } = action;
      const verdict = Number(value) ? VALID : EMPTY_PRICE;
      return { ...pricing, entered: { ...entered, [tier]: { ...verdict, value } } };
    }
    case 'switch': {
      const next = { ...isOwn, [action.tier]: !isOwn[action.tier] };
      return {
        entered: { ...entered, [action.tier]: { ...VALID, value: 0 } },
        isOwn: next,
        isRestored: isRestored && !isAnyOn(next),
      };
    }
    case 'reset':
      return NO_PRICES;
  }
}

/** The prices of a saved product. */
export function pricingOf({ price_before_ppn, variants }: ProductDetail): Pricing {
  const value = textOf(price_before_ppn);
  const direct = reducePricing(NO_PRICES, { kind: 'enter', tier: 'normal', value });
  const terms = variants?.[0]?.tempo_prices ?? [];
  if (terms.length === 0) return direct;
  const entered = { ...direct.entered };
  const isOwn = { ...direct.isOwn };
  for (const { tier, price_before_ppn: price, is_active } of terms) {
    const key = TIERS.find((one) => one === `tempo${tier}`);
    if (!key) continue;
    entered[key] = { ...VALID, value: textOf(price) };
    isOwn[key] = Boolean(is_active);
  }
  return { entered, isOwn, isRestored: !isAnyOn(isOwn) };
}

/** What a tier costs: its own price, or the direct one that it follows. */
export function priceOf({ entered, isOwn, isRestored }: Pricing, tier: Tier): Entered {
  if (tier === 'normal' || isOwn[tier] || isRestored) return entered[tier];
  return { ...VALID, value: textOf(entered.normal.value) };
}

/** Whether a tier still lacks its price. */
export const isIncomplete = (pricing: Pricing) =>
  TIERS.some((tier) => !(Number(priceOf(pricing, tier).value) > 0));

/** Prices for credit need at least one that isn't the direct one. */
export const lacksOwnPrice = ({ entered, isOwn }: Pricing) =>
  !isAnyOn(isOwn) && Number(entered.normal.value) > 0;

/** How much less the product costs than before, in percent; 0 without an earlier price. */
export function discountOf(before: Price, price: Price): number {
  const from = Number(before) || 0;
  return from > 0 ? ((from - (Number(price) || 0)) / from) * 100 : 0;
}

export const isUsualDiscount = (percent: number) => percent >= 1 && percent <= 99;
