import { controls, press, see, seeNo, signIn, type } from '../hands.ts';
import { market } from '../market.ts';

/**
 * The line breaks, and the marketplace does a moment later what has arrived: its time is the real one,
 * of which the phone's seconds take little.
 */
const breakAt = (method: string, path: string) =>
  market.control.route({ method, path, drop: 'early', delayMs: 1, times: 1 });

/**
 * Sells, withdraws, accepts orders and sends one with another courier, each on a line that breaks
 * in the middle: none of it is done twice or said to have failed.
 */
export async function road() {
  await signIn();
  controls().open('pilihProduk');
  await press('Tambah');
  await press(/^1 Produk/);
  await press('Cash');
  await breakAt('POST', '/seller/order-offline');
  await press('Sudah Bayar');
  await press('Saya Sudah Menerima Pembayaran');
  await seeNo('Saya Sudah Menerima Pembayaran');

  controls().open('income-balance-detail');
  await press('Tarik Saldo');
  await press('Tarik Saldo');
  await press('Kata Sandi');
  await type('Masukkan Kata Sandi Anda', 'Rahasia123');
  await breakAt('POST', '/disbursement/seller/seller-income/withdraw');
  await press('Konfirmasi dan Simpan');
  await see('Penarikan Diproses!');
  await press('Tutup');

  controls().open('form-bulk-transaction');
  await press('Pilih Semua');
  await press('Terima 10 Pesanan Sekaligus');
  await breakAt('PUT', '/seller/transaction/orders/bulk-process-order');
  await press('Terima 10 Pesanan');
  await press('Periksa Daftar Pesanan');

  const { invoice_number } = await market.order('acceptedOwnCourier');
  controls().open('detailTransaction', { transaction_id: invoice_number });
  await press('Kirim Pesanan');
  await chooseCourier();
  await press('Batalkan Pengiriman');
  await press('Ya, Batalkan Pengiriman');
  await breakAt('PUT', '/seller/transaction/orders/:invoice/send-order-shipping-subcription');
  await press('Pilih Kurir Baru');
  await chooseCourier();
}

async function chooseCourier() {
  await press(/^Kilat Ekspres/);
  await press(/^Reguler/);
  await press('Lanjutkan');
  await press('Ajukan Pickup');
  await see(/^Berhasil memilih kurir/);
  await press('Tutup');
}
