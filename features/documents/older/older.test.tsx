/*
 * Tests the older document form and the file previews through the whole app, with a simulated
 * device and market. The form is opened without params to add and with an `id` to change, and the
 * body of the request shows which fields each way sends.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { fileOf, openDevice } from '../../../testing/device';
import { openApp } from '../../../testing/openApp';

const pdf = (size?: number) => fileOf('izin.pdf', 'application/pdf', size);

test('a document is added with a small file only, and the next one starts empty', async () => {
  // Two picks in a row: the first file has 1.5 MB and is refused at the limit of 1 MB, the second
  // is small and takes its place.
  openDevice([pdf(1_500_000)], [pdf()]);
  const app = await openApp('formDoc', { signedIn: true, from: 'help' });
  await app.type('Nama Dokumen', 'Izin Usaha');
  await app.type('Nomor Dokumen', 'IU-1');
  await app.press('Klik untuk upload dokumen');
  await app.waitFor('File melebihi 1 MB');
  await app.press('Simpan');
  // The refused file blocks "Simpan", although the name and number are filled in.
  expect(app.market.control.requests('/add-document')).toEqual([]);
  await app.press('Klik untuk upload dokumen');
  await app.press('Seumur Hidup');
  await app.press('Simpan');
  await app.waitFor('Dokumen berhasil ditambahkan');
  const [sent] = app.market.control.requests('/add-document');
  expect(sent?.body).toMatchObject({
    document_name: 'Izin Usaha',
    document_number: 'IU-1',
    select_expired: 'true',
  });
  expect(sent?.body).not.toHaveProperty('has_expired');
  await app.press('OK');
  await app.waitForRoute('help');
});

test('a stored document that a lost connection kept back comes with "Coba Lagi"', async () => {
  const app = await openApp('help', { signedIn: true });
  // Each GET is dropped until `clearRoutes`, so the retry is the first load that can succeed.
  app.market.control.route({ method: 'GET', path: '/*', drop: true });
  await act(async () => nav.navigate('formDoc', { id: '7' }));
  await app.waitFor(/Koneksi Anda terputus/);
  await app.press('OK');
  app.market.control.clearRoutes();
  await app.press('Coba Lagi');
  await waitFor(() => expect(screen.getByDisplayValue('IU-2020-114')).toBeOnTheScreen());
  expect(app.sees('Coba Lagi')).toBe(false);
});

test('a change starts from the stored document and still needs a file', async () => {
  openDevice([pdf()]);
  const app = await openApp('formDoc', { signedIn: true, params: { id: '7' } });
  const path = '/edit-document';
  await app.waitFor('Ubah Dokumen');
  expect(app.sees('Nama Dokumen')).toBe(false);
  await app.press('Klik untuk upload dokumen');
  app.market.control.route({ method: 'PATCH', path, refuse: 'Nomor ganda' });
  await app.press('Simpan');
  await app.waitFor('Nomor ganda');
  await app.press('OK');
  expect(app.route()?.name).toBe('formDoc');
  // Number and validity come from the stored document, as only a file was picked here.
  expect(app.market.control.requests(path)[0]?.body).toMatchObject({
    document_number: 'IU-2020-114',
    select_expired: 'false',
  });
});

test.each([
  ['previewSDM', 'CV/Resume'],
  ['previewJob', 'Bukti Pekerjaan'],
  ['previewSPT', 'Lampiran'],
] as const)('%s shows a file under "%s" and saves it', async (key, title) => {
  const device = openDevice();
  const params = { link: 'https://files.umkm.example/seed/faktur.pdf?v=1' };
  const app = await openApp(key, { signedIn: true, from: 'help', params });
  await app.waitFor(title);
  await app.press('Unduh');
  await app.waitFor('File berhasil di download');
  // A slash would not do in a file name: "CV/Resume" is saved as "CV-Resume.pdf". The "?v=1" of
  // the link stays out of the extension.
  expect(device.saved[0]?.name).toBe(`${title.replace('/', '-')}.pdf`);
});
