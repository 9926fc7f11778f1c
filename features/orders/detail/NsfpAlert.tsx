/*
 * Warns in the order detail that the NSFP stock is used up and links to the page where more can be
 * added. It takes no props: the tax state alone decides, together with the `EFAKTUR` feature flag,
 * and otherwise nothing is rendered.
 */
import { Text, View } from 'react-native';
import { TextLink } from '../../../components/base/TextLink';
import { useStyles } from '../../../components/orders/styles';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { useNav } from '../../../core/navigation/navigation';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useAppSelector } from '../../../core/state/appState';
import { IconCloseCircleRed } from '../../../foundation/icons';

/** The seller's numbers for tax invoices have run out. */
export function NsfpAlert() {
  const nav = useNav();
  const styles = useStyles();
  // Compared with `true` itself, so a value that is still undefined counts as not active and shows
  // no alert.
  const isOut = useAppSelector(
    ({ tax }) => tax.status.isOutOfStock && tax.sertel.data.is_active === true,
  );
  const open = () => {
    analyticsLog('tambah_nsfp_stock_habis_alert_detail_transaksi');
    nav.navigate('tax-invoice');
  };
  // Comes after the hooks, which have to run in the same order on every render.
  if (!isOut || !FEATURE_FLAG.EFAKTUR) return null;
  return (
    <View style={styles.emptyNsfpWrapper}>
      <View style={styles.emptyNsfpContainer}>
        <IconCloseCircleRed />
        <Text style={styles.nsfpText}>
          {'NSFP Habis. Silakan '}
          <TextLink style={styles.nsfpLink} onPress={open}>
            Tambah NSFP
          </TextLink>
        </Text>
      </View>
    </View>
  );
}
