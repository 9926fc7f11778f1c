import { useState } from 'react';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import type { Delivery, OrderHost } from '../flows.types';
import type { DeliverySheetsProps } from './DeliverySheets';
import { createDelivery } from './flow';

/** Proof that an order was sent and received, and where it is now. */
export function useDelivery(host: OrderHost): Delivery<DeliverySheetsProps> {
  const [flow] = useState(createDelivery);
  useOnLeave(() => flow.set({ sheet: undefined }));
  return {
    open: (sheet, order) => flow.set({ sheet, order }),
    sheets: { flow, host },
  };
}
