/*
 * Starts as a new seller and checks that the number on a photographed document appears in the
 * form.
 */
import { controls, press, see } from '../hands.ts';
import { market } from '../market.ts';
import { picks } from '../native/pickers.ts';

/** The number of a photographed document is read off its photo. */
export async function road() {
  await market.reset('new');
  controls().signIn(await market.signIn());
  await see('Selanjutnya');
  controls().open('completeOnboarding');
  await press('Lanjutkan Verifikasi');
  await press('Perseorangan');
  await press('Selanjutnya');
  // Has to be set before the photo is taken; the number is only the last of the three lines.
  picks.written = ['PEMERINTAH REPUBLIK INDONESIA', 'NOMOR INDUK BERUSAHA', '9120304056781'];
  await press('Klik untuk unggah foto NIB');
  await press('Camera');
  await see('9120304056781');
}
