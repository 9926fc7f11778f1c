/*
 * Shows a courier company as a card whose header folds a list of its services in and out. Neither
 * the open state nor the choice is kept here: the parent passes `show` and `value`, and gets the
 * presses back through `onCollapsiblePress` and `onCourierSelect`. Selecting a service doesn't
 * fold the card by itself. Each service row gets its `active` flag from `isSameService`, which
 * compares it with the chosen one.
 */
import { Text, View } from 'react-native';
import { IconChevronDown, IconChevronUp } from '../../foundation/icons';
import { lineAbove, makeStyles, outlined, row } from '../../foundation/theme';
import type { ShipsubsCourier, ShipsubsService } from '../../services/types/courierOffers';
import { Collapse } from '../accordion/Collapse';
import { Press } from '../base/Press';
import { CourierLogo } from './CourierLogo';
import { CourierPrice } from './CourierPrice';
import { JoinPostal } from './JoinPostal';
import { PriceGap } from './PriceGap';
import { Radio } from './Radio';
import { isSameService } from './choice';

type DropdownShipsubsProps = {
  /**
   * One record feeds both parts: its name, logo and lowest price go to the header, its `services`
   * to the list. Without `services` the unfolded part has no rows.
   */
  data: ShipsubsCourier;
  /** Whether the services show. */
  show: boolean;
  /** The chosen service; an empty record when none is. */
  value: ShipsubsService;
  isTempo: boolean;
  onCollapsiblePress: () => void;
  onCourierSelect?: (service: ShipsubsService) => void;
};

/** A courier company; unfolded it lists its services. */
export function DropdownShipsubs(props: DropdownShipsubsProps) {
  const { data, show, value, isTempo, onCollapsiblePress, onCourierSelect } = props;
  const styles = useStyles();
  // The list's outer `Press` has the same handler as the header, so a press on the space around
  // the rows folds the card. Its role of 'none' and `tabIndex` of -1 keep it from being offered as
  // one more control. A service without a code takes its index as key.
  return (
    <View style={styles.card}>
      <Press style={styles.header} onPress={onCollapsiblePress} aria-expanded={show}>
        <Company {...data} />
        {show ? <IconChevronUp /> : <IconChevronDown />}
      </Press>
      <Collapse isOpen={show}>
        <Press style={styles.services} onPress={onCollapsiblePress} role="none" tabIndex={-1}>
          {data.courier_code === 'pos' && <JoinPostal />}
          {data.services?.map((service, index) => (
            <ListServiceShipsubs
              key={service.courier_service_code ?? index}
              data={service}
              active={isSameService(service, value)}
              isTempo={isTempo}
              onPress={() => onCourierSelect?.(service)}
            />
          ))}
        </Press>
      </Collapse>
    </View>
  );
}

/**
 * Header content for one company. The 'other' entry is shown by name alone, without logo or
 * starting price.
 */
function Company(courier: ShipsubsCourier) {
  const styles = useStyles();
  if (courier.courier_code === 'other') {
    return <Text style={styles.company}>{courier.courier_name}</Text>;
  }
  // The wrapper around the price has `flex: 1`, so it fills the rest of the header even when
  // `CourierPrice` renders nothing for a missing price, and the chevron stays at the far end.
  return (
    <>
      <CourierLogo {...courier} />
      <View style={styles.price}>
        <CourierPrice
          label="Mulai dari "
          price={courier.lowest_price}
          before={courier.lowest_price_before_discount}
        />
      </View>
    </>
  );
}

type ListServiceShipsubsProps = {
  data: ShipsubsService;
  active: boolean;
  /** The seller pays the price: there is no gain and no loss. */
  isTempo: boolean;
  onPress: () => void;
};

/** One service of a courier, with what the seller gains or loses by its price. */
function ListServiceShipsubs({ data, active, isTempo, onPress }: ListServiceShipsubsProps) {
  const styles = useStyles();
  // The 'self' service has neither duration, price nor gap in its row, just the radio mark and the
  // name. The gap is also dropped for `isTempo`, though the price then stays.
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
 * The key `row` is the service's outlined box, whereas `...row` spreads the theme's import of that
 * name. In `services`, `paddingTop` takes precedence over the general padding.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, overflow: 'hidden' },
  header: { ...row, gap: 8, minHeight: 44, padding: 12 },
  company: { ...text.regular14, flex: 1, padding: 8 },
  price: { flex: 1 },
  services: { ...lineAbove(c), gap: 8, padding: 12, paddingTop: 4, backgroundColor: c.card },
  row: { ...outlined(c), overflow: 'hidden', borderRadius: 4 },
  active: { borderColor: c.secondary },
  content: { ...row, gap: 12, padding: 16, backgroundColor: c.container },
  activeContent: { backgroundColor: c.containerMilky },
  texts: { flex: 1 },
  name: text.bold14,
  duration: text.regular12,
}));
