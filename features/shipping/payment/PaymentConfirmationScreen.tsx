import { useEffect } from 'react';
import { Image, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { Page } from '../../../components/page/Page';
import { CoverQrisPayment } from '../../../components/shipping/CoverQrisPayment';
import { useGetPaymentShipmentDetail } from '../../../components/shipping/requests';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { analyticsShipSubs } from '../../../core/reporting/analytics';
import { usePulled } from '../../../core/state/usePulled';
import { IMAGE_OSS } from '../../../foundation/illustrations';
import type { PaymentShipmentDetail } from '../../../services/types/shipping';
import { orderChanges } from '../../orders/actions';
import { CollapsiblePayment } from './CollapsiblePayment';
import { InfoPaymentConfirmation } from './InfoPaymentConfirmation';
import { ListPayment } from './ListPayment';
import { CODE_QRIS } from './codes';

const FOOTER_TITLE = {
  list: 'Kembali ke Daftar Pesanan',
  detail: 'Kembali ke Detail Pesanan',
};

/** How the seller pays for an order's courier. */
export function PaymentConfirmation({ route }: ScreenProps<'payment-confirmation'>) {
  const { invoice_number: invoice = '', from } = route.params ?? {};
  const nav = useNav();
  const { state, data, isRefreshing, load, onRefresh } = usePaymentConfirmation(invoice);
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
        data.info_bank && (
          <ButtonMain
            inverse
            title={(from && FOOTER_TITLE[from]) ?? 'Kembali ke Pesanan'}
            onPress={goBack}
          />
        )
      }
    >
      <WrapperLoadList state={state} onErrorPress={load}>
        <HeaderPaymentConfirmation payment={data} />
        <View>
          <InfoPaymentConfirmation payment={data} invoice={invoice} />
          <InstructionPaymentConfirmation payment={data} />
        </View>
      </WrapperLoadList>
    </Page>
  );
}

function usePaymentConfirmation(invoice: string) {
  const { getPaymentShipmentDetail: state, getPaymentShipmentDetailLoad } =
    useGetPaymentShipmentDetail();
  // A failure shows in the payment's place.
  const load = () => getPaymentShipmentDetailLoad(invoice);
  const { data, isSuccess, isError } = state;
  // So does an answer that names no way of paying.
  const failed = { ...state, isSuccess: false, isError: isSuccess || isError, data: {} };
  return {
    ...usePulled(load),
    state: data.info_bank ? state : failed,
    data,
    load: () => void load(),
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

function HeaderPaymentConfirmation({ payment }: { payment: PaymentShipmentDetail }) {
  const { info_bank, url, expired_at } = payment;
  if (CODE_QRIS.includes(info_bank?.productCode ?? '')) {
    return <CoverQrisPayment qris={url} limit={expired_at} />;
  }
  return (
    <Image
      source={{ uri: IMAGE_OSS.EmptyTransaction }}
      style={{ height: 120, margin: 16 }}
      resizeMode="contain"
    />
  );
}
