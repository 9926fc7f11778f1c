import { useLatest } from '../../core/state/useLatest';
import type { TransactionOrder } from '../../services/types/order';
import { useBilling } from './billing/useBilling';
import { useBuyerChat } from './chat/useBuyerChat';
import { useDecision } from './deciding/useDecision';
import { useDelivery } from './delivery/useDelivery';
import { useFailure } from './failure/useFailure';
import { useFinishing } from './finishing/useFinishing';
import type { ScreenOfOrders } from './flows.types';
import { useTransaction } from './payout/useTransaction';
import { useSending } from './sending/useSending';

/**
 * All that a seller can do with an order, for a screen that shows orders. It mounts them once and
 * renders `<OrderFlowSheets flows={flows} />` beside its page.
 */
export function useOrderFlows({ name, reload }: ScreenOfOrders) {
  // An answer may come long after the press: what runs then is for what the screen shows by now.
  const latest = useLatest(reload);
  const screen = { name, reload: (changed?: TransactionOrder) => latest()(changed) };
  const failure = useFailure(screen);
  const host = { ...screen, fail: failure.fail };
  return {
    failure,
    decision: useDecision(host),
    sending: useSending(host),
    finishing: useFinishing(host),
    billing: useBilling(host),
    delivery: useDelivery(host),
    payout: useTransaction(host),
    chat: useBuyerChat(host),
  };
}

export type OrderFlows = ReturnType<typeof useOrderFlows>;
