/*
 * Adds and changes a tax return through the app and checks what reaches the market. The first test
 * covers the field messages, a refused file and a closed gallery before saving; the second saves a
 * change and looks at how old and new values are shown until it is agreed.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { fileOf, openDevice } from '../../../testing/device';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

const PATH = '/seller/annual-tax';
const NUMBER = 'Nomor';

/**
 * Presses nothing: it returns the expectation on the button, and the caller adds the matcher.
 */
const save = () => expect(screen.getByRole('button', { name: 'Simpan' }));

test('a tax return is added with its year, number and document', async () => {
  const app = await openApp('spt', { signedIn: true });
  // One entry for each time a picker opens, in order: a file over the limit, one that fits, then
  // nothing, as when the gallery is closed.
  openDevice(
    [fileOf('besar.pdf', 'application/pdf', 5_100_000)],
    [fileOf('spt.pdf', 'application/pdf')],
    [],
  );
  await app.press('Tambah SPT Pajak Tahunan');
  await app.waitForRoute('formSPT');
  for (const [typed, message] of [
    ['-', 'Nomor harus berupa angka'],
    ['', 'Nomor wajib diisi'],
  ] as const) {
    // "-" has no digit and fails the check; the empty text fails as required. The typed text
    // stands in both arrays so that a failure shows which one it was.
    await app.type(NUMBER, typed);
    expect([typed, app.sees(message)]).toEqual([typed, true]);
  }
  await app.type(NUMBER, '');
  // One key more than there is room for.
  await userEvent.type(screen.getByLabelText(NUMBER), 'S-12/SPT/2023-01');
  await app.press(/^Tahun/);
  await app.press('2023');
  await app.press('Klik untuk upload dokumen');
  await app.press('Dokumen');
  await app.waitFor('File terlalu besar, maksimum 5 MB.');
  // The refused file alone must block saving, as year and number are filled in.
  save().toBeDisabled();
  await app.press('Dokumen');
  await app.waitFor('spt.pdf');
  // Who closes the gallery keeps what he has chosen.
  await app.press('spt.pdf');
  await app.press('Galeri');
  await settle(100);
  await app.press('Simpan');
  await app.waitFor('SPT pajak tahunan telah ditambahkan.');
  // The number typed has 16 characters and the field takes 15, so the last 1 is lost.
  await app.waitFor('S-12/SPT/2023-0');
  // The list is read from the same path, so only the POST requests count.
  const posts = app.market.control.requests(PATH).filter(({ method }) => method === 'POST');
  expect(posts.map(({ body }) => body)).toEqual([
    {
      year: '2023',
      tax_number: 'S-12/SPT/2023-0',
      attachment: { name: 'spt.pdf', type: 'application/pdf', size: 10 },
    },
  ]);
});

test('a changed number goes without the stored document and shows beside the old one', async () => {
  const app = await openApp('spt', { signedIn: true });
  await app.press('Lihat Data');
  await app.press('Ubah');
  await app.waitForRoute('formSPT');
  await app.press(/^Tahun/);
  await app.press('2024');
  // Picking the year that is already stored is no change, unlike in the balance sheet form.
  save().toBeDisabled();
  await app.type(NUMBER, '99');
  await app.press('Simpan');
  await app.waitFor('SPT pajak tahunan telah diubah.');
  const [change] = app.market.control.requests(`${PATH}/tax-2024`);
  expect([change?.method, change?.body]).toEqual(['PATCH', { year: '2024', tax_number: '99' }]);

  await app.press('Tutup');
  // The card already shows the proposed number, while the detail still names the old one and
  // offers no removal.
  await app.waitFor('99');
  await app.press('Lihat Data');
  expect(app.sees('Data Sebelumnya: 0123456789')).toBe(true);
  expect(app.sees('Hapus')).toBe(false);
});
