import type { Delivery, OrderHost } from '../flows.types';
import { unbuilt } from '../unbuilt';

/** Proof that an order was sent and received, and where it is now. */
export function useDelivery(_host: OrderHost): Delivery {
  return { open: unbuilt('Bukti Pengiriman'), sheets: {} };
}
