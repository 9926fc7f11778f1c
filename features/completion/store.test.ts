/*
 * Runs the wizard's actions against a real store and a simulated marketplace, and checks what ends
 * up in the slice and how many requests went out. Each test opens its own store, signed in as a
 * new seller. Where the exact shape of an answer matters, the HTTP client's adapter is replaced,
 * so that the answer comes straight from the test.
 */
import { AxiosError, AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';
import { setLogoutUser } from '../../core/session/signIn';
import { api } from '../../services/http/client';
import { openStore } from '../../testing/openStore';
import { checkNib, completeData, getArea, getBUMN } from './actions';

const open = () => openStore({ signedIn: true, seed: 'new' });

describe('a list to choose from', () => {
  test('grows page by page and ends', async () => {
    const { dispatch, state, market } = await open();
    // Without a first page there is no next one, so this must not reach the marketplace.
    await dispatch(getArea({}, 'loadmore'));
    expect(market.control.requests()).toHaveLength(0);

    await dispatch(getArea({}, 'init'));
    const [first] = state().complete.areaData;
    expect(first).toMatchObject({
      label: 'DKI Jakarta, Jakarta Selatan, Kebayoran Baru',
      value: { province_id: 'dki-jakarta', city_id: 'jakarta-selatan' },
    });
    // Ends only when the paginator reports no further page; by then all 25 areas have been
    // appended.
    while (state().complete.paginatorArea?.hasNextPage) await dispatch(getArea({}, 'loadmore'));
    expect(state().complete.areaData).toHaveLength(25);

    // Counted after the last page, so that one more "loadmore" can be shown to send nothing.
    const asked = market.control.requests().length;
    await dispatch(getArea({}, 'loadmore'));
    expect(market.control.requests()).toHaveLength(asked);
  });

  test('shows the last search, whichever answers last', async () => {
    const { dispatch, state, market } = await open();
    // Delays only the first request, so "jakarta" answers after "bandung", although it was asked
    // before.
    market.control.route({ method: 'GET', path: '/areas', delayMs: 60, times: 1 });
    const slow = dispatch(getArea({ keyword: 'jakarta' }, 'search'));
    await dispatch(getArea({ keyword: 'bandung' }, 'search'));
    // The late answer has to be in before the check, or the test would pass without meeting it.
    // The two rows are those of "bandung".
    await slow;
    expect(state().complete.areaData).toHaveLength(2);
    expect(state().complete.isLoadingAreaData).toBe(false);
  });

  test('keeps its rows when it can not be loaded again', async () => {
    const { dispatch, state, market } = await open();
    await dispatch(getBUMN({}, 'init'));
    // Set up after a first load that succeeded, so there are six rows which the refusal could wipe
    // out.
    market.control.route({ method: 'GET', path: '/seller/support-company/bumn', refuse: 'Maaf' });
    await dispatch(getBUMN({}, 'init'));
    expect(state().complete).toMatchObject({ isErrorBUMN: true, message: 'Maaf' });
    expect(state().complete.BUMNDatas).toHaveLength(6);
  });
});

/**
 * Stands in for the network as an axios adapter: it returns a status below 400 and throws any
 * other as an AxiosError that carries the response.
 */
const answer = (data: unknown, status: number) => async (config: InternalAxiosRequestConfig) => {
  const response = { data, status, statusText: '', headers: new AxiosHeaders(), config };
  if (status < 400) return response;
  throw new AxiosError('Request failed', 'ERR_BAD_REQUEST', config, null, response);
};

describe('a failed check of the licence number says', () => {
  const listed = [{ field: 'nib', value: 'NIB tidak aktif' }];

  // Of a list, the value of its entry becomes the text. The result dialog chooses its words by the
  // first word of the message, so "NIB" and "Something" lead to different dialogs.
  test.each([
    ['a text', 'NIB tidak ditemukan', 'NIB tidak ditemukan'],
    ['a list', listed, 'NIB tidak aktif'],
    ['an empty list', [], 'Something went wrong'],
    ['nothing', undefined, 'Something went wrong'],
  ])('%s', async (_, message, text) => {
    const { dispatch, state } = await open();
    // A refusal can come in the body of a 200 as well as with a 400; both must leave the same
    // state.
    for (const status of [200, 400]) {
      api.defaults.adapter = answer({ meta: { code: 400, message } }, status);
      await dispatch(checkNib({ nib: '1' }));
      expect(state().complete).toMatchObject({ isError: true, nib: false, message: text });
    }
  });

  test('a lost connection by its first word', async () => {
    const { dispatch, state } = await open();
    api.defaults.adapter = async (config) => {
      throw new AxiosError('timeout of 10000ms exceeded', 'ECONNABORTED', config);
    };
    await dispatch(checkNib({ nib: '1' }));
    // The space belongs to the pattern, as the dialog splits the message at spaces to get its
    // first word.
    expect(state().complete.message).toMatch(/^Network /);
  });
});

test('two presses hand the data in once', async () => {
  const { dispatch, market } = await open();
  const onAccepted = jest.fn();
  // Both calls start before either has ended, which is what a double press does.
  await Promise.all([
    dispatch(completeData([], onAccepted)),
    dispatch(completeData([], onAccepted)),
  ]);
  expect(market.control.requests()).toHaveLength(1);
  expect(onAccepted).not.toHaveBeenCalled();
});

test('what the register knew of one seller’s company is gone with the session', async () => {
  const { dispatch, state } = await open();
  // Taken before anything is loaded; the slice must equal it again after the logout.
  const { complete } = state();
  await dispatch(checkNib({ nib: '9120304056781' }));
  dispatch({ type: 'DRAFT_SUCCESS', payload: 8 });
  expect(state().complete).toMatchObject({ nib: true, draftStatus: 8 });
  // A check that still runs adds nothing, whether or not somebody is signed in again.
  const late = dispatch(checkNib({ nib: '9120304056781' }));
  // Not preceded by an await, so the check is still under way when the session ends. Were its
  // answer written, nib would be true again.
  dispatch(setLogoutUser());
  await late;
  expect(state().complete).toEqual(complete);
});
