/*
 * Opens the whole app on a sandbox market and checks the Beranda tab: what renders again, which
 * alerts show, and how refresh, remote settings, banners and broken data behave. Tests mostly
 * change the sandbox account in place and then make the app load again, by a dispatch, a press or
 * a pull, since the store does not see the change before that.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { getProfile } from '../../core/session/profile';
import { links } from '../../platform/web/links';
import type { Seller } from '../../services/types/user';
import { openApp } from '../../testing/openApp';
import { rerendersOf } from '../../testing/rerenders';
import { settle } from '../../testing/time';
import { getTransactionSummary } from '../orders/actions';
import { DASHBOARD } from './actionTypes';

/** Beranda with everything loaded. */
async function openHome() {
  const app = await openApp('drawer', { signedIn: true });
  await app.waitFor('87');
  await app.waitFor('VSO-0016');
  await app.waitFor('Info Penting');
  // Lets late renders finish, so that they are not counted as caused by what a test does next.
  await settle(100);
  return app;
}

/**
 * Components that must stay untouched when only the badge changes. They are compared by name, so
 * after a rename the old entry would match nothing and guard nothing.
 */
const PAGE = [
  'BottomTabNavigator',
  'HomeHeader',
  'Home',
  'HomeScroll',
  'Menu',
  'RatingSeller',
  'Bills',
];

/**
 * The whole label, such as "Transaksi, 3". The pattern demands a number, so the lookup throws
 * while the tab shows none.
 */
const badge = () => screen.getByRole('tab', { name: /^Transaksi, \d+$/ }).props.accessibilityLabel;

test('a new order renders only the badge that counts it', async () => {
  const app = await openHome();
  const { orders } = app.market.account();
  const before = badge();
  // Repeats the first order, which raises the count by one without making up new data. With an
  // empty list nothing would be added and the badge check would fail.
  orders.push(...orders.slice(0, 1));
  const rerendered = await rerendersOf(() => app.store.dispatch(getTransactionSummary()));
  expect(badge()).not.toBe(before);
  expect(rerendered).toContain('TabIcon');
  expect(rerendered.filter((name) => PAGE.includes(name))).toEqual([]);
  // A ceiling rather than an exact count, so small changes inside the badge do not break the test.
  expect(rerendered.length).toBeLessThan(60);

  // The same count finds its components, so that the empty list above means something.
  const all = await rerendersOf(() => nav.openTab('Akun'));
  expect(all).toContain('BottomTabView');
  await settle(50); // The navigation kit puts the left tab away a little later.
});

/**
 * `Object.entries` keeps this order, so the rows below must list their expected alerts in the same
 * order.
 */
const ALERTS = {
  suspended: 'Akun Perusahaan Anda Telah Disuspend',
  rejected: 'Lengkapi data/perbaiki data',
  inReview: 'Pengajuan Dokumen Sedang Dalam Proses Verifikasi',
  phone: 'Nomor Handphone Anda Kosong',
  incomplete: 'Lengkapi Data Perusahaan',
  bank: 'Tambah Nomor Rekening Bank Terlebih Dahulu',
};

// A phone number of null brings the alert and an undefined one does not, as the first row shows
// against the third and fourth. Those two also show that alerts add up instead of replacing each
// other.
test.each<[Seller, string | null | undefined, (keyof typeof ALERTS)[]]>([
  [{ status: 3 }, undefined, []],
  [{ status: 5 }, '62812', ['suspended']],
  [{ status: 4, reject_reason: 'Buram' }, null, ['rejected', 'phone']],
  [{ status: 1 }, null, ['inReview', 'phone']],
  [{ status: 8 }, '62812', ['incomplete']],
])('a seller with %j and the phone number %p sees the alerts %j', async (seller, phone, alerts) => {
  const app = await openApp('drawer', { signedIn: true });
  const { user } = app.market.account();
  Object.assign(user.seller ?? {}, seller);
  Object.assign(user.profile, { phone_number: phone });
  // Loads the changed account into the store; `act` makes sure that the alerts are rendered before
  // they are looked for.
  await act(async () => app.store.dispatch(getProfile()));
  const seen = Object.entries(ALERTS).filter(([, text]) => app.sees(text));
  expect(seen.map(([name]) => name)).toEqual(alerts);
});

// Null and a missing field both count as no account, and a bare `true` is enough for one, because
// the alert only asks whether the value is truthy.
test.each([
  [null, true],
  [undefined, true],
  [true, false],
])('with %p for a payout account the seller is asked for one: %p', async (account, isAsked) => {
  const app = await openApp('drawer', { signedIn: true });
  Object.assign(app.market.account().user, { seller_bank_account: account });
  await act(async () => app.store.dispatch(getProfile()));
  expect(app.sees(ALERTS.bank)).toBe(isAsked);
});

test('pulled down, Beranda loads new orders, too, and the pictures that had failed', async () => {
  const app = await openHome();
  const { orders } = app.market.account();
  const before = badge();
  orders.push(...orders.slice(0, 1));
  const [picture] = screen.getByLabelText('Banner 1').queryAll(({ props }) => props.onError);
  const address = picture?.props.source;
  // Calls the handler by hand, as no real picture is loaded here. The source must then differ from
  // the address that failed.
  await act(async () => picture?.props.onError());
  expect(picture?.props.source).not.toEqual(address);

  const [page] = screen.container?.queryAll(({ props }) => props.refreshControl) ?? [];
  // Stands in for the pull: the page is found by its refresh control, whose handler is called
  // directly.
  await act(async () => page?.props.refreshControl.props.onRefresh());
  await settle(500);
  expect(badge()).not.toBe(before);
  expect(picture?.props.source).toEqual(address);
});

// The setting is either the word "all" or a JSON list in a string. An entry can match the seller
// by the id or by the e-mail address, and it need not come first.
test.each([
  ['all', true],
  ['["seller-majujaya"]', true],
  ['["lain@toko.example","budi@majujaya.example"]', true],
  ['["seller-lain"]', false],
  ['', false],
])('with the remote list %j the seller has an income balance: %p', async (list, hasBalance) => {
  const app = await openApp('drawer', { signedIn: true });
  app.market.control.setRemoteConfig({ is_whitelist_fund_disburs: list });
  // The list changes after the app has opened, so the test leaves Beranda and comes back for it to
  // take effect.
  await app.press('Akun');
  await app.press('Beranda');
  await app.waitFor('87');
  await settle(50);
  expect(app.sees('Pencairan Dana')).toBe(hasBalance);
  // The first digit must not be zero, so an empty balance would not pass for a loaded one.
  expect(app.sees(/^Rp\. [1-9]/)).toBe(hasBalance);
});

test('banners open the fees in the app and other pages outside', async () => {
  // Replaced so that no page is really opened and the calls can be counted.
  const open = jest.spyOn(links, 'open').mockResolvedValue(true);
  const app = await openHome();
  expect(screen.getAllByLabelText(/^Banner/)).toHaveLength(2);
  await app.press('Banner 1');
  expect(open).toHaveBeenCalledWith('https://seller.umkm.example/pusat-edukasi');
  await app.press('Banner 2');
  await app.waitForRoute('managementFee');
  // Still one call: the second banner led to the app's own screen and did not open a web page as
  // well.
  expect(open).toHaveBeenCalledTimes(1);
});

test('an odd field takes only its own section away, and "Coba Lagi" loads that again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const app = await openHome();
  const { user } = app.market.account();
  const name = user.seller?.name ?? '';
  // React cannot render a plain object as text, so the section that shows the name fails.
  Object.assign(user.seller ?? {}, { name: { text: name } });
  await act(async () => app.store.dispatch(getProfile()));
  // `JSON.parse` returns `any`, which lets a string stand where the type wants a list of
  // documents.
  const document = { data: JSON.parse('{"progress":10,"documents":"none"}') };
  await act(async () => app.store.dispatch(DASHBOARD.GET_CHECK_DOCUMENT.success(document)));
  // One failure for the name and one for the documents, while the menu's heading stays in view.
  expect(screen.getAllByText('Bagian ini gagal ditampilkan.')).toHaveLength(2);
  expect(app.sees('Manajemen Toko')).toBe(true);

  // Only the name has to be put right, as the bad documents were put into the store and not into
  // the sandbox. A single press must then bring both sections back.
  Object.assign(user.seller ?? {}, { name });
  await app.press('Coba Lagi');
  await app.waitFor(name);
  await app.waitFor(/^Segera Lengkapi Data Anda!/);
  expect(app.sees('Coba Lagi')).toBe(false);
});
