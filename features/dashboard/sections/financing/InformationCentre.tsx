/*
 * Shows a centred block with a picture, a title, a sentence and a button, and passes the press
 * straight to the caller, who decides where it leads.
 */
import { Text, View } from 'react-native';
import { Illustration } from '../../../../components/base/Illustration';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { ImageCtaDashboard } from '../../../../foundation/images';
import { makeStyles, openSans } from '../../../../foundation/theme';

export function InformationCentre({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <Illustration source={ImageCtaDashboard} width={320} height={100} />
      <Text role="heading" style={styles.title}>
        Pusat Informasi Financing
      </Text>
      <Text style={styles.text}>
        Dapatkan informasi lengkap seputar financing meliputi{' '}
        <Text style={styles.bold}>panduan dan berita terkini</Text> hanya disini!
      </Text>
      <ButtonMain title="Selengkapnya" onPress={onPress} />
    </View>
  );
}

/**
 * The bold words are a Text nested in the sentence, so they inherit its size, line height and
 * alignment, and `bold` has to swap only the font family.
 */
const useStyles = makeStyles((_, text) => ({
  block: { gap: 8, paddingHorizontal: 16 },
  title: { ...text.bold14, textAlign: 'center' },
  text: { ...text.regular12, marginBottom: 8, lineHeight: 18, textAlign: 'center' },
  bold: { fontFamily: openSans.bold },
}));
