/*
 * Runs the dashboard's thunks against a signed-in store with a sandbox market and compares the
 * resulting `dashboard` state. The table covers failing replies, the two tests after it cover what
 * resets keep and drop.
 */
import { getTNCStatus, getTNCStatusReset } from '../../core/session/terms';
import type { Thunk } from '../../core/state/appState';
import { RESET } from '../../core/state/sharedActions';
import type { Rule } from '../../sandbox/control';
import { openStore } from '../../testing/openStore';
import {
  getCheckDocument,
  getCmsBanner,
  getCountUnreadNotif,
  getLastNotification,
  getRatingSeller,
  setWalkthroughDashboard,
} from './actions';

// Each row names a thunk, the fault put on the replies and the fields expected afterwards. In the
// first row code 202 is not a refusal by itself, so the error comes from the reply's `success`
// being false.
test.each<[() => Thunk<Promise<unknown>>, Partial<Rule>, object]>([
  [
    getLastNotification,
    { code: 202, refuse: 'Ditolak' },
    { isError: true, notificationMessage: 'Ditolak' },
  ],
  [
    getCmsBanner,
    { code: 500, refuse: 'Rusak' },
    { isLoading: false, isError: true, message: 'Rusak' },
  ],
  [getCmsBanner, { drop: true }, { isLoading: false, isError: true }],
  [getCountUnreadNotif, { code: 400, refuse: 'Salah' }, { isError: true, message: 'Salah' }],
  [
    getTNCStatus,
    { code: 400, refuse: 'Salah' },
    { isError: false, tnc: { isError: true, message: 'Salah' } },
  ],
  [getRatingSeller, { withoutData: true }, { ratingSeller: { isSuccess: true, data: {} } }],
])('%p with %j ends as %j', async (load, fault, record) => {
  const { market, dispatch, state } = await openStore({ signedIn: true });
  // Set after the sign-in, so the fault meets only the requests that follow; the path pattern
  // covers every GET.
  market.control.route({ method: 'GET', path: '/*', ...fault });
  await dispatch(load());
  // Only the listed fields are compared, so a row can leave out flags it is not about.
  expect(state().dashboard).toMatchObject(record);
});

test('what Beranda shows is loaded, and a reset elsewhere clears only the shared flags', async () => {
  const { dispatch, state } = await openStore({ signedIn: true });
  await Promise.all([
    dispatch(getCmsBanner()),
    dispatch(getCountUnreadNotif()),
    dispatch(getCheckDocument()),
    dispatch(getTNCStatus()),
  ]);
  dispatch(setWalkthroughDashboard('acceptOrder', true));
  const before = state().dashboard;
  expect(before.cmsLeftBanner?.length).toBeGreaterThan(0);
  expect(before.notifCount).toBeGreaterThan(0);
  expect(before.document.data.documents?.length).toBeGreaterThan(0);
  expect(before.tnc.data.tnc_content?.content).toContain('<');
  dispatch(RESET());
  // Compares the whole record: apart from these three fields, all that was loaded and the
  // walkthrough flag must survive.
  expect(state().dashboard).toEqual({ ...before, isSuccess: false, message: '', trigger: '' });
});

test('a terms status that comes after the sign-out is dropped', async () => {
  const { dispatch, state } = await openStore({ signedIn: true });
  // Not awaited yet, because the reset has to land while the request is still under way.
  const load = dispatch(getTNCStatus());
  dispatch(getTNCStatusReset());
  await load;
  expect(state().dashboard.tnc).toMatchObject({ isSuccess: false, data: {} });
});
