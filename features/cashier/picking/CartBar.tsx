/*
 * Shows the cart as one pressable line that leads to the 'konfirmasi' route. The number of
 * products, the pieces and the sum are worked out at each render from the one cart that selectCart
 * gives, so they can't disagree.
 */
import { Text } from 'react-native';
import { Press } from '../../../components/base/Press';
import { useNav } from '../../../core/navigation/navigation';
import { useAppSelector } from '../../../core/state/appState';
import { IconArrowRightWhite } from '../../../foundation/icons/controls';
import { IconShoppingBagWhite } from '../../../foundation/icons/orders';
import { rupiah } from '../../../foundation/money';
import { makeStyles } from '../../../foundation/theme';
import { piecesIn, totalOf } from '../cart';
import { selectCart } from '../selectors';

/** What is in the cart, and the way to its confirmation. */
export function CartBar() {
  const nav = useNav();
  const styles = useStyles();
  // Its length counts entries and piecesIn counts pieces: one product taken twice reads "1 Produk
  // (2 item)".
  const cart = useAppSelector(selectCart);
  return (
    <Press style={styles.bar} onPress={() => nav.navigate('konfirmasi')}>
      <IconShoppingBagWhite />
      <Text style={[styles.text, styles.count]}>
        {`${cart.length} Produk (${piecesIn(cart)} item)`}
      </Text>
      <Text style={styles.text}>{rupiah(totalOf(cart))}</Text>
      <IconArrowRightWhite />
    </Press>
  );
}

/**
 * The count takes the spare width, which pushes the sum and the arrow to the right end.
 */
const useStyles = makeStyles((c, text) => ({
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: c.secondary,
  },
  text: { ...text.bold14, color: c.textSecondary },
  count: { flex: 1 },
}));
