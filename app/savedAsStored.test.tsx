/*
 * Opens forms on records that the marketplace already holds, saves them without touching a field
 * and compares the account before and after. A difference means that a form loses or rewrites
 * something on its way from the record to the request.
 */
import { act } from '@testing-library/react-native';
import { nav } from '../core/navigation/navigation';
import { getProfile } from '../core/session/profile';
import type { Account } from '../sandbox/marketplace';
import { openApp } from '../testing/openApp';

type Open = (account: Account) => void;

/** Forms that take a stored record as it stands. Products have a test of their own; others refuse. */
const FORMS: [name: string, open: Open, buttons: string[], saved: string | RegExp][] = [
  [
    'a job',
    ({
      registers: {
        work_experiences: [item],
      },
    }) => nav.navigate('formJobExp', { action: 'edit', item }),
    ['Simpan'],
    'Pengalaman pekerjaan telah diubah.',
  ],
  [
    'a machine',
    ({
      registers: {
        machine_equipments: [item],
      },
    }) => nav.navigate('formTools', { action: 'edit', item }),
    ['Simpan'],
    'Mesin & peralatan telah diubah.',
  ],
  ['the account', () => nav.navigate('editProfile'), ['Simpan'], 'Profile berhasil dirubah'],
  ['the shipping', () => nav.navigate('shipment'), ['Simpan'], 'Pengiriman telah disimpan.'],
  [
    'a company that was sent back',
    () => nav.navigate('complete'),
    ['Tidak', 'Selanjutnya', 'Kirim'],
    /^Data Toko.Perusahaan\s+Akan Diverifikasi/,
  ],
];

test.each(FORMS)('%s that is saved unchanged stays as it is', async (_, open, buttons, saved) => {
  const app = await openApp('about', { signedIn: true });
  const account = app.market.account();
  const { seller } = account.user;
  // Changed on the marketplace's side, behind the app's back. The profile is therefore fetched
  // again before a form opens, or the form would start from the old seller.
  seller?.flagging.push('info_active_self_courier', 'info_radius_self_courier');
  Object.assign(seller ?? {}, { status: 8 });
  await act(async () => app.store.dispatch(getProfile()));
  const kept = () => {
    const { user, registers, shipping } = account;
    // The seller's status is set to the same value in both copies, so a save may change it without
    // failing the test. The clone is needed because the account is changed in place: without it
    // `before` would change along with it.
    return structuredClone({ ...user, seller: { ...user.seller, status: 1 }, registers, shipping });
  };
  const before = kept();
  await act(async () => open(account));
  for (const button of buttons) await app.press(button);
  await app.waitFor(saved);
  expect(kept()).toEqual(before);
});
