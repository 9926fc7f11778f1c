/*
 * Fills in the whole product form as a seller would, from the name to the measurements, and then
 * looks at the marketplace's record of the product as well as at the message on the screen.
 */
import { equal } from 'node:assert/strict';
import { press, see, signIn, type } from '../hands.ts';
import { market } from '../market.ts';

/** Adds a product with a photo from the gallery. */
export async function road() {
  await signIn();
  await press('Produk');
  await press('Tambah Produk');
  await press('Mengerti');
  await type('Nama Produk', 'Kopi Bubuk Toraja 500 Gram');
  await press(/Minuman . Kopi$/);
  await type('Deskripsi Produk', 'Kopi bubuk dari Toraja, digiling halus dan dikemas kedap udara.');
  await press('Foto Utama');
  await press('Galeri');
  await press('Harga Normal');
  await type(/^Harga Satuan/, '10000');
  await type('Stok Produk', '5');
  await press('Tidak Mengetahui');
  await type('Berat Produk', '1');
  for (const side of ['Panjang', 'Lebar', 'Tinggi']) await type(side, '10');
  await press('Simpan');
  await press('Ya, Sudah Sesuai');
  await see('Produk berhasil ditambahkan');
  const { products } = await market.account();
  // The message alone doesn't show that the photo arrived with the product.
  equal(products[0]?.assets?.length, 1);
}
