import { checkShippingSubscriptionOrder } from '../../../foundation/orderShipping';
import { noop } from '../../../foundation/values';
import type { TransactionOrder } from '../../../services/types/order';
import type { DeliverySheet } from '../flows.types';
import type { OrderFlows } from '../useOrderFlows';
import type { OrderActionCallbacks } from './callbacks.types';

/** What the buttons of one order's card do, in the words of their rules. */
export function cardCallbacks(
  flows: OrderFlows,
  order: TransactionOrder,
  isNonPkp: boolean,
): OrderActionCallbacks {
  const { decision, sending, finishing, billing, delivery, payout, openBuyerChat } = flows;
  const openDelivery = (sheet: DeliverySheet) => () => delivery.open(sheet, order);
  return {
    action: {
      handleShipment: sending.start,
      handleUploadPpn: (_mode, _invoice, order) => billing.fileSelect(order),
      handleReUploadTax: (order) =>
        billing.uploadTax(order, order.payment_type === 'prepaid' ? 'ppn_prepaid' : 'ppn'),
      getTaxInvoice: billing.getTaxInvoice,
      handleTaxCancel: billing.cancelTaxInvoice,
      openModal: (kind) => decision.openModal(kind, order),
      onSubmitChat: openBuyerChat,
      handleOnPress: payout.handleOnPress,
    },
    // Flows keep the order that they are opened with: there is nothing to select before.
    func: {
      setShowModalJasa: () => finishing.start(order),
      setInvoiceJasa: noop,
      setSelectedItem: noop,
      setSelectedInvoice: noop,
      setModalDeliveryProof: openDelivery('proof'),
      setModalDeliveryReceipt: openDelivery('receipt'),
      setModalTrackAwb: openDelivery('tracking'),
    },
    data: { isNonPkp, isShippingSubscription: checkShippingSubscriptionOrder(order) },
  };
}
