/*
 * Draws a courier's service as a radio row with its name, duration, price and price gap. The row
 * is controlled: `active` comes from the parent, and a press only calls `onPress`. Prices go
 * through `CourierPrice`, which strikes out the former price if it differs.
 */
import { Text, View } from 'react-native';
import { makeStyles, row } from '../../foundation/theme';
import type { ShipsubsService } from '../../services/types/courierOffers';
import { Press } from '../base/Press';
import { CourierPrice } from './CourierPrice';
import { PriceGap } from './PriceGap';
import { Radio } from './Radio';

type ListServiceShipsubsProps = {
  data: ShipsubsService;
  active: boolean;
  /** The seller pays the price: there is no gain and no loss. */
  isTempo: boolean;
  onPress: () => void;
};

/** One service of a courier, with what the seller gains or loses by its price. */
export function ListServiceShipsubs({ data, active, isTempo, onPress }: ListServiceShipsubsProps) {
  const styles = useStyles();
  // A 'self' service keeps only its mark and name. For other services `isTempo` removes just the
  // gap below, not the price.
  const isSelf = data.service_type_code === 'self';
  return (
    <Press
      style={[styles.row, active && styles.active]}
      onPress={onPress}
      role="radio"
      aria-checked={active}
    >
      <View style={[styles.content, active && styles.activeContent]}>
        <Radio active={active} />
        <View style={styles.texts}>
          <Text style={styles.name}>{data.service_type_name}</Text>
          {!isSelf && <Text style={styles.duration}>{data.service_type_desc}</Text>}
        </View>
        {!isSelf && <CourierPrice price={data.price} before={data.price_before_discount} />}
      </View>
      {!isSelf && !isTempo && <PriceGap gap={data.price_gap} />}
    </Press>
  );
}

/**
 * `overflow: 'hidden'` clips the content's own background to the rounded corners; without it
 * square corners would cover the border's curve.
 */
const useStyles = makeStyles((c, text) => ({
  row: { overflow: 'hidden', borderWidth: 1, borderRadius: 4, borderColor: c.border },
  active: { borderColor: c.secondary },
  content: { ...row, gap: 12, padding: 16, backgroundColor: c.container },
  activeContent: { backgroundColor: c.containerMilky },
  texts: { flex: 1 },
  name: text.bold14,
  duration: text.regular12,
}));
