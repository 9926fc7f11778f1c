/*
 * Tests the machine form and its list through the whole app, down to the bodies that are sent. The
 * first test goes through the refused inputs and then saves the largest amount allowed. The others
 * change a stored machine and open the form with parameters that lack a machine or name another
 * one.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { openApp } from '../../../testing/openApp';

const PATH = '/seller/machine-equipment';

const save = () => expect(screen.getByRole('button', { name: 'Simpan' }));

test('each field says what is wrong with it, and only a complete machine can be saved', async () => {
  const app = await openApp('formTools', { signedIn: true, from: 'tools' });
  const name = 'Nama Mesin/Alat';
  // Each case is typed over the one before it. Lengths lie just past the limits: 101 letters for a
  // maximum of 100, and 15 digits for a maximum of 14.
  const cases: [field: string, typed: string, message: string][] = [
    [name, '  ', 'Nama mesin/alat wajib diisi'],
    [name, 'A', 'Nama mesin/alat minimum 2 karakter'],
    [name, 'a'.repeat(101), 'Nama mesin/alat maksimum 100 karakter'],
    [name, 'Mesin-1', 'Nama mesin/alat hanya dapat diinput dengan alphanumeric'],
    ['Jumlah', '007', 'Jumlah minimum 1 digit'],
    ['Jumlah', '1'.repeat(15), 'Jumlah maksimum 14 karakter'],
  ];
  await app.type(name, 'x');
  for (const [field, typed, message] of cases) {
    await app.type(field, typed);
    // The typed text is compared along with the result, so that a failure shows which case it was.
    expect([typed, app.sees(message)]).toEqual([typed, true]);
  }
  await app.type(name, 'Mesin Bubut 2');
  await app.type('Jumlah', '99999999999999');
  // The name and the amount are valid here; only the year is still missing.
  save().toBeDisabled();
  // The pattern includes the start of the placeholder, so it finds the field only while no year is
  // chosen.
  await app.press(/^Tahun Pembuatan.*Masukan/);
  // "199" keeps 1998 and drops 2001, whose disappearance shows that the search has taken effect.
  await app.type('Cari Tahun Pembuatan', '199');
  await app.waitUntilGone('2001');
  await app.press('1998');
  save().toBeEnabled();
  await app.press('Simpan');
  await app.waitFor('Mesin & peralatan telah ditambahkan.');
  await app.waitFor('Mesin Bubut 2');
  const bodies = app.market.control.requests(PATH).filter(({ method }) => method === 'POST');
  expect(bodies.map(({ body }) => body)).toEqual([
    { machinery_name: 'Mesin Bubut 2', amount: 99_999_999_999_999, production_year: '1998' },
  ]);
});

test('a machine is changed from its dots; as it stands it can be saved at once', async () => {
  const app = await openApp('tools', { signedIn: true });
  await app.press('Pilihan');
  await app.press('Ubah Mesin & Peralatan');
  await app.waitForRoute('formTools');
  save().toBeEnabled();
  await app.type('Jumlah', '4');
  await app.press('Simpan');
  await app.waitFor('Mesin & peralatan telah diubah.');
  const changes = app.market.control.requests(`${PATH}/machine-1`);
  // Only the amount was typed; the name and year must come back from the stored record.
  expect(changes.map(({ method, body }) => [method, body])).toEqual([
    ['PUT', { machinery_name: 'Mesin Potong Kayu', amount: 4, production_year: '2019' }],
  ]);
});

test('a message that opens the form without a machine gets the form that adds one', async () => {
  const app = await openApp('formTools', { signedIn: true, params: { action: 'edit' } });
  await app.waitFor('Tambah Mesin & Peralatan');
});

test('a message that names another machine leaves the open form with its own', async () => {
  const app = await openApp('tools', { signedIn: true });
  await app.press('Pilihan');
  await app.press('Ubah Mesin & Peralatan');
  await app.waitForRoute('formTools');
  // The open form is handed machine-2, yet the change must go to machine-1, the record it started
  // with.
  await act(async () => nav.navigate('formTools', { action: 'edit', item: { _id: 'machine-2' } }));
  await app.press('Simpan');
  await app.waitFor('Mesin & peralatan telah diubah.');
  expect(app.market.control.requests(`${PATH}/machine-1`)).toHaveLength(1);
});
