import { checkShippingSubscriptionOrder } from '../../../foundation/orderShipping';
import { noop } from '../../../foundation/values';
import type { TransactionOrder } from '../../../services/types/order';
import type { DeliverySheet } from '../flows.types';
import type { OrderFlows } from '../useOrderFlows';
import type { OrderActionCallbacks } from './callbacks.types';

/**
 * What the buttons of one order's card do, in the words of their rules. The flows are looked up at
 * the press: a card stays as it is when only they change.
 */
export function cardCallbacks(
  flows: () => OrderFlows,
  order: TransactionOrder,
  isNonPkp: boolean,
): OrderActionCallbacks {
  const openDelivery = (sheet: DeliverySheet) => () => flows().delivery.open(sheet, order);
  return {
    action: {
      handleShipment: (order) => flows().sending.start(order),
      handleUploadPpn: (mode, _invoice, order) =>
        mode === 'direct' ? flows().billing.sendBill(order) : flows().billing.fileSelect(order),
      handleReUploadTax: (order) =>
        flows().billing.uploadTax(order, order.payment_type === 'prepaid' ? 'ppn_prepaid' : 'ppn'),
      getTaxInvoice: (invoice) => flows().billing.getTaxInvoice(invoice),
      handleTaxCancel: (order) => flows().billing.cancelTaxInvoice(order),
      openModal: (kind) => flows().decision.openModal(kind, order),
      onSubmitChat: (order) => flows().chat.open(order),
      handleOnPress: (order) => flows().payout.handleOnPress(order),
    },
    // Flows keep the order that they are opened with: there is nothing to select before.
    func: {
      setShowModalJasa: () => flows().finishing.start(order),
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
