/*
 * Takes a seller through turning on E-Faktur in the browser: the certificate is uploaded, the
 * market approves it, and a range of serial numbers is entered. Both halves run in one session on
 * one market, so their order matters: the stock shows up once the approval is in. The market
 * records each request, and the record is cleared before a step whose traffic is counted.
 */
import type { Page } from '@playwright/test';
import { button, chooseFile, expect, expectScreen, signInWith, test } from './app.ts';

const E = '/seller/efaktur';
const PASSPHRASE = 'RahasiaSertifikat';

async function openFromBeranda(app: Page) {
  await button(app, 'E-Faktur').click();
  await expectScreen(app, 'tax-invoice');
}

/** What the browser keeps of the app. */
const keptBy = (app: Page) =>
  app.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));

test('a seller hands in the certificate, and once it is approved enters serial numbers', async ({
  app,
  shop,
}) => {
  const { control, act } = shop.market;
  const logged: string[] = [];
  app.on('console', (message) => logged.push(message.text()));
  // Emptied before signing in, so that the page offers activation and the stock later counts from
  // 0.
  Object.assign(shop.market.account().tax, { nsfp: [], sertel: {} });
  await signInWith(app, shop, 'EFAKTUR', 'EFAKTUR_CANCEL', 'EFAKTUR_REVISION');

  await openFromBeranda(app);
  await expect(app.getByText('Aktifkan E-Faktur')).toBeVisible();
  await button(app, 'Aktifkan Sekarang').click();
  // Cleared once the activation page is open, so the count of one covers what the next press
  // brings on.
  control.clearRequests();
  await button(app, 'Ya, Belum Terdaftar').click();
  await expect(app.getByText('Nomor Peserta Wajib Pajak')).toBeVisible();
  expect(control.requests('/seller/npwp/efaktur')).toHaveLength(1);
  // Polled, since the areas may be asked for a moment after the text shows.
  await expect.poll(() => control.requests('/areas').length).toBe(1);
  await button(app, 'Lanjutkan').click();

  // The file comes without a MIME type, and the upload has to go through all the same.
  const certificate = { name: 'perusahaan.p12', mimeType: '', buffer: Buffer.from('sertifikat') };
  await chooseFile(app, button(app, 'Klik untuk unggah dokumen'), certificate);
  await expect(app.getByText('perusahaan.p12')).toBeVisible();
  await app.getByLabel('Passphrase', { exact: true }).fill(PASSPHRASE);
  await app.getByRole('button', { name: /^Alamat NPWP/ }).click();
  await app.getByText('Jawa Barat, Kota Bandung, Coblong').click();
  await app.getByLabel('Nama Penandatangan').fill('Pemilik Uji');
  await expect(app.getByLabel('Nama Penandatangan')).toHaveValue('PEMILIK UJI');
  await app.getByLabel('Jabatan Penandatangan').fill('Direktur');
  // The double click stands for an impatient seller: the second press must not upload again, hence
  // the single request below.
  await button(app, 'Simpan').dblclick();
  await expect(app.getByText('Sertifikat elektronik berhasil diunggah')).toBeVisible();
  await expect(app.getByText('Pengajuan Sedang Diproses!')).toBeVisible();
  const uploads = control.requests(`${E}/upload-sertel`);
  expect(uploads).toHaveLength(1);
  expect(uploads[0]?.body).toMatchObject({
    signer: 'PEMILIK UJI',
    signatory_position: 'Direktur',
    npwp_seller_address: expect.stringMatching(/, Kota Bandung$/),
  });
  // Looked for after the upload has succeeded, when the passphrase has been through the form and
  // the request.
  expect(await keptBy(app)).not.toContain(PASSPHRASE);
  expect(logged.join()).not.toContain(PASSPHRASE);

  await button(app, 'Kembali').click();
  await expectScreen(app, 'HomeStack');
  // Approved while the seller is on the home screen, so the page must ask for the certificate anew
  // when it opens.
  act.adminApprovesCertificate();
  control.clearRequests();
  await openFromBeranda(app);
  await expect(app.getByText('Stok NSFP (0)')).toBeVisible();
  await expect(app.getByText('Untuk menambah nomor NSFP, pilih Tambah NSFP.')).toBeVisible();
  await expect(app.getByText('Belum ada data')).toBeVisible();
  expect(control.requests(`${E}/sertel`)).not.toEqual([]);
  expect(control.requests(`${E}/nsfp`).map(({ query }) => query)).toEqual([
    { status: 'available', limit: '10', page: '1', sort_serial_number: 'asc' },
  ]);
  await button(app, 'Lewati').click();

  await button(app, 'Tambah NSFP').click();
  await app.getByRole('tab', { name: 'Banyak Sekaligus' }).click();
  // Typed key by key, so the field formats as it goes: 0000000000012 becomes 000-00.00000012.
  await app.getByLabel('Nomor Awal').pressSequentially('0000000000010');
  await app.getByLabel('Nomor Akhir').pressSequentially('0000000000012');
  await expect(app.getByLabel('Nomor Akhir')).toHaveValue('000-00.00000012');
  await app.getByRole('checkbox').last().click();
  await button(app, 'Simpan').click();
  // Both ends count: 10, 11 and 12 make 3.
  await expect(app.getByText('Total NSFP:').locator('xpath=following-sibling::*[1]')).toHaveText(
    '3',
  );
  control.clearRequests();
  await button(app, 'Lanjutkan').dblclick();
  await expect(app.getByText('Stok NSFP (3)')).toBeVisible();
  await expect(app.getByText('000-00.00000011')).toBeVisible();
  const asked = control.requests().filter(({ path }) => path.startsWith(`${E}/nsfp`));
  // Sorted because the order of the requests doesn't matter here, while their number does: a
  // double click still makes one POST.
  expect(asked.map(({ method, path }) => `${method} ${path}`).toSorted()).toEqual([
    // Also right before the sending, should its answer get lost.
    `GET ${E}/nsfp`,
    `GET ${E}/nsfp`,
    `GET ${E}/nsfp/count`,
    `POST ${E}/nsfp`,
  ]);
});
