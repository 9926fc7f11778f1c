/*
 * Checks who is sent to complete the company's data, what the account page asks of the market, and
 * what signing out leaves behind. The first part calls `mustComplete` directly; the others open
 * the app and press its entries. Notice marks are written to the device's storage before the app
 * starts and read back after the session has ended.
 */
import { storage } from '../../platform/storage/storage';
import type { Seller } from '../../services/types/user';
import { openApp } from '../../testing/openApp';
import { mustComplete } from './menu';

// Status 3 is the approved one, where `complete` decides. 4 and 8 send the seller on even with
// complete data, and so does a draft of status 8 beside an approved seller.
test.each<[Seller | undefined, number | null, boolean]>([
  [{ status: 3, complete: true }, null, false],
  [{ status: 3, complete: false }, null, true],
  [{ status: 3 }, null, true],
  [{ status: 1 }, null, false],
  [{ status: 5 }, null, false],
  [{ status: 4, complete: true }, null, true],
  [{ status: 8, complete: true }, null, true],
  [{ status: 3, complete: true }, 8, true],
  [undefined, null, false],
])(
  'a seller %j with a draft of status %j is sent to complete the data: %j',
  (seller, draft, is) => {
    expect(mustComplete(seller, draft)).toBe(is);
  },
);

test('the tab shows the account, leads on and loads the account again on return', async () => {
  // Starts on another tab, so that pressing "Akun" is a first arrival and brings both requests.
  const app = await openApp('drawer', { signedIn: true, params: { screen: 'Chat' } });
  await app.waitForRoute('InboxStack');
  const { control } = app.market;
  const asked = () =>
    control
      .requests()
      .map(({ path }) => path)
      .filter((path) => path.startsWith('/seller/'));
  control.clearRequests();
  await app.press('Akun');
  await app.waitFor('budi@majujaya.example');
  expect(asked()).toEqual(['/seller/account', '/seller/shipment/pickup-shipment']);
  control.clearRequests();
  await app.press('Pengaturan Perusahaan');
  await app.waitForRoute('companySetting');
  // Opening the settings asks for nothing, so the account request after "Kembali" stems from the
  // return.
  expect(asked()).toEqual([]);
  await app.press('Kembali');
  await app.waitFor('Ubah Akun');
  expect(asked()).toContain('/seller/account');
});

test.each([
  { line: 'good', left: [] },
  { line: 'cut off', left: ['efaktur-flagging', 'read-has-postpaid'] },
])('the seller signs out with the line $line', async ({ line, left }) => {
  await storage.set('read-has-postpaid', '1');
  await storage.set('efaktur-flagging', '1');
  const app = await openApp('profile', { signedIn: true });
  const { control } = app.market;
  // The dropped request makes unregistering fail, which skips the removal of the marks; the seller
  // must be signed out regardless.
  if (line === 'cut off') control.route({ method: 'DELETE', path: '/global/device', drop: true });
  await app.press('Keluar');
  await app.waitFor('Konfirmasi Keluar');
  await app.press('Ya');
  await app.waitForRoute('register');
  expect(app.store.getState().login.authToken).toBeFalsy();
  expect(
    control.requests('/global/device').filter(({ method }) => method === 'DELETE'),
  ).toHaveLength(1);
  // Gives the key where a value is still stored and something falsy where not, in the order of the
  // keys, which `left` follows.
  const kept = await Promise.all(
    ['efaktur-flagging', 'read-has-postpaid'].map(async (key) => (await storage.get(key)) && key),
  );
  expect(kept.filter(Boolean)).toEqual(left);
});
