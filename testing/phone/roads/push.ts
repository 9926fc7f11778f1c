import { later, press, see, signIn } from '../hands.ts';
import { market } from '../market.ts';
import { showApp, tap, tray } from '../native/notifications.ts';
import { arrive, type Push } from '../pushes.ts';

/** Messages about an order, in front and behind another app: each shows once and opens the order. */
export async function road() {
  await signIn();
  const { invoice_number } = await market.order('newTempo');
  const data = { type: 'new-order', invoice_number };
  const pushes: Push[] = [
    { data },
    { data: { ...data, body: 'Ada pesanan baru' } },
    { data: { ...data, title: 'Pesanan baru' } },
    { data, notification: { title: 'Pesanan baru' } },
  ];
  for (const isShown of [true, false]) {
    for (const push of pushes) {
      showApp(isShown);
      arrive(push);
      await later(500);
      const [notice, ...more] = tray.splice(0);
      if (!notice?.content.title || more.length > 0) {
        const where = isShown ? 'in front' : 'behind another app';
        throw new Error(`${JSON.stringify(push)} ${where} shows ${JSON.stringify([notice, more])}`);
      }
      tap(notice);
      await see('Ringkasan Pesanan');
      await press('Kembali');
      await see('Beranda');
    }
  }
}
