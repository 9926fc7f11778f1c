import { FEATURE_FLAG } from '../../../../../core/flags/featureFlag';
import { formatDate } from '../../../../../foundation/dates';
import { MONETIZATION_RELEASE_DATE, STEP } from '../../../../../foundation/orderStatus';
import type { TransactionOrder } from '../../../../../services/types/order';
import type { OrderFacts } from '../../../facts';

/** Which documents the order has by now, or takes. */
export function documentsOf(order: TransactionOrder, facts: OrderFacts) {
  const { payment_term, payment_type, payment_info, files, createdAt, status } = order;
  const id = status?.id ?? 0;
  const isPaid = Boolean(facts.paid);
  const isBilled = Boolean(payment_term) && Boolean(facts.billAccepted);
  const day = formatDate(createdAt, 'YYYY-MM-DD');
  const isFromBeforeFees = day !== '' && day < MONETIZATION_RELEASE_DATE;
  return {
    deliveryNote: FEATURE_FLAG.DELIVERY_DOCUMENT
      ? Boolean(facts.processed)
      : Boolean(files?.delivery_document) && id === STEP.WAITS_FOR_PICKUP,
    invoice:
      isPaid || isBilled || [18, 24].includes(id) || (payment_type === 'postpaid' && id === 19),
    paymentInstruction: isBilled && id !== 15,
    receipt: facts.isOwnDelivery && (Boolean(files?.delivery_received) || id === STEP.ON_THE_WAY),
    feeInvoice: isPaid && (isFromBeforeFees || payment_info?.payment_method === 'finpay_cc'),
    handOverReport: isPaid || Boolean(facts.received),
    taxInvoice:
      [7, 18, 20, 24, 35, 47].includes(id) ||
      (facts.isPrepaidOrder && [7, 11, 20, 21].includes(id)),
    /** Retail buyers pay, or accept the bill, before anything is taxed. */
    tax: !facts.isRetailBuyer || (payment_term ? isBilled : isPaid),
  };
}
