import { Image, Text, View } from 'react-native';
import { useNav } from '../../../core/navigation/navigation';
import { ImageMyLoanEmpty } from '../../../foundation/images';
import { makeStyles } from '../../../foundation/theme';

/** In place of the seller's loans while there are none. */
export function NoLoans() {
  const styles = useStyles();
  const nav = useNav();
  return (
    <View style={styles.block}>
      <Image source={ImageMyLoanEmpty} style={styles.picture} resizeMode="contain" />
      <Text style={styles.title}>Belum ada pinjaman yang diajukan</Text>
      <Text style={styles.text}>
        {'Klik di sini untuk mengetahui '}
        <Text role="link" style={styles.link} onPress={() => nav.navigate('loan-available')}>
          Pinjaman Tersedia
        </Text>
        {' yang memenuhi syarat bagi Anda.'}
      </Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  block: { alignItems: 'center', gap: 8, padding: 16 },
  picture: { width: 120, height: 120 },
  title: { ...text.bold14, textAlign: 'center' },
  text: { ...text.regular12, lineHeight: 18, textAlign: 'center' },
  link: { color: c.secondaryLight },
}));
