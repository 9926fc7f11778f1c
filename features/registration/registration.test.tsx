import { act } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { openApp } from '../../testing/openApp';
import { errorOf, type FieldKey } from './rules';

const FORMAT = expect.stringContaining('Format email tidak sesuai');

test.each<[FieldKey, string, string]>([
  ['name', '', 'Nama wajib diisi'],
  ['name', ' ', 'Nama minimal 2 karakter'],
  ['name', '  ', 'Nama wajib diisi'],
  ['name', 'a'.repeat(51), 'Nama maksimal 50 karakter'],
  ['name', 'Budi 2', 'Nama hanya boleh di input menggunakan huruf dan spasi'],
  ['name', 'Budi Santoso', ''],
  ['email', '', 'Email wajib diisi'],
  ['email', '  ', FORMAT],
  ['email', 'budi@toko', FORMAT],
  ['email', `${'a'.repeat(50)}@toko.example`, 'Email maksimal 60 karakter'],
  ['email', 'budi@toko.example', ''],
  ['phone', '', 'No Handphone wajib diisi'],
  ['phone', '8123456', 'No Handphone minimal 8 digit'],
  ['phone', '9123456789', 'No Handphone tidak sesuai'],
  ['phone', '81234567', ''],
])('a registration with the %s "%s" says "%s"', (key, text, message) => {
  expect(errorOf(key, text)).toEqual(message);
});

test('the form says what is missing only once it is sent', async () => {
  const app = await openApp('register', { params: { referral: 'TEMANUMKM' } });
  await app.press('Saya sudah membaca dan menyetujui');
  expect(app.sees('Nama wajib diisi')).toBe(false);
  await app.press('Daftar');
  expect(app.sees('Nama wajib diisi')).toBe(true);
  expect(app.market.control.requests().map(({ path }) => path)).not.toContain('/register');

  await app.type('Nama Lengkap Pemilik Perusahaan', 'Siti Aminah');
  await app.type('Alamat Email', 'siti@aminah.example');
  await app.type('No Handphone', '08123456789');
  await app.press('Daftar');
  await app.waitFor('Konfirmasi Email');
  const sent = app.market.control.requests().find(({ path }) => path === '/register');
  expect(sent?.body).toMatchObject({ phone_number: '628123456789', referal: 'TEMANUMKM' });
});

test('a second activation link starts anew', async () => {
  const app = await openApp('activate', { params: { token: 'none' } });
  await app.waitFor('Link aktivasi tidak berlaku');
  const ask = (path: string, body: object) =>
    app.market.app.request(`/api${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
  for (const name of ['satu', 'dua']) {
    const email = `${name}@toko.example`;
    await ask('/register', { email, name, phone_number: '628123456789' });
  }
  const [first, second] = app.market.control.outbox().map(({ token }) => token);

  await act(async () => nav.navigate('activate', { token: first }));
  await app.type('Kata Sandi', ' Rahasia123 ');
  await app.type('Konfirmasi Kata Sandi', 'Rahasia123');
  await app.press('Simpan');
  await app.waitFor('Pendaftaran Berhasil');

  await act(async () => nav.navigate('activate', { token: second }));
  await app.waitUntilGone('Pendaftaran Berhasil');
  const { isSuccess, checkActivation } = app.store.getState().accountActivation;
  expect(isSuccess).toBe(false);
  expect(checkActivation.data.email).toBe('dua@toko.example');
});
