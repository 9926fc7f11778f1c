/*
 * Shows a spinner and a waiting text while a transcript is prepared. It holds no state: its parent
 * decides through `visible` when it shows, and hears of a gesture and of the button by separate
 * callbacks, so hiding the sheet and giving up the download stay two things.
 */
import { Spinner } from '../../../../components/base/Spinner';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { MessageSheet } from '../../../../components/dialogs/MessageSheet';

type ModalDownloadTranscriptProps = {
  visible: boolean;
  /** Hides it, while the download goes on. */
  onBackdropPress: () => void;
  /** "Batalkan" */
  onCancelPress: () => void;
};

export function ModalDownloadTranscript(props: ModalDownloadTranscriptProps) {
  return (
    <MessageSheet
      visible={props.visible}
      picture={<Spinner size="large" style={{ marginVertical: 16 }} />}
      heading="Sedang Mempersiapkan Data"
      onGesture={props.onBackdropPress}
      footer={<ButtonMain inverse title="Batalkan" onPress={props.onCancelPress} />}
    >
      Tunggu sebentar, data Anda sedang diproses download
    </MessageSheet>
  );
}
