/*
 * Shows a fixed notice that service orders no longer need shipping, with a link to more about it.
 */
import { Text } from 'react-native';
import { IconJasa } from '../../foundation/icons';
import { infoServiceOrders } from '../../foundation/outsideLinks';
import { makeStyles, openSans } from '../../foundation/theme';
import { TextLink } from '../base/TextLink';
import { NoticeBox } from './NoticeBox';

/**
 * Takes no props and has no condition of its own, so the parent decides when it appears.
 */
export function BadgeJasa() {
  const styles = useStyles();
  return (
    <NoticeBox icon={<IconJasa />} style={styles.box}>
      <Text style={styles.text}>
        Transaksi jasa sekarang tidak memerlukan pengiriman lagi. Cek info selengkapnya{' '}
        <TextLink style={styles.link} onPress={infoServiceOrders}>
          di sini.
        </TextLink>
      </Text>
    </NoticeBox>
  );
}

/**
 * `NoticeBox` applies `box` after its own style, so the tint and the centring here replace its
 * own, while its padding, gap and rounded corners remain.
 */
const useStyles = makeStyles((c, text) => ({
  box: {
    alignItems: 'center',
    borderWidth: 1,
    borderColor: '#9DB5FF',
    backgroundColor: c.containerInfo,
  },
  text: { ...text.regular12, lineHeight: 18 },
  link: { fontFamily: openSans.bold, color: c.secondary },
}));
