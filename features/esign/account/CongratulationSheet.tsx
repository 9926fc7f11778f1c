import { Image, Text, View } from 'react-native';
import { Sheet } from '../../../components/sheets/Sheet';
import { IMAGE_OSS } from '../../../foundation/illustrations';
import { makeStyles } from '../../../foundation/theme';
import { VornaButton } from '../../../kit';

type CongratulationSheetProps = { visible: boolean; onClose: () => void; onStart: () => void };

/** The account is ready. */
export function CongratulationSheet({ visible, onClose, onStart }: CongratulationSheetProps) {
  const styles = useStyles();
  return (
    <Sheet
      visible={visible}
      onGesture={onClose}
      label="Selamat!"
      footer={<VornaButton style={{ flex: 1 }} label="Coba Sekarang" onPress={onStart} />}
    >
      <View style={styles.content}>
        <Image
          source={{ uri: IMAGE_OSS.TransactionSuccess }}
          style={styles.picture}
          resizeMode="contain"
        />
        <Text role="heading" style={styles.title}>
          {'Selamat! Fitur E-Meterai dan E-Sign \nSiap Digunakan!'}
        </Text>
        <Text style={styles.text}>Coba sekarang juga dan rasakan manfaatnya</Text>
      </View>
    </Sheet>
  );
}

const useStyles = makeStyles((_, text) => ({
  content: { alignItems: 'center', gap: 12 },
  picture: { width: 300, height: 180 },
  title: { ...text.bold16, textAlign: 'center' },
  text: { ...text.regular14, textAlign: 'center' },
}));
