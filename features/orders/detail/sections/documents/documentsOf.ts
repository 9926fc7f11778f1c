/*
 * Turns an order and its derived facts into one set of yes-or-no answers, one for each document
 * that depends on the order's progress. It only reads its arguments, so the sections can call it
 * on each render and will agree with one another.
 */
import { FEATURE_FLAG } from '../../../../../core/flags/featureFlag';
import { formatDate } from '../../../../../foundation/dates';
import { MONETIZATION_RELEASE_DATE, STEP } from '../../../../../foundation/orderStatus';
import type { TransactionOrder } from '../../../../../services/types/order';
import type { OrderFacts } from '../../../facts';

const TAXED = [
  STEP.RECEIVED,
  STEP.BILLED,
  STEP.SETTLED,
  STEP.AWAITS_PAYMENT,
  STEP.TAX_INVOICE_ASKED,
  STEP.UNNAMED,
];
/**
 * These count for prepaid orders only. DONE and PAID are missing from the list above, so a
 * postpaid order in either gets no tax invoice row.
 */
const TAXED_AHEAD = [STEP.RECEIVED, STEP.DONE, STEP.SETTLED, STEP.PAID];

/** Which documents the order has by now, or takes. */
export function documentsOf(order: TransactionOrder, facts: OrderFacts) {
  const { payment_term, payment_type, payment_info, files, createdAt, status } = order;
  const id = status?.id ?? 0;
  const isPaid = Boolean(facts.paid);
  // Accepting the bill counts only where the order has a payment term.
  const isBilled = Boolean(payment_term) && Boolean(facts.billAccepted);
  const day = formatDate(createdAt, 'YYYY-MM-DD');
  // Dates as YYYY-MM-DD sort as text just as they do in time, provided the release date is written
  // the same way. The empty string sorts before any date, so without the first check an order
  // lacking a date would pass as an old one.
  const isFromBeforeFees = day !== '' && day < MONETIZATION_RELEASE_DATE;
  return {
    deliveryNote: FEATURE_FLAG.DELIVERY_DOCUMENT
      ? Boolean(facts.processed)
      : Boolean(files?.delivery_document) && id === STEP.WAITS_FOR_PICKUP,
    invoice:
      isPaid ||
      isBilled ||
      id === STEP.BILLED ||
      id === STEP.AWAITS_PAYMENT ||
      (payment_type === 'postpaid' && id === STEP.BILL_ACCEPTED),
    paymentInstruction: isBilled && id !== STEP.EXPIRED,
    receipt: facts.isOwnDelivery && (Boolean(files?.delivery_received) || id === STEP.ON_THE_WAY),
    feeInvoice: isPaid && (isFromBeforeFees || payment_info?.payment_method === 'finpay_cc'),
    handOverReport: isPaid || Boolean(facts.received),
    taxInvoice: TAXED.includes(id) || (facts.isPrepaidOrder && TAXED_AHEAD.includes(id)),
    /** Retail buyers pay, or accept the bill, before anything is taxed. */
    tax: !facts.isRetailBuyer || (payment_term ? isBilled : isPaid),
  };
}
