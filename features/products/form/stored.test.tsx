/*
 * Saves products through the form and compares them with what the test market holds afterwards.
 * Stored products are changed directly in the market's account, either before the form opens, to
 * set up a case, or while it is open, to act as a change from elsewhere. The last test fills in an
 * empty form and checks where each value ends up.
 */
import { act } from '@testing-library/react-native';
import { navigationRef } from '../../../core/navigation/navigation';
import { setWalkthroughCore } from '../../../core/session/profile';
import { fileOf, openDevice } from '../../../testing/device';
import { openApp } from '../../../testing/openApp';

/**
 * Without an `id` the form opens empty, for a new product.
 */
const show = (id?: string) => act(async () => navigationRef.navigate('addProduct', { id }));

async function open() {
  const app = await openApp('gateProduct', { signedIn: true });
  app.store.dispatch(setWalkthroughCore('preOrder', true));
  // Saving takes three presses in this order: the button, the confirmation and the closing
  // message.
  const save = async () => {
    await app.press('Simpan');
    await app.press('Ya, Sudah Sesuai');
    await app.press('OK');
  };
  return { ...app, save };
}

/**
 * What saving does change: a weight such as 1.4 kg comes back as 1400 with the unit "gram".
 */
const IN_GRAMS = { weight: 1400, weight_volume: 1573, weight_unit: 'gram' };

// Columns: what is special about the product, its key, the differences expected after saving, and
// values put on the stored product before the form opens.
test.each<[string, string, object, object?]>([
  ['a discount', 'kemeja-batik', {}],
  ['prices for credit', 'kertas-a4', { ...IN_GRAMS, weight: 2200, weight_volume: 525 }],
  ['a time to make it', 'kaos-sablon', {}],
  ['a certificate', 'lemari-arsip', {}],
  ['neither tax', 'lukisan-sawah', { ...IN_GRAMS, weight: 2200, weight_volume: 3683 }],
  ['a unit and files of its own', 'pelatihan-k3', {}],
  ['a fraction of a kilogram', 'sepatu-safety', IN_GRAMS],
  ['a TKDN value of the seller’s own reckoning', 'stempel', {}, { tkdn_type: 2, tkdn_value: 30 }],
  ['a tax under its older name', 'sewa-truk', {}, { pph: 'pph4(2) 4%' }],
  ['a tax that isn’t offered for goods', 'stempel', {}, { pph: 'pph4(2) 4%' }],
])('a product with %s that is saved unchanged stays so', async (_, key, more, own = {}) => {
  const app = await open();
  // Looked up again on each call, so the check also holds if saving replaces the object.
  const product = () => app.market.account().products.find(({ _id }) => _id === `product-${key}`);
  Object.assign(product() ?? {}, own);
  await show(`product-${key}`);
  // A copy, because saving may change the stored object itself, and the comparison would then be
  // of the object with itself.
  const before = structuredClone(product());
  await app.save();
  // Without this the test would also pass if nothing had been sent.
  expect(app.market.control.requests(`/v2/seller/product/product-${key}`)).toHaveLength(1);
  expect(product()).toEqual({ ...before, ...more });
});

test('a count that the seller left alone isn’t taken back to what the form opened with', async () => {
  const app = await open();
  const product = app.market.account().products.find(({ _id }) => _id === 'product-kopi-lampung');
  await show('product-kopi-lampung');
  await app.waitFor('Nama Produk');
  // The stock drops while the form is open, as it would after an order. The form still holds the
  // old count, and `stockOf` leaves it out because the seller didn't touch it.
  Object.assign(product ?? {}, { stock: 2 });
  await app.type('Nama Produk', 'Kopi Lampung Pilihan');
  await app.save();
  expect(product).toMatchObject({ name: 'Kopi Lampung Pilihan', stock: 2 });
});

test('"Unpublish" keeps what was typed in the form, and says that it isn’t saved', async () => {
  const app = await open();
  await show('product-kopi-lampung');
  await app.waitFor('Nama Produk');
  await app.type('Nama Produk', 'Kopi Lampung Pilihan');
  await app.press('Unpublish');
  // The product is taken offline at once, while the typed name still waits for a save.
  await app.waitFor(/belum disimpan/);
  await app.waitFor('Publish');
  await app.save();
  const product = app.market.account().products.find(({ _id }) => _id === 'product-kopi-lampung');
  // The later save must store the name without publishing the product again.
  expect(product).toMatchObject({ name: 'Kopi Lampung Pilihan', publish: false });
});

test('each field of a new product reaches its own place', async () => {
  const app = await open();
  const { type, press } = app;
  await show();
  // Set before the gallery is opened, so that the photo is ready to be picked.
  openDevice([fileOf('kopi.png', 'image/png')]);
  await type('Nama Produk', 'Kopi Arabika 250gr');
  await press(/^Makanan dan Minuman .* Kopi$/);
  await type('Deskripsi Produk', 'Biji kopi arabika dari Gayo, disangrai setiap Senin pagi.');
  await type(/^Merek|^Brand/, 'Kopi Pesagi');
  await press('Foto Utama');
  await press('Galeri');
  await app.waitFor('Foto 2');
  await press('Harga Normal');
  await press('Tampilkan Harga Diskon');
  // The dot groups thousands and the comma starts the decimals, so this must arrive as 12,500.
  await type(/^Harga Satuan/, 'Rp 12.500,00');
  await type('Harga Sebelum Diskon', '15.000');
  await type('Stok Unit', '70');
  await type('Pembelian Minimum', '3');
  await press('Aktifkan Pre Order');
  await type('Waktu Proses', '9');
  await press('PDN');
  await press('Tidak Mengetahui');
  await type('Berat Produk', '4');
  await type('Panjang', '31');
  await type('Lebar', '22');
  await type('Tinggi', '13');
  await press('Jadikan Gratis Ongkir');
  await app.save();
  // The new product is expected at the front of the list. Count, smallest order, processing time,
  // weight and sizes were all given different numbers, so two swapped fields would show.
  expect(app.market.account().products[0]).toMatchObject({
    name: 'Kopi Arabika 250gr',
    brand: 'Kopi Pesagi',
    category: { grand_child: { name: 'Kopi' } },
    price_before_ppn: 12_500,
    is_discount: true,
    price_before_discount: 15_000,
    stock: 70,
    min_purchase: 3,
    pre_order_duration: 9,
    pdn: true,
    weight: 4,
    length: 31,
    width: 22,
    height: 13,
    free_shipping_cost: true,
    shipping_insurance: false,
    tkdn_type: 3,
  });
});
