/*
 * Tests the order actions, reducers and the badge's selector on a store that talks to a simulated
 * market. Tests start from open(), which signs in and adds a lookup of seeded orders by status and
 * a reader of the detail record. They then dispatch actions and judge the resulting state, the
 * callbacks or the requests that the market has recorded. Routes set on market.control delay,
 * refuse or empty chosen answers, so they have to be in place before the request they are meant
 * for.
 */
import { LOGIN_STATE } from '../../core/session/actions';
import { openStore } from '../../testing/openStore';
import {
  getDownloadPdf,
  getTransactionDetail,
  getTransactionLogs,
  getTransactionSummary,
  leaveOrder,
  postTransactionUpdateStatus,
  putSendOrder,
  reset,
  setSelectedStatus,
  TRANSACTION_STATE,
  updateSellerFlagging,
} from './actions';
import { selectNewOrderCount } from './selectors';

const DETAIL = '/seller/transaction/orders/:invoice';

async function open() {
  const app = await openStore({ signedIn: true });
  // Finds orders by status, so the tests don't depend on the seed's invoice numbers. A status that
  // is missing throws here instead of sending an undefined invoice into the test.
  const orderIn = (status: number) => {
    const found = app.market.account().orders.find(({ status_id }) => status_id === status);
    if (!found) throw new Error(`The seed has no order in status ${status}`);
    return found.invoice_number;
  };
  const shown = () => app.state().transaction.detailTransaction;
  return { ...app, orderIn, shown };
}

test('the summary is asked for once and opens the filter in the tabs of one type', async () => {
  const { market, dispatch, state } = await open();
  // Both are dispatched before either has an answer, so the second meets the first still loading
  // and must not reach the market.
  await Promise.all([dispatch(getTransactionSummary()), dispatch(getTransactionSummary())]);
  const asked = market.control.requests().filter(({ path }) => path.endsWith('/summary'));
  expect(asked).toHaveLength(1);
  const { data } = state().transaction.summary;
  const withFilter = data.map((tab) => tab.children?.[0]?.name === 'filter');
  // By position, tabs 1 to 5 start with the filter; tab 0 and those from 6 on do not.
  expect(withFilter).toEqual(data.map((_, index) => index >= 1 && index <= 5));
});

test('a summary that can’t be read has failed, and can be asked for again', async () => {
  const { market, dispatch, state } = await open();
  const answer = market.app.request;
  // Code and success both say that all is well and only data has the wrong shape, an object
  // instead of a list, so the failure has to come from reading the data.
  market.app.request = () => Response.json({ meta: { code: 200, success: true }, data: {} });
  await dispatch(getTransactionSummary());
  expect(state().transaction.summary).toMatchObject({ isLoading: false, isError: true });
  // The real answer is put back to show that a failed summary doesn't block the next request.
  market.app.request = answer;
  await dispatch(getTransactionSummary());
  expect(state().transaction.summary.data.length).toBeGreaterThan(0);
});

test('the badge counts what waits for the seller', async () => {
  const { dispatch, state } = await open();
  expect(selectNewOrderCount(state())).toBe(0);
  // Counts by status are 1: 2, 2: 0, 3: 5 and 4: 9. The expected 7 can only be 2 + 5, so the 9
  // stays out, and the same children repeated in three tabs aren't added up three times.
  const children = [2, 0, 5, 9].map((count, index) => ({ status_id: index + 1, count }));
  const data = [
    { type_id: '' as const, children },
    { type_id: 1, children },
    { type_id: 2, children },
  ];
  dispatch(TRANSACTION_STATE.GET_TRANSACTION_SUMMARY.success({ data }));
  expect(selectNewOrderCount(state())).toBe(7);
});

test('a late answer never puts one order’s data under another', async () => {
  const { market, dispatch, state, orderIn, shown } = await open();
  const [slow, next] = [orderIn(5), orderIn(7)];
  const onLoaded = jest.fn();
  // times: 1 delays only the first detail request, so the answer for the next order overtakes it.
  market.control.route({ method: 'GET', path: DETAIL, delayMs: 60, times: 1 });
  const late = dispatch(getTransactionDetail(slow, undefined, onLoaded));
  await dispatch(getTransactionDetail(next));
  // The late answer has to be in before the checks; otherwise they would pass without having been
  // put to the test.
  await late;
  expect(shown()).toMatchObject({ isSuccess: true, data: { invoice_number: next } });
  expect(onLoaded).not.toHaveBeenCalled();

  market.control.route({ method: 'GET', path: '/seller/transaction/orders/logs/*', delayMs: 60 });
  const logs = dispatch(getTransactionLogs(slow));
  // leaveOrder ends the guard of the history as well, so the answer that comes afterwards must
  // leave the list empty.
  dispatch(leaveOrder());
  await logs;
  expect(state().transaction.logs.data).toEqual([]);
});

test('a snackbar that another screen closes does not end the order’s load', async () => {
  const { dispatch, orderIn, shown } = await open();
  const load = dispatch(getTransactionDetail(orderIn(5)));
  // Unlike leaveOrder, reset leaves the guards alone: the load under way still counts as the
  // latest and fills the order.
  dispatch(reset());
  await load;
  expect(shown()).toMatchObject({ isSuccess: true, data: { invoice_number: orderIn(5) } });
});

test('an answer without the order is a failure that keeps the order shown', async () => {
  const { market, dispatch, orderIn, shown } = await open();
  await dispatch(getTransactionDetail(orderIn(5)));
  // Set only after the first load, so there is an order in the store when the second answer
  // arrives without data.
  market.control.route({ method: 'GET', path: DETAIL, withoutData: true });
  await dispatch(getTransactionDetail(orderIn(5)));
  expect(shown()).toMatchObject({ isError: true, data: { invoice_number: orderIn(5) } });
});

// The answer picks the request. Accepting sends a POST and takes the order from status 8 to 5;
// rejecting with a reason sends a PUT and takes it to 10.
test.each([
  [{ process: true }, 5, 'POST', '/process-seller'],
  [{ process: false, reject_reason: 'Stok Habis' }, 10, 'PUT', '/process'],
])('the answer %p moves the order to status %d', async (answer, status, method, ending) => {
  const { market, dispatch, state, orderIn } = await open();
  const invoice = orderIn(8);
  await dispatch(postTransactionUpdateStatus(answer, invoice));
  const order = market.account().orders.find((one) => one.invoice_number === invoice);
  expect(order?.status_id).toBe(status);
  const asked = market.control.requests().at(-1);
  // The $ ties the ending to the end of the path, so '/process' can't be satisfied by
  // '/process-seller'.
  expect(asked).toMatchObject({ method, path: expect.stringMatching(`${ending}$`) });
  expect(state().transaction).toMatchObject({
    updateList: true,
    action: { trigger: 'POST_TRANSACTION_UPDATE_STATUS_SUCCESS', isLoading: false },
  });
  // The state is also found under bankAccountReducer, and the two must agree after an action.
  expect(state().bankAccountReducer).toEqual(state().transaction);
});

test('a second press sends nothing, and holds up no other order', async () => {
  const { market, dispatch, orderIn } = await open();
  const accept = (invoice?: string) =>
    dispatch(postTransactionUpdateStatus({ process: true }, invoice));
  // The second press names the order of the first while that is under way, so it ends as outdated.
  // The third is for another order and goes out, which makes two requests for three presses.
  const answers = await Promise.all([accept(orderIn(8)), accept(orderIn(8)), accept(orderIn(5))]);
  expect(answers.map(({ end }) => end === 'outdated')).toEqual([false, true, false]);
  expect(market.control.requests()).toHaveLength(2);
  // Here each press waits for the one before it, so both are sent, and 2 + 2 gives 4 requests. A
  // finished action must not block the same order later.
  await accept(orderIn(7));
  await accept(orderIn(7));
  expect(market.control.requests()).toHaveLength(4);
});

test('an order action that the session doesn’t outlive is never sent', async () => {
  const { market, dispatch, orderIn } = await open();
  const pressed = dispatch(postTransactionUpdateStatus({ process: true }, orderIn(8)));
  // The new sign-in comes before the pressed action has sent anything, so the action must notice
  // the change of session ahead of its request.
  dispatch(LOGIN_STATE.SUCCESS({ token: market.signIn() }));
  expect(await pressed).toMatchObject({ end: 'outdated' });
  expect(market.control.requests()).toEqual([]);
});

test('a refused dispatch reports to the screen why, with the code it may ask for', async () => {
  const { market, dispatch, state, orderIn } = await open();
  market.control.route({
    method: 'PUT',
    path: '/seller/transaction/orders/:invoice/send-order',
    refuse: 'Voucher habis',
    code: 900,
  });
  const [onSent, onFailed] = [jest.fn(), jest.fn()];
  await dispatch(putSendOrder(orderIn(5), { seller_delivery_type: 'pickup' }, onSent, onFailed));
  expect(onFailed).toHaveBeenCalledWith('Voucher habis', 900);
  expect(onSent).not.toHaveBeenCalled();
  // updateList stays false because a refused dispatch has changed no order that the lists would
  // need to load again.
  expect(state().transaction).toMatchObject({
    updateList: false,
    action: { trigger: 'PUT_SEND_ORDER_FAILURE', isError: true, message: 'Voucher habis' },
  });
});

test('a refused flag does not leave the order’s buttons waiting', async () => {
  const { market, dispatch, state } = await open();
  market.control.route({ method: 'PUT', path: '/seller/profile/flagging', refuse: 'Gagal' });
  const onDone = jest.fn();
  await dispatch(updateSellerFlagging({ flagging: 'ss_modal_info' }, onDone));
  // The request goes to the seller's profile, yet the waiting flag belongs to the transaction
  // state. It has to be lowered after a refusal too, and onDone gets false.
  expect(state().transaction.isLoading).toBe(false);
  expect(onDone).toHaveBeenCalledWith(false);
});

test('"RESET" empties the order and keeps the tab’s choices', async () => {
  const { dispatch, state, orderIn, shown } = await open();
  await dispatch(getTransactionSummary());
  await dispatch(getTransactionDetail(orderIn(5)));
  await dispatch(getDownloadPdf(orderIn(5)));
  dispatch(setSelectedStatus('type_id', 2));
  dispatch(setSelectedStatus('status_id', { key: 2, value: 5 }));
  // Statuses are kept per type: type 2 ends with 5 and type 3 with null, which is stored as a
  // value and not left out.
  dispatch(setSelectedStatus('status_id', { key: 3, value: null }));
  const { summary, pdfUrl } = state().transaction;
  expect(pdfUrl).toContain(orderIn(5));
  dispatch(reset());
  // The emptied detail says isLoading although no request is running; that is its starting state.
  expect(shown()).toMatchObject({ isLoading: true, isSuccess: false, data: {} });
  expect(state().transaction).toMatchObject({
    summary,
    selectedStatus: { type_id: 2, status_id: { 2: 5, 3: null } },
  });

  const before = state().transaction;
  // toBe compares references: for an action without a case the reducer must return the very same
  // object, so nothing that reads the state sees a change.
  dispatch({ type: 'GET_TRANSACTION_LIST_SUCCESS' });
  expect(state().transaction).toBe(before);
});
