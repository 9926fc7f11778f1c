import { keepFile } from '../files.ts';
import type { Marketplace } from '../marketplace.ts';

/** The newest report that is still being prepared; without an e-mail the first seller's. */
export async function reportIsReady(market: Marketplace, seller?: string) {
  const { report, orders } = prepared(market, seller);
  const rows = orders
    .filter(({ invoice_number }) => report.invoices.includes(invoice_number))
    .map((order) => [order.invoice_number, order.buyer_name, order.price_total_buyer]);
  const lines = [['Nomor Invoice', 'Pembeli', 'Total'], ...rows].map((row) => row.join('\t'));
  report.file_path = await keepFile(market, spreadsheet(lines.join('\r\n')));
  report.status_name = 'Selesai';
}

export function reportFails(market: Marketplace, seller?: string) {
  prepared(market, seller).report.status_name = 'Gagal';
}

function prepared(market: Marketplace, seller?: string) {
  const { reports, orders } = market.account(seller);
  const report = reports.find(({ status_name }) => status_name === 'Diproses');
  if (!report) throw new Error('No report is being prepared');
  return { report, orders };
}

/** In UTF-16, as spreadsheets write their text tables: who reads it as UTF-8 destroys it. */
function spreadsheet(text: string) {
  const units = Uint16Array.from(`\uFEFF${text}`, (letter) => letter.charCodeAt(0));
  return new File([units], 'laporan.csv', { type: 'text/csv' });
}
