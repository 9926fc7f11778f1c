import type { TransactionOrder } from '../../../services/types/order';
import type { OrderHost } from '../flows.types';
import { unbuilt } from '../unbuilt';

/** Opens the chat with an order's buyer. */
export function useBuyerChat(_host: OrderHost): (order: TransactionOrder) => void {
  return unbuilt('Chat Pembeli');
}
