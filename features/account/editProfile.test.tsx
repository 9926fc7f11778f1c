/*
 * Uses the account form as a seller does, by label and button, and checks what reaches the market.
 * `open` prepares the loaded form and gives `saves`, the bodies of the PATCH requests so far; an
 * empty list proves that validation stopped the save. The cases cover phone numbers in many
 * spellings, the rules for names, refusals by the market and the size of a picture.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { fileOf, openDevice } from '../../testing/device';
import { openApp } from '../../testing/openApp';

const ACCOUNT = '/seller/account';
const NAME = 'Nama Lengkap Pemilik Perusahaan';
const PHONE = 'No Handphone';
const field = (label: string) => screen.getByLabelText(label);

/**
 * `account` overrides the first reply only; the reload after a save gets the market's own account
 * again. Waiting for `isSuccess` keeps the test from typing before the stored values have arrived,
 * and the loading requests are cleared so that later checks see just what the test causes.
 */
async function open(account: object = {}) {
  const app = await openApp('companySetting', { signedIn: true });
  const { control } = app.market;
  control.route({ method: 'GET', path: ACCOUNT, data: account, times: 1 });
  await app.open('editProfile');
  await app.waitForRoute('editProfile');
  await waitFor(() => expect(app.store.getState().editProfile.isSuccess).toBe(true));
  control.clearRequests();
  // The form also reads from this path, so the other methods are left out.
  const saves = () =>
    control.requests(ACCOUNT).flatMap(({ method, body }) => (method === 'PATCH' ? [body] : []));
  return { ...app, control, saves };
}

test('name and phone are saved as they show, and the account is loaded again', async () => {
  const app = await open();
  expect(field(PHONE)).toHaveProp('value', '81234567890');
  await app.type(NAME, 'Pemilik Uji');
  // The field shows the number without its country code: 6285712345678 shows as 85712345678, and
  // the save puts the 62 back in front.
  await app.type(PHONE, '6285712345678');
  expect(field(PHONE)).toHaveProp('value', '85712345678');
  await app.press('Simpan');
  await app.waitFor('Profile berhasil dirubah');
  expect(app.saves()).toEqual([{ name: 'Pemilik Uji', phone_number: '6285712345678' }]);
  expect(app.control.requests(ACCOUNT).map(({ method }) => method)).toEqual(['PATCH', 'GET']);
  // The session holds a copy of the profile, which has to follow the save too.
  expect(app.store.getState().core.userData.profile?.phone_number).toBe('6285712345678');
});

// The country code goes, even when pasted twice, and so does a leading 0. In (0622) the 62 belongs
// to the area code and must stay: 06227123456 loses its 0, and with 62 in front it is stored as
// 626227123456.
test.each([
  ['+62 (0)812 9876 5432', '6281298765432'],
  ['0812-9876-5432', '6281298765432'],
  ['62 812 9876 5432', '6281298765432'],
  ['+62 62 812 9876 5432', '6281298765432'],
  ['(0622) 712 3456', '626227123456'],
  ['+62 21 555 123', '6221555123'],
])('the number "%s" is stored as %s', async (pasted, stored) => {
  const app = await open();
  await app.type(PHONE, pasted);
  expect(`62${field(PHONE).props.value}`).toBe(stored);
  await app.press('Simpan');
  await app.waitFor('Profile berhasil dirubah');
  expect(app.market.account().user.profile.phone_number).toBe(stored);
});

test('a refusal is told and keeps what was typed', async () => {
  const app = await open();
  app.control.route({ method: 'PATCH', path: ACCOUNT, refuse: 'Nama ditolak', code: 422 });
  await app.type(NAME, 'Pemilik Uji');
  await app.press('Simpan');
  await app.waitFor('Nama ditolak');
  expect(field(NAME)).toHaveProp('value', 'Pemilik Uji');
  expect(app.sees('Profile berhasil dirubah')).toBe(false);
});

// The lengths lie just outside the limits: 1 letter where 2 are needed, 51 where 50 are allowed, 7
// digits where 8 are needed.
test.each([
  [NAME, '', 'Nama wajib diisi'],
  [NAME, 'A', 'Nama minimum 2 karakter'],
  [NAME, 'Al1', 'Nama hanya bisa diinputkan menggunakan spasi dan huruf'],
  [NAME, 'a'.repeat(51), 'Nama maksimum 50 karakter'],
  [PHONE, '8123456', 'Nomor Handphone minimal 8 digit'],
])('%s "%s": %s', async (label, text, message) => {
  const app = await open();
  await app.type(label, text);
  await app.press('Simpan');
  await app.waitFor(message);
  expect(app.saves()).toEqual([]);
});

test('a stored name that breaks a rule bars no other change; one that is missing is asked for', async () => {
  // The dot in this name would be refused if typed. As the name is left untouched, it goes out as
  // stored along with the new number.
  const app = await open({ name: 'M. Iqbal', phone_number: '+62812345678' });
  await app.type(PHONE, '81298765432');
  await app.press('Simpan');
  await app.waitFor('Profile berhasil dirubah');
  expect(app.saves()).toEqual([{ name: 'M. Iqbal', phone_number: '6281298765432' }]);
  // An empty name is refused even though the stored one was let through.
  await app.type(NAME, '');
  await app.press('Simpan');
  await app.waitFor('Nama wajib diisi');
});

// Each opening of the gallery hands over the next file: first one of 300,000 bytes, which is
// refused, then one of 299,999, which passes. The limit itself is thus already too large.
test('a picture from the gallery has to be small; without it the rest is saved', async () => {
  openDevice(
    [fileOf('besar.png', 'image/png', 300_000)],
    [fileOf('kecil.jpg', 'image/jpeg', 299_999)],
  );
  const app = await open({ phone_number: null });
  await app.waitFor('Pastikan Anda mengisi No Handphone aktif Anda dengan benar');
  await app.type(PHONE, '81234567890');
  await app.press('Pilih Foto');
  await app.press('Galeri');
  await app.waitFor('File terlalu besar, maksimum 300 KB');
  await app.press('Simpan');
  await app.waitFor('Profile berhasil dirubah');
  // The refused picture neither holds up the save nor goes along with it.
  expect(app.saves()[0]).not.toHaveProperty('avatar');
  await app.press('Tutup');
  await app.press('Pilih Foto');
  await app.press('Galeri');
  await app.waitUntilGone('File terlalu besar, maksimum 300 KB');
  await app.press('Simpan');
  await app.waitFor('Profile berhasil dirubah');
  expect(app.saves()[1]).toMatchObject({ avatar: { name: 'kecil.jpg', type: 'image/png' } });
});
