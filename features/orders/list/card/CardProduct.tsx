/*
 * Lays out the product part of an order card: the picture on the left, the texts and two amounts
 * on the right. It keeps no state and works from the order alone, with a fallback for product
 * details that are missing. The amounts share one small component, so both are formatted alike.
 */
import { Text, View } from 'react-native';
import { SafeImage } from '../../../../components/base/SafeImage';
import { useStyles as useOrderStyles } from '../../../../components/orders/styles';
import { setCurrency } from '../../../../foundation/money';
import { makeStyles } from '../../../../foundation/theme';
import type { TransactionOrder } from '../../../../services/types/order';

/** The order's first product and how many more there are, what all cost and bring. */
export function CardProduct({ order }: { order: TransactionOrder }) {
  // The term and the duration go through Boolean before the && in the markup: a bare 0 would
  // become a child itself, and React Native fails on a number outside a Text.
  const { payment_term, pre_order_duration, price_total_buyer, seller_trx_fee } = order;
  // Without product details every one of these is undefined. The row still renders, with blanks
  // for quantity and unit, and the line about further products is left out.
  const { image, name, quantity, unit, price_per_item, more_product } = order.product_detail ?? {};
  const styles = useStyles();
  const looks = useOrderStyles();
  // The income falls back to the buyer's total only when seller_gain is null or undefined, so a
  // gain of 0 stays 0. With a total of 100000 and a gain of 95000 the amounts are 100000 and
  // 95000; without seller_trx_fee both are 100000.
  return (
    <View style={styles.row}>
      <SafeImage source={{ uri: image }} style={styles.picture} resizeMode="contain" />
      <View style={styles.texts}>
        {Boolean(payment_term) && (
          <View style={[looks.containerBadgetempo, styles.badge]}>
            <Text style={looks.badgeTempo}>{`Harga Tempo ${payment_term} Hari`}</Text>
          </View>
        )}
        {Boolean(pre_order_duration) && (
          <Text style={styles.preOrder}>{`Preorder ${pre_order_duration} Hari`}</Text>
        )}
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.fact}>
          {`${quantity ?? ''} ${unit ?? ''} x Rp${setCurrency(price_per_item) || 0}`}
        </Text>
        {more_product !== undefined && more_product > 0 && (
          <Text style={styles.fact}>{`+${more_product} barang lainnya`}</Text>
        )}
        <View style={styles.totals}>
          <Amount title="Total Nilai Pesanan" value={price_total_buyer} />
          <Amount
            title="Total Pendapatan"
            value={seller_trx_fee?.seller_gain ?? price_total_buyer}
          />
        </View>
      </View>
    </View>
  );
}

function Amount({ title, value }: { title: string; value: number | undefined }) {
  const styles = useStyles();
  return (
    <View style={styles.total}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.value}>{`Rp${setCurrency(value) || 0}`}</Text>
    </View>
  );
}

const useStyles = makeStyles((_, text) => ({
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 52, height: 52, borderRadius: 8 },
  texts: { flex: 1 },
  badge: { alignSelf: 'flex-start' },
  preOrder: { ...text.regular12, color: '#686E76' },
  name: text.semiBold12,
  fact: text.regular12,
  totals: { paddingTop: 3 },
  total: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  title: { ...text.regular12, flexShrink: 1 },
  value: text.bold12,
}));
