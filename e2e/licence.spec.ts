/*
 * Takes one business licence from the form through refusal and revision to the grant. It is a
 * single long test because each part builds on what the one before has left in the account and on
 * the screens. `market.act` plays the marketplace's side, and after each of its decisions the page
 * is pulled down to show the new state. `sent` picks the licence's requests out of all others, and
 * the log is cleared shortly before each submission so that only its own requests are compared.
 */
import type { Page } from '@playwright/test';
import { button, expect, expectScreen, openScreen, pullDown, test } from './app.ts';

/** Picks a row of one of the marketplace's long lists. */
async function choose(app: Page, field: string, row: string, keyword?: string) {
  await button(app, field).click();
  // Without a keyword the row has to be in the list as it opens. The wait at the end keeps the
  // next step from pressing into a list that is still closing.
  if (keyword) await app.getByPlaceholder(/^Cari /).fill(keyword);
  await app.getByText(row).click();
  await button(app, 'Pilih').click();
  await expect(button(app, 'Pilih')).toBeHidden();
}

test('a business licence is applied for, refused, revised and granted', async ({
  seller: app,
  shop,
}) => {
  const { market } = shop;
  const sent = () =>
    market.control
      .requests()
      .filter(({ path }) => path.endsWith('-seller-nib'))
      .map(({ method, body }) => ({ method, body }));
  await openScreen(app, 'register-nib-form');

  await app.getByLabel('Nama Lengkap').fill('Siti Rahayu');
  await app.getByLabel('Nomor KTP (NIK)').fill('3174012345678901');
  await button(app, 'Tanggal Lahir, Pilih tanggal lahir').click();
  // Only the year is chosen. Month and day stay as the wheels offer them, so the expected body
  // fixes no more than "1990-".
  await app.getByRole('radio', { name: '1990', exact: true }).click();
  await button(app, 'Pilih Tanggal').click();
  await app.getByRole('radio', { name: 'Perempuan' }).click();
  await app.getByLabel('Nomor Handphone').fill('081234567890');
  await choose(app, 'Alamat Sesuai KTP, Pilih Kelurahan', 'Tebet Barat, Tebet, Jakarta Selatan');
  await button(app, 'Selanjutnya').click();

  await app.getByLabel('Total Modal Dasar').fill('50000000');
  const kbli = 'Klasifikasi Baku Lapangan Usaha Indonesia (KBLI)';
  await choose(app, `${kbli}, Pilih KBLI`, 'Industri Batik - ');
  const location = 'Lokasi Usaha, Cari nama desa atau kelurahan';
  await choose(app, location, 'Sanur, Denpasar Selatan', 'sanur');
  await app.getByLabel('Detail Alamat').fill('Jl. Melati No. 5');
  await app.getByLabel('Luas Tanah').fill('0120');
  await app.getByLabel('Jumlah Tenaga Kerja').fill('8');
  await app.getByLabel('Produk/Jasa yang ditawarkan').fill('Batik tulis');
  await app.getByLabel('Omzet/Kapasitas').fill('900000000');
  await button(app, 'Simpan').click();
  market.control.clearRequests();
  await button(app, 'Ajukan Sekarang').dblclick();
  await expect(app.getByText('Pengajuan daftar NIB telah dikirim.')).toBeVisible();
  // Some values are sent in another form than they were typed: 081234567890 becomes 6281234567890
  // and 0120 becomes "120". The two sums of money go as numbers, the land and the number of
  // workers as strings.
  const body = {
    nama: 'Siti Rahayu',
    nomor_induk: '3174012345678901',
    tanggal_lahir: expect.stringMatching(/^1990-\d\d-\d\d$/),
    jenis_kelamin: 'P',
    telp: '6281234567890',
    daerah_id: '3174011001',
    total_modal_dasar: 50_000_000,
    kbli: '13134',
    id_ruang_lingkup: '21',
    proyek_daerah_id: '5171011003',
    alamat: 'Jl. Melati No. 5',
    luas_tanah: '120',
    satuan: '',
    jumlah_tki_l: '8',
    jenis_produksi: 'Batik tulis',
    kapasitas: 900_000_000,
  };
  // The list is exact and in order, so the double press may cause only one POST.
  expect(sent()).toEqual([
    // What there is before it, should its answer get lost.
    { method: 'GET', body: {} },
    { method: 'POST', body },
    { method: 'GET', body: {} },
  ]);
  await button(app, 'Ok').click();
  await expectScreen(app, 'register-nib-detail');
  await expect(app.getByText('Sedang Direview')).toBeVisible();

  market.act.adminRefusesLicence();
  await pullDown(app);
  await button(app, 'Revisi & Ajukan kembali').click();
  // The form comes filled with what was sent before, and shows the number without its 62.
  await expect(app.getByLabel('Nomor Handphone')).toHaveValue('81234567890');
  await button(app, 'Selanjutnya').click();
  await app.getByLabel('Detail Alamat').fill('Jl. Melati No. 7');
  await button(app, 'Simpan').click();
  market.control.clearRequests();
  await button(app, 'Ajukan Sekarang').click();
  await button(app, 'Ok').click();
  await expectScreen(app, 'register-nib-detail');
  // The revision is a PATCH, and it carries the whole body again, not just the changed address.
  // The requests to read the licence that may surround it don't matter here.
  expect(sent()).toContainEqual({
    method: 'PATCH',
    body: { ...body, alamat: 'Jl. Melati No. 7' },
  });

  market.act.adminGrantsLicence();
  await pullDown(app);
  // The page from before the revision is below it.
  await expect(app.getByText('Silakan Check Email Anda').last()).toBeVisible();
});
