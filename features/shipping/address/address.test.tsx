/*
 * Tests the pick-up address sheet by opening the app, typing and pressing, and then looking at the
 * requests, the store and the texts on the screen. Each test begins with openSheet, which signs in
 * and waits for the stored address. Routes set on the market's control make a request fail, and
 * they must be set before the press or the typing that sends it.
 */
import { act } from '@testing-library/react-native';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';
import { setAddressCoordinate } from '../../geolocation/actions';

const SAVE = '/seller/profile/update-address';

/**
 * The stored area on the screen shows that the profile has reached the form, so what a test types
 * afterwards counts as a change. `sent` is a function because the list of requests must be read
 * after the save.
 */
async function openSheet() {
  const app = await openApp('updateAddress', { signedIn: true, from: 'payment-status' });
  await app.waitFor('DKI Jakarta, Jakarta Selatan, Kebayoran Baru');
  await settle(50);
  return { ...app, sent: () => app.market.control.requests(SAVE) };
}

test('the address is saved with the chosen point, and the profile holds it', async () => {
  const app = await openSheet();
  // Nothing has been edited, so this press ends at the notice and sends nothing. That is why a
  // single request is expected further down.
  await app.press('Simpan');
  await app.waitFor('Perubahan gagal disimpan. Karena tidak ada perubahan data.');
  await app.type('Alamat Lengkap', 'Jl. Panglima Polim No. 5');
  await app.press('Simpan');
  await app.waitFor('Alamat penjemputan berhasil diubah');
  // The sheet has closed and gone back to the screen from which it was opened.
  expect(app.route()?.name).toBe('payment-status');
  expect(app.sent()).toHaveLength(1);
  // No point was chosen: the store keeps its own.
  expect(app.sent()[0]?.body).not.toHaveProperty('latitude');
  const { core, companyProfile } = app.store.getState();
  expect(core.userData.seller).toMatchObject({
    address: 'Jl. Panglima Polim No. 5',
    latitude: -6.2443,
  });
  // The hook clears the trigger after a success; in the next test a refusal leaves it standing.
  expect(companyProfile.trigger).toBe('');
});

test('a refusal is told, and is no success', async () => {
  const app = await openSheet();
  // Puts the point straight into the store. Within act, the form has rendered with it before the
  // save reads it.
  await act(async () => {
    app.store.dispatch(setAddressCoordinate({ latitude: -6.9, longitude: 107.6 }));
  });
  app.market.control.route({ method: 'PUT', path: SAVE, refuse: 'Kode pos tidak sesuai' });
  await app.type('Alamat Lengkap', 'Jl. Panglima Polim No. 5');
  await app.press('Simpan');
  await app.waitFor('Kode pos tidak sesuai');
  // The numbers went in as numbers and go out as text.
  expect(app.sent()[0]?.body).toMatchObject({ latitude: '-6.9', longitude: '107.6' });
  expect(app.store.getState().companyProfile).toMatchObject({
    trigger: 'PUT_PROFILE_WITHOUT_CMS_FAILURE',
    message: 'Kode pos tidak sesuai',
  });
  expect(app.store.getState().core.userData.seller?.address).toBe('Jl. Melawai Raya No. 12');
});

// 'Jl.1' has 4 characters, one too few, and 151 is one too many. The empty address gets a message
// that the length check doesn't hold, so the form refuses it as a missing value first.
test.each([
  ['', 'Alamat lengkap wajib diisi'],
  ['Jl.1', 'Alamat lengkap minimal 5 karakter'],
  ['x'.repeat(151), 'Alamat maksimal 150 karakter'],
])('the address %j is refused: %s', async (address, message) => {
  const app = await openSheet();
  await app.type('Alamat Lengkap', address);
  await app.press('Simpan');
  await app.waitFor(message);
  expect(app.sent()).toEqual([]);
});

test('another area asks for its own postal code', async () => {
  const app = await openSheet();
  await app.press(/^Kecamatan, Kota, & Provinsi/);
  await app.press('DKI Jakarta, Jakarta Selatan, Tebet');
  // The new area has cleared the old postal code and made a new one compulsory, so this save stops
  // at validation.
  await app.press('Simpan');
  await app.waitFor(/^Kode pos wajib diisi/);
  await app.press(/^Kode Pos/);
  await app.press('12810');
  await app.press('Simpan');
  await app.waitFor('Alamat penjemputan berhasil diubah');
  expect(app.sent()[0]?.body).toMatchObject({
    zipcode: '12810',
    district: 'jakarta-selatan-tebet',
  });
});

test('a search that fails leaves no areas that would pass for what it found', async () => {
  const app = await openSheet();
  await app.press(/^Kecamatan, Kota, & Provinsi/);
  await app.waitFor('DKI Jakarta, Jakarta Selatan, Tebet');
  // Set only after the first list has loaded, so that there is something that could wrongly stay.
  // It refuses once, and "Coba Lagi" gets through.
  app.market.control.route({ method: 'GET', path: '/areas', refuse: 'Server penuh', times: 1 });
  await app.type(/^Cari Kecamatan/, 'Bandung');
  await app.waitFor('Server penuh');
  expect(app.sees('DKI Jakarta, Jakarta Selatan, Tebet')).toBe(false);
  await app.press('Coba Lagi');
  await app.waitFor('Jawa Barat, Kota Bandung, Coblong');
});

test('what a search has found doesn’t pass for all areas, though they can’t be loaded after it', async () => {
  const app = await openSheet();
  const open = () => app.press(/^Kecamatan, Kota, & Provinsi/);
  await open();
  await app.type(/^Cari Kecamatan/, 'Bandung');
  await app.waitFor('Jawa Barat, Kota Bandung, Coblong');
  // Without a `times` this holds until clearRoutes, so every load after the search fails.
  app.market.control.route({ method: 'GET', path: '/areas', drop: true });
  await app.press('Tutup');
  await settle(600);
  await open();
  await app.waitFor(/Koneksi Anda terputus/);
  expect(app.sees('Jawa Barat, Kota Bandung, Coblong')).toBe(false);
  app.market.control.clearRoutes();
  await app.press('Coba Lagi');
  await app.waitFor('DKI Jakarta, Jakarta Selatan, Tebet');
});
