import type { PlanName } from '../../../sandbox/seed/plans.ts';
import { isAndroid } from '../device.ts';
import { back, controls, later, press, see, seeNo, signIn, type } from '../hands.ts';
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
  for (const isShown of [true, false]) await keepForm(isShown);
}

/** A message for a tab opens it over a form, which keeps what was typed. */
async function keepForm(isShown: boolean) {
  showApp(true);
  controls().open('formJobExp');
  await type('Nama Pekerjaan', 'Pengadaan Kursi');
  showApp(isShown);
  const place = { route_params_mobile: '{"transType":4,"subMenu":2}' };
  arrive({ data: { route_mobile: 'Transaksi', ...place }, notification: { title: 'Tagihan' } });
  await later(500);
  const [notice] = tray.splice(0);
  showApp(true);
  if (notice) tap(notice);
  await see(/^Cari pesanan/);
  // An iPhone goes back by a swipe. Android's key first closes the keyboard, then leads to Beranda.
  if (!isAndroid) return;
  for (let presses = 0; presses < 3; presses += 1) await back();
  await see('Pengadaan Kursi');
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
