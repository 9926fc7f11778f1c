/*
 * Writes the body of an order's documents, for a page that the caller puts around it. The proof of
 * receipt is a picture with a button back to the app; the other kinds share one table of products.
 * Those others end with a script that posts the page's style and main content to the app.
 */
import { html, raw } from 'hono/html';
import { paidShippingOf } from '../booking.ts';
import type { Order } from '../seed/order.types.ts';
import { tell } from './frame.ts';

/**
 * Indonesian grouping uses dots, so 15000 becomes Rp15.000; a missing amount is shown as Rp0.
 */
const rupiah = (amount = 0) => `Rp${amount.toLocaleString('id-ID')}`;

/** The letters that the seller's site writes for an order, by the word in their address. */
export const LETTERS: Record<string, string> = {
  proforma: 'Proforma Invoice',
  invoice: 'Invoice',
  po: 'Purchase Order',
  sj: 'Surat Jalan',
  view: 'Bukti Penerimaan',
};

/** The app waits for what the page hands over, and can save it as a PDF. */
export const handOver = raw(
  `<script>${tell(
    "document.querySelector('style').outerHTML + document.querySelector('main').innerHTML",
  )}</script>`,
);

export function letter(kind: string, order: Order) {
  // The part before the first slash is swapped for /files, so a/proof.jpg is loaded from
  // /files/proof.jpg.
  const proof = order.files.delivery_received;
  if (kind === 'view') {
    return html`
      ${
        proof
          ? html`<img src="${proof.replace(/^[^/]*/, '/files')}" alt="Bukti Penerimaan" />`
          : html`<p>Pesanan ${order.sales_order_number} belum memiliki bukti penerimaan.</p>`
      }
      <button onclick="${tell("'back'")}">Kembali</button>
    `;
  }
  // The kind sj lists goods and quantities without money. Where this is false, the html helper
  // prints nothing for the price column and the totals.
  const hasPrices = kind !== 'sj';
  return html`
    <p>
      Nomor: <strong>${order.invoice_number}</strong><br />
      Tanggal:
      ${new Date(order.createdAt).toLocaleDateString('id-ID', { dateStyle: 'long', timeZone: 'Asia/Jakarta' })}<br />
      Pembeli: ${order.buyer_name}
    </p>
    <table>
      <tr>
        <th>Barang</th>
        <th>Jumlah</th>
        ${hasPrices && html`<th>Harga</th>`}
      </tr>
      ${order.products.map(
        ({ name, quantity, unit, price_total }) => html`
          <tr>
            <td>${name}</td>
            <td>${quantity} ${unit}</td>
            ${hasPrices && html`<td>${rupiah(price_total)}</td>`}
          </tr>
        `,
      )}
    </table>
    ${
      hasPrices &&
      html`<p>
        PPN: ${rupiah(order.ppn)}<br />
        Ongkos kirim: ${rupiah(paidShippingOf(order))}<br />
        Total: <strong>${rupiah(order.price_total_buyer)}</strong>
      </p>`
    }
    ${handOver}
  `;
}
