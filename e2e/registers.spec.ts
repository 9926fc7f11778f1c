/*
 * Drives the seller's company registers from an empty list through to the detail view, against a
 * sandbox market whose state the tests also read and write directly. Each test empties its
 * register before opening the screen, adds one entry through the form and compares what the market
 * recorded. The test then plays the administrator through market.act, since an entry has to be
 * approved before the later steps. Approval happens on the market's side, so the list is pulled
 * down to fetch it before the entry is changed or deleted.
 */
import { button, chooseFile, expect, expectScreen, pdf, pullDown, test } from './app.ts';

test('a shareholder is added, approved, changed and seen beside the old share', async ({
  seller,
  shop,
}) => {
  const { market } = shop;
  // Reads the market's log afresh at each call, so a count covers the whole test up to that moment
  // and not just the last press.
  const sent = (method: string) =>
    market.control
      .requests()
      .filter((request) => request.method === method && request.path.includes('/shareholders'));
  // The array is emptied before the screen is opened; otherwise entries already on the account
  // would keep the empty-list text away.
  market.account().registers.shareholders = [];
  await seller.getByRole('tab', { name: 'Akun' }).click();
  await seller.getByText('Pengaturan Perusahaan').click();
  await seller.getByText('Pemegang Saham', { exact: true }).click();
  await expect(seller.getByText('Belum ada data apapun.')).toBeVisible();

  await button(seller, 'Tambah Pemegang Saham').click();
  await seller.getByLabel('Nama Pemegang Saham').fill('Pemilik Uji');
  await seller.getByLabel('Persentase Kepemilikan').fill('40');
  await seller.getByRole('radio', { name: 'Perseorangan' }).click();
  await seller.getByRole('radio', { name: 'Lokal' }).click();
  // The double click stands for an impatient seller: the second press must not send a second
  // shareholder. The comparison of the full list of POST bodies below fails if it does.
  await button(seller, 'Simpan').dblclick();
  await expect(seller.getByText('Pemegang saham telah ditambahkan')).toBeVisible();
  await expect(seller.getByText('40%')).toBeVisible();
  // The share typed as '40' has to leave as the number 40, and the two radio choices as numeric
  // codes. toEqual on the array also fixes the count at one.
  expect(sent('POST').map(({ body }) => body)).toEqual([
    { name: 'Pemilik Uji', percentage: 40, type: 1, citizenship: 1 },
  ]);
  // An entry that still waits for approval offers no menu, so it can be neither changed nor
  // deleted yet.
  await expect(button(seller, 'Pilihan')).toHaveCount(0);

  market.act.adminApprovesRegister('shareholders');
  await button(seller, 'Tutup pemberitahuan').click();
  await pullDown(seller);
  await button(seller, 'Pilihan').click();
  await button(seller, 'Ubah Pemegang Saham').click();
  await expectScreen(seller, 'formCompanyShareHolder');
  const share = seller.getByLabel('Persentase Kepemilikan');
  // Waiting for the stored 40 proves that the form opened with the approved values, and keeps the
  // new figure from being typed before they are there.
  await expect(share).toHaveValue('40');
  await share.fill('50');
  await button(seller, 'Simpan').click();
  await expect(seller.getByText('Pemegang saham telah diubah')).toBeVisible();
  expect(sent('PUT')).toHaveLength(1);

  // After the change the entry waits for approval again: its menu is still there, but without the
  // delete choice.
  await button(seller, 'Pilihan').click();
  await expect(button(seller, 'Hapus')).toHaveCount(0);
  await seller.getByRole('button', { name: 'Lihat Detail' }).click();
  // The detail view puts a space before the percent sign while the list shows '40%'. The exact
  // match ties 50 to the current value, and the next line finds the approved 40 beside it.
  await expect(seller.getByText('50 %', { exact: true })).toBeVisible();
  await expect(seller.getByText('Data Sebelumnya: 40 %')).toBeVisible();
});

test('a member of the staff is added with a CV, approved and deleted', async ({ seller, shop }) => {
  const { market } = shop;
  const sent = (method: string) =>
    market.control
      .requests()
      .filter((request) => request.method === method && request.path.includes('/human-resource'));
  market.account().registers.human_resources = [];
  await seller.getByRole('tab', { name: 'Akun' }).click();
  await seller.getByText('Pengaturan Perusahaan').click();
  await seller.getByText('SDM', { exact: true }).click();
  await expect(seller.getByText('Belum ada data apapun.')).toBeVisible();

  await button(seller, '+ Tambah SDM').click();
  // Labels match on a part of their text by default, so exact keeps 'Nama' from also taking a
  // longer label that contains it.
  await seller.getByLabel('Nama', { exact: true }).fill('Pegawai Uji');
  await seller.getByRole('radio', { name: 'Tenaga Terampil' }).click();
  await seller.getByLabel('Bidang SDM').fill('Arsitek');
  await seller.getByLabel('Pengalaman Bekerja').fill('5');
  await button(seller, 'Klik untuk upload dokumen').click();
  await chooseFile(seller, button(seller, 'Dokumen'), pdf('cv.pdf'));
  await expect(seller.getByText('cv.pdf')).toBeVisible();
  await button(seller, 'Simpan').dblclick();
  await expect(seller.getByText('SDM telah ditambahkan.')).toBeVisible();
  await expect(seller.getByText('Tenaga Terampil • Arsitek')).toBeVisible();
  // Here the type and the years of experience travel as the strings '2' and '5', unlike the
  // shareholder's numbers. The CV is compared by the name, type and size that the market recorded
  // for it.
  expect(sent('POST').map(({ body }) => body)).toEqual([
    {
      name: 'Pegawai Uji',
      type: '2',
      field: 'Arsitek',
      experience: '5',
      resume: { name: 'cv.pdf', type: 'application/pdf', size: 8 },
    },
  ]);

  market.act.adminApprovesRegister('human_resources');
  await button(seller, 'Tutup pemberitahuan').click();
  await pullDown(seller);
  // Waits until the approved status has arrived in both places, so that the detail is opened from
  // the refreshed entry.
  await expect(seller.getByText('Disetujui')).toHaveCount(2);
  await button(seller, 'Lihat Detail').click();
  await button(seller, 'Hapus').click();
  // Confirming twice may still send one DELETE, which the count below checks.
  await button(seller, 'Yakin').dblclick();
  await expect(seller.getByText('SDM telah dihapus.')).toBeVisible();
  expect(sent('DELETE')).toHaveLength(1);
  // A deleted entry doesn't vanish from the list; it stays with a status that says so.
  await expect(seller.getByText('Dihapus', { exact: true })).toBeVisible();
});

test('a balance sheet is added, approved, changed and seen beside the old figures', async ({
  seller,
  shop,
}) => {
  const { market } = shop;
  // Lists every method together with its query, so the order of reads and writes can be compared
  // as well as their number.
  const sent = () =>
    market.control.requests('/seller/balance-sheet').map(({ method, query }) => [method, query]);
  market.account().registers.balance_sheets = [];
  await seller.getByRole('tab', { name: 'Akun' }).click();
  await button(seller, 'Keuangan').click();
  await button(seller, 'Neraca').click();
  await expect(seller.getByText('Belum ada data apapun.')).toBeVisible();

  const type = (field: string, amount: string) => seller.getByLabel(field).fill(amount);
  await button(seller, '+ Tambah Neraca').click();
  await seller.getByText('Pilih', { exact: true }).click();
  await seller.getByText('2023', { exact: true }).click();
  // The figures balance: 150 = 100 + 50. The later change moves asset and liability together, 170
  // = 120 + 50, and leaves equity alone.
  await type('Aktiva (Asset)', '150');
  await type('Passiva (Liability)', '100');
  await type('Ekuitas (Equity)', '50');
  await type('Omset bersih', '200');
  // Drops the reads made while the screen was opened, so that the list below holds just what
  // saving causes.
  market.control.clearRequests();
  await button(seller, 'Simpan').dblclick();
  await expect(seller.getByText('Neraca telah ditambahkan.')).toBeVisible();
  await expect(seller.getByText('Rp150', { exact: true })).toBeVisible();
  // Saving reads the first page, posts once in spite of the double click, then reads the first
  // page again to show the new sheet.
  expect(sent()).toEqual([
    ['GET', { page: '1' }],
    ['POST', {}],
    ['GET', { page: '1' }],
  ]);
  // The amounts are stored as numbers and the year as a string. Matching against an array also
  // requires its length to agree, so a second sheet would fail here.
  expect(market.account().registers.balance_sheets).toMatchObject([
    { year: '2023', asset: 150, liability: 100, equity: 50, net_turnover: 200 },
  ]);

  market.act.adminApprovesRegister('balance_sheets');
  await button(seller, 'Tutup pemberitahuan').click();
  await pullDown(seller);
  await button(seller, 'Pilihan').click();
  await button(seller, 'Ubah Neraca').click();
  await type('Aktiva (Asset)', '170');
  await type('Passiva (Liability)', '120');
  market.control.clearRequests();
  await button(seller, 'Simpan').click();
  await expect(seller.getByText('Neraca telah diubah.')).toBeVisible();
  // The request that carries the change isn't among those recorded under this path; what shows
  // here is the single reload of the list after it.
  expect(sent()).toEqual([['GET', { page: '1' }]]);
  await expect(seller.getByText('Diubah', { exact: true })).toBeVisible();
  await button(seller, 'Pilihan').click();
  await button(seller, 'Lihat Detail').click();
  await expect(seller.getByText('Rp170', { exact: true })).toBeVisible();
  await expect(seller.getByText('Data Sebelumnya: Rp150')).toBeVisible();
});
