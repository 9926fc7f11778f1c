import { act } from '@testing-library/react-native';
import { onNotificationNavigate } from '../../app/push/taps';
import { nav } from '../../core/navigation/navigation';
import { getProfile } from '../../core/session/profile';
import { appStore } from '../../core/state/storeReference';
import { location } from '../../platform/maps/location';
import { geocoder } from '../../platform/maps/places';
import { fileOf, openDevice } from '../../testing/device';
import { openApp } from '../../testing/openApp';
import { rerendersOf } from '../../testing/rerenders';
import { settle } from '../../testing/time';
import { setAddressCoordinate, setLocation } from '../geolocation/actions';

const PROFILE = '/seller/profile';
const UNCHANGED = 'Perubahan gagal disimpan. Karena tidak ada perubahan data.';
const UNSURE = /^Profil perusahaan mungkin sudah tersimpan/;
const SAVED = 'Profil perusahaan berhasil diubah';
const route_mobile = 'companyProfile';
const PINNED = /^Jl. Bulungan No. 76/;

async function openProfile(change: (company: Company, market: Market) => void = () => {}) {
  const app = await openApp('payment-status', { signedIn: true });
  const company = app.market.account().user.seller as Company;
  change(company, app.market);
  await act(async () => app.store.dispatch(getProfile()));
  await act(async () => nav.navigate('companyProfile'));
  await app.waitFor('Nama Perusahaan akan menjadi data publik.');
  await settle(200);
  const sent = () =>
    app.market.control.requests(PROFILE).filter(({ method }) => method === 'PATCH');
  return { ...app, company, sent };
}
type Company = NonNullable<ReturnType<Market['account']>['user']['seller']>;
type Market = Awaited<ReturnType<typeof openApp>>['market'];

test('the whole profile is sent in its order, and waits for the admins', async () => {
  const app = await openProfile();
  await app.waitFor(PINNED);
  await app.press('Simpan');
  await app.waitFor(UNCHANGED);
  expect(app.sent()).toEqual([]);

  await app.type('Nama Perusahaan', 'Toko Uji');
  await app.press('Simpan');
  await app.waitFor(SAVED);
  expect(Object.entries(app.sent()[0]?.body ?? {})).toEqual([
    ['name', 'Toko Uji'],
    ['business_entity_type', '1'],
    ['company_category', '2'],
    ['pkp_status', 'true'],
    ['business_activity', 'activity-2'],
    ['business_fields[0]', 'field-2'],
    ['business_fields[1]', 'field-1'],
    ['support_companies', 'null'],
    ['organizations[0]', 'organization-1'],
    ['address', 'Jl. Melawai Raya No. 12'],
    ['province', 'dki-jakarta'],
    ['city', 'jakarta-selatan'],
    ['district', 'jakarta-selatan-kebayoran-baru'],
    ['zipcode', '12130'],
    ['phone_number', '622172345678'],
    ['total_employee', '2'],
    ['website', 'https://majujaya.test'],
    ['longitude', '106.8006'],
    ['latitude', '-6.2443'],
  ]);
  await app.waitFor(/^Perubahan yang Anda lakukan belum aktif/);
  // The value that waits is in the form, and is what the next save is compared with.
  await app.press('Simpan');
  await app.waitFor(UNCHANGED);
  expect(app.sent()).toHaveLength(1);
});

test.each([
  [{ refuse: 'Nama sudah dipakai' }, 'Nama sudah dipakai', 1],
  // Without an answer it is sent once more.
  [{ refuse: 'Nama sudah dipakai', status: 500 }, UNSURE, 2],
  [{ drop: true }, UNSURE, 2],
])('after %j what was typed stays, and nothing reads as saved', async (rule, text, times) => {
  const app = await openProfile();
  app.market.control.route({ method: 'PATCH', path: PROFILE, ...rule, times });
  app.market.control.clearRequests();
  await app.type('Nama Perusahaan', 'Toko Uji');
  await app.press('Simpan');
  await app.waitFor(text);
  expect(app.sees(SAVED)).toBe(false);
  expect(app.sent()).toHaveLength(times);
  await app.press('Simpan');
  await app.waitFor(SAVED);
  expect(app.sent().at(-1)?.body.name).toBe('Toko Uji');
});

test.each([
  ['Nama Perusahaan', 'Toko', 'Nama Perusahaan minimal 5 karakter'],
  ['Nama Perusahaan', '', 'Nama perusahaan wajib diisi'],
  ['Alamat Lengkap', 'x'.repeat(151), 'Alamat maksimal 150 karakter'],
  ['Nomor Telepon', '0812345', 'Nomor telepon minimal 8 digit'],
  ['Website', 'toko saya', 'Format website salah'],
])('%s %j is refused: %s', async (field, text, message) => {
  const app = await openProfile();
  await app.type(field, text);
  await app.press('Simpan');
  await app.waitFor(message);
  expect(app.sent()).toEqual([]);
});

test('a pasted number loses its country code, choices are added and taken away', async () => {
  const app = await openProfile();
  await app.type('Nomor Telepon', '6281234567890');
  await app.press('Hapus Himpunan Perajin Batik Nusantara');
  await app.press(/^Bidang Usaha/);
  await app.press('Katering');
  await app.press('Batik dan Busana');
  await app.press('Tutup');
  await app.press(/^Kecamatan, Kota, & Provinsi/);
  await app.press('DKI Jakarta, Jakarta Selatan, Tebet');
  await app.press('Simpan');
  await app.waitFor(/^Kode pos wajib diisi/);
  await app.press(/^Kode Pos/);
  await app.press('12810');
  await app.press('Simpan');
  await app.waitFor(SAVED);
  expect(app.sent()[0]?.body).toMatchObject({
    phone_number: '6281234567890',
    organizations: 'null',
    'business_fields[0]': 'field-1',
    'business_fields[1]': 'field-4',
    zipcode: '12810',
    district: 'jakarta-selatan-tebet',
  });
});

test('what waits for the admins comes first; a company with a tax certificate stays taxable', async () => {
  const app = await openProfile((company) => {
    company.changes = { action: 'update', new_data: { pkp_status: false } };
  });
  await app.press('Simpan');
  await app.waitFor(UNCHANGED);
  await app.type('Nama Perusahaan', 'Toko Uji');
  await app.press('Simpan');
  await app.waitFor('Silakan hapus dokumen SPPKP terlebih dahulu');
  expect(app.sent()).toEqual([]);
  await app.press('PKP');
  await app.press('Simpan');
  await app.waitFor(SAVED);
  expect(app.sent()[0]?.body).toMatchObject({ pkp_status: 'true' });
});

test('a company of which little is known opens, and asks for what it must', async () => {
  const app = await openProfile((company, market) => {
    const known = new Set(['_id', 'status', 'flagging']);
    for (const key of Object.keys(company)) {
      if (!known.has(key)) Object.assign(company, { [key]: null });
    }
    Object.assign(company, { business_fields: [null], complete: true });
    Object.assign(market.account().user.profile, { province: null, city: null, district: null });
  });
  await app.press('Simpan');
  await app.waitFor('Nama perusahaan wajib diisi');
  for (const text of [/^Jenis badan usaha wajib/, 'Mohon Masukan Nama', /^Mohon Pilih Area/]) {
    expect(app.sees(text)).toBe(true);
  }
  expect(app.sent()).toEqual([]);
});

test('a logo may have less than 300 KB', async () => {
  const app = await openProfile();
  openDevice(
    [fileOf('besar.png', 'image/png', 300_000)],
    [fileOf('kecil.jpg', 'image/jpeg', 299_999)],
  );
  await app.press('Pilih Foto');
  await app.press('Galeri');
  await app.waitFor('File terlalu besar, maksimum 300 KB');
  await app.press('Simpan');
  await settle(200);
  expect(app.sees(UNCHANGED)).toBe(false);
  await app.press('Pilih Foto');
  await app.press('Galeri');
  await settle(50);
  await app.press('Simpan');
  await app.waitFor(SAVED);
  expect(app.sent()[0]?.body.logo).toEqual({ name: 'kecil.jpg', type: 'image/png', size: 299_999 });
});

function withoutPin(company: Company) {
  Object.assign(company, { latitude: undefined, longitude: undefined });
}

test('a profile that another screen loads takes nothing away that was typed', async () => {
  const app = await openProfile();
  await app.type('Nama Perusahaan', 'Toko Uji');
  await act(async () => nav.push('payment-status'));
  await act(async () => app.store.dispatch(getProfile()));
  await act(async () => nav.goBack());
  await app.press('Simpan');
  await app.waitFor(SAVED);
  expect(app.sent()[0]?.body.name).toBe('Toko Uji');
});

describe('the pin', () => {
  const HERE = { latitude: -6.9025, longitude: 107.6188 };
  const REFUSED = 'Izin akses lokasi belum diberikan.';

  test.each<[string, () => unknown]>([
    ['a message about the profile', () => onNotificationNavigate({ data: { route_mobile } })],
    ['a profile that another screen loads', () => appStore().dispatch(getProfile())],
    ['the same screen, opened from a message', () => nav.push(route_mobile)],
  ])('stays where it was moved to, after %s', async (_, interrupt) => {
    const app = await openProfile();
    await app.waitFor(PINNED);
    await app.press('Ubah');
    await app.waitForRoute('address-coordinate');
    await act(async () => {
      const { callback } = (app.route()?.params ?? {}) as {
        callback?: (isChosen: boolean) => void;
      };
      callback?.(true);
      app.store.dispatch(setAddressCoordinate(HERE));
      app.store.dispatch(setLocation('Jl. Diponegoro No. 22'));
    });
    await act(async () => nav.goBack());
    await app.waitFor(/^Jl. Diponegoro No. 22/);
    const own = app.route()?.key;
    await act(async () => void interrupt());
    await settle(2000);
    if (app.route()?.key !== own) await act(async () => nav.goBack());
    await settle(1000);
    await app.press('Simpan');
    await app.waitFor(SAVED);
    expect(app.sent()[0]?.body).toMatchObject({ longitude: '107.6188', latitude: '-6.9025' });
  });

  test('of the present position counts once the map has confirmed it', async () => {
    const app = await openProfile(withoutPin);
    jest.spyOn(location, 'current').mockResolvedValue(HERE);
    await app.press('Tentukan Koordinat');
    await app.waitFor(/^Jl. Diponegoro No. 22/);
    await app.press('Kembali');
    await app.waitForRoute('companyProfile');
    await settle(50);
    await app.press('Simpan');
    await app.waitFor(UNCHANGED);

    await app.press('Tentukan Koordinat');
    await app.press('Kirim');
    await app.waitForRoute('companyProfile');
    await app.waitFor(/^Jl. Diponegoro No. 22/);
    await app.press('Simpan');
    await app.waitFor(SAVED);
    expect(app.sent()[0]?.body).toMatchObject({ longitude: '107.6188', latitude: '-6.9025' });
  });

  test('is looked up once, though the profile loads again', async () => {
    const reverse = jest.spyOn(geocoder, 'reverse');
    const app = await openProfile();
    await app.waitFor(PINNED);
    await act(async () => app.store.dispatch(getProfile()));
    await settle(200);
    expect(reverse).toHaveBeenCalledTimes(1);
    expect(app.sees(PINNED)).toBe(true);
  });

  test('a second try takes down why the first one failed', async () => {
    const app = await openProfile(withoutPin);
    jest.spyOn(location, 'current').mockRejectedValueOnce(new Error(REFUSED));
    await app.press('Tentukan Koordinat');
    await app.waitFor(REFUSED);
    jest.spyOn(location, 'current').mockReturnValue(new Promise(() => {}));
    await app.press('Tentukan Koordinat');
    expect(app.sees(REFUSED)).toBe(false);
  });

  test('without a position nothing typed is lost', async () => {
    const app = await openProfile(withoutPin);
    jest.spyOn(location, 'current').mockRejectedValue(new Error(REFUSED));
    await app.type('Nama Perusahaan', 'Toko Uji');
    await app.press('Tentukan Koordinat');
    await app.waitFor(REFUSED);
    await app.press('Tutup');
    await app.press('Simpan');
    await app.waitFor(SAVED);
    expect(app.sent()[0]?.body.name).toBe('Toko Uji');
    expect(app.sent()[0]?.body).not.toHaveProperty('latitude');
  });
});

test('typing in one field renders no other again', async () => {
  const app = await openProfile();
  const rendered = await rerendersOf(() => app.type('Nama Perusahaan', 'Toko Uji'));
  expect(rendered.filter((name) => name === 'FormMain')).toHaveLength(1);
  expect(rendered).not.toContain('LookupField');
  expect(rendered).not.toContain('Radios');
});
