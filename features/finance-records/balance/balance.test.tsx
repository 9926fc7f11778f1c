/*
 * Opens the app at a route, types and presses as a seller would, then checks both what the screen
 * says and which requests reached the market that stands behind the app. The tests cover the sum
 * rule (assets equal liabilities plus equity), zeros against empty fields, and when an edit may be
 * saved. `app.market.control` records the requests and can make one fail.
 */
import { screen } from '@testing-library/react-native';
import { openApp } from '../../../testing/openApp';

const PATH = '/seller/balance-sheet';
const NOTICE = /^Perubahan yang Anda lakukan belum aktif/;
const UNBALANCED = 'Nilai Aktiva harus sama dengan Nilai Pasiva ditambah Nilai Ekuitas';

/**
 * Returns the expectation itself, so that a test goes on with `toBeDisabled()` or `toBeEnabled()`.
 * The button is looked up anew at each call.
 */
const save = () => expect(screen.getByRole('button', { name: 'Simpan' }));

test('a balance sheet is added once it adds up', async () => {
  const app = await openApp('neraca', { signedIn: true });
  await app.press('+ Tambah Neraca');
  await app.waitForRoute('formBalance');
  await app.type('Aktiva (Asset)', '0');
  // A lone 0 for the assets counts as not filled in, and the sum isn't judged yet.
  expect([app.sees('Aktiva (Asset) wajib diisi'), app.sees(UNBALANCED)]).toEqual([true, false]);
  await app.type('Aktiva (Asset)', '150');
  await app.type('Passiva (Liability)', '100');
  // Equity is still empty, so 150 against 100 is no mismatch yet. Once it is 60, the sum is 160
  // and the message shows.
  expect(app.sees(UNBALANCED)).toBe(false);
  await app.type('Ekuitas (Equity)', '60');
  expect(app.sees(UNBALANCED)).toBe(true);
  await app.type('Omset bersih', '200');
  await app.press(/^Tahun/);
  await app.press('2023');
  // All fields are filled by now, so only the sum of 160 against 150 holds the button back; equity
  // of 50 sets it right.
  save().toBeDisabled();
  await app.type('Ekuitas (Equity)', '50');
  expect(app.sees(UNBALANCED)).toBe(false);
  // Drops the requests made on the way here, so that the list below holds only what saving causes.
  app.market.control.clearRequests();
  await app.press('Simpan');
  await app.waitFor('Neraca telah ditambahkan.');
  await app.waitFor('Rp150');
  const sent = app.market.control.requests();
  expect(sent.map(({ method, query, body }) => [method, query, body])).toEqual([
    // What is there before it, should its answer get lost.
    ['GET', { page: '1' }, {}],
    ['POST', {}, { year: '2023', asset: 150, liability: 100, equity: 50, net_turnover: 200 }],
    ['GET', { page: '1' }, {}],
  ]);
});

test('a company without debts or sales enters its balance sheet', async () => {
  const app = await openApp('formBalance', { signedIn: true, from: 'neraca' });
  await app.press(/^Tahun/);
  await app.press('2023');
  await app.type('Aktiva (Asset)', '150');
  await app.type('Ekuitas (Equity)', '150');
  // Liabilities and turnover are empty here. A typed 0 is accepted for both, unlike for the
  // assets, and is sent as the number 0.
  save().toBeDisabled();
  await app.type('Passiva (Liability)', '0');
  await app.type('Omset bersih', '0');
  await app.press('Simpan');
  await app.waitFor('Neraca telah ditambahkan.');
  const [sent] = app.market.control.requests(PATH).filter(({ method }) => method === 'POST');
  expect(sent?.body).toMatchObject({ liability: 0, net_turnover: 0 });
});

test('a stored one can be saved when something differs, the same year picked again too', async () => {
  const app = await openApp('neraca', { signedIn: true });
  await app.press('Pilihan');
  await app.press('Ubah Neraca');
  await app.waitForRoute('formBalance');
  save().toBeDisabled();
  expect(app.sees(NOTICE)).toBe(false);
  await app.press(/^Tahun/);
  await app.press('2024');
  // Picking the year is enough to open the button, even when it is the year the sheet already has.
  save().toBeEnabled();
  expect(app.sees(NOTICE)).toBe(true);
  // Refuses one PUT only, so the second press goes through without anything being typed again.
  app.market.control.route({ method: 'PUT', path: `${PATH}/:id`, refuse: 'Belum bisa', times: 1 });
  await app.press('Simpan');
  await app.waitFor('Belum bisa');
  app.market.control.clearRequests();
  await app.press('Simpan');
  await app.waitFor('Neraca telah diubah.');
  // An edit sends its PUT straight away, without the GET that goes before the POST of a new sheet.
  expect(app.market.control.requests().map(({ method }) => method)).toEqual(['PUT', 'GET']);
});

test('a sheet whose amounts have come as texts adds up, and one that is missing is no 0', async () => {
  // Joined as texts, '100' and '50' would give '10050' and never match '150'; the form has to add
  // them as numbers.
  const item = { asset: '150', liability: '100', equity: '50', net_turnover: null, year: 2023 };
  // `as never` gets the amounts past the type of the params, which has no room for texts.
  const params = { action: 'edit', item: { _id: 'balance-1', ...item } } as never;
  const app = await openApp('formBalance', { signedIn: true, params });
  await app.press(/^Tahun/);
  await app.press('2022');
  // The year differs and the sum is right, so what still holds the button back is the turnover of
  // null.
  save().toBeDisabled();
  await app.type('Omset bersih', '300');
  expect(app.sees(UNBALANCED)).toBe(false);
  save().toBeEnabled();
});
