/*
 * Checks behaviour of the sandbox marketplace that spans several requests, one table row per
 * promise. A row's function plays the seller through requests and the outside world through the
 * marketplace's acts, then returns a small value that the table compares with its outcome. All
 * rows share one marketplace, which is reset and set to the same moment before each, so they don't
 * depend on their order. Several outcomes hinge on that moment, as its UTC date is a day behind
 * the local one.
 */
import { asker } from './ask.ts';
import { newestIn, roomOf } from './chatRoom.ts';
import { arrive } from './life/arrivals.ts';
import { createMarketplace } from './marketplace.ts';
import { FINANCERS } from './seed/loans.ts';

const market = createMarketplace();
const ask = asker(market);

const SALES = '/seller/order-offline';

beforeEach(() => {
  market.reset();
  // One o'clock at night in Jakarta, where it is the 5th.
  market.moveClock('2040-03-04T18:00:00Z');
});

/**
 * Counts one day's orders after a new one has come in. It comes at 01:00 on the 5th in Jakarta, so
 * the 5th must have 1 and the 4th 0, although the UTC date is still the 4th.
 */
async function ordersFrom(day: string) {
  market.act.buyerOrders();
  const days = `date_start=${day} 00:00:00 &date_end=${day} 23:59:59 `;
  return (await ask('GET', `/seller/transaction/orders?${days}`)).data.paginator.itemCount;
}

/**
 * Two packs over the counter, which the rows below expect to come to 30,000. The answer is passed
 * on, as the receipt's check needs the invoice number.
 */
const sell = (payment_method: string) => {
  const product_items = [{ product_id: 'product-kopi-bubuk', quantity: 2 }];
  return ask('POST', SALES, { product_items, payment_method });
};

/**
 * The sale is made at 01:00 on the 5th. The row with the slow clock ends its range at 23:50:12 on
 * the 4th, 70 minutes earlier, and still expects the sale in the total.
 */
async function salesUntil(start: string, end: string) {
  await sell('CASH');
  const { data } = await ask('GET', `${SALES}?start_date=${start}&end_date=${end}`);
  return data.orders.list_price_total;
}

/** What comes in while the shop is closed from one moment to another. */
async function ordersDuring(start_date: string, end_date: string) {
  // The rows show that closing counts by whole days in Jakarta. A holiday that ended at 00:30 on
  // the 5th still keeps buyers away at 01:00, and so does one that starts at noon that day. One
  // that ended at noon on the 4th, or starts on the 6th, lets an order in.
  const account = market.account();
  const before = account.orders.length;
  await ask('POST', '/seller/schedule/close', { start_date, end_date, open_store: false });
  arrive(market, account);
  return account.orders.length - before;
}

/**
 * The first total is taken before the buyer pays and the second after: 30,000 plus a fee of 210
 * gives 30,210. The sale is fetched again by its number, since the first answer was made before
 * the payment.
 */
async function receiptTotal() {
  const { data: sold } = await sell('QREN');
  market.act.buyerPaysSale();
  const { data: sale } = await ask('GET', `${SALES}/${sold.invoice_number}`);
  expect(sale.price_total).toBe(sale.price_sub_total + sale.payment_fee);
  return [sold.price_total, sale.price_total];
}

/**
 * Names another city than the seeded company's and holds no logo; the rows on the area and on the
 * waiting logo rely on this.
 */
const COMPANY = {
  name: 'Toko Uji',
  business_entity_type: 1,
  company_category: 1,
  pkp_status: true,
  phone_number: '622172345678',
  province: 'jawa-barat',
  city: 'kota-bandung',
  district: 'kota-bandung-coblong',
};

/** The city that the profile names before the admins have agreed to another one, and after. */
async function cityOfCompany() {
  const city = async () => (await ask('GET', '/seller/profile')).data.profile.city.name;
  await ask('PATCH', '/seller/profile', COMPANY);
  const before = await city();
  market.act.adminApprovesCompany();
  return [before, await city()];
}

/**
 * Puts a waiting logo in place by hand, then sends a change that doesn't mention one. The logo
 * must still be among the waiting data afterwards.
 */
async function waitingLogo() {
  const { seller } = market.account().user;
  if (seller) seller.changes = { action: 'update', new_data: { logo: 'files.example/baru.png' } };
  await ask('PATCH', '/seller/profile', COMPANY);
  return seller?.changes?.new_data?.logo;
}

/** The kinds of registers that have a record without the state of its review. */
async function registersWithoutState() {
  // A machine is added by request first, so that a record made by the handler is checked as well
  // as the seeded ones.
  const { registers } = market.account();
  const machine = { machinery_name: 'Mesin Bor', amount: 1, production_year: '2030' };
  await ask('POST', '/seller/machine-equipment', machine);
  return Object.entries(registers)
    .filter(([, records]) => records.some(({ approval_status }) => !approval_status))
    .map(([name]) => name);
}

/**
 * The list of titles must hold exactly one, that of the payment just made.
 */
async function newestNotification() {
  market.act.buyerPays('awaitingPayment');
  return (await ask('GET', '/notification/last-notification')).data.map(
    ({ title }: { title: string }) => title,
  );
}

/**
 * The outcome is compared in order too, so "kilat" has to come before "pos".
 */
async function couriersOfOneCode() {
  const path = `/seller/transaction/orders/${market.order('acceptedOwnCourier').invoice_number}`;
  const { shipments } = (await ask('GET', `${path}/couriers-shipping-subscription`)).data;
  return shipments
    .filter(({ services }: { services: { courier_service_code: string }[] }) =>
      services.some(({ courier_service_code }) => courier_service_code === 'reg'),
    )
    .map(({ courier_code }: { courier_code: string }) => courier_code);
}

async function newestMessage() {
  const { cloud } = market;
  return newestIn(cloud, roomOf(cloud, 'seller-majujaya', 'buyer-cahaya').roomId)?.data.type;
}

/** Whether a loan that was just asked for is the list's first, and what its message opens. */
async function newLoan() {
  // The order of steps matters: the application is posted to the address that the first answer
  // gives, and the phone is registered before the lender accepts, so that there is a push to read.
  // Without a push the parameters are empty and the second result is false instead of an error.
  const { invoice_number: order } = market.order('receivedTempo');
  const { data } = await ask('GET', `/seller/finance/direct/${order}?bank_name=modal-nusantara`);
  await market.app.request(new URL(data).pathname, { method: 'POST' });
  market.account().devices.push('phone');
  market.act.lenderAccepts(order);
  const [newest] = (await ask('GET', '/seller/finance/my')).data.finances;
  const { data: opens = {} } = market.control.pushesSince(0, 'phone').messages[0]?.message ?? {};
  const params = JSON.parse(opens.route_params_mobile ?? '{}');
  return [newest, params].map(({ invoice_number }) => invoice_number === order);
}

/** Orders that the seller may ask a loan for, though no lender gives so little. */
async function loansTooSmall() {
  const { finances } = (await ask('GET', '/seller/finance?limit=100')).data;
  // The lower bound is the text before " - " with all but its digits removed: "Rp 1.000.000 - Rp
  // 5.000.000" would give 1000000. The smallest of these bounds is the limit.
  const least = FINANCERS.map(({ plafon }) => Number(plafon.split(' - ')[0]?.replace(/\D/g, '')));
  return finances.filter((one: { grand_total: number }) => one.grand_total < Math.min(...least));
}

// A row is its title, what happens and the expected outcome. The functions run inside the test,
// after the reset, and not while the table is built.
test.each<[string, () => Promise<unknown>, unknown]>([
  ['the company’s area waits for the admins', cityOfCompany, ['Jakarta Selatan', 'Kota Bandung']],
  ['a logo that waits outlives the next change', waitingLogo, 'files.example/baru.png'],
  ['each record of a register carries the state of its review', registersWithoutState, []],
  ['the last notification is the newest', newestNotification, ['Pembayaran Terverifikasi']],
  ['couriers share the code of a service', couriersOfOneCode, ['kilat', 'pos']],
  ['a buyer’s newest message asks about a product', newestMessage, 'detail_product'],
  ['a new loan comes first, and its message leads to it', newLoan, [true, true]],
  ['each order that may be financed is enough for a lender', loansTooSmall, []],
  ['an order at night is of the day that began', () => ordersFrom('2040-03-05'), 1],
  ['and not of the one before', () => ordersFrom('2040-03-04'), 0],
  [
    'so is a sale over the counter',
    () => salesUntil('2040-03-05 00:01:00 ', '2040-03-05 23:59:00 '),
    30_000,
  ],
  [
    'which isn’t among those of the day before',
    () => salesUntil('2040-03-04 00:01:00 ', '2040-03-04 23:59:00 '),
    0,
  ],
  [
    'the list until now has the newest sale, though the device’s clock is slow',
    () => salesUntil('2040-02-26 00:01:00', '2040-03-04 23:50:12'),
    30_000,
  ],
  [
    'nobody orders on the last day of a holiday',
    () => ordersDuring('2040-03-03T05:00:00Z', '2040-03-04T17:30:00Z'),
    0,
  ],
  ['nor on its first', () => ordersDuring('2040-03-05T05:00:00Z', '2040-03-06T05:00:00Z'), 0],
  ['buyers order before it', () => ordersDuring('2040-03-06T05:00:00Z', '2040-03-07T05:00:00Z'), 1],
  ['and after it', () => ordersDuring('2040-03-01T05:00:00Z', '2040-03-04T05:00:00Z'), 1],
  ['a paid code’s total holds the fee that the buyer paid', receiptTotal, [30_000, 30_210]],
])('%s', async (_what, happen, outcome) => {
  expect(await happen()).toEqual(outcome);
});
