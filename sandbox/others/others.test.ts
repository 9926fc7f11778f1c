/*
 * Checks that the steps of buyer, courier, bank, lender and admins fit together with what the
 * seller does over the API. The helpers below take an order, as the steps in `act` can, so both
 * kinds can stand in one list and be walked through in turn. Many tests keep the order or loan
 * they were given and read it again later, which relies on the steps changing that object in
 * place. The shared marketplace is reset before each test, so such an object must not be carried
 * from one test to the next.
 */
import { asker } from '../ask.ts';
import { createMarketplace, type OrderKey } from '../marketplace.ts';
import type { Order } from '../seed/order.types.ts';

const market = createMarketplace();
const ask = asker(market);

beforeEach(() => market.reset());

/**
 * Taken out once, although the marketplace is reset before each test: the steps have to act on the
 * state that holds when they are called.
 */
const { act } = market;
const ORDERS = '/seller/transaction/orders';
const person = { name: 'Joko', phone: '628123456789', date: '2026-01-05', time: '10:00' };

function formOf(values: Record<string, string>) {
  const form = new FormData();
  for (const [name, value] of Object.entries(values)) form.append(name, value);
  form.append('file', new File(['pdf'], 'berkas.pdf', { type: 'application/pdf' }));
  return form;
}

/**
 * These helpers return the answer without checking it. A refused request shows up in the walk
 * below as a status that hasn't moved.
 */
const accepts = ({ invoice_number }: Order) =>
  ask('POST', `/seller/fulfillment/orders/${invoice_number}/process-seller`);
const sends = ({ invoice_number }: Order) =>
  ask('PUT', `${ORDERS}/${invoice_number}/send-order`, { seller_delivery_type: 'pickup' });
const delivers = ({ invoice_number }: Order) =>
  ask('PUT', `${ORDERS}/${invoice_number}/delivery-sent`, person);
const finishes = ({ invoice_number }: Order) =>
  ask('PATCH', `/seller/transaction/service-orders/${invoice_number}/order-finish`, {});
const bills = ({ invoice_number }: Order) =>
  ask('POST', `/payment/send-invoice/${invoice_number}`, formOf({}));
const addsTaxInvoice = ({ invoice_number }: Order) =>
  ask('POST', `/disbursement/tax-invoice-prepaid/${invoice_number}`, formOf({}));

const goods = { items: { 'kertas-a4': 10 } };

/**
 * `statuses` has one entry more than `steps`, since the first is the status in which the order
 * arrives.
 */
type Walk = [
  wish: Parameters<typeof act.buyerOrders>[0],
  steps: (((order: Order) => unknown) | ((key: OrderKey) => unknown))[],
  statuses: number[],
];

// The unpaid order starts at 23, and `buyerPays` takes it to 8 before the seller accepts it. On
// credit the same step comes last instead and takes the accepted bill from 24 to 21. A service has
// no shipping: `finishes` leads from 5 to 43, and the buyer's receipt to 7.
test.each<[string, ...Walk]>([
  [
    'goods, paid at once',
    { ...goods, paid: false },
    [act.buyerPays, accepts, sends, act.courierPicksUp, act.courierDelivers, addsTaxInvoice],
    [23, 8, 5, 37, 38, 7, 21],
  ],
  [
    'goods on credit, with the seller’s own courier',
    { ...goods, buyer: 'energi', term: 30, courier: 'own' },
    [accepts, sends, delivers, act.buyerReceives, bills, act.buyerAcceptsBill, act.buyerPays],
    [3, 5, 37, 38, 7, 18, 24, 21],
  ],
  [
    'a service on credit',
    { items: { 'servis-ac': 4 }, buyer: 'dinas', term: 30 },
    [accepts, finishes, act.buyerReceives, bills, act.buyerAcceptsBill, act.buyerPays],
    [3, 5, 43, 7, 18, 24, 21],
  ],
])('%s: from its arrival to the money on the account', async (_kind, wish, steps, statuses) => {
  const balance = async () =>
    (await ask('GET', '/disbursement/seller/seller-income/balance')).data.balance;
  // The seed may already bring income, so the walk is measured by the difference, which must be
  // the seller's gain and not the full price.
  const before = await balance();
  const order = act.buyerOrders(wish);
  const seen = [order.status_id];
  for (const step of steps) {
    await step(order);
    seen.push(order.status_id);
  }
  expect(seen).toEqual(statuses);
  expect((await balance()) - before).toBe(order.seller_trx_fee.seller_gain);

  const password = { password: 'Rahasia123', process_type: 'WITHDRAW_SELLER_INCOME_BALANCE' };
  // The withdrawal needs the token that the password check hands out for this very process.
  const access_token = (await ask('POST', '/check-password', password)).data.accessToken;
  await ask('POST', '/disbursement/seller/seller-income/withdraw', { access_token });
  expect(order.logs[0]?.disbursement_status).toEqual({ code: 'PROCESSED' });
  act.bankPaysOut();
  expect(order).toMatchObject({ status_id: 11, fund: 65 });
  // The whole balance was withdrawn, with what was there before the walk, so nothing is left.
  expect(await balance()).toBe(0);
});

test('a refused payout comes back into the balance, and the order says why', async () => {
  const order = market.order('payoutRunning');
  act.bankRefuses();
  expect(order).toMatchObject({ fund: 64, disbursement_status: { code: 'WRONG_BANK_ACCOUNT' } });
  // Entries without a payout status are dropped. The log runs from new to old, so the refusal
  // stands before the payout that it ended.
  const codes = order.logs.flatMap(({ disbursement_status: log }) => log?.code ?? []);
  expect(codes).toEqual(['WRONG_BANK_ACCOUNT', 'PROCESSED']);
});

/**
 * If no product matched, this would give 0 before and after the order, and the test would fail
 * because it expects -10.
 */
const stock = () => market.account().products.find(({ name }) => /HVS A4/.test(name))?.stock ?? 0;

test('stock goes with an order and comes back with its cancellation', () => {
  const before = stock();
  const order = act.buyerOrders(goods);
  expect(stock()).toBe(before - 10);
  act.buyerCancels(order);
  expect(stock()).toBe(before);
});

test('the marketplace cancels what the seller leaves too long', () => {
  const order = act.buyerOrders(goods);
  // The two moves add up to 95 and then 97 hours, so the deadline must lie between them, around
  // four days after the order came in.
  market.moveClock({ days: 3, hours: 23 });
  expect(order.status_id).toBe(8);
  market.moveClock({ hours: 2 });
  expect(order.status_id).toBe(34);
  // Changes the buyer's profile deep inside one order. The check after the reset looks at another
  // order and must find the original name, so a reset may not hand out nested objects that were
  // changed before.
  Object.assign(order.users?.profile ?? {}, { name: 'Orang Lain' });
  market.reset();
  expect(market.order('newByQris')).toMatchObject({
    status_id: 8,
    users: { profile: { name: 'Rina Wulandari' } },
  });
});

test('a step that can’t be taken says so, also to another process', async () => {
  const wrong = 'INV-0014 is in status 6, "Dikirim"';
  expect(() => act.buyerPays('sent')).toThrow(wrong);

  // A marketplace of its own, created with `control`, takes steps over HTTP: the body names the
  // step and carries its remaining arguments in `with`.
  const shop = createMarketplace({ control: true });
  const take = async (step: string, ...rest: unknown[]) => {
    const body = JSON.stringify({ step, with: rest });
    const answer = await shop.app.request('/control/act', { method: 'POST', body });
    return { status: answer.status, ...(await answer.json()) };
  };
  // The same message as in the direct call, here with the error turned into text and therefore led
  // by "Error: ".
  expect(await take('buyerPays', 'sent')).toEqual({ status: 400, error: `Error: ${wrong}` });
  expect(await take('buyerFlies')).toMatchObject({ status: 400 });
  // This order is at 24, a credit whose bill is due, so paying leads to 21; from 23 it would have
  // led to 8.
  expect(await take('buyerPays', 'awaitingPayment')).toMatchObject({ answer: { status_id: 21 } });
  expect(shop.order('awaitingPayment').status_id).toBe(21);
});

test('the admins’ answers reach the company', async () => {
  const seller = market.account().user.seller;
  await ask('PATCH', '/seller/documents/npwp_file', { doc_number: '098765432109000' });
  // A changed number is only a proposal at first: the company keeps the old one until an admin
  // approves the paper.
  expect(seller?.npwp).toBe('012345678901000');
  act.adminApprovesDocument('npwp_file');
  expect(seller?.npwp).toBe('098765432109000');

  await ask('PATCH', '/seller/documents/nib_file', { doc_number: '9999999999999' });
  act.adminRejectsDocument('nib_file');
  const nib = market.account().documents.find(({ type }) => type === 'nib_file')?.data;
  // After the refusal the paper shows its former number again, and not the one that was sent.
  expect(nib).toMatchObject({ approval_status: 3, doc_number: '1234567890123' });
});

test.each([
  ['new', 1, 'complete'],
  ['known', 3, 'companyProfile'],
])(
  'the notice about a %s company leads to where its data are corrected',
  (_kind, status, screen) => {
    const { user, devices } = market.account();
    Object.assign(user.seller ?? {}, { status });
    market.signIn();
    devices.push('phone');
    act.adminRejectsCompany();
    const [push] = market.control.pushesSince(0, 'phone').messages;
    expect(push?.message.data).toEqual({ route_mobile: screen });
  },
);

test('a loan goes from the buyer’s word to its repayment', () => {
  const loan = market.account().loans.find(({ application }) => application === 'pending_buyer');
  const key = loan?.invoice_number ?? '';
  act.buyerAgreesToLoan(key);
  // The order of these steps matters, since each looks for the stage that the one before has left.
  for (const step of [act.lenderAccepts, act.lenderPaysOut, act.lenderBooksRepayment]) step(key);
  expect(loan).toMatchObject({ application: 'approved_buyer', stage: 'Lunas' });
});

test('what the lender’s page sends stays with the order until the lender decides', async () => {
  const order = market.order('receivedTempo').invoice_number;
  const open = async () => {
    const { data } = await ask('GET', '/seller/finance?limit=50');
    return data.finances.find((one: Order) => one.invoice_number === order);
  };
  const { data: page } = await ask(
    'GET',
    `/seller/finance/direct/${order}?bank_name=amanah-syariah`,
  );
  // Asking for the lender's page submits nothing yet; only the POST to it does.
  expect(await open()).not.toHaveProperty('submitted_note');
  const { pathname } = new URL(page);
  // `page` is a full URL, of which the app needs just the path. Sent twice, the form must still
  // leave the order with its one lender and a loan that can be accepted.
  for (let sent = 0; sent < 2; sent += 1) await market.app.request(pathname, { method: 'POST' });
  expect(await open()).toMatchObject({ submitted_loan_to: 'Amanah Syariah' });
  act.lenderAccepts(order);
  // Once the lender has accepted, the order is no longer among those that can be financed.
  expect(await open()).toBeUndefined();
});

test('a status check tells of a decision until the list is loaded again', async () => {
  const order = 'INV-0008';
  const check = async () => {
    // Goes to the app directly because the whole body is compared, and it is a bare array without
    // a `data` field.
    const path = `/api/seller/finance/my/po-financing/check-or-update?inv_numbers[]=${order}`;
    const headers = { authorization: `Bearer ${market.signIn()}` };
    return (await market.app.request(path, { headers })).json();
  };
  expect(await check()).toEqual([{ status: 'unchanged' }]);
  act.buyerAgreesToLoan(order);
  expect(await check()).toEqual([{ status: 'changed' }]);
  // Loading the list is what clears the mark that the buyer's answer has set, so the next check
  // reports no change.
  await ask('GET', '/seller/finance/po-financing?limit=50');
  expect(await check()).toEqual([{ status: 'unchanged' }]);
});
