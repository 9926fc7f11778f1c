/*
 * Drives the app through what a seller can do about income that wasn't paid out, from the order
 * detail and from the orders tab. openDetail and openTab start the app signed in and with the
 * order notices already seen, and enterAccount walks from the empty form to the verification code.
 * The tests prepare the market's account, logs or routes, press what is on screen, and check
 * texts, requests and mails. Where a text must be absent, settle often comes first, so that a late
 * sheet still has time to appear.
 */
import { act } from '@testing-library/react-native';
import { orderChanges } from '../../../components/orders/orderChanges';
import { nav } from '../../../core/navigation/navigation';
import { noop } from '../../../foundation/values';
import { storage } from '../../../platform/storage/storage';
import { links } from '../../../platform/web/links';
import { ORDER_NOTICES } from '../../../sandbox/seed/orderNotices';
import type { PlanName } from '../../../sandbox/seed/plans';
import { invoiceOf } from '../../../testing/invoiceOf';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

type App = Awaited<ReturnType<typeof openApp>>;

const openDetail = (plan: PlanName) =>
  openApp('detailTransaction', {
    signedIn: true,
    seen: ORDER_NOTICES,
    params: { transaction_id: invoiceOf(plan) },
  });

const HOUR = 3_600_000;

/** `closed` is how many hours ago the seller has put the notice away. */
async function openTab(bank?: object, closed = 1000) {
  // The app opens on another screen first, so the closing time and the account are in place before
  // the tab shows.
  const app = await openApp('help', { signedIn: true, seen: ORDER_NOTICES });
  // The default of 1000 hours lies far beyond the 12 after which a notice may return. A negative
  // number puts the closing time in the future.
  const closedAt = new Date(Date.now() - closed * HOUR).toISOString();
  await storage.set('lastNotificationCloseDate', closedAt);
  // Called without a bank, this leaves the seller with no account at all.
  app.market.account().bank = bank;
  await act(async () => nav.openTab('Transaksi'));
  await app.waitFor(/^VSO/);
  await settle(600);
  return app;
}

/** From the empty sheet to the code. */
async function enterAccount(app: App, beforeCode = noop) {
  await app.press(/^Bank, /);
  await app.press('Bank Cakrawala');
  await app.type('Nomor Rekening', '1234567890');
  await app.press('Cek');
  await app.press('Simpan');
  await app.type('Kata Sandi', 'Rahasia123');
  await app.press('Konfirmasi dan Simpan');
  await app.press('E-Mail');
  await app.waitFor('Masukkan Kode Verifikasi');
  // Read only once the code's sheet is there, when the newest message in the outbox is the one
  // with the code.
  const code = app.market.control.outbox().at(-1)?.token ?? '';
  // Lets a test change the market's answers for just what follows the code, while the steps before
  // it run undisturbed.
  beforeCode();
  // As messages write it.
  await app.type('Kode verifikasi', ` ${code.slice(0, 3)} ${code.slice(3)}`);
}

test('income that went astray leads to another account, by the password alone', async () => {
  const app = await openDetail('payoutFailed');
  await app.press('Ubah Rekening Disini.');
  await app.waitFor('Ubah Rekening');
  await enterAccount(app);
  await app.waitFor('Rekening Anda Berhasil Diubah!');
  // The new number is found under changes.new_data, beside the account and not in place of its own
  // fields.
  expect(app.market.account().bank?.changes?.new_data).toMatchObject({
    account_number: '1234567890',
  });
  const [check] = app.market.control.requests('/check-password');
  // By then the account has been filled in as well, but the password check may carry nothing
  // except the password.
  expect(Object.keys(check?.body ?? {})).toEqual(['password']);
});

// The first code in each row is the newest and alone decides the text. In the second row
// WRONG_BANK_ACCOUNT leads, so the seller is asked for another account although GENERAL_ERROR and
// PROCESSED follow.
test.each([
  [['PROCESSED', 'WRONG_BANK_ACCOUNT', 'PROCESSED'], 'Penarikan Dana Pendapatan Sedang Diproses'],
  [['WRONG_BANK_ACCOUNT', 'PROCESSED', 'GENERAL_ERROR', 'PROCESSED'], 'Ubah Rekening Disini.'],
  [['GENERAL_ERROR', 'PROCESSED', 'WRONG_BANK_ACCOUNT', 'PROCESSED'], 'Hubungi CS Disini.'],
])('of the payouts %j the newest counts', async (codes, text) => {
  const app = await openDetail('payoutRunning');
  // Also those that the seller's own history leaves out.
  app.market.order('payoutRunning').logs = codes.map((code) => ({
    status_id: 21,
    disbursement_status: { code },
  }));
  await app.press(text);
  // In the row that starts with WRONG_BANK_ACCOUNT this and the next check both expect false,
  // since its text leads to the account form instead.
  expect(app.sees('Penarikan Dana Pendapatan Sedang Diproses')).toBe(codes[0] === 'PROCESSED');
  expect(app.sees('Hubungi CS Melalui')).toBe(codes[0] === 'GENERAL_ERROR');
});

test('a payout that fails as its order is opened shows so', async () => {
  const app = await openDetail('payoutRunning');
  // The refusal comes after the detail was opened and nothing is pressed afterwards, so the new
  // text has to appear without the seller's doing.
  app.market.act.bankRefuses();
  await app.waitFor('Ubah Rekening Disini.');
});

test('a refused change says why, and the next one starts over', async () => {
  const app = await openDetail('payoutFailed');
  const save = { method: 'PUT', path: '/disbursement/bank-account' };
  app.market.control.route({ ...save, refuse: 'Rekening ditolak bank' });
  await app.press('Ubah Rekening Disini.');
  await enterAccount(app);
  await app.waitFor('Rekening ditolak bank');
  await app.press('Ubah Rekening Disini.');
  await app.waitFor('Ubah Rekening');
  // Neither the password sheet nor the bank chosen before may be left over from the refused
  // attempt.
  expect([app.sees('Verifikasi Kata Sandi'), app.sees('Bank Cakrawala')]).toEqual([false, false]);
});

test.each([
  ['detail', () => openDetail('payoutBroken'), 'Hubungi CS Disini.'],
  [
    'list',
    async () => {
      // The account is valid here, so the problem lies with the order and not with missing bank
      // details.
      const app = await openTab({ account_number: '1', is_valid: true });
      // Opening the tab again with a type and a status brings up the list in which the order can
      // be found.
      await act(async () => nav.openTab('Transaksi', { type: 3, _statusID: 2 }));
      return app;
    },
    'Hubungi CS',
  ],
])('customer service gets which order isn’t paid out, from the %s', async (_, open, button) => {
  // Stands in for the real mail call, so the test can read the subject without leaving the app.
  const mail = jest.spyOn(links, 'mail').mockResolvedValue(true);
  const app = await open();
  await app.press(button);
  await app.press('Email');
  const subject = `Gagal Disburse - [${app.market.order('payoutBroken').sales_order_number}]`;
  expect(mail).toHaveBeenLastCalledWith(expect.any(String), { subject });
});

test('a seller without an account adds one from the tab, and reads that it waits', async () => {
  const app = await openTab();
  await app.waitFor('Yah, Penarikan Pendapatan Tidak Bisa Diproses');
  await app.press('Tambahkan Rekening');
  await enterAccount(app);
  await app.waitFor('Rekening Berhasil Ditambahkan!');
  // The notice has to go as soon as the account is added, even though its verification is still to
  // come.
  expect(app.sees(/^Yah, /)).toBe(false);
  await app.press('Lihat Detail');
  await app.waitForRoute('bank');
});

test('an account that was wrong isn’t called so any more once it is changed', async () => {
  const app = await openTab({ account_number: '1', is_valid: false });
  await app.press('Ubah Rekening');
  await enterAccount(app);
  await app.waitFor('Rekening Anda Berhasil Diubah!');
  await act(async () => orderChanges.notify());
  await settle(1000);
  // The market still calls the account invalid, which shows that the notice stays away because of
  // the change just made and not because the account has become valid.
  expect(app.market.account().bank?.is_valid).toBe(false);
  expect(app.sees(/^Yah, /)).toBe(false);
});

test('neither a return to the orders nor a lost load brings the notice back', async () => {
  const app = await openTab();
  // Goes to another screen and back, waits for late sheets, and tells whether the notice is
  // showing.
  const leaveAndReturn = async () => {
    await act(async () => nav.navigate('term'));
    await act(async () => nav.goBack());
    await settle(600);
    return app.sees(/^Yah, /);
  };
  await app.press('Tambahkan Rekening');
  await settle(600);
  await app.press('Tutup');
  expect(await leaveAndReturn()).toBe(false);

  // After this the notice's button can be pressed again, which the second half needs: the account
  // is now really added.
  await act(async () => orderChanges.notify());
  await app.press('Tambahkan Rekening');
  const load = { method: 'GET', path: '/disbursement/bank-account' };
  // The dropped route is set only once the code is out. Earlier loads of the account work, and the
  // one lost is a load after the last step, whose failure must not look like a missing account.
  await enterAccount(app, () => app.market.control.route({ ...load, drop: true }));
  await app.waitFor('Rekening Berhasil Ditambahkan!');
  await app.press('Tutup');
  await settle(600);
  expect(app.sees(/^Yah, /)).toBe(false);
});

test('orders that wait for an account can be seen first', async () => {
  const app = await openTab();
  await app.press('Lihat Detail');
  await settle(600);
  const asked = app.market.control.requests('/seller/transaction/orders').map(({ query }) => query);
  // Looks for one matching request among all, because other lists may ask for orders too. Query
  // values are compared as strings.
  expect(asked).toContainEqual({ type: '3', status: '2', page: '1' });
});

// Eleven hours are too few and twelve are enough. With -12 the closing time lies twelve hours
// ahead, as after a clock was set back, and must not keep the notice hidden.
test.each([
  [11, false],
  [12, true],
  [-12, true],
])('a notice closed %s hours ago shows again: %s', async (hours, isShown) => {
  const app = await openTab({ account_number: '1', is_valid: false }, hours);
  if (!isShown) {
    expect(app.sees(/^Yah, Rekening Anda Salah/)).toBe(false);
    // With no notice on screen there is nothing to close, so the second half doesn't apply.
    return;
  }
  await app.waitFor(/^Yah, Rekening Anda Salah/);
  await app.press('Tutup');
  // Once put away again, the notice must stay away when the seller leaves the tab and returns,
  // however old the earlier closing time was.
  await act(async () => nav.openTab('Beranda'));
  await act(async () => nav.openTab('Transaksi'));
  await settle(600);
  expect(app.sees(/^Yah, Rekening Anda Salah/)).toBe(false);
});
