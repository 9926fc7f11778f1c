/*
 * Exercises the seller's order endpoints against one marketplace that the tests share and that is
 * reset before each of them. Requests go through `ask`; `market` does what a seller's request
 * doesn't, such as moving the clock, cancelling as the buyer or reading an order's stored state.
 * An order that one endpoint has changed is then read through another, so that list, summary,
 * detail and log are held to the same story.
 */
import { asker } from './ask.ts';
import { createMarketplace } from './marketplace.ts';

const market = createMarketplace();
const ask = asker(market);

beforeEach(() => market.reset());

const ORDERS = '/seller/transaction/orders';

type Chip = { name: string; count: number };

/**
 * The chips sit one level down, as children of the tabs, and a tab without children adds nothing.
 * A name that no chip has gives `undefined`, which is not the same as a chip that counts 0.
 */
async function count(name: string): Promise<number | undefined> {
  const { data } = await ask('GET', `${ORDERS}/summary`);
  const chips: Chip[] = data.flatMap((tab: { children?: Chip[] }) => tab.children ?? []);
  return chips.find((chip) => chip.name === name)?.count;
}

async function firstOf(type: number, status: number) {
  return (await ask('GET', `${ORDERS}?type=${type}&status=${status}`)).data.orders[0];
}

test('every tab counts what its list holds, and the detail is the list’s order', async () => {
  const { data: tabs } = await ask('GET', `${ORDERS}/summary`);
  // The first tab has to equal the sum of the others, so an order that is counted in two tabs, or
  // in none, breaks the next check.
  const [all, ...parts]: { count: number }[] = tabs;
  expect(parts.reduce((sum, tab) => sum + tab.count, 0)).toBe(all?.count);
  for (const { type_id, count: total } of tabs) {
    const { data } = await ask('GET', `${ORDERS}?type=${type_id}`);
    // The type stands on both sides only so that a failure names the tab.
    expect([type_id, data.paginator.itemCount]).toEqual([type_id, total]);
    // The seed must hold at least one order for each tab: with an empty list, reading
    // `row.invoice_number` throws.
    const [row] = data.orders;
    const detail = (await ask('GET', `${ORDERS}/${row.invoice_number}`)).data;
    // `toMatchObject` also compares the length of arrays, so the first order of each tab must have
    // exactly one product.
    expect(detail).toMatchObject({
      status: row.status,
      price_total_buyer: row.price_total_buyer,
      products: [{ name: row.product_detail.name }],
    });
  }
});

test('an order goes from the answer to its receipt, and the counts follow', async () => {
  const fresh = await count('Pesanan Baru');
  const { invoice_number } = await firstOf(1, 1);
  const process = `/seller/fulfillment/orders/${invoice_number}/process-seller`;
  expect((await ask('POST', process)).code).toBe(200);
  // Accepting works once: the first call has moved the order on, and the repeated one is refused.
  expect((await ask('POST', process)).code).toBe(400);
  // If the chip were missing, the expected value would be -1 and `undefined` would not match it,
  // so its absence can't pass unnoticed.
  expect(await count('Pesanan Baru')).toBe((fresh ?? 0) - 1);

  const order = `${ORDERS}/${invoice_number}`;
  const person = { name: 'Joko', phone: '628123456789', date: '2026-01-05', time: '10:00' };
  // Asked too early, before `send-order`. The refusal must leave the order as it was, or the two
  // calls that follow would not go through.
  const early = await ask('PUT', `${order}/delivery-sent`, person);
  expect(early.message).toBe('Status belum Siap Dikirim.');
  await ask('PUT', `${order}/send-order`, { seller_delivery_type: 'dropoff' });
  expect((await ask('PUT', `${order}/delivery-sent`, person)).code).toBe(200);
  const steps = async () => {
    const logs: { status_id: number }[] = (await ask('GET', `${ORDERS}/logs/${invoice_number}`))
      .data;
    return logs.slice(0, 3).map((log) => log.status_id);
  };
  // Newest first: 37 from sending, 5 from accepting, 8 from the order's arrival. The handover has
  // been answered with 200, but its 38 shows in the log only after the clock has moved, and then
  // pushes 8 out of the three.
  expect(await steps()).toEqual([37, 5, 8]);
  market.moveClock({ seconds: 2 });
  expect(await steps()).toEqual([38, 37, 5]);
});

test('who isn’t registered for VAT owes no tax invoice: the bill brings the income', async () => {
  const authorization = `Bearer ${market.signIn('tini@dapurtini.example')}`;
  // The header makes the request speak for the other seller; a plain `ask` stays with the default
  // account, as in the last check of this test.
  const askAs = (method: string, path: string) => ask(method, path, undefined, { authorization });
  const [received] = (await askAs('GET', `${ORDERS}?type=2&payment_type=prepaid`)).data.orders;
  await askAs('POST', `/payment/send-invoice/${received.invoice_number}`);
  const { data } = await askAs('GET', `${ORDERS}/${received.invoice_number}`);
  // `in` tests for the key itself, so a `ppn` that is present but empty would fail too.
  expect([data.status_id, 'ppn' in data.files]).toEqual([21, false]);
  expect(market.order(received.invoice_number).fund).toBe(61);
  expect(await firstOf(3, 2)).toMatchObject({ files: { ppn: expect.anything() } });
});

test('who accepts an order too late reads what has become of it', async () => {
  const accept = async (plan: 'newByQris' | 'accepted') => {
    const { invoice_number } = market.order(plan);
    return ask('POST', `/seller/fulfillment/orders/${invoice_number}/process-seller`);
  };
  market.act.buyerCancels('newByQris');
  expect((await accept('newByQris')).message).toBe('Pesanan sudah dibatalkan');
  expect((await accept('accepted')).message).toBe('Pesanan sudah diproses');
});

test('the seed for measuring is large, and keeps the orders that go by name', async () => {
  market.reset('large');
  expect((await ask('GET', ORDERS)).data.paginator.itemCount).toBe(5000);
  const { products, notifications } = market.account();
  expect([products.length, notifications.length]).toEqual([10_000, 2000]);
  // The length alone would not show that two generated products share an id; the set would then be
  // smaller than 10,000.
  expect(new Set(products.map(({ _id }) => _id)).size).toBe(10_000);
  expect(market.order('newTempo')).toMatchObject({ invoice_number: 'INV-0004', status_id: 3 });
});

test('filters narrow the list and the sorting holds over its pages', async () => {
  const all = `${ORDERS}?price_filter=DESC&limit=5`;
  const first = (await ask('GET', all)).data;
  const second = (await ask('GET', `${all}&page=${first.paginator.nextPage}`)).data;
  // The two pages are joined before they are compared. Sorting each page by itself would pass page
  // by page but fail here, where the sixth price may not exceed the fifth.
  const prices = [...first.orders, ...second.orders].map((order) => order.price_total_buyer);
  expect(prices).toEqual(prices.toSorted((a, b) => b - a));

  const filter = 'payment_type=postpaid&product_type=2&keyword=energi';
  const { orders } = (await ask('GET', `${ORDERS}?${filter}`)).data;
  // Without this, an empty result would skip the loop and pass.
  expect(orders.length).toBeGreaterThan(0);
  for (const order of orders) {
    expect(order).toMatchObject({ payment_type: 'postpaid', product_type: 'Jasa' });
    expect(order.buyer_name).toContain('Energi');
  }
});

test('a report of the orders waits until it is ready, and keeps its bytes', async () => {
  const start_date = new Date(Date.now() - 20 * 86_400_000).toISOString();
  const end_date = new Date().toISOString();
  const body = { keyword: '', start_date, end_date, type: 1, status: null };
  expect((await ask('POST', '/seller/export/orders', body)).code).toBe(200);
  const newest = async () => (await ask('GET', '/seller/export')).data.exports[0];
  expect(await newest()).toMatchObject({ status_name: 'Diproses' });
  await market.act.reportIsReady();
  const { status_name, file_path } = await newest();
  expect(status_name).toBe('Selesai');
  // Drops the first segment of the path: `a/b/c` is asked for as `/files/b/c`.
  const file = await market.app.request(`/files/${file_path.split('/').slice(1).join('/')}`);
  const bytes = new Uint8Array(await file.arrayBuffer());
  // These two bytes are the byte order mark of UTF-16 little-endian. They are read as raw bytes
  // because decoding the answer as UTF-8 text would replace them.
  expect(bytes.slice(0, 2)).toEqual(Uint8Array.of(0xff, 0xfe));
});
