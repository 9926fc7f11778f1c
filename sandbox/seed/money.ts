/*
 * Works out an order's amounts from its lines and terms. The lines give a subtotal and a taxed
 * share; taxes and fees are percentages of these, each rounded on its own. Shipping and taxes then
 * make up what the seller receives and what the buyer pays.
 */
import type { OrderProduct } from './types.ts';

type Terms = {
  buyer: string;
  method?: string;
  /** What shipping costs the buyer, unless the seller gives it for free. */
  shipping: number;
  isFree: boolean;
  /** The marketplace pays the courier. */
  isCarried: boolean;
};

/** What a payment method costs the seller, in percent. */
export const feeOf = (method = '') => ({ CARD: 2, GPN: 1.5 })[method] ?? 0;

const sum = (lines: OrderProduct[]) =>
  lines.reduce((total, { price_total }) => total + (price_total ?? 0), 0);

/** All of an order's amounts, from its lines. */
export function moneyOf(
  lines: OrderProduct[],
  { buyer, method, shipping, isFree, isCarried }: Terms,
) {
  const subtotal = sum(lines);
  // Lines without ppn_status count towards the subtotal but not towards the tax.
  const taxed = sum(lines.filter(({ ppn_status }) => ppn_status));
  const part = (rate: number) => Math.round(subtotal * rate);
  const ppn = Math.round(taxed * 0.11);
  // These buyers keep the VAT themselves, so it stays out of the seller's grand total but is still
  // part of price_total_buyer.
  const official = buyer === 'klpd' || buyer === 'bumn';
  const pph = buyer === 'retail' ? 0 : part(0.015);
  const carried = isCarried ? shipping : 0;
  const discount = isFree ? shipping : 0;
  const fee = part(0.0075);
  const paymentFee = part(feeOf(method) / 100);
  // A retail order of 100,000, all taxed, with carried shipping of 10,000 comes to 111,000 for the
  // seller; for 'klpd' it is 98,500. Shipping that is both free and carried is taken off twice, so
  // that the seller bears it.
  const grandtotal = subtotal - pph + (official ? 0 : ppn) + shipping - discount - carried;
  return {
    price_subtotal: subtotal,
    price_subtotal_seller: subtotal,
    dpp_131: Math.round((taxed * 11) / 12),
    ppn,
    ppn_by_buyer: official ? ppn : 0,
    ppn_by_vorna: 0,
    pph,
    pph_klpd: 0,
    shipping_cost: shipping,
    shipping_cost_by_vorna: carried,
    shipping_discount_by_seller: discount,
    shipping_ppn: 0,
    shipping_ppn_by_vorna: 0,
    shipping_pph: 0,
    shipping_pph_by_vorna: 0,
    shipping_insurance: 0,
    shipping_insurance_by_vorna: 0,
    price_grandtotal: grandtotal,
    price_total_buyer: subtotal + ppn + shipping - discount,
    seller_trx_fee: {
      seller_trx_fee: fee,
      seller_payment_fee: paymentFee,
      seller_gain: grandtotal - fee - paymentFee,
      btp_by_buyer: false,
    },
  };
}
