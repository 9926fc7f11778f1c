import { Text, View } from 'react-native';
import { IconJasa } from '../../foundation/icons';
import { infoServiceOrders } from '../../foundation/outsideLinks';
import { makeStyles, openSans, row } from '../../foundation/theme';

export function BadgeJasa() {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <IconJasa />
      <Text style={styles.text}>
        Transaksi jasa sekarang tidak memerlukan pengiriman lagi. Cek info selengkapnya{' '}
        <Text role="link" style={styles.link} onPress={infoServiceOrders}>
          di sini.
        </Text>
      </Text>
    </View>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  box: {
    ...card,
    ...row,
    gap: 12,
    padding: 12,
    borderColor: '#9DB5FF',
    backgroundColor: c.containerInfo,
  },
  text: { ...text.regular12, flex: 1, lineHeight: 18 },
  link: { fontFamily: openSans.bold, color: c.secondary },
}));
