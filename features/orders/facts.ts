import { isTaxed } from '../../components/orders/billOf';
import { FEATURE_FLAG } from '../../core/flags/featureFlag';
import { selectSeller } from '../../core/session/selectors';
import { useAppSelector } from '../../core/state/appState';
import { getEfakturStatus } from '../../foundation/efaktur';
import { checkShippingSubscriptionOrder, isOwnCourier } from '../../foundation/orderShipping';
import { STEP } from '../../foundation/orderStatus';
import { payoutOutcome } from '../../foundation/payoutProblem';
import type { TransactionLog, TransactionOrder } from '../../services/types/order';
import type { TaxKind } from './flows.types';

const SERVICE = 2;
const PICKUP_LABELS: Readonly<Record<string, string>> = {
  pickup: 'Pick Up',
  dropoff: 'Drop Off',
};

/** What follows from an order, its history and the signed-in seller, for the order detail. */
export function useOrderFacts(order: TransactionOrder) {
  const isNonPkpSeller = useAppSelector((state) => !selectSeller(state)?.pkp_status);
  const history = useAppSelector((state) => state.transaction.logs.data);
  const orderLogs = shownHistory(history);
  const facts = factsOf(order);
  const isPaidAhead = facts.isPrepaidOrder && order.status?.id === STEP.PAID;
  const isToBeTaxed = isTaxed(order, !isNonPkpSeller);
  return {
    ...facts,
    ...getEfakturStatus(order.meta?.efaktur, orderLogs[0]),
    ...stepsOf(history),
    isNonPkpSeller,
    isToBeTaxed,
    isPaidOut: isPaidOut(order.status?.id, history),
    /** The order's income waits for its tax invoice. */
    owesTaxInvoice: isPaidAhead && isToBeTaxed && order.files?.ppn === '',
    orderLogs,
  };
}

export type OrderFacts = ReturnType<typeof useOrderFacts>;

/** The newest step of each kind that an order has ever been through. */
export function stepsOf(logs: readonly TransactionLog[]) {
  const newest = (...ids: number[]) => logs.find(({ status }) => ids.includes(status?.id ?? 0));
  return {
    processed: newest(STEP.IN_PROCESS),
    acceptChangesData: newest(STEP.CHANGE_ASKED),
    billAccepted: newest(STEP.AWAITS_PAYMENT),
    paid: newest(STEP.PAID, STEP.PAID_AHEAD),
    received: newest(STEP.RECEIVED),
    rejection: newest(STEP.REJECTED, STEP.TAX_INVOICE_ASKED),
  };
}

const isEnd = ({ status }: TransactionLog) => status?.id === STEP.DONE;

/**
 * Whether the seller is known to have the order's income: its payout was under way before the order was
 * done. Any other lies in the balance then, and how it leaves that isn't in the history.
 */
function isPaidOut(status: number | undefined, history: readonly TransactionLog[]) {
  if (status !== STEP.DONE) return status === STEP.SETTLED;
  const newest = history.find((step) => isEnd(step) || step.disbursement_status?.code);
  return newest !== undefined && isEnd(newest) && payoutOutcome(history) === 'PROCESSED';
}

/** The history as the seller sees it. */
export const shownHistory = (logs: readonly TransactionLog[]) =>
  logs.filter(({ status_id }) => status_id !== STEP.PAID);

/** What follows from the order alone. */
export function factsOf(order: TransactionOrder) {
  const { payment_type, status, products = [], shipment, users } = order;
  const isPrepaidOrder = payment_type === 'prepaid';
  const isPrepaidBilling =
    isPrepaidOrder && (status?.id === STEP.PAID || status?.id === STEP.TAX_INVOICE_ASKED);
  const isShippingSubscription = checkShippingSubscriptionOrder(order);
  const taxType: TaxKind = isPrepaidBilling ? 'ppn_prepaid' : 'ppn';
  return {
    isPrepaidOrder,
    isPostpaidOrder: payment_type === 'postpaid',
    /** Paid ahead and due for its tax invoice. */
    isPrepaidBilling,
    taxType,
    /** By its products: `isServiceType` goes by the order's kind, which may differ. */
    isServiceOrder: products.length > 0 && products.every(({ type }) => type === SERVICE),
    isRetailBuyer: users?.buyer?.type === 'retail',
    /** The seller brings it; by subscription a courier does so for the seller. */
    isOwnDelivery: isOwnCourier(order) && !isShippingSubscription,
    isShippingSubscription,
    /** A booked courier that may still be canceled. */
    canCancelShipment:
      FEATURE_FLAG.CANCEL_SHIPPING_SUBS &&
      status?.id === STEP.READY &&
      isShippingSubscription &&
      shipment?.is_cancel_shipping_cost_seller === true,
    /** '' when the order says neither. */
    pickupLabel: PICKUP_LABELS[shipment?.shipping_type ?? ''] ?? '',
  };
}
