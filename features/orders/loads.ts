/*
 * Thunks that load the records of one order, and the export history, into the store. Each kind of
 * record has a load guard, whose isLatest lets send drop an answer that a newer request, or the
 * closing of the order, has overtaken. getTransactionDetail first clears an order held for another
 * invoice, while reloadOrder keeps the order until its load has failed. The checks at the end of
 * the code turn a reply without usable data into a failure.
 */
import type { Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { sendPage } from '../../core/state/pagedList';
import { lacksCode200, neverRefused } from '../../core/state/refusals';
import { send, WHOLE_REPLY, type Outcome } from '../../core/state/send';
import { RESET } from '../../core/state/sharedActions';
import { withCallback, type Done } from '../../core/state/withCallback';
import type { PaginateType } from '../../foundation/constants/paging';
import { EXPORT } from '../../services/export';
import type { ApiResponse } from '../../services/http/reply';
import { TRANSACTION } from '../../services/transaction';
import type { TransactionOrder } from '../../services/types/order';
import type { Id, Query } from '../../services/types/shared';
import * as ORDER from './actionTypes';

/**
 * Each kind has its own guard, so a new request outdates only an earlier one of the same kind:
 * loading the history doesn't cancel the detail.
 */
const details = loadGuard();
const payments = loadGuard();
const histories = loadGuard();
const deliveryNotes = loadGuard();
const shipments = loadGuard();
const reports = loadGuard();

/** For the detail screen when it closes: what still loads must not fill the next order's records. */
export const leaveOrder = (): Thunk => (dispatch) => {
  // Ending the guards outdates the loads under way. RESET alone would empty the records and let a
  // late answer fill them again.
  for (const guard of [details, payments, histories, deliveryNotes]) guard.end();
  dispatch(RESET());
};

/** An order that another screen has loaded mustn't pass for this one, not even until this one is there. */
export const forgetOther =
  (invoice: Id): Thunk =>
  (dispatch, getState) => {
    const held = getState().transaction.detailTransaction.data.invoice_number;
    // With no order held, invoice_number is undefined and differs from the invoice, so a first
    // load passes through leaveOrder too. The same invoice again keeps its record.
    if (held !== invoice) dispatch(leaveOrder());
  };

export function getTransactionDetail(
  invoice: Id,
  type?: number | string,
  onLoaded?: (order: TransactionOrder) => void,
): Thunk<Promise<Outcome<TransactionOrder>>> {
  return async (dispatch) => {
    // Has to come before details.begin(): it may end that guard, and the request begun here would
    // then be outdated from the start.
    dispatch(forgetOther(invoice));
    const outcome = await dispatch(
      send(ORDER.GET_TRANSACTION_DETAIL, () => TRANSACTION.getTransactionDetail(invoice, type), {
        ...WHOLE_REPLY,
        success: withData,
        isLatest: details.begin(),
      }),
    );
    // Outdated and failed loads are not ok, so the callback runs only for an order that was
    // accepted.
    if (outcome.ok && outcome.reply.data) onLoaded?.(outcome.reply.data);
    return outcome;
  };
}

/** The order after a change. It stays on screen until it is there again, or can't be loaded. */
export const reloadOrder =
  (invoice: Id, type?: number | string): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(ORDER.RESET_ACTION());
    // The inner dispatch resolves to the outcome of the load, which dropOrder then judges.
    dispatch(dropOrder(await dispatch(getTransactionDetail(invoice, type))));
  };

const dropOrder =
  (outcome: Outcome): Thunk =>
  (dispatch) => {
    // An outdated outcome says nothing about the order now in the store, so it must not empty it.
    if (outcome.ok || outcome.end === 'outdated') return;
    // RESET goes first because it also puts the detail's status back; after the failure it would
    // wipe the error and its message.
    dispatch(RESET());
    dispatch(ORDER.GET_TRANSACTION_DETAIL.failure(outcome.message));
  };

export const getTransactionDetailReset = ORDER.GET_TRANSACTION_DETAIL.reset;

/**
 * begin() runs when the thunk is created, not when it is dispatched, so create it only to dispatch
 * it right away.
 */
export const getPaymentInfo = (invoice: Id) =>
  send(ORDER.GET_PAYMENT_INFO, () => TRANSACTION.getPaymentInfo(invoice), {
    ...WHOLE_REPLY,
    success: withData,
    isLatest: payments.begin(),
  });

export const getTransactionLogs = (invoice: Id, onDone?: Done) =>
  withCallback(
    send(ORDER.GET_TRANSACTION_LOGS, () => TRANSACTION.getTransactionLogs(invoice), {
      ...WHOLE_REPLY,
      success: withList,
      isLatest: histories.begin(),
    }),
    onDone,
  );

/** The address of the delivery note's PDF. */
export const getDownloadPdf = (invoice: Id) =>
  send(ORDER.GET_DOWNLOAD_PDF, () => TRANSACTION.getDownloadPdf(invoice), {
    refused: neverRefused,
    // Reduces the reply to the address, so the store gets that string instead of the whole reply.
    success: ({ data }) => data?.url,
    failure: () => undefined,
    isLatest: deliveryNotes.begin(),
  });

export const getShippingHistory = (invoice: Id) =>
  send(ORDER.GET_SHIPPING_HISTORY, () => TRANSACTION.getShippingHistory(invoice), {
    ...WHOLE_REPLY,
    refused: lacksCode200,
    success: withList,
    isLatest: shipments.begin(),
  });

export const getExportHistory = (query: Query, type?: PaginateType, onDone?: Done) =>
  withCallback(
    sendPage(ORDER.GET_EXPORT_HISTORY, {
      call: EXPORT.getExportHistory,
      query,
      field: 'exports',
      held: (state) => state.transaction.exportHistory.data,
      guard: reports,
      type,
    }),
    onDone,
  );

export { getXenditBankList } from '../disbursement/actions';

/**
 * Returning undefined makes send treat the reply as a failure, so the order already stored isn't
 * overwritten by nothing.
 */
const withData = <Data>(reply: ApiResponse<Data>) => (reply.data ? reply : undefined);
/**
 * An empty array passes: having no rows yet is a success, and only data that isn't a list is
 * turned down.
 */
const withList = <Row>(reply: ApiResponse<Row[]>) =>
  Array.isArray(reply.data) ? reply : undefined;
