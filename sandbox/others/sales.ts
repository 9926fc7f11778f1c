import { hasOpenCode, salesOf } from '../areas/cashier.ts';
import type { Marketplace } from '../marketplace.ts';

/** Pays the QRIS code of a sale over the counter; without a number that of the newest. */
export function buyerPaysSale(market: Marketplace, invoice?: string, seller?: string) {
  const sale = salesOf(market.account(seller)).find(
    (one) => hasOpenCode(one) && (!invoice || one.invoice_number === invoice),
  );
  if (!sale) throw new Error(`No code of ${invoice ?? 'any sale'} waits for a buyer`);
  sale.status_id = 'Selesai';
  sale.price_total += sale.payment_fee;
}
