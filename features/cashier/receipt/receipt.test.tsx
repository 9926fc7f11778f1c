import { wait } from '../../../foundation/wait';
import { browserPage } from '../../../platform/web/browserPage';
import { openDevice } from '../../../testing/device';
import { openApp } from '../../../testing/openApp';
import { htmlStruk } from './htmlStruk';

/**
 * The first name holds an ampersand and a tag, so it shows whether names are escaped.
 */
const PRODUCTS = [
  { name: 'Kopi & <b>Teh</b>', quantity: 2, price_sub_total: 5000, price_total: 10_000 },
  { name: 'Pin', quantity: 1, price_sub_total: 2500, price_total: 2500 },
];
/**
 * `priceSubTotal` disagrees with the lines, which come to 12,500. The date is in UTC; 02:05 there
 * is 09:05 WIB.
 */
const params = {
  invoiceNumber: 'INV/7',
  orderNumber: 'KASIR-7',
  orderDate: '2024-01-05T02:05:00Z',
  paymentMethod: 'CASH',
  products: PRODUCTS,
  priceSubTotal: 1,
  paymentFee: 0,
  totalPayment: 12_500,
};

/**
 * Strips tags and folds spaces, but leaves entities other than `&nbsp;` alone, so escaped names
 * can still be told from markup.
 */
const textOf = (html: string) =>
  html
    .replaceAll(/<[^>]+>/g, ' ')
    .replaceAll('&nbsp;', ' ')
    .replaceAll(/\s+/g, ' ');

test('the document says what was sold, and reads no name as markup', () => {
  const text = textOf(htmlStruk({ ...params, subTotal: 12_500 }));
  for (const part of [
    'KASIR-7',
    'Tanggal 5 Januari 2024, 09:05 WIB',
    'Pembayaran CASH',
    'Kopi &amp; &lt;b&gt;Teh&lt;/b&gt; Rp 5.000 2 Rp 10.000',
    'Sub Total Rp 12.500',
    'Biaya Transaksi Rp 0',
  ]) {
    expect(text).toContain(part);
  }
  // Without any optional field the date falls back to a dash and the method to QRIS.
  const bare = textOf(htmlStruk({ subTotal: 0 }));
  expect(bare).toContain('Tanggal - Pembayaran QRIS');
  expect(bare).not.toMatch(/undefined|NaN/);
});

// The discount is subtotal plus fee minus total: 12,500 + 74 - 10,574 = 2,000. In the last case
// the total equals the subtotal, so the fee of 88 is added, giving 12,588 and no discount.
test.each([
  ['with a voucher', { totalPayment: 10_500 }, ['- Rp 2.000', 'Rp 10.500']],
  [
    'with a voucher and a fee',
    { totalPayment: 10_574, paymentFee: 74 },
    ['- Rp 2.000', 'Rp 10.574'],
  ],
  ['whose total lacks the fee', { totalPayment: 12_500, paymentFee: 88 }, ['Rp 88', 'Rp 12.588']],
])('a sale %s adds up', (_, sums, wanted) => {
  const text = textOf(htmlStruk({ ...params, subTotal: 12_500, ...sums }));
  for (const part of wanted) expect(text).toContain(part);
  // "Diskon" must appear exactly where a wanted amount starts with a minus.
  expect(text.includes('Diskon')).toBe(wanted.some((part) => part.startsWith('-')));
});

test('the receipt adds up its lines, and is saved once for two presses', async () => {
  const { saved } = openDevice();
  const draw = browserPage.printPage;
  // The delay keeps the first download running while the second press arrives.
  browserPage.printPage = async (html) => {
    await wait(300);
    return draw(html);
  };
  const { press, sees, waitFor } = await openApp('previewStrukKasir', { signedIn: true, params });
  expect(['Rp 10.000', 'Rp 0', 'KASIR-7', '5 Januari 2024, 09:05 WIB'].every(sees)).toBe(true);
  await press('Download Sebagai PDF');
  await press('Download Sebagai PDF');
  await waitFor('File berhasil disimpan di Folder Download');
  // One file for two presses; the slash of "INV/7" has become a dash in its name.
  expect(saved.map(({ name }) => name)).toEqual(['Vorna_UMKM_transaction_INV-7.pdf']);
});

test('a document that can’t be drawn says so, and the button is free again', async () => {
  const { saved } = openDevice();
  const draw = browserPage.printPage;
  browserPage.printPage = () => Promise.reject(new Error('Memori penuh'));
  const { press, waitFor } = await openApp('previewStrukKasir', { signedIn: true });
  await press('Download Sebagai PDF');
  await waitFor(/Memori penuh/);
  // Drawing works again from here, so a second press succeeds only if the failure has released the
  // button.
  browserPage.printPage = draw;
  await press('Download Sebagai PDF');
  await waitFor('File berhasil disimpan di Folder Download');
  expect(saved).toHaveLength(1);
});
