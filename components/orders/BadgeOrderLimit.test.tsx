/*
 * Tests the badge that counts down to an order's cancellation, inside the whole app: which
 * explanation a press opens, and that no badge shows without a count.
 */
import { act } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import type { PlanName } from '../../sandbox/seed/plans';
import { invoiceOf } from '../../testing/invoiceOf';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';

const open = (plan: PlanName) =>
  openApp('detailTransaction', { signedIn: true, params: { transaction_id: invoiceOf(plan) } });

// The two plans take the two ways through the badge: the server's own count opens one dialog, a
// moment to count to opens the other.
test.each([
  ['newByQris', 'Batas waktu respon pesanan', 'Tutup'],
  ['accepted', 'Proses Pesanan Maks. 6x24 Jam', 'Saya Mengerti'],
] as const)('the countdown of the order %s explains its own rule', async (plan, title, button) => {
  const app = await open(plan);
  await app.press(/^Batal Otomatis: /);
  await app.waitFor(title);
  await app.press(button);
  await app.waitUntilGone(title);
});

test('a new order that nobody cancels counts down to nothing', async () => {
  const app = await openApp('help', { signedIn: true });
  const path = '/seller/transaction/orders/:invoice';
  // This has to stand before the order opens, which is why the app starts on another screen.
  app.market.control.route({ method: 'GET', path, data: { cancel_by_system: null } });
  const transaction_id = invoiceOf('newByQris');
  await act(async () => nav.navigate('detailTransaction', { transaction_id }));
  // Waits for a text of the order, so that the badge isn't missed merely because the screen is
  // still empty.
  await app.waitFor('Segera proses pesanan ini!');
  await settle(300);
  expect(app.sees(/^Batal Otomatis/)).toBe(false);
});
