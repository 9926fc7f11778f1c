import { Text, View } from 'react-native';
import { SafeImage } from '../../../../components/base/SafeImage';
import { useStyles as useOrderStyles } from '../../../../components/orders/styles';
import { ImageDefault } from '../../../../foundation/images';
import { setCurrency } from '../../../../foundation/money';
import { makeStyles } from '../../../../foundation/theme';
import type { TransactionOrder } from '../../../../services/types/order';
import { CardTotals } from './CardTotals';

/** The order's first product and how many more there are, and what all cost. */
export function CardProduct({ order }: { order: TransactionOrder }) {
  const { payment_term, pre_order_duration } = order;
  const { image, name, quantity, unit, price_per_item, more_product } = order.product_detail ?? {};
  const styles = useStyles();
  const looks = useOrderStyles();
  return (
    <View style={styles.row}>
      <SafeImage
        source={image ? { uri: image } : ImageDefault}
        style={styles.picture}
        resizeMode="contain"
      />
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
        <CardTotals order={order} />
      </View>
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
}));
