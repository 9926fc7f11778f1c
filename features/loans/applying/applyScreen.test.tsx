/*
 * Drives the loan application screen in the whole app against a simulated market, for both kinds
 * of financing. `open` loads the open orders, goes to the screen with one of them and gives
 * `apply` to do the same for another. The tests then press, type and go back as a seller would,
 * while routes on the market delay, refuse or lose answers. They mainly guard two rules: no order
 * is applied for twice, and nothing of one order shows on another's page.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { addLoan } from '../../../sandbox/lending';
import type { Marketplace } from '../../../sandbox/marketplace';
import type { AvailableLoan, FinancingKind } from '../../../services/types/loan';
import { pressBackKey } from '../../../testing/gestures';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';
import { getDocumentList } from '../../documents/actions';
import { getFinanceAvailable, getPoFinanceAvailable } from '../store/loanAvailable/actions';

const F = '/seller/finance';
const PO = 'INV-0009';
const INVOICE = 'INV-0016';
/**
 * The form in which a refusal gives its reasons by field, without a text of its own.
 */
const REASONS = [{ field: 'tenor', value: 'Tenor terlalu lama' }];

/**
 * `getAllByRole` throws when there is no match, so tests that expect no button use `queryByRole`
 * instead.
 */
const buttons = (name: string) => screen.getAllByRole('button', { name });
const find = (orders: AvailableLoan[], invoice: string) =>
  orders.find(({ invoice_number }) => invoice_number === invoice);

/** As the list of open orders does it. */
async function open(
  invoice: string,
  prepare?: (market: Marketplace) => void,
  go = (order: AvailableLoan | undefined, pageType: FinancingKind) =>
    nav.navigate('loanApply', { pageType, order }),
) {
  // The app starts on 'help', which is where going back from the loan screen ends. `prepare` runs
  // before that screen opens, so its routes and account changes already apply to the screen's
  // first requests.
  const app = await openApp('help', { signedIn: true });
  prepare?.(app.market);
  const apply = async (invoice_number: string) => {
    await act(async () => {
      const { dispatch, getState } = app.store;
      await dispatch(getFinanceAvailable({ page: 1, limit: 50 }, 'RESET'));
      await dispatch(getPoFinanceAvailable({ page: 1, limit: 50 }, 'RESET'));
      // Read after both loads, since a state taken earlier would lack the orders.
      const { listInvoice, listPo } = getState().loanAvailable;
      const purchase = find(listPo.data, invoice_number);
      // An order found among the PO orders counts as PO financing, even if the invoice list has it
      // too.
      const pageType = purchase ? 'po_financing' : 'invoice_financing';
      const order = purchase ?? find(listInvoice.data, invoice_number);
      go(order, pageType);
    });
    await settle(600);
  };
  await apply(invoice);
  const asked = (path: string) => app.market.control.requests(path);
  return { ...app, apply, asked };
}

const NOBODY = 'Belum ada penyedia pinjaman yang menerima pesanan ini.';

test.each([
  [INVOICE, '/global/finance'],
  [PO, `${F}/po-financing/${PO}`],
])('%s: lenders that load slowly or not at all aren’t missing', async (invoice, path) => {
  const app = await open(invoice, ({ control }) => {
    // The refusal takes 2000 ms. One second after the heading appears the request is still open,
    // and the page must not yet claim that nobody takes the order.
    control.route({ method: 'GET', path, refuse: 'Server penuh', delayMs: 2000 });
  });
  await app.waitFor('Daftar Penyedia Pinjaman');
  await settle(1000);
  expect(app.sees(NOBODY)).toBe(false);
  await app.waitFor('Server penuh');
  // Without the route the retry reaches the market's own answer, with one button for each of three
  // lenders.
  app.market.control.clearRoutes();
  await app.press('Coba Lagi');
  await settle(500);
  expect(buttons('Ajukan Pinjaman')).toHaveLength(3);
});

test('a purchase order: terms, tenor, consent, and one application', async () => {
  const app = await open(PO, (market) => {
    // With the terms not yet accepted the flow begins with them. The tests that leave this alone
    // go straight to the tenor.
    market.account().poTerms = false;
  });
  await app.waitFor('Ringkasan Purchase Order (PO) Financing');
  // The three dashes are the single row of an empty history.
  expect(screen.getAllByText('-')).toHaveLength(3);
  const [, lender] = buttons('Ajukan Pinjaman');
  expect(lender).toBeEnabled();

  await app.press('Ajukan Pinjaman');
  await app.waitFor(/KETENTUAN UMUM/);
  // This first press comes before the consent is ticked. The tenor is awaited only after the tick
  // and a second press.
  await app.press('Ya, Saya Setuju');
  expect(app.asked('/seller/approval-po-financing-tnc')).toHaveLength(1);
  await app.press(/^Saya sudah membaca/);
  await app.press('Ya, Saya Setuju');
  await app.waitFor('Nilai Minimal Tenor Pinjaman: 31 hari');
  expect(app.market.account().poTerms).toBe(true);

  // The minimum shown is itself allowed: 30 keeps the button disabled and 31 lets the seller go
  // on.
  await app.type('Tenor', '30');
  expect(buttons('Konfirmasi').at(-1)).toBeDisabled();
  await app.type('Tenor', '31');
  await app.press('Konfirmasi');
  // Goes back from the confirmation to the tenor, forward again, and then out with the back key.
  // The next press on apply must still find the confirmation with its 31 days.
  await app.press('Kembali');
  await app.press('Konfirmasi');
  await pressBackKey();
  await settle(500);
  await app.press('Ajukan Pinjaman');
  // The delay keeps the first application open while the second press comes in.
  app.market.control.route({ method: 'POST', path: `${F}/po-financing/apply-loan`, delayMs: 100 });
  const apply = await screen.findByRole('button', { name: 'Ya, Ajukan' });
  // Both clicks fall into one `act`, before React can draw the button as busy. A disabled button
  // can't be what stops the second one; the application itself has to.
  await act(async () => {
    apply.props.onClick({ nativeEvent: {} });
    apply.props.onClick({ nativeEvent: {} });
  });
  await app.waitFor('Berhasil!');
  const applications = app.asked(`${F}/po-financing/apply-loan`);
  expect(applications.map(({ body }) => body)).toEqual([
    { inv_number: PO, financier_code: 'modal-nusantara', tenor: '31' },
  ]);

  // The success dialog must outlast the back key, so that "Ok" is still there to press.
  await pressBackKey();
  await app.press('Ok');
  await app.waitFor('Menunggu Persetujuan Pembeli');
  // As the screen opens, right before the application, and to show it.
  expect(app.asked(`${F}/po-financing/${PO}`)).toHaveLength(3);
  expect(buttons('Ajukan Pinjaman')[0]).toBeDisabled();
});

// The reason may be the refusal's own text, a field's text in `meta` when the own text is blank,
// or a text that comes without the code 422.
test.each([
  ['Pesanan ini sudah diajukan', { refuse: 'Pesanan ini sudah diajukan', code: 422 }],
  ['Tenor terlalu lama', { refuse: ' ', code: 422, meta: { message: REASONS } }],
  ['Tutup', { refuse: 'Tutup' }],
])('a refused application says "%s", never a success', async (reason, refusal) => {
  const app = await open(PO);
  app.market.control.route({
    method: 'POST',
    path: `${F}/po-financing/apply-loan`,
    ...refusal,
  });
  await app.press('Ajukan Pinjaman');
  await app.type('Tenor', '45');
  await app.press('Konfirmasi');
  await app.press('Ya, Ajukan');
  await app.waitFor(reason);
  expect(app.sees('Berhasil!')).toBe(false);
  // A reason shown outside the alert leaves no dialog to close, so the test ends there. Otherwise
  // "Ok" must start the application over, back at the tenor.
  if (!app.sees('Apply PO Financing')) return;
  await app.press('Ok');
  await settle(500);
  await app.press('Ajukan Pinjaman');
  await app.waitFor(/^Nilai Minimal/);
});

test('a refusal reaches a seller who has left the screen', async () => {
  const app = await open(PO);
  const path = `${F}/po-financing/apply-loan`;
  const refuse = 'Batas pinjaman tercapai';
  // Two seconds are enough to leave the screen before the refusal arrives.
  app.market.control.route({ method: 'POST', path, refuse, code: 422, delayMs: 2000 });
  await app.press('Ajukan Pinjaman');
  await app.type('Tenor', '45');
  await app.press('Konfirmasi');
  await app.press('Ya, Ajukan');
  await act(async () => nav.goBack());
  expect(app.route()?.name).toBe('help');
  // Away from its screen the message has to name the order as well as the reason.
  await app.waitFor(`Pengajuan pinjaman ${PO} gagal dikirim. ${refuse}`);
});

// In the first case the application arrives but the reload of the order's terms fails. In the
// second the market takes the application and only its reply is lost. Either way the order has
// been applied for.
test.each([
  ['the order’s new state', { method: 'GET', path: `${F}/po-financing/${PO}`, status: 500 }],
  ['the reply', { method: 'POST', path: `${F}/po-financing/apply-loan`, drop: 'after' }],
] as const)('an order is not applied for again when %s is lost', async (_name, loss) => {
  const app = await open(PO);
  // Laid only now, so that the terms loaded when the screen opened are still there.
  app.market.control.route(loss);
  await app.press('Ajukan Pinjaman');
  await app.type('Tenor', '45');
  await app.press('Konfirmasi');
  await app.press('Ya, Ajukan');
  await app.press('Ok');
  await settle(1000);
  expect(screen.queryByRole('button', { name: 'Ya, Ajukan' })).toBeNull();
  // Every lender is closed, not just the one applied to, because the application counts for the
  // order.
  for (const lender of buttons('Ajukan Pinjaman')) expect(lender).toBeDisabled();
});

test('nothing of an order’s lenders, terms and history goes over to the next', async () => {
  const app = await open(PO);
  expect(buttons('Ajukan Pinjaman')).toHaveLength(3);
  await act(async () => nav.goBack());
  // Terms fail for any order from here on, so INV-0008 has nothing of its own to show. A button or
  // a dash on its page could only come from INV-0009.
  app.market.control.route({ method: 'GET', path: `${F}/po-financing/:invoice`, status: 500 });
  await app.apply('INV-0008');
  await app.waitFor('Daftar Penyedia Pinjaman');
  expect(screen.queryByRole('button', { name: 'Ajukan Pinjaman' })).toBeNull();
  expect(app.sees('-')).toBe(false);
});

test('an invoice: the lender’s page, or what keeps the seller from it', async () => {
  const app = await open(INVOICE);
  await app.press('Ajukan Pinjaman');
  await app.waitForRoute('loan-webview');
  const uri = expect.stringContaining(`/modal-nusantara/${INVOICE}`);
  expect(app.route()?.params).toEqual({ uri });

  await act(async () => nav.goBack());
  const path = `${F}/direct/${INVOICE}`;
  // An answer without data means that there is no loan to be had, while a dropped one is reported
  // as a lost connection. Both must leave the seller on this screen.
  app.market.control.route({ method: 'GET', path, withoutData: true, times: 1 });
  await app.press('Ajukan Pinjaman');
  await app.waitFor('Pinjaman tidak tersedia.');
  app.market.control.route({ method: 'GET', path, drop: true, times: 1 });
  await app.press('Ajukan Pinjaman');
  await app.waitFor(/^Yah.. Koneksi Anda terputus/);
  expect(app.route()?.name).toBe('loanApply');
});

test('a tax number that the admins are looking at isn’t asked for again', async () => {
  const app = await open(INVOICE, (market) => {
    const npwp = market.account().documents.find(({ type }) => type === 'npwp_file');
    // Status 1 stands for a document in review. The notice must then come without the link to the
    // form.
    if (npwp) npwp.data = { ...npwp.data, approval_status: 1 };
  });
  await app.waitFor('Validasi dokumen Anda \nsedang diproses');
  expect(app.sees('di sini')).toBe(false);
});

// A number with status 3 opens its form for editing. One without any data opens the same form with
// no `action` among the parameters.
test.each([
  [3 as const, 'edit'],
  [undefined, undefined],
])('a tax number in the state %s leads to its form only', async (approval_status, action) => {
  const app = await open(INVOICE, (market) => {
    const npwp = market.account().documents.find(({ type }) => type === 'npwp_file');
    if (npwp) npwp.data = approval_status ? { ...npwp.data, approval_status } : {};
  });
  await app.press('di sini');
  await app.waitForRoute('documentForm');
  const form = { document_type: 'npwp_file', item: expect.any(Object), ...(action && { action }) };
  expect(app.route()?.params).toEqual(form);
});

test('while the documents can’t be read, no form for a tax number opens', async () => {
  const selectedSlugs = ['dana-cakrawala'];
  // Opens the comparison's detail page instead of the application, as the tax number is asked for
  // there too.
  const app = await open(INVOICE, undefined, (order) =>
    nav.navigate('loan-compare-detail', { order, selectedSlugs }),
  );
  // As the list of refused documents leaves them.
  await act(() => app.store.dispatch(getDocumentList({ approval_status: 3 })));
  app.market.control.route({ method: 'GET', path: '/seller/documents', drop: true });
  await app.press('Ajukan Pinjaman');
  await app.waitFor(/^Yah.. Koneksi Anda terputus/);
  expect(app.route()?.name).toBe('loan-compare-detail');
  await act(async () => nav.navigate('loanApply', { detail: app.market.order(INVOICE) }));
  // The route still drops the documents, so this retry fails as well. The notice about a missing
  // upload must stay away until a load has succeeded.
  await app.press('Coba Lagi');
  expect(app.sees(/^Pastikan Anda sudah mengupload/)).toBe(false);
  app.market.control.clearRoutes();
  await app.press('Coba Lagi');
  await app.waitFor('Ringkasan Pesanan');
});

// The transaction page loads an order of its own, once the same and once another. Neither may
// replace the order for which the lenders were opened.
test.each([PO, INVOICE])('back from the page of %s, the lenders of the first show', async (id) => {
  const app = await open(PO);
  await act(async () => nav.navigate('detailTransaction', { transaction_id: id }));
  await settle(1000);
  await act(async () => nav.goBack());
  await settle(1000);
  expect(app.sees('VSO-0009')).toBe(true);
  expect(buttons('Ajukan Pinjaman')).toHaveLength(3);
});

test('an order’s own page leads to its lenders, not to those of the order chosen before', async () => {
  const app = await open(PO);
  const detail = app.market.order(INVOICE);
  app.market.control.clearRequests();
  // Loses the first lookup of the order, so that the retry has to find it again from the
  // parameters.
  app.market.control.route({ method: 'GET', path: F, drop: true, times: 1 });
  // `push` puts a second application screen over the first. It brings `detail` instead of `order`
  // and no kind, so it must count as invoice financing.
  await act(async () => nav.push('loanApply', { invoice_total: 1, detail }));
  await app.press('Coba Lagi');
  await settle(1000);
  expect(app.sees('Ringkasan Pesanan')).toBe(true);
  expect(buttons('Ajukan Pinjaman')).toHaveLength(3);
  // A request here would mean that the new page had taken the order of the page below it.
  expect(app.asked(`${F}/po-financing/${PO}`)).toHaveLength(0);
  await app.press('Ajukan Pinjaman');
  await app.waitForRoute('loan-webview');
  expect(app.asked(`${F}/direct/${INVOICE}`)).toHaveLength(1);

  await act(async () => nav.goBack());
  await settle(1000);
  expect(screen.getByText(INVOICE)).toBeOnTheScreen();
});

test('a message about another order leaves each page its own, down to the lender', async () => {
  const app = await open(INVOICE);
  await act(async () => nav.follow('loan-available'));
  await app.waitFor('VSO-0019');
  const another = app.store
    .getState()
    .loanAvailable.listInvoice.data.find(({ invoice_number }) => invoice_number === 'INV-0019');
  await act(async () => nav.navigate('loanApply', { order: another }));
  await app.waitFor('INV-0019');
  // Goes back over the page of INV-0019 and then over the list, to the first application screen.
  await act(async () => nav.goBack());
  await act(async () => nav.goBack());
  await settle(1000);
  expect([app.sees(INVOICE), app.sees('INV-0019')]).toEqual([true, false]);
  await app.press('Ajukan Pinjaman');
  await app.waitForRoute('loan-webview');
  // The lender's address must carry the first invoice too, not just the text on the page.
  expect(app.route()?.params).toEqual({ uri: expect.stringContaining(INVOICE) });
});

test('back from a lender who was asked for a loan, no other can be asked for the same invoice', async () => {
  const app = await open(INVOICE);
  await app.press('Ajukan Pinjaman');
  await app.waitForRoute('loan-webview');
  const asked = { kind: 'invoice', slug: 'modal-nusantara', tenor: 30 } as const;
  // Adds the loan directly in the market, as if the seller had applied on the lender's page. The
  // app can learn of it only by loading again on return.
  addLoan(app.market.account(), { invoice_number: INVOICE, ...asked });
  await act(async () => nav.goBack());
  // The badge shows the lender in capitals, which tells it apart from the name on the lender's
  // card.
  await app.waitFor('MODAL NUSANTARA');
  for (const lender of buttons('Ajukan Pinjaman')) expect(lender).toBeDisabled();
});
