/*
 * Lists the products of an order, each as a picture beside badges, name, quantity with unit price,
 * note and total. The payment term belongs to the order, so it is handed down to each product for
 * the badge of the tempo price. Nothing is calculated here: the totals are shown as the order
 * carries them.
 */
import { Text, View } from 'react-native';
import { SafeImage } from '../../../../components/base/SafeImage';
import { SectionTitle } from '../../../../components/orders/SectionTitle';
import { useStyles as useOrderStyles } from '../../../../components/orders/styles';
import { rupiah } from '../../../../foundation/money';
import { makeStyles } from '../../../../foundation/theme';
import type { OrderProduct } from '../../../../services/types/order';
import type { OrderViewProps } from '../useOrderDetail';

/** "Ringkasan Pesanan". */
export function ProductsSection({ order }: OrderViewProps) {
  // An order without products shows just the title, since the default turns undefined into an
  // empty list.
  const { products = [], payment_term } = order;
  return (
    <>
      <SectionTitle>Ringkasan Pesanan</SectionTitle>
      {products.map((product, index) => (
        <Product key={index} product={product} term={payment_term} />
      ))}
    </>
  );
}

/**
 * The term may be missing or null; the badge then leaves the place of the number empty.
 */
type ProductProps = { product: OrderProduct; term?: number | string | null };

function Product({ product, term }: ProductProps) {
  const look = useOrderStyles();
  const styles = useStyles();
  const { image, type, notes, pre_order_duration, quantity, price_per_item } = product;
  // Boolean() keeps a preorder duration of 0 from being drawn as a bare number, and hides the
  // line. A quantity of 3 gives "3 X" and the formatted unit price, and a missing quantity counts
  // as 0. The line total is read from price_total, so it does not follow from the two figures
  // above it.
  return (
    <View style={styles.row}>
      <SafeImage source={{ uri: image }} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.badges}>
          <View style={look.productTypeBadge}>
            <Text style={styles.type}>{type === GOODS ? 'Barang' : 'Jasa'}</Text>
          </View>
          {product.use_tempo_price && (
            <View style={look.containerBadgetempo}>
              <Text style={look.badgeTempo}>{`Harga Tempo ${term ?? ''} Hari`}</Text>
            </View>
          )}
        </View>
        {Boolean(pre_order_duration) && (
          <Text style={styles.fact}>{`Preorder ${pre_order_duration} Hari`}</Text>
        )}
        <Text style={styles.name}>{product.name}</Text>
        <Text style={styles.fact}>{`${quantity ?? 0} X ${rupiah(price_per_item)}`}</Text>
        {Boolean(notes) && <Text style={[styles.fact, styles.notes]}>{`"${notes}"`}</Text>}
        <Text style={styles.total}>{rupiah(product.price_total)}</Text>
      </View>
    </View>
  );
}

/**
 * Any other type, a missing one included, is labelled 'Jasa'. The constant may stand below the
 * component because it is read during rendering, after the module has loaded.
 */
const GOODS = 1;

/**
 * flex: 1 on the texts gives them the width left by the fixed 75 by 75 picture, so long names wrap
 * instead of running off the screen.
 */
const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 75, height: 75, borderRadius: 8, backgroundColor: c.containerInactive },
  texts: { flex: 1, gap: 4 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  type: text.semiBold10,
  name: { ...text.semiBold12, lineHeight: 18 },
  fact: { ...text.regular12, lineHeight: 18, color: c.textAshen },
  notes: { fontStyle: 'italic' },
  total: { ...text.bold14, textAlign: 'right' },
}));
