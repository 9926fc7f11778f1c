/*
 * Tests the list load that the approval registers share, on a small staff register. `openRegister`
 * builds a store with the cases of `approvalListCases` and a loader whose calls wait in `asked`
 * until the test answers them, so the test decides which load finishes first. The tests then read
 * ids and flags from the state to follow paging, a change of tab, an answer without rows, and
 * pulling the list down.
 */
import { configureStore, createReducer } from '@reduxjs/toolkit';
import type { HumanResource, HumanResources } from '../../services/types/companyRecords';
import type { AppState } from './appState';
import {
  approvalListActions,
  approvalListCases,
  approvalListLoader,
  EMPTY_APPROVAL_LIST,
  type ApprovalList,
  type ApprovalQuery,
} from './approvalList';
import { bindStore, type AppStore } from './storeReference';

const actions = approvalListActions<HumanResources>()('GET_STAFF_LIST');
/**
 * The annotation widens the readonly constant to the type that the reducer's state needs.
 */
const empty: ApprovalList<'listStaff', HumanResource> = EMPTY_APPROVAL_LIST;
type Pulls = Parameters<typeof approvalListCases>[5];
const staffReducer = (pulls?: Pulls) =>
  createReducer(empty, (on) => {
    approvalListCases(
      on,
      actions,
      (state) => state,
      'listStaff',
      (data) => data.human_resources,
      pulls,
    );
  });

/** A register of two people a page and three pages; each answer comes when the test lets it. */
function openRegister(pulls?: Pulls) {
  const store = configureStore({
    reducer: { staff: staffReducer(pulls), login: () => ({ authToken: 'a token' }) },
  });
  bindStore(store as unknown as AppStore);
  const asked: (ApprovalQuery & { answer: (data?: HumanResources) => void })[] = [];
  const load = approvalListLoader(actions, {
    call: (query) =>
      new Promise((resolve) => {
        const page = query.page ?? 1;
        // Pages 1 and 2 name the page after them; page 3 names null, which ends the paging.
        const usual = {
          human_resources: [{ _id: `${page}a` }, { _id: `${page}b` }],
          paginator: { nextPage: page < 3 ? page + 1 : null },
        };
        // Called with nothing it gives the usual page, with `{}` a reply that has data but no
        // rows.
        const answer = (data: HumanResources = usual) =>
          resolve({ data: { meta: { message: 'Berhasil' }, data } } as never);
        asked.push({ ...query, answer });
      }),
    rows: (data) => data.human_resources,
    paginator: () => store.getState().staff.paginator,
  });
  // Runs the thunk by hand, since the store's own types know just the two slices made here and not
  // `AppState`.
  const dispatch = (thunk: ReturnType<typeof load>) =>
    thunk(store.dispatch as never, store.getState as unknown as () => AppState, undefined);
  const ids = () => store.getState().staff.listStaff?.map(({ _id }) => _id);
  return {
    asked,
    ids,
    state: () => store.getState().staff,
    load: (...a: Parameters<typeof load>) => dispatch(load(...a)),
  };
}

test('pages join until there is none left, and a new search starts again', async () => {
  const { asked, ids, state, load } = openRegister();
  // Nothing has been loaded, so there is no next page to ask for: no request goes out and the rows
  // stay absent.
  await load({}, 'loadmore');
  expect(asked).toHaveLength(0);
  expect(state().listStaff).toBeUndefined();
  for (const type of ['init', 'loadmore', 'loadmore', 'loadmore'] as const) {
    const loading = load({ approval_status: 2 }, type);
    // Four loads make three requests. The last one finds no next page, so this answers page 3 a
    // second time, which a settled promise ignores.
    asked.at(-1)?.answer();
    await loading;
  }
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 3]);
  expect(ids()).toEqual(['1a', '1b', '2a', '2b', '3a', '3b']);
  expect(state()).toMatchObject({ approvalStatus: 2, loadType: 'loadmore', message: 'Berhasil' });

  const search = load({ keyword: 'Sari' }, 'search');
  asked.at(-1)?.answer();
  await search;
  expect(ids()).toEqual(['1a', '1b']);
  // The search names no tab, and a query without one counts as tab 0.
  expect(state().approvalStatus).toBe(0);
});

test('rows of the tab left behind never reach the tab in view', async () => {
  const { asked, ids, state, load } = openRegister();
  const left = load({ approval_status: 1 }, 'init');
  const inView = load({ approval_status: 3 }, 'init');
  asked[1]?.answer({ human_resources: [{ _id: 'rejected' }] });
  await inView;
  // The older request answers last. Its rows belong to tab 1 and must not replace those of tab 3,
  // nor may its end touch the flags.
  asked[0]?.answer();
  await left;
  expect(ids()).toEqual(['rejected']);
  expect(state()).toMatchObject({ approvalStatus: 3, isLoading: false });
});

test('an answer without rows is a failure that keeps the list', async () => {
  const { asked, ids, state, load } = openRegister();
  const first = load({}, 'init');
  asked[0]?.answer();
  await first;
  const second = load({ approval_status: 2 }, 'init');
  // Without `human_resources` there is no array of rows, so the load fails although the reply
  // itself arrived.
  asked[1]?.answer({});
  await second;
  expect(ids()).toEqual(['1a', '1b']);
  // The tab is set only after a load that worked, so it stays at 0, in step with the rows still
  // shown.
  expect(state()).toMatchObject({ isError: true, approvalStatus: 0 });
});

test.each([
  [undefined, { isLoading: true }],
  [{ flag: 'isPulldown' }, { isLoading: true, isPulldown: true }],
  [
    { flag: 'isLoadingPullDown', isAlone: true },
    { isLoading: false, isLoadingPullDown: true },
  ],
] as const)('pulling a list with %j raises %j', async (pulls, raised) => {
  const { asked, state, load } = openRegister(pulls);
  const flags = () =>
    Object.fromEntries(Object.keys(raised).map((key) => [key, state()[key as 'isLoading']]));
  const lowered = Object.fromEntries(Object.keys(raised).map((key) => [key, false]));
  // The first round ends in a success and the second in a failure, as `{}` has no rows: the flags
  // must fall after both.
  for (const answer of [undefined, {}]) {
    const pull = load({}, 'pulldown');
    expect(flags()).toEqual(raised);
    asked.at(-1)?.answer(answer);
    await pull;
    expect(flags()).toEqual(lowered);
  }
  // Left unanswered, so its flag is still up when the next load starts. That start must lower it
  // and raise `isLoading` alone.
  void load({}, 'pulldown');
  void load({}, 'init');
  expect(flags()).toEqual({ ...lowered, isLoading: true });
});
