/*
 * Draws the top block of a product's page: the price, the name and a wrapping line of figures
 * parted by dots. One test, whether the product counts as a service, decides between an order
 * count and the stock with its sales. The star rating drawn here is also exported, so that the
 * review summary shows the average in the same form.
 */
import { Text, View } from 'react-native';
import { IconStar } from '../../../foundation/icons';
import { setCurrency } from '../../../foundation/money';
import { oneDecimal } from '../../../foundation/numbers';
import { lineBelow, makeStyles, outlined, row, tag } from '../../../foundation/theme';
import type { ProductDetail } from '../../../services/types/product';
import { EMPTY_STOCK, stockOf } from './productFacts';

type ProductHeadProps = { product: ProductDetail; rating: number; jasaActive: boolean };

/** Price, name, and how the product sells. */
export function ProductHead({ product, rating, jasaActive }: ProductHeadProps) {
  const styles = useStyles();
  // A product is a service only while the flag is on; with it off, type 2 shows its stock and
  // sales like goods.
  const isService = jasaActive && product.product_type === 2;
  // A product that comes without a count reads "0 Terjual", or "Dipesan 0 kali" for a service.
  const { sold = 0 } = product;
  // This is a finished text, not a number: 5 gives "5 Tersisa" and 0 gives EMPTY_STOCK. The colour
  // below depends on comparing with that same constant, so both must keep using it.
  const stock = stockOf(product);
  return (
    <View style={styles.head}>
      <View style={styles.row}>
        <Text style={styles.price}>Rp{setCurrency(product.price_before_ppn ?? 0)}</Text>
        {isService && <Text style={styles.badge}>Jasa</Text>}
      </View>
      <Text style={styles.name} numberOfLines={2}>
        {product.name}
      </Text>
      <View style={styles.figures}>
        {isService ? (
          <Text style={styles.figure}>Dipesan {sold} kali</Text>
        ) : (
          <>
            <Text style={[styles.figure, stock === EMPTY_STOCK && styles.empty]}>{stock}</Text>
            <Dot />
            <Text style={styles.figure}>{sold} Terjual</Text>
          </>
        )}
        <Dot />
        <Rating average={rating} />
        {!isService && product.pph === 'pph4(2) 4%' && (
          <>
            <Dot />
            <Text style={styles.badge}>PPh4(2) 4%</Text>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * It calls a hook, so it has to be rendered as an element and not called as a plain function
 * inside a condition.
 */
const Dot = () => <Text style={useStyles().figure}>•</Text>;

/** The average of a product's reviews, beside a star. */
export function Rating({ average }: { average: number }) {
  const styles = useStyles();
  return (
    <View style={styles.rating}>
      <IconStar width={14} height={14} />
      <Text style={styles.figure}>{oneDecimal(average)}</Text>
    </View>
  );
}

/**
 * The figures may wrap on narrow screens, while the name is cut after two lines.
 */
const useStyles = makeStyles((c, text) => ({
  head: { ...lineBelow(c), gap: 8, padding: 16 },
  row: { ...row, justifyContent: 'space-between', gap: 12 },
  price: text.bold18,
  name: { ...text.regular14, lineHeight: 21 },
  figures: { ...row, flexWrap: 'wrap', gap: 6 },
  figure: text.regular12,
  empty: { color: c.textError },
  badge: { ...text.semiBold12, ...tag, color: c.success, backgroundColor: c.successAccent },
  rating: {
    ...row,
    ...outlined(c),
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
  },
}));
