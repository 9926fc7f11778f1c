import { ActivityIndicator, Text } from 'react-native';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { Sheet } from '../../../../components/sheets/Sheet';
import { makeStyles, useColors } from '../../../../foundation/theme';

const TITLE = 'Sedang Mempersiapkan Data';

type ModalDownloadTranscriptProps = {
  visible: boolean;
  onBackdropPress: () => void;
  /** "Batalkan": the download itself goes on. */
  onCancelPress: () => void;
};

export function ModalDownloadTranscript(props: ModalDownloadTranscriptProps) {
  const { visible, onBackdropPress, onCancelPress } = props;
  const { secondary } = useColors();
  const styles = useStyles();
  return (
    <Sheet
      visible={visible}
      label={TITLE}
      onGesture={onBackdropPress}
      footer={<ButtonMain inverse title="Batalkan" onPress={onCancelPress} />}
    >
      <ActivityIndicator size="large" color={secondary} style={styles.spinner} />
      <Text role="heading" style={styles.title}>
        {TITLE}
      </Text>
      <Text style={styles.text}>Tunggu sebentar, data Anda sedang diproses download</Text>
    </Sheet>
  );
}

const useStyles = makeStyles((_, text) => ({
  spinner: { marginVertical: 24 },
  title: { ...text.bold16, textAlign: 'center' },
  text: { ...text.regular14, marginTop: 8, textAlign: 'center' },
}));
