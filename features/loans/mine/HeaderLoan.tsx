import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageBgLoan } from '../../../foundation/images';
import { makeStyles } from '../../../foundation/theme';
import { ButtonLoanAvailable } from './ButtonLoanAvailable';

/** The welcome over the seller's loans, with the way to the orders that can be financed. */
export function HeaderLoan({ refreshing }: { refreshing: boolean }) {
  const styles = useStyles();
  return (
    <View>
      <Image source={ImageBgLoan} resizeMode="cover" style={styles.picture} />
      <View style={styles.band}>
        <Text role="heading" style={styles.title}>
          Selamat Datang di Pinjaman Vorna
        </Text>
        <ButtonLoanAvailable refreshing={refreshing} />
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  band: {
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundImage: `linear-gradient(90deg, ${c.containerMilky}E6, ${c.container}99)`,
  },
  title: text.bold14,
}));
