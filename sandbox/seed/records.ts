/**
 * What the areas keep of a seller. Each function makes the field of an account that has its name:
 * from the seed's trade, or, without one, what somebody begins with who has just registered.
 */
export { access, codes } from './authorisation.ts';
export { chatKey } from './chat.ts';
export { creditTerms } from './creditTerms.ts';
export { chatTemplates } from './chatTemplates.ts';
export { bank, withdrawals } from './withdrawals.ts';
export { decoration } from './decoration.ts';
export { documents, olderDocument } from './documents.ts';
export { esign } from './esign.ts';
export { licence } from './licence.ts';
export { knowsFinancing, loans, poAccess, poTerms } from './sellerLoans.ts';
export { notifications } from './notifications.ts';
export { capital, registers } from './registers.ts';
export { reports } from './reports.ts';
export { reviews } from './reviews.ts';
export { favorites, sales } from './sales.ts';
export { schedule } from './schedule.ts';
export { shipping } from './shipping.ts';
export { surveys } from './surveys.ts';
export { tax } from './tax.ts';
