import { lookFor } from '../../core/state/makeSure';
import { ask } from '../../core/state/send';
import { SHIPPING } from '../../services/shipping';
import type { PickupAddress } from '../../services/types/shipping';

/** Where the seller sees for himself what the store has. */
export const WHERE = 'Periksa halaman "Pengiriman"';

/** The places where buyers fetch their goods, as they are now. */
export const loadPlaces = () =>
  lookFor(
    ask(SHIPPING.getPickupShipment),
    (pickup): readonly PickupAddress[] => pickup?.address ?? [],
  );
