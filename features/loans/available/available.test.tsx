/*
 * Drives the page of open orders from the outside: each app test opens a simulated app, presses
 * what the seller would press, and checks the screen, the store or the requests that reached the
 * simulated market. Routes set on `app.market.control` delay, drop, refuse or replace answers, and
 * those with `times: 1` apply to a single request, so the next one gets the usual answer. Changes
 * to `app.market.account()` are made before the page opens, since its first loads read them. The
 * two tables at the end call the gate functions directly, without an app.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { nav } from '../../../core/navigation/navigation';
import { SCREEN_WIDTH } from '../../../foundation/theme';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';
import { GET_ALLOWED_PO_FINANCING } from '../store/loan/actionTypes';
import { accessGate, documentGate } from './gate';

const INVOICES = '/seller/finance';
const ORDERS = '/seller/finance/po-financing';
const CLOSE = '/seller/documents/close-popup-doc-';

// The flag is shared by the whole module, so it is set before and cleared after each test;
// otherwise one test's setting would reach the next.
beforeEach(() => {
  FEATURE_FLAG.PO_FINANCING = true;
});
afterEach(() => {
  FEATURE_FLAG.PO_FINANCING = false;
});

/**
 * Returns only once order VSO-0016 is on screen, so callers start from a loaded invoice list.
 * `asked` reads the market's record anew at each call, which lets a test compare counts over time.
 */
async function openAvailable(params?: { activeTab: number }) {
  const app = await openApp('loan-available', { signedIn: true, from: 'drawer', params });
  await app.waitFor('VSO-0016');
  const asked = (path: string) => app.market.control.requests(path);
  return { ...app, asked };
}

test('all orders show although Beranda was still loading three of them', async () => {
  const app = await openApp('drawer', { signedIn: true });
  // Holds back one invoice request for a second, so that an answer with few orders is still under
  // way when the full list is asked for.
  app.market.control.route({ method: 'GET', path: INVOICES, delayMs: 1000, times: 1 });
  await app.open('loan-available');
  await app.waitFor('VSO-0016');
  const { data, totalPages } = app.store.getState().loanAvailable.listInvoice;
  // With three orders or fewer in total, a list cut down to Beranda's three could pass the next
  // check.
  expect(totalPages).toBeGreaterThan(3);
  expect(data).toHaveLength(totalPages);
});

test('a link opens the second kind, and each has filters of its own', async () => {
  const app = await openAvailable({ activeTab: 1 });
  // Outlasts the 1000 ms that `useWantedTab` waits before it turns to the second tab.
  await settle(1500);
  await app.press('Pilih Status, Semua Status');
  await app.press('Menunggu Persetujuan Pembeli');
  await settle(1000);
  // The whole query is compared, so a stray keyword, sort type or buyer would fail here too.
  expect(app.asked(ORDERS).at(-1)?.query).toEqual({ page: '1', status: 'pending_buyer' });
  await app.press('Buyer Group, Buyer Group');
  await settle(500);
  // The rows are collected once, before the first press, and the first two get ticked.
  for (const row of screen.getAllByRole('checkbox').slice(0, 2))
    await app.press(row.props.accessibilityLabel);
  await app.press('Terapkan');
  await settle(1000);
  // Exactly two ids joined by one comma, as `useLoanPage` builds them from the ticked buyers.
  expect(app.asked(ORDERS).at(-1)?.query.buyer_id).toMatch(/^[^,]+,[^,]+$/);

  await app.press(/^Invoice Financing/);
  await app.press('Pinjaman Syariah');
  await settle(1000);
  // Neither the status nor the buyers of the other tab come along. The sharia choice is missing
  // from the query because `load` hands it to the action as a separate argument.
  expect(app.asked(INVOICES).at(-1)?.query).toEqual({ page: '1' });
});

test('the orders load again after a visit to a lender, where the seller may have applied', async () => {
  const app = await openAvailable();
  // Not the search for the order's own row.
  const loads = () => app.asked(INVOICES).filter(({ query }) => !query.keyword).length;
  // Counted after the first load, so that only later loads make a difference.
  const before = loads();
  await app.press('Lihat Rincian');
  await app.waitForRoute('loanApply');
  await act(async () => nav.goBack());
  await settle(500);
  // Looking at an order's details and coming back, without having opened a lender, costs no new
  // load.
  expect(loads()).toBe(before);
  await app.press('Lihat Rincian');
  await app.waitForRoute('loanApply');
  await app.waitFor('Daftar Penyedia Pinjaman');
  await settle(1000);
  // Lenders stand below the cards of the covered list.
  const lender = screen.getAllByRole('button', { name: 'Ajukan Pinjaman' }).at(-1);
  // For the type checker `at(-1)` may be undefined, although `getAllByRole` throws when nothing
  // matches.
  if (lender) await userEvent.press(lender);
  await app.waitForRoute('loan-webview');
  // The first step back leaves the lender's web page, the second leaves the order's details. Each
  // has its own `act`, so the first is done before the second starts.
  await act(async () => nav.goBack());
  await act(async () => nav.goBack());
  await settle(500);
  expect(loads()).toBe(before + 1);
});

test('the news that financing is open stays about the kind that raised it', async () => {
  const app = await openApp('drawer', { signedIn: true });
  // Neither kind has been announced to this seller yet, so both could raise the news.
  Object.assign(app.market.account().knowsFinancing, { invoice: false, po: false });
  await act(async () => {});
  await app.open('loan-available');
  await app.waitFor('Anda sudah dapat menggunakan\nfitur Invoice Financing!');
  // The first confirmation gets lost on its way. The news closes all the same, but the market
  // still holds it as unread.
  app.market.control.route({
    method: 'POST',
    path: `${CLOSE}invoice-financing`,
    drop: true,
    times: 1,
  });
  await app.press('Ok');
  await app.waitUntilGone(/^Anda sudah dapat/);

  // The seller turns to the other kind; the check is about the one being left.
  await app.press(/^PO Financing/);
  await app.waitFor('Anda sudah dapat menggunakan\nfitur Invoice Financing!');
  await app.press('Ok');
  // Longer than the pauses of 500 ms in `useApproval`, before and after the confirmation.
  await settle(2000);
  expect(app.market.account().knowsFinancing).toEqual({ invoice: true, po: false });
  // PO Financing is in view by now, yet the confirmation went out for the kind that was raised.
  expect(app.market.control.requests(`${CLOSE}po-financing`)).toEqual([]);
});

test.each([true, false])('a swipe brings news about purchase orders: %s', async (isBuilt) => {
  // Overrides the value from `beforeEach`, and does so before the app opens.
  FEATURE_FLAG.PO_FINANCING = isBuilt;
  const app = await openApp('drawer', { signedIn: true });
  Object.assign(app.market.account().knowsFinancing, { invoice: true, po: false });
  await app.open('loan-available');
  await app.waitFor('VSO-0016');
  await settle(1000);
  // The last horizontal scroller in the tree is taken for the pager.
  const pager = screen.container?.queryAll(({ props }) => Boolean(props.horizontal)).at(-1);
  if (!pager) throw new Error('There are no pages');
  // An offset of one screen width, with pages one screen wide, stands for the second page:
  // SCREEN_WIDTH / SCREEN_WIDTH = 1.
  const contentOffset = { x: SCREEN_WIDTH, y: 0 };
  const layoutMeasurement = { width: SCREEN_WIDTH, height: 600 };
  await fireEvent.scroll(pager, { nativeEvent: { contentOffset, layoutMeasurement } });
  await settle(2000);
  // The invoice news is already known, so only purchase orders can raise any, and with the flag
  // off they must not.
  expect(app.sees('Anda sudah dapat menggunakan\nfitur PO Financing!')).toBe(isBuilt);
});

test('a seller without access asks for it, and then waits', async () => {
  const app = await openApp('drawer', { signedIn: true });
  // Not allowed and no request made: `accessGate` answers 'access', which brings the notice with
  // the request button.
  app.market.account().poAccess = { allowed: false, status: null };
  await app.open('loan-available');
  await app.waitFor('VSO-0016');
  await app.press(/^PO Financing/);
  await app.press('Ajukan Akses PO Financing');
  const request = { method: 'POST', path: `${ORDERS}/request-access` };
  // Only the first request is refused. The form has to stay open after it, or the second press on
  // Kirim would find no button.
  app.market.control.route({ ...request, refuse: 'Tutup', times: 1 });
  await app.press('Kirim');
  await app.waitFor(/Tutup$/);
  expect(app.sees(/Telah Dikirim$/)).toBe(false);
  await app.press('Kirim');
  await app.waitFor(/Telah Dikirim$/);
  // Here Tutup is the button that closes the form; above it was the text of the refusal. Closing
  // reloads the access, which is then in review.
  await app.press('Tutup');
  await app.waitFor('Proses Pengajuan Akses PO Financing Sedang Dalam Pengajuan');
});

test('an application that has moved on brings the button that loads it again', async () => {
  const app = await openAvailable({ activeTab: 1 });
  await settle(2000);
  // Changes the order in the market only; the app has to find out by its own status checks.
  app.market.act.buyerAgreesToLoan('INV-0008');
  // A minute gives those checks time to ask and to notice the difference.
  await settle(60_000);
  await app.press('Muat ulang');
  await app.waitFor('Disetujui oleh Pembeli');
  await settle(600);
  expect(app.sees('Muat ulang')).toBe(false);
});

test('what can’t be loaded can be tried again', async () => {
  const app = await openApp('drawer', { signedIn: true });
  // Lets the first page finish its own requests, which could otherwise use up the single-use
  // routes below.
  await settle(500);
  // Two answers are spoiled, one without a status and one dropped, hence the two presses on Coba
  // Lagi before the orders appear.
  const documents = { method: 'GET', path: '/seller/documents/check-invoice-financing', times: 1 };
  app.market.control.route({ ...documents, data: { status_document_invoice_financing: null } });
  app.market.control.route({ ...documents, drop: true });
  await app.open('loan-available');
  await app.press('Coba Lagi');
  await app.press('Coba Lagi');
  await app.waitFor('VSO-0016');
});

test('orders and filters stay when a reload or the counter fails, and without a hit a filter can be lifted', async () => {
  const app = await openApp('drawer', { signedIn: true });
  // Without `times` the counter fails throughout the test, and the list must do without it.
  const counter = { method: 'GET', path: `${INVOICES}/counter`, drop: true };
  app.market.control.route(counter);
  await app.open('loan-available');
  await app.waitFor('VSO-0016');
  app.market.control.route({ method: 'GET', path: INVOICES, refuse: 'Tutup', times: 1 });
  // Following a link to the page already open loads the list again, and this load is refused.
  await act(async () => nav.follow('loan-available'));
  await app.waitFor('Tutup');
  expect([app.sees('VSO-0016'), app.sees('Urutkan')]).toEqual([true, true]);

  const nothing = { finances: [], paginator: null };
  // One empty answer for the filtered list. The filter must stay within reach then, as pressing it
  // again is the way back to the orders.
  app.market.control.route({ method: 'GET', path: INVOICES, data: nothing, times: 1 });
  await app.press('Pinjaman Syariah');
  await app.waitFor('Data tidak ditemukan');
  await app.press('Pinjaman Syariah');
  await app.waitFor('VSO-0016');
});

test('while nobody knows whether he has access, the seller isn’t told that he lacks it', async () => {
  const app = await openApp('help', { signedIn: true });
  const access = { method: 'GET', path: `${ORDERS}/is-allowed/:seller` };
  // Refuses each request for access until `clearRoutes`, so the answer stays unknown for as long
  // as the test needs.
  app.market.control.route({ ...access, refuse: 'Server penuh' });
  // As right after the start.
  await act(async () => app.store.dispatch(GET_ALLOWED_PO_FINANCING.reset()));
  await act(async () => nav.navigate('loan-available'));
  await app.press(/^PO Financing/);
  await app.waitFor('Server penuh');
  // `useGate` gives an error and no gate while access is unknown; taking "unknown" for "not
  // allowed" would offer a pointless request.
  expect(app.sees('Ajukan Akses PO Financing')).toBe(false);
  app.market.control.clearRoutes();
  await app.press('Coba Lagi');
  await app.waitFor('VSO-0008');
});

// Missing access and a rejected request both lead to asking, and an unfamiliar code gives 'none'.
// The last row shows that `allowed` outweighs an old rejection.
test.each([
  [{}, 'access'],
  [{ allowed: false, status: { code: 'reject' } }, 'access'],
  [{ allowed: false, status: { code: 'inprogress' } }, 'accessInReview'],
  [{ allowed: false, status: { code: 'other' } }, 'none'],
  [{ allowed: true, status: { code: 'reject' } }, undefined],
])('a seller whose access is %j sees first: %p', (access, gate) => {
  expect(accessGate(access)).toBe(gate);
});

// Expired documents count like incomplete ones. Without a status there is no gate, which `useGate`
// turns into an error once the answer is in.
test.each([
  ['completed', 'orders'],
  ['incomplete', 'documents'],
  ['expired', 'documents'],
  ['in_review', 'documentsInReview'],
  [undefined, undefined],
] as const)('with documents that are %p the page shows: %p', (status, gate) => {
  expect(documentGate(status)).toBe(gate);
});
