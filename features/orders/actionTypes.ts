/*
 * Defines the Redux actions of the orders feature, most of them through shared factories that make
 * a group of actions from one name. A group that needs a further action, or a failure of its own,
 * is spread into a new object and the extra key is added after it. The search, filter and list
 * actions at the end are single ones, and some carry no payload because their type says it all.
 */
import { createAction } from '@reduxjs/toolkit';
import { recordActions, replyActions, requestActions } from '../../core/state/requestActions';
import type { ExportHistory } from '../../services/types/export';
import type { TransactionLog, TransactionOrder } from '../../services/types/order';
import type { PaymentInformation } from '../../services/types/payment';
import type { ShippingHistoryEntry } from '../../services/types/shipment';
import type { FilterChoice, SelectedStatusArguments, SelectedStatusChange } from './types';

export { GET_TRANSACTION_SUMMARY } from '../../core/state/orderSummaryActions';

export const RESET_ACTION = createAction('RESET_ACTION');

export const GET_TRANSACTION_LIST_FAILURE = createAction<string>('GET_TRANSACTION_LIST_FAILURE');
/**
 * The reset has a type of its own, so a reducer can tell clearing the detail from a reply to it.
 */
export const GET_TRANSACTION_DETAIL = {
  ...replyActions<TransactionOrder>()('GET_TRANSACTION_DETAIL'),
  reset: createAction('GET_TRANSACTION_DETAIL_RESET'),
};
/**
 * The factory is called twice because TypeScript can't infer only some of a call's type arguments:
 * the first call names the payload, the second infers the rest from its argument.
 */
export const GET_PAYMENT_INFO = replyActions<PaymentInformation>()('GET_PAYMENT_INFO');
export const GET_TRANSACTION_LOGS = replyActions<TransactionLog[]>()('GET_TRANSACTION_LOGS');
export const GET_SHIPPING_HISTORY = replyActions<ShippingHistoryEntry[]>()('GET_SHIPPING_HISTORY');
export const GET_EXPORT_HISTORY = recordActions<ExportHistory>()('GET_EXPORT_HISTORY');
/**
 * The failure must stay after the spread: the later key wins over one of the same name. It carries
 * no payload, so a listener learns only that the download failed.
 */
export const GET_DOWNLOAD_PDF = {
  ...requestActions<string>()('GET_DOWNLOAD_PDF'),
  failure: createAction('GET_DOWNLOAD_PDF_FAILED'),
};

export const POST_TRANSACTION_UPDATE_STATUS = replyActions()('POST_TRANSACTION_UPDATE_STATUS');
export const PATCH_DELIVERY_DOCUMENT = replyActions()('PATCH_DELIVERY_DOCUMENT');
export const PUT_SEND_ORDER = replyActions()('PUT_SEND_ORDER');
export const PUT_SEND_ORDER_SHIPPING_SUBS = replyActions()('PUT_SEND_ORDER_SHIPPING_SUBS');
export const PUT_CHANGE_AWB = replyActions()('PUT_CHANGE_AWB');
export const PATCH_SEND_INVOICE = replyActions()('PATCH_SEND_INVOICE');
export const PATCH_TAX_DOCUMENT = replyActions()('PATCH_TAX_DOCUMENT');
export const DELETE_TAX_DOCUMENT = replyActions()('DELETE_TAX_DOCUMENT');
export const PUT_CHANGE_APPROVAL = replyActions()('PUT_CHANGE_APPROVAL');
export const UPLOAD_TAX_INVOICE = replyActions()('UPLOAD_TAX_INVOICE');

/**
 * Both type arguments are written out. With the payload alone given, the second falls back to
 * string, and the action's type would no longer be a literal that can be told apart from others.
 */
export const PATCH_SEND_FILE_JASA = {
  ...replyActions()('PATCH_SEND_FILE_JASA'),
  failure: createAction<string, 'PATCH_SEND_FILE_JASA_FAILED'>('PATCH_SEND_FILE_JASA_FAILED'),
};
export const PUT_SELLER_FLAGGING = {
  ...replyActions()('PUT_SELLER_FLAGGING'),
  failure: createAction<string, 'PUT_SELLER_FLAGGING_FAILED'>('PUT_SELLER_FLAGGING_FAILED'),
};

export const SET_TRANSACTION_SEARCH = createAction<string>('SET_TRANSACTION_SEARCH');
export const SEARCH_KEY = createAction<string>('SEARCH_KEY');
export const STORE_FILTER_MODAL = createAction<FilterChoice[]>('STORE_FILTER_MODAL');
export const RESET_FILTER_MODAL = createAction('RESET_FILTER_MODAL');
/**
 * The pair is typed as one argument list and packed into a single payload, { key, value }. The
 * cast vouches that the rebuilt object is a valid change, so the checker won't notice if the two
 * types drift apart.
 */
export const SET_SELECTED_STATUS = createAction(
  'SET_SELECTED_STATUS',
  (...[key, value]: SelectedStatusArguments) => ({
    payload: { key, value } as SelectedStatusChange,
  }),
);
export const RESET_SELECTED_STATUS = createAction('RESET_SELECTED_STATUS');
export const UPDATE_LIST = createAction('UPDATE_LIST');
export const UPDATE_LIST_FALSE = createAction('UPDATE_LIST_FALSE');
export const SHOW_NEW_FILTER_DISBURSEMENT = createAction('SHOW_NEW_FILTER_DISBURSEMENT');
export const HIDE_NEW_FILTER_DISBURSEMENT = createAction('HIDE_NEW_FILTER_DISBURSEMENT');
