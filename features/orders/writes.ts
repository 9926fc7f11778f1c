/*
 * Holds the requests by which a seller changes an order or its documents. Nearly everything rests
 * on `act`, which wraps a service call into a thunk with a pause, a subject and an optional list
 * update; `ship` adds separate callbacks for success and failure. The exported functions choose
 * the action set, the service call and the subject. Each service call is passed as a function, so
 * building the thunk sends nothing yet.
 */
import { answerOrder } from '../../components/orders/requests';
import type { Thunk } from '../../core/state/appState';
import type { Subject } from '../../core/state/oneAtATime';
import { lacksSuccess } from '../../core/state/refusals';
import { send, WHOLE_REPLY, type Outcome, type SendActions } from '../../core/state/send';
import { withCallback, type Done } from '../../core/state/withCallback';
import type { Form } from '../../platform/files/form';
import type { Answer } from '../../services/http/api';
import type { ApiResponse } from '../../services/http/reply';
import { TRANSACTION } from '../../services/transaction';
import type { TaxDocumentKind } from '../../services/types/order';
import type { Id } from '../../services/types/shared';
import type { OrderAnswer, OrderSending, SubscriptionSending } from '../../services/types/shipment';
import * as ORDER from './actionTypes';
import type { TaxFileKind } from './flows.types';

type Actions = SendActions<ApiResponse, string>;
/**
 * `ms` is the pause before the call, 250 unless given; `updatesList` has an effect just when the
 * outcome is ok.
 */
type Steps = { ms?: number; updatesList?: boolean; onDone?: Done };

/**
 * Changes something about `subject`. The screens close their sheet first, so most order actions
 * start a moment after the press.
 */
function act(
  actions: Actions,
  subject: Subject,
  call: () => Answer,
  { ms = 250, updatesList = false, onDone }: Steps = {},
): Thunk<Promise<Outcome>> {
  // `once` carries the subject by which `send` tells one piece of work from another, so the choice
  // of key matters: the bare invoice covers the whole order, a longer key one of its documents.
  const options = { ...WHOLE_REPLY, refused: lacksSuccess, once: subject, pause: ms };
  const request: Thunk<Promise<Outcome>> = async (dispatch) => {
    const outcome = await dispatch(send(actions, call, options));
    // The update is dispatched before the outcome is returned, so whoever awaits the outcome can
    // count on the list having been told. A refusal leaves the list alone.
    if (outcome.ok && updatesList) dispatch(ORDER.UPDATE_LIST());
    return outcome;
  };
  return withCallback(request, onDone);
}

/** Accepts an order, or rejects it with a reason. */
export const postTransactionUpdateStatus = (body: OrderAnswer, invoice: Id) =>
  act(ORDER.POST_TRANSACTION_UPDATE_STATUS, invoice, () => answerOrder(body, invoice), {
    updatesList: true,
  });

/** Answers the buyer's change request. */
export function putChangeApproval(body: { approve: boolean; reject_reason?: string }, invoice: Id) {
  const call = () => TRANSACTION.putChangeApproval(body, invoice);
  return act(ORDER.PUT_CHANGE_APPROVAL, invoice, call, { updatesList: true });
}

/**
 * Both are optional, and as a tuple they can be spread from the last arguments of the exported
 * functions. The failure callback gets the message first, then the code.
 */
type Ends = [
  onSent?: () => void,
  onFailed?: (message: string, code: number | string | undefined) => void,
];

/** Sends an order, and calls one of the two with how that ended. */
const ship = (actions: Actions, invoice: Id, call: () => Answer, [onSent, onFailed]: Ends) =>
  withCallback(
    act(actions, invoice, call, { updatesList: true }),
    (outcome: Outcome) => (outcome.ok ? onSent?.() : onFailed?.(outcome.message, outcome.code)),
    (outcome) => outcome,
  );

/**
 * The invoice comes first here and in `putSendOrderShippingSubs`, while the other order actions
 * take the body or form before it.
 */
export const putSendOrder = (invoice: Id, body: OrderSending, ...ends: Ends) =>
  ship(ORDER.PUT_SEND_ORDER, invoice, () => TRANSACTION.putSendOrder(invoice, body), ends);

export function putSendOrderShippingSubs(invoice: Id, body: SubscriptionSending, ...ends: Ends) {
  const call = () => TRANSACTION.putSendOrderShippingSubs(invoice, body);
  return ship(ORDER.PUT_SEND_ORDER_SHIPPING_SUBS, invoice, call, ends);
}

/**
 * Takes no callback and leaves the list as it is; the caller learns the end from the returned
 * outcome.
 */
export const putChangeAwb = (body: { shipping_awb: string }, invoice: Id) =>
  act(ORDER.PUT_CHANGE_AWB, invoice, () => TRANSACTION.putChangeAwb(body, invoice));

export function patchDeliveryDocument(form: Form, invoice: Id, onDone?: Done) {
  const call = () => TRANSACTION.patchDeliveryDocument(form, invoice);
  return act(ORDER.PATCH_DELIVERY_DOCUMENT, invoice, call, { onDone });
}

/** Sends the bill; an empty form sends it without a tax invoice. */
export const patchSendInvoice = (form: Form, invoice: Id, onDone?: Done) =>
  act(ORDER.PATCH_SEND_INVOICE, invoice, () => TRANSACTION.patchSendInvoice(form, invoice), {
    updatesList: true,
    onDone,
  });

/** Finishes a service order. */
export const patchSendFileJasa = (form: Form, invoice: Id, onDone?: Done) =>
  act(ORDER.PATCH_SEND_FILE_JASA, invoice, () => TRANSACTION.patchSendFileJasa(form, invoice), {
    ms: 0,
    onDone,
  });

/**
 * The kind 'ppn_prepaid' has its own service call; any other kind, or none, goes through the
 * general one with the type that the form carries.
 */
export function patchTaxDocument(form: Form, invoice: Id, onDone?: Done, kind?: TaxFileKind) {
  const call = () =>
    kind === 'ppn_prepaid'
      ? TRANSACTION.uploadTaxPrepaid(form, invoice)
      : TRANSACTION.patchTaxDocument(form, invoice);
  // The form is searched as a list of name and value pairs. The fallback to an empty list keeps
  // the destructuring from throwing when no `type` is found; `document` is then undefined.
  const [, document] = form.find(([name]) => name === 'type') ?? [];
  // The key names the document too, so that two documents of one order count as separate subjects:
  // for invoice 12, a kind of 'ppn_prepaid' gives "12 ppn_prepaid", and without a kind the form's
  // type takes its place.
  return act(ORDER.PATCH_TAX_DOCUMENT, `${invoice} ${kind ?? document}`, call, {
    updatesList: true,
    onDone,
  });
}

export function deleteTaxDocument(document: TaxDocumentKind, invoice: Id, kind?: TaxFileKind) {
  const call = () =>
    kind === 'ppn_prepaid'
      ? TRANSACTION.deleteTaxPrepaid(invoice)
      : TRANSACTION.deleteTaxDocument(document, invoice);
  // Built like the key in `patchTaxDocument`, so an upload and a deletion of the same document
  // name the same subject.
  return act(ORDER.DELETE_TAX_DOCUMENT, `${invoice} ${kind ?? document}`, call);
}

/** Sends the tax invoice with its date, which becomes the bill's. */
export function uploadTaxInvoice(form: Form, invoice: Id, kind?: TaxFileKind, onDone?: Done) {
  // Without the prepaid kind this ends at the same service call as `patchSendInvoice`, but is
  // reported under its own actions, starts without a pause and dispatches no list update.
  const call = () =>
    kind === 'ppn_prepaid'
      ? TRANSACTION.uploadTaxPrepaid(form, invoice)
      : TRANSACTION.patchSendInvoice(form, invoice);
  return act(ORDER.UPLOAD_TAX_INVOICE, invoice, call, { ms: 0, onDone });
}

/** Marks a notice or walkthrough as seen; the app knows it after the next profile load. */
export const updateSellerFlagging = (body: { flagging: string }, onDone?: Done) =>
  act(ORDER.PUT_SELLER_FLAGGING, body.flagging, () => TRANSACTION.putUpdateSellerFlagging(body), {
    ms: 0,
    onDone,
  });
