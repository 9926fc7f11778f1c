import type { Decision, OrderHost } from '../flows.types';
import { unbuilt } from '../unbuilt';

/** Accepts and rejects new orders, and answers what buyers want changed. */
export function useDecision(_host: OrderHost): Decision {
  return {
    validateAcceptOrder: unbuilt('Terima Pesanan'),
    openModal: unbuilt('Jawab Pesanan'),
    showConfirmHint: unbuilt('Jawab Pesanan'),
    sheets: {},
  };
}
