import { controls, hurry, press, see, seeNo, signIn, type } from '../hands.ts';

/** By a slow finger. */
const HELD_MS = 550;

/** Sells some of a product for cash with a hurried finger, and takes a report of today's sales home. */
export async function road() {
  await signIn();
  controls().open('pilihProduk');
  await hurry(['Tambah', 'Tambah satu']);
  // Up to what is in stock.
  await press(/^1 Produk .[4-6] item/);
  await type('No. HP Pembeli', '6281355501');
  await press(/Rina Wulandari/);
  await hurry(['Cash', 'Sudah Bayar', 'Saya Sudah Menerima Pembayaran']);
  await see('Pembayaran Cash');
  await hurry(['Rp100.000'], { touches: 4, pauseMs: 150 });
  await see('Rp400.000');
  await press('Reset');
  await hurry(['Sudah Bayar', 'Saya Sudah Menerima Pembayaran'], { heldMs: HELD_MS });
  await press('Saya Sudah Menerima Pembayaran');

  await press('Download laporan');
  await press('Pilih rentang waktu');
  const today = new Date().toLocaleDateString('id', { dateStyle: 'long' });
  await press(today);
  await press(today);
  await press('Pilih');
  await press('Download');
  await seeNo('Rentang Waktu');

  controls().open('pilihProduk');
  await press('Tambah');
  await press(/^1 Produk/);
  await press('QRIS');
  await press('Cek Status Pembayaran');
  await see('Pembayaran belum Terverifikasi');
  await press('OK');
  await seeNo('Pembayaran belum Terverifikasi');
}
