import { View } from 'react-native';
import type { OfflineOrder, OfflineOrderItem } from '../../services/types/offline';
import { ButtonMain } from '../buttons/ButtonMain';
import { ButtonMainLine } from '../buttons/ButtonMainLine';
import { Sheet } from '../sheets/Sheet';
import { SaleHead, SaleLine, SaleTotal } from './SaleDetail';
import { isCash, paymentInfoOf } from './sale';

type ModalDetailKasirProps = {
  visible: boolean;
  onClose: () => void;
  data?: OfflineOrder;
  detailProduct?: readonly OfflineOrderItem[] | null;
  /** Each of these is offered where the sale's status asks for it, and the parent can do it. */
  handleQR?: () => void;
  handleConfirmation?: () => void;
  ulangiTransaksi?: () => void;
  /** The confirmation is being sent. */
  isLoading?: boolean;
};

/** One sale over the counter, with what there is to do next. */
export function ModalDetailKasir(props: ModalDetailKasirProps) {
  const { visible, onClose, data = {}, detailProduct } = props;
  return (
    <Sheet
      visible={visible}
      title="Detail Transaksi"
      onClose={onClose}
      footer={
        <View style={{ flex: 1, gap: 12 }}>
          <SaleTotal method={data.payment_method} total={data.price_total} />
          <NextStep {...props} data={data} />
        </View>
      }
    >
      <SaleHead {...data} />
      {detailProduct?.map((line, index) => (
        <SaleLine key={line.id ?? index} line={line} />
      ))}
    </Sheet>
  );
}

function NextStep(props: ModalDetailKasirProps & { data: OfflineOrder }) {
  const { data, handleQR, handleConfirmation, ulangiTransaksi, isLoading = false } = props;
  if (data.status_id === 'Expired' && ulangiTransaksi) {
    return <ButtonMainLine title="Ulangi Transaksi" onPress={ulangiTransaksi} />;
  }
  if (data.status_id !== 'Menunggu Pembayaran') return null;
  // Without the payment's own record the order says as much.
  if (!isCash({ ...data, ...paymentInfoOf(data.payment_info) })) {
    return handleQR && <ButtonMain title="Lihat QR" onPress={handleQR} />;
  }
  if (!handleConfirmation) return null;
  return (
    <ButtonMain
      title="Saya Sudah Menerima Pembayaran"
      onPress={handleConfirmation}
      isLoad={isLoading}
      disabled={isLoading}
    />
  );
}
