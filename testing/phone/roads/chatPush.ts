import { later, press, see, signIn, type } from '../hands.ts';
import { market } from '../market.ts';
import { showApp, tapToStart, tray } from '../native/notifications.ts';
import { arrive } from '../pushes.ts';

/** A buyer writes while the app is closed. */
export async function road() {
  await signIn();
  await later(1000);
  showApp(false);
  await market.act.buyerWrites('rina', 'Halo, masih ada?');
  const channel = JSON.stringify({ channel_url: 'private:room-seller-majujaya-buyer-rina' });
  arrive({ data: { channel }, notification: { title: 'Rina Wulandari' } });
  await later(500);
  const [notice] = tray.splice(0);
  if (notice) tapToStart(notice);
}

/** The tap opens his room, the answer goes out, and back leads to the inbox. */
export async function afterRestart() {
  await see('Halo, masih ada?');
  await see('Rina Wulandari');
  await type('Enter chat..', 'Masih, Bu.');
  await press('Kirim');
  await see('Masih, Bu.');
  await press('Kembali');
  await see('Kotak Masuk');
  await see('Masih, Bu.');
}
