import type { Thunk } from '../../../../core/state/appState';
import { loadGuard } from '../../../../core/state/loadGuard';
import { isRefused, lacksSuccess, neverRefused } from '../../../../core/state/refusals';
import { send } from '../../../../core/state/send';
import { getRefusal } from '../../../../foundation/errors';
import { hasMembers } from '../../../../foundation/values';
import { FINANCES } from '../../../../services/finances';
import type { Answer } from '../../../../services/http/api';
import { inEnvelope } from '../../../../services/http/bareReply';
import type { ApiResponse } from '../../../../services/http/reply';
import type { InvoiceLoanDetail, PoLoanDetail } from '../../../../services/types/loanDetail';
import type { Id } from '../../../../services/types/shared';
import { FINANCE_LOAN_DETAIL, FINANCE_LOAN_REPAY } from './actionTypes';

const details = loadGuard();
const repayments = loadGuard();

const wordsOr = (fallback: string) => (_message: string, cause: unknown) =>
  getRefusal(cause).message || fallback;

/** Loads one of the seller's loans; kind 1 is one against a purchase order. */
export function getFinanceDetail(invoice: Id, kind?: number | string) {
  const call = (): Answer<InvoiceLoanDetail | PoLoanDetail> =>
    Number(kind) === 1 ? getPoLoan(invoice) : FINANCES.getFinanceDetail(undefined, invoice);
  return send(FINANCE_LOAN_DETAIL, call, {
    isLatest: details.begin(),
    // A loan that is there counts, whatever the envelope says.
    refused: neverRefused,
    success: ({ data }) => (hasMembers(data) ? data : undefined),
    failure: wordsOr('Server Sedang Mengalami Gangguan'),
  });
}

/** This loan comes without an envelope, a refusal to show it is one. */
async function getPoLoan(invoice: Id): Answer<PoLoanDetail> {
  const response = await inEnvelope(FINANCES.getMyPoFinanceDetail(undefined, invoice));
  const { meta, po_financing }: PoLoanDetail & ApiResponse = response.data.data ?? {};
  const isRefusal = !po_financing && meta && isRefused(meta);
  return isRefusal ? { ...response, data: { meta } } : response;
}

/** What would have to be paid back today. */
export const getFinanceRepay = (invoice: Id) =>
  send(FINANCE_LOAN_REPAY, () => FINANCES.getFinanceRepay(undefined, invoice), {
    isLatest: repayments.begin(),
    refused: lacksSuccess,
    success: ({ data }) => data ?? undefined,
    failure: wordsOr('Something Went Wrong..'),
  });

/** Empties the slice; what is still under way no longer counts. */
export const getFinanceDetailReset = (): Thunk => (dispatch) => {
  details.end();
  repayments.end();
  dispatch(FINANCE_LOAN_DETAIL.reset());
};
