/**
 * One line per server area. They answer in this order, whatever the order of the lines: by name. So
 * keep `/things/summary` in the same file as `/things/:id`, and above it.
 */
export { account } from './account.ts';
export { authorisation } from './authorisation.ts';
export { bills } from './bills.ts';
export { cashier } from './cashier.ts';
export { categories } from './categories.ts';
export { certificate } from './certificate.ts';
export { chatTemplates } from './chatTemplates.ts';
export { chat } from './chat.ts';
export { company } from './company.ts';
export { completion } from './completion.ts';
export { creditTerms } from './creditTerms.ts';
export { dashboard } from './dashboard.ts';
export { disbursement } from './disbursement.ts';
export { documents } from './documents.ts';
export { esign } from './esign.ts';
export { fees } from './fees.ts';
export { financing } from './financing.ts';
export { fulfilment } from './fulfilment.ts';
export { licence } from './licence.ts';
export { loans } from './loans.ts';
export { master } from './master.ts';
export { notifications } from './notifications.ts';
export { olderDocuments } from './olderDocuments.ts';
export { orders } from './orders.ts';
export { products } from './products.ts';
export { registers } from './registers.ts';
export { registration } from './registration.ts';
export { reports } from './reports.ts';
export { reviews } from './reviews.ts';
export { schedule } from './schedule.ts';
export { session } from './session.ts';
export { tax } from './tax.ts';
export { shipping } from './shipping.ts';
export { subscription } from './subscription.ts';
export { terms } from './terms.ts';
