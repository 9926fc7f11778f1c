/*
 * Runs the payment page inside the app against a simulated marketplace. `open` books a courier
 * with an unpaid BCA payment, lays a test's own answer over the payment detail and goes to the
 * page; the tests then change the order, the answer or the clock and read the page again. Going to
 * the background and coming back stands for paying elsewhere, since the return makes the page load
 * again.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { changeAppState } from '../../../platform/app/appState';
import { clipboard } from '../../../platform/input/clipboard';
import { openApp } from '../../../testing/openApp';
import { rerendersOf } from '../../../testing/rerenders';
import { settle } from '../../../testing/time';

/**
 * Names the request that a test overrides: with `data` its answer is amended, with `refuse` it
 * fails.
 */
const DETAIL = {
  method: 'GET',
  path: '/seller/transaction/orders/:id/payment-shipping-subcription-detail',
};

/** An order's open payment; `answer` is laid over what the marketplace says of it. */
async function open(answer: object = {}) {
  const app = await openApp('help', { signedIn: true });
  const order = app.market.order('acceptedTempo');
  const sent = { seller_delivery_type: 'pickup' } as const;
  const booked = { sent, price: 1_250_000, usual: 1_250_000, company: 'Kilat Ekspres' };
  // 3,723,000 ms are 1 hour, 2 minutes and 3 seconds. The countdown therefore begins near
  // 01:02:03, and the expected prefix '01:02:0' holds for about three seconds of a slow start.
  const expires = new Date(Date.now() + 3_723_000).toISOString();
  order.booking = { payment: { booked, method: 'BCA', expires } };
  app.market.control.route({ ...DETAIL, data: answer });
  const { invoice_number } = order;
  await act(async () => nav.navigate('payment-confirmation', { invoice_number, from: 'detail' }));
  return app;
}

// Each row is a product code and the beginnings of the texts it must show. Lower-case 'bsi'
// matches no known way, as codes are compared exactly, so only the instructions are left.
test.each([
  [
    'BSI',
    ['Pembayaran Transfer Virtual Account', '01:02:0', '8808001234567890', 'Cara Pembayaran'],
  ],
  ['QR_CODE', ['Lakukan Pembayaran Dalam', '01:02:0', 'Pembayaran QRIS']],
  [
    'OVO',
    [
      'Pembayaran E-Wallet',
      '01:02:0',
      'Pembayaran dengan e-wallet belum tersedia',
      'Cara Pembayaran',
    ],
  ],
  [
    'GPN',
    [
      'Pembayaran Kartu Kredit',
      'INV-0008',
      '01:02:0',
      'Pembayaran dengan kartu belum tersedia',
      'Cara Pembayaran',
    ],
  ],
  ['bsi', ['Cara Pembayaran']],
])('a payment by %s tells all that it takes', async (productCode, texts) => {
  const app = await open({ info_bank: { productCode } });
  await app.waitFor('Kembali ke Detail Pesanan');
  for (const text of texts) expect(app.sees(new RegExp(`^${text}`))).toBe(true);
  // More than one expected text marks a known way of paying, the only case in which the total is
  // drawn.
  expect(app.sees('Rp1.250.000')).toBe(texts.length > 1);
  expect(app.sees('Cara Pembayaran')).toBe(texts.includes('Cara Pembayaran'));
});

test('amount and number are copied, and the steps name the number', async () => {
  const copy = jest.spyOn(clipboard, 'copy').mockResolvedValue();
  const app = await open();
  await app.press(/^Salin Total Harga/);
  await app.press(/^Salin Nomor Virtual Account/);
  expect(copy.mock.calls).toEqual([['Rp1.250.000'], ['8808001234567890']]);
  await userEvent.press(screen.getByRole('button', { name: 'ATM' }));
  expect(app.sees('Masukkan nomor 8808001234567890, lalu pilih Benar')).toBe(true);
  // One second passes, and only the countdown and its text may draw again; a tick that rerenders
  // more of the page fails here.
  const drawn = await rerendersOf(() => settle(1000));
  expect(new Set(drawn)).toEqual(new Set(['Countdown', 'Text']));
});

test.each([
  [
    'is pulled down',
    () => {
      const [page] = screen.container?.queryAll(({ props }) => props.refreshControl) ?? [];
      page?.props.refreshControl.props.onRefresh();
    },
  ],
  [
    'is seen again',
    () => {
      changeAppState('background');
      changeAppState('active');
    },
  ],
])('a courier that was paid meanwhile says so when the page %s', async (_, look) => {
  const app = await open();
  await app.waitFor('Rp1.250.000');
  app.market.act.bankHasShippingPayment('acceptedTempo');
  await act(async () => look());
  await app.waitFor('Pengiriman Sudah Dibayar');
  expect(app.sees('Rp1.250.000')).toBe(false);
  expect(app.sees('Kembali ke Detail Pesanan')).toBe(true);
});

test('a paid courier isn’t asked for again while the order still waits for it', async () => {
  const app = await open();
  await app.waitFor('Rp1.250.000');
  // The order stays at its step with the flag cleared and the detail is refused, while about an
  // hour remains until the deadline; endOf reads that as paid.
  app.market.order('acceptedTempo').shipment.is_inprogress_payment_shipping_seller = false;
  app.market.control.route({ ...DETAIL, refuse: 'Tidak ada pembayaran' });
  await act(async () => changeAppState('background'));
  await act(async () => changeAppState('active'));
  await app.waitFor('Pengiriman Sudah Dibayar');
});

test('the courier of an order that was canceled meanwhile isn’t paid any more', async () => {
  const app = await open();
  await app.waitFor('Rp1.250.000');
  app.market.order('acceptedTempo').deadline = new Date(0).toISOString();
  app.market.act.deadlinesPass();
  await act(async () => changeAppState('background'));
  await act(async () => changeAppState('active'));
  await app.waitFor('Pesanan Tidak Jadi Dikirim');
  expect(app.sees('Rp1.250.000')).toBe(false);
});

test('when the time to pay is over the page says so', async () => {
  // 20 seconds are left and 21 pass, so the end comes from the countdown, not from a new answer.
  const app = await open({ expired_at: new Date(Date.now() + 20_000).toISOString() });
  await app.waitFor('Rp1.250.000');
  await settle(21_000);
  expect(app.sees('Waktu Pembayaran Habis')).toBe(true);
  expect(app.sees('Rp1.250.000')).toBe(false);
});

test('an answer without its payment is asked for again', async () => {
  // The load succeeds but names no bank, which the page shows as a failure. Clearing the routes
  // brings back the marketplace's own answer for the retry.
  const app = await open({ info_bank: undefined });
  await app.waitFor('Coba Lagi');
  app.market.control.clearRoutes();
  await app.press('Coba Lagi');
  await app.waitFor('Rp1.250.000');
});
