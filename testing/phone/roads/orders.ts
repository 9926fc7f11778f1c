import { findOrder, press, see, seeNo, signIn, type } from '../hands.ts';

/** Chooses days in the filter, accepts an order in the list, and refuses another on its page. */
export async function road() {
  await signIn();
  await press('Transaksi');
  await press('Filter');
  await press('Pilih rentang waktu');
  await see('Pilih Rentang Waktu');
  await press('Pilih');
  await seeNo('Pilih Rentang Waktu');
  await press('Tutup');
  await seeNo('Tampilkan Hasil');

  await findOrder('newByQris');
  await press('Terima Pesanan');
  await press('Nanti Saja');
  await press('Terima Pesanan');
  await press('Terima Pesanan');
  await seeNo('Terima Pesanan');

  await press(await findOrder('newTempo'));
  await press('Tolak Pesanan');
  await press('Stok Habis');
  await press('Alasan Lainnya');
  await type('Masukkan alasan penolakan', 'Gudang tutup');
  await press('Konfirmasi');
  await see('Pesanan Ditolak');
}
