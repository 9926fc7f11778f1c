import type { Price } from '../pricing/pricing';

/** How much less the product costs than before, in percent; 0 without an earlier price. */
export function discountOf(before: Price, price: Price): number {
  const from = Number(before) || 0;
  return from > 0 ? ((from - (Number(price) || 0)) / from) * 100 : 0;
}

export const isUsualDiscount = (percent: number) => percent >= 1 && percent <= 99;
