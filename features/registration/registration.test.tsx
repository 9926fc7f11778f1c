/*
 * Drives registration and activation through the app as a seller would: openApp starts on a route,
 * the tests type, press and wait, and app.market stands in for the server. Its control records
 * requests, holds the sent mails and can lose or refuse an answer. A route with times: 1 is used
 * up by one request, while one without it stays in force, and several tests rest on that
 * difference. The table at the top needs no app and checks the field rules alone.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { changeField } from '../../foundation/form/fieldRule';
import { browserGoogle, google } from '../../platform/web/google';
import { openApp } from '../../testing/openApp';
import { FIELDS } from './fields';

/**
 * Matches by a part of the message, so the words after it may change without breaking the rows.
 */
const FORMAT = expect.stringContaining('Format email tidak sesuai');

test.each<[keyof typeof FIELDS, string, string]>([
  ['name', '', 'Nama wajib diisi'],
  ['name', '  ', 'Nama wajib diisi'],
  ['name', ' B ', 'Nama minimal 2 karakter'],
  ['name', 'a'.repeat(51), 'Nama maksimal 50 karakter'],
  ['name', 'Budi 2', 'Nama hanya boleh di input menggunakan huruf dan spasi'],
  ['name', 'Budi Santoso ', ''],
  ['email', '', 'Email wajib diisi'],
  ['email', 'budi@toko', FORMAT],
  ['email', `${'a'.repeat(50)}@toko.example`, 'Email maksimal 60 karakter'],
  ['email', 'budi@toko.example', ''],
  ['phone', '', 'No Handphone wajib diisi'],
  ['phone', '8123456', 'No Handphone minimal 8 digit'],
  ['phone', '9123456789', 'No Handphone tidak sesuai'],
  ['phone', '81234567', ''],
])('a registration with the %s "%s" says "%s"', (key, text, message) => {
  expect(changeField(FIELDS, key, text)[key].message).toEqual(message);
});

test('the form says what is missing only once it is sent', async () => {
  const app = await openApp('register', { params: { referral: 'TEMANUMKM' } });
  await app.press('Saya sudah membaca dan menyetujui');
  expect(app.sees('Nama wajib diisi')).toBe(false);
  await app.press('Daftar');
  expect(app.sees('Nama wajib diisi')).toBe(true);
  // The messages alone wouldn't prove that the form was held back, so the recorded requests are
  // checked too.
  expect(app.market.control.requests('/register')).toEqual([]);

  await app.type('Nama Lengkap Pemilik Perusahaan', 'Siti Aminah');
  await app.type('Alamat Email', 'siti@aminah.example');
  // Entered with country code, spaces and dashes on purpose: the field has to reduce it to
  // 8123456789, because submit puts 62 in front again. The number expected below therefore has the
  // code once, not twice.
  await app.type('No Handphone', '+62 812-345-6789');
  await app.press('Daftar');
  await app.waitFor('Konfirmasi Email');
  const [sent] = app.market.control.requests('/register');
  expect(sent?.body).toMatchObject({ phone_number: '628123456789', referal: 'TEMANUMKM' });
});

test('a wrong Google account leads to another one, or back to the form and what was entered', async () => {
  jest.replaceProperty(google, 'isOffered', true);
  const app = await openApp('register');
  await app.type('Alamat Email', 'siti@aminah.example');
  // The second round chooses an account while another is already chosen. The typed e-mail is
  // remembered only when no account was there before; otherwise the emptied field would overwrite
  // it and the check after the loop would fail.
  for (const name of ['Rina', 'Budi']) {
    browserGoogle.account = { idToken: name, email: `${name}@toko.example`, name };
    await app.press('Daftar dengan Google');
    await app.waitFor(`Halo ${name} Anda mendaftar sebagai ${name}@toko.example`);
  }
  await app.press('Daftar tanpa akun Google');
  expect(screen.getByDisplayValue('siti@aminah.example')).toBeOnTheScreen();
  await app.press('Saya sudah membaca dan menyetujui');
  await app.press('Daftar');
  // No name was typed before Google was chosen, so the name must be required again once the
  // account is gone.
  expect(app.sees('Nama wajib diisi')).toBe(true);
});

test('a Google registration says why the sign-in after it failed', async () => {
  jest.replaceProperty(google, 'isOffered', true);
  browserGoogle.account = { idToken: 'a@toko.example', email: 'a@toko.example', name: 'Ani' };
  const app = await openApp('register');
  await app.press('Daftar dengan Google');
  await app.type('No Handphone', '8123456789');
  await app.press('Saya sudah membaca dan menyetujui');
  await app.press('Lanjutkan');
  // Set only now, so that the registration itself gets through and the sign-in is what loses its
  // connection.
  app.market.control.route({ method: 'POST', path: '/*', drop: true });
  await app.press('Lengkapi Data');
  await app.waitFor(/Koneksi Anda terputus/);
});

test('a registration whose answer got lost leads to its e-mail, also after another try', async () => {
  const app = await openApp('register');
  // The request arrives and only its answer is lost, so the app can't know whether the seller is
  // registered. The single use leaves the next try to the route set further down.
  app.market.control.route({ method: 'POST', path: '/register', drop: 'after', times: 1 });
  await app.type('Nama Lengkap Pemilik Perusahaan', 'Siti Aminah');
  await app.type('Alamat Email', 'siti@aminah.example');
  await app.type('No Handphone', '8123456789');
  await app.press('Saya sudah membaca dan menyetujui');
  await app.press('Daftar');
  await app.waitFor(/Koneksi Anda terputus.* mungkin sudah diterima. Periksa email/);
  await app.press('Mengerti');
  const refuse = 'Email anda sudah terdaftar.';
  // Normally this refusal means that the address is taken. Here the same address went unanswered a
  // moment ago, so it is treated as the seller's own and the advice to look for the mail is added.
  app.market.control.route({ method: 'POST', path: '/register', refuse, times: 1 });
  await app.press('Daftar');
  await app.waitFor(/^Email anda sudah terdaftar. .* Periksa email/);
  // A marketplace that knows of no activation sends the e-mail again.
  await app.press('Mengerti');
  // Both routes are used up by now, so this third try gets the ordinary answer.
  await app.press('Daftar');
  await app.waitFor('Konfirmasi Email');
});

/** Registers a seller of this name and gives the token of the mailed link. */
async function mailedToken({ market }: Awaited<ReturnType<typeof openApp>>, name: string) {
  // Goes to the marketplace directly, so the app's form and store stay untouched by this
  // registration.
  await market.app.request('/api/register', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ email: `${name}@toko.example`, name, phone_number: '628123456789' }),
  });
  // The newest mail is the last one, so the token has to be read before anybody else registers.
  return market.control.outbox().at(-1)?.token;
}

test('a second activation link starts over, a used-up one leads to the login', async () => {
  const app = await openApp('activate', { params: { token: 'none' } });
  await app.waitFor('Link aktivasi tidak berlaku');
  await app.press('Masuk');
  await app.waitForRoute('login');
  const first = await mailedToken(app, 'satu');
  const second = await mailedToken(app, 'dua');

  // The navigation sets off a check of the link, and act lets the resulting updates settle before
  // the typing starts.
  await act(async () => nav.navigate('activate', { token: first }));
  await app.type('Kata Sandi', 'Rahasia123');
  await app.type('Konfirmasi Kata Sandi', 'Rahasia123');
  await app.press('Simpan');
  await app.waitFor('Pendaftaran Berhasil');

  await act(async () => nav.navigate('activate', { token: second }));
  await app.waitUntilGone('Pendaftaran Berhasil');
  // The page could look right while the store still held the first link's result. Success must be
  // cleared, and the checked owner must be the one called 'dua'.
  const { isSuccess, checkActivation } = app.store.getState().accountActivation;
  expect(isSuccess).toBe(false);
  expect(checkActivation.data.email).toBe('dua@toko.example');
});

test('neither a lost connection nor a failed sign-in leaves a new seller on the activation page', async () => {
  const app = await openApp('login');
  const token = await mailedToken(app, 'tiga');
  const { control } = app.market;
  // Only the check made on opening is lost. Submitting then finds no e-mail in the store and
  // checks again before it activates. The login route has no limit, so the sign-in fails, and the
  // check that follows finds the account active and brings up the badge.
  control.route({ method: 'POST', path: '/check-activation', drop: true, times: 1 });
  control.route({ method: 'POST', path: '/login', status: 500 });
  await act(async () => nav.navigate('activate', { token }));
  await app.waitFor(/Koneksi Anda terputus/);
  await app.type('Kata Sandi', 'Rahasia123');
  await app.type('Konfirmasi Kata Sandi', 'Rahasia123');
  await app.press('Simpan');
  await app.press('Lengkapi Data');
  await app.waitFor('Akun Anda Sudah Aktif');
  await app.press('Ke halaman login');
  await app.waitForRoute('login');
});
