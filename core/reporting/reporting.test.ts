/*
 * Checks what reaches the reporting services by reading `reports`, the list in which the test
 * setup collects what was sent. The tests cover how event names are cleaned, which seller an event
 * carries, how often a visit counts, and what is held back from the crash log. They also check
 * that a failing storage stays unnoticed by the caller.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { reports } from '../../platform/reporting/reports';
import { openStore } from '../../testing/openStore';
import { dispatcher } from '../session/actions';
import { analyticsLog, analyticsPageView, onAnalyticsSignIn } from './analytics';
import { crashlyticsLog, onCrashlyticsSignIn, routeLine } from './crash';

const MINUTE = 60000;

afterEach(() => {
  // The list is shared by the tests, so it is emptied in place; left over entries would break the
  // exact comparisons.
  reports.length = 0;
  jest.restoreAllMocks();
});

// The last replacement runs before the cut: `a-` becomes `amin_`, five characters, which leaves
// room for 35 of the 50 letters.
test.each([
  ['Menu Transaksi', 'menu_transaksi'],
  ['Suka & Duka (Toko)!', 'suka_n_duka_toko'],
  ['cancel-order', 'cancelmin_order'],
  [`a-${'b'.repeat(50)}`, `amin_${'b'.repeat(35)}`],
  [undefined, ''],
])('the event %p is logged as "%s"', async (name, logged) => {
  await openStore();
  analyticsLog(name);
  expect(reports).toEqual([{ to: 'analytics', name: logged, data: {} }]);
});

test("an event names the signed-in seller, and leaves the caller's record alone", async () => {
  const { dispatch } = await openStore();
  dispatch(dispatcher.profileSuccess({ _id: 'user', seller: { _id: 'S1', name: 'Toko Maju' } }));
  // An empty id counts as missing and is filled in, but only in the copy that is sent.
  const params = { seller_id: '', from: 'list' };
  analyticsLog('open', params);
  analyticsLog('open', { seller_id: 'S2' });
  expect(reports.map((report) => report.data)).toEqual([
    { seller_id: 'S1', seller_name: 'Toko Maju', from: 'list' },
    { seller_id: 'S2', seller_name: 'Toko Maju' },
  ]);
  expect(params).toEqual({ seller_id: '', from: 'list' });
});

test('visits count once in half an hour, whatever their page', async () => {
  const clock = jest.spyOn(Date, 'now');
  const visit = async (name: string, minute: number) => {
    clock.mockReturnValue(1.8e12 + minute * MINUTE);
    await analyticsPageView(name);
  };
  await visit('first', 0);
  await visit('too soon', 29);
  // The visit at minute 29 was not stored, so the pause still runs from minute 0. Thirty minutes
  // are 1800000 ms, no longer below the limit.
  await visit('second', 30);
  // The phone's clock was put right.
  await visit('earlier', -600);
  expect(reports.map((report) => report.name)).toEqual(['first', 'second', 'earlier']);
});

test('a storage that fails does not reach the caller', async () => {
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('full'));
  await expect(analyticsPageView('visit')).resolves.toBeUndefined();
});

test('after a sign-out both services know nobody', async () => {
  await onCrashlyticsSignIn();
  await onAnalyticsSignIn(null);
  const nobody = { id: '-', email: '', username: '', role: '{}', api_base_url: expect.any(String) };
  // The order matters too: the log line comes before the crash user, and the analytics user before
  // the login event.
  expect(reports).toEqual([
    { to: 'crash', name: 'User signed in with id -' },
    { to: 'crash', name: 'user', data: nobody },
    { to: 'analytics', name: 'user', data: { id: '-' } },
    { to: 'analytics', name: 'login', data: nobody },
  ]);
});

test('the line of a screen tells its plain parameters and no secret', () => {
  const order: Record<string, unknown> = { buyer: 's3cret' };
  // A record that contains itself makes `JSON.stringify` throw, so the line can only be built if
  // records are left out first.
  order.self = order;
  const params = {
    token: 's3cret',
    uri: 'https://partner.example/apply?session=s3cret',
    detail: order,
    callback: () => undefined,
    transaction_id: 'INV-1',
  };
  const route = { name: 'formAwb', path: '/reset-password/s3cret', params };
  crashlyticsLog(routeLine(route));
  // `token` is masked for its name, `uri` is cut at the question mark, and the record and the
  // callback are gone. `path` is never read.
  expect(reports[0]?.name).toBe(
    'current_route: {"name":"formAwb","params":{"token":"***","uri":"https://partner.example/apply","transaction_id":"INV-1"}}',
  );
});
