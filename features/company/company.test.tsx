/*
 * Drives the company form through the whole app against a simulated marketplace, and checks both
 * what the seller reads and which PATCH requests went out. `openProfile` signs in, adjusts the
 * marketplace's company and opens the screen; the tests then type, press and wait as a seller
 * would. The first tests cover saving, refusals and waiting changes, the `describe` block covers
 * the pin on the map, and the last test counts renders. Spies stand in for the position and the
 * address lookup where a test needs a certain answer.
 */
import { act, screen } from '@testing-library/react-native';
import { onNotificationNavigate } from '../../app/push/taps';
import { nav } from '../../core/navigation/navigation';
import type { RouteParams } from '../../core/navigation/params';
import { getProfile } from '../../core/session/profile';
import { appStore } from '../../core/state/storeReference';
import { location } from '../../platform/maps/location';
import { geocoder } from '../../platform/maps/places';
import { AREAS } from '../../sandbox/seed/master';
import { fileOf, openDevice } from '../../testing/device';
import { openApp } from '../../testing/openApp';
import { rerendersOf } from '../../testing/rerenders';
import { settle } from '../../testing/time';

const PROFILE = '/seller/profile';
const UNCHANGED = 'Perubahan gagal disimpan. Karena tidak ada perubahan data.';
const UNSURE = /^Profil perusahaan mungkin sudah tersimpan/;
const SAVED = 'Profil perusahaan berhasil diubah';
/**
 * Named after the key in a notification's data, so that it can be passed there in shorthand; the
 * same value serves as the route to push.
 */
const route_mobile = 'companyProfile';
const PINNED = /^Jl. Bulungan No. 76/;

/**
 * `change` has to run before the profile is loaded, or the form would open with the unadjusted
 * company. The returned `company` is the marketplace's own object, so a test can alter it later
 * and load the profile again.
 */
async function openProfile(change: (company: Company, market: Market) => void = () => {}) {
  const app = await openApp('payment-status', { signedIn: true });
  const company = app.market.account().user.seller as Company;
  change(company, app.market);
  await act(async () => app.store.dispatch(getProfile()));
  await act(async () => nav.navigate('companyProfile'));
  await app.waitFor('Nama Perusahaan akan menjadi data publik.');
  await settle(200);
  // Reading the profile uses the same path, so the method tells saves from loads. As a function it
  // looks at the requests anew at each call.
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
  // Comparing the entries instead of the object makes the order count, which `toEqual` ignores for
  // the keys of an object.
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

// The last number serves twice: it limits how often the marketplace answers this way, and it is
// the number of requests expected. A plain refusal is final after one. A status of 500 or a
// dropped request leaves open whether the change was stored, hence the unsure text. Once the rule
// is used up, the second press succeeds.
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

// The values lie just past their limits: 4 characters where 5 are needed, 151 where 150 fit, 7
// digits where 8 are needed. The empty name has a message of its own, apart from the one for a
// short name.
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
  // The field drops the leading 62 and the save puts it back, so the body below has the code once,
  // not 626281234567890.
  await app.type('Nomor Telepon', '6281234567890');
  await app.press('Hapus Himpunan Perajin Batik Nusantara');
  // The form starts with field-2 and field-1. The two presses add field-4 and take field-2 away,
  // so field-1 moves up from index 1 to 0 and no gap is left in the numbering.
  await app.press(/^Bidang Usaha/);
  await app.press('Katering');
  await app.press('Batik dan Busana');
  await app.press('Tutup');
  // The same area once more takes no postal code away.
  await app.press(/^Kecamatan, Kota, & Provinsi/);
  await app.press('DKI Jakarta, Jakarta Selatan, Kebayoran Baru');
  // The wait gives a late clearing of the postal code time to happen; checked at once, the code
  // could still be there by chance.
  await settle(1000);
  expect(app.sees('12130')).toBe(true);
  await app.press(/^Kecamatan, Kota, & Provinsi/);
  await app.press('DKI Jakarta, Jakarta Selatan, Tebet');
  await app.press('Simpan');
  // Another district clears the postal code, since the old one belongs to Kebayoran Baru, and a
  // new one must be chosen before anything is sent.
  await app.waitFor(/^Kode pos wajib diisi/);
  await app.press(/^Kode Pos/);
  await app.press('12810');
  await app.press('Simpan');
  await app.waitFor(SAVED);
  // The one organization was removed, and the emptied list goes out as the text 'null' instead of
  // being left out.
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
    // The company's own value is taxable and the waiting one is not. The first save reads as
    // unchanged, which shows that the form is compared with the waiting value.
    company.changes = { action: 'update', new_data: { pkp_status: false } };
  });
  await app.press('Simpan');
  await app.waitFor(UNCHANGED);
  // Without a real change the save would end at the unchanged message and not reach the check of
  // the certificate.
  await app.type('Nama Perusahaan', 'Toko Uji');
  await app.press('Simpan');
  await app.waitFor('Silakan hapus dokumen SPPKP terlebih dahulu');
  expect(app.sent()).toEqual([]);
  await app.press('PKP');
  await app.press('Simpan');
  await app.waitFor(SAVED);
  expect(app.sent()[0]?.body).toMatchObject({ pkp_status: 'true' });
});

test('a tax certificate that the seller has deleted keeps the company taxable until that is approved', async () => {
  const app = await openProfile((_, market) => {
    // The certificate is still there with its deletion waiting, unlike in the test before, where
    // no deletion had been asked for. The message differs accordingly.
    const certificate = market.account().documents.find(({ type }) => type === 'sppkp_file');
    Object.assign(certificate?.data ?? {}, { approval_status: 1, changes: { action: 'delete' } });
  });
  await app.press('Non-PKP');
  await app.press('Simpan');
  await app.waitFor(/^Penghapusan dokumen SPPKP masih menunggu/);
  expect(app.sent()).toEqual([]);
});

test('a company of which little is known opens, and asks for what it must', async () => {
  const app = await openProfile((company, market) => {
    const known = new Set(['_id', 'status', 'flagging']);
    // Everything but these three keys becomes null, so a field that can't cope with null would
    // break the screen here.
    for (const key of Object.keys(company)) {
      if (!known.has(key)) Object.assign(company, { [key]: null });
    }
    // A list that holds null is a case apart from a list that is null itself.
    Object.assign(company, { business_fields: [null], complete: true });
    Object.assign(market.account().user.profile, { province: null, city: null, district: null });
  });
  await app.press('Simpan');
  await app.waitFor('Nama perusahaan wajib diisi');
  // One press shows all that is missing, not just the first field that is refused.
  for (const text of [/^Jenis badan usaha wajib/, 'Mohon Masukan Nama', /^Mohon Pilih Area/]) {
    expect(app.sees(text)).toBe(true);
  }
  expect(app.sent()).toEqual([]);
});

test('a logo may have less than 300 KB; without it the rest is saved', async () => {
  const app = await openProfile();
  // Each list is what one visit to the gallery yields. A KB counts as 1000 bytes and the limit
  // itself is too much: 300,000 is refused, 299,999 passes.
  openDevice(
    [fileOf('besar.png', 'image/png', 300_000)],
    [fileOf('kecil.jpg', 'image/jpeg', 299_999)],
  );
  await app.press('Pilih Foto');
  await app.press('Galeri');
  await app.waitFor('File terlalu besar, maksimum 300 KB');
  await app.type('Nama Perusahaan', 'Toko Uji');
  await app.press('Simpan');
  await app.waitFor(SAVED);
  expect(app.sent()[0]?.body).not.toHaveProperty('logo');
  await app.press('Tutup');
  await app.press('Pilih Foto');
  await app.press('Galeri');
  await settle(50);
  await app.press('Simpan');
  await app.waitFor(SAVED);
  expect(app.sent()[1]?.body.logo).toEqual({ name: 'kecil.jpg', type: 'image/png', size: 299_999 });
  // Once saved, the picked logo no longer counts as a change, so pressing again sends nothing.
  await app.press('Simpan');
  await app.waitFor(UNCHANGED);
});

/**
 * Both go together, and the form then offers "Tentukan Koordinat" instead of an address.
 */
function withoutPin(company: Company) {
  Object.assign(company, { latitude: undefined, longitude: undefined });
}

test('a profile that loads again takes nothing away that was typed, and brings the rest', async () => {
  const app = await openProfile();
  await app.type('Nama Perusahaan', 'Toko Uji');
  await app.press('Hapus Himpunan Perajin Batik Nusantara');
  // The marketplace's copy changes while the form holds a typed name and a removed organization.
  // Loading must update the untouched website and leave those two alone.
  app.company.website = 'https://lain.example';
  await act(async () => app.store.dispatch(getProfile()));
  expect(screen.getByLabelText('Website')).toHaveProp('value', 'https://lain.example');
  await app.press('Simpan');
  await app.waitFor(SAVED);
  expect(app.sent()[0]?.body).toMatchObject({ name: 'Toko Uji', organizations: 'null' });

  // The form hears of what the admins decide.
  app.market.act.adminRejectsCompany();
  await act(async () => app.store.dispatch(getProfile()));
  // The rejected change had removed this organization. Its return shows that an edit gives way to
  // later profiles once it has been saved.
  await app.waitFor('Himpunan Perajin Batik Nusantara');
});

test('a change that waits shows whole, also where it has come as texts', async () => {
  const app = await openProfile((company) => {
    const district = { _id: 'kota-bandung-coblong', name: 'Coblong', zipcodes: ['40132'] };
    company.changes = {
      action: 'update',
      new_data: {
        pkp_status: 'true',
        business_entity_type: '2',
        total_employee: '3',
        province: { _id: 'jawa-barat', name: 'Jawa Barat' },
        city: { _id: 'kota-bandung', name: 'Kota Bandung' },
        district,
        zipcode: '40132',
      } as never,
    };
    // The company's own value contradicts the waiting 'true', so a checked PKP proves both that
    // the waiting value wins and that its text is read as a yes.
    company.pkp_status = false;
  });
  for (const name of ['PKP', 'CV']) {
    expect(screen.getByRole('radio', { name, checked: true })).toBeVisible();
  }
  expect(app.sees('Jawa Barat, Kota Bandung, Coblong')).toBe(true);
  expect(app.sees('100-500 karyawan')).toBe(true);
});

test('a district without postal codes needs none', async () => {
  const areas = AREAS.map((area) => ({ ...area, zipcodes: [] }));
  // The areas are replaced before the screen opens, so the form can't have loaded the ones with
  // postal codes.
  const app = await openProfile((_, market) =>
    market.control.route({ method: 'GET', path: '/areas', data: { areas } }),
  );
  await app.press(/^Kecamatan, Kota, & Provinsi/);
  await app.press('DKI Jakarta, Jakarta Selatan, Tebet');
  await app.press('Simpan');
  await app.waitFor(SAVED);
  // The key is absent altogether, not sent with an empty value.
  expect(app.sent()[0]?.body).not.toHaveProperty('zipcode');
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
    // The map's callback is called directly, as if a point had been confirmed, so the test depends
    // on what the form does with it and not on handling the map.
    const { callback } = (app.route()?.params ?? {}) as RouteParams['address-coordinate'] & object;
    await act(async () => callback?.({ ...HERE, places: 'Jl. Diponegoro No. 22' }));
    await act(async () => nav.goBack());
    await app.waitFor(/^Jl. Diponegoro No. 22/);
    // An interruption may open a screen on top. Comparing route keys tells whether to go back,
    // also when the new screen has the same route name.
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
    // Leaving the map with "Kembali" sets no pin, although the position was found and its address
    // shown. "Kirim" below is what makes it count.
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
    // The spy still calls the real lookup, and it has to be in place before the screen opens,
    // because the stored pin is looked up on opening.
    const reverse = jest.spyOn(geocoder, 'reverse');
    const app = await openProfile();
    await app.waitFor(PINNED);
    await act(async () => app.store.dispatch(getProfile()));
    await settle(200);
    expect(reverse).toHaveBeenCalledTimes(1);
    expect(app.sees(PINNED)).toBe(true);
  });

  test('is set on the map without a position, and nothing typed is lost', async () => {
    const app = await openProfile(withoutPin);
    jest.spyOn(location, 'current').mockRejectedValue(new Error(REFUSED));
    await app.type('Nama Perusahaan', 'Toko Uji');
    await app.press('Tentukan Koordinat');
    await app.waitFor(REFUSED);
    await app.waitForRoute('address-coordinate');
    // Without a position the map has no point to send. Searching for a place and choosing it
    // supplies one.
    expect(screen.getByRole('button', { name: 'Kirim' })).toBeDisabled();
    await app.type('Contoh : Bandung', 'gedung sate');
    await app.press(/^Gedung Sate/);
    await app.waitFor(/^Jl. Diponegoro No. 22/);
    await app.press('Kirim');
    await app.waitForRoute('companyProfile');
    await app.press('Simpan');
    await app.waitFor(SAVED);
    expect(app.sent()[0]?.body).toMatchObject({ name: 'Toko Uji', latitude: '-6.9025' });
  });

  test('shows as set where nobody knows its address', async () => {
    // When the lookup fails, the pin's numbers take the place of its address, latitude first, and
    // the button for setting a pin stays away.
    jest.spyOn(geocoder, 'reverse').mockRejectedValue(new Error('No key'));
    const app = await openProfile();
    await app.waitFor('-6.2443, 106.8006');
    expect(app.sees('Tentukan Koordinat')).toBe(false);
  });
});

test('typing in one field renders no other again', async () => {
  const app = await openProfile();
  const rendered = await rerendersOf(() => app.type('Nama Perusahaan', 'Toko Uji'));
  // The website field is a `FormMain` as well, so a single entry means that just the typed field
  // has rendered.
  expect(rendered.filter((name) => name === 'FormMain')).toHaveLength(1);
  expect(rendered).not.toContain('LookupField');
  expect(rendered).not.toContain('Radios');
});
