/*
 * Fills in a product form that is already open, finding each field or button by its label, and
 * leaves the saving to the caller.
 */
import { fileOf, openDevice } from './device';
import type { openApp } from './openApp';

export const PRODUCT_NAME = 'Kopi Arabika 250gr';

/** Enters everything that a new product needs into its open form. */
export async function fillInProduct({ type, press, waitFor }: Awaited<ReturnType<typeof openApp>>) {
  // Comes before the photo is asked for; with a single list, a second request for files would get
  // none.
  openDevice([fileOf('kopi.png', 'image/png')]);
  await type('Nama Produk', PRODUCT_NAME);
  await press(/^Makanan dan Minuman .* Kopi$/);
  await type('Deskripsi Produk', 'Biji kopi arabika dari Gayo, disangrai setiap Senin pagi.');
  await press('Foto Utama');
  await press('Galeri');
  await waitFor('Foto 2');
  await press('Harga Normal');
  await type(/^Harga Satuan/, '10000');
  await type('Stok Unit', '5');
  await press('Tidak Mengetahui');
  for (const name of ['Berat Produk', 'Panjang', 'Lebar', 'Tinggi']) await type(name, '1');
}
