/*
 * Tests counter sales through the app's own routes: stock, totals, payment by code and the filters
 * of the list. Each test calls openCounter for a marketplace of its own, sells the seed's coffee
 * with sell and reads the result back. The buyer's payment and the passing of time are brought
 * about through market, not through requests.
 */
import { asker } from './ask.ts';
import { createMarketplace } from './marketplace.ts';

const base = '/seller/order-offline';
/**
 * The wide range and the high limit keep dates and paging from hiding a sale, so the results
 * depend on the filters under test.
 */
const WEEK = `?start_date=2020-01-01 00:01:00&end_date=2099-01-01 00:00:00&limit=100`;

function openCounter() {
  const market = createMarketplace();
  const ask = asker(market);
  // This is the marketplace's own object, not a copy, so product.stock shows each change without
  // another request.
  const product = market.account().products.find(({ name }) => name === 'Kopi Bubuk');
  if (!product) throw new Error('The seed lacks its coffee');
  const sell = (payment_method: string, quantity = 1, more = {}) =>
    ask('POST', base, {
      product_items: [{ product_id: product._id, quantity }],
      payment_method,
      ...more,
    });
  const statusOf = async (invoice: string) =>
    (await ask('GET', `${base}/${invoice}`)).data.status_id;
  return { market, ask, product, sell, statusOf };
}

test('a cash sale takes stock, is finished, and gives the stock back when it is cancelled', async () => {
  const { ask, product, sell, statusOf } = openCounter();
  // The stock is five, so six are refused.
  expect(await sell('CASH', 6)).toMatchObject({ code: 400 });
  const { message, data } = await sell('CASH', 2);
  // Two at 15_000 make 30_000, and five less two leave 3. The refused sale of six has taken
  // nothing.
  expect([message, data.price_total, product.stock]).toEqual(['Order berhasil dibuat', 30_000, 3]);
  await ask('PUT', `${base}/finish-order/${data.invoice_number}`);
  expect(await statusOf(data.invoice_number)).toBe('Selesai');

  // The wrong password comes first, to show that the refusal leaves the sale open to a proper
  // cancellation.
  const body = { invoice_id: data.invoice_number, password: 'salah' };
  expect(await ask('PUT', `${base}/cancel-order`, body)).toMatchObject({ code: 400 });
  await ask('PUT', `${base}/cancel-order`, { ...body, password: 'Rahasia123' });
  // The stock ends at 5 and not at 7, so the two pieces came back once, not at the refused attempt
  // as well.
  expect([await statusOf(data.invoice_number), product.stock]).toEqual(['Dibatalkan', 5]);
});

test('the total counts a sale until it is cancelled', async () => {
  const { ask, sell } = openCounter();
  const total = async () => (await ask('GET', `${base}${WEEK}`)).data.orders.list_price_total;
  // The seed has sales of its own, so the test compares with the total before rather than with a
  // fixed sum.
  const before = await total();
  const { data } = await sell('CASH', 2);
  expect(await total()).toBe(before + 30_000);
  const body = { invoice_id: data.invoice_number, password: 'Rahasia123' };
  await ask('PUT', `${base}/cancel-order`, body);
  expect(await total()).toBe(before);
});

test('a code is paid by the buyer, or expires', async () => {
  const { market, ask, product, sell, statusOf } = openCounter();
  // The voucher takes 2_000 off the price of 15_000, which gives the 13_000 expected below.
  const voucher = { voucher_code: 'KASIR2RB', buyer_user_id: 'buyer-doni' };
  const { data: paid } = await sell('QREN', 1, voucher);
  const isVerified = async () =>
    (await ask('GET', `${base}/check-payment/${paid.invoice_number}`)).data.verified;
  expect([paid.price_total, await isVerified()]).toEqual([13_000, false]);
  market.act.buyerPaysSale();
  expect(await isVerified()).toBe(true);

  const { data: late } = await sell('QREN');
  // The code's time has run out after 31 minutes. Five less the paid and the late sale leave 3,
  // and the expired one gives its piece back, hence 4.
  market.moveClock({ minutes: 31 });
  expect([await statusOf(late.invoice_number), product.stock]).toEqual(['Expired', 4]);
});

test('the list answers to status and way of paying', async () => {
  const { ask } = openCounter();
  // Reduces each sale to its status and way of paying, so a failing filter shows plainly which
  // sales it let through.
  const found = async (filter: string) => {
    const { data } = await ask('GET', `${base}${WEEK}${filter}`);
    return data.orders.list_product.map(({ status_id, payment_method }: Record<string, string>) => [
      status_id,
      payment_method,
    ]);
  };
  expect(await found('&status=15')).toEqual([['Expired', 'QREN']]);
  // The filter says QR_CODE where the record says QREN, so the route has to translate between the
  // two names.
  expect(await found('&status=24&payment_method=QR_CODE')).toEqual([
    ['Menunggu Pembayaran', 'QREN'],
  ]);
});
