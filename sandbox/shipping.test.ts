/*
 * Runs the seller's shipping through the marketplace's own requests: booking a courier, paying for
 * it, canceling, tracking, and the store's shipment settings. Helpers turn the name of a seeded
 * plan into the address of its order. What the seller does goes through ask, while what the bank,
 * the courier or the passing of time does goes through act and moveClock. The tests then read the
 * order held by the market, where the effects of both show up.
 */
import { asker } from './ask.ts';
import { createMarketplace } from './marketplace.ts';

const market = createMarketplace();
const ask = asker(market);

// One market serves all the tests, so what a test sends, cancels or uses up has to be undone
// before the next.
beforeEach(() => market.reset());

const { act } = market;
const PREPAID = 'acceptedOwnCourier';
const TEMPO = 'acceptedTempo';
/**
 * The seed prices this service at 15,000, and at 18,000 once the promotion has run out; the sums
 * below rest on these two.
 */
const KILAT = {
  seller_delivery_type: 'pickup',
  courier_code: 'kilat',
  courier_name: 'Kilat Ekspres',
  courier_service_code: 'reg',
  courier_service_name: 'Reguler',
  transportation_type: '',
};
const BANK = { payment_method_code: 'BCA', payment_method_type: 'VIRTUAL_ACCOUNT' };

/**
 * The order is looked up at each call, not when the tests are set up, so the path fits the market
 * as it is after a reset.
 */
const pathOf = (plan: string, ending: string) =>
  `/seller/transaction/orders/${market.order(plan).invoice_number}/${ending}`;
const offers = async (plan: string) =>
  (await ask('GET', pathOf(plan, 'couriers-shipping-subscription'))).data;
/**
 * The extra fields come last and win over KILAT's, so a test can spoil one field and keep the rest
 * valid.
 */
const send = (plan: string, more = {}) =>
  ask('PUT', pathOf(plan, 'send-order-shipping-subcription'), { ...KILAT, ...more });
const pay = (plan: string) =>
  ask('POST', pathOf(plan, 'create-payment-shipping-subscription'), { ...KILAT, ...BANK });
const cancel = (plan: string) =>
  ask(
    'POST',
    `/seller/fulfillment/shipping-subscription/${market.order(plan).invoice_number}/cancel-shipping-subscription`,
  );

test('a paid order goes out with the chosen courier, whose price the seller bears', async () => {
  const order = market.order(PREPAID);
  // Read before sending, because the same order object is changed by the request.
  const income = order.seller_trx_fee.seller_gain;
  const { shipments, shipping_cost } = await offers(PREPAID);
  expect([shipping_cost, shipments[0].lowest_price]).toEqual([20_000, 15_000]);
  // The gap is what the buyer's shipping cost leaves over: 20,000 - 15,000 = 5,000.
  expect(shipments[0].services[0]).toMatchObject({ price: 15_000, price_gap: 5000 });

  const odd = await send(PREPAID, { courier_code: 'other' });
  expect(odd.message).toBe('courier does not exist');
  expect(await send(PREPAID)).toMatchObject({ code: 200, message: 'Success' });
  // The first sending has moved the order on to status 37, and the same request isn't taken twice.
  expect((await send(PREPAID)).code).toBe(400);
  expect(order).toMatchObject({
    status_id: 37,
    shipment: {
      shipping_agency_name_seller: 'Kilat Ekspres',
      is_cancel_shipping_cost_seller: true,
      shipping_cost_before_discount_seller: 18_000,
      shipping_discount_seller: 3000,
    },
  });
  // The seller bears the reduced price: 18,000 before the discount less 3,000 makes 15,000.
  expect(order.seller_trx_fee.seller_gain).toBe(income - 15_000);
});

test('an order on credit goes out when the seller’s payment has come, unless it comes too late', async () => {
  const order = market.order(TEMPO);
  // Unlike the prepaid order, this one can't be sent directly; the payment has to come first.
  expect((await send(TEMPO)).code).toBe(400);
  await pay(TEMPO);
  // While one payment is in progress, a second is refused.
  expect((await pay(TEMPO)).code).toBe(400);
  expect(order).toMatchObject({
    status_id: 5,
    shipment: { is_inprogress_payment_shipping_seller: true },
  });
  const detail = await ask('GET', pathOf(TEMPO, 'payment-shipping-subcription-detail'));
  expect(detail.data).toMatchObject({ total_amount: 15_000, info_bank: { productCode: 'BCA' } });

  // After 25 hours the unpaid payment no longer counts as in progress, which is what lets the
  // seller start another.
  market.moveClock({ hours: 25 });
  expect(order.shipment.is_inprogress_payment_shipping_seller).toBe(false);
  await pay(TEMPO);
  // The bank's confirmation alone takes the order to status 37; no separate sending follows.
  act.bankHasShippingPayment(TEMPO);
  expect(order).toMatchObject({
    status_id: 37,
    shipment: { is_inprogress_payment_shipping_seller: false },
  });
});

test('a shipment is canceled once, and leaves nothing of its courier', async () => {
  const order = market.order(PREPAID);
  await send(PREPAID);
  expect((await cancel(PREPAID)).code).toBe(200);
  expect(order).toMatchObject({ status_id: 5, shipment: { shipping_awb: '' } });
  expect(order.shipment.shipping_agency_name_seller).toBeUndefined();
  // Canceling put the order back to status 5, so it can be sent again. The second cancellation is
  // then refused and has to leave the order at 37.
  await send(PREPAID);
  expect((await cancel(PREPAID)).code).toBe(400);
  expect(order.status_id).toBe(37);
});

test('when the vouchers are used up, who saw a reduced price is refused once', async () => {
  // The offers have to be fetched before the vouchers run out, since the refusal is about a price
  // that was already shown.
  await offers(PREPAID);
  act.voucherIsUsedUp();
  // The body's code 900 differs from the HTTP status 400 and tells this refusal apart from the
  // others here, where the code is 400.
  expect(await send(PREPAID)).toMatchObject({ status: 400, code: 900 });
  expect((await offers(PREPAID)).shipments[0].lowest_price).toBe(18_000);
  expect((await send(PREPAID)).code).toBe(200);
});

test('the courier knows a parcel once it has it', async () => {
  const track = async () => (await ask('GET', pathOf(PREPAID, 'shipping-history?new=true'))).data;
  await send(PREPAID);
  // A booked parcel already names its courier, but its history stays empty until the pickup.
  expect(await track()).toMatchObject({ courier_name: 'Kilat Ekspres', history: [] });
  act.courierPicksUp(PREPAID);
  act.courierMovesParcel(PREPAID, 'Paket tiba di Bandung');
  act.courierDelivers(PREPAID);
  const { history } = await track();
  // The history runs newest first, the reverse of the three acts above.
  expect(history.map(({ note }: { note: string }) => note)).toEqual([
    expect.stringContaining('Paket diterima'),
    'Paket tiba di Bandung',
    'Paket dijemput kurir',
  ]);
});

test('more time is given once', async () => {
  const order = market.order('accepted');
  // Without a deadline this is NaN, and the difference below would fail the test instead of
  // passing by chance.
  const before = Date.parse(order.deadline ?? '');
  const path = `/seller/fulfillment/orders/${order.invoice_number}/extend-expired-in-proccess`;
  expect((await ask('POST', path, {})).code).toBe(200);
  // Six days in milliseconds: 6 * 86,400,000 = 518,400,000.
  expect(Date.parse(order.deadline ?? '') - before).toBe(6 * 86_400_000);
  expect((await ask('POST', path, {})).code).toBe(400);
});

test('the store’s couriers, own courier and places are kept as they are sent', async () => {
  const { shipping, user } = market.account();
  await ask('PUT', '/seller/shipment/shipment', {
    shipments: [{ courier_code: 'kilat', is_active: true, services: ['kilat-2'] }],
  });
  // The request names just kilat-2, yet the answer lists three services: those left out come back
  // as inactive, not missing.
  const [kilat] = (await ask('GET', '/seller/shipment/shipment')).data;
  expect(kilat.services.map((service: { is_active: boolean }) => service.is_active)).toEqual([
    false,
    true,
    false,
  ]);

  const own = { is_active: true, shipping_cost: 9000, etd_min: 1, etd_max: 2, radius: 10 };
  // Takes away half of the store's position, so the own courier, which has a radius, must be
  // refused with a message about the location.
  Object.assign(user.seller ?? {}, { latitude: undefined });
  const refused = await ask('PUT', '/seller/shipment/self-shipment', own);
  expect(refused).toMatchObject({ code: 400, message: expect.stringContaining('geolokasi') });

  const places = '/seller/shipment/pickup-shipment';
  const id = shipping.pickup._id;
  // The names count on from three to six, so the place tried after the loop is the seventh, one
  // too many.
  for (const name of ['Tiga', 'Empat', 'Lima', 'Enam']) {
    await ask('PUT', `${places}/add-address/${id}`, { name, detail: 'Jalan Merdeka' });
  }
  const seventh = { name: 'Tujuh', detail: 'Jalan Merdeka' };
  expect((await ask('PUT', `${places}/add-address/${id}`, seventh)).code).toBe(400);
  await ask('PUT', `${places}/primary-address/${id}/place-2`);
  // Matching against an array checks its length as well, so a former primary place that kept its
  // mark would fail here.
  const primary = shipping.pickup.address.filter(({ is_primary }) => is_primary);
  expect(primary).toMatchObject([{ _id: 'place-2' }]);
});
