import { useEffect } from 'react';
import { View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { Page } from '../../../components/page/Page';
import { useGetPaymentShipmentDetail } from '../../../components/shipping/requests';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { analyticsShipSubs } from '../../../core/reporting/analytics';
import { usePulled } from '../../../core/state/usePulled';
import { noop } from '../../../foundation/values';
import { orderChanges } from '../../orders/actions';
import { HeaderPaymentConfirmation } from './HeaderPaymentConfirmation';
import { InfoPaymentConfirmation } from './InfoPaymentConfirmation';
import { InstructionPaymentConfirmation } from './InstructionPaymentConfirmation';

const FOOTER_TITLE = {
  list: 'Kembali ke Daftar Pesanan',
  detail: 'Kembali ke Detail Pesanan',
};

/** How the seller pays for an order's courier. A push message may turn it to another order. */
export function PaymentConfirmation({ route }: ScreenProps<'payment-confirmation'>) {
  const { invoice_number = '', from } = route.params ?? {};
  return <Payment key={invoice_number} invoice={invoice_number} from={from} />;
}

type PaymentProps = { invoice: string; from?: keyof typeof FOOTER_TITLE };

function Payment({ invoice, from }: PaymentProps) {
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
  const { getPaymentShipmentDetail: state, getPaymentShipmentDetailService } =
    useGetPaymentShipmentDetail();
  // A failure shows in the payment's place.
  const load = () => getPaymentShipmentDetailService(invoice).then(noop, noop);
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
