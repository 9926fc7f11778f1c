/*
 * Tests what a seller meets after a courier has been booked: following the parcel, canceling the
 * shipment and reading the delivery status. A last table checks the screen that tells how a
 * payment ended. The helper `open` books the courier by a request to the market, and the tests
 * then play the courier or make a route refuse. The order it returns is the market's own object,
 * so a test can read from it what a press has changed there.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { asker } from '../../sandbox/ask';
import type { Order } from '../../sandbox/seed/order.types';
import { openApp } from '../../testing/openApp';
import { openOrders } from '../../testing/openOrders';
import { settle } from '../../testing/time';

const KILAT = {
  seller_delivery_type: 'pickup',
  courier_code: 'kilat',
  courier_name: 'Kilat Ekspres',
  courier_service_code: 'reg',
  courier_service_name: 'Reguler',
};

/**
 * The screen gets a copy, so what the market later changes in its order doesn't reach the route's
 * parameters.
 */
const showStatus = (order: Order) =>
  act(async () => nav.navigate('deliveryStatus', { detail: structuredClone(order) }));

const PLAN = 'acceptedOwnCourier';

/** The seller's orders. A subscription courier is to fetch one of them. */
async function open() {
  const app = await openOrders();
  const order = app.market.order(PLAN);
  const orders = `/seller/transaction/orders/${order.invoice_number}`;
  // Booked without going through the screens. The tests then start from an order that already has
  // its shipment.
  await asker(app.market)('PUT', `${orders}/send-order-shipping-subcription`, KILAT);
  return { ...app, order, tracking: `${orders}/shipping-history` };
}

const CANCEL = '/seller/fulfillment/shipping-subscription/:invoice/cancel-shipping-subscription';

test('"Lacak" shows the parcel’s way, in the time of Jakarta, and asks again at each opening', async () => {
  const { market, order, tracking, ...app } = await open();
  market.act.courierPicksUp(order);
  market.act.courierMovesParcel(order, 'Paket tiba di Bandung');
  const [step] = order.booking?.places ?? [];
  // 17:30 UTC plus the 7 hours of Jakarta is 00:30 on the next day, so day and month must both
  // move: 31 January becomes 1 February.
  if (step) step.updated_at = '2027-01-31T17:30:00Z';
  await app.openDetail(PLAN);
  await app.press('Lacak');
  await app.waitFor('Kilat Ekspres');
  expect(app.sees(order.shipment.shipping_awb ?? '')).toBe(true);
  expect(app.sees('01 Februari 2027 00:30 WIB')).toBe(true);
  const { tracking_id } = order.shipment;
  // The array also fixes the number: exactly one request for this opening.
  expect(market.control.requests(tracking)).toMatchObject([
    { query: { tracking_id, new: 'true' } },
  ]);

  await app.press('Tutup');
  // Without this wait, steps left from the first opening could be taken for those of the second.
  await app.waitUntilGone('Paket tiba di Bandung');
  market.control.route({ method: 'GET', path: tracking, refuse: 'Kurir sibuk', times: 1 });
  await app.press('Lacak');
  await app.waitFor('Kurir sibuk');
  // The failed load must not leave the earlier steps beside its message.
  expect(app.sees('Paket tiba di Bandung')).toBe(false);
  await app.press('Coba Lagi');
  await app.waitFor('Paket tiba di Bandung');
});

test('a parcel of which the courier knows nothing yet says so; nothing is copied without a number', async () => {
  const { market, tracking, ...app } = await open();
  // The request succeeds but brings no data, which has to read as "not yet trackable" and not as a
  // failure.
  market.control.route({ method: 'GET', path: tracking, withoutData: true });
  await app.openDetail(PLAN);
  await app.press('Lacak');
  await app.waitFor('Belum Dapat Dilacak');
  expect(screen.queryByLabelText('Salin Nomor Resi')).toBeNull();
});

test('a shipment is canceled once, however often it is pressed, and the order can be sent again', async () => {
  const { market, order, ...app } = await open();
  // The delay keeps the first request under way while the second press arrives; with an instant
  // reply the two might not overlap.
  market.control.route({ method: 'POST', path: CANCEL, delayMs: 50 });
  await app.pressOn(PLAN, 'Menu pengiriman');
  await app.press('Batalkan Pengiriman');
  await app.press('Ya, Batalkan Pengiriman');
  await app.press('Ya, Batalkan Pengiriman');
  await app.waitFor('Pengiriman Berhasil Dibatalkan');
  // Filtered by a part of the path, because a real request has the invoice number where the route
  // pattern has `:invoice`.
  const asked = market.control.requests().filter(({ path }) => path.includes('cancel-shipping'));
  expect(asked).toHaveLength(1);
  expect(order.status_id).toBe(5);
  await app.press('Pilih Kurir Baru');
  await app.waitFor('Pakai Kurir Ekspedisi Vorna UMKM');
  await settle(750);
  expect(screen.queryByLabelText('Menu pengiriman')).toBeNull();
});

test('a refused cancel says why, also at the second try', async () => {
  const { market, order, ...app } = await open();
  const fail = (rule: object) => market.control.route({ method: 'POST', path: CANCEL, ...rule });
  // Each refusal holds for one request and has its own text, so the second message can't be the
  // first one still showing.
  fail({ refuse: 'Kurir sedang dihubungi', times: 1 });
  await app.openDetail(PLAN);
  await app.press('Batalkan Pengiriman');
  await app.press('Ya, Batalkan Pengiriman');
  await app.waitFor('Pengiriman Gagal Dibatalkan');
  expect(app.sees('Kurir sedang dihubungi')).toBe(true);
  fail({ refuse: 'Kurir sudah berangkat', times: 1 });
  await app.press('Coba Lagi');
  await app.waitFor('Kurir sudah berangkat');
  expect(app.sees('Pengiriman Gagal Dibatalkan')).toBe(true);
  // Both refusals are used up, so this third try reaches the market and cancels.
  await app.press('Coba Lagi');
  await app.waitFor('Pengiriman Berhasil Dibatalkan');
  expect(order.status_id).toBe(5);
});

test('the delivery status is the order’s own, also after one that failed to load', async () => {
  const { market, ...app } = await open();
  // Two orders are needed: the history of the first must not appear when that of the second fails
  // to load.
  const [sent, other] = [market.order('sent'), market.order('sentTempo')];
  await showStatus(sent);
  await app.waitFor('Paket tercatat dikirim');
  expect(app.sees(sent.shipment.shipping_awb ?? '')).toBe(true);
  await act(async () => nav.goBack());

  const path = `/seller/transaction/orders/${other.invoice_number}/shipping-history`;
  market.control.route({ method: 'GET', path, refuse: 'Gagal', times: 1 });
  await showStatus(other);
  await app.waitFor('Coba Lagi');
  // Both histories contain this text, so only its absence here shows that nothing was carried
  // over.
  expect(app.sees('Paket tercatat dikirim')).toBe(false);
  await app.press('Coba Lagi');
  await app.waitFor('Paket tercatat dikirim');
});

// The first row passes no status, which the screen takes for a success.
test.each([
  [undefined, 'Terima Kasih'],
  ['error', 'Pembayaran Gagal'],
  ['cancel', 'Pembayaran Belum Selesai'],
  ['pending', 'Pembayaran Sedang Dalam Proses'],
])('a payment with the outcome %p is told as "%s"', async (status, title) => {
  const app = await openApp('payment-status', { signedIn: true, params: { status } });
  expect(app.sees(title)).toBe(true);
});
