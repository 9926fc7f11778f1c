/*
 * Opens the whole app on a test marketplace and checks the effects that run behind its screens.
 * The tests act through store dispatches, navigation and `changeAppState`, then read the outcome
 * from the requests the marketplace received, the store or the shared `reports` list.
 */
import { act, waitFor } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { dispatcher, LOGIN_STATE } from '../../core/session/actions';
import { setLogoutSuccess } from '../../core/session/profile';
import { setModalSLAStatus, setModalSLAStatusNewUser } from '../../core/session/signIn';
import { changeAppState } from '../../platform/app/appState';
import { browserPush } from '../../platform/push/push';
import { reports } from '../../platform/reporting/reports';
import { ORDER_NOTICES } from '../../sandbox/seed/orderNotices';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';

// `reports` and `browserPush` are shared by the tests of this file, so what one leaves there would
// count in the next.
beforeEach(() => {
  reports.length = 0;
  browserPush.token = '';
});

test('this device is registered once, anew for the next seller, and again after a failure', async () => {
  browserPush.token = 'device-1';
  const { market, store } = await openApp('help', { signedIn: true });
  const path = '/global/device';
  // Counts requests that reached the marketplace, the refused ones included.
  const sent = () => market.control.requests(path).length;
  const loadProfile = () =>
    act(async () => store.dispatch(dispatcher.profileSuccess({ id: 'U1' })));
  await settle(50);
  await loadProfile();
  expect(sent()).toBe(1);

  // Signing out removes the stored `fcmToken`, so the same `device-1` has to be sent again for the
  // next seller.
  await act(async () => store.dispatch(setLogoutSuccess()));
  // Fails just one request: the sign-in's try is the second and gets the 500, the next profile's
  // is the third and succeeds.
  market.control.route({ method: 'POST', path, status: 500, times: 1 });
  await act(async () => store.dispatch(LOGIN_STATE.SUCCESS({ token: market.signIn() })));
  // The profile that follows the sign-in brings the next try.
  await waitFor(() => expect(sent()).toBe(3));
  await settle(50);
  // After the success a further profile must send nothing, so the count stays at 3.
  await loadProfile();
  expect(sent()).toBe(3);
});

// The mark after leaving is "due and not yet shown". In the second row the notice was shown
// already, so leaving turns the mark from true back to false.
test.each([
  [true, false, true],
  [true, true, false],
  [false, false, false],
])('leaving the app with the notice %p and shown %p marks %p', async (isDue, isShown, marked) => {
  const { store } = await openApp('help', { signedIn: true });
  await act(async () => {
    store.dispatch(setModalSLAStatus(isDue));
    store.dispatch(setModalSLAStatusNewUser(isShown));
  });
  await act(async () => changeAppState('background'));
  await act(async () => changeAppState('active'));
  expect(store.getState().login.isModalSLANewUser).toBe(marked);
});

test('a suspended seller is known to every screen', async () => {
  const { store } = await openApp('help', { signedIn: true });
  const suspend = (status: number) =>
    act(async () => store.dispatch(dispatcher.profileSuccess({ seller: { _id: 'S', status } })));
  await suspend(5);
  expect(store.getState().infoUser.hasSuspendUser).toBe(true);
  // The second status proves that the mark is also taken back, not only set.
  await suspend(3);
  expect(store.getState().infoUser.hasSuspendUser).toBe(false);
});

test('each change of screen is reported once, a tab by its own screen', async () => {
  const app = await openApp('term', { signedIn: true, seen: ORDER_NOTICES });
  await settle(50);
  // Drops what opening the app reported, so that the list begins with the first step.
  reports.length = 0;
  // Six steps give five names, because the second press on `Transaksi` stays on the same screen.
  const steps = [
    () => act(async () => nav.navigate('drawer')),
    () => app.press('Akun'),
    () => app.press('Transaksi'),
    () => app.press('Transaksi'),
    () => act(async () => nav.navigate('term')),
    () => act(async () => nav.openTab('Akun')),
  ];
  // Navigation changes in several steps, so each has to settle before the next begins.
  for (const step of steps) {
    await step();
    await settle(50);
  }
  const screens = ['HomeStack', 'ProfileStack', 'TransactionStack', 'term', 'ProfileStack'];
  // Other log lines don't match and become an empty list, which `flatMap` drops.
  const lines = reports.flatMap(
    ({ name }) => /^current_route.*"name":"(\w+)"/.exec(name)?.[1] ?? [],
  );
  expect(lines).toEqual(screens);
  const views = reports.filter(({ name }) => name === 'screen_view');
  expect(views.map(({ data }) => data)).toEqual(
    screens.map((name) => ({ screenClass: name, screenName: name })),
  );
});

test('back after ten minutes on any page, the seller sees how many orders are new', async () => {
  const app = await openApp('help', { signedIn: true });
  await settle(1000);
  app.market.control.clearRequests();
  await act(async () => changeAppState('background'));
  // Ten minutes is beyond the five after which `useLongAbsence` loads again.
  jest.setSystemTime(Date.now() + 10 * 60_000);
  await act(async () => changeAppState('active'));
  await settle(1000);
  expect(app.market.control.requests('/seller/transaction/orders/summary')).toHaveLength(1);
});

test('back after ten minutes, only a line that stays away is told of, and the page stays', async () => {
  const app = await openApp('operational-schedule', { signedIn: true });
  const { control, account } = app.market;
  await app.waitFor('Atur Tanggal Libur');
  const comeBack = async () => {
    await act(async () => changeAppState('background'));
    jest.setSystemTime(Date.now() + 10 * 60_000);
    control.route({ method: 'GET', path: '/*', drop: true });
    await act(async () => changeAppState('active'));
  };
  // Changed while the app is away, so the button's new text proves that the page has loaded again.
  account().schedule = { is_closed: true, close_date: ['2027-08-05', '2027-08-06'] };
  await comeBack();
  await settle(2000);
  expect(app.sees(/Koneksi Anda terputus/)).toBe(false);
  // The dropped requests get through from here, before any notice was shown; the second return
  // leaves them dropped until the notice comes.
  control.clearRoutes();
  await app.waitFor('Ubah Tanggal Libur');

  await comeBack();
  await app.waitFor(/Koneksi Anda terputus/);
  expect(app.sees('Ubah Tanggal Libur')).toBe(true);
});
