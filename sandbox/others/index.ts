/**
 * The steps that others than the seller take, one file per area and one line for each. Every function
 * in them is a step: `buyerPays(market, order)` is called as `market.act.buyerPays(order)`.
 */
export * from './admins.ts';
export * from './chat.ts';
export * from './esign.ts';
export * from './licence.ts';
export * from './loans.ts';
export * from './orders.ts';
export * from './payouts.ts';
export * from './registers.ts';
export * from './reports.ts';
export * from './sales.ts';
export * from './shipping.ts';
export * from './tax.ts';
