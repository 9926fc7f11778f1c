import { View } from 'react-native';
import { Spinner } from '../../../../components/base/Spinner';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { MessageTexts } from '../../../../components/dialogs/MessageTexts';
import { Sheet } from '../../../../components/sheets/Sheet';

const TITLE = 'Sedang Mempersiapkan Data';

type ModalDownloadTranscriptProps = {
  visible: boolean;
  onBackdropPress: () => void;
  /** "Batalkan": the download itself goes on. */
  onCancelPress: () => void;
};

export function ModalDownloadTranscript(props: ModalDownloadTranscriptProps) {
  return (
    <Sheet
      visible={props.visible}
      label={TITLE}
      onGesture={props.onBackdropPress}
      footer={<ButtonMain inverse title="Batalkan" onPress={props.onCancelPress} />}
    >
      <View style={{ gap: 8 }}>
        <Spinner size="large" style={{ marginVertical: 16 }} />
        <MessageTexts title={TITLE}>
          Tunggu sebentar, data Anda sedang diproses download
        </MessageTexts>
      </View>
    </Sheet>
  );
}
