/*
 * Walks a seller through the products: searching, deleting, previewing, choosing a category,
 * adding, changing and unpublishing, and being led to missing fields. The tests share small steps
 * for the form: its hint must be closed first, a photo goes into a named slot, and confirm() saves
 * and dismisses the answer. Results are checked on the screen, in the queries and bodies of the
 * request log, and in the marketplace's own account.
 */
import type { Page } from '@playwright/test';
import { resolve } from 'node:path';
import { button, chooseFile, expect, expectScreen, openScreen, test } from './app.ts';

const PICTURES = resolve(import.meta.dirname, '../sandbox/files/oss/mobile/seller');
const PHOTO = `${PICTURES}/transaction-process.png`;
const OTHER_PHOTO = `${PICTURES}/header-website.jpg`;

const NAME = 'Kopi Arabika 250gr';
const DESCRIPTION = 'Biji kopi arabika dari Gayo, disangrai setiap Senin pagi.';
const FORM = '/v2/seller/product';

/** The form explains itself once, and its page waits for that. */
async function closeHint(app: Page) {
  await button(app, 'Mengerti').click();
  await expect(button(app, 'Mengerti')).toBeHidden();
}

/** Picks a file for the empty slot of this name. */
async function addPhoto(app: Page, slot: string, file: string) {
  await button(app, slot).click();
  await chooseFile(app, button(app, 'Galeri'), file);
  // The slot loses this name once it holds a picture, so the wait ends when the photo has been
  // taken in.
  await expect(button(app, slot)).toBeHidden();
}

/**
 * The message decides which outcome is expected, so the same steps serve a success, a refusal and
 * a lost connection. Pressing OK at the end leaves the screen free for another try.
 */
async function confirm(app: Page, message: string | RegExp) {
  await button(app, 'Simpan').click();
  await button(app, 'Ya, Sudah Sesuai').click();
  await expect(app.getByText(message)).toBeVisible();
  await button(app, 'OK').click();
}

test('a seller finds products by name and by category, and deletes one', async ({
  seller: app,
  shop,
}) => {
  // A function, because the log grows: each call looks at the newest request for the list at that
  // moment.
  const lastQuery = () => shop.market.control.requests('/V2/seller/product').at(-1)?.query;
  await button(app, 'Produk').click();
  await button(app, 'Data Produk').click();
  await expect(app.getByRole('tab', { name: 'Semua (200)' })).toBeVisible();

  const search = app.getByPlaceholder('Cari nama produk');
  await search.fill('batik');
  await search.press('Enter');
  await expect(app.getByText('Kain Batik Tulis')).toBeVisible();
  // The exact comparison also shows that a search starts at page 1 and carries no leftover filter.
  expect(lastQuery()).toEqual({ page: '1', keyword: 'batik' });
  await search.fill('');

  await button(app, 'Filter').click();
  await app.getByText('Pilih Kategori').click();
  await app.getByPlaceholder('Cari kategori').fill('makanan');
  // Waits until the search has narrowed the categories, before one of them is pressed.
  await expect(app.getByText('Busana', { exact: true })).toBeHidden();
  await app.getByText('Makanan dan Minuman', { exact: true }).click();
  await app.getByText('Pilih Sub Kategori').click();
  await app.getByText('Minuman', { exact: true }).click();
  await button(app, 'Tampilkan Hasil').click();
  await expect(app.getByText(/^Kopi Robusta/)).toBeVisible();
  // Kept for after the deletion: the list must then be asked for with this same query, so the
  // filter survives while the count falls from 200 to 199.
  const filtered = lastQuery();
  expect(filtered).toMatchObject({ category: expect.stringContaining('minuman') });

  await button(app, 'Hapus Produk').first().click();
  await button(app, 'Yakin').click();
  await expect(app.getByText('Produk berhasil dihapus')).toBeVisible();
  await expect(app.getByRole('tab', { name: 'Semua (199)' })).toBeVisible();
  expect(lastQuery()).toEqual(filtered);
});

test('a seller looks at a product, its reviews and its link', async ({ seller: app }) => {
  await openScreen(app, 'productList');
  const search = app.getByPlaceholder('Cari nama produk');
  await search.fill('kain batik');
  await search.press('Enter');
  // The tab counts all products, not the matches, so it still says 200 during a search.
  await expect(app.getByRole('tab', { name: 'Semua (200)' })).toBeVisible();
  await expect(app.getByText('Kemeja Batik Lengan Panjang')).toBeHidden();

  await button(app, 'Preview').first().click();
  await expect(app.getByText('2 Ulasan')).toBeVisible();
  await button(app, 'Bagikan').click();
  await expect(app.getByText(/\/product\/kain-batik-tulis-parang-2-meter\//)).toBeVisible();
  await button(app, 'Tutup').click();
  await button(app, 'Kembali').click();
  await expect(app.getByText(/^Kain Batik Tulis/).first()).toBeVisible();
  // The search must still hold after returning from the preview. Emptying the field then brings
  // the other products back without pressing Enter.
  await expect(app.getByText('Kemeja Batik Lengan Panjang')).toBeHidden();
  await search.fill('');
  await expect(app.getByText('Kemeja Batik Lengan Panjang')).toBeVisible();
});

test('a seller picks a category level by level, then another by its name', async ({
  seller: app,
}) => {
  await openScreen(app, 'addProduct');
  await closeHint(app);
  await app.getByLabel('Nama Produk', { exact: true }).fill('Kemeja');
  await app.getByText('Pilih Kategori Produk').click();
  // Nothing has been chosen yet, so there is nothing to save. The button has to become usable
  // through the three levels picked next.
  await expect(button(app, 'Simpan')).toBeDisabled();
  for (const name of ['Busana', 'Batik', 'Kemeja Batik']) await button(app, name).click();
  await button(app, 'Simpan').click();
  // Pressing the chosen path opens the picker again. It must remember the choice, which is why
  // saving is possible straight away.
  await app.getByText('Busana / Batik / Kemeja Batik').first().click();

  await expect(button(app, 'Simpan')).toBeEnabled();
  await app.getByPlaceholder('Cari Kategori').fill('gerabah');
  await app.getByText('Keramik dan Gerabah').click();
  await button(app, 'Simpan').click();
  await expect(
    app.getByText('Kerajinan / Keramik dan Tekstil / Keramik dan Gerabah'),
  ).toBeVisible();
  // Going to the picker and back twice must not have cost what was typed into the form.
  await expect(app.getByLabel('Nama Produk', { exact: true })).toHaveValue('Kemeja');
});

test('a seller adds a product with a photo', async ({ seller: app, shop }) => {
  const { requests } = shop.market.control;
  await button(app, 'Produk').click();
  await button(app, 'Tambah Produk').click();
  await closeHint(app);

  // Typed key by key, unlike fill(), to act like a person: 18 characters, 20 ms apart. The checks
  // below allow one request for the words and one for the categories, not one per key.
  await app.getByLabel('Nama Produk', { exact: true }).pressSequentially(NAME, { delay: 20 });
  await app.getByRole('radio', { name: 'Makanan dan Minuman / Minuman / Kopi' }).click();
  expect(requests('/recommendation/bad-words/checker')).toHaveLength(1);
  const found = requests().filter(({ path }) => path.startsWith('/category/recommended/'));
  expect(found.map(({ query }) => query)).toEqual([{ type: '1' }]);

  await app.getByLabel('Deskripsi Produk').fill(DESCRIPTION);
  await addPhoto(app, 'Foto Utama', PHOTO);
  await app.getByRole('radio', { name: 'Harga Normal' }).click();
  await app.getByLabel('Harga Satuan').fill('10000');
  // The amount shown follows the price as it is typed: 10.000 becomes 9.925, which is 75 less.
  await expect(app.getByText('Rp 9.925')).toBeVisible();
  await app.getByPlaceholder('Stok Produk').fill('5');
  await app.getByRole('radio', { name: 'Tidak Mengetahui' }).click();
  // Weight and measures are still missing, so saving must not be possible yet. They are filled in
  // right after this.
  await expect(button(app, 'Simpan')).toBeDisabled();
  await app.getByPlaceholder('Berat Produk').fill('1');
  for (const side of ['Panjang', 'Lebar', 'Tinggi']) {
    await app.getByPlaceholder(side, { exact: true }).fill('10');
  }

  // Nothing of the form is lost when it is refused, nor with the connection.
  const once = { method: 'POST', path: FORM, times: 1 };
  // With times: 1 the rule is used up by one request. The first try is refused, the second is cut
  // off, and the third reaches the marketplace with nothing typed again.
  shop.market.control.route({ ...once, refuse: 'Coba lagi nanti' });
  await confirm(app, 'Coba lagi nanti');
  shop.market.control.route({ ...once, drop: true });
  // After a cut connection the app can't know whether the product was stored, and the message has
  // to say so.
  await confirm(app, /mungkin sudah tersimpan/);
  await confirm(app, 'Produk berhasil ditambahkan');
  await expect(app.getByText('Daftar Produk')).toBeVisible();
  await button(app, 'Nanti Dulu').click();

  // The form has made way for the list.
  await button(app, 'Kembali').click();
  await expectScreen(app, 'gateProduct');

  // The form was sent more than once, so the last request is the one that succeeded. Its body
  // holds numbers as text, such as stock '5', while the stored price below is the number 10000.
  const [sent] = requests(FORM).slice(-1);
  expect(sent?.body).toMatchObject({ product_type: '1', tkdn_type: '3', pph: 'pph22', stock: '5' });
  expect(shop.market.account().products[0]).toMatchObject({
    name: NAME,
    price_before_ppn: 10_000,
    category: { grand_child: { name: 'Kopi' } },
    assets: [{ type: 'image' }],
  });
});

test('a seller changes a product and takes it off the shop', async ({ seller: app, shop }) => {
  await button(app, 'Produk').click();
  await button(app, 'Data Produk').click();
  await button(app, 'Ubah Produk').first().click();
  await closeHint(app);
  // The product is fetched once and looked at again after saving, so the later checks rely on the
  // marketplace changing this same object. The name shown in the form confirms that it belongs to
  // the first row.
  const [product] = shop.market.account().products;
  await expect(app.getByLabel('Nama Produk', { exact: true })).toHaveValue(product?.name ?? '');
  // Taken as a number before saving, since the list of pictures grows. With 2 pictures the empty
  // slot is "Foto 3", and 3 are expected afterwards.
  const before = product?.assets?.length ?? 0;
  await app.getByLabel('Harga Satuan').fill('123000');
  await addPhoto(app, `Foto ${before + 1}`, OTHER_PHOTO);
  await confirm(app, 'Produk berhasil diperbarui');
  await button(app, 'Nanti Dulu').click();
  await expect(app.getByText('Rp123.000')).toBeVisible();
  expect(product?.assets).toHaveLength(before + 1);

  await button(app, 'Ubah Produk').first().click();
  await button(app, 'Unpublish').click();
  await expect(app.getByText('Berhasil menyimpan produk')).toBeVisible();
  await expectScreen(app, 'productList');
  expect(product?.publish).toBe(false);
});

test('the form names what it lacks and leads there; a wide window frames all of it', async ({
  seller: app,
}) => {
  await app.setViewportSize({ width: 1280, height: 900 });
  await openScreen(app, 'addProduct');
  // A ratio of 1 asks for the whole button to be in view, not just a part of it.
  await expect(button(app, 'Mengerti')).toBeInViewport({ ratio: 1 });
  await closeHint(app);
  const name = app.getByLabel('Nama Produk', { exact: true });
  // Without this the next check would prove nothing: the field has to be out of view before the
  // button leads to it.
  await expect(name).not.toBeInViewport();
  await button(app, 'Lengkapi Nama Produk').click();
  await expect(name).toBeInViewport({ ratio: 1 });
  await name.fill(NAME);
  await app.getByLabel('Deskripsi Produk', { exact: true }).fill(DESCRIPTION);
  await app.getByRole('radio', { name: 'Makanan dan Minuman / Minuman / Kopi' }).click();
  // With name, description and category given, the button now names the photo as what is missing
  // next.
  await button(app, 'Lengkapi Foto Produk').click();
  await expect(button(app, 'Foto Utama')).toBeInViewport({ ratio: 1 });
});

test('a part of the form that is higher than the page is led to by its top', async ({
  seller: app,
}) => {
  await button(app, 'Produk').click();
  await button(app, 'Data Produk').click();
  await button(app, 'Ubah Produk').first().click();
  await closeHint(app);
  await app.getByRole('radio', { name: 'Harga Tempo' }).click();
  // Scrolls away from the prices first, so that the button has to bring them back.
  await app.getByPlaceholder('Berat Produk').scrollIntoViewIfNeeded();
  await button(app, 'Lengkapi Harga Tempo').click();
  // The heading stands at the top of the part. Seeing all of it shows that the page stopped there
  // and not at the middle or the end.
  await expect(app.getByText('Harga Produk', { exact: true })).toBeInViewport({ ratio: 1 });
});
