/*
 * Calls the services through the shared client, whose adapter is replaced by a recording fetch,
 * and checks the address, headers and body that go out. `beforeEach` empties the record and resets
 * the answer, and `sent` hands over the single request of a call. The tables hold one case per
 * entry. The last group changes the answer between calls to see when the push token is sent again.
 */
import { browserPush } from '../platform/push/push';
import {
  COMPANY,
  DISBURSEMENT,
  DOCUMENT,
  FINANCES,
  FORGOT,
  LOGIN,
  MASTER,
  NOTIFICATION,
  PRODUCT,
  PROFILE,
  SETTINGS,
  TAX,
  TRANSACTION,
  USER,
} from '.';
import { api } from './http/client';

const MAIN = 'http://127.0.0.1/api';
/**
 * Begins with the same letters as `MAIN`. Should a call in the address table go to this server,
 * cutting `MAIN` off would leave "ary/..." and the comparison would fail.
 */
const OLDER = 'http://127.0.0.1/apiary';

let requests: Request[] = [];
let answerStatus = 200;
let success = true;

beforeEach(() => {
  requests = [];
  answerStatus = 200;
  success = true;
  // Stands in for the network. It reads `answerStatus` and `success` anew for each request, so a
  // test may change them between two calls. The `meta` field makes the body one that `bodyOf`
  // accepts as an answer.
  const record = async (input: RequestInfo | URL, init?: RequestInit) => {
    requests.push(new Request(input, init));
    return Response.json({ meta: { success } }, { status: answerStatus });
  };
  api.defaults.adapter = 'fetch';
  // The client's fetch adapter takes its `fetch` from `env`. The spread keeps the other entries
  // there, such as the `FormData` class.
  api.defaults.env = { ...api.defaults.env, fetch: record };
});

/**
 * Fails when the call sends nothing or more than one request, so an unexpected second one can't go
 * unnoticed. The `if` after the count is there for the compiler, which can't tell that the first
 * element exists.
 */
async function sent(call: () => Promise<unknown>) {
  await call();
  expect(requests).toHaveLength(1);
  const [request] = requests;
  if (!request) throw new Error('Nothing was sent');
  return request;
}

const FORM = [['name', 'Toko Maju']] as const;

// Names, verbs and places of arguments that don't follow from each other.
const ADDRESSES = {
  'PUT /seller/transaction/orders/INV%2F7/process': () =>
    TRANSACTION.postTransactionUpdateStatus({ process: true }, 'INV/7'),
  'POST /payment/send-invoice/7': () => TRANSACTION.patchSendInvoice(FORM, '7'),
  'PUT /seller/transaction/orders/7/send-order': () =>
    TRANSACTION.putSendOrder('7', { seller_delivery_type: 'pickup' }),
  'PUT /seller/transaction/orders/7/change-awb': () =>
    TRANSACTION.putChangeAwb({ shipping_awb: 'JP1' }, '7'),
  'DELETE /seller/transaction/orders/7/delete-tax-document/pph23': () =>
    TRANSACTION.deleteTaxDocument('pph23', '7'),
  'GET /seller/transaction/orders/7': () => TRANSACTION.getTransactionDetail('7', ''),
  'GET /seller/transaction/orders/7?type=2': () => TRANSACTION.getTransactionDetail('7', 2),
  'GET /seller/notification-center/7/mark-read': () => NOTIFICATION.getMarkReadNotifCenter(7),
  'PATCH /seller/payment-due-date': () =>
    SETTINGS.setPaymentDueDate({ duration: 14, is_active: true }),
  'PUT /seller/machine-equipment/7': () => SETTINGS.putMachineEquipment({ amount: 1 }, '7'),
  'PUT /seller/shareholders/7': () => COMPANY.putShareHolder('a token', { name: 'Ani' }, '7'),
  'GET /seller/shareholders?page=1': () =>
    COMPANY.getShareHolderList('a token', { page: 1, approval_status: undefined }),
  'GET /areas?keyword=a%26page%3D9&page=1': () =>
    MASTER.getAreaMaster({ keyword: 'a&page=9', page: 1 }),
  'GET /V2/seller/product?page=1': () => PRODUCT.getListProduct({ page: 1 }),
  'GET /category?page=2&limit=20': () => PRODUCT.getCategories({ page: 2, limit: 10 }),
  'GET /category/recommended/Kopi%20Gayo%20250/?type=1': () =>
    PRODUCT.recommendedCat('Kopi  Gayo, 250!', '1'),
  'POST /seller/efaktur/nsfp/7': () => TAX.downloadNsfp('7'),
  'GET /seller/finance/direct/7?bank_name=': () =>
    FINANCES.getFinanceLoanApply({ invoice_number: '7' }),
  'GET /seller/finance/7/simulation-financing?invoice_number=7&financier[]=bank': () =>
    FINANCES.getSimulationLoanApply({ invoice_number: '7', financier: ['bank'] }),
  'GET /seller/finance/my/po-financing/check-or-update?inv_numbers[]=7': () =>
    FINANCES.getPoStatusChanged(['7']),
  'GET /disbursement/seller/seller-income/history': () =>
    DISBURSEMENT.getIncomeBalanceHistory('  '),
  'GET /disbursement/seller/seller-income/history?page=2&limit=10': () =>
    DISBURSEMENT.getIncomeBalanceHistory('?page=2&limit=10'),
  'GET /chat-core/word-censor?active=true': () => USER.getWordCensor(),
};

// The key serves as the test's name and as the expected method and address.
test.each(Object.entries(ADDRESSES))('%s', async (address, call) => {
  const { method, url } = await sent(call);
  // Only the brackets are turned back, to keep keys such as `financier[]=bank` readable. Other
  // escapes stay, since they are what is tested: the invoice `INV/7` must show as `INV%2F7`.
  const shown = url.replace(MAIN, '').replaceAll('%5B', '[').replaceAll('%5D', ']');
  expect(`${method} ${shown}`).toBe(address);
});

// Unescaped, the `&` would end the value and give the server a second `id`.
test('the older server gets its own calls, with the id inside its one value', async () => {
  const request = await sent(() => DOCUMENT.getDetailDocument('12&id=13'));
  expect(request.url).toBe(`${OLDER}/document-detail?id=12%26id%3D13`);
});

// "?!" has no letter or digit, so `recommendedCat` throws before it reaches the client.
test('a name without a word is never looked up', async () => {
  await expect(PRODUCT.recommendedCat('?!', '1')).rejects.toThrow();
  expect(requests).toHaveLength(0);
});

// `Headers.get` gives null for a header that isn't there: those calls name no platform themselves.
// The two functions called `postCheckBankAccount` differ in just this, so one can't simply replace
// the other.
test.each([
  ['web', () => COMPANY.getDashboard()],
  ['web', () => TRANSACTION.getTransactionList({ page: 1 })],
  ['web', () => TRANSACTION.patchSendFileJasa(FORM, '7')],
  ['web', () => FINANCES.postCheckBankAccount({})],
  [null, () => TRANSACTION.postCheckBankAccount({ account_number: '1' })],
  [null, () => TRANSACTION.getShippingHistory('7')],
])('the platform %s is named by the call', async (platform, call) => {
  expect((await sent(call)).headers.get('platform')).toBe(platform);
});

// The token fills two headers and must be gone from the body, which is compared whole.
test('a password reset is signed by the token of its link', async () => {
  const request = await sent(() => FORGOT.reset({ token: 'from-mail', password: 'baru' }));
  expect(request.headers.get('token')).toBe('from-mail');
  expect(request.headers.get('authorization')).toBe('Bearer from-mail');
  expect(await request.json()).toEqual({ password: 'baru' });
});

// `as never` gets the extra field `remember` past the compiler, to show that `login` drops it. The
// two notices show the default `mobile: true` and a caller's false that wins over it.
test.each([
  [
    'only the two fields of a sign-in',
    () => LOGIN.login({ email: 'a@b.id', password: 'x', remember: true } as never),
    { email: 'a@b.id', password: 'x' },
  ],
  ['a read notice', () => NOTIFICATION.putNotificationHistory('7'), { mobile: true }],
  [
    'a read notice with more',
    () => NOTIFICATION.putNotificationHistory('7', { mobile: false, type: 'new_order' }),
    { mobile: false, type: 'new_order' },
  ],
  ['a bill without attachment', () => TRANSACTION.patchSendInvoice([], '7'), {}],
])('the body holds %s', async (_, call, body) => {
  expect(await (await sent(call)).json()).toEqual(body);
});

test('a form goes out in parts, its files with name and type', async () => {
  // The file's bytes are read through the global `fetch`, which gives ten of them here, hence
  // `size: 10` below. The request itself goes to `record`.
  globalThis.fetch = async () => new Response('isi berkas');
  // The quotes in the name must be escaped in the part's header, or the name would end early.
  const file = { uri: 'blob:1', name: 'foto "1".png', type: 'image/png' };
  const request = await sent(() =>
    PROFILE.patchSellerAccount('a token', [
      ['name', 'Ani'],
      ['avatar', file],
    ]),
  );
  // Without the boundary in this header, `formData` below couldn't split the body into its parts.
  expect(request.headers.get('content-type')).toMatch(/^multipart\/form-data; boundary=/);
  const form = new Map((await request.formData()) as unknown as Iterable<[string, unknown]>);
  expect(form.get('name')).toBe('Ani');
  expect(form.get('avatar')).toMatchObject({ name: file.name, type: file.type, size: 10 });
});

describe('the push token', () => {
  beforeEach(() => {
    browserPush.token = 'device-1';
  });

  test('is sent once, and again after the device was taken off', async () => {
    await USER.registerFCMToken();
    await USER.registerFCMToken();
    await USER.unregisterFCMToken();
    await USER.registerFCMToken();
    // Four calls make three requests: the second registration sends nothing, as the token has
    // already been delivered.
    expect(requests.map(({ method }) => method)).toEqual(['POST', 'DELETE', 'POST']);
    expect(await requests[1]?.json()).toEqual({ device: 'device-1' });
  });

  // A status 500 rejects, while a 200 with `success: false` resolves without counting as
  // delivered. So each of the three calls sends the token.
  test('is sent again when it failed or was refused', async () => {
    answerStatus = 500;
    await expect(USER.registerFCMToken()).rejects.toThrow();
    answerStatus = 200;
    success = false;
    await USER.registerFCMToken();
    await USER.registerFCMToken();
    expect(requests).toHaveLength(3);
  });
});
