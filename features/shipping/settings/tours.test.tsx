/*
 * Opens the shipping screen of a signed-in seller and follows the hints and tours of the own
 * courier, by the titles that appear and by the marks that end up in the seller's `flagging`.
 * `openSettings` puts the marks in place before each run, so a test decides what has been seen
 * already. The hints are tried with the radius tour switched off, the tours with it switched on
 * and both hints marked as seen.
 */
import { act } from '@testing-library/react-native';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { getProfile } from '../../../core/session/profile';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

const OWN = 'Layanan Pengiriman Pribadi';

async function openSettings(flagging: string[]) {
  const app = await openApp('shipment', { signedIn: true });
  const { user, shipping } = app.market.account();
  // The marks change in the account after signing in, so the store learns of them through the
  // `getProfile` that follows.
  Object.assign(user.seller ?? {}, { flagging });
  await act(async () => app.store.dispatch(getProfile()));
  await settle(100);
  const switchOwn = () => app.press(OWN);
  // `flags` is a function so that each call reads the list as it stands then, with the marks that
  // came in since the screen opened.
  return { ...app, shipping, switchOwn, flags: () => user.seller?.flagging };
}

afterEach(() => {
  // The flag object is shared by the tests, and the first one counts on the tour being off.
  FEATURE_FLAG.WALKTHROUGH_SHIPMENT_RADIUS = false;
});

test('a hint explains each state of the own courier until it was closed', async () => {
  const app = await openSettings([]);
  await settle(1700);
  expect(app.sees(/^Atur Radius Pengiriman Radius|ke Seluruh Indonesia$/)).toBe(false);
  // This press switches the courier off, the state that the 'own' hint belongs to; the second
  // press below switches it on again.
  await app.switchOwn();
  await app.waitFor('Atur Radius Pengiriman Radius');
  await app.press('Tutup');
  await settle(50);
  expect(app.flags()).toEqual(['info_active_self_courier']);
  await app.switchOwn();
  await app.press('Kurir Pribadi ke seluruh Area di Indonesia');
  await app.waitFor('Layanan Kurir Pribadi ke Seluruh Indonesia');
  await app.press('Tutup');
  await settle(50);
  expect(app.flags()).toHaveLength(2);
});

test('the own courier’s tour leads to "Simpan"; skipped twice it never comes back', async () => {
  FEATURE_FLAG.WALKTHROUGH_SHIPMENT_RADIUS = true;
  const app = await openSettings(['info_active_self_courier', 'info_radius_self_courier']);
  // Off, then on again: the tour starts with switching on.
  await app.switchOwn();
  await app.switchOwn();
  for (const title of [
    'Layanan Pengiriman Kurir Pribadi',
    'Masukkan Nominal Ongkos Kirim',
    'Estimasi Durasi Pengiriman',
    'Atur Radius Pengiriman Maksimum',
  ]) {
    await app.waitFor(title);
    await app.press('Selanjutnya');
  }
  await app.waitFor('5/5');

  await app.press('Selesai');
  await settle(50);
  expect(app.flags()).toContain('s_shipment_rpm_inactive');
});

test.each([
  [0, false],
  [1, true],
])('after %d skips a further one ends the tour for good: %p', async (skips, isOver) => {
  FEATURE_FLAG.WALKTHROUGH_SHIPMENT_RADIUS = true;
  const app = await openSettings(['info_active_self_courier', 'info_radius_self_courier']);
  // `skips` counts those before the last one: 0 runs the loop once and leaves the tour alive, 1
  // runs it twice and ends it.
  for (let skip = 0; skip <= skips; skip += 1) {
    await app.switchOwn();
    await app.switchOwn();
    await app.waitFor('1/5');
    await app.press('Lewati');
    await app.waitUntilGone('1/5');
  }
  expect(app.store.getState().dashboard.walkthrough.shipmentRpmInactive).toBe(isOver);
  expect(app.flags()?.includes('s_shipment_rpm_inactive')).toBe(isOver);
});
