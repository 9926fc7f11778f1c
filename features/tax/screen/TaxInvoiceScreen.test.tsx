/*
 * Tests the whole screen inside the running app, with a simulated market behind it: which state of
 * the certificate shows what, what stays usable when a load fails, and how little is drawn again
 * while typing. `open` first goes to another screen, changes the certificate in the seller's
 * account, and only then opens the tax screen, so that its first load already finds the change.
 * Tests that need the first load itself to fail set up their routes in the same gap.
 */
import { screen } from '@testing-library/react-native';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import type { Sertel } from '../../../services/types/tax';
import { fileOf, openDevice } from '../../../testing/device';
import { openApp } from '../../../testing/openApp';
import { rerendersOf } from '../../../testing/rerenders';
import { settle } from '../../../testing/time';

const SERTEL = '/seller/efaktur/sertel';
const NSFP = '/seller/efaktur/nsfp';
const COUNT = `${NSFP}/count`;
const TOUR = 'nsfp_efaktur';

// One test turns the flag off, and the object is shared by the whole module, so it is set again
// before each test.
beforeEach(() => {
  FEATURE_FLAG.EFAKTUR = true;
});

/** The screen of a seller whose certificate differs so from the seed's; {} for none. */
async function open(change?: Partial<Sertel>, seen = [TOUR]) {
  // The tour counts as seen unless a test says otherwise; else its steps would stand over the
  // screen.
  const app = await openApp('help', { signedIn: true, seen });
  const { tax } = app.market.account();
  // Three cases: no argument keeps the seed's certificate, {} removes it, and anything else is
  // laid over the seed's fields.
  if (change) tax.sertel = Object.keys(change).length > 0 ? { ...tax.sertel, ...change } : {};
  await app.open('tax-invoice');
  await settle(500);
  return app;
}

test('a build without e-Faktur says so, also to a seller who uses it', async () => {
  FEATURE_FLAG.EFAKTUR = false;
  const app = await open();
  expect(app.sees('Layanan Sedang Dalam Pemeliharaan')).toBe(true);
  expect(app.sees('Tambah NSFP')).toBe(false);
  // The search hangs on the active certificate and not on the flag, so it is still there.
  await app.press('Cari NSFP');
  await app.waitForRoute('search-tax-invoice');
});

const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();
/**
 * The buttons found are filtered in this order, so the expected lists below have to follow it too.
 */
const BUTTONS = [
  'Aktifkan Sekarang',
  'Ajukan Kembali',
  'Aktifkan Kembali',
  'Cabut Berkas',
  'Belum diverifikasi?',
  'Hubungi CS',
];

// Each row gives the title, the change to the certificate, the hours since its upload, and the
// buttons. The two waiting rows, with 23 and 25 hours, show that the ways to ask for help appear
// only after about a day.
test.each<[string, Partial<Sertel>, number, string[]]>([
  ['Aktifkan E-Faktur', {}, 0, ['Aktifkan Sekarang']],
  ['Pengajuan Sedang Diproses!', { status_efaktur: 'WAITING' }, 23, []],
  [
    'Pengajuan Sedang Diproses!',
    { status_efaktur: 'WAITING' },
    25,
    ['Belum diverifikasi?', 'Hubungi CS'],
  ],
  ['Pengajuan Gagal', { status_efaktur: 'REJECTED' }, 1, ['Ajukan Kembali']],
  [
    'Fitur eFaktur Pajak Otomatis Sudah Dinonaktifkan.',
    { status_efaktur: 'APPROVED' },
    99,
    ['Aktifkan Kembali', 'Cabut Berkas'],
  ],
  ['Pencabutan Berkas Dalam Proses.', { revoke_data: true }, 1, ['Hubungi CS']],
])('without an active certificate: %s %p, %p hours old', async (title, state, hours, buttons) => {
  // The row without a certificate has to stay {}: adding `is_active` and `upload_at` would turn it
  // into an inactive one.
  const isEmpty = Object.keys(state).length === 0;
  const app = await open(isEmpty ? {} : { ...state, is_active: false, upload_at: hoursAgo(hours) });
  expect(app.sees(title)).toBe(true);
  // Comparing the whole list also proves that none of the other buttons is shown.
  expect(BUTTONS.filter(app.sees)).toEqual(buttons);
});

// Whole weeks are counted from 7 days on, so 28 days read as 4 weeks. With 29 the badge is gone,
// and renewing moves from the card to the top of the menu.
test.each([
  [0, 'Habis Masa Berlaku', 'Deaktivasi Fitur E-Faktur'],
  [6, '6 Hari Lagi', 'Deaktivasi Fitur E-Faktur'],
  [7, '1 Minggu Lagi', 'Deaktivasi Fitur E-Faktur'],
  [28, '4 Minggu Lagi', 'Deaktivasi Fitur E-Faktur'],
  [29, undefined, 'Perbarui Sertifikat'],
])('a certificate with %p days left', async (expired, badge, firstInMenu) => {
  const app = await open({ expired });
  // Matches either wording of the badge, for the row that expects none at all.
  const badges = [/Habis Masa/, /(Hari|Minggu) Lagi/].some(app.sees);
  expect(badge ? app.sees(badge) : badges).toBe(badge !== undefined);
  // Checked before the menu opens, since the menu offers the renewal in every row.
  expect(app.sees('Perbarui Sertifikat')).toBe(badge !== undefined);
  await app.press('Menu sertifikat');
  await settle(500);
  expect(app.sees(firstInMenu)).toBe(true);
  expect(app.sees('Perbarui Sertifikat')).toBe(true);
});

test('what can’t be loaded is offered again; the rest stays in use', async () => {
  const app = await openApp('help', { signedIn: true, seen: [TOUR] });
  const { control } = app.market;
  // Certificate and counts each fail once and are offered again separately: the first retry below
  // brings the certificate, the second the counts.
  control.route({ method: 'GET', path: SERTEL, drop: true, times: 1 });
  control.route({ method: 'GET', path: COUNT, drop: true, times: 1 });
  await app.open('tax-invoice');
  await app.press('Coba Lagi');
  await app.waitFor('Sertifikat Elektronik');
  await settle(500);
  expect(app.sees(/^Stok NSFP/)).toBe(false);
  // Sorts while the counts are missing, so the choice has to wait until there is a list to apply
  // it.
  for (const name of ['Urutkan', 'Angka Terbesar', 'Terapkan']) await app.press(name);
  await settle(500);
  // No list has taken it up yet; the next one does.
  await app.press('Urutkan');
  await app.press('Tutup');
  await app.press('Coba Lagi');
  await app.waitFor('Stok NSFP (5)');
  await app.waitFor('Urutkan: Angka Terbesar');
});

test('a certificate that can’t be loaded again leaves the lists as they are', async () => {
  const app = await open();
  const { control } = app.market;
  control.route({ method: 'GET', path: SERTEL, refuse: 'Server penuh' });
  await app.press('eFaktur Terbit (3)');
  await settle(500);
  // Shows that the certificate was really asked for again and refused; otherwise the checks below
  // would pass without any failure.
  expect(control.requests(SERTEL).length).toBeGreaterThan(1);
  expect(app.sees('Nomor Invoice')).toBe(true);
  expect(app.sees('Coba Lagi')).toBe(false);
});

test('what may have been stored shows by itself where the message sends the seller', async () => {
  const app = await open();
  await app.press('Tambah NSFP');
  await app.type('Nomor Seri Faktur Pajak', '0012400000077');
  await app.press('Pastikan nomor yang diisi sudah benar karena tidak bisa diubah.');
  await app.press('Simpan');
  // What was there before can't be loaded, so that nothing can be looked up later.
  app.market.control.route({ method: 'GET', path: NSFP, drop: true, times: 1 });
  // The number is stored but its answer is lost, so the app can't know the outcome. The stock goes
  // from 5 to 6 although the message only says "mungkin".
  app.market.control.route({ method: 'POST', path: NSFP, drop: 'after', times: 1 });
  await app.press('Lanjutkan');
  await app.waitFor(/^NSFP 001-24.00000077 mungkin sudah tersimpan/);
  await app.waitFor('Stok NSFP (6)');
  await screen.findByLabelText('Hapus 001-24.00000077');
});

test('a refusal is no lack of a certificate', async () => {
  const app = await openApp('help', { signedIn: true, seen: [TOUR] });
  app.market.account().tax.sertel = {};
  const { control } = app.market;
  // The account has no certificate and the first answer is a refusal, so both cases leave the
  // screen without data. Only the answer after the retry may lead to the activation.
  control.route({ method: 'GET', path: SERTEL, refuse: 'Server penuh', times: 1 });
  await app.open('tax-invoice');
  await app.waitFor('Server penuh');
  expect(app.sees('Aktifkan E-Faktur')).toBe(false);
  await app.press('Coba Lagi');
  await app.waitFor('Aktifkan E-Faktur');
});

test('the sorting offered is that of the tab in view, also after a search', async () => {
  const app = await open();
  await app.press('eFaktur Terbit (3)');
  await app.press('Cari NSFP');
  await app.waitForRoute('search-tax-invoice');
  await app.press('Kembali');
  await app.waitForRoute('tax-invoice');
  // The option awaited next is about the invoice's date, which shows that the sheet still follows
  // the tab chosen before the search.
  await app.press('Urutkan');
  await app.waitFor('Tanggal Invoice Terlama');
});

test('without any counts the open screen stops asking for them', async () => {
  const app = await openApp('help', { signedIn: true, seen: [TOUR] });
  const { control } = app.market;
  // Answers that succeed but carry no counts: the tabs show 0, and the missing data must not be
  // taken for a reason to ask again.
  control.route({ method: 'GET', path: COUNT, withoutData: true });
  await app.open('tax-invoice');
  await app.waitFor('Stok NSFP (0)');
  await app.press('Gagal Terbit (0)');
  await app.waitFor('Detail Transaksi');
  await settle(1000);
  // Clears what opening the screen and the tab has caused; the ten seconds after it must then pass
  // without a request to any path.
  control.clearRequests();
  await settle(10_000);
  expect(control.requests()).toEqual([]);
});

test('five steps explain the numbers, the last two on the lists themselves', async () => {
  // `undefined` keeps the seed's certificate, and the empty list leaves the tour unseen, so that
  // it starts.
  const app = await open(undefined, []);
  const steps = [
    /pilih Tambah NSFP/,
    /Pilih metode input/,
    /Jika akan menginput/,
    /^Setelah/,
    /^NSFP yang/,
  ];
  for (const [at, text] of steps.entries()) {
    await app.waitFor(text);
    await settle(500);
    // Exactly one step may be in view at a time.
    expect(steps.filter(app.sees)).toEqual([text]);
    await app.press(at === 4 ? 'Selesai' : 'Lanjutkan');
  }
  await settle(500);
  expect(steps.some(app.sees)).toBe(false);
  // The tour ends up among the seller's flags in the account, not just in the app's state.
  expect(app.market.account().user.seller?.flagging).toContain(TOUR);
});

test('typing a number renders nothing but the form again', async () => {
  const app = await open();
  await app.press('Tambah NSFP');
  await settle(500);
  const drawn = await rerendersOf(() => app.type('Nomor Seri Faktur Pajak', '0000000000010'));
  // Proves that the measurement caught something; with an empty result the checks below would mean
  // nothing.
  expect(drawn).toContain('FormMain');
  for (const part of ['AddSheet', 'TaxInvoice', 'NsfpList', 'CertificateCard']) {
    expect(drawn).not.toContain(part);
  }
  // A press on the tab in view costs nothing of it.
  await app.press('Satuan');
  // The thirteen digits are shown in groups of 3, 2 and 8, and the press has not emptied the
  // field.
  expect(screen.getByDisplayValue('000-00.00000010')).toBeTruthy();
});

/**
 * Finds the button anew on each call and returns the open expectation, to which the caller adds
 * the matcher.
 */
const save = () => expect(screen.getByRole('button', { name: 'Simpan' }));

test('a certificate that names no town is renewed with the one that is chosen', async () => {
  openDevice([fileOf('perusahaan.p12', '')]);
  // The key is present with the value `undefined`, so spreading it over the seed's certificate
  // removes the town and keeps the rest.
  const app = await open({ signing_location: undefined });
  await app.press('Menu sertifikat');
  await app.press('Perbarui Sertifikat');
  await app.waitFor('01.234.567.8-901.000');
  await app.press('Lanjutkan');
  await app.press('Klik untuk unggah dokumen');
  // The help stands over the form, which waits below.
  await app.type('Passphrase', 'RahasiaSertifikat');
  await app.press('Apa itu Sertifikat Elektronik?');
  await app.waitFor('Pelajari Lebih Lanjut');
  await app.press('Tutup');
  await app.waitUntilGone('Pelajari Lebih Lanjut');
  // The name was filled in before the help opened, so finding it shows that the form was not
  // mounted afresh.
  expect(screen.getByDisplayValue('Budi Santoso')).toBeOnTheScreen();
  // The file and the passphrase are given, so the town is all that still keeps the button
  // disabled.
  save().toBeDisabled();
  await app.press(/^Alamat NPWP, /);
  await app.press('DKI Jakarta, Jakarta Selatan, Tebet');
  save().toBeEnabled();
});
