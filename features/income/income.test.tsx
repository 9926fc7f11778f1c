/*
 * Tests the income page through the whole app against a simulated marketplace: withdrawing,
 * changing the account, filtering and unfolding the history. Tests find things by the text on the
 * screen, then compare with the marketplace's own records and the requests it received. Routes set
 * on market.control bend single answers (delayed, dropped, refused), so they have to be in place
 * before the press that sends the request. Most of the care goes to what the seller reads when an
 * answer is lost and the outcome is unclear.
 */
import { act, screen, userEvent, within } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { LOGIN_STATE } from '../../core/session/actions';
import { formatDate } from '../../foundation/dates';
import { rupiah } from '../../foundation/money';
import { links } from '../../platform/web/links';
import { pressBackKey } from '../../testing/gestures';
import { openApp } from '../../testing/openApp';
import { rerendersOf } from '../../testing/rerenders';
import { settle } from '../../testing/time';
import { getSellerAccount } from '../account/actions';
import { GetIncomeBalanceUseCase } from '../disbursement/actions';

const INCOME = '/disbursement/seller/seller-income';
const BALANCE = { method: 'GET', path: `${INCOME}/balance` };
const HISTORY = `${INCOME}/history`;
const WITHDRAW = { method: 'POST', path: `${INCOME}/withdraw` };

/**
 * Returns once both a balance above zero and a withdrawal in the history are on the screen. The
 * pattern rejects 'Rp 0', so a test that uses this starts with money to withdraw.
 */
async function openIncome(params: { backHandlerBalance?: (balance: number) => void } = {}) {
  const app = await openApp('income-balance-detail', { signedIn: true, params });
  await app.waitFor(/^Rp [1-9]/);
  await app.waitFor('Total Penarikan');
  return app;
}
type App = Awaited<ReturnType<typeof openIncome>>;

/**
 * Waits for the account holder's line before going on, because the page and the sheet both have a
 * button 'Tarik Saldo' and the next press is meant for the sheet.
 */
async function withdraw(app: App) {
  await app.press('Tarik Saldo');
  await app.waitFor(/A\/N/);
  await confirm(app);
}

/**
 * Expects the sheet to be open with its account loaded. It ends as the password is submitted,
 * without waiting for an outcome, so that each test can wait for its own.
 */
async function confirm(app: App) {
  await app.press('Tarik Saldo');
  await app.press('Kata Sandi');
  await app.type('Kata Sandi', 'Rahasia123');
  await app.press('Konfirmasi dan Simpan');
}

/**
 * Filters by method too, so that only requests of the given kind on this path are counted.
 */
const sent = ({ market }: App, { method, path }: typeof WITHDRAW) =>
  market.control.requests(path).filter((request) => request.method === method);

test('a withdrawal empties the balance, here and on the page below, and heads the history', async () => {
  const balances: number[] = [];
  // Collects each balance that the page reports to the one below, in order.
  const app = await openIncome({ backHandlerBalance: (balance) => balances.push(balance) });
  await withdraw(app);
  await app.waitFor('Penarikan Diproses!');
  await app.waitFor(/^Saldo Pendapatan sebesar Rp[1-9][\d.]+ .*Bank Nusantara 1230045678901 A\/N/);
  await app.press('Tutup');
  await app.waitFor('Rp 0');
  // The newest withdrawal stands first in the marketplace's list.
  const [gone] = app.market.account().withdrawals;
  await app.waitFor(`(ID Penarikan: ${gone?.disbursement_id})`);
  // The first report must be the full balance and the last one zero; reports in between are left
  // open.
  expect(balances.at(0)).toBeGreaterThan(0);
  expect(balances.at(-1)).toBe(0);
});

// In the second case the withdrawal goes through but its answer is dropped, so the amount has to
// be found in the history.
test.each([
  ['the answer', {}],
  ['the history, the answer lost', { drop: 'after' }],
] as const)('a withdrawal names the amount that has gone, as %s tells it', async (_, rule) => {
  const app = await openIncome();
  await app.press('Tarik Saldo');
  await app.waitFor(/A\/N/);
  // Another order is paid before the seller confirms.
  const order = app.market.account().orders.find(({ fund }) => fund === 61);
  // Raises the real balance by 1,000,000 after the sheet has opened. The amount seen earlier is
  // now too low, and a message that repeated it would fail the test.
  if (order) order.seller_trx_fee.seller_gain += 1_000_000;
  app.market.control.route({ ...WITHDRAW, ...rule });
  await confirm(app);
  await app.waitFor('Penarikan Diproses!');
  const [gone] = app.market.account().withdrawals;
  // The space that ends the pattern makes the amount match in full: without it Rp1.000 would also
  // match the start of Rp1.000.000.
  expect(app.sees(new RegExp(`^Saldo Pendapatan sebesar ${rupiah(gone?.amount)} `))).toBe(true);
});

test('what the bank has sent back is withdrawn again, though the first answer was lost', async () => {
  const app = await openIncome();
  // Applies to the first POST only; the second withdrawal gets a normal answer.
  app.market.control.route({ ...WITHDRAW, drop: 'late', times: 1 });
  await withdraw(app);
  // Gives the first attempt time to run out before its sheet is closed.
  await settle(30_000);
  await app.press('Tutup');
  app.market.act.bankRefuses();
  // Leaving the page and coming back makes it show the balance that the bank has returned.
  await app.open('help');
  await act(async () => nav.goBack());
  await app.waitFor(/^Rp [1-9]/);
  await withdraw(app);
  await app.waitFor('Penarikan Diproses!');
  // Two requests prove that the second withdrawal was really sent, and not answered from what was
  // known of the first.
  expect(sent(app, WITHDRAW)).toHaveLength(2);
});

// Each case gives a rule for the withdrawal, the text that must appear and the balance after
// closing. Only where the answer alone is lost has the money gone, hence 'Rp 0'; in the other two
// the balance stays above zero.
test.each([
  ['the answer is lost', { drop: 'after' }, 'Penarikan Diproses!', 'Rp 0'],
  ['nothing arrives', { drop: true }, 'Penarikan Belum Dipastikan', /^Rp [1-9]/],
  [
    'the server fails',
    { refuse: 'Bank sedang tutup', status: 500 },
    'Bank sedang tutup',
    /^Rp [1-9]/,
  ],
] as const)(
  'when %s the seller learns what became of the money',
  async (_, rule, text, balance) => {
    const app = await openIncome();
    app.market.control.route({ ...WITHDRAW, ...rule });
    await withdraw(app);
    await app.waitFor(text);
    await app.press('Tutup');
    await app.waitFor(balance);
    // Exactly one POST: an unclear outcome must not make the app send the withdrawal again by
    // itself, which could move money twice.
    expect(sent(app, WITHDRAW)).toHaveLength(1);
  },
);

test('a withdrawal whose end nobody can tell leads to the history', async () => {
  const app = await openIncome();
  // The delay of 300 ms leaves time to block the history below while the withdrawal is still under
  // way.
  app.market.control.route({ ...WITHDRAW, drop: 'after', delayMs: 300 });
  await withdraw(app);
  // Set only now, as the page needed its history to open. With it blocked, the app has no way left
  // to learn the outcome.
  app.market.control.route({ method: 'GET', path: HISTORY, drop: true });
  await app.waitFor('Penarikan Belum Dipastikan');
  await app.waitFor(/^Penarikan Rp[1-9][\d.]+ mungkin sudah diproses. Periksa riwayat/);
  const { withdrawals } = app.market.account();
  // The history must load again once the message is closed, or the new row could not appear.
  app.market.control.clearRoutes();
  await app.press('Tutup');
  await app.waitFor(`(ID Penarikan: ${withdrawals[0]?.disbursement_id})`);
  // The sheet with the account must not come back and invite a second withdrawal.
  expect(app.sees('Rekening Tujuan')).toBe(false);
});

test('a withdrawal that has come through late closes the sheet that returns', async () => {
  const app = await openIncome();
  app.market.control.route({ ...WITHDRAW, refuse: 'Bank sedang tutup', status: 500 });
  await withdraw(app);
  await app.waitFor('Penarikan Gagal');
  // Makes the balance read zero although the withdrawal was answered with an error, as if it had
  // gone through after all.
  app.market.control.route({ ...BALANCE, data: { balance: 0 } });
  await app.press('Tutup');
  await app.waitFor('Rp 0');
  // Absence can't be waited for, so the sheet gets a second in which it could wrongly stay or
  // return.
  await settle(1000);
  expect(app.sees('Rekening Tujuan')).toBe(false);
});

test('a refused withdrawal leads to customer service', async () => {
  // Replaces the call that opens the mail app, so the test can read the subject.
  const mail = jest.spyOn(links, 'mail').mockResolvedValue(true);
  const app = await openIncome();
  app.market.control.route({ ...WITHDRAW, refuse: 'Rekening diblokir' });
  await withdraw(app);
  await app.waitFor('Tarik Saldo Gagal');
  expect(app.sees('Rekening diblokir')).toBe(true);
  await app.press('Hubungi CS');
  await app.waitFor('Hubungi CS Melalui');
  // The password sheet must be gone before the ways to reach customer service show.
  expect(app.sees('Kata Sandi')).toBe(false);
  await app.press('Email');
  expect(mail).toHaveBeenLastCalledWith(expect.any(String), { subject: 'Tarik Saldo Gagal' });
});

test('nobody reads that a change of the account has failed when that isn’t known', async () => {
  const app = await openIncome();
  await app.press('Tarik Saldo');
  await app.press('Ubah');
  await app.type('Nomor Rekening', '5556667778');
  await app.press('Cek');
  await app.press('Simpan');
  await app.type('Kata Sandi', 'Rahasia123');
  await app.press('Konfirmasi dan Simpan');
  await app.press('Email');
  // Matches a countdown from 00:50 to 00:59 on the first of three, which shows that the code has
  // been sent and can be typed.
  await app.waitFor(/^00:5. \(1\/3\)$/);
  // Must precede the typing: the code is submitted as soon as it is complete, without a further
  // press.
  app.market.control.route({ method: 'PUT', path: '/disbursement/bank-account', drop: 'cut' });
  await app.type('Kode verifikasi', app.market.control.outbox().at(-1)?.token ?? '');
  await app.waitFor('Perubahan Rekening Belum Dipastikan');
  expect(app.sees(/^Rekening .* mungkin sudah tersimpan/)).toBe(true);
});

test('the account can be changed on the way; the money goes to the new one at once', async () => {
  const app = await openIncome();
  await app.press('Tarik Saldo');
  await app.press('Ubah');
  await app.waitFor('Ubah Rekening');
  await app.press(/^Bank, /);
  // Letter by letter, as a hand does.
  await userEvent.type(screen.getByLabelText('Pilih Bank Tujuan'), 'bank sam');
  await app.press('Bank Samudra Raya');
  await app.type('Nomor Rekening', '5556667778');
  await app.press('Cek');
  await app.press('Simpan');
  await app.type('Kata Sandi', 'Rahasia123');
  await app.press('Konfirmasi dan Simpan');
  await app.waitFor('Pilih Metode Verifikasi');
  expect(app.sees('Kata Sandi')).toBe(false);
  await app.press('Email');
  await app.waitFor(/^00:5. \(1\/3\)$/);
  // A little over a second, so that the countdown ticks at least once while renders are recorded.
  const rerendered = await rerendersOf(() => settle(1100));
  // The tick must redraw the code sheet but none of the history rows or the header behind it.
  expect(rerendered).toContain('CodeSheet');
  expect(
    rerendered.filter((name) => ['Withdraw', 'Refund', 'IncomeHeader'].includes(name)),
  ).toEqual([]);
  await app.type('Kode verifikasi', app.market.control.outbox().at(-1)?.token ?? '');
  await app.waitFor('Rekening Anda Berhasil Diubah!');
  await app.press('Lanjutkan Penarikan');
  await app.waitFor('5556667778 A/N BUDI SANTOSO');
  await app.press('Tarik Saldo');
  await app.press('Kata Sandi');
  // Confirms with the password still blank on purpose, to see the message before the real one is
  // typed.
  await app.press('Konfirmasi dan Simpan');
  await app.waitFor('Password Tidak Boleh Kosong');
  await app.type('Kata Sandi', 'Rahasia123');
  await app.press('Konfirmasi dan Simpan');
  await app.waitFor(/5556667778 A\/N/);
  // The screen could show the new account while the old one was paid, so the marketplace's record
  // is checked as well.
  expect(app.market.account().withdrawals[0]?.bank_account?.account_number).toBe('5556667778');
});

// The two cases differ in when the refusal starts: before sign-in, so that no balance ever
// arrives, or after one has been fetched.
test.each([
  ['no amount, as none ever came', false, '-'],
  ['the last known amount', true, /^Rp [1-9]/],
])('what could not be loaded is asked for again; until then shows %s', async (_, isKnown, text) => {
  const app = await openApp();
  const { market, store } = app;
  const signIn = async () => store.dispatch(LOGIN_STATE.SUCCESS({ token: market.signIn() }));
  // Signs in and loads the balance while the marketplace still answers.
  if (isKnown) {
    await act(signIn);
    await GetIncomeBalanceUseCase.execute({});
  }
  market.control.route({ method: 'GET', path: `${INCOME}/*`, refuse: 'Sedang dihitung' });
  // Here the route already refuses, so whatever sign-in asks for under this path fails too.
  if (!isKnown) await act(signIn);
  await app.waitForRoute('HomeStack');
  await app.open('income-balance-detail');
  await app.waitFor('Sedang dihitung');
  await app.waitFor(text);
  // A failed load must not look like an empty account: neither a zero balance nor an empty history
  // may show.
  expect(app.sees(/^Rp 0$|Belum Ada Riwayat/)).toBe(false);
  app.market.control.clearRoutes();
  // Forgets the earlier requests, so that the count below covers only what 'Coba Lagi' sends.
  app.market.control.clearRequests();
  await app.press('Coba Lagi');
  await app.waitFor(/^Rp [1-9]/);
  await app.waitFor('Total Penarikan');
  expect(app.sees('Sedang dihitung')).toBe(false);
  // Others, which a start sends in idle time, may come in between.
  const asked = app.market.control.requests().filter(({ path }) => path.startsWith(INCOME));
  expect(asked).toHaveLength(3);
});

test('while the balance is on its way nobody reads that there is none', async () => {
  const app = await openApp('help', { signedIn: true });
  // Two seconds keep the answer away long enough to look at the page without a balance.
  app.market.control.route({ ...BALANCE, delayMs: 2000 });
  await app.open('income-balance-detail');
  await app.waitFor('Total Saldo Pendapatan');
  expect(app.sees('Rp 0')).toBe(false);
  await app.waitFor(/^Rp [1-9]/);
});

test('without a password a code still withdraws', async () => {
  const app = await openIncome();
  app.market.account().password = '';
  // Fetches the account again, as the app loaded it before the password was changed in the
  // marketplace.
  await act(async () => app.store.dispatch(getSellerAccount()));
  await app.press('Tarik Saldo');
  await app.waitFor(/A\/N/);
  await app.press('Tarik Saldo');
  await app.press('Kata Sandi');
  await app.waitFor('Akun Anda Belum Memiliki Kata Sandi');
  await app.press('Nanti Saja');
  await app.waitFor(/A\/N/);
  await app.press('Tarik Saldo');
  // Three seconds hold the message that the code is being sent on the screen; without them it
  // could pass before the test looks.
  app.market.control.route({ method: 'POST', path: '/disbursement/otp/request', delayMs: 3000 });
  await app.press('Email');
  await app.waitFor('Kode verifikasi (OTP) sedang dikirim melalui Email ke');
  await app.waitFor('Kode verifikasi (OTP) telah dikirim melalui Email ke');
  await app.waitFor(/^00:5. \(1\/3\)$/);
  await app.type('Kode verifikasi', app.market.control.outbox().at(-1)?.token ?? '');
  await app.waitFor('Penarikan Diproses!');
});

test('without an answer nobody invites to add the account that exists', async () => {
  const app = await openIncome();
  const account = { method: 'GET', path: '/disbursement/bank-account' };
  // Only the first request is lost, so 'Coba Lagi' can succeed.
  app.market.control.route({ ...account, drop: true, times: 1 });
  await app.press('Tarik Saldo');
  await app.waitFor(/^Yah.. Koneksi Anda terputus/);
  // A lost answer isn't the same as having no account, so the offer to add one must not show.
  expect(app.sees('Tambahkan Rekening')).toBe(false);
  await app.press('Coba Lagi');
  await app.waitFor(/1230045678901 A\/N/);
});

test('the history shows only what was chosen', async () => {
  const app = await openIncome();
  // Reads the latest history request at the time of the call, so it must follow the wait for the
  // new result.
  const query = () => app.market.control.requests(HISTORY).at(-1)?.query;
  const openFilter = async () => {
    await settle(400);
    await app.press('Filter');
    await settle(400);
  };
  await openFilter();
  await app.press('Selesai');
  await app.press('Pengembalian Saldo');
  // Choosing refunds alone takes the choice of status away.
  expect(app.sees('Status')).toBe(false);
  await app.press('Tampilkan Hasil');
  await app.waitUntilGone('Total Penarikan');
  await app.waitFor('Saldo Masuk');
  // toEqual also proves that no status or date was sent along.
  expect(query()).toEqual({ page: '1', limit: '10', type: 'Income' });

  await openFilter();
  await app.press('Penarikan Saldo');
  await app.press('Gagal');
  await app.press('Pilih Rentang Tanggal');
  await app.press('Pilih');
  await app.waitFor('Rentang Tanggal');
  await app.press('Tampilkan Hasil');
  await app.waitFor('Riwayat tidak ditemukan');
  // The range was confirmed without picking days, and the query then holds today as both start and
  // end.
  const today = formatDate(new Date(), 'YYYY-MM-DD');
  const days = { start_date: today, end_date: today };
  expect(query()).toEqual({ page: '1', limit: '10', type: 'Withdraw', status: 'Failed', ...days });

  // Neither what was only looked at nor what was only tapped counts.
  await openFilter();
  await app.press('Penarikan Saldo');
  await app.press(today);
  await app.press('Bulan sebelumnya');
  await app.press(/^15 /);
  // Leaves the calendar with the back key after a day in another month was tapped but not
  // confirmed; 'Tutup' then closes the filter without applying it.
  await act(async () => pressBackKey());
  await settle(700);
  await app.press('Tutup');
  await openFilter();
  expect(app.sees(today)).toBe(true);
  await app.press('Tampilkan Hasil');
  await settle(300);
  // Pressing 'Tampilkan Hasil' right after reopening must still give the earlier choice, with none
  // of the taps from the abandoned visit.
  expect(query()).toMatchObject({ status: 'Failed', ...days });

  await openFilter();
  await app.press('Reset');
  await app.waitFor('Total Penarikan');
  // 'Reset' asks for the unfiltered history at once, with no press on 'Tampilkan Hasil'.
  expect(query()).toEqual({ page: '1', limit: '10' });
});

test('rows of which the marketplace says little still read', async () => {
  const app = await openApp('drawer', { signedIn: true });
  // Three sparse rows: a type in capitals, one without amount or date, and one with no type and
  // mostly nulls, which is expected to read as a withdrawal.
  const sellerIncome = [
    { type: 'INCOME', amount: 0, updatedAt: '2024-01-05T14:07:09' },
    {
      type: 'income',
      purchase_order_number: 'PO-1',
      invoice_number: 'INV-1',
      order_type: 'termin',
    },
    { logs: null, bank_account: {}, disbursement_id: null, status: 'Lain', amount: null },
  ];
  app.market.control.route({ method: 'GET', path: HISTORY, data: { sellerIncome } });
  await act(async () => nav.navigate('income-balance-detail'));
  // 14:07:09 turns into 02:07:09 PM in the twelve-hour format of the refund row.
  await app.waitFor('5 Januari 2024, 02:07:09 PM');
  await app.press('PO-1');
  // A 'termin' order has an invoice number here, yet the press must not leave the page.
  expect(app.route()?.name).toBe('income-balance-detail');
  expect(app.sees('-Rp0')).toBe(true);
  // The two spaces are right: one ends the label and one begins the ' - ' that replaces the
  // missing id.
  await app.press('(ID Penarikan:  - )');
  await app.waitFor('Riwayat Penarikan');
});

test('a withdrawal unfolds, and one that has failed leads to customer service', async () => {
  const mail = jest.spyOn(links, 'mail').mockResolvedValue(true);
  const app = await openApp('drawer', { signedIn: true });
  const [first] = app.market.account().withdrawals;
  // Any reason except INVALID_DESTINATION makes the failed step show the link that is pressed
  // below.
  app.market.act.bankRefuses('OTHER');
  await act(async () => nav.navigate('income-balance-detail'));
  await app.press(`(ID Penarikan: ${first?.disbursement_id})`);
  await app.press('hubungi CS');
  await app.press('Email');
  const subject = `Gagal Refund - [${first?.disbursement_id}]`;
  expect(mail).toHaveBeenLastCalledWith(expect.any(String), { subject });
});

test('a withdrawal stays unfolded where it is, also when a newer one comes above it', async () => {
  const app = await openIncome();
  const { withdrawals } = app.market.account();
  const [first] = withdrawals;
  // Gives one entry for each unfolded row, true if that row holds the id of the first withdrawal.
  const unfolded = () =>
    screen
      .getAllByRole('button', { expanded: true })
      .map((row) => within(row).queryByText(new RegExp(`${first?.disbursement_id}`)) !== null);
  await app.press(`(ID Penarikan: ${first?.disbursement_id})`);
  await app.waitFor('Riwayat Penarikan');
  // Puts a copy with a new id on top, which moves the unfolded row from index 0 to index 1.
  if (first) withdrawals.unshift({ ...first, disbursement_id: 'WD-baru' });
  await app.open('help');
  await act(async () => nav.goBack());
  await app.waitFor('(ID Penarikan: WD-baru)');
  // Exactly one row is open and it is the same withdrawal. If the open row were remembered by
  // position, the new one would be open and this would be [false].
  expect(unfolded()).toEqual([true]);
});
