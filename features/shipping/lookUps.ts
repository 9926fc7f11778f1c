import { lookFor } from '../../core/state/makeSure';
import type { Outcome } from '../../core/state/outcome';
import { ask } from '../../core/state/send';
import { SHIPPING } from '../../services/shipping';
import type {
  Courier,
  PickupAddress,
  SelfShipmentSettings,
  ShipmentUpdate,
} from '../../services/types/shipping';

/** Where the seller sees for himself what the store has. */
export const WHERE = 'Periksa halaman "Pengiriman"';

/** Looks for a change among the places where buyers fetch their goods. */
export const lookForPlace = (isChanged: (place: PickupAddress) => boolean) =>
  lookFor(ask(SHIPPING.getPickupShipment), (pickup) => pickup?.address?.some(isChanged));

/** Whether buyers can fetch their goods, or can't, as it was switched. */
export const lookForPickup = (isActive: boolean) =>
  lookFor(ask(SHIPPING.getPickupShipment), (pickup) => pickup?.is_active === isActive);

/** Whether the store has these couriers, and these settings of its own. */
export async function lookForSettings(
  { shipments }: ShipmentUpdate,
  own: SelfShipmentSettings,
): Promise<Outcome> {
  const couriers = await lookFor(ask(SHIPPING.getShipment), (stored = []) =>
    shipments.every((sent) =>
      isOffered(
        sent,
        stored.find(({ courier_code }) => courier_code === sent.courier_code),
      ),
    ),
  );
  if (!couriers.ok) return couriers;
  return lookFor(ask(SHIPPING.getSelfShipment), (stored = {}) => isOwn(own, stored));
}

function isOffered(sent: ShipmentUpdate['shipments'][number], stored: Courier = {}) {
  const services = stored.services?.filter(({ is_active }) => is_active) ?? [];
  return (
    stored.is_active === sent.is_active &&
    services.length === sent.services.length &&
    services.every(({ courier_service_code = '' }) => sent.services.includes(courier_service_code))
  );
}

/** The rest of a courier that is off says nothing. */
const isOwn = (sent: SelfShipmentSettings, stored: SelfShipmentSettings) =>
  sent.is_active
    ? Object.entries(sent).every(([name, value]) => stored[name as keyof typeof sent] === value)
    : !stored.is_active;
