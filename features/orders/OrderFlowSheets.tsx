/*
 * Mounts the sheets of all order flows side by side, so that a screen has one element to render
 * for them. Each flow brings the props of its own sheets, and billing also gets the chat's open
 * function, as its sheets can lead to a chat. The loader belongs to that chat: it shows while the
 * chat is opening, and going back cancels it.
 */
import { LoaderComponent } from '../../components/base/LoaderComponent';
import { BillingSheets } from './billing/BillingSheets';
import { DecisionSheets } from './deciding/DecisionSheets';
import { DeliverySheets } from './delivery/DeliverySheets';
import { FailureDialog } from './failure/FailureDialog';
import { FinishingSheets } from './finishing/FinishingSheets';
import { PayoutSheets } from './payout/PayoutSheets';
import { SendingSheets } from './sending/SendingSheets';
import type { OrderFlows } from './useOrderFlows';

export function OrderFlowSheets({ flows }: { flows: OrderFlows }) {
  const { failure, decision, sending, finishing, billing, delivery, payout, chat } = flows;
  return (
    <>
      <DecisionSheets {...decision.sheets} />
      <SendingSheets {...sending.sheets} />
      <FinishingSheets {...finishing.sheets} />
      <BillingSheets {...billing.sheets} openChat={chat.open} />
      <DeliverySheets {...delivery.sheets} />
      <PayoutSheets {...payout.sheets} />
      <LoaderComponent loading={chat.isOpening} onBack={chat.cancel} />
      <FailureDialog {...failure.sheets} />
    </>
  );
}
