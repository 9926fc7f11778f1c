/*
 * Runs the loan application and loan detail actions against a store with a simulated market, and
 * checks the state and callbacks they leave. Each test opens its own signed-in store through
 * `open`, then lays routes over the market to delay, refuse or drop answers. Several tests let an
 * old answer arrive after a newer request, because the state must belong to the order or loan that
 * was asked for last.
 */
import { openStore } from '../../testing/openStore';
import {
  getFinanceLoanApply,
  getListFinanceLoanApply,
  getListFinanceLoanApplyReset,
  getPoFinanceDetail,
  getSimulationLoanApply,
  poFinanceApplyLoan,
  poFinanceApplyLoanReset,
} from './store/loanApply/actions';
import {
  getFinanceDetail,
  getFinanceDetailReset,
  getFinanceRepay,
} from './store/loanDetail/actions';

const F = '/seller/finance';

/**
 * Adds two helpers to the store: `numberOf` turns a market key into its invoice number, and `slow`
 * holds one GET back by 60 ms so that a later request can overtake it.
 */
async function open() {
  const app = await openStore({ signedIn: true });
  const numberOf = (key: string) => app.market.order(key).invoice_number;
  const slow = (path: string) =>
    app.market.control.route({ method: 'GET', path, delayMs: 60, times: 1 });
  return { ...app, numberOf, slow };
}

test('the lenders, and the page of one', async () => {
  const { market, dispatch, state, numberOf } = await open();
  await dispatch(getListFinanceLoanApply());
  const { data } = state().loanApply;
  expect(data).toHaveLength(3);
  market.control.route({ method: 'GET', path: '/global/finance', refuse: '' });
  await dispatch(getListFinanceLoanApply());
  // A failed reload sets the error but leaves the three lenders loaded before. It takes the reset
  // below to empty the list.
  expect(state().loanApply).toMatchObject({
    isError: true,
    message: 'Something went wrong.',
    data,
  });
  dispatch(getListFinanceLoanApplyReset());
  expect(state().loanApply).toMatchObject({ isError: false, message: '', data: [] });

  const invoice_number = numberOf('awaitingPayment');
  await dispatch(getFinanceLoanApply({ invoice_number, bank_name: 'modal-nusantara' }));
  expect(state().loanApply.loanUrl).toContain(invoice_number);
  // An unknown lender still ends as a success, only without an address. `isSuccess` alone
  // therefore doesn't mean that there is a page to open.
  await dispatch(getFinanceLoanApply({ invoice_number, bank_name: 'unknown' }));
  expect(state().loanApply).toMatchObject({ isSuccess: true, loanUrl: '' });
});

test('figures and terms never outlive their order', async () => {
  const { market, dispatch, state, numberOf, slow } = await open();
  const [first, second] = [numberOf('acceptedTempo'), numberOf('acceptedService')];
  const figures = (invoice_number: string, ...financier: string[]) =>
    dispatch(getSimulationLoanApply({ invoice_number, financier }));

  // Both answers for the first order are held back, while those for the second are asked for and
  // awaited. The first order's answers thus come in last and must be dropped.
  slow(`${F}/${first}/simulation-financing`);
  slow(`${F}/po-financing/${first}`);
  const late = [figures(first, 'amanah-syariah'), dispatch(getPoFinanceDetail(first))];
  await figures(second, 'modal-nusantara', 'dana-cakrawala');
  await dispatch(getPoFinanceDetail(second));
  await Promise.all(late);
  // Two figures, one for each lender asked about the second order. The late answer was for a
  // single lender, so a length of 1 would mean that it had overwritten them.
  expect(state().loanApply.simulationData).toHaveLength(2);
  expect(state().loanApply).toMatchObject({
    detailOrder: second,
    detailPo: { payment_duration: 30 },
  });

  // From here on these GETs fail. Asking again for the same order keeps its terms of 30 days, but
  // asking for the other order must empty terms and figures instead of showing those of the
  // second.
  market.control.route({ method: 'GET', path: `${F}/*`, status: 500 });
  await dispatch(getPoFinanceDetail(second));
  expect(state().loanApply.detailPo).toMatchObject({ payment_duration: 30 });
  await dispatch(getPoFinanceDetail(first));
  await figures(first, 'amanah-syariah');
  expect(state().loanApply).toMatchObject({ isError: true, detailPo: {}, simulationData: [] });
});

test('an order is applied for once, and no refusal counts as accepted', async () => {
  const { market, dispatch, state, numberOf } = await open();
  const onResult = jest.fn();
  const apply = (tenor: string) =>
    dispatch(
      poFinanceApplyLoan(
        { inv_number: numberOf('acceptedService'), financier_code: 'dana-cakrawala', tenor },
        onResult,
      ),
    );
  const path = `${F}/po-financing/apply-loan`;
  const wrong = 'Something went wrong.';
  // A refusal passes on its own text, while a lost connection and a server error give the general
  // one. In all three cases the callback must get `status: false`.
  for (const [rule, message] of [
    [{ refuse: 'Tutup', code: 400 }, 'Tutup'],
    [{ drop: true }, wrong],
    [{ status: 500 }, wrong],
  ] as const) {
    market.control.route({ method: 'POST', path, ...rule, times: 1 });
    await apply('31');
    expect(onResult).toHaveBeenLastCalledWith(expect.objectContaining({ status: false, message }));
  }
  // The payment duration of this order is 30 days and the tenor must be longer, so 30 is refused
  // and 31 is the shortest that passes.
  await apply('30');
  const tooShort = 'Tenor harus lebih lama dari jangka waktu pembayaran';
  expect(onResult).toHaveBeenLastCalledWith({ code: 422, status: false, message: tooShort });
  expect(state().loanApply).toMatchObject({ isError: true, message: tooShort });

  // The calls and requests of the failed attempts would otherwise count in the checks below.
  onResult.mockClear();
  market.control.clearRequests();
  // Two applications started together must end in one request and one callback.
  await Promise.all([apply('31'), apply('31')]);
  expect(onResult.mock.calls).toEqual([[{ status: true, message: '' }]]);
  expect(market.control.requests(path)).toHaveLength(1);
  dispatch(poFinanceApplyLoanReset(true));
  expect(state().loanApply).toMatchObject({ isSuccess: true, isSuccessApply: true });
});

test('a loan and its repayment, of either kind', async () => {
  const { market, dispatch, state, slow } = await open();
  const [invoiceLoan, poLoan] = ['INV-0020', 'INV-0016'];
  expect(state().loanDetail.isLoadingSummary).toBe(true);
  // The second argument tells the kind of loan: '1' gives the PO financing here, and it is left
  // out for the invoice loan below.
  await dispatch(getFinanceDetail(poLoan, '1'));
  expect(state().loanDetail.summary).toMatchObject({
    po_financing: { status_financing: 'Dicairkan' },
  });

  // The repayment of the first loan is still on its way when the page is reset and another loan is
  // loaded. It must not end up beside that other loan's summary.
  slow(`${F}/my/${poLoan}/repay`);
  const late = dispatch(getFinanceRepay(poLoan));
  dispatch(getFinanceDetailReset());
  await dispatch(getFinanceDetail(invoiceLoan));
  await late;
  const { loanDetail } = state();
  expect(loanDetail).toMatchObject({
    isSuccessSummary: true,
    summary: { invoice_number: invoiceLoan },
  });
  expect(loanDetail.repayment).toBeUndefined();
  await dispatch(getFinanceRepay(invoiceLoan));
  expect(state().loanDetail.repayment?.value_repayment).toBeGreaterThan(0);

  market.control.route({ method: 'GET', path: `${F}/my/*`, refuse: 'Tutup' });
  for (const kind of [0, 1]) {
    await dispatch(getFinanceDetail(invoiceLoan, kind));
    expect(state().loanDetail).toMatchObject({ isErrorSummary: true, messageSummary: 'Tutup' });
  }
  // Without any answer each action falls back to a text of its own, and both write it to
  // `messageSummary`.
  market.control.route({ method: 'GET', path: `${F}/my/*`, drop: true });
  await dispatch(getFinanceDetail(invoiceLoan));
  expect(state().loanDetail.messageSummary).toBe('Server Sedang Mengalami Gangguan');
  await dispatch(getFinanceRepay(invoiceLoan));
  expect(state().loanDetail.messageSummary).toBe('Something Went Wrong..');
});
