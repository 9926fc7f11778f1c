/*
 * Follows a seller's documents from the form to the list, and checks both the messages on screen
 * and the requests the market received. choosePdf attaches the file in all three tests, while
 * cardOf finds a document in the list. Recorded requests are cleared just before a step whose own
 * requests are to be counted; otherwise earlier ones would be included. The last test changes the
 * account's data first and reloads, so that the app starts with the tax number lacking.
 */
import type { Page } from '@playwright/test';
import { button, chooseFile, expect, expectScreen, openScreen, pdf, test } from './app.ts';

const LIST = '/seller/documents';

async function choosePdf(app: Page) {
  await button(app, 'Klik untuk upload dokumen').click();
  await chooseFile(app, button(app, 'Dokumen'), pdf('surat.pdf'));
  await expect(app.getByText('surat.pdf')).toBeVisible();
}

/** The card of one document: what is between its name and its button. */
const cardOf = (app: Page, name: string) =>
  app
    .locator('div')
    .filter({ hasText: name })
    .filter({ has: app.getByRole('button') })
    .last();

test('a seller gives a document, which then waits for the admins', async ({
  seller: app,
  shop,
}) => {
  const { control, act } = shop.market;
  await app.getByRole('tab', { name: 'Akun' }).click();
  control.clearRequests();
  await button(app, 'Dokumen').click();
  // A locator is looked up anew at each use, so this one still works after the form has closed and
  // under another tab.
  const card = cardOf(app, 'TDP (Tanda Daftar Perusahaan)');
  await card.scrollIntoViewIfNeeded();
  // Opening the list and scrolling to the card may load the first page once, and no other.
  expect(control.requests(LIST).map(({ query }) => query)).toEqual([{ page: '1' }]);

  await card.getByRole('button', { name: 'Ubah' }).click();
  await expect(app.getByText('Ubah Dokumen TDP (Tanda Daftar Perusahaan)')).toBeVisible();
  await app.getByLabel('Nomor Dokumen').fill('ABC123');
  await choosePdf(app);
  // Saved too early on purpose: without a validity the form must ask for one.
  await button(app, 'Simpan').click();
  await expect(app.getByText('Berlaku sampai wajib diisi')).toBeVisible();
  await app.getByRole('radio', { name: 'Pilih Tanggal' }).click();
  // Next year is worked out from today, so the chosen date lies ahead whenever the test runs.
  await app.getByRole('radio', { name: String(new Date().getFullYear() + 1) }).click();
  await button(app, 'Pilih Tanggal').click();
  control.clearRequests();
  await button(app, 'Simpan').dblclick();
  await expect(app.getByText('Berhasil mengubah dokumen')).toBeVisible();
  // The first request is kept for the checks below. The rest must be empty, or the double click
  // saved twice.
  const [sent, ...others] = control.requests(`${LIST}/tdp_file`);
  expect(others).toEqual([]);
  // Compares the order of the fields too, not just their presence.
  expect(Object.keys(sent?.body ?? {})).toEqual(['doc_number', 'valid_until', 'forever', 'file']);
  expect(sent?.body).toMatchObject({ doc_number: 'ABC123', forever: 'false' });

  // Cleared so that the double press on "Ok" can be shown to load the list a single time.
  control.clearRequests();
  await button(app, 'Ok').dblclick();
  await expectScreen(app, 'document');
  await expect(card.getByText('ABC123')).toBeVisible();
  await expect(card.getByText('Direview')).toBeVisible();
  expect(control.requests(LIST)).toHaveLength(1);
  await card.getByRole('button', { name: 'Lihat Detail' }).click();
  await expect(app.getByText('Detail Dokumen')).toBeVisible();
  // While the document is under review, its details offer no way to delete it.
  await expect(button(app, 'Hapus')).toHaveCount(0);
  await button(app, 'Tutup').click();

  act.adminApprovesDocument('tdp_file');
  await app.getByRole('tab', { name: 'Disetujui' }).click();
  await expect(card.getByText('ABC123')).toBeVisible();
});

test('why a save was refused goes as the seller saves again', async ({ seller: app, shop }) => {
  const { control } = shop.market;
  // The pattern refuses a change to whichever document is saved, until clearRoutes lets the second
  // attempt through.
  control.route({ method: 'PATCH', path: `${LIST}/*`, refuse: 'Dokumen sedang diperiksa' });
  await openScreen(app, 'document');
  await cardOf(app, 'TDP (Tanda Daftar Perusahaan)').getByRole('button', { name: 'Ubah' }).click();
  await app.getByLabel('Nomor Dokumen').fill('ABC123');
  await app.getByRole('radio', { name: 'Seumur Hidup' }).click();
  await choosePdf(app);
  await button(app, 'Simpan').click();
  const refusal = app.getByText('Dokumen sedang diperiksa');
  await expect(refusal).toBeVisible();
  control.clearRoutes();
  await button(app, 'Simpan').click();
  await expect(app.getByText('Berhasil mengubah dokumen')).toBeVisible();
  // Reads the count once, without retrying. An expectation that waits would also pass if the old
  // refusal lingered beside the success message and went away later.
  expect(await refusal.count()).toBe(0);
});

test('a seller without a tax number has to give it before anything else', async ({
  seller: app,
  shop,
}) => {
  const { control, account } = shop.market;
  const { user, documents } = account();
  // Works on the market's own records, so the app learns of it when it loads again. The number and
  // its document are both emptied to keep the two in agreement.
  Object.assign(user.seller ?? {}, { npwp: '' });
  Object.assign(documents.find(({ type }) => type === 'npwp_file') ?? {}, { data: {} });
  await app.reload();
  await expectScreen(app, 'documentForm');
  await expect(app.getByText(/^Anda diwajibkan melengkapi NPWP/)).toBeVisible();
  await expect(button(app, 'Kembali')).toHaveCount(0);

  const number = app.getByLabel('Nomor Dokumen');
  await number.fill('01.234.567.8-901.000');
  // Dots and the hyphen are dropped on entry, which leaves the 15 digits.
  await expect(number).toHaveValue('012345678901000');
  await app.getByRole('radio', { name: 'Seumur Hidup' }).click();
  await choosePdf(app);
  await button(app, 'Simpan').click();
  await expect(app.getByText('Berhasil mengubah dokumen')).toBeVisible();
  const [sent] = control.requests(`${LIST}/npwp_file`);
  // A document valid for life is sent without valid_until, unlike the dated one in the first test.
  expect(Object.keys(sent?.body ?? {})).toEqual(['doc_number', 'forever', 'file']);
  expect(sent?.body).toMatchObject({ forever: 'true' });

  control.clearRequests();
  await button(app, 'Ok').click();
  await expectScreen(app, 'HomeStack');
  // Waits until the app has asked for the documents again. The pause and second look then show
  // that the answer doesn't send the seller back to the form.
  await expect.poll(() => control.requests(LIST).length).toBeGreaterThan(0);
  await app.waitForTimeout(1000);
  await expectScreen(app, 'HomeStack');
});
