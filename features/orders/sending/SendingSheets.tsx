/*
 * Renders the sheets and dialogs through which an order is sent, driven by the flow's store. The
 * store holds a single sheet name, and every element compares itself with it, so at most one is
 * visible and undefined hides them all. Order, chosen courier and shipping cost come from the same
 * store, while the handlers come from useSendingSteps. Those handlers have to move the flow on,
 * since nothing here changes the sheet.
 */
import { Illustration } from '../../../components/base/Illustration';
import { LoaderComponent } from '../../../components/base/LoaderComponent';
import { ModalMain } from '../../../components/dialogs/ModalMain';
import { WhileOpen } from '../../../components/presenter/WhileOpen';
import { ModalFormShipment } from '../../../components/shipping/ModalFormShipment';
import { ModalPaymentShipment } from '../../../components/shipping/ModalPaymentShipment';
import { ModalShipmentSubscription } from '../../../components/shipping/ModalShipmentSubscription';
import { useViewStore } from '../../../core/state/viewStore';
import { MODAL_ERROR } from '../../../foundation/constants/modals';
import { IllusSorry } from '../../../foundation/illustrations';
import { getShippingAddress } from '../../../foundation/text';
import type { ScreenOfOrders } from '../flows.types';
import { FormThirdParty } from './FormThirdParty';
import type { Flow } from './flow';
import { useSendingSteps } from './useSendingSteps';

/**
 * The host matters here for the failure dialog: the list passes a title of its own, any other host
 * passes null.
 */
export function SendingSheets({ flow, host }: { flow: Flow; host: ScreenOfOrders }) {
  // Subscribing to the store makes a change of sheet, order or choice render this again.
  const { sheet, order, dataShippingSubs, shippingCost, failure } = useViewStore(flow.state);
  const steps = useSendingSteps(flow, host);
  // The flow starts with an empty order, for which this is false. The courier and pickup sheets
  // share the value, so both treat the order as credit or neither does.
  const isTempo = order.payment_type === 'postpaid';
  return (
    <>
      <ModalShipmentSubscription visible={sheet === 'promotion'} {...steps.promotion} />
      <WhileOpen visible={sheet === 'courier'}>
        <ModalFormShipment
          visible={sheet === 'courier'}
          isTempo={isTempo}
          invoiceNumber={order.invoice_number ?? ''}
          sellerAddress={order.shipping_address && getShippingAddress(order.shipping_address)}
          {...steps.courier}
        />
      </WhileOpen>
      <WhileOpen visible={sheet === 'pickup'}>
        <FormThirdParty
          open={sheet === 'pickup'}
          detail={order}
          dataShippingSubs={dataShippingSubs}
          isTempo={isTempo}
          shippingCost={shippingCost}
          {...steps.pickup}
        />
      </WhileOpen>
      <WhileOpen visible={sheet === 'payment'}>
        <ModalPaymentShipment visible={sheet === 'payment'} {...steps.payment} />
      </WhileOpen>
      <ModalMain
        visible={sheet === 'voucher'}
        title="Mohon Maaf Voucher Promo Habis"
        description="Voucher promo potongan harga sudah habis, silahkan pilih kembali kurir pengiriman."
        illustration={<Illustration source={IllusSorry} width={122} height={154} />}
        buttonTitle="Pilih Kembali Kurir Pengiriman"
        {...steps.voucher}
      />
      <ModalMain
        {...MODAL_ERROR(failure, host.name === 'list' ? 'Gagal Mengubah Status Transaksi' : null)}
        visible={sheet === 'failure'}
        onButtonPress={steps.closeFailure}
        onBackdropPress={steps.closeFailure}
      />
      <LoaderComponent loading={sheet === 'busy'} />
    </>
  );
}
