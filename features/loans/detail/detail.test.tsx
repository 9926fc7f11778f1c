/*
 * Drives the loan detail page inside a whole app against a simulated marketplace, and checks what
 * the page shows, what it asks for and where its buttons lead. Each test goes through `openLoan`,
 * which sets a given rule before it navigates, so that the rule already meets the page's first
 * request. Rules that a test sets later meet only later requests. Values are mostly read through
 * `beside`, relative to their label, because the same text may stand elsewhere on the page.
 */
import { act, screen, within } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import type { RouteParams } from '../../../core/navigation/params';
import type { Rule } from '../../../sandbox/control';
import { openApp } from '../../../testing/openApp';

const MY = '/seller/finance/my';
const PAID_OUT = 'INV-0020';
const PO_LOAN = 'INV-0016';

/** From the help page; a rule of the marketplace's holds from the loan's first request on. */
async function openLoan(params: RouteParams['loan-detail'], rule?: Omit<Rule, 'method'>) {
  const app = await openApp('help', { signedIn: true });
  if (rule) app.market.control.route({ method: 'GET', ...rule });
  await act(async () => nav.navigate('loan-detail', params));
  await app.waitForRoute('loan-detail');
  return app;
}

/** What stands beside a label. */
const beside = (label: string) => {
  // A label's parent is the row that holds both label and value, as `RowDetail` builds it.
  // `getByText` throws when there are no matches or several, so a label has to be unique on the
  // screen.
  const row = screen.getByText(label).parent;
  if (!row) throw new Error(`Nothing stands beside ${label}`);
  return within(row);
};

test('a link opens the loan against an invoice; what would be paid back today is asked for again', async () => {
  const app = await openLoan({ invoice_number: PAID_OUT });
  await app.waitFor(`Detail Pinjaman #FIN-INVOICE-${PAID_OUT}`);
  await app.waitFor('Pinjaman dicairkan (Dicairkan)');
  expect(app.sees('Bagi Hasil/Profit Sharing')).toBe(true);

  // Set once the loan is on screen, so only the refresh meets it. The sum isn't zero, so
  // `readLoan` prefers it to the loan's own `value_repayment` and shows Rp1.234.567.
  const path = `${MY}/${PAID_OUT}/repay`;
  app.market.control.route({ method: 'GET', path, data: { value_repayment: 1_234_567 } });
  await app.press('Refresh Data');
  await app.waitFor('Rp1.234.567');

  // A message hands the next loan to the open screen.
  await act(async () => nav.navigate('loan-detail', { invoice_number: PO_LOAN, type: '1' }));
  // The type came as the text '1', which `sidesOf` turns into a number before it compares. The sum
  // asked for the first loan must not carry over to this one.
  await app.waitFor('Dicairkan');
  expect(app.sees('Rp1.234.567')).toBe(false);
  beside('Nomor Pinjaman').getByText(`K-${PO_LOAN}`);
  beside('Pemberi Pinjaman').getByText('Dana Cakrawala');
  expect(app.sees('Bunga/Interest')).toBe(true);

  await app.press(PO_LOAN);
  await app.waitForRoute('detailTransaction');
  // The order is looked up by the invoice number, not by the loan's own number.
  expect(app.route()?.params).toEqual({ transaction_id: PO_LOAN });
});

test('proofs have their dates and open together; stages without a name show as they come', async () => {
  const docs = ['files.umkm.example/a.png', 'files.umkm.example/b.png'];
  // One entry for each case of `readStage`: a status with notes, a status alone, and notes alone,
  // which then take the stage's place. Neither 'Ditolak' nor 'menunggu' is a key of `STAGES`, so
  // both come through unchanged.
  const histories = [
    { created_at: '2026-05-03T08:05:00', status: 'Ditolak', notes: 'Usaha baru berjalan' },
    { created_at: '2026-05-02T08:05:00', status: 'menunggu' },
    { created_at: '2026-05-01T08:05:00', notes: 'Dikirim' },
  ];
  // Two proofs but a single date: dates are matched by position, so the second proof has none and
  // must still open.
  const data = { docs, docs_date: ['2026-05-04T10:00:00'], histories };
  const app = await openLoan({ invoice_number: PAID_OUT }, { path: `${MY}/${PAID_OUT}`, data });
  await app.waitFor('04 Mei 2026, 10:00');
  beside('03 Mei 2026, 08:05').getByText('Ditolak');
  beside('03 Mei 2026, 08:05').getByText('Usaha baru berjalan');
  beside('02 Mei 2026, 08:05').getByText('menunggu');
  beside('01 Mei 2026, 08:05').getByText('Dikirim');
  await app.press('Bukti pembayaran 2');
  expect(screen.getByLabelText('Lihat media')).toBeOnTheScreen();
});

// An answer without a loan in it counts as a failure just like a lost one; only a refusal brings
// its own message to the screen.
test.each<[string, string, Omit<Rule, 'method' | 'path'>]>([
  ['it has no answer', 'Server Sedang Mengalami Gangguan', { drop: true }],
  ['it is empty', 'Server Sedang Mengalami Gangguan', { data: [] }],
  ['it is refused', 'Pinjaman ini sedang diperiksa', { refuse: 'Pinjaman ini sedang diperiksa' }],
])('as %s, the screen without a loan says "%s" and closes', async (_, message, rule) => {
  const path = `${MY}/${PAID_OUT}`;
  const app = await openLoan({ invoice_number: PAID_OUT }, { path, ...rule });
  await app.waitFor(message);
  expect(app.sees('Gagal Mengambil Data Pinjaman')).toBe(true);
  // `openLoan` came from the help page, so going back has to end there.
  await app.press('Kembali');
  await app.waitForRoute('help');
});

test('a loan stays when today’s sum can’t be asked for', async () => {
  // The rule covers only the path of today's sum; the loan itself is answered as usual and has to
  // survive the failure.
  const app = await openLoan(
    { invoice_number: PAID_OUT },
    { path: `${MY}/${PAID_OUT}/repay`, drop: true },
  );
  await app.press('Refresh Data');
  await app.waitFor('Something Went Wrong..');
  expect(app.sees(`Detail Pinjaman #FIN-INVOICE-${PAID_OUT}`)).toBe(true);
});

// The rules answer the invoice loan's path with the usual data, a refusal and an empty list. In
// none of these cases do the params carry a type, yet the purchase order's loan has to be found.
test.each([{}, { refuse: 'Data tidak valid' }, { data: [] }])(
  'a link opens a purchase order’s loan, too, though it doesn’t name the kind (%j)',
  async (rule) => {
    const path = `${MY}/INV-0033`;
    const app = await openLoan({ invoice_number: 'INV-0033' }, { path, ...rule });
    await app.waitFor('Amanah Syariah');
    beside('Status Pinjaman').getByText('Lunas');
  },
);

test('while a second loan can’t be loaded, its page doesn’t show the first', async () => {
  const app = await openLoan({ invoice_number: PAID_OUT });
  await app.waitFor(`Detail Pinjaman #FIN-INVOICE-${PAID_OUT}`);
  // The rule is used up by the second loan's request, so the first loan can be loaded again after
  // going back.
  app.market.control.route({ method: 'GET', path: `${MY}/*`, drop: true, times: 1 });
  // `push` puts a second page over the first, where `navigate` would hand the new params to the
  // page that is already open.
  await act(async () => nav.push('loan-detail', { invoice_number: 'INV-0032', type: 0 }));
  await app.waitFor('Gagal Mengambil Data Pinjaman');
  await app.press('Kembali');
  await app.waitFor(`Detail Pinjaman #FIN-INVOICE-${PAID_OUT}`);
});

test('a message without a loan’s number asks for none', async () => {
  // Type 1 would lead to the purchase orders' path, so that is where a request without a number
  // would show up.
  const app = await openLoan({ type: 1 });
  await app.waitFor('Pinjaman tidak ditemukan.');
  expect(app.market.control.requests(`${MY}/po-financing/`)).toEqual([]);
});
