/*
 * Runs the whole app against a sandbox marketplace and checks the seller's loans by what shows and
 * by which requests went out. `openLoans` brings most tests to a loaded list; those about a first
 * load that fails or comes back empty set up the marketplace before they open the tab. Routes
 * replace a reply for a path, and `settle` lets time pass for delayed searches and the status
 * check. The tables at the end test the badge, countdown and sharia helpers without the app.
 */
import { act, screen } from '@testing-library/react-native';
import { countdown, isShariaLoan, loanBadge } from '../../../components/loans/loanStatus';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { nav } from '../../../core/navigation/navigation';
import { addLoan } from '../../../sandbox/lending';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';
import { noteApplication } from '../applications';

const LIST = '/seller/finance/my';
const CHECK = `${LIST}/po-financing/check-or-update`;

/**
 * Returns once a known row shows, so that a test starts with the first load behind it and can
 * count requests from there.
 */
async function openLoans() {
  const app = await openApp('drawer', { signedIn: true });
  await app.press('Pinjaman');
  await app.waitFor('Total Tagihan');
  await app.waitFor('VSO-0020');
  const asked = (path: string) => app.market.control.requests(path);
  return { ...app, asked };
}

// The flag sits in an object shared by the tests of this file. Left on, it would switch PO
// financing on for the tests that expect the build to lack it.
afterEach(() => {
  FEATURE_FLAG.PO_FINANCING = false;
});

test('the seller sees both kinds of loans, and opens one by its own number and kind', async () => {
  FEATURE_FLAG.PO_FINANCING = true;
  const app = await openLoans();
  expect(screen.getAllByText('Lihat Rincian')).toHaveLength(3);
  await app.press(/^PO Financing/);
  await app.waitFor('VSO-0033');
  expect(app.sees('VSO-0020')).toBe(false);
  expect(app.sees('Dicairkan')).toBe(true);
  await app.press('Lihat Rincian');
  await app.waitForRoute('loan-detail');
  expect(app.route()?.params).toEqual({ invoice_number: 'INV-0016', type: 1 });
});

test('a lender is read out, and written where its logo is missing', async () => {
  const app = await openLoans();
  // The logo carries the lender's name as its label, so the name is found by role but not as a
  // text on the screen.
  expect(screen.queryAllByRole('img', { name: 'Modal Nusantara' })).not.toHaveLength(0);
  expect(app.sees('Modal Nusantara')).toBe(false);
  // This loan has a lender's name but no logo, which makes the name appear as text. Choosing a
  // status is what makes the list load again and meet this reply.
  const data = { finances: [{ vso: 'VSO-9000', bank_name: 'Bank Kencana' }] };
  app.market.control.route({ method: 'GET', path: LIST, data });
  await app.press('Pilih Status, Status');
  await app.press('Dicairkan');
  await app.waitFor('VSO-9000');
  expect(app.sees('Bank Kencana')).toBe(true);
});

test('a filter chosen while the list loads counts as soon as that load has ended', async () => {
  const app = await openLoans();
  const first = app.asked(LIST).length;
  // Just the next request is held up for 2000 ms, which leaves time to choose a second status
  // while the first is still loading.
  app.market.control.route({ method: 'GET', path: LIST, delayMs: 2000, times: 1 });
  await app.press('Pilih Status, Status');
  await app.press('Dicairkan');
  await settle(400);
  await app.press('Pilih Status, Dicairkan');
  await app.press('Lunas');
  await settle(400);
  // 800 ms have passed at most in settling, so the delayed request is still out and the second
  // choice has to wait for it.
  expect(app.asked(LIST)).toHaveLength(first + 1);
  await settle(2000);
  // The waiting choice goes out after the first load has ended: status 10 for "Dicairkan", then 11
  // for "Lunas". The rows below must be those of the later one.
  expect(
    app
      .asked(LIST)
      .slice(first)
      .map(({ query }) => query.status),
  ).toEqual(['10', '11']);
  expect(app.sees('VSO-0032')).toBe(true);
  expect(app.sees('VSO-0020')).toBe(false);

  await app.press('Reset');
  await app.waitFor('VSO-0020');
  // Filters that aren't set are left out of the query altogether, not sent as empty values.
  expect(app.asked(LIST).at(-1)?.query).toEqual({ page: '1' });
});

test('what a search finds stands right below it, until the search is cleared', async () => {
  const app = await openLoans();
  const introduction = ['Selamat Datang di Pinjaman Vorna', 'Lihat Selengkapnya'];
  const seen = () => introduction.map((text) => app.sees(text));
  expect(seen()).toEqual([true, true]);
  await app.press('Cari');
  await app.type('Cari berdasarkan VSO', '0020');
  // The search goes out some time after the last key, so the test waits before it looks.
  await settle(1000);
  expect(seen()).toEqual([false, false]);
  await app.type('Cari berdasarkan VSO', '');
  await settle(1000);
  expect(seen()).toEqual([true, true]);
});

test('what was typed just before a switch of tabs searches the list that was left', async () => {
  const app = await openLoans();
  await app.press('Cari');
  await app.type('Cari berdasarkan VSO', '0032');
  await app.press(/^PO Financing/);
  await settle(1000);
  // The keyword belongs to the invoice list, where it was typed, although the other tab shows by
  // the time the search goes out. The PO list is asked without it.
  expect(app.asked(LIST).at(-1)?.query).toMatchObject({ keyword: '0032' });
  expect(app.asked(`${LIST}/po-financing/list`).at(-1)?.query).toEqual({ page: '1' });
});

test('one status check a minute while a purchase order’s loan is unpaid, none after a change', async () => {
  FEATURE_FLAG.PO_FINANCING = true;
  const app = await openLoans();
  // A little over two minutes, so two checks are due. They name the unpaid order alone.
  await settle(125_000);
  expect(app.asked(CHECK)).toHaveLength(2);
  expect(app.asked(CHECK)[0]?.query).toEqual({ 'inv_numbers[]': 'INV-0016' });

  // The first check after the repayment finds the change and raises the flag. That makes three
  // checks in total, and the second minute adds none, since there is news already.
  app.market.act.lenderBooksRepayment('INV-0016');
  await app.press(/^PO Financing/);
  await settle(120_000);
  expect(app.asked(CHECK)).toHaveLength(3);
  // Reloading lowers the flag, which takes the button away. The checks still don't start again, as
  // the reloaded list has no unpaid loan left.
  await app.press('Muat ulang');
  await settle(120_000);
  expect(app.sees('Muat ulang')).toBe(false);
  expect(screen.getAllByText('Lunas')).toHaveLength(2);
  expect(app.asked(CHECK)).toHaveLength(3);
});

test('after an application the list comes back with the new loan, and with its number', async () => {
  const app = await openLoans();
  await act(async () => nav.navigate('help'));
  const { invoice_number } = app.market.order('receivedTempo');
  const tenor = 30;
  addLoan(app.market.account(), {
    invoice_number,
    kind: 'invoice',
    slug: 'modal-nusantara',
    tenor,
  });
  // The note is made while another screen covers the loans. Coming back must then show the new row
  // without a pull to refresh.
  noteApplication();
  await act(async () => nav.goBack());
  await app.waitFor('VSO-0016');
  // The count is loaded anew along with the rows, so it includes the loan just added.
  expect(app.sees('4')).toBe(true);
});

test('no status check goes out once the tab is left', async () => {
  const app = await openLoans();
  await app.press('Akun');
  await settle(180_000);
  expect(app.asked(CHECK)).toEqual([]);
});

test.each([{ drop: true }, { refuse: 'Tutup' }])(
  'sums that can’t be loaded (%j) are unknown, not zero',
  async (rule) => {
    const app = await openApp('drawer', { signedIn: true });
    app.market.control.route({ method: 'GET', path: `${LIST}/summary`, ...rule });
    await app.press('Pinjaman');
    await app.waitFor('VSO-0020');
    // Neither a zero sum nor the text for no invoices may show, as both would tell the seller that
    // nothing is owed.
    expect([app.sees('Rp0'), app.sees('Belum Ada Invoice')]).toEqual([false, false]);
    // Without the rule the retry gets the usual reply, and the sums appear.
    app.market.control.clearRoutes();
    await app.press('Coba Lagi');
    await app.waitFor('Belum Dibayar');
  },
);

test('a seller for whom the marketplace has no sums owes nothing', async () => {
  const app = await openApp('drawer', { signedIn: true });
  // A successful reply without data becomes an empty summary, whose missing groups count as 0.
  // That is why "Rp0" shows here and no retry is offered.
  app.market.control.route({ method: 'GET', path: `${LIST}/summary`, withoutData: true });
  await app.press('Pinjaman');
  await app.waitFor('Belum Dibayar');
  expect([app.sees('Rp0'), app.sees('Coba Lagi')]).toEqual([true, false]);
});

test('loans and filters stay when a reload fails', async () => {
  const app = await openLoans();
  await app.press('Pilih Status, Status');
  await app.press('Dicairkan');
  await settle(1000);
  // The rule has no `times`, so it holds for the reload that follows. The message shows, while the
  // old rows and the chosen filter stay.
  app.market.control.route({ method: 'GET', path: LIST, refuse: 'Tutup' });
  noteApplication();
  await act(async () => nav.navigate('help'));
  await act(async () => nav.goBack());
  await app.waitFor('Tutup');
  expect([app.sees('VSO-0020'), app.sees('Reset')]).toEqual([true, true]);
});

test('a filter without a hit says so and can be lifted, also where the build lacks PO financing', async () => {
  const app = await openLoans();
  await app.press(/^PO Financing/);
  await app.waitFor('VSO-0033');
  // Emptied after the first load, so the next request, made by the filter, is the first to find
  // nothing. With a filter on, the list speaks of no hits; after the reset the same emptiness
  // brings the notice about PO financing.
  app.market.account().loans = [];
  await app.press('Pilih Status, Status');
  await app.press('Diterima');
  await app.waitFor('Pinjaman tidak ditemukan');
  await app.press('Reset');
  await app.waitFor('Layanan Sedang Dalam Pengembangan');
});

test('a list that failed to load can be tried again', async () => {
  const app = await openApp('drawer', { signedIn: true });
  // Refused once: the retry then goes through.
  app.market.control.route({ method: 'GET', path: LIST, refuse: 'Tutup', times: 1 });
  await app.press('Pinjaman');
  await app.press('Coba Lagi');
  await app.waitFor('VSO-0020');
});

test('while the build lacks PO financing its empty list says so', async () => {
  const app = await openApp('drawer', { signedIn: true });
  app.market.account().loans = [];
  await app.press('Pinjaman');
  await app.waitFor('Belum ada pinjaman yang diajukan');
  await app.press('PO Financing');
  await app.waitFor('Layanan Sedang Dalam Pengembangan');
  expect(app.sees('Belum ada pinjaman yang diajukan')).toBe(false);
});

// An invoice loan is judged by `bank_status`, a purchase order by `status`. The latter comes in
// lower case and is written with a capital, and "diproses" gets no badge there. A badge without
// `look` keeps its label alone.
test.each([
  [{ bank_status: { label: 'Lunas' } }, false, { label: 'Lunas', look: 'success' }],
  [{ bank_status: { label: 'Diproses' } }, false, { label: 'Diproses', look: 'warning' }],
  [{ bank_status: { label: 'Dicairkan' } }, false, { label: 'Dicairkan' }],
  [{}, false, undefined],
  [{ status: { label: 'lunas' } }, true, { label: 'Lunas', look: 'success' }],
  [{ status: { label: 'diproses' } }, true, undefined],
])('the badge of %j, against a purchase order: %p', (loan, isPo, badge) => {
  expect(loanBadge(loan, isPo)).toEqual(badge);
});

// Days left are counted down while a loan is "Dicairkan"; a negative number turns into days late,
// so -12 reads 12. Refused and paid loans get an empty text. The leading space is part of the
// result.
test.each([
  [{ bank_status: { label: 'Dicairkan' }, remaining_day: 3 }, ' (3 Hari lagi)'],
  [{ bank_status: { label: 'Dicairkan' }, remaining_day: -12 }, ' (Terlambat 12 Hari)'],
  [{ bank_status: { label: 'Ditolak' }, remaining_day: 3 }, ''],
  [{ status: { label: 'lunas' }, remaining_day: -12 }, ''],
])('until %j is due: "%s"', (loan, text) => {
  expect(countdown(loan)).toBe(text);
});

// With a `status`, the lender's code decides and its name is ignored. Without one the name
// decides, and the match minds the case: "bank syariah" counts, "Bank Syariah" doesn't.
test.each([
  [{ status: { label: 'lunas' }, financier_code: 'amanah-syariah' }, true],
  [{ status: { label: 'lunas' }, bank_name: 'bank syariah' }, false],
  [{ bank_name: 'bank syariah' }, true],
  [{ bank_name: 'Bank Syariah' }, false],
  [{}, false],
])('whether %j is a sharia loan', (loan, isSharia) => {
  expect(isShariaLoan(loan)).toBe(isSharia);
});
