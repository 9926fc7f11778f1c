/*
 * Draws one order as a card: its status, the buyer's line, the first product and a count of the
 * others. Pressing the card opens the order through `onPressDetail`. Only an order whose status is
 * IN_BALANCE gets a footer with the button, which calls `onPressButton` instead.
 */
import { Text, View } from 'react-native';
import { Press } from '../../components/base/Press';
import { SafeImage } from '../../components/base/SafeImage';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { setCurrency } from '../../foundation/money';
import { lineAbove, makeStyles, row } from '../../foundation/theme';
import type { FundDisbursementOrder } from '../../services/types/income';
import { IN_BALANCE } from './useFundDisbursement';

type RenderItemProps = {
  data: FundDisbursementOrder;
  /** "Cairkan Saldo". */
  onPressButton: () => void;
  /**
   * Gets the whole order back, so the list can pass the same function to all its cards.
   */
  onPressDetail: (order: FundDisbursementOrder) => void;
};

/** An order and where its money is. */
export function RenderItem({ data, onPressButton, onPressDetail }: RenderItemProps) {
  // The status may be missing, hence `status?.` throughout. `Boolean()` around its name matters:
  // an empty string left bare inside a View would be rendered as text outside a Text, which React
  // Native doesn't allow.
  const { order_shipment_status: status, payment_type, order_details } = data;
  const styles = useStyles();
  // Only the first product is drawn. With three products `others` has two and the card says '+2
  // barang lainnya'; with one that line is left out. A missing list becomes an empty one, so the
  // card shows neither product nor count.
  const [product, ...others] = order_details ?? [];
  // Shared by the card's body and by the free space beside the button, so both lead to the same
  // place.
  const open = () => onPressDetail(data);
  // `filter(Boolean)` drops a missing name before joining, so the line is then just the kind of
  // purchase, without a stray bullet. Any payment type but 'postpaid' reads as a direct purchase.
  // The footer lies outside the first Press, so the button doesn't open the order as well. The
  // Press beside it is hidden from screen readers and from the tab order, as it only repeats what
  // the card's body already offers.
  return (
    <View style={styles.card}>
      <Press style={styles.order} onPress={open}>
        {Boolean(status?.name) && <Text style={styles.status}>{status?.name}</Text>}
        <View>
          <Text style={styles.name}>
            {[data.name, payment_type === 'postpaid' ? 'Pembelian Tempo' : 'Pembelian Langsung']
              .filter(Boolean)
              .join(' • ')}
          </Text>
          <Text style={styles.text}>{data.sales_order_number_vso}</Text>
        </View>
        {product && (
          <>
            <View style={styles.line} />
            <View style={styles.product}>
              <SafeImage
                source={{ uri: product.image }}
                resizeMode="contain"
                style={styles.picture}
              />
              <View style={styles.texts}>
                <Text style={styles.goods} numberOfLines={2}>
                  {product.name}
                </Text>
                <Text style={styles.text}>
                  {`${product.quantity ?? 0} ${product.unit ?? ''} x ${setCurrency(product.price_per_item ?? 0)}`}
                </Text>
              </View>
            </View>
          </>
        )}
        {others.length > 0 && <Text style={styles.text}>{`+${others.length} barang lainnya`}</Text>}
      </Press>
      {status?.id === IN_BALANCE && (
        <View style={styles.footer}>
          {/* What is free beside the button belongs to the card. */}
          <Press style={styles.beside} onPress={open} aria-hidden tabIndex={-1} />
          <ButtonMain
            title="Cairkan Saldo"
            onPress={onPressButton}
            customStylesTouchable={styles.button}
          />
        </View>
      )}
    </View>
  );
}

/**
 * `overflow: 'hidden'` on `status` clips its background to the rounded corners, which iOS doesn't
 * do for a Text by itself. In the footer, `beside` grows while `button` is kept from growing, so
 * the button is as wide as its title and the rest of the row opens the order.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card },
  order: { gap: 12, padding: 16 },
  status: {
    ...text.semiBold12,
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
    color: c.success,
    backgroundColor: c.successAccent,
  },
  name: text.bold14,
  text: { ...text.regular12, color: c.textAshen },
  line: { height: 1, backgroundColor: c.border },
  product: { flexDirection: 'row', gap: 12 },
  picture: { width: 40, height: 40, borderRadius: 4 },
  texts: { flex: 1, gap: 2 },
  goods: text.semiBold12,
  footer: { ...row, ...lineAbove(c), marginHorizontal: 16, paddingVertical: 12 },
  beside: { flex: 1, alignSelf: 'stretch' },
  button: { flexGrow: 0, flexBasis: 'auto' },
}));
