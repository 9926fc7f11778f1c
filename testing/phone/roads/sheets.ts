import { controls, findOrder, press, see, signIn } from '../hands.ts';

/** Sheets that follow each other at once: a changed product, and a bill that is sent again. */
export async function road() {
  await signIn();
  controls().open('productList');
  await press('Ubah Produk');
  await press('Mengerti');
  await press('Simpan');
  await press('Ya, Sudah Sesuai');
  await see('Produk berhasil diperbarui');
  await press('OK');
  await press('Nanti Dulu');

  await press('Kembali');
  await findOrder('billRefused');
  await press('Unggah Ulang Faktur Pajak');
  await press('Galeri');
  await see('Berhasil unggah Faktur Pajak');
}
