/*
 * Lets the seller pick a payment method, grouped by kind, and pay with it. The hook holds the
 * list, the selection and whether paying is possible; the tiles report presses to it, and the
 * footer hands the selected method to the caller, which creates the payment and reports its
 * progress through isLoading. The sheet's own scrolling is turned off because the list inside
 * scrolls itself and can be pulled to refresh.
 */
import { ScrollView, Text, View } from 'react-native';
import { analyticsShipSubs } from '../../core/reporting/analytics';
import { convertBankLogoToPng } from '../../foundation/files';
import { makeStyles, useColors } from '../../foundation/theme';
import { RefreshControl } from '../../platform/views/RefreshControl';
import type { ShipmentPaymentMethod } from '../../services/types/shipping';
import { ButtonMain } from '../buttons/ButtonMain';
import { WrapperLoadList } from '../list/WrapperLoadList';
import { Sheet } from '../sheets/Sheet';
import { Stepper } from '../stepper/Stepper';
import { CardPayment } from './CardPayment';
import { NOT_IN_APP, usePaymentShipment } from './usePaymentShipment';

type ModalPaymentShipmentProps = {
  visible: boolean;
  /** The payment is being created. */
  isLoading: boolean;
  onClose: () => void;
  /**
   * Serves both the sheet's own back control and the 'Sebelumnya' button. Only the button sends an
   * analytics event first.
   */
  onBack: () => void;
  /**
   * Receives the whole method and not just its productCode. It can be called only while canPay
   * holds, since the button is disabled otherwise.
   */
  onSubmit: (method: ShipmentPaymentMethod) => void;
};

/**
 * The headings of the groups, looked up by the group's key. A new kind of payment needs an entry
 * here, or its group has no heading text.
 */
export const titlePayment = {
  virtual_account: 'Virtual Account',
  e_wallet: 'Dompet Digital',
  credit_card: 'Credit Card',
  qris: 'QRIS',
};

/** The last step of sending an order on credit: how the seller pays the courier. */
export function ModalPaymentShipment(props: ModalPaymentShipmentProps) {
  const { visible, isLoading, onClose, onBack, onSubmit } = props;
  const { secondary } = useColors();
  const styles = useStyles();
  // Takes no arguments, so the methods offered don't depend on the props of this sheet. A failed
  // load is retried with load, while pulling the list down uses onRefresh with its own
  // isRefreshing flag.
  const payment = usePaymentShipment();
  const { selected } = payment;
  // Undefined until a method with a code is selected. The tiles test it with Boolean first,
  // because a method without a productCode would otherwise match that undefined and look active
  // before anything was chosen.
  const chosen = selected.productCode;
  return (
    <Sheet
      visible={visible}
      title="Kirim dengan Kurir Ekspedisi"
      onClose={onClose}
      onBack={onBack}
      header={<Stepper current={2} length={3} disabled />}
      scrolls={false}
      footer={
        <>
          <ButtonMain
            inverse
            title="Sebelumnya"
            onPress={() => {
              // The event goes out before the callback, which may take this sheet away. The same
              // order is kept for 'Bayar'.
              analyticsShipSubs('m_ss_4_click_btn_sebelumnya');
              onBack();
            }}
          />
          <ButtonMain
            title="Bayar"
            disabled={!payment.canPay}
            isLoad={isLoading}
            onPress={() => {
              analyticsShipSubs('m_ss_4_click_btn_bayar');
              onSubmit(selected);
            }}
          />
        </>
      }
    >
      <WrapperLoadList
        state={payment.getPaymentShipmentList}
        onErrorPress={payment.load}
        style={styles.loading}
      >
        <ScrollView
          style={styles.page}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          refreshControl={
            <RefreshControl
              refreshing={payment.isRefreshing}
              onRefresh={payment.onRefresh}
              tintColor={secondary}
            />
          }
        >
          <Text role="heading" style={styles.heading}>
            Metode Pembayaran
          </Text>
          {payment.groups.map(({ key, methods }) => (
            <View key={key} style={styles.group}>
              <Text style={styles.title}>{titlePayment[key]}</Text>
              {NOT_IN_APP[key] && (
                <Text style={styles.note}>
                  {`Pembayaran dengan ${NOT_IN_APP[key]} belum tersedia di aplikasi ini`}
                </Text>
              )}
              <View style={styles.tiles}>
                {methods.map((method, index) => (
                  <CardPayment
                    key={method.productCode ?? index}
                    active={Boolean(chosen) && method.productCode === chosen}
                    bankLogoUri={convertBankLogoToPng(method.productImage ?? '')}
                    label={method.productCode}
                    onPress={() => payment.onPaymentSelect(method)}
                  />
                ))}
              </View>
            </View>
          ))}
        </ScrollView>
      </WrapperLoadList>
    </Sheet>
  );
}

/**
 * The scroll view takes the remaining height through flex, and the tiles wrap onto further rows
 * when a group has more methods than fit side by side.
 */
const useStyles = makeStyles((c, text) => ({
  loading: { paddingHorizontal: 16 },
  page: { flex: 1 },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  heading: text.bold16,
  group: { gap: 8 },
  title: text.medium14,
  note: { ...text.regular12, color: c.textAshen },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
}));
