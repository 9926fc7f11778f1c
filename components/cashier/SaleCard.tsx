/*
 * Sums up one sale for a list: number and status on top, one product in the middle, then the
 * total, the payment method and a button. It reads everything from the order it is given and keeps
 * no state; a press on the button goes to the parent through `onDetail`.
 */
import { Text, View } from 'react-native';
import { formatDate } from '../../foundation/dates';
import { rupiah } from '../../foundation/money';
import { makeStyles, row } from '../../foundation/theme';
import type { OfflineOrder } from '../../services/types/offline';
import { ButtonMainLine } from '../buttons/ButtonMainLine';
import { ProductLine } from '../cards/ProductLine';
import { SaleMethod, SaleStatus } from './SaleChips';

type SaleCardProps = { sale: OfflineOrder; onDetail: () => void };

/** A sale over the counter as lists show it. */
export function SaleCard({ sale, onDetail }: SaleCardProps) {
  // An order may come without its product; the empty record lets the reads below give undefined
  // instead of throwing.
  const product = sale.product ?? {};
  const styles = useStyles();
  // With 0 as the default, the comparison below is a plain true or false, so the line about
  // further products is left out for both a missing count and 0.
  const more = product.more_product ?? 0;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={[styles.bold, styles.start]}>{sale.order_number}</Text>
        <SaleStatus status={sale.status_id} />
      </View>
      <Text style={styles.small}>{formatDate(sale.order_date, 'DD MMMM YYYY, HH:mm')}</Text>
      <View style={styles.line} />
      <ProductLine picture={product.assets}>
        <Text style={styles.bold} numberOfLines={2}>
          {product.name}
        </Text>
        <Text style={styles.text}>
          {`${product.quantity ?? ''}x ${rupiah(product.price_sub_total)}`}
        </Text>
        {more > 0 && <Text style={styles.small}>{`+ ${more} barang lainnya`}</Text>}
      </ProductLine>
      <View style={styles.line} />
      <View style={styles.row}>
        <View style={styles.start}>
          <Text style={styles.small}>Total Transaksi </Text>
          <Text style={styles.bold}>{rupiah(sale.price_total)}</Text>
        </View>
        <SaleMethod method={sale.payment_method} />
        <ButtonMainLine title="Lihat Detail" onPress={onDetail} />
      </View>
    </View>
  );
}

/**
 * `start` grows from the width of its content. With `flex: 1` its basis would be zero, the row
 * would count it as taking no room, and the wrapping would come too late.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, padding: 16 },
  // On a narrow phone the button goes below, and stays at the right.
  row: { ...row, flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8 },
  start: { flexGrow: 1, flexShrink: 1 },
  line: { height: 1, marginVertical: 12, backgroundColor: c.border },
  bold: text.bold14,
  text: text.regular12,
  small: { ...text.regular12, color: c.textInactive },
}));
