/*
 * Draws products the way order documents show them: picture, name, measure and total price.
 * ProductLines does a whole list under its heading, while ProductLine and measureOf are exported
 * for screens that place single products themselves. The measure is passed in as finished text, so
 * a caller with other fields can word its own.
 */
import { Text, View } from 'react-native';
import { SafeImage } from '../../../components/base/SafeImage';
import { SectionTitle } from '../../../components/orders/SectionTitle';
import { rupiah } from '../../../foundation/money';
import { makeStyles } from '../../../foundation/theme';
import type { OrderProduct } from '../../../services/types/order';

/** "Detail Produk", as documents have it. */
export function ProductLines({ products = [] }: { products?: readonly OrderProduct[] }) {
  return (
    <>
      <SectionTitle>Detail Produk</SectionTitle>
      {products.map((product, index) => (
        <ProductLine key={index} {...product} measure={measureOf(product)} />
      ))}
    </>
  );
}

export function measureOf({ quantity, unit, weight, weight_unit }: OrderProduct) {
  // Joined without spaces: 2, pcs, 1 and kg give "2pcs(1kg)". join turns null and undefined into
  // nothing, so an empty product gives "()".
  return [quantity, unit, '(', weight, weight_unit, ')'].join('');
}

type ProductLineProps = Pick<OrderProduct, 'image' | 'name' | 'price_total'> & {
  /** How much of it. */
  measure: string;
};

/**
 * The total price is taken as it comes, not worked out from the quantity.
 */
export function ProductLine({ image, name, price_total, measure }: ProductLineProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <SafeImage source={{ uri: image }} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.measure}>{measure}</Text>
        <Text style={styles.total}>{rupiah(price_total)}</Text>
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 75, height: 75, borderRadius: 8, backgroundColor: c.containerInactive },
  texts: { flex: 1, gap: 4 },
  name: { ...text.semiBold12, lineHeight: 18 },
  measure: { ...text.regular12, lineHeight: 18, color: c.textAshen },
  total: text.bold14,
}));
