/*
 * Warns that the stock of numbers has run out and offers a link to the form that adds some. It
 * shows nothing unless the flag in the store is set, which arrives together with the counts and
 * can be cleared without them.
 */
import { StyleSheet, View } from 'react-native';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useAppSelector } from '../../../core/state/appState';
import { IconCloseCircleRed } from '../../../foundation/icons';
import { edged } from '../../../foundation/theme';
import { colors, VornaText } from '../../../kit';
import type { TaxInvoice } from '../screen/useTaxInvoice';

/** Without numbers no tax invoice is issued. */
export function OutOfStock({ action }: TaxInvoice) {
  const isOut = useAppSelector(({ tax }) => tax.status.isOutOfStock);
  if (!isOut) return null;
  // The log isn't awaited, so the form opens at once, whatever becomes of the report.
  const add = () => {
    void analyticsLog('tambah_nsfp_stock_habis_alert');
    action.toggleModalAdd();
  };
  return (
    <View role="alert" style={styles.box}>
      <IconCloseCircleRed width={20} height={20} />
      <VornaText variant="BodySmallBold" style={styles.text}>
        {'NSFP Habis. Silakan '}
        <VornaText role="link" variant="BodySmallBold" style={styles.link} onPress={add}>
          Tambah NSFP
        </VornaText>
      </VornaText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...edged(colors.error500, colors.error50),
    gap: 8,
    marginHorizontal: 16,
    marginVertical: 12,
    borderWidth: 0,
    borderRadius: 4,
  },
  text: { flex: 1 },
  link: { color: colors.primary500, textDecorationLine: 'underline' },
});
