/*
 * Renders one coloured notice: either the price difference counts as the seller's income or it is
 * deducted. The single `type` comparison drives the background, the icon and the sentence, so the
 * three can't disagree.
 */
import { Text, View } from 'react-native';
import { DIFF_STATUS } from '../../foundation/constants/finance';
import { IconMoney, IconWarning } from '../../foundation/icons';
import { makeStyles, row, useColors } from '../../foundation/theme';

/** Where the difference between the courier's price and the buyer's money goes. */
export function BadgeShipmentSubscription({ type }: { type?: string }) {
  const { success, danger } = useColors();
  const styles = useStyles();
  // Only an exact match counts as income. Any other value, `undefined` included, falls to the
  // warning and its deduction text.
  const isIncome = type === DIFF_STATUS.INCOME;
  return (
    <View style={[styles.box, isIncome && styles.income]}>
      {isIncome ? <IconMoney color={success} /> : <IconWarning color={danger} />}
      <Text style={styles.text}>
        {isIncome
          ? 'Keuntungan akan masuk ke pendapatan penjual'
          : 'Selisih ongkir di atas akan dipotong dari Pendapatan Anda'}
      </Text>
    </View>
  );
}

/**
 * `income` overrides just the background, because it follows `box` in the style array.
 */
const useStyles = makeStyles((c, text) => ({
  box: { ...row, gap: 8, padding: 8, borderRadius: 8, backgroundColor: c.errorAccent },
  income: { backgroundColor: c.successAccent },
  text: { ...text.regular12, flex: 1 },
}));
