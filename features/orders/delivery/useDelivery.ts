import { useState } from 'react';
import { viewStore } from '../../../core/state/viewStore';
import type { TransactionOrder } from '../../../services/types/order';
import type { DeliverySheet, OrderHost } from '../flows.types';

const createDelivery = () =>
  viewStore({ sheet: undefined as DeliverySheet | undefined, order: {} as TransactionOrder });

export type DeliveryFlow = ReturnType<typeof createDelivery>;

/** Proof that an order was sent and received, and where it is now. */
export function useDelivery(host: OrderHost) {
  const [flow] = useState(createDelivery);
  return {
    open: (sheet: DeliverySheet, order: TransactionOrder) => flow.set({ sheet, order }),
    sheets: { flow, host },
  };
}
