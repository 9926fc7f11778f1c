/*
 * Tests the tab bar through the whole app. Each test opens it signed in on Akun, drives it by
 * presses, navigation calls or dispatched actions, and then checks the screen or the state. They
 * cover the count on Transaksi, the return to a tab from a screen above, and both ways out of the
 * walkthrough's first step.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { setWalkthroughDashboard } from '../../features/dashboard/actions';
import { GET_TRANSACTION_SUMMARY } from '../../features/orders/actionTypes';
import { selectNewOrderCount } from '../../features/orders/selectors';
import { invoiceOf } from '../../testing/invoiceOf';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';

// Beranda has walkthroughs of its own.
const elsewhere = { signedIn: true, params: { screen: 'Akun' } } as const;

/**
 * The bodies of the flagging requests made so far; an empty list means that none was sent.
 */
const flags = ({ market }: Awaited<ReturnType<typeof openApp>>) =>
  market.control.requests('/seller/profile/flagging').map(({ body }) => body);

test('the Transaksi tab says how many orders wait, when any do', async () => {
  const app = await openApp('drawer', elsewhere);
  const summarise = (count: number) =>
    act(async () => {
      // The one count sits at status 2 under type 1. With 150 there, the tab's name becomes
      // 'Transaksi, 150'.
      const data = [{ type_id: 1, children: [{ status_id: 2, count }] }];
      app.store.dispatch(GET_TRANSACTION_SUMMARY.success({ data }));
    });
  await summarise(0);
  // A name given as a string must match in full, so 'Transaksi, 0' would fail here.
  expect(screen.getByRole('tab', { name: 'Transaksi' })).toBeOnTheScreen();
  await summarise(150);
  expect(screen.getByRole('tab', { name: 'Transaksi, 150' })).toBeOnTheScreen();
});

test('an order that is rejected on its page no longer counts, though no list was opened', async () => {
  const app = await openApp('drawer', elsewhere);
  const transaction_id = invoiceOf('newTempo');
  await act(async () => nav.navigate('detailTransaction', { transaction_id }));
  await app.waitFor('Segera proses pesanan ini!');
  const count = () => selectNewOrderCount(app.store.getState());
  const before = count();
  expect(before).toBeGreaterThan(0);
  await app.press('Tolak Pesanan');
  await app.press('Konfirmasi');
  await app.waitFor('Pesanan Ditolak');
  await act(async () => nav.goBack());
  await settle(500);
  expect(screen.getByRole('tab', { name: `Transaksi, ${before - 1}` })).toBeOnTheScreen();
});

test('a tab seen before shows again when a screen above the tabs opens it', async () => {
  const app = await openApp('drawer', elsewhere);
  await app.press('Chat');
  await act(async () => nav.navigate('help'));
  // Akun was shown first and then left for Chat. Its stack draws nothing until OpenTab holds its
  // key, so a change missed from above the tabs would leave the page blank.
  await act(async () => nav.openTab('Akun'));
  await app.waitFor('Ubah Akun');
});

test('the second skip of the new-order walkthrough is kept for good', async () => {
  const app = await openApp('drawer', elsewhere);
  // Both rounds share one app, so the count carries over: the first skip leaves 1 and sends
  // nothing, the second leaves 2 and sends one flag.
  for (const [skips, sent] of [
    [1, []],
    [2, [{ flagging: 'new_order_dashboard' }]],
  ] as const) {
    // A skip sets newOrderTab to false, so each round has to make the step due again.
    await act(async () => app.store.dispatch(setWalkthroughDashboard('newOrderTab', true)));
    await app.press('Lewati');
    await app.waitUntilGone('Pesanan Baru');
    expect(app.store.getState().core.walkthrough.countNewOrderSkipped).toBe(skips);
    expect(flags(app)).toEqual(sent);
  }
});

test('its next step goes on on Beranda', async () => {
  const app = await openApp('drawer', elsewhere);
  await act(async () => app.store.dispatch(setWalkthroughDashboard('newOrderTab', true)));
  await app.press('Selanjutnya');
  expect(app.store.getState().dashboard.walkthrough).toMatchObject({
    newOrderTab: false,
    newOrderDashboard: true,
  });
});
