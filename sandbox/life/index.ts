/** What the others answer by themselves, one line per area. The order of the lines means nothing. */
export { admins } from './admins.ts';
export { chat } from './chat.ts';
export { esign } from './esign.ts';
export { loans } from './loans.ts';
export { orders } from './orders.ts';
export { payouts } from './payouts.ts';
export { reports } from './reports.ts';
export { sales } from './sales.ts';
export { taxInvoices } from './taxInvoices.ts';
