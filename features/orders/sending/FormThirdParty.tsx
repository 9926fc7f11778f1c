/*
 * Shows the sheet in which the seller settles how a parcel reaches the courier, and passes the
 * chosen delivery type to the caller. The order and the subscription's choice decide title, button
 * labels and body: a notice when the buyer collects, the info panel for an own courier in
 * simplified builds, the plain options otherwise. The chosen way lives here and goes down to the
 * body with its setter, so the footer button and the body agree on it. Pressing that button runs
 * the checks in submit, which calls back at once or opens a confirmation first.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { NO_COURIER, useIsChanging } from '../../../components/orders/changeOrder';
import { Sheet } from '../../../components/sheets/Sheet';
import { Stepper } from '../../../components/stepper/Stepper';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { useOnArrival } from '../../../core/navigation/useOnFocus';
import { analyticsLog } from '../../../core/reporting/analytics';
import { getProfile } from '../../../core/session/profile';
import { useAppDispatch } from '../../../core/state/appState';
import { isCollected, isOwnCourier } from '../../../foundation/orderShipping';
import { makeStyles, useRoom } from '../../../foundation/theme';
import { showMessage } from '../showMessage';
import { AttentionPickup } from './AttentionPickup';
import { ConfirmSending } from './ConfirmSending';
import { FormThirdPartyInfo } from './FormThirdPartyInfo';
import { PickupOptions, type PickupBodyProps } from './PickupOptions';
import type { DeliveryType } from './flow';

/**
 * The caller supplies these four; the remaining body props are derived below from the order, the
 * choice and the local state.
 */
type FormThirdPartyProps = Pick<
  PickupBodyProps,
  'detail' | 'dataShippingSubs' | 'isTempo' | 'shippingCost'
> & {
  open: boolean;
  onBack: () => void;
  onClose: () => void;
  onSubmit: (deliveryType: DeliveryType) => void;
};

const FETCHED =
  'Pembeli akan mengambil pesanan ini di tempat Anda, tanpa kurir. Pastikan pesanan sudah dikemas dan siap diserahkan.';

/** How the courier gets the parcel: fetched at the seller's, or brought to an outlet. */
export function FormThirdParty(props: FormThirdPartyProps) {
  const { detail, dataShippingSubs, open, isTempo, onBack, onClose, onSubmit } = props;
  const styles = useStyles();
  const window = useRoom();
  const dispatch = useAppDispatch();
  const isSending = useIsChanging(detail.invoice_number);
  // Couriers without a choice of ways rely on this initial value. It becomes undefined when the
  // seller takes a radio back, which disables the footer button.
  const [delivery, setDelivery] = useState<DeliveryType | undefined>('pickup');
  const [isConfirming, setConfirming] = useState(false);

  // The courier goes to the address and calls the number that are known now.
  useOnArrival(() => void dispatch(getProfile()));

  const isSimple = FEATURE_FLAG.SIMPLIFY_SHIPSUBS;
  const isOwn = isOwnCourier(detail);
  const isFetched = isCollected(detail);
  // An order without a shipment leaves the agency undefined, and submit then stops with a message.
  const { shipping_agency, shipping_agency_name = '' } = detail.shipment ?? {};
  // The chosen courier's code wins over the order's agency, which counts when that code is missing
  // or empty. With 'kilat' chosen the result is false whatever the agency; without a choice, an
  // agency containing 'pos' makes it true.
  const isPostal = (dataShippingSubs.courier_code || shipping_agency || '').includes('pos');
  const courierName = (isOwn ? dataShippingSubs.courier_name : shipping_agency_name) ?? '';

  function submit() {
    if (!shipping_agency) return showMessage(NO_COURIER);
    if (!delivery) return;
    // On credit an own courier skips the confirmation and the two events below, in simplified
    // builds and others alike.
    if (isOwn && isTempo) return onSubmit(delivery);
    if (isSimple) onSubmit(delivery);
    else setConfirming(!isConfirming);
    if (!isOwn) return;
    // These follow the callback, so events that it logs synchronously come before them.
    analyticsLog('m_ss_3_click_btn_konfirmasi');
    analyticsLog('m_ss_4_display_popup_4');
  }

  const height = isPostal ? window.height : 570;
  // A sheet title, used when the courier isn't the seller's own.
  const pickup = isFetched ? 'Pesanan Diambil Pembeli' : 'Atur Penjemputan Pesanan';
  const next = isFetched ? 'Siap Diambil' : 'Ajukan Pickup';
  const body = { ...props, delivery, onDeliveryChange: setDelivery, isPostal, isOwn, courierName };
  return (
    <Sheet
      visible={open}
      height={isFetched ? undefined : height}
      title={isOwn ? 'Kirim Pesanan dengan Kurir Ekspedisi' : pickup}
      closeText={isOwn ? 'Tutup' : undefined}
      onClose={onClose}
      onBack={onBack}
      header={isOwn && <Stepper current={1} length={isTempo ? 3 : 2} disabled />}
      isLoading={isSending}
      footer={
        <>
          <ButtonMain inverse title={isOwn ? 'Sebelumnya' : 'Batal'} onPress={onBack} />
          <ButtonMain title={isPostal ? 'Lanjutkan' : next} disabled={!delivery} onPress={submit} />
        </>
      }
    >
      <View style={styles.content}>
        {isOwn && (
          <Text style={styles.title}>
            {isSimple
              ? `Pilih Metode Penjemputan Pesanan ${courierName}`
              : 'Atur Penjemputan Pesanan'}
          </Text>
        )}
        {isFetched && <Text style={styles.text}>{FETCHED}</Text>}
        {isOwn && isSimple && <FormThirdPartyInfo {...body} />}
        {!isFetched && !(isOwn && isSimple) && <PickupOptions {...body} />}
        {isPostal && <AttentionPickup />}
      </View>
      {!isSimple && (
        <ConfirmSending
          visible={isConfirming}
          onClose={() => setConfirming(false)}
          onPress={() => {
            // Closes the confirmation before handing over, so it isn't left open above whatever
            // the caller shows next.
            setConfirming(false);
            if (delivery) onSubmit(delivery);
          }}
        />
      )}
    </Sheet>
  );
}

const useStyles = makeStyles((_c, text) => ({
  title: text.bold14,
  text: text.regular14,
  content: { gap: 16 },
}));
