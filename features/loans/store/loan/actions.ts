/*
 * Holds the requests behind the seller's loans: a page of either list, the sums, the counts, the
 * right to PO financing and the check for newer states. Each request is paired with its set of
 * actions, by which the result reaches the `loan` part of the store. `withCallback` adds an
 * optional `onDone` for callers that need to know the end of a request.
 */
import type { Thunk } from '../../../../core/state/appState';
import { loadGuard } from '../../../../core/state/loadGuard';
import { sendPage } from '../../../../core/state/pagedList';
import { asFailure, send } from '../../../../core/state/send';
import { withCallback, type Done } from '../../../../core/state/withCallback';
import type { PaginateType } from '../../../../foundation/constants/paging';
import type { PaginationParams } from '../../../../foundation/lists';
import { FINANCES } from '../../../../services/finances';
import { inEnvelope } from '../../../../services/http/bareReply';
import type { ApiResponse } from '../../../../services/http/reply';
import { statusCheck } from '../changedOrders';
import * as LOAN from './actionTypes';

/**
 * One guard per list, kept outside the functions so that successive calls share it. With a single
 * guard, loads of the two lists would get in each other's way.
 */
const invoiceLoans = loadGuard();
const poLoans = loadGuard();

export function getFinanceMyLoanList(params: PaginationParams, type?: PaginateType, onDone?: Done) {
  const request = sendPage(LOAN.FINANCE_MY_LOAN_LIST, {
    call: FINANCES.getFinanceMyLoan,
    query: params,
    field: 'finances',
    // Reads the rows from the state when asked, not when the request is built, so that a page is
    // joined to what the list holds by then.
    held: ({ loan }) => loan.list.data,
    guard: invoiceLoans,
    type,
  });
  return withCallback(request, onDone);
}

export function getPoFinanceMyLoanList(
  params: PaginationParams,
  type?: PaginateType,
  onDone?: Done,
) {
  const request = sendPage(LOAN.PO_FINANCE_MY_LOAN_LIST, {
    call: FINANCES.getPoFinanceMyLoan,
    query: params,
    field: 'my_finances',
    // Must point to the same list that the reducer fills for these actions, `listPo`; otherwise
    // pages would be measured against the invoice rows.
    held: ({ loan }) => loan.listPo.data,
    guard: poLoans,
    type,
  });
  return withCallback(request, onDone);
}

// A seller without loans may have no figures: nothing is to be paid.
const FIGURES = {
  // Turns missing data into an empty object. Readers can then go on to `data.not_pay?.total ?? 0`
  // without first checking for `data` itself.
  success: <Data>({ data }: ApiResponse<Data>) => data ?? ({} as Data),
  failure: asFailure,
};

export const getFinanceMyLoanSummary = (onDone?: Done) =>
  withCallback(
    send(LOAN.FINANCE_MY_LOAN_SUMMARY, () => FINANCES.getFinanceSummary(), FIGURES),
    onDone,
  );

export const getPoFinanceMyLoanSummary = (onDone?: Done) =>
  withCallback(
    send(LOAN.PO_FINANCE_MY_LOAN_SUMMARY, () => FINANCES.getPoFinanceSummary(), FIGURES),
    onDone,
  );

export const getMyFinanceBadge = (onDone?: Done) =>
  withCallback(
    send(LOAN.FINANCE_MY_LOAN_BADGE, () => FINANCES.getMyFinanceBadge(), FIGURES),
    onDone,
  );

/** Whether this seller may finance purchase orders. */
export function getAllowedPoFinancing(onDone?: Done): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    // Read when the thunk runs, so a call made after the profile has loaded finds the id.
    const seller = getState().core.userData.seller?._id;
    // A function, so nothing is sent here. Without a seller it is never called, the stored access
    // stays as it is and `onDone` hears `false`.
    const call = () => inEnvelope(FINANCES.getAllowedPoFinancing(seller));
    if (seller) await dispatch(withCallback(send(LOAN.GET_ALLOWED_PO_FINANCING, call), onDone));
    // Before the profile is there, there is nobody to ask for.
    else onDone?.(false);
  };
}

/**
 * Takes the action to raise ready-made and returns a function of invoice numbers. The result is a
 * thunk, which dispatches that action if at least one order has changed.
 */
export const getMyPoStatusChanged = statusCheck(LOAN.MY_PO_STATUS_CHANGED.success(true));
/**
 * A plain action creator, not a thunk: dispatching it lowers the flag at once, without a request.
 */
export const getStatusIntervalReset = LOAN.MY_PO_STATUS_CHANGED.reset;
