/*
 * Runs the document actions against a store and a simulated market, and checks what the reducer
 * holds afterwards. The tests pin down when a caller is called, which answers may replace the
 * list, and what stays after a refusal, a lost connection, a reset or a change of seller. Rules on
 * `control.route` have to be set before the dispatch they are meant for.
 */
import { LOGIN_STATE } from '../../core/session/actions';
import { openStore } from '../../testing/openStore';
import { deleteDocument, getDocumentList, patchDocument, resetDocument } from './actions';
import { selectDocument } from './selectors';

const LIST = { method: 'GET', path: '/seller/documents' };

test('a load fills the list and names its tab, after its caller was called', async () => {
  const { dispatch, state } = await openStore({ signedIn: true });
  const tabAtCallback: number[] = [];
  // The callback reads 0, the tab from before, since it runs ahead of the reducer; by the time the
  // dispatch resolves the tab is 2.
  await dispatch(
    getDocumentList({ approval_status: 2 }, 'init', () => {
      tabAtCallback.push(state().documentReducer.approvalStatus);
    }),
  );
  const { listDocument } = state().documentReducer;
  expect(listDocument.length).toBeGreaterThan(0);
  expect(listDocument.every(({ data }) => data?.approval_status === 2)).toBe(true);
  expect(tabAtCallback).toEqual([0]);
  expect(state().documentReducer.approvalStatus).toBe(2);

  await dispatch(getDocumentList());
  expect(state().documentReducer.approvalStatus).toBe(0);
  expect(selectDocument('npwp_file')(state())?.data?.doc_number).toBeTruthy();
});

test('a refused load leaves an empty list, which every reader can search', async () => {
  const { market, dispatch, state } = await openStore({ signedIn: true });
  // Fills the list first, so the empty one below comes from the refusal and not from the start.
  await dispatch(getDocumentList());
  market.control.route({ ...LIST, refuse: 'Akun ditangguhkan' });
  await dispatch(getDocumentList());
  expect(state().documentReducer).toMatchObject({ listDocument: [], message: 'Akun ditangguhkan' });
  expect(selectDocument('npwp_file')(state())).toBeUndefined();
});

test('a lost connection keeps the list and its tab, and the caller isn’t called', async () => {
  const { market, dispatch, state } = await openStore({ signedIn: true });
  await dispatch(getDocumentList({ approval_status: 2 }));
  const { listDocument } = state().documentReducer;
  market.control.route({ ...LIST, drop: true });
  const onLoaded = jest.fn();
  await dispatch(getDocumentList({}, 'init', onLoaded));
  // Unlike a refusal, a lost connection says nothing about the list, so the tab stays at 2
  // although another load was asked for.
  expect(state().documentReducer).toMatchObject({
    listDocument,
    approvalStatus: 2,
    isError: true,
    isLoading: false,
  });
  expect(onLoaded).not.toHaveBeenCalled();
});

test('a late answer for the tab left behind never empties the tab in view', async () => {
  const { market, dispatch, state } = await openStore({ signedIn: true });
  // Only the first request is held back for 60 ms, so the answers arrive in the reverse order of
  // asking. The one for tab 1 comes last and must be dropped, or its documents would stand under
  // tab 2.
  market.control.route({ ...LIST, delayMs: 60, times: 1 });
  const late = dispatch(getDocumentList({ approval_status: 1 }));
  await dispatch(getDocumentList({ approval_status: 2 }));
  const { listDocument } = state().documentReducer;
  await late;
  expect(state().documentReducer).toMatchObject({ listDocument, approvalStatus: 2 });
});

test('a caller that throws does not turn its load into a failure', async () => {
  const { dispatch, state } = await openStore({ signedIn: true });
  const load = getDocumentList({}, 'init', () => {
    throw new Error('in the screen');
  });
  // The error reaches whoever awaits the dispatch, while the state still records the load as a
  // success.
  await expect(dispatch(load)).rejects.toThrow('in the screen');
  expect(state().documentReducer).toMatchObject({ isError: false, isSuccess: true });
});

// Code 202 comes through `refuse` too, yet ends as a success with its message kept; code 400 and
// an HTTP 500 end as failures.
test.each([
  [{ refuse: 'Nomor NPWP salah', code: 400 }, 'FAILURE', 'Nomor NPWP salah'],
  [{ refuse: 'Menunggu verifikasi', code: 202 }, 'SUCCESS', 'Menunggu verifikasi'],
  [{ status: 500, refuse: 'Server penuh' }, 'FAILURE', 'Server penuh'],
])('a change answered with %p ends in %s', async (rule, end, message) => {
  const { market, dispatch, state } = await openStore({ signedIn: true });
  market.control.route({ method: 'PATCH', path: '/seller/documents/:type', ...rule });
  await dispatch(patchDocument([['doc_number', '1']], 'npwp_file'));
  expect(state().documentReducer).toMatchObject({
    trigger: `PATCH_DOCUMENT_${end}`,
    isLoading: false,
    isError: end === 'FAILURE',
    message,
  });
});

test('a reset forgets the outcome, not the list', async () => {
  const { dispatch, state } = await openStore({ signedIn: true });
  await dispatch(getDocumentList());
  const { listDocument } = state().documentReducer;
  await dispatch(deleteDocument('nib_file'));
  expect(state().documentReducer.trigger).toBe('DELETE_DOCUMENT_SUCCESS');
  dispatch(resetDocument());
  expect(state().documentReducer).toMatchObject({ trigger: '', message: '', isSuccess: false });
  // `toBe` asks for the very same array: the reset doesn't even copy the list.
  expect(state().documentReducer.listDocument).toBe(listDocument);
});

test('an answer for the seller who signed out never reaches the next one', async () => {
  const { market, dispatch, state } = await openStore({ signedIn: true });
  market.control.route({ ...LIST, delayMs: 40 });
  const late = dispatch(getDocumentList());
  // The next seller signs in during the 40 ms, so the answer meets a state it no longer belongs
  // to.
  dispatch(LOGIN_STATE.SUCCESS({ token: market.signIn() }));
  await late;
  expect(state().documentReducer).toMatchObject({ listDocument: [], isSuccess: false });
});
