/*
 * Makes the thunks that load the orders open for invoice and PO financing, the state of the
 * documents for each, and the counter. Both lists come from one factory, which gives each its own
 * guard and its own held rows, so loading one doesn't outdate the other. The single records go
 * through `send` with a guard each. `setStatusModalPo` has no actions of its own and leaves its
 * outcome to the caller.
 */
import type { AppState, Thunk } from '../../../../core/state/appState';
import { loadGuard } from '../../../../core/state/loadGuard';
import { sendPage } from '../../../../core/state/pagedList';
import { neverRefused } from '../../../../core/state/refusals';
import { ask, send, type Outcome } from '../../../../core/state/send';
import { withCallback, type Done } from '../../../../core/state/withCallback';
import { FINANCER_TYPE } from '../../../../foundation/constants/finance';
import type { PaginateType } from '../../../../foundation/constants/paging';
import type { PaginationParams } from '../../../../foundation/lists';
import { FINANCES } from '../../../../services/finances';
import type { Answer } from '../../../../services/http/api';
import { inEnvelope } from '../../../../services/http/bareReply';
import type { AvailableLoan, AvailableLoans } from '../../../../services/types/loan';
import { statusCheck } from '../changedOrders';
import * as LOAN from './actionTypes';

/**
 * The guards live as long as the module, since one made for each call would know of no earlier
 * call. `begin()` runs when the creator is called, not when its thunk is dispatched, so dispatch
 * the thunk as soon as it is made.
 */
const invoiceDocuments = loadGuard();
const poDocuments = loadGuard();
const counters = loadGuard();

type ListActions = typeof LOAN.FINANCE_LOAN_AVAILABLE | typeof LOAN.PO_FINANCE_LOAN_AVAILABLE;

/**
 * Runs once for each list, so that the guard is shared by all loads of that list. `held` is a
 * function because the rows have to be read from the state of the moment, and 'finances' names the
 * field of a page that has its rows.
 */
function orderList(actions: ListActions, list: 'listInvoice' | 'listPo') {
  const guard = loadGuard();
  const held = ({ loanAvailable }: AppState) => loanAvailable[list].data;
  return (
    call: (query: PaginationParams) => Answer<AvailableLoans>,
    query: PaginationParams,
    type?: PaginateType,
  ) => sendPage(actions, { call, query, field: 'finances', held, guard, type });
}

const loadInvoiceOrders = orderList(LOAN.FINANCE_LOAN_AVAILABLE, 'listInvoice');
const loadPurchaseOrders = orderList(LOAN.PO_FINANCE_LOAN_AVAILABLE, 'listPo');

/** Loads a page of the orders whose invoice can be financed, if wanted only those for sharia lenders. */
export function getFinanceAvailable(
  query: PaginationParams,
  type?: PaginateType,
  isShariaOnly = false,
): Thunk<Promise<Outcome>> {
  // Filters after the page has arrived, so a page can get shorter: of 10 orders with 3 for sharia
  // lenders, 3 rows go on. The rest of the page is copied unchanged, and a reply without a list of
  // orders passes through as it came.
  async function call(asked: PaginationParams) {
    const response = await FINANCES.getFinanceLoanAvailable(asked);
    const { data: page } = response.data;
    if (!isShariaOnly || !Array.isArray(page?.finances)) return response;
    const finances = page.finances.filter(hasShariaLender);
    return { ...response, data: { ...response.data, data: { ...page, finances } } };
  }
  return loadInvoiceOrders(call, query, type);
}

/**
 * One sharia lender among several is enough, and the order keeps its other vendors. An order
 * without `vendors` counts as having none.
 */
const hasShariaLender = ({ vendors }: AvailableLoan) =>
  Boolean(vendors?.some((vendor) => vendor.type === FINANCER_TYPE.SHARIA));

/** Loads a page of the purchase orders that can be financed. */
export function getPoFinanceAvailable(
  query: PaginationParams,
  type?: PaginateType,
  onDone?: Done,
): Thunk<Promise<Outcome>> {
  const load = loadPurchaseOrders(FINANCES.getPoFinanceLoanAvailable, query, type);
  return withCallback(load, onDone);
}

/** Whether the documents for this kind of financing are complete. */
export const getStatusInvoiceFinance = () =>
  send(LOAN.INVOICE_FINANCE_STATUS, () => inEnvelope(FINANCES.getStatusInvoiceFinance()), {
    isLatest: invoiceDocuments.begin(),
  });

export const getStatusPoFinance = () =>
  send(LOAN.PO_FINANCE_STATUS, () => inEnvelope(FINANCES.getStatusPoFinance()), {
    isLatest: poDocuments.begin(),
  });

/** How many orders are open for each kind of financing. */
export const getCounterLoan = () =>
  send(LOAN.COUNTER_LOAN, () => FINANCES.getFinanceCounter(), {
    refused: neverRefused,
    // A reply without data gives undefined here instead of throwing.
    success: ({ data }) => data?.count,
    failure: (message) => ({ message }),
    isLatest: counters.begin(),
  });

/**
 * The payload is fixed at true, so a check can only raise the flag; lowering it takes the reset
 * below.
 */
export const getPoStatusChanged = statusCheck(LOAN.PO_STATUS_CHANGED.success(true));
export const getStatusIntervalReset = LOAN.PO_STATUS_CHANGED.reset;

/** Tells the marketplace that the seller has seen that this kind of financing is open to them. */
export function setStatusModalPo(kind?: string, onDone?: Done): Thunk<Promise<Outcome>> {
  const seen = { show_popup_completed: true };
  // Anything but 'po', a missing kind included, counts as invoice financing.
  const call = () =>
    kind === 'po' ? FINANCES.setStatusPoFinance(seen) : FINANCES.setStatusInvoiceFinance(seen);
  return withCallback(() => ask(call), onDone);
}
