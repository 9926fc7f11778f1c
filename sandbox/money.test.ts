/*
 * Checks the money side of the marketplace from outside: income and withdrawals, bills, loans,
 * prices, taxes and shipping. Requests go through `ask`, while `market.act` takes the steps of
 * buyers, the bank and the admins, and `moveClock` lets time pass. One market serves the tests,
 * and the reset before each puts seed and clock back, so a test may change live objects of the
 * state. Several tests turn on the day in Jakarta, which begins at 17:00 UTC.
 */
import { asker } from './ask.ts';
import { daysUntil } from './lending.ts';
import { createMarketplace } from './marketplace.ts';

const market = createMarketplace();
const ask = asker(market);

beforeEach(() => market.reset());

const INCOME = '/disbursement/seller/seller-income';
const WITHDRAW = 'WITHDRAW_SELLER_INCOME_BALANCE';
const balance = async () => (await ask('GET', `${INCOME}/balance`)).data.balance;

type Entry = { type: string; status: string; amount: number };
type Fee = { trx_fee_include_ppn: number };

test('the balance is what the orders brought, less what went to the bank', async () => {
  // The sum holds as long as the whole history fits into the 100 entries asked for.
  const { sellerIncome } = (await ask('GET', `${INCOME}/history?limit=100`)).data;
  const sum = (type: string) =>
    sellerIncome
      .filter((entry: Entry) => entry.type === type && entry.status !== 'Failed')
      .reduce((total: number, { amount }: Entry) => total + amount, 0);
  // A failed withdrawal takes nothing from the balance, so `sum` leaves it out.
  expect(await balance()).toBe(sum('Income') - sum('Withdraw'));
  expect(await balance()).toBeGreaterThan(0);
});

test('a withdrawal needs a checked code, empties the balance and can’t be repeated', async () => {
  const before = await balance();
  expect((await ask('POST', `${INCOME}/withdraw`, { access_token: 'x' })).code).toBe(400);

  await ask('POST', '/disbursement/otp/request', { send_via: 'EMAIL', process_type: WITHDRAW });
  const otp = market.control.outbox()[0]?.token;
  const verify = { otp, process_type: WITHDRAW, access_token: true };
  // The withdrawal takes the token that the verified code brings, not the code itself.
  const { access_token } = (await ask('POST', '/disbursement/otp/verify', verify)).data;
  const done = await ask('POST', `${INCOME}/withdraw`, { access_token });
  expect(done.data.amount).toBe(before);
  expect(await balance()).toBe(0);
  expect((await ask('POST', `${INCOME}/withdraw`, { access_token })).code).toBe(400);

  const { disbursement_id, updatedAt } = done.data;
  const order = market.account().orders.find(({ payout_id }) => payout_id === disbursement_id);
  // New log entries are put first, so this is the order's latest. Without one the empty text
  // parses to NaN, and the comparison fails instead of passing.
  const writtenAt = order?.logs[0]?.createdAt ?? '';
  expect(Date.parse(writtenAt)).toBeGreaterThanOrEqual(Date.parse(updatedAt));
});

test('a wrong payout account stays so until the admins have seen its change', async () => {
  const process_type = 'UPDATE_BANK_ACCOUNT';
  Object.assign(market.account().bank ?? {}, { is_valid: false });
  const { data } = await ask('POST', '/check-password', { password: 'Rahasia123', process_type });
  const change = { bank_name: 'Bank Cakrawala', bank_code: 'ID_CAKRAWALA', account_name: 'BUDI' };
  const account = { ...change, account_number: '1234567890', access_token: data.accessToken };
  await ask('PUT', '/disbursement/bank-account', account);
  const read = async () => (await ask('GET', '/disbursement/bank-account')).data;
  // Until the approval the new data waits under `changes`; afterwards the same fields stand in the
  // account itself.
  expect(await read()).toMatchObject({ is_valid: false, changes: { new_data: change } });
  market.act.adminApprovesBankAccount();
  expect(await read()).toMatchObject({ is_valid: true, ...change });
});

test('an uploaded tax invoice brings a paid order’s income into the balance', async () => {
  const before = await balance();
  // `earn` holds back the income of an order in status 21 while a seller registered for VAT hasn't
  // uploaded the tax invoice, so such an order has no `fund` yet.
  const order = market.account().orders.find(({ status_id, fund }) => status_id === 21 && !fund);
  const form = new FormData();
  form.append('tax_invoice_date', '2026-01-05');
  form.append('file', new File(['pdf'], 'faktur.pdf', { type: 'application/pdf' }));
  await ask('POST', `/disbursement/tax-invoice-prepaid/${order?.invoice_number}`, form);
  expect((await balance()) - before).toBe(order?.seller_trx_fee.seller_gain);
});

test('an applied-for purchase order no longer counts as open', async () => {
  const open = async () =>
    (await ask('GET', '/seller/finance/po-financing?status=is_null')).data.finances;
  const [first, ...others] = await open();
  const apply = { inv_number: first.invoice_number, financier_code: 'dana-cakrawala' };
  const path = '/seller/finance/po-financing/apply-loan';
  // A tenor equal to the payment duration is refused as too short; 30 days more are accepted.
  const short = await ask('POST', path, { ...apply, tenor: first.payment_duration });
  expect(short.code).toBe(422);
  await ask('POST', path, { ...apply, tenor: first.payment_duration + 30 });
  expect(await open()).toEqual(others);
});

// Days are counted by the calendar in Jakarta, not in spans of 24 hours: 16:00 UTC is 23:00 on 3
// March there and gives 0, while 18:00 UTC is 01:00 on 4 March and gives 1, though only 16 hours
// are left.
test.each([
  ['2040-03-06T09:00:00Z', 3],
  ['2040-03-03T16:00:00Z', 0],
  ['2040-03-03T18:00:00Z', 1],
  ['2040-03-02T16:00:00Z', -1],
])('on 3 March what is due at %s has %s days left', (due, days) => {
  market.moveClock('2040-03-03T02:00:00Z');
  expect(daysUntil(due)).toBe(days);
});

test('a month’s bill comes as it ends, and adds up what its orders cost', async () => {
  // Any 31 days take in the end of a month, so at least one new bill is due.
  market.moveClock({ days: 31 });
  const list = async (query = '') =>
    (await ask('GET', `/seller/trx-fee${query}`)).data.seller_trx_fee;
  const all = await list('?sort=fee&sorttype=asc');
  const fees = all.map(({ trx_fee_include_ppn }: Fee) => trx_fee_include_ppn);
  // With a single bill the check of the sorting below would prove nothing.
  expect(fees.length).toBeGreaterThan(1);
  expect(fees).toEqual(fees.toSorted((a: number, b: number) => a - b));

  const [newest] = await list();
  // The month comes with a leading zero, such as `04`, and `Number` makes it the `4` that goes
  // into the query.
  const [year, month] = newest.created_at.split('-');
  expect(await list(`?period=${Number(month)}&year=${year}`)).toEqual([newest]);
  const { data } = await ask('GET', `/seller/trx-fee/${newest.invoice_number}`);
  const orders = [...data.seller_trx_fee_prepaid, ...data.seller_trx_fee_postpaid];
  expect(data.trx_number).toBe(orders.length);
  expect(data.total_trx_fee_dpp).toBe(orders.reduce((sum, { fee }) => sum + fee, 0));
  expect(newest.trx_fee_include_ppn).toBe(data.seller_trx_fee_dpp + data.seller_trx_fee_dpp_ppn);
});

test('a loan costs its interest and the fee for collecting it', async () => {
  const loan = market.account().loans.find(({ kind }) => kind === 'invoice');
  const { data } = await ask('GET', `/seller/finance/my/${loan?.invoice_number}`);
  const { value_approved, interest, penalty, collect_fee, value_repayment } = data;
  expect(value_repayment).toBe(value_approved + interest + penalty + collect_fee);
  // Keeps the sum above from holding merely because the fee is zero.
  expect(collect_fee).toBeGreaterThan(0);
});

test('a credit term can be offered, but one that everybody offers can’t be withdrawn', async () => {
  const path = '/seller/payment-due-date';
  const offer = (duration: number, is_active: boolean) =>
    ask('PATCH', path, { duration, is_active });
  expect((await offer(30, false)).code).toBe(400);
  expect((await offer(90, true)).code).toBe(200);
  const terms = (await ask('GET', path)).data.payment_due_date;
  expect(terms).toContainEqual({ duration: 30, is_active: true, is_default: true });
  expect(terms).toContainEqual({ duration: 90, is_active: true, is_default: false });
});

test.each([
  ['kertas-a4', 30, 50_000],
  ['kertas-a4', 45, 49_500],
  ['kertas-a4', undefined, 49_500],
])('%s paid after %s days costs %s', (product, term, price) => {
  const [line] = market.act.buyerOrders({ items: { [product]: 2 }, term }).products;
  expect(line).toMatchObject({ price_per_item: price, price_total: 2 * price });
  // Of these terms only 30 days has a price of its own; 45 days and no term at all fall back to
  // 49,500.
  expect(line?.use_tempo_price).toBe(price !== 49_500);
});

test('only what is sold with VAT is charged with it', () => {
  const order = market.act.buyerOrders({ items: { 'kertas-a4': 2, 'lukisan-sawah': 1 } });
  expect(order.products.map(({ ppn_status }) => ppn_status)).toEqual([true, false]);
  // Two `kertas-a4` at 49,500 make 99,000, of which 11% is 10,890; `lukisan-sawah` adds nothing.
  expect(order.ppn).toBe(99_000 * 0.11);
});

const incomes = async (days = '') =>
  (await ask('GET', `${INCOME}/history?type=Income&limit=100${days}`)).data.sellerIncome;

test('income is listed under the day in Jakarta on which it came', async () => {
  // This is 03:00 on 5 March in Jakarta, so a filter by the UTC day would miss the income.
  market.moveClock('2040-03-04T20:00:00Z');
  const { invoice_number } = market.act.buyerPays('awaitingPayment');
  expect(await incomes('&start_date=2040-03-05&end_date=2040-03-05')).toEqual([
    expect.objectContaining({ invoice_number }),
  ]);
  expect(market.act.buyerOrders().purchase_order_number).toMatch(/^PO-2040-03-05-/);
});

test('income keeps its time when it goes to the bank', async () => {
  const before = await incomes();
  // Without the hour between, a payout that overwrote the time of the income could go unnoticed.
  market.moveClock({ hours: 1 });
  market.act.bankPaysOut();
  expect(await incomes()).toEqual(before);
});

test('nothing went to the bank before it had come in', async () => {
  const { sellerIncome } = (await ask('GET', `${INCOME}/history?limit=100`)).data;
  let held = 0;
  // The history comes newest first, but the running total has to start from the oldest entry; it
  // may not fall below 0 at any step.
  for (const { type, status, amount } of sellerIncome.toReversed()) {
    if (status !== 'Failed') held += type === 'Income' ? amount : -amount;
    expect(held).toBeGreaterThanOrEqual(0);
  }
});

test('an order received at night in Jakarta is billed with the month that began there', async () => {
  // It is 03:00 on 1 April in Jakarta. By the UTC date the order would belong to March; the one
  // bill of the year is April's, dated at noon Jakarta time on the 30th.
  market.moveClock('2040-03-31T20:00:00Z');
  const { invoice_number } = market.act.buyerReceives('sent');
  await ask('POST', `/payment/send-invoice/${invoice_number}`, new FormData());
  market.moveClock({ days: 32 });
  const { seller_trx_fee: bills } = (await ask('GET', '/seller/trx-fee?year=2040')).data;
  expect(bills.map((bill: { created_at: string }) => bill.created_at)).toEqual([
    '2040-04-30T05:00:00.000Z',
  ]);
});

test('buyers transfer what the seller gets and what the marketplace pays for', async () => {
  for (const order of market.account().orders) {
    const path = `/payment/information/${order.invoice_number}`;
    const { calculation } = (await ask('GET', path)).data;
    const [invoice] = calculation.invoices;
    const taxes = calculation.ppn_by_buyer + calculation.pph + calculation.shipping_pph;
    // The same transfer is reached from two sides: the invoice total less the taxes, and the
    // order's `price_grandtotal` plus `shipping_cost_by_vorna`, which counts as 0 where it is
    // absent.
    expect(calculation.grand_total).toBe(invoice.price_total - taxes);
    expect(calculation.grand_total).toBe(
      order.price_grandtotal + (order.shipping_cost_by_vorna ?? 0),
    );
  }
});

test('free shipping is at the seller’s cost', () => {
  // The two orders are placed one after the other on the same product, whose flag is switched in
  // the live state in between.
  const [paid, free] = [false, true].map((free_shipping_cost) => {
    const product = market.account().products.find(({ _id }) => _id === 'product-kemeja-batik');
    Object.assign(product ?? {}, { free_shipping_cost });
    return market.act.buyerOrders();
  });
  const { shipping_cost = 0, price_total_buyer = 0, price_grandtotal = 0 } = paid ?? {};
  // At a shipping cost of 0 the two orders would have the same totals, and the comparison below
  // would prove nothing.
  expect(shipping_cost).toBeGreaterThan(0);
  expect(free).toMatchObject({
    shipping_discount_by_seller: shipping_cost,
    price_total_buyer: price_total_buyer - shipping_cost,
    price_grandtotal: price_grandtotal - shipping_cost,
  });
});

test('an order that is billed without VAT after all brings that much less', async () => {
  const order = market.order('onTheWayPaid');
  // The steps below change the live order, so its values are copied first; a mere reference to
  // `seller_trx_fee` could show the later gain.
  const { price_grandtotal: before, seller_trx_fee: fee, ppn = 0 } = structuredClone(order);
  market.act.buyerReceives(order);
  market.act.buyerAsksForChange(order);
  const path = `/payment/invoice-revision-approval/${order.invoice_number}`;
  await ask('PUT', path, { approve: true });
  expect(ppn).toBeGreaterThan(0);
  expect(order.price_grandtotal).toBe(before - ppn);
  expect(order.seller_trx_fee.seller_gain).toBe(fee.seller_gain - ppn);
});
