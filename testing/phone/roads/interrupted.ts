/*
 * Fills in each form, lets messages arrive over it, follows them and comes back to see whether the
 * text and any attached file are still there. The forms and their messages come from
 * interruptedForms(), which needs two accepted orders to exist first.
 */
import { interruptedForms } from '../../interrupted.ts';
import { controls, later, press, see, seeNo, signIn, type } from '../hands.ts';
import { market } from '../market.ts';
import { tap, tray } from '../native/notifications.ts';
import { arrive } from '../pushes.ts';

/** Messages take nothing away from a form, nor does the way on from them. */
export async function road() {
  await signIn();
  const forms = interruptedForms(
    await market.order('accepted'),
    await market.order('acceptedTempo'),
  );
  for (const { open, first, field, text, file = [], news } of Object.values(forms)) {
    for (const [screen, params] of open) {
      controls().open(screen, params);
      await later(1500);
    }
    if (first) await press(first);
    await type(field, text);
    for (const label of file) await press(label);
    for (const [data, next] of news) {
      arrive({ data, notification: { title: 'Kabar' } });
      await later(500);
      // Taking all notices out leaves the tray empty for the next message.
      const [notice] = tray.splice(0);
      if (notice) tap(notice);
      await seeNo(text);
      if (next) {
        // This goes one page deeper, so the way back to the form takes "Kembali" twice.
        await press(next);
        await later(1500);
        await press('Kembali');
      }
      await press('Kembali');
      await see(text);
      if (file.length > 0) await see(/^Hapus (file|foto)$/);
    }
  }
}
