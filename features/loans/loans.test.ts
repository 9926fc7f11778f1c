/*
 * Checks the loans' store actions without rendering a screen. Each test opens a signed-in store
 * through `open`, dispatches actions and reads the resulting state, while rules on the simulated
 * marketplace refuse, drop or delay answers. `asked` lists the requests that reached a path, which
 * shows when an action sent none or only one.
 */
import { dispatcher } from '../../core/session/actions';
import { openStore } from '../../testing/openStore';
import { getAllowedPoFinancing, getFinanceAvailable, getPoFinanceAvailable } from './actions';
import {
  getFinanceMyLoanList,
  getFinanceMyLoanSummary,
  getMyFinanceBadge,
  getMyPoStatusChanged,
  getPoFinanceMyLoanList,
  getPoFinanceMyLoanSummary,
  getStatusIntervalReset,
} from './store/loan/actions';
import {
  getCounterLoan,
  getStatusInvoiceFinance,
  setStatusModalPo,
} from './store/loanAvailable/actions';

const AVAILABLE = { method: 'GET', path: '/seller/finance' };
const CHECK = '/seller/finance/my/po-financing/check-or-update';

const invoices = (list: { data: { invoice_number?: string }[] }) =>
  list.data.map(({ invoice_number }) => invoice_number);

async function open() {
  const app = await openStore({ signedIn: true });
  const asked = (path: string) => app.market.control.requests(path);
  return { ...app, asked };
}

test('the seller’s loans come page by page, each once', async () => {
  const { dispatch, state, asked } = await open();
  await dispatch(getFinanceMyLoanList({ page: 1, limit: 2 }, 'RESET'));
  const first = invoices(state().loan.list);
  const more = () => dispatch(getFinanceMyLoanList({ page: 2, limit: 2 }));
  // Both calls for page 2 start before either is answered, and only one may go out: with page 1
  // that makes two requests.
  await Promise.all([more(), more()]);
  expect(asked('/seller/finance/my')).toHaveLength(2);
  // Two loans of the first page and one of the second; a page joined twice would add a fourth
  // entry.
  expect(invoices(state().loan.list)).toEqual([...first, expect.any(String)]);
  expect(state().loan.list).toMatchObject({ isSuccess: true, totalPages: 3, hasNextPage: false });

  // Asking for page 1 again replaces the three joined loans with the first two, also in the
  // 'DISABLED' mode.
  await dispatch(getFinanceMyLoanList({ page: 1, limit: 2 }, 'DISABLED'));
  expect(invoices(state().loan.list)).toEqual(first);
  await dispatch(getPoFinanceMyLoanList({ page: 1 }, 'RESET'));
  expect(invoices(state().loan.listPo)).toHaveLength(2);
});

test('refused lists and sums keep what they have', async () => {
  const { market, dispatch, state } = await open();
  await dispatch(getFinanceMyLoanList({ page: 1 }, 'RESET'));
  await dispatch(getFinanceMyLoanSummary());
  await dispatch(getPoFinanceMyLoanSummary());
  await dispatch(getMyFinanceBadge());
  const { list, summary } = state().loan;
  // Kept from before the refusals, to be compared with what the store holds after them.
  const { data } = list;
  expect(summary.data.not_pay?.total).toBeGreaterThan(0);
  expect(state().loan.summaryPo.data.unpaid_financing?.amount).toBeGreaterThan(0);
  expect(state().loan.counterBadge.data.number_of_inv_financing).toBe(data.length);

  // The pattern is for the paths below the list's, such as the sums; the list's own path gets a
  // rule of its own.
  market.control.route({ method: 'GET', path: '/seller/finance/my/*', refuse: 'Tutup' });
  market.control.route({ method: 'GET', path: '/seller/finance/my', refuse: 'Tutup' });
  const onDone = jest.fn();
  await dispatch(getFinanceMyLoanList({ page: 1 }, 'RESET', onDone));
  await dispatch(getFinanceMyLoanSummary(onDone));
  // The callback runs after a refusal, too, and learns of it through `false`.
  expect(onDone.mock.calls).toEqual([[false], [false]]);
  expect(state().loan.list).toMatchObject({ isError: true, message: 'Tutup', data });
  expect(state().loan.summary).toMatchObject({ isError: true, data: summary.data });
});

test('the access to PO financing is the answer’s own body', async () => {
  const { market, dispatch, state } = await open();
  // The access is set on the marketplace's account, whose user then goes into the store as the
  // profile, all before the access is asked for.
  market.account().poAccess = { allowed: true, status: null };
  dispatch(dispatcher.profileSuccess(market.account().user));
  await dispatch(getAllowedPoFinancing());
  expect(state().loan.allowedPo).toMatchObject({ isSuccess: true, data: { allowed: true } });

  // A lost answer marks the error but leaves the access known so far, so a seller isn't locked out
  // by a bad connection.
  market.control.route({ method: 'GET', path: '/seller/finance/po-financing/*', drop: true });
  await dispatch(getAllowedPoFinancing());
  expect(state().loan.allowedPo).toMatchObject({ isError: true, data: { allowed: true } });
});

// One changed entry among several is enough, and a body that isn't a list counts as unchanged
// instead of failing.
test.each([
  ['unchanged', [{ status: 'unchanged' }], false],
  ['changed', [{ status: 'unchanged' }, { status: 'changed' }], true],
  ['no list', { meta: { success: false } }, false],
])('a status check that answers %s', async (_name, body, isChanged) => {
  const { market, dispatch, state } = await open();
  // Bound to its app, because the method is replaced on the next line and would otherwise be
  // called without its `this`.
  const answer = market.app.request.bind(market.app);
  // Answers the status check alone with the raw body; every other request goes on to the real
  // handler.
  market.app.request = (input, ...rest) =>
    input instanceof Request && input.url.includes(CHECK)
      ? Response.json(body)
      : answer(input, ...rest);
  await dispatch(getMyPoStatusChanged(['INV-1']));
  expect(state().loan.listPo.isStatusChanged).toBe(isChanged);
  // The flag stays up until it is reset.
  dispatch(getStatusIntervalReset());
  expect(state().loan.listPo.isStatusChanged).toBe(false);
});

test('the orders of an earlier filter never come under the new one', async () => {
  const { market, dispatch, state } = await open();
  await dispatch(getFinanceAvailable({ page: 1, limit: 1 }, 'RESET'));
  const [first] = invoices(state().loanAvailable.listInvoice);
  // The rule delays two requests, the next page of the old filter and the search without a hit.
  // The third request isn't held up and can overtake them.
  market.control.route({ ...AVAILABLE, delayMs: 60, times: 2 });
  const late = [
    dispatch(getFinanceAvailable({ page: 2, limit: 1 })),
    dispatch(getFinanceAvailable({ page: 1, keyword: 'tidak ada' }, 'RESET')),
  ];
  // Read right after the dispatches, before any answer can have come.
  expect(state().loanAvailable.listInvoice).toMatchObject({ isLoading: true });
  await dispatch(getFinanceAvailable({ page: 1, limit: 1 }, 'RESET'));
  // Waits for the overtaken requests as well, so that their late answers have had their chance to
  // overwrite the list.
  await Promise.all(late);
  expect(invoices(state().loanAvailable.listInvoice)).toEqual([first]);
  expect(state().loanAvailable.listInvoice).toMatchObject({
    isLoading: false,
    isSuccess: true,
  });
});

test('only orders that a sharia lender takes, while the pages go on as the server counts', async () => {
  const { market, dispatch, state } = await open();
  // The third argument limits the list to orders with a sharia lender.
  await dispatch(getFinanceAvailable({ page: 1 }, 'RESET', true));
  const all = state().loanAvailable.listInvoice;
  // An order may have several lenders; one of the type 'syariah' is enough.
  const isSharia = all.data.map(({ vendors }) => vendors?.some(({ type }) => type === 'syariah'));
  expect(isSharia).not.toContain(false);

  market.control.route({ ...AVAILABLE, refuse: 'Tutup' });
  // A refused reset must keep the orders already there and only add the error and its message.
  await dispatch(getFinanceAvailable({ page: 1 }, 'RESET'));
  const { data } = all;
  expect(state().loanAvailable.listInvoice).toMatchObject({
    isError: true,
    message: 'Tutup',
    data,
  });
});

test('documents and counters', async () => {
  const { market, dispatch, state, asked } = await open();
  await dispatch(getStatusInvoiceFinance());
  await dispatch(getCounterLoan());
  // The limit is high enough for one page to hold all the orders, so its length can be compared
  // with the counter's 'semua'.
  await dispatch(getPoFinanceAvailable({ page: 1, limit: 50 }, 'RESET'));
  const { documentInvoice, counterLoan, listPo } = state().loanAvailable;
  expect(documentInvoice.data.status_document_invoice_financing).toEqual(expect.any(String));
  expect(counterLoan.data.po?.semua).toBe(listPo.data.length);

  const onDone = jest.fn();
  await dispatch(setStatusModalPo('po', onDone));
  await dispatch(setStatusModalPo('invoice', onDone));
  // Set after the first two calls have succeeded, so only the third one fails and reports `false`.
  market.control.route({ method: 'POST', path: '/seller/documents/*', drop: true });
  await dispatch(setStatusModalPo(undefined, onDone));
  expect(onDone.mock.calls).toEqual([[true], [true], [false]]);
  // Of the three calls only the one for 'po' may reach this path; the others must go elsewhere.
  expect(asked('/seller/documents/close-popup-doc-po-financing')).toHaveLength(1);
});
