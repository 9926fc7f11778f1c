import { findOrder, press, see, signIn } from '../hands.ts';

/** Bills a business buyer with a tax invoice, a document from the phone. */
export async function road() {
  await signIn();
  await press(await findOrder('receivedTempo'));
  await press('Unggah Faktur Pajak');
  await press('Pilih Berkas');
  await press('Tanggal Faktur Pajak, Pilih Tanggal');
  await press('Pilih Tanggal');
  await press('Simpan');
  await see('Berhasil unggah Faktur Pajak');
  await see('Penagihan ke Pembeli');
}
