/*
 * Drives the bank page through the whole app against a simulated marketplace, by pressing and
 * typing what a seller would. The tests cover adding and changing an account, leaving midway, and
 * loads that fail. Each opens its own app, and many start on 'help' so that the marketplace can be
 * altered before 'bank' is opened and loads. `market.account()` changes what is stored there,
 * while `control.route` changes how a request is answered.
 */
import { act } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { pressBackKey } from '../../testing/gestures';
import { openApp } from '../../testing/openApp';
import { rerendersOf } from '../../testing/rerenders';
import { settle } from '../../testing/time';
import { getSellerAccount } from '../account/actions';

const ACCOUNT = { method: 'GET', path: '/disbursement/bank-account' };
/**
 * Spread into a route together with a refusal, so that only the save fails while reads of the same
 * path still work.
 */
const SAVE = { method: 'PUT', path: '/disbursement/bank-account' };

/**
 * 'new' starts without a bank account, 'seller' with one at Bank Nusantara.
 */
const openBank = (seed: 'seller' | 'new') => openApp('bank', { signedIn: true, seed });
type App = Awaited<ReturnType<typeof openBank>>;

/**
 * Needs the account sheet open with bank and number filled in, as the check comes before "Simpan"
 * and the password after it.
 */
async function enterPassword(app: App) {
  await app.press('Cek');
  await app.press('Simpan');
  await app.type('Kata Sandi', 'Rahasia123');
  await app.press('Konfirmasi dan Simpan');
}

/**
 * Takes the newest code in the outbox, so a code must have been sent before this is called.
 */
const enterCode = (app: App) =>
  app.type('Kode verifikasi', app.market.control.outbox().at(-1)?.token ?? '');

// Follows the longest path once: bank search, check, password, choice of method, code, and the
// page with the new account.
test('a first account is added after its check, the password and a code', async () => {
  const app = await openBank('new');
  await app.press('Tambahkan Nomor Rekening');
  await app.press(/^Bank, /);
  await app.type('Pilih Bank Tujuan', 'raya');
  // Typing "raya" leaves "Bank Samudra Raya" in the list and drops this one, so the search ignores
  // case.
  expect(app.sees('Bank Nusantara')).toBe(false);
  await app.press('Bank Samudra Raya');
  await app.type('Nomor Rekening', '1234567890');
  await enterPassword(app);
  await app.waitFor('Pilih Metode Verifikasi');
  // The password sheet has to be gone once the methods show, or two sheets would lie on top of
  // each other.
  expect(app.sees('Kata Sandi')).toBe(false);
  await app.press('Whatsapp');
  await app.press('Ubah nomor');
  await app.waitFor(/Apakah Anda Yakin/);
  await pressBackKey();
  await app.press('Kembali');
  // Backing out of the number change returns to the same code: the clock is still in the fifties
  // and the count still 1/3.
  await app.waitFor(/^00:5. \(1\/3\)$/);
  // 1100 ms is just over a second, long enough for the clock to tick. The tick may render the code
  // sheet, but not the page behind it, which would then render every second.
  const rerendered = await rerendersOf(() => settle(1100));
  expect(rerendered).toContain('CodeSheet');
  expect(rerendered).not.toContain('FinanceBank');

  await enterCode(app);
  await app.waitFor('Rekening Anda Berhasil Ditambahkan!');
  await app.press('Mengerti');
  await app.waitFor('Ubah Nomor Rekening');
  expect(app.sees('1234567890')).toBe(true);
});

test('an account that is wrong says so; the changed one shows at once, and that it is checked', async () => {
  const app = await openApp('help', { signedIn: true });
  // Set while 'help' is open, so the first load of the bank page already brings the invalid
  // account.
  Object.assign(app.market.account().bank ?? {}, { is_valid: false });
  await app.open('bank');
  await app.waitFor(/^Rekening Anda salah/);
  await app.press('Ubah Nomor Rekening');
  await app.press(/^Bank, /);
  await app.press('Bank Samudra Raya');
  await app.type('Nomor Rekening', '1234567890');
  await enterPassword(app);
  await app.press('E-Mail');
  await app.waitFor('Masukkan Kode Verifikasi');
  await enterCode(app);
  await app.waitFor('Rekening Anda Berhasil Diubah!');
  await app.press('Mengerti');
  await app.waitFor('1234567890');
  expect(app.sees('Bank Samudra Raya')).toBe(true);
  expect(app.sees(/^Rekening Anda salah/)).toBe(false);
  expect(app.sees(/sedang diperiksa/)).toBe(true);
  // The approval changes the marketplace alone; the page learns of it by loading again when the
  // seller comes back from 'term'.
  await act(async () => app.market.act.adminApprovesBankAccount());
  await app.open('term');
  await act(async () => nav.goBack());
  // Checked right after going back, before the wait below, because the known account has to stay
  // on show while the reload runs.
  expect(app.sees('1234567890')).toBe(true);
  await app.waitUntilGone(/sedang diperiksa/);
  expect(app.sees('1234567890')).toBe(true);
});

test('who has registered with Google sets a password first', async () => {
  const app = await openApp('help', { signedIn: true });
  app.market.account().password = '';
  // The password was changed in the marketplace only, so the app must read the seller again before
  // it can ask for a new one.
  await act(async () => app.store.dispatch(getSellerAccount()));
  await app.open('bank');
  await app.press('Ubah Nomor Rekening');
  await app.press('Nanti Saja');
  await app.waitUntilGone('Atur Kata Sandi');
  await app.press('Ubah Nomor Rekening');
  await app.press('Atur Kata Sandi');
  await app.waitForRoute('changePassword');
  app.market.account().password = 'Rahasia123';
  await act(async () => nav.goBack());
  // Nothing is dispatched here after the password is set: the app has to read the seller again by
  // itself on return, and this gives it the time.
  await settle(300);
  await app.press('Ubah Nomor Rekening');
  await app.waitFor('Nomor Rekening');
  expect(app.sees('Atur Kata Sandi')).toBe(false);
});

test('banks that could not be loaded are asked for again', async () => {
  const app = await openApp('help', { signedIn: true });
  const banks = { method: 'GET', path: '/payout/channel' };
  // Has no `times`, so the refusal lasts until `clearRoutes`, and only then can the retry succeed.
  app.market.control.route({ ...banks, refuse: 'Sedang diperbarui' });
  await app.open('bank');
  await app.press('Ubah Nomor Rekening');
  await app.press(/^Bank, /);
  await app.waitFor('Sedang diperbarui');
  // A failed load must not look like a search without results.
  expect(app.sees('Data tidak ditemukan')).toBe(false);
  app.market.control.clearRoutes();
  await app.press('Coba Lagi');
  await app.waitFor('Bank Samudra Raya');
});

// No bank or number is typed here, since the sheet for a change opens with the present account
// filled in.
test('a change that the marketplace refuses says so and shows the account that holds', async () => {
  const app = await openBank('seller');
  app.market.control.route({ ...SAVE, refuse: 'Rekening ditolak' });
  await app.press('Ubah Nomor Rekening');
  await app.waitFor('Ubah Rekening');
  await enterPassword(app);
  await app.press('E-Mail');
  await app.waitFor('Masukkan Kode Verifikasi');
  await enterCode(app);
  await app.waitFor('Rekening ditolak');
  await app.waitFor('1230045678901');
  // As the page opens, and to show what holds.
  const reads = app.market.control.requests(ACCOUNT.path).filter(({ method }) => method === 'GET');
  // A third read would mean that the page loads more often than it needs to; one alone, that it
  // didn't check again after the refusal.
  expect(reads).toHaveLength(2);
});

test('who has left while the account is stored reads there that it was refused', async () => {
  const app = await openBank('seller');
  await app.press('Ubah Nomor Rekening');
  await enterPassword(app);
  await app.press('E-Mail');
  await app.waitFor('Masukkan Kode Verifikasi');
  // The refusal takes 500 ms and the seller leaves after about 200, so it arrives when 'help' is
  // already open. The message then has to name the bank and the number, because the page no longer
  // shows them.
  app.market.control.route({ ...SAVE, delayMs: 500, refuse: 'Rekening ditolak' });
  await enterCode(app);
  await settle(200);
  await act(async () => nav.navigate('help'));
  await app.waitFor(/^Rekening Bank Nusantara 1230045678901 gagal tersimpan. Rekening ditolak$/);
});

test('a screen opened over the sheets ends what they have begun', async () => {
  const app = await openBank('seller');
  await app.press('Ubah Nomor Rekening');
  app.market.control.route({ method: 'POST', path: '/check-password', delayMs: 300 });
  await enterPassword(app);
  await act(async () => nav.navigate('help'));
  // Waits well past the 300 ms of the password reply, so a flow that was still alive would have
  // opened the next sheet by now.
  await settle(1500);
  expect(app.sees(/Verifikasi/)).toBe(false);
  await act(async () => nav.goBack());
  // Coming back, the flow starts afresh at its first sheet and not where it was left.
  await app.press('Ubah Nomor Rekening');
  await app.waitFor('Ubah Rekening');
});

// The first four rows are failures, which leave the account unknown and offer a retry. The last
// three are answers that say there is none, so the page offers to add one: a 404, a refusal with
// that very text, and a success without data.
test.each([
  [{ drop: true }, /Koneksi Anda terputus/, 'Coba Lagi'],
  [{ refuse: 'Gangguan', status: 500 }, 'Gangguan', 'Coba Lagi'],
  [{ refuse: 'Tidak berhak', status: 403 }, 'Tidak berhak', 'Coba Lagi'],
  [{ refuse: 'Terlalu sering', code: 429 }, 'Terlalu sering', 'Coba Lagi'],
  [{ refuse: 'Tidak ada', status: 404 }, 'Belum Ada Nomor Rekening', 'Tambahkan Nomor Rekening'],
  [{ refuse: 'Rekening bank belum ada' }, 'Belum Ada Nomor Rekening', 'Tambahkan Nomor Rekening'],
  [{ withoutData: true }, 'Belum Ada Nomor Rekening', 'Tambahkan Nomor Rekening'],
])('an account answered with %j', async (rule, text, button) => {
  const app = await openApp('help', { signedIn: true });
  // Limited to one answer, so only the load that opens the page gets it.
  app.market.control.route({ ...ACCOUNT, ...rule, times: 1 });
  await app.open('bank');
  await app.waitFor(text);
  expect(app.sees(button)).toBe(true);
});

test('the account stays when the page loads again and fails', async () => {
  const app = await openBank('seller');
  await app.waitFor('1230045678901');
  // Set after the account has loaded, so it is the reload on return that fails; its message must
  // appear beside the account and not instead of it.
  app.market.control.route({ ...ACCOUNT, refuse: 'Gangguan', status: 500 });
  await app.open('help');
  await act(async () => nav.goBack());
  await app.waitFor('Gangguan');
  expect(app.sees('1230045678901')).toBe(true);
});
