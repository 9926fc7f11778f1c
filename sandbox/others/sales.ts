import { salesOf } from '../areas/cashier.ts';
import type { Marketplace } from '../marketplace.ts';

/** Pays the QRIS code of a sale over the counter; without a number that of the newest. */
export function buyerPaysSale(market: Marketplace, invoice?: string, seller?: string) {
  const sale = salesOf(market.account(seller)).find(
    ({ invoice_number, payment_method, status_id }) =>
      payment_method !== 'CASH' &&
      status_id === 'Menunggu Pembayaran' &&
      (!invoice || invoice_number === invoice),
  );
  if (!sale) throw new Error(`No code of ${invoice ?? 'any sale'} waits for a buyer`);
  sale.status_id = 'Selesai';
}
