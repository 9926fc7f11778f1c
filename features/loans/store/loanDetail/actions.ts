import type { Thunk } from '../../../../core/state/appState';
import { loadGuard } from '../../../../core/state/loadGuard';
import { lacksSuccess, neverRefused } from '../../../../core/state/refusals';
import { send, type Outcome } from '../../../../core/state/send';
import { getRefusal } from '../../../../foundation/errors';
import { hasMembers, noop } from '../../../../foundation/values';
import { FINANCES } from '../../../../services/finances';
import type { Answer } from '../../../../services/http/api';
import { inEnvelope } from '../../../../services/http/bareReply';
import type { InvoiceLoanDetail, PoLoanDetail } from '../../../../services/types/loanDetail';
import type { Id } from '../../../../services/types/shared';
import { FINANCE_LOAN_DETAIL, FINANCE_LOAN_REPAY } from './actionTypes';

const details = loadGuard();
const repayments = loadGuard();

const wordsOr = (fallback: string) => (_message: string, cause: unknown) =>
  getRefusal(cause).message || fallback;

/**
 * Loads one of the seller's loans; kind 1 is one against a purchase order, and a link doesn't tell.
 * Another loan is gone at once.
 */
export function getFinanceDetail(
  invoice: Id,
  kind?: number | string,
): Thunk<Promise<Outcome<InvoiceLoanDetail | PoLoanDetail>>> {
  const call = (): Answer<InvoiceLoanDetail | PoLoanDetail> => {
    if (kind === undefined) return getLoan(invoice);
    return Number(kind) === 1 ? getPoLoan(invoice) : FINANCES.getFinanceDetail(undefined, invoice);
  };
  return (dispatch, getState) => {
    const isLatest = details.begin();
    if (getState().loanDetail.invoice !== invoice) dispatch(FINANCE_LOAN_DETAIL.reset(invoice));
    return dispatch(
      send(FINANCE_LOAN_DETAIL, call, {
        isLatest,
        // A loan that is there counts, whatever the envelope says.
        refused: neverRefused,
        success: ({ data }) => (hasMembers(data) ? data : undefined),
        failure: wordsOr('Server Sedang Mengalami Gangguan'),
      }),
    );
  };
}

/** Of either kind. Where neither has a loan, the first one's words count. */
async function getLoan(invoice: Id): Answer<InvoiceLoanDetail | PoLoanDetail> {
  const answer = FINANCES.getFinanceDetail(undefined, invoice);
  const found = await answer.catch(noop);
  if (hasMembers(found?.data.data)) return answer;
  const other = await getPoLoan(invoice).catch(noop);
  return other && hasMembers(other.data.data) ? other : answer;
}

const getPoLoan = (invoice: Id) => inEnvelope(FINANCES.getMyPoFinanceDetail(undefined, invoice));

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
