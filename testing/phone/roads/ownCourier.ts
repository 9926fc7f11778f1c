/*
 * Takes one order through both proofs of a delivery by the seller's own courier: first the
 * shipment with name, phone number and time, then the receipt with a photo.
 */
import { findOrder, press, see, signIn, type } from '../hands.ts';
import { picks } from '../native/pickers.ts';

/** Sends an order with a courier of the seller's own, and proves with a photo that it arrived. */
export async function road() {
  await signIn();
  await press(await findOrder('readyOwnCourier'));
  await press('Upload Bukti Kirim');
  await type('Nama Kurir', 'Joko Susilo');
  await type('No. HP Kurir', '81234567890');
  for (const field of ['Tanggal', 'Waktu']) {
    await press(`Masukkan ${field} Pengiriman`);
    await press('Tutup');
  }
  await press('Simpan');
  await press('Tutup');

  await press('Upload Bukti Penerimaan');
  await press(/^Penerima sesuai/);
  for (const field of ['Tanggal', 'Waktu']) {
    await press(`Masukkan ${field} Penerimaan`);
    await press('Tutup');
  }
  // Backing out of the picker must leave the button usable, so the same press is repeated with a
  // photo.
  picks.isCancelled = true;
  await press(/Tambah$/);
  picks.isCancelled = false;
  await press(/Tambah$/);
  await press('Simpan');
  await see('Bukti Penerimaan berhasil diunggah');
}
