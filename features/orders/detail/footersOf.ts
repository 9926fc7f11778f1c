import type { ComponentType } from 'react';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import type { TransactionOrder } from '../../../services/types/order';
import { canCancelShipment } from './canCancelShipment';
import { BillFooter } from './footers/BillFooter';
import { ChangeFooter } from './footers/ChangeFooter';
import { DeliveryFooter } from './footers/DeliveryFooter';
import { DeliveryNoteFooter } from './footers/DeliveryNoteFooter';
import { NewOrderFooter } from './footers/NewOrderFooter';
import { SendFooter } from './footers/SendFooter';
import type { DetailFacts, OrderViewProps } from './view.types';

type Rule = (order: TransactionOrder, facts: DetailFacts) => boolean;

const isIn =
  (...ids: number[]): Rule =>
  ({ status }) =>
    ids.includes(status?.id ?? 0);
const hasSlug =
  (...slugs: string[]): Rule =>
  ({ status }) =>
    slugs.includes(status?.slug ?? '');

const isToBeSent: Rule = (order, facts) =>
  canCancelShipment(order, facts) ||
  order.shipment?.is_inprogress_payment_shipping_seller === true ||
  order.status?.id === 5;

const isToBeBilled: Rule = (order, facts) =>
  !facts.isRetailBuyer &&
  (hasSlug('received', 'change-approved', 'charge-rejected')(order, facts) ||
    (FEATURE_FLAG.EFAKTUR && facts.isPrepaidWithoutPpnFile));

/** The seller proves the delivery by an own courier; of any other the way can be followed. */
const isOnItsWay: Rule = ({ status, files }, { isOwnCourier, isShippingSubscription }) => {
  const isProven = isOwnCourier && !isShippingSubscription;
  if (status?.id === 37) return isProven;
  if (status?.id !== 38) return false;
  if (isProven) return !files?.delivery_received;
  return !isShippingSubscription || FEATURE_FLAG.SHIPMENT_SUBSCRIPTION_TRACK;
};

const FOOTERS: [isShown: Rule, Footer: ComponentType<OrderViewProps>][] = [
  [isIn(3, 8), NewOrderFooter],
  [isToBeSent, SendFooter],
  [hasSlug('sent'), DeliveryNoteFooter],
  [hasSlug('change-requested'), ChangeFooter],
  [isToBeBilled, BillFooter],
  [isOnItsWay, DeliveryFooter],
];

/** What the seller can do next with the order; several may show at once. */
export const footersOf: (order: TransactionOrder, facts: DetailFacts) => typeof FOOTERS = (
  order,
  facts,
) => FOOTERS.filter(([isShown]) => isShown(order, facts));
