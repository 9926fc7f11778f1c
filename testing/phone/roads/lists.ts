/*
 * Checks that a list of orders stays current and starts at its top. An order made just before the
 * app goes to the background must appear once it is back, and a change of status must scroll the
 * list up.
 */
import { ok } from 'node:assert/strict';
import { onCommand } from '../drawing.ts';
import { later, press, see, seeNo, signIn } from '../hands.ts';
import { market } from '../market.ts';
import { showApp } from '../native/notifications.ts';

const MINUTE = 60_000;

/** Finds an order that came while the app was in the background, and other ones from their start. */
export async function road() {
  const scrolled: unknown[] = [];
  onCommand(({ props }, name, [, y]) => {
    if (name === 'scrollTo' && y === 0) scrolled.push(props.testID);
  });
  await signIn();
  await press('Transaksi');
  await see('Terima Pesanan');
  const order = await market.act.buyerOrders({ buyer: 'energi', items: { 'kertas-a4': 20 } });
  showApp(false);
  await later(6 * MINUTE);
  await seeNo(order.sales_order_number);
  showApp(true);
  await see(order.sales_order_number);

  await press(/^Status Pesanan/);
  await see('Terima Pesanan');
  // Forgets earlier scrolls, so that only those caused by the new status count.
  scrolled.length = 0;
  await press(/^Perlu Dikirim/);
  await seeNo('Terima Pesanan');
  ok(scrolled.includes('orders-1'), 'The list shows from where the former orders were left');
}
