/*
 * Makes the store that keeps the open delivery sheet together with its order; it starts with no
 * sheet and an empty order.
 */
import { viewStore } from '../../../core/state/viewStore';
import type { TransactionOrder } from '../../../services/types/order';
import type { DeliverySheet } from '../flows.types';

const INITIAL = {
  sheet: undefined as DeliverySheet | undefined,
  order: {} as TransactionOrder,
};

/** The order whose delivery is proved or followed. */
export const createDelivery = () => viewStore(INITIAL);

export type DeliveryFlow = ReturnType<typeof createDelivery>;
