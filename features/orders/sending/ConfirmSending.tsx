/*
 * Asks for a last confirmation before an order is sent, and carries the closing step of a guided
 * tour on the same dialog. Whether the dialog is open is up to the parent; the tour has its own
 * visibility, and both must be true for its step to show.
 */
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useTourEnd } from '../../../core/session/useTourEnd';
import { useTourStep } from '../useTourStep';

type ConfirmSendingProps = { visible: boolean; onClose: () => void; onPress: () => void };

/** Its first step is on the order's button. */
const TOUR = { seen: 'send_order_trx', counter: 'countSentOrderTrxSkipped' };

/** Asks once more before an order goes out, in builds that don't send in one step. */
export function ConfirmSending({ visible, onClose, onPress }: ConfirmSendingProps) {
  const tour = useTourStep(TOUR);
  const { finish } = useTourEnd();
  // Closes the dialog, then finishes the tour under the key that its steps share.
  const endTour = () => {
    onClose();
    finish(TOUR.seen);
  };
  return (
    <ModalSuccess
      opened={visible}
      setOpened={onClose}
      onClose={leave('x')}
      from="register"
      title="Konfirmasi Kirim"
      desc="Pastikan data pesanan Anda sudah benar."
      showCancelBtn
      btnCancelText="Nanti Saja"
      cancelBtnPress={leave('nanti_saja')}
      btnText="Kirim"
      onPress={onPress}
      walkthrough={{
        visible: visible && tour.visible,
        title: 'Konfirmasi Mengirim Pesanan',
        description: 'Klik disini untuk konfirmasi mengirim pesanan.',
        maxStep: 3,
        currentStep: 3,
        end: true,
        onDone: () => tour.goOn(endTour),
      }}
    />
  );
}

/**
 * Calling it with a button's name gives the handler, which is why it is called during render. The
 * cross and "Nanti Saja" log the same cancel event, followed by one that names the button.
 */
const leave = (button: string) => () => {
  analyticsLog('detail_transaksi_konfirmasi_kirim_batal');
  analyticsLog(`m_ss_4_click_btn_${button}`);
};
