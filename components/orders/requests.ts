import { FEATURE_FLAG } from '../../core/flags/featureFlag';
import { useNamedChange } from '../../core/state/namedRequests';
import type { Answer } from '../../services/http/api';
import { TRANSACTION } from '../../services/transaction';
import type { Id } from '../../services/types/shared';
import type { OrderAnswer } from '../../services/types/shipment';

/** Accepts an order, or rejects it with a reason. */
export const answerOrder = (body: OrderAnswer, invoice: Id): Answer =>
  body.process && FEATURE_FLAG.AUTO_CANCEL_PROCESS_ORDER
    ? TRANSACTION.postTransactionProcessSeller(invoice)
    : TRANSACTION.postTransactionUpdateStatus(body, invoice);

/** Changes one order, for a view that shows the request's state itself. */
const useOrderRequest = <Name extends string, Body, Data>(
  name: Name,
  call: (body: Body, invoice: Id) => Answer<Data>,
) => useNamedChange(name, call, (_body, invoice) => invoice);

export const usePostTransactionUpdateStatus = () =>
  useOrderRequest('postTransactionUpdateStatus', answerOrder);
export const usePutChangeApproval = () =>
  useOrderRequest('putChangeApproval', TRANSACTION.putChangeApproval);
export const usePatchTaxDocument = () =>
  useOrderRequest('patchTaxDocument', TRANSACTION.patchTaxDocument);
export const usePatchSendInvoice = () =>
  useOrderRequest('patchSendInvoice', TRANSACTION.patchSendInvoice);
export const usePatchDeliveryDocument = () =>
  useOrderRequest('patchDeliveryDocument', TRANSACTION.patchDeliveryDocument);
export const usePutDeliverySent = () =>
  useOrderRequest('putDeliverySent', TRANSACTION.putDeliverySent);
export const usePutDeliveryReceived = () =>
  useOrderRequest('putDeliveryReceived', TRANSACTION.putDeliveryReceived);
/** Its reply counts the orders that failed: judging that is up to the caller. */
export const usePutBulkProcessOrder = () =>
  useNamedChange('putBulkProcessOrder', TRANSACTION.putBulkProcessOrder, () => 'all');
