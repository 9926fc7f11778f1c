import { Image, Text, View } from 'react-native';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { ImageCtaDashboard } from '../../../../foundation/images';
import { makeStyles, openSans } from '../../../../foundation/theme';

export function InformationCentre({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <Image source={ImageCtaDashboard} style={styles.picture} />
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

const useStyles = makeStyles((_, text) => ({
  block: { gap: 8, paddingHorizontal: 16 },
  picture: { alignSelf: 'center', width: 320, height: 100 },
  title: { ...text.bold14, textAlign: 'center' },
  text: { ...text.regular12, marginBottom: 8, lineHeight: 18, textAlign: 'center' },
  bold: { fontFamily: openSans.bold },
}));
