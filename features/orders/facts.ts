import { selectSeller } from '../../core/session/selectors';
import { useJasaActive } from '../../core/session/useJasaActive';
import { useAppSelector } from '../../core/state/appState';
import { getEfakturStatus, type EFakturState } from '../../foundation/efaktur';
import { checkShippingSubscriptionOrder, isOwnCourier } from '../../foundation/orderShipping';
import type { TransactionLog, TransactionOrder } from '../../services/types/order';
import type { TaxKind } from './flows.types';
import { useTransactionStatus, type TransactionStatus } from './useTransactionStatus';

const SERVICE = 2;
const PAYOUT_STATUS = 21;
const PICKUP_LABELS: Readonly<Record<string, string>> = {
  pickup: 'Pick Up',
  dropoff: 'Drop Off',
};

export type OrderFacts = EFakturState &
  TransactionStatus & {
    isPrepaidOrder: boolean;
    isPostpaidOrder: boolean;
    /** Paid ahead and due for its tax invoice. */
    isPrepaidBilling: boolean;
    isPrepaidWithoutPpnFile: boolean;
    taxType: TaxKind;
    /** By the order's kind; the next one by its products, which may differ. */
    isServiceProductType: boolean;
    isServiceOrder: boolean;
    isRetailBuyer: boolean;
    isNonPkpSeller: boolean;
    isOwnCourier: boolean;
    isShippingSubscription: boolean;
    /** '' when the order says neither. */
    pickupLabel: string;
    /** The seller has the new look of services. */
    isServiceFeatureOn: boolean;
    /** The history as the seller sees it. */
    orderLogs: TransactionLog[];
  };

/** What follows from an order, its history and the signed-in seller, for the order detail. */
export function useOrderFacts(order: TransactionOrder): OrderFacts {
  const isNonPkpSeller = useAppSelector((state) => !selectSeller(state)?.pkp_status);
  const logs = useAppSelector((state) => state.transaction.logs.data);
  const isServiceFeatureOn = useJasaActive();
  const status = useTransactionStatus();
  const orderLogs = shownHistory(logs);
  return {
    ...factsOf(order),
    ...getEfakturStatus(order.meta?.efaktur ?? orderLogs[0]),
    ...status,
    isNonPkpSeller,
    isServiceFeatureOn,
    orderLogs,
  };
}

/** The history as the seller sees it. */
export const shownHistory = (logs: readonly TransactionLog[]) =>
  logs.filter(({ status_id }) => status_id !== PAYOUT_STATUS);

/** What follows from the order alone. */
export function factsOf(order: TransactionOrder) {
  const { payment_type, status, products = [], files, shipment, users } = order;
  const isPrepaidOrder = payment_type === 'prepaid';
  const isPrepaidBilling = isPrepaidOrder && [21, 35].includes(status?.id ?? 0);
  return {
    isPrepaidOrder,
    isPostpaidOrder: payment_type === 'postpaid',
    isPrepaidBilling,
    isPrepaidWithoutPpnFile: isPrepaidBilling && files?.ppn === '',
    taxType: isPrepaidBilling ? ('ppn_prepaid' as const) : ('ppn' as const),
    isServiceProductType: order.product_type === 'Jasa',
    isServiceOrder: products.length > 0 && products.every(({ type }) => type === SERVICE),
    isRetailBuyer: users?.buyer?.type === 'retail',
    isOwnCourier: isOwnCourier(order),
    isShippingSubscription: checkShippingSubscriptionOrder(order),
    pickupLabel: PICKUP_LABELS[shipment?.shipping_type ?? ''] ?? '',
  };
}
