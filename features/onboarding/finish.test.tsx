/*
 * Tests how data completion ends, using the whole app with its real navigation and store. A helper
 * plays the wizard's last act, and the tests then follow the ways out of the finish screen. The
 * last test takes the failure path from the loading screen.
 */
import { act, waitFor } from '@testing-library/react-native';
import { nav, navigationRef } from '../../core/navigation/navigation';
import { openApp } from '../../testing/openApp';
import { COMPLETE } from '../completion/actionTypes';

/** The wizard hands over as it does when the marketplace has taken the data. */
async function handIn() {
  // The gate is placed below the wizard because it is what going back from the finish screen would
  // reach.
  const app = await openApp('complete', { signedIn: true, seed: 'new', from: 'gate' });
  await app.waitFor('Lengkapi Data Perusahaan');
  // Success and navigation happen in one act, so the wizard closes and clears its flags while the
  // loading screen opens.
  await act(async () => {
    app.store.dispatch(COMPLETE.success({ meta: { success: true } }));
    nav.replace('loading-submit');
  });
  await app.waitForRoute('finishComplete');
  return app;
}

// The flag is already false at the end, which shows that the loading screen acted on the value of
// its first render.
test('the wizard ends on the finish screen, though it clears its flags as it leaves', async () => {
  const app = await handIn();
  expect(app.screens()).toEqual(['gate', 'finishComplete']);
  expect(app.store.getState().complete.isSuccessComplete).toBe(false);
  // The marketplace knows the company by now, and the product form loads the profile.
  app.market.account().user.seller = {
    _id: 'seller-new',
    name: 'Toko Baru',
    status: 1,
    flagging: [],
  };
  await app.press('Tambah Produk');
  expect(app.screens()).toEqual(['drawer', 'addProduct']);
  expect(app.store.getState().core.statComplete).toBe(true);
});

// The gate is reached with the seller already completed, so it passes on to the drawer.
test('going back from the finish screen does not ask for the data again', async () => {
  const app = await handIn();
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(app.screens()).toEqual(['drawer']));
});

// The loading screen shows the message and goes back, here to help, the screen opened below it.
test('a failed completion is shown on the screen before', async () => {
  const app = await openApp('loading-submit', { signedIn: true, seed: 'new', from: 'help' });
  expect(app.route()?.name).toBe('loading-submit');
  await act(async () => {
    app.store.dispatch(COMPLETE.failure('NPWP sudah terdaftar'));
  });
  await app.waitForRoute('help');
  await waitFor(() => expect(app.sees('NPWP sudah terdaftar')).toBe(true));
});
