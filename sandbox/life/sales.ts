import { hasOpenCode, salesOf } from '../areas/cashier.ts';
import type { Habit } from './live.ts';

/** Buyers at the counter pay by the code that they are shown. */
export const sales: Habit = (market, account) =>
  salesOf(account)
    .filter(hasOpenCode)
    .map(({ invoice_number }) => ({
      what: invoice_number,
      answer: () => market.act.buyerPaysSale(invoice_number, account.user.email),
    }));
