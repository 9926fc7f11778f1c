import type { PlanName } from '../../../sandbox/seed/plans.ts';
import { later, press, see, seeNo, signIn } from '../hands.ts';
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
  await leaveSheets();
}

/** A message leads to its order. */
async function follow(plan: PlanName) {
  const { invoice_number, sales_order_number } = await market.order(plan);
  arrive({ data: { type: 'new-order', invoice_number }, notification: { title: 'Pesanan' } });
  await later(500);
  const [notice] = tray.splice(0);
  if (notice) tap(notice);
  await see(`#${sales_order_number}`);
}

/** What is open over one order as a message leads to another goes with its order. */
async function leaveSheets() {
  showApp(true);
  await follow('newByQris');
  await press('Terima Pesanan');
  await see('Terima Pesanan?');
  await follow('receivedTempo');
  await seeNo('Terima Pesanan?');
  await press('Unggah Faktur Pajak');
  await press('Tanggal Faktur Pajak, Pilih Tanggal');
  await see('Pilih Tanggal');
  await follow('newTempo');
  await seeNo('Pilih Berkas Faktur');
  await press('Kembali');
  await see('Beranda');
}
