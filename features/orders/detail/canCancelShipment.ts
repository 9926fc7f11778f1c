import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import type { TransactionOrder } from '../../../services/types/order';
import type { OrderFacts } from '../facts';

/** A booked courier that may still be canceled. */
export const canCancelShipment = (
  { status, shipment }: TransactionOrder,
  { isShippingSubscription }: OrderFacts,
) =>
  FEATURE_FLAG.CANCEL_SHIPPING_SUBS &&
  status?.id === 37 &&
  isShippingSubscription &&
  shipment?.is_cancel_shipping_cost_seller === true;
