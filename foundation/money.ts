/**
 * The amount with "." between thousands; callers write "Rp" before it. An empty amount comes back
 * as it is, 0 too.
 */
export function setCurrency<Amount extends number | string | null | undefined>(
  amount: Amount,
): Amount | string {
  if (!amount) return amount;
  // Of the largest whole numbers a hundred times as much would be no exact number.
  const isBroken = typeof amount === 'number' && !Number.isInteger(amount);
  const text = String(isBroken ? Math.round(amount * 100) / 100 : amount);
  // Any other text, such as an amount that has its dots already, stays.
  return text.replace(
    /^(-?\d+)(?:\.(\d\d?))?$/,
    (_, whole: string, cents?: string) => groupThousands(whole) + (cents ? `,${cents}` : ''),
  );
}

/** "Rp1.250.000", and "Rp0" for none; in brackets what is taken off. */
export function rupiah(amount: number | string | null | undefined, isTaken = false): string {
  const text = `Rp${setCurrency(amount) || 0}`;
  return isTaken ? `(${text})` : text;
}

/** An amount that hasn't come is no amount of nothing. */
export const rupiahIfKnown = (amount: number | null | undefined) =>
  amount === undefined || amount === null ? '-' : rupiah(amount);

function groupThousands(digits: string) {
  return digits.replace(/\B(?=(\d{3})+$)/g, '.');
}

/** In hundredths of a percent, by price and by whether the seller is on the doubled fees. */
function feeRate(price: number, doubled: boolean) {
  const rate = price > 1_000_000_000 ? 25 : price >= 100_000_000 ? 50 : 75;
  return doubled ? rate * 2 : rate;
}

/** What the seller gets of a product's price after the marketplace's fee. */
export function calculateEstimationPriceProduct(
  price: number | string | null | undefined,
  doubled: boolean,
): number | '0' {
  const amount = Number(price);
  if (!amount) return '0';
  // One division of whole numbers: a fraction's rounding error must not add a rupiah.
  return Math.ceil((amount * (10_000 - feeRate(amount, doubled))) / 10_000);
}
