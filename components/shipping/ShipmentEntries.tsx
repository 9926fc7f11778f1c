/*
 * Draws the rows of the courier picker in one of two forms, service types or couriers with their
 * price, and offers the seller's own courier when there are none. It holds no selection: the row
 * whose id equals chosen is marked, and a press passes the entry up. A courier's entry goes up
 * with the gain or loss that its row worked out.
 */
import { View } from 'react-native';
import { IllusGeneralEmptyState } from '../../foundation/illustrations';
import { ButtonMain } from '../buttons/ButtonMain';
import { EmptyList } from '../list/EmptyList';
import { BadgePayShipment } from './BadgePayShipment';
import { ListSelectMain } from './ListSelectMain';
import { ListShipmentCourier } from './ListShipmentCourier';
import type { ShipmentEntry } from './useModalShipmentCourier';

type ShipmentEntriesProps = {
  data: readonly ShipmentEntry[];
  /** The id of the chosen one. */
  chosen?: number;
  isServiceType: boolean;
  /**
   * Only undefined hides the budget badge; a cost of 0 is shown. Service types never get the
   * badge.
   */
  shippingCost?: number;
  isTempo?: boolean;
  /** How a service type is written. */
  titleOf: (entry: ShipmentEntry) => { title: string; description?: string; withRadio?: boolean };
  onPress: (entry: ShipmentEntry) => void;
  /**
   * Called only from the button under the empty list. A courier whose code is 'self' is an
   * ordinary row and goes through onPress.
   */
  onSelfKurir?: () => void;
};

/** The service types or couriers to choose from. Without any the seller may bring the goods. */
export function ShipmentEntries(props: ShipmentEntriesProps) {
  // For couriers, onPress gets a copy of the entry with the row's difference laid over it. A
  // price_gap of 3000 adds the description 'Untung' and the status INCOME, replacing fields of the
  // same name; the entry in data stays unchanged. Service types are passed on as they are.
  const { data, chosen, isServiceType, shippingCost, onPress } = props;
  return (
    <>
      {!isServiceType && shippingCost !== undefined && <BadgePayShipment budget={shippingCost} />}
      {data.map((entry) =>
        isServiceType ? (
          <ListSelectMain
            key={entry.id}
            {...props.titleOf(entry)}
            active={entry.id === chosen}
            onPress={() => onPress(entry)}
          />
        ) : (
          <ListShipmentCourier
            key={entry.id}
            title={entry.name}
            logo={entry.logo}
            active={entry.id === chosen}
            budget={shippingCost}
            price={entry.price}
            priceDiff={entry.price_gap}
            isTempo={props.isTempo}
            isSelfKurir={entry.courier_code === 'self'}
            onPress={(difference) => onPress({ ...entry, ...difference })}
          />
        ),
      )}
      {data.length === 0 && (
        <View>
          <EmptyList picture={IllusGeneralEmptyState} title="Tidak ada layanan yang tersedia" />
          <ButtonMain inverse title="Gunakan Kurir Pribadi" onPress={props.onSelfKurir} />
        </View>
      )}
    </>
  );
}
