import { equal, ok } from 'node:assert/strict';
import { isAndroid } from '../device.ts';
import { controls, later, press, see, seeNo, type } from '../hands.ts';
import { market } from '../market.ts';
import { tap, tray } from '../native/notifications.ts';
import { picks } from '../native/pickers.ts';
import { arrive } from '../pushes.ts';

async function upload() {
  await press('Klik untuk upload gambar');
  await press('Kamera');
  await seeNo('Kamera');
}

/** A new seller begins to hand in the company data. The app ends behind the camera. */
export async function road() {
  await market.reset('new');
  controls().signIn(await market.signIn());
  await press('Selanjutnya');
  await press('Tidak');
  await type('Masukkan Nama Perusahaan', 'Toko Maju Jaya');
  await type('Masukkan Nomor KTP', '3175070101900001');
  await upload();
  await type('101234567890000', '101234567890000');
  picks.endsApp = true;
  await press('Klik untuk upload gambar');
  await press('Kamera');
}

/** What was entered and photographed is still there, and goes out. */
export async function afterRestart() {
  await press('Selanjutnya');
  await see('Toko Maju Jaya');
  // Only Android keeps what was photographed meanwhile.
  if (isAndroid) await seeNo('Klik untuk upload gambar');
  else await upload();
  await press('Selanjutnya');
  for (const choice of ['PT', 'Mikro', 'NON-PKP']) await press(choice);
  await press('Jenis Kegiatan Usaha Utama, Pilih');
  await press('Perdagangan Eceran');
  await press('Provinsi/Kota/Kecamatan, Pilih');
  await press('Jawa Barat, Kota Bandung, Coblong');
  await press('Kode Pos, Pilih');
  await press('40132');
  await type('Masukkan Alamat', 'Jl. Melati 1');
  await type('Masukkan nomor handphone', '081234567');
  await press('Kirim');
  await see(/Akan Diverifikasi/);
  const [sent] = await market.control.requests('/seller/complete-profile');
  const { identity_file, npwp_file } = (sent?.body ?? {}) as Record<string, Partial<File>>;
  for (const { type, size = 0 } of [identity_file ?? {}, npwp_file ?? {}]) {
    equal(type, 'image/jpeg');
    // The small print of a card is still legible.
    ok(size > 1_000_000, `only ${size} bytes arrived`);
  }
  await readRejection();
}

/** The message of a rejection leads to its reason. */
async function readRejection() {
  await market.act.adminRejectsCompany('Foto identitas buram');
  arrive({ data: { route_mobile: 'complete' }, notification: { title: 'Data Ditolak' } });
  await later(500);
  const [notice] = tray.splice(0);
  if (notice) tap(notice);
  await see(/Foto identitas buram/);
}
