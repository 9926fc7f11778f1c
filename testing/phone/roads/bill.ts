import { findOrder, press, see, signIn } from '../hands.ts';

/** Sends a refused bill again, with a tax invoice from the gallery. */
export async function road() {
  await signIn();
  await findOrder('billRefused');
  await press('Unggah Ulang Faktur Pajak');
  await press('Galeri');
  await see('Berhasil unggah Faktur Pajak');
}
