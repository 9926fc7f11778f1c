import { button, expect, openScreen, test } from './app.ts';

test('a seller finds products by name and by category, and deletes one', async ({
  seller: app,
  shop,
}) => {
  const lastQuery = () => shop.market.control.requests('/V2/seller/product').at(-1)?.query;
  await button(app, 'Produk').click();
  await button(app, 'Data Produk').click();
  await expect(app.getByRole('tab', { name: 'Semua (200)' })).toBeVisible();

  const search = app.getByPlaceholder('Cari nama produk');
  await search.fill('batik');
  await search.press('Enter');
  await expect(app.getByText('Kain Batik Tulis')).toBeVisible();
  expect(lastQuery()).toEqual({ page: '1', keyword: 'batik' });

  await button(app, 'Filter').click();
  await app.getByText('Pilih Kategori').click();
  await app.getByPlaceholder('Cari kategori').fill('makanan');
  await expect(app.getByText('Busana', { exact: true })).toBeHidden();
  await app.getByText('Makanan dan Minuman', { exact: true }).click();
  await app.getByText('Pilih Sub Kategori').click();
  await app.getByText('Minuman', { exact: true }).click();
  await button(app, 'Tampilkan Hasil').click();
  await expect(app.getByText(/^Kopi Robusta/)).toBeVisible();

  await button(app, 'Hapus Produk').first().click();
  await button(app, 'Yakin').click();
  await expect(app.getByText('Produk berhasil dihapus')).toBeVisible();
  await expect(app.getByRole('tab', { name: 'Semua (199)' })).toBeVisible();
  expect(lastQuery()).toEqual({ page: '1' });
});

test('a seller looks at a product, its reviews and its link', async ({ seller: app, shop }) => {
  const lastQuery = () => shop.market.control.requests('/V2/seller/product').at(-1)?.query;
  await openScreen(app, 'productList');
  const search = app.getByPlaceholder('Cari nama produk');
  await search.fill('kain batik');
  await search.press('Enter');
  await expect(app.getByRole('tab', { name: 'Semua (200)' })).toBeVisible();
  await expect(app.getByText('Kemeja Batik Lengan Panjang')).toBeHidden();

  await button(app, 'Preview').first().click();
  await expect(app.getByText('2 Ulasan')).toBeVisible();
  await button(app, 'Bagikan').click();
  await expect(app.getByText(/\/product\/kain-batik-tulis-parang-2-meter\//)).toBeVisible();
  await button(app, 'Tutup').click();
  await button(app, 'Kembali').click();
  await expect(app.getByText('Kemeja Batik Lengan Panjang')).toBeVisible();
  expect(lastQuery()).toEqual({ page: '1' });
});

test('a seller picks a category level by level, then another by its name', async ({
  seller: app,
}) => {
  await openScreen(app, 'addProduct');
  await button(app, 'Mengerti').click();
  await app.getByLabel('Nama Produk', { exact: true }).fill('Kemeja');
  await app.getByText('Pilih Kategori Produk').click();
  await expect(button(app, 'Simpan')).toBeDisabled();
  for (const name of ['Busana', 'Batik', 'Kemeja Batik']) await button(app, name).click();
  await button(app, 'Simpan').click();
  await app.getByText('Busana / Batik / Kemeja Batik').first().click();

  await expect(button(app, 'Simpan')).toBeEnabled();
  await app.getByPlaceholder('Cari Kategori').fill('gerabah');
  await app.getByText('Keramik dan Gerabah').click();
  await button(app, 'Simpan').click();
  await expect(
    app.getByText('Kerajinan / Keramik dan Tekstil / Keramik dan Gerabah'),
  ).toBeVisible();
  await expect(app.getByLabel('Nama Produk', { exact: true })).toHaveValue('Kemeja');
});
