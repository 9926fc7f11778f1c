/*
 * Runs the account's thunks against a store and a market without any screen, and checks what they
 * leave in `editProfile`. `open` records the order of the triggers, which shows when a reload
 * starts relative to the save that asked for it.
 */
import { openStore } from '../../testing/openStore';
import { getSellerAccount, patchProfile, patchProfileReset } from './actions';

const FORM = [
  ['name', 'Sari Baru'],
  ['phone_number', '628123456789'],
] as const;

async function open() {
  const app = await openStore({ signedIn: true });
  const triggers: string[] = [];
  app.store.subscribe(() => {
    const { trigger } = app.state().editProfile;
    // The store also reports changes that leave the trigger alone, so a repeated value is skipped.
    if (trigger !== triggers.at(-1)) triggers.push(trigger);
  });
  return { ...app, triggers };
}

test('a save is told after the reload that it starts', async () => {
  const { dispatch, state, triggers } = await open();
  // The reload is answered within the pause that `patchProfile` makes, so its success comes before
  // that of the save.
  await dispatch(patchProfile(FORM, getSellerAccount));
  expect(triggers).toEqual([
    'PATCH_PROFILE',
    'GET_SELLER_ACCOUNT',
    'GET_SELLER_ACCOUNT_SUCCESS',
    'PATCH_PROFILE_SUCCESS',
  ]);
  expect(state().editProfile).toMatchObject({
    sellerData: { name: 'Sari Baru' },
    message: 'Profil berhasil diperbarui',
  });
  dispatch(patchProfileReset());
  expect(state().editProfile).toMatchObject({ trigger: '', sellerData: { name: 'Sari Baru' } });
});

// 202 is a success in HTTP terms, yet a refusal sent with it has to count as a failure just like
// 400.
test.each([202, 400])('a refusal with code %d keeps the account', async (code) => {
  const { market, dispatch, state, triggers } = await open();
  await dispatch(getSellerAccount());
  const { sellerData } = state().editProfile;
  for (const method of ['GET', 'PATCH']) {
    market.control.route({ method, path: '/seller/account', refuse: 'Ditolak', code });
  }
  await dispatch(getSellerAccount());
  expect(state().editProfile).toMatchObject({ sellerData, isError: true, message: 'Ditolak' });
  await dispatch(patchProfile(FORM, getSellerAccount));
  // No GET follows the failure: the reload starts after a successful save only.
  expect(triggers.slice(-2)).toEqual(['PATCH_PROFILE', 'PATCH_PROFILE_FAILURE']);
});
