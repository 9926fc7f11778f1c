import { useState } from 'react';
import { ModalSuccess } from '../../../components/dialogs/ModalSuccess';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { analyticsLog } from '../../../core/reporting/analytics';
import { usePutProfileFlagging, useUserFlagging } from '../../../core/session/profile';
import { useAppSelector } from '../../../core/state/appState';
import { noop } from '../../../foundation/values';

type ConfirmSendingProps = { visible: boolean; onClose: () => void; onPress: () => void };

const SEEN = 'send_order_trx';

/** Asks once more before an order goes out, in builds that don't send in one step. */
export function ConfirmSending({ visible, onClose, onPress }: ConfirmSendingProps) {
  const { isDue, finish } = useWalkthrough(onClose);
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
        visible: visible && isDue,
        title: 'Konfirmasi Mengirim Pesanan',
        description: 'Klik disini untuk konfirmasi mengirim pesanan.',
        maxStep: 3,
        currentStep: 3,
        end: true,
        onDone: finish,
      }}
    />
  );
}

const leave = (button: string) => () => {
  analyticsLog('detail_transaksi_konfirmasi_kirim_batal');
  analyticsLog(`m_ss_4_click_btn_${button}`);
};

/** The last step of a new seller's walkthrough, whose first is on the order's button. */
function useWalkthrough(onFinished: () => void) {
  const { isLoading, isNewUser } = useAppSelector((state) => state.core);
  const { checkFlag } = useUserFlagging();
  const { putProfileFlaggingService } = usePutProfileFlagging();
  const [isDone, setDone] = useState(false);
  const isDue = FEATURE_FLAG.WALKTHROUGH_NEW_USER && !isLoading && isNewUser && !checkFlag(SEEN);
  const finish = () => {
    setDone(true);
    setTimeout(() => {
      onFinished();
      // It comes again as long as the marketplace hasn't noted it.
      putProfileFlaggingService({ flagging: SEEN }).catch(noop);
    }, 250);
  };
  return { isDue: isDue && !isDone, finish };
}
