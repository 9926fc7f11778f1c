import { lengthOf } from '../clock.ts';
import type { Account, Marketplace } from '../marketplace.ts';
import { moveTo } from '../orderFlow.ts';
import type { Habit } from './live.ts';

const RECEIVED = 7;
const BILLED = 18;
const PAID = 21;

/** Until then the seller may upload one himself. */
const PATIENCE = lengthOf({ minutes: 5 });

/** The marketplace issues the tax invoice of a received order, and sends the bill with it. */
export const taxInvoices: Habit = (market, account) =>
  account.orders
    .filter(({ status_id, files }) => status_id === RECEIVED && !files.ppn)
    .map((order) => ({
      what: order.invoice_number,
      patience: PATIENCE,
      answer() {
        if (!mayIssue(market, account)) return;
        market.act.taxInvoiceIsIssued(order);
        moveTo(market, order, order.payment_type === 'prepaid' ? PAID : BILLED, { by: 'Sistem' });
      },
    }));

/** While a serial number is free, and only for who has the screens about automatic tax invoices. */
const mayIssue = ({ control }: Marketplace, { user, tax }: Account) =>
  control.remoteConfig().efaktur_user_whitelist === 'all' &&
  user.seller?.pkp_status === true &&
  tax.sertel.is_active === true &&
  tax.nsfp.some(({ status }) => status === 'available');
