/*
 * Maps the state of an order to the footers of its detail page. A table pairs rules with
 * components; footersOf asks the rules in turn and returns the components that fit, in the table's
 * order. The rules don't exclude one another, so a new one has to be checked against the rest. An
 * order that fits none gets an empty list.
 */
import type { ComponentType } from 'react';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { NEW_ORDER, STEP } from '../../../foundation/orderStatus';
import type { TransactionOrder } from '../../../services/types/order';
import { ChangeFooter, NewOrderFooter } from './footers/AnswerFooters';
import { BillFooter, DeliveryFooter, DeliveryNoteFooter } from './footers/OneButtonFooters';
import { SendFooter } from './footers/SendFooter';
import type { OrderViewProps } from './useOrderDetail';

type Rule = (order: TransactionOrder, facts: OrderViewProps['facts']) => boolean;

const hasSlug =
  (...slugs: string[]): Rule =>
  ({ status }) =>
    slugs.includes(status?.slug ?? '');

/**
 * SendFooter also offers the cancellation of a shipment, so it has to show for that outside
 * IN_PROCESS as well.
 */
const isToBeSent: Rule = (order, { canCancelShipment }) =>
  canCancelShipment || order.status?.id === STEP.IN_PROCESS;

/**
 * owesTaxInvoice counts whatever the slug is, so this footer can join another one.
 */
const isToBeBilled: Rule = (order, facts) =>
  facts.owesTaxInvoice ||
  hasSlug('received', 'change-approved', 'change-rejected', 'charge-rejected')(order, facts);

/** The seller proves the delivery by an own courier; of any other the way can be followed. */
const isOnItsWay: Rule = ({ status, files }, { isOwnDelivery, isShippingSubscription }) => {
  // Before the shipment is on its way, another courier gives no footer.
  if (status?.id === STEP.READY) return isOwnDelivery;
  if (status?.id !== STEP.ON_THE_WAY) return false;
  // Once the proof of receipt is among the files, nothing is left to prove.
  if (isOwnDelivery) return !files?.delivery_received;
  return !isShippingSubscription || FEATURE_FLAG.SHIPMENT_SUBSCRIPTION_TRACK;
};

const FOOTERS: [isShown: Rule, Footer: ComponentType<OrderViewProps>][] = [
  [({ status }) => NEW_ORDER.includes(status?.id ?? 0), NewOrderFooter],
  [isToBeSent, SendFooter],
  [hasSlug('sent'), DeliveryNoteFooter],
  [hasSlug('change-requested'), ChangeFooter],
  [isToBeBilled, BillFooter],
  [isOnItsWay, DeliveryFooter],
];

/** What the seller can do next with the order; several may show at once. */
export const footersOf = (...[order, facts]: Parameters<Rule>) =>
  FOOTERS.filter(([isShown]) => isShown(order, facts)).map(([, Footer]) => Footer);
