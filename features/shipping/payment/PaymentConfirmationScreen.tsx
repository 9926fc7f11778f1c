/*
 * Shows an order's open payment, or how it ended. usePaymentConfirmation loads the payment and the
 * order side by side, on a pull, on a retry and when the app becomes active again, and endOf reads
 * the outcome from both. While there is no end, the header, the facts and the steps are drawn from
 * the payment; once there is one, an EmptyList from ENDS replaces them. A countdown that runs out
 * leads there too, without a new load.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { EmptyList } from '../../../components/list/EmptyList';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { loadOrder } from '../../../components/orders/changeOrder';
import { isPast, stepOf } from '../../../components/orders/doneChecks';
import { Page } from '../../../components/page/Page';
import { CoverQrisPayment } from '../../../components/shipping/CoverQrisPayment';
import { useGetPaymentShipmentDetail } from '../../../components/shipping/requests';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { analyticsShipSubs } from '../../../core/reporting/analytics';
import { usePulled } from '../../../core/state/usePulled';
import { secondsUntil } from '../../../foundation/countdowns';
import { IMAGE_OSS } from '../../../foundation/illustrations';
import { STEP } from '../../../foundation/orderStatus';
import { appState } from '../../../platform/app/appState';
import type { TransactionOrder } from '../../../services/types/order';
import type { PaymentShipmentDetail } from '../../../services/types/shipping';
import { orderChanges } from '../../orders/actions';
import { CollapsiblePayment } from './CollapsiblePayment';
import { InfoPaymentConfirmation } from './InfoPaymentConfirmation';
import { ListPayment } from './ListPayment';
import { CODE_QRIS } from './codes';

/**
 * Keyed by the `from` route parameter; without one the button falls back to 'Kembali ke Pesanan'.
 */
const FOOTER_TITLE = {
  list: 'Kembali ke Daftar Pesanan',
  detail: 'Kembali ke Detail Pesanan',
};

/** How the seller pays for an order's courier. */
export function PaymentConfirmation({ route }: ScreenProps<'payment-confirmation'>) {
  const { invoice_number: invoice = '', from } = route.params ?? {};
  const nav = useNav();
  const { state, data, end, isRefreshing, load, onTimeUp, onRefresh } =
    usePaymentConfirmation(invoice);
  // The seller pays outside the app meanwhile: the order's card must not ask for it again.
  useEffect(() => () => orderChanges.notify(), []);
  const goBack = () => {
    analyticsShipSubs('m_ss_5_click_btn_back_to_order');
    nav.goBack();
  };
  return (
    <Page
      white
      title="Konfirmasi Pembayaran"
      onRefresh={onRefresh}
      isRefreshing={isRefreshing}
      contentStyle={{ paddingHorizontal: 0 }}
      footer={
        (data.info_bank || end) && (
          <ButtonMain
            inverse
            title={(from && FOOTER_TITLE[from]) ?? 'Kembali ke Pesanan'}
            onPress={goBack}
          />
        )
      }
    >
      {end ? (
        <EmptyList {...ENDS[end]} />
      ) : (
        <WrapperLoadList state={state} onErrorPress={load}>
          <HeaderPaymentConfirmation payment={data} onTimeUp={onTimeUp} />
          <View>
            <InfoPaymentConfirmation payment={data} invoice={invoice} onTimeUp={onTimeUp} />
            <InstructionPaymentConfirmation payment={data} />
          </View>
        </WrapperLoadList>
      )}
    </Page>
  );
}

/** What there is to say once nothing is to be paid any more. */
const ENDS = {
  paid: {
    picture: { uri: IMAGE_OSS.TransactionSuccess },
    title: 'Pengiriman Sudah Dibayar',
    description: 'Kurir sudah dipesan. Langkah selanjutnya ada pada pesanan ini.',
  },
  canceled: {
    picture: { uri: IMAGE_OSS.GeneralError },
    title: 'Pesanan Tidak Jadi Dikirim',
    description: 'Kurir untuk pesanan ini tidak perlu dibayar lagi.',
  },
  late: {
    picture: { uri: IMAGE_OSS.GeneralError },
    title: 'Waktu Pembayaran Habis',
    description: 'Silakan kirim kembali pesanan ini, lalu pilih dan bayar kurirnya.',
  },
};

type PaymentState = { isError: boolean; data: PaymentShipmentDetail };

/** How it ended, as far as the marketplace tells. */
function endOf(
  order: TransactionOrder | undefined,
  { isError, data }: PaymentState,
): keyof typeof ENDS | undefined {
  // Without an order or a known step nothing can be said to have ended, so the payment stays on
  // the page.
  const step = order && stepOf(order);
  if (!order || step === undefined) return undefined;
  // This must come before the next check: an order past IN_PROCESS isn't at that step either, and
  // would be taken for canceled.
  if (isPast([STEP.IN_PROCESS], order)) return 'paid';
  if (step !== STEP.IN_PROCESS) return 'canceled';
  // Here the order is still at IN_PROCESS. A failed payment load alone isn't an end, as the
  // request may fail for other reasons; the order must also say outright that no payment is in
  // progress. The comparison with false leaves out a missing flag. Then the deadline decides: 90
  // seconds left gives 'paid', 0 or less gives 'late'.
  const isForgotten = isError && order.shipment?.is_inprogress_payment_shipping_seller === false;
  if (!isForgotten) return undefined;
  // Once paid, the order may wait for its courier where it is.
  return secondsUntil(data.expired_at) > 0 ? 'paid' : 'late';
}

/** The payment and its order, which alone tells when the seller has paid outside the app. */
function usePaymentConfirmation(invoice: string) {
  const { getPaymentShipmentDetail: state, getPaymentShipmentDetailLoad } =
    useGetPaymentShipmentDetail();
  const [order, setOrder] = useState<TransactionOrder>();
  /** The deadline that has passed. */
  const [missed, setMissed] = useState<string>();
  const load = async () => {
    // Both requests start together, and the order is stored once both are through. A failed order
    // load keeps the last known order, while the payment's result arrives through `state`.
    const [now] = await Promise.all([loadOrder(invoice), getPaymentShipmentDetailLoad(invoice)]);
    if (now.ok) setOrder(now.reply.data);
  };
  const pulled = usePulled(load);
  // An effect event calls the newest `load`, with the current invoice, though the effect below has
  // no dependencies and isn't run again for a new one.
  const onReturn = useEffectEvent(load);
  useEffect(() => appState.onChange((activity) => activity === 'active' && void onReturn()), []);

  const { data, isSuccess, isError } = state;
  // A failure shows in the payment's place, and so does an answer that names no way of paying.
  const failed = { ...state, isSuccess: false, isError: isSuccess || isError, data: {} };
  // The deadline itself is kept, not a flag: when a new load brings another expired_at, the two
  // differ and the payment shows again. The check for undefined keeps a payment without a deadline
  // from counting as missed.
  const isMissed = missed !== undefined && missed === data.expired_at;
  // What the order tells comes first; a missed deadline only counts while endOf gives nothing.
  return {
    ...pulled,
    state: data.info_bank ? state : failed,
    data,
    end: endOf(order, state) ?? (isMissed ? 'late' : undefined),
    load: () => void load(),
    onTimeUp: () => setMissed(data.expired_at),
  };
}

/** The bank's own words. A QRIS code explains itself. */
function InstructionPaymentConfirmation({ payment }: { payment: PaymentShipmentDetail }) {
  const { info_bank = {}, bank_account } = payment;
  if (CODE_QRIS.includes(info_bank.productCode ?? '')) return null;
  return (
    <>
      <ListPayment isHeader label="Cara Pembayaran" />
      {info_bank.instructions?.map(({ type, text }, index) => (
        <CollapsiblePayment key={index} title={type} data={text} virtualAccount={bank_account} />
      ))}
    </>
  );
}

type HeaderProps = { payment: PaymentShipmentDetail; onTimeUp: () => void };

/**
 * A QRIS payment is paid from this header: it gets the code and the deadline together, which is
 * why the facts below leave their deadline rows out for that way. Any other payment gets a picture
 * only.
 */
function HeaderPaymentConfirmation({ payment, onTimeUp }: HeaderProps) {
  const { info_bank, url, expired_at } = payment;
  if (CODE_QRIS.includes(info_bank?.productCode ?? '')) {
    return <CoverQrisPayment qris={url} limit={expired_at} onTimeUp={onTimeUp} />;
  }
  return (
    <Image
      source={{ uri: IMAGE_OSS.EmptyTransaction }}
      style={{ height: 120, margin: 16 }}
      resizeMode="contain"
    />
  );
}
