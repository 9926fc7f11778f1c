import { ok } from 'node:assert/strict';
import { roots, within } from '../drawing.ts';
import { controls, findOrder, press, pullDown, see, seeNo, signIn, type } from '../hands.ts';
import { closeKeyboard } from '../keyboard.ts';
import { market } from '../market.ts';

/**
 * Chooses days in the filter, accepts an order in the list, refuses another on its page, and scrolls
 * the note to a third in a sheet.
 */
export async function road() {
  await signIn();
  await press('Transaksi');
  await see('Filter');
  const list = [...within(roots())].find(({ props }) => props.testID === 'orders-');
  // The phone itself keeps the rows in view in their place.
  ok(list?.props.maintainVisibleContentPosition, 'The rows would slide when the list loads again');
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

  const { invoice_number } = await market.order('acceptedService');
  controls().open('detailTransaction', { transaction_id: invoice_number });
  await press('Selesaikan Pekerjaan');
  await type('ketik catatan disini...', 'Sudah selesai');
  await press(/^Anda dapat melampirkan/);
  ok(!closeKeyboard(), 'The keyboard stays open after a tap beside the field');
  await pullDown('ketik catatan disini...');
  await see('Catatan');
  await pullDown(/^Anda dapat melampirkan/);
  await seeNo('Catatan');
}
