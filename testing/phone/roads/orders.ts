import { findOrder, press, see, seeNo, signIn, type } from '../hands.ts';

/** Accepts one order in the list, and refuses another on its page. */
export async function road() {
  await signIn();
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
