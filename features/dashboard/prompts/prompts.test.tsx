/*
 * Runs the dashboard's prompts inside the whole app against the sandbox marketplace. The tests
 * prepare the marketplace's records and the device's storage, let the profile load again, and then
 * look at what Beranda shows or where the app has gone. Changes to the records reach the store
 * only with a later load, which is why reloads and visits follow them. Some tests alter shared
 * objects, the feature flags and appReview, and put them back at the end.
 */
import { act } from '@testing-library/react-native';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { nav } from '../../../core/navigation/navigation';
import { getProfile } from '../../../core/session/profile';
import { setModalSLAStatusNewUser } from '../../../core/session/signIn';
import { appReview } from '../../../platform/app/appReview';
import { storage } from '../../../platform/storage/storage';
import type { Marketplace } from '../../../sandbox/marketplace';
import type { Seller, UserData } from '../../../services/types/user';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';
import { getDocumentList } from '../../documents/actions';
import { DASHBOARD } from '../actionTypes';

type Setting = {
  user?: UserData;
  seller?: Seller;
  kept?: Record<string, string>;
  more?: (market: Marketplace) => void;
};

/** Beranda at its first show, with a seller that the marketplace knows like this. */
async function openBeranda({ user, seller, kept = {}, more }: Setting) {
  const app = await openApp('drawer', { signedIn: true });
  // The setup happens under Akun, and Beranda is opened only after getProfile has loaded it.
  await app.press('Akun');
  const account = app.market.account();
  Object.assign(account.user, user);
  Object.assign(account.user.seller ?? {}, seller);
  more?.(app.market);
  for (const [key, value] of Object.entries(kept)) await storage.set(key, value);
  await act(async () => app.store.dispatch(getProfile()));
  await app.press('Beranda');
  await settle(300);
  return app;
}

const flagged = ({ control }: Marketplace) => control.requests('/seller/profile/flagging');

test('a rejected seller sees it once, until the next rejection', async () => {
  const app = await openBeranda({ seller: { status: 4, reject_reason: 'Foto buram' } });
  await app.press('Nanti Saja');
  // This is the marketplace's own record: changing it below changes what the next getProfile
  // brings.
  const { seller } = app.market.account().user;
  const reload = () => act(async () => app.store.dispatch(getProfile()));
  await reload();
  await settle(300);
  expect(app.sees('Perbaiki Data')).toBe(false);

  // A reply with another status in between makes the next rejection news again; with 4 throughout,
  // it would stay silent.
  Object.assign(seller ?? {}, { status: 1 });
  await reload();
  Object.assign(seller ?? {}, { status: 4 });
  await reload();
  await app.press('Perbaiki Data');
  await app.waitForRoute('complete');
});

/** The seller comes back to Beranda, which loads again. */
async function visit() {
  // Leaving takes the focus away, which clears the closed verdict in StatusPrompt, so a message
  // that stays away afterwards is held back by the store.
  await act(async () => nav.navigate('help'));
  await act(async () => nav.goBack());
  await settle(500);
}

test('an approval shows once, and no other news brings it back', async () => {
  const app = await openBeranda({ seller: { status: 1 } });
  await visit();
  expect(app.sees('Pengajuan Dokumen Disetujui')).toBe(false);
  app.market.act.adminApprovesCompany();
  await visit();
  expect(app.sees('Pengajuan Dokumen Disetujui')).toBe(true);
  await app.press('Ke Dashboard');
  app.market.act.adminApprovesBankAccount();
  await visit();
  expect(app.sees('Pengajuan Dokumen Disetujui')).toBe(false);
});

test('prompts wait for each other', async () => {
  const app = await openBeranda({
    user: { seller_bank_verified: false },
    seller: { flagging: [] },
  });
  // Marks the session as new, which makes the order rule due while the bank notice is due as well.
  await act(async () => app.store.dispatch(setModalSLAStatusNewUser(true)));
  await app.waitFor('Perbarui Informasi Nomor Rekening');
  expect(app.sees('Batas waktu respon pesanan')).toBe(false);
  await app.press('Ubah Rekening');
  await app.waitForRoute('bank');
  await settle(300);
  // The bank notice is gone, yet the rule doesn't open over the bank form; it waits for the
  // return.
  expect(app.sees('Batas waktu respon pesanan')).toBe(false);

  await act(async () => nav.goBack());
  await app.waitFor('Batas waktu respon pesanan');
  await app.press('Tutup');
  await app.waitUntilGone('Batas waktu respon pesanan');
  expect(flagged(app.market).map(({ body }) => body)).toEqual([{ flagging: 'response_order' }]);
  expect(app.store.getState().login).toMatchObject({ isModalSLA: false, isModalSLANewUser: false });
});

test('the rule for answering orders follows the store rating dialog', async () => {
  const real = { ...appReview };
  // While the promise is pending the rating dialog counts as open; resolving it ends the dialog.
  const { promise, resolve } = Promise.withResolvers<void>();
  Object.assign(appReview, { isAvailable: async () => true, request: () => promise });
  const app = await openBeranda({ seller: { flagging: [] } });
  // Longer than the 3000 ms that useReview waits, so the rating has been asked for by now.
  await settle(3500);
  expect(app.sees('Batas waktu respon pesanan')).toBe(false);
  await act(async () => resolve());
  await app.waitFor('Batas waktu respon pesanan');
  Object.assign(appReview, real);
});

const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

// With nothing kept it asks at once; 11 hours is within the pause, 12 just reaches its end, and
// 'kemarin' parses to NaN, which passes no comparison.
test.each([
  [{}, true],
  [{ 'modal-closed-date': hoursAgo(11) }, false],
  [{ 'modal-closed-date': hoursAgo(12) }, true],
  [{ 'modal-closed-date': 'kemarin' }, false],
])('with %j kept the notice on the bank account shows: %p', async (kept, isShown) => {
  const user = { seller_bank_verified: false };
  const app = await openBeranda({ user, kept });
  expect(app.sees('Perbarui Informasi Nomor Rekening')).toBe(isShown);
});

/**
 * The date is in seconds, as the prompt keeps it: days times 86,400 back from now.
 */
const dismissed = (count: number, days: number) => ({
  'efaktur-flagging': JSON.stringify({ count, date: Date.now() / 1000 - days * 86_400 }),
});

test('an account that was changed is not asked for again while the admins look at it', async () => {
  const app = await openBeranda({
    user: { seller_bank_verified: false },
    // The profile still calls the account unverified, so it is the change found on the bank
    // account that keeps the notice away.
    more(market) {
      const new_data = { account_number: '1234567890' };
      Object.assign(market.account().bank ?? {}, { changes: { action: 'update', new_data } });
    },
  });
  await settle(1000);
  expect(app.sees('Perbarui Informasi Nomor Rekening')).toBe(false);
});

// The last column is the count kept at the end. Where the offer shows, accepting it adds one: none
// becomes 1, 2 becomes 3. Where it doesn't, the record is untouched.
test.each([
  [{}, true, 1],
  [dismissed(2, 8), true, 3],
  [dismissed(3, 30), false, 3],
  [dismissed(1, 1), false, 1],
])('with %j kept e-Faktur is offered: %p', async (kept, isShown, count) => {
  FEATURE_FLAG.EFAKTUR = true;
  const app = await openBeranda({
    kept,
    more: ({ control }) => {
      control.setRemoteConfig({ efaktur_user_whitelist: 'all' });
      // The refusal leaves the seller without a certificate, which the offer requires.
      control.route({ method: 'GET', path: '/seller/efaktur/sertel', refuse: 'Belum ada' });
    },
  });
  expect(app.sees('Buat E-Faktur Otomatis di Vorna')).toBe(isShown);
  if (isShown) {
    await app.press('Aktifkan E-Faktur');
    await app.waitForRoute('tax-invoice');
  }
  expect(JSON.parse((await storage.get('efaktur-flagging')) ?? '')).toMatchObject({ count });
  FEATURE_FLAG.EFAKTUR = false;
});

test('a seller whose tax number waits for the admins is left alone: the form has no way back', async () => {
  const app = await openBeranda({});
  await app.press('Akun');
  const { documents, user } = app.market.account();
  const document = documents.find(({ type }) => type === 'npwp_file');
  Object.assign(document?.data ?? {}, { approval_status: 1 });
  Object.assign(user.seller ?? {}, { npwp: '' });
  // Documents and profile load separately, so each of the two changes needs its own reload.
  await act(async () => app.store.dispatch(getDocumentList({}, 'init')));
  await act(async () => app.store.dispatch(getProfile()));
  await app.press('Beranda');
  await settle(300);
  expect(app.route()?.name).toBe('HomeStack');
});

test('a seller without a tax number is sent to its form, one without a company is not', async () => {
  const app = await openBeranda({ seller: { npwp: '' } });
  await app.waitForRoute('documentForm');
  expect(app.route()?.params).toMatchObject({ document_type: 'npwp_file', npwpNotValid: true });

  // After a reported success the return stays on the page, though the marketplace's number is
  // still empty.
  await act(async () => app.store.dispatch(DASHBOARD.UPDATE_NPWP_SUCCESS()));
  await act(async () => nav.goBack());
  await settle(300);
  expect(app.route()?.name).toBe('HomeStack');

  delete app.market.account().user.seller;
  // Undoes the reported success, so that it is the missing seller that keeps the form away.
  await act(async () => app.store.dispatch(DASHBOARD.RESET_UPDATE_NPWP()));
  await act(async () => app.store.dispatch(getProfile()));
  await settle(300);
  expect(app.route()?.name).toBe('HomeStack');
});
