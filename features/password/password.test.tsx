/*
 * Drives the screens for changing a password and deleting an account through the whole app against
 * a simulated marketplace. The tests type and press as a seller would, then look at the messages,
 * the route and the marketplace's own accounts or requests. `openChange` and `openDelete` bring
 * the app to the starting point.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { openApp } from '../../testing/openApp';
import { getSellerAccount } from '../account/actions';

const OLD = 'Kata Sandi Lama';
const NEW = 'Kata Sandi Baru';
const AGAIN = 'Ulangi Kata Sandi Baru';
const PATH = '/seller/account/reset_password';
const WEAK =
  'Password harus memiliki minimal 8 karakter dengan menggunakan huruf besar, huruf kecil, dan angka.';
const DIFFERENT = 'Kata sandi baru dan ulangi kata sandi harus sama';
/**
 * A function, so that each assertion looks the button up in the current screen.
 */
const save = () => screen.getByRole('button', { name: 'Simpan' });

async function openChange(password = 'Rahasia123') {
  const app = await openApp('companySetting', { signedIn: true });
  // Set before the change screen opens, because that screen loads the account on arrival and
  // learns from it whether there is a password.
  app.market.account().password = password;
  await app.open('changePassword');
  await app.waitUntilGone('Memuat');
  return app;
}

test('an accepted password ends the session; nothing else closes the message', async () => {
  const app = await openChange();
  await app.type(OLD, 'Rahasia123');
  await app.type(NEW, 'Baru12345');
  // The old and the new password are in, but the required repetition is still empty.
  expect(save()).toBeDisabled();
  await app.type(AGAIN, 'Baru12345');
  await app.press('Simpan');
  await app.waitFor('Kata Sandi Berhasil Diubah');
  expect(app.market.account().password).toBe('Baru12345');
  // Empties the log, so the last assertion sees just what the sign-in button causes: no request to
  // '/auth'.
  app.market.control.clearRequests();
  await app.press('Login Kembali');
  await app.waitForRoute('register');
  expect(app.market.control.requests('/auth')).toEqual([]);
});

test.each([400, 422])('a refusal with code %d is told and keeps what was typed', async (code) => {
  const app = await openChange();
  // The route refuses whatever arrives, so it doesn't matter that the old password typed below
  // isn't the account's.
  app.market.control.route({ method: 'PUT', path: PATH, refuse: 'Kata sandi lama salah', code });
  for (const field of [OLD, NEW, AGAIN]) await app.type(field, 'Baru12345');
  await app.press('Simpan');
  await app.waitFor('Kata sandi lama salah');
  expect(app.sees('Kata Sandi Berhasil Diubah')).toBe(false);
  expect(screen.getByLabelText(NEW)).toHaveProp('value', 'Baru12345');
  expect(save()).toBeEnabled();
});

test('who has left while the password changes reads there that it is another one now', async () => {
  const app = await openChange();
  // The delay of 500 ms leaves time to go back while the request is still under way.
  app.market.control.route({ method: 'PUT', path: PATH, delayMs: 500, drop: 'after' });
  await app.type(OLD, 'Rahasia123');
  for (const field of [NEW, AGAIN]) await app.type(field, 'Baru12345');
  await app.press('Simpan');
  await act(async () => nav.goBack());
  await app.waitFor('Kata sandi baru sudah tersimpan.');
});

test('an account without a password gets its first one', async () => {
  const app = await openChange('');
  expect(screen.getByLabelText(OLD)).toHaveProp('editable', false);
  // With no old password the button is enabled even on an empty form, and the press runs the
  // validation that names both missing fields.
  await app.press('Simpan');
  await app.waitFor('Kata sandi baru wajib diisi');
  await app.waitFor('Ulangi kata sandi wajib diisi');
  for (const field of [NEW, AGAIN]) await app.type(field, 'Baru12345');
  await app.press('Simpan');
  await app.waitFor('Kata Sandi Berhasil Diubah');
  expect(app.market.account().password).toBe('Baru12345');
});

// Each text breaks one rule: 'Pendek1' has 7 characters, the next three lack a capital, a small
// letter or a digit, and 'Ada Spasi1' has a space. 'Baru1234' is strong enough with its 8
// characters, but differs from the 'Baru12345' typed first.
test.each([
  [OLD, 'Pendek1', 'Kata Sandi minimal 8 karakter'],
  [NEW, 'tanpabesar1', WEAK],
  [NEW, 'TANPAKECIL1', WEAK],
  [NEW, 'TanpaAngka', WEAK],
  [NEW, 'Ada Spasi1', 'Kata sandi tidak boleh mengandung spasi'],
  [AGAIN, 'Baru1234', DIFFERENT],
])('%s "%s": %s', async (field, text, message) => {
  const app = await openChange();
  await app.type(NEW, 'Baru12345');
  await app.type(field, text);
  await app.waitFor(message);
  expect(save()).toBeDisabled();
});

test('the new password may be corrected after its repetition', async () => {
  const app = await openChange();
  await app.type(OLD, 'Rahasia123');
  await app.type(NEW, 'Baru1234');
  await app.type(AGAIN, 'Baru12345');
  expect(app.sees(DIFFERENT)).toBe(true);
  // The repetition isn't touched again; `enterPassword` has to repeat its check for the message to
  // go.
  await app.type(NEW, 'Baru12345');
  expect(app.sees(DIFFERENT)).toBe(false);
  await app.press('Simpan');
  await app.waitFor('Kata Sandi Berhasil Diubah');
});

const openDelete = () => openApp('account-delete', { signedIn: true });

test('a refused deletion leaves the seller signed in; an accepted one signs out', async () => {
  const app = await openDelete();
  // Runs twice in the same screen, so the second call replaces the passwords of the refused
  // attempt.
  const remove = async (password: string) => {
    await app.type('Kata Sandi', password);
    await app.type('Konfirmasi Kata Sandi', password);
    await app.press('Konfirmasi');
    await app.press('Ya');
  };
  await remove('SalahSekali1');
  await app.waitFor('Kata sandi salah');
  expect(app.route()?.name).toBe('account-delete');
  await remove('Rahasia123');
  await app.waitForRoute('register');
  // The route alone would just show a sign-out; this shows that the marketplace has dropped the
  // account.
  expect(app.market.state.accounts.map(({ user }) => user.email)).not.toContain(
    'budi@majujaya.example',
  );
});

test('who has no password is led to where he sets one', async () => {
  const app = await openApp('help', { signedIn: true });
  app.market.account().password = '';
  // Loads the account again after its password was emptied, so the store knows of it before the
  // deletion screen opens.
  await act(async () => app.store.dispatch(getSellerAccount()));
  await app.open('account-delete');
  // Both fields are empty, yet the button works, because a missing password lifts its other
  // conditions.
  await app.press('Konfirmasi');
  await app.press('Atur Kata Sandi');
  await app.waitForRoute('changePassword');
});

test('the deletion asks for the password twice', async () => {
  const app = await openDelete();
  await app.type('Kata Sandi', 'Pendek1');
  await app.waitFor('Kata Sandi terlalu pendek');
  await app.type('Kata Sandi', 'Rahasia123');
  await app.type('Konfirmasi Kata Sandi', 'Rahasia12');
  await app.waitFor('Kata sandi dan konfirmasi kata sandi harus sama');
  expect(screen.getByRole('button', { name: 'Konfirmasi' })).toBeDisabled();
  // Now the password matches the repetition typed earlier, so the button opens the dialog without
  // that field being entered again.
  await app.type('Kata Sandi', 'Rahasia12');
  await app.press('Konfirmasi');
  await app.press('Nanti Saja');
  await app.waitUntilGone('Konfirmasi Hapus Akun');
  // Declining in the dialog must not send anything.
  expect(app.market.control.requests('/seller/delete-account')).toEqual([]);
});
