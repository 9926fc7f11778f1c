/*
 * Runs the shipment screen inside the whole app against a pretend market, and judges it by what
 * the seller sees and by the requests that arrive. `openSettings` prepares the account, `open`
 * begins the visit, and `asked` lists the requests of one method in their order. Answers that
 * fail, lag or lack data are set as routes on the market, mostly before `open`, since the screen
 * loads its three parts on arrival. Tests may also change the market's records directly, which the
 * screen learns at its next load.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import type { Seller } from '../../../services/types/user';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

/**
 * Shared start of the paths; `asked` cuts it off again.
 */
const SETTINGS = '/seller/shipment';
/**
 * Given to each seller as `flagging`, unless a test passes its own.
 */
const SEEN = ['info_active_self_courier', 'info_radius_self_courier'];

/** The screen above another one; `open` begins the visit. */
async function openSettings(seller: Partial<Seller> = {}) {
  // "payment-status" lies beneath the settings, so a test can tell that the screen has closed by
  // the route's name.
  const app = await openApp('payment-status', { signedIn: true, from: 'network-logger' });
  const { user, shipping } = app.market.account();
  // Later sources win: what the test passes for `seller` overrides the flags. It must happen
  // before `open`.
  Object.assign(user.seller ?? {}, { flagging: SEEN }, seller);
  // Shortens "/seller/shipment/self-shipment" to "self-shipment" and lays body and query beside
  // it, so one object can be compared whole.
  const asked = (wanted: string) =>
    app.market.control
      .requests()
      .filter(({ method, path }) => method === wanted && path.startsWith(SETTINGS))
      .map(({ path, body, query }) => ({ to: path.slice(SETTINGS.length + 1), ...body, ...query }));
  return {
    ...app,
    shipping,
    asked,
    // Waits for the title and then a little longer, so that undelayed answers are in before the
    // test goes on.
    async open() {
      await act(async () => nav.navigate('shipment'));
      await app.waitFor('Pengiriman');
      await settle(100);
    },
  };
}

// "Layanan Kilat Ekspres" only unfolds the company, "Kargo" toggles one service in it, and "Lintas
// Kargo" is a company's own checkbox, which takes all its services at once. The typed "040" loses
// its zero and is sent as the number 40. The list is compared as a whole, so order and number of
// the requests count too.
test('what was chosen is saved: places first, then couriers and own courier', async () => {
  const app = await openSettings();
  await app.open();
  await app.press('Layanan Kilat Ekspres');
  await app.press('Kargo');
  await app.press('Lintas Kargo');
  await app.type('Masukkan radius maksimum', '040');
  await app.press('Simpan');
  await app.waitFor('Pengiriman telah disimpan.');
  expect(app.route()?.name).toBe('payment-status');
  expect(app.asked('PUT')).toEqual([
    { to: expect.stringMatching(/^pickup-shipment\/activation/), is_active: 'true' },
    {
      to: 'shipment',
      shipments: [
        { courier_code: 'kilat', is_active: true, services: ['kilat-1', 'kilat-3'] },
        { courier_code: 'pos', is_active: true, services: ['pos-1'] },
        { courier_code: 'lintas', is_active: true, services: ['lintas-1', 'lintas-2'] },
      ],
    },
    {
      to: 'self-shipment',
      is_active: true,
      isAllAreasIndonesia: false,
      shipping_cost: 20_000,
      etd_min: 1,
      etd_max: 3,
      radius: 40,
    },
  ]);
});

test.each(['shipment', 'self-shipment', 'pickup-shipment'])(
  'without the answer to %s nothing is written over, and it is asked for again at "Simpan"',
  async (part) => {
    const app = await openSettings();
    const path = `${SETTINGS}/${part}`;
    // Refuses one request only, so the second try gets its answer.
    app.market.control.route({ method: 'GET', path, refuse: 'Sedang sibuk', times: 1 });
    await app.open();
    await app.waitFor('Sedang sibuk');
    await settle(600);
    expect(app.asked('GET')).toHaveLength(3);
    // The first press fetches what is missing and stores nothing; `slice(3)` skips the three
    // requests of the arrival. Only the second press saves.
    await app.press('Simpan');
    await settle(100);
    expect(app.asked('GET').slice(3)).toEqual([{ to: part }]);
    expect(app.asked('PUT')).toEqual([]);
    await app.press('Simpan');
    await app.waitFor('Pengiriman telah disimpan.');
    expect(app.shipping.self).toMatchObject({ is_active: true, shipping_cost: 20_000, etd_max: 3 });
  },
);

// Covers both waits: a slow answer, where the loader is still there after 500 of 1000 ms, and a
// refused one, where the switch stays disabled until "Coba Lagi" succeeds.
test('the own courier can be changed once its settings are there, and not before', async () => {
  const app = await openSettings();
  const rule = { method: 'GET', path: `${SETTINGS}/self-shipment`, times: 1 };
  app.market.control.route({ ...rule, delayMs: 1000 });
  await app.open();
  await settle(500);
  expect(screen.getByLabelText('Memuat')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByLabelText('Memuat')).toBeNull(), { timeout: 3000 });

  // Leaving and coming back makes a new visit, which asks again and meets the refusal.
  await act(async () => nav.goBack());
  app.market.control.route({ ...rule, refuse: 'Sedang sibuk' });
  await app.open();
  const own = { name: 'Layanan Pengiriman Pribadi' };
  expect(screen.getByRole('switch', own)).toBeDisabled();
  expect(app.sees('Pengiriman Maksimum')).toBe(false);
  await app.press('Coba Lagi');
  await app.waitFor('Pengiriman Maksimum');
  expect(screen.getByRole('switch', own)).toBeEnabled();
});

// The answer succeeds but holds no record. Switched on, the places stop the whole save; switched
// off again, the other two parts are stored and no activation is sent.
test('a store without a record of places saves the rest, and can’t switch them on', async () => {
  const app = await openSettings();
  const path = `${SETTINGS}/pickup-shipment`;
  app.market.control.route({ method: 'GET', path, withoutData: true });
  await app.open();
  await app.press('Ambil di Tempat');
  await app.press('Simpan');
  await app.waitFor(/^Ambil di Tempat belum dapat diaktifkan/);
  expect(app.asked('PUT')).toEqual([]);
  await app.press('Ambil di Tempat');
  await app.press('Simpan');
  await app.waitFor('Pengiriman telah disimpan.');
  expect(app.asked('PUT').map(({ to }) => to)).toEqual(['shipment', 'self-shipment']);
});

test('offline the screen asks once, and says so once', async () => {
  const app = await openSettings();
  app.market.control.route({ method: 'GET', path: `${SETTINGS}/*`, drop: true });
  await app.open();
  await app.waitFor(/^Yah.. Koneksi Anda terputus/);
  await settle(1000);
  // One request per part and no repeat within the second, though all three failed.
  expect(app.asked('GET')).toHaveLength(3);
  expect(screen.getAllByText(/^Yah.. Koneksi Anda terputus/)).toHaveLength(1);
  expect(app.sees('Coba Lagi')).toBe(true);
  // Its button leaves the screen, and only this one.
  await act(async () => nav.goBack());
  await app.press('Tutup');
  expect(app.route()?.name).toBe('payment-status');
});

// Both rows get the same refusal; only the store's latitude differs. An empty one leads to the
// dialog for setting a point, a filled one to the dialog about a failed change, each with its own
// button to the profile.
test.each([
  [{ latitude: '' }, 'Atur Geolokasi', 'Ke Profil'],
  [{ latitude: '-6.2' }, 'Gagal Mengubah Layanan Pengiriman', 'Ke Halaman Profil'],
])(
  'a refusal for the store’s point, with %j, leads to the profile, though the couriers were saved',
  async (seller, title, button) => {
    const app = await openSettings({ longitude: '106.8', ...seller });
    const path = `${SETTINGS}/self-shipment`;
    // Only the own courier's request is refused; the couriers' request goes out before it.
    app.market.control.route({ method: 'PUT', path, refuse: 'Lengkapi titik Geolokasi toko' });
    await app.open();
    await app.press('Simpan');
    await app.waitFor(title);
    await app.press(button);
    expect(app.route()?.name).toBe('companyProfile');
  },
);

test('a failed save leaves what the seller has changed, and the next one stores it', async () => {
  const app = await openSettings();
  await app.open();
  await app.press('Layanan Kilat Ekspres');
  await app.press('Kargo');
  await app.type('Masukkan radius maksimum', '40');
  // Covers all three requests of a save. `clearRoutes` later removes whatever is left of the rule.
  app.market.control.route({ method: 'PUT', path: `${SETTINGS}/*`, refuse: 'Sibuk', times: 3 });
  await app.press('Simpan');
  await app.waitFor('Sibuk');
  // Leaves time for a late load that would put the stored radius back over the typed 40.
  await settle(1000);
  expect(screen.getByDisplayValue('40')).toBeOnTheScreen();
  app.market.control.clearRoutes();
  await app.press('Simpan');
  await app.waitFor('Pengiriman telah disimpan.');
  expect(app.shipping.self).toMatchObject({ radius: 40 });
  // The refused requests are in the list as well, so the last one is the one that counts.
  expect(app.asked('PUT').findLast(({ to }) => to === 'shipment')).toMatchObject({
    shipments: expect.arrayContaining([
      { courier_code: 'kilat', is_active: true, services: ['kilat-1', 'kilat-3'] },
    ]),
  });
});

// The radius is read before the visit, as the save writes to the same record. The check that it is
// above zero keeps the comparison from passing on an empty value.
test('the own courier that was off for a moment keeps its radius', async () => {
  const app = await openSettings();
  const { radius } = app.shipping.self;
  await app.open();
  for (let count = 0; count < 2; count += 1) await app.press('Layanan Pengiriman Pribadi');
  await app.press('Simpan');
  await app.waitFor('Pengiriman telah disimpan.');
  expect(radius).toBeGreaterThan(0);
  expect(app.shipping.self).toMatchObject({ is_active: true, isAllAreasIndonesia: false, radius });
});

// The seller's own coordinates are empty in both rows; a point in `new_data` of the changes is
// enough for the radius to show.
test.each([
  [{}, true],
  [{ new_data: { latitude: '-6.2', longitude: '106.8' } }, false],
])(
  'a store without a point, with the changes %j, is asked for one: %s',
  async (changes, isMissing) => {
    const app = await openSettings({ latitude: '', longitude: '', changes });
    await app.open();
    await app.waitFor('Radius Pengiriman Maksimum');
    expect(app.sees('Pin geolokasi belum ditentukan')).toBe(isMissing);
  },
);

test('a stored radius that doesn’t show keeps nothing from being saved', async () => {
  const app = await openSettings();
  // 2.5 would fail the check for digits only, so the save passes only if the hidden field is left
  // out.
  Object.assign(app.shipping.self, { isAllAreasIndonesia: true, radius: 2.5 });
  await app.open();
  expect(app.sees('Update Peta')).toBe(false);
  await app.press('Simpan');
  await app.waitFor('Pengiriman telah disimpan.');
});

test('one way at least must be left to the buyers', async () => {
  const app = await openSettings();
  await app.open();
  // These names press the checkboxes, which switches off the companies that are on; with "Layanan"
  // before it, a name would only fold the card.
  for (const name of ['Kilat Ekspres', 'Pos Nusantara']) await app.press(name);
  await app.press('Layanan Pengiriman Pribadi');
  await app.press('Ambil di Tempat');
  await app.press('Simpan');
  await app.waitFor('Maaf Anda harus memilih salah satu layanan pengiriman');
  expect(app.asked('PUT')).toEqual([]);
});

test('places need a primary one; the reminder stays until there is', async () => {
  const app = await openSettings();
  // Takes the mark from every place, so that pickup is on without a primary address.
  for (const place of app.shipping.pickup.address) place.is_primary = false;
  await app.open();
  await app.press('Simpan');
  await settle(400);
  const reminder = /^Pilih alamat terlebih dahulu/;
  expect(app.sees(reminder)).toBe(true);
  expect(app.asked('PUT')).toEqual([]);
  await app.press('Jadikan Utama');
  await app.press('Iya, Yakin');
  await app.waitFor('Alamat Utama');
  expect(app.sees(reminder)).toBe(false);
});

test('a place is added and changed; after six there is no further one', async () => {
  const app = await openSettings();
  const { address } = app.shipping.pickup;
  // The copies are made before `push` runs, so the list doubles once: two places become four, the
  // added one is the fifth.
  address.push(...address.map((place, index) => ({ ...place, _id: `more-${index}` })));
  await app.open();
  await app.press('Tambah Alamat Lain');
  // Seven characters with the spaces but four without, so the minimum of 5 is judged on the
  // trimmed name. The 151 letters are one more than allowed.
  await app.type('Nama Alamat', '   Kios');
  await app.type('Detail Lokasi Alamat', 'x'.repeat(151));
  expect(app.sees('Nama Alamat minimum 5 karakter')).toBe(true);
  expect(app.sees('Detail Lokasi Alamat maksimum 150 karakter')).toBe(true);
  await app.type('Nama Alamat', 'Kios Tebet');
  await app.type('Detail Lokasi Alamat', 'Jl. Tebet Raya No. 7');
  await app.press('Simpan');
  await app.waitFor('Alamat Ambil di Tempat berhasil ditambah');
  await app.waitFor('Kios Tebet');
  // Goes into the market's record behind the screen's back and shows up with the reload that
  // follows the next save.
  address.push({ ...address[0], _id: 'sixth', is_primary: false, name: 'Enam', editable: false });

  // Several places have a button of this name, so the first is taken and its handler called
  // directly.
  const [change] = screen.getAllByRole('button', { name: 'Ubah Alamat' });
  await act(async () => change?.props.onClick({ nativeEvent: {} }));
  await app.type('Nama Alamat', 'Toko Baru');
  await app.press('Simpan');
  await app.waitFor('Alamat Ambil di Tempat berhasil diubah');
  await app.waitFor('Toko Baru');
  // Six places, of which the sixth isn't editable, leave five buttons; the button for adding is
  // disabled at six.
  expect(screen.getAllByRole('button', { name: 'Ubah Alamat' })).toHaveLength(5);
  expect(screen.getByRole('button', { name: 'Tambah Alamat Lain' })).toBeDisabled();
});

// The leading zero explains two rows: "0" turns into an empty field and is reported as required,
// while "00" turns into "0" and is reported as below 1.
test.each([
  ['Masukkan Ongkos Kirim', '', 'Ongkos kirim wajib diisi'],
  ['Pengiriman Minimum', '0', 'Pengiriman minimum wajib diisi'],
  ['Pengiriman Minimum', '1000', 'Pengiriman minimum maksimal 3 digit'],
  ['Pengiriman Maksimum', '00', 'Pengiriman maksimum minimal 1 digit'],
  ['Masukkan radius maksimum', '', 'Radius pengiriman maksimum wajib diisi'],
])('%s with "%s" keeps the settings from being saved', async (name, text, message) => {
  // The field is found by its placeholder or its label, whichever the row names.
  const app = await openSettings();
  await app.open();
  await app.type(name, text);
  await app.press('Simpan');
  await app.waitFor(message);
  expect(app.asked('PUT')).toEqual([]);
  // Switched off, the own courier's fields no longer count.
  await app.press('Layanan Pengiriman Pribadi');
  // The bad value is still in the form, yet this save goes through.
  await app.press('Simpan');
  await app.waitFor('Pengiriman telah disimpan.');
});
