import type { Thunk } from '../../../../core/state/appState';
import { loadGuard } from '../../../../core/state/loadGuard';
import { reasonOr } from '../../../../core/state/outcome';
import { lacksSuccess } from '../../../../core/state/refusals';
import { send, type Outcome } from '../../../../core/state/send';
import { getRefusal } from '../../../../foundation/errors';
import { FINANCES } from '../../../../services/finances';
import { inEnvelope } from '../../../../services/http/bareReply';
import type { ApiResponse } from '../../../../services/http/reply';
import type { PoApplyRequest, PoFinancingDetail } from '../../../../services/types/loan';
import * as APPLY from './actionTypes';

const SOMETHING_WRONG = 'Something went wrong.';

const simulations = loadGuard();
const details = loadGuard();

/** A refusal without words has a text of its own here. */
const failure = (message: string, cause: unknown) => ({
  message: cause instanceof Error ? message : getRefusal(cause).message || SOMETHING_WRONG,
});

/** The lenders that the marketplace works with. */
export const getListFinanceLoanApply = () =>
  send(APPLY.LIST_FINANCE_LOAN_APPLY, () => FINANCES.getListFinanceLoanApply(), {
    refused: lacksSuccess,
    success: ({ data }) => (Array.isArray(data) ? { data } : undefined),
    failure,
  });

export const getListFinanceLoanApplyReset = APPLY.LIST_FINANCE_LOAN_APPLY.reset;

/** What each of these lenders would give for an invoice. Another one's figures are gone at once. */
export function getSimulationLoanApply(query: {
  invoice_number?: string;
  financier?: string[];
}): Thunk<Promise<Outcome>> {
  return (dispatch, getState) => {
    const isLatest = simulations.begin();
    if (getState().loanApply.simulationOrder !== query.invoice_number) {
      dispatch(APPLY.SIMULATION_LOAN_APPLY.reset(query.invoice_number));
    }
    return dispatch(
      send(APPLY.SIMULATION_LOAN_APPLY, () => inEnvelope(FINANCES.getSimulationLoanApply(query)), {
        isLatest,
        success: ({ data }) => (Array.isArray(data) ? { data } : undefined),
        failure,
      }),
    );
  };
}

/** Lenders, terms and progress of an order's PO financing. Another order's are gone at once. */
export function getPoFinanceDetail(invoice: string): Thunk<Promise<Outcome>> {
  return (dispatch, getState) => {
    const isLatest = details.begin();
    if (getState().loanApply.detailOrder !== invoice) {
      dispatch(APPLY.DETAIL_PO_FINANCING.reset(invoice));
    }
    return dispatch(
      send(APPLY.DETAIL_PO_FINANCING, () => FINANCES.getPoFinanceDetail(invoice), {
        isLatest,
        refused: lacksSuccess,
        success: (reply: ApiResponse<PoFinancingDetail>) => reply.data,
        failure,
      }),
    );
  };
}

export type PoApplyResult = {
  status: boolean;
  message: string;
  /** The marketplace's code for its refusal. */
  code?: number;
};

/** Applies for an order's PO financing, once at a time. */
export function poFinanceApplyLoan(
  body: PoApplyRequest,
  onResult?: (result: PoApplyResult) => void,
): Thunk<Promise<Outcome>> {
  return async (dispatch, getState) => {
    const outcome = await dispatch(
      send(APPLY.APPLY_PO_FINANCING, () => FINANCES.poFinanceApplyLoan(body), {
        once: body.inv_number,
        success: (reply: ApiResponse<Record<string, unknown>>) => reply.data ?? {},
        failure,
      }),
    );
    if (outcome.end === 'outdated') return outcome;
    const { detailOrder, detailPo } = getState().loanApply;
    const isInView = detailOrder === body.inv_number;
    if (outcome.ok) {
      // Until its detail has been loaded again, the order must not look open.
      const applied = { ...detailPo, status: 'pending_buyer' };
      if (isInView) dispatch(APPLY.DETAIL_PO_FINANCING.success(applied));
      onResult?.({ status: true, message: '' });
      return outcome;
    }
    const { code } = getRefusal(outcome.cause);
    const said = reasonOr(outcome, SOMETHING_WRONG);
    onResult?.({ code, status: false, message: said });
    // The application may have arrived all the same, or another one before it.
    if (isInView) void dispatch(getPoFinanceDetail(body.inv_number));
    return { ...outcome, code, message: said };
  };
}

/** Another value than before means an accepted application to the apply screen. */
export const poFinanceApplyLoanReset = APPLY.APPLY_PO_FINANCING.reset;

/** The address of a lender's application page for an invoice. */
export const getFinanceLoanApply = (params: { invoice_number?: string; bank_name?: string }) =>
  send(APPLY.FINANCE_LOAN_APPLY, () => FINANCES.getFinanceLoanApply(params), {
    refused: lacksSuccess,
    success: ({ data }) => data ?? undefined,
    failure: (_message, cause) => getRefusal(cause).message || SOMETHING_WRONG,
  });
