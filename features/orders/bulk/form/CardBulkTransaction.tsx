/*
 * Draws one order as a checkbox card: number, product and price on the left, a tick on the right.
 * It holds no state; whether it is chosen, disabled or pointed at by the tour comes in as props,
 * and a press only reports back through onPress. When tour properties are passed, the tick is
 * wrapped in the tour's bubble.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { SafeImage } from '../../../../components/base/SafeImage';
import { Text as BadgeText } from '../../../../components/base/Text';
import { Tick } from '../../../../components/base/Tick';
import { TooltipWalkthrough } from '../../../../components/walkthrough/TooltipWalkthrough';
import { setCurrency } from '../../../../foundation/money';
import { makeStyles, row } from '../../../../foundation/theme';
import type { TransactionOrder } from '../../../../services/types/order';
import type { BulkType } from '../texts';
import type { Tour } from './useFormTour';

type CardBulkTransactionProps = {
  data: TransactionOrder;
  type: BulkType;
  selected: boolean;
  /**
   * The form sets this once ten orders are chosen, for cards outside the choice. Chosen cards stay
   * pressable, so that one can be given up for another.
   */
  disabled: boolean;
  onPress: () => void;
  /** Points at the first card's box. */
  tour: ReturnType<Tour['at']> | undefined;
};

/** An order that a bulk action can be for. */
export function CardBulkTransaction(props: CardBulkTransactionProps) {
  const { data, type, selected, disabled, onPress, tour } = props;
  // The card shows sales_order_number, while the form keeps its selection by invoice_number; the
  // two must not be mixed up.
  const { sales_order_number, product_type, price_total_buyer, shipment } = data;
  // An order without product_detail still gets a card, with an empty name and no line for further
  // products.
  const { image, name, more_product } = data.product_detail ?? {};
  const styles = useStyles();
  // Ticked too while the tour's bubble is visible, so that step can show a ticked box before the
  // order is in the selection. aria-checked follows selected alone.
  const tick = <Tick isOn={selected || Boolean(tour?.visible)} />;
  return (
    <Press
      role="checkbox"
      aria-checked={selected}
      aria-label={sales_order_number}
      disabled={disabled}
      style={[styles.card, selected && styles.chosen, disabled && styles.faint]}
      onPress={onPress}
    >
      <View style={styles.order}>
        <Text style={[styles.number, selected && styles.chosenNumber]}>{sales_order_number}</Text>
        <View style={styles.product}>
          <SafeImage source={{ uri: image }} style={styles.picture} />
          <View style={styles.texts}>
            <BadgeText withBadge success>
              {product_type || '-'}
            </BadgeText>
            <Text numberOfLines={2} style={styles.name}>
              {name}
            </Text>
            {Boolean(more_product) && (
              <Text style={styles.more}>{`+${more_product} Produk lainnya`}</Text>
            )}
            <Text style={styles.price}>{`Rp${setCurrency(price_total_buyer) || 0}`}</Text>
          </View>
          {type === 'sent-order' && Boolean(shipment?.image) && (
            <SafeImage
              source={{ uri: shipment?.image }}
              style={styles.courier}
              resizeMode="contain"
            />
          )}
        </View>
      </View>
      <View style={styles.box}>
        {tour ? (
          <TooltipWalkthrough {...tour} placement="bottom">
            {tick}
          </TooltipWalkthrough>
        ) : (
          tick
        )}
      </View>
    </Press>
  );
}

/**
 * order and texts grow to fill the row, which keeps the box at the right edge; flex-start keeps
 * the badge from stretching to the full width.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, flexDirection: 'row' },
  chosen: { borderColor: c.secondary },
  faint: { opacity: 0.5 },
  order: { flex: 1, gap: 8, padding: 12 },
  number: { ...text.regular10, color: c.textInactive },
  chosenNumber: { color: c.secondary },
  product: { ...row, gap: 12 },
  picture: { width: 48, height: 48, borderRadius: 4 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 2 },
  name: text.semiBold12,
  more: text.regular10,
  price: text.bold12,
  courier: { width: 64, height: 48 },
  box: { justifyContent: 'center', padding: 12, borderLeftWidth: 1, borderColor: c.border },
}));
