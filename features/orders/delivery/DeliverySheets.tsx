/*
 * Shows one of three dialogs about an order's delivery: proof of sending, proof of receipt, or
 * tracking. `sheet` in the flow's store decides which is visible, and opening sets it together
 * with `order`. Closing clears `sheet` alone, so the dialogs still have their order afterwards.
 */
import { ModalDeliveryProof } from '../../../components/orders/ModalDeliveryProof';
import { ModalDeliveryReceipt } from '../../../components/orders/ModalDeliveryReceipt';
import { ModalTrackAwb } from '../../../components/shipping/ModalTrackAwb';
import { getProfile } from '../../../core/session/profile';
import { useAppDispatch } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import type { OrderHost } from '../flows.types';
import type { DeliveryFlow } from './useDelivery';

export function DeliverySheets({ flow, host }: { flow: DeliveryFlow; host: OrderHost }) {
  const dispatch = useAppDispatch();
  const { sheet, order } = useViewStore(flow);
  const close = () => flow.set({ sheet: undefined });
  // `order` belongs to the render that made this callback, while `flow.get()` reads the store as
  // it is when the upload succeeds.
  const finish = () => {
    // Unless another order has taken the place of this one meanwhile.
    if (flow.get().order === order) close();
    // The next step's hints depend on what the seller has read.
    void dispatch(getProfile());
    // Runs even if the sheet stayed open for another order, as the uploaded one has changed either
    // way.
    host.reload(order);
  };
  return (
    <>
      <ModalDeliveryProof
        visible={sheet === 'proof'}
        invoiceNumber={order.invoice_number}
        orderName={order.sales_order_number}
        onClose={close}
        onSuccess={finish}
      />
      <ModalDeliveryReceipt
        visible={sheet === 'receipt'}
        data={order}
        onClose={close}
        onSuccess={finish}
      />
      <ModalTrackAwb visible={sheet === 'tracking'} detailTransaction={order} onClose={close} />
    </>
  );
}
