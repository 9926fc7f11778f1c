/*
 * Decides whether the settings may be saved and, if not, sets off the sign for it: a flag when
 * nothing is chosen, a scroll to the end for a missing primary place, a snackbar for a pickup
 * without an `_id`.
 */
import { useRef, useState, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';
import { showSnackbar } from '../../../foundation/notices';
import { wait } from '../../../foundation/wait';
import type { PickupShipment } from '../../../services/types/shipping';

const NO_PICKUP =
  'Ambil di Tempat belum dapat diaktifkan. Nonaktifkan untuk menyimpan pengaturan lainnya.';

type Chosen = { hasCourier: boolean; hasPickup: boolean; pickup: PickupShipment };

/** What the seller must choose before the settings can be saved, and how the page shows it. */
export function useSaveChecks() {
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const [lacksPlace, setLacksPlace] = useState(false);
  const [lacksEverything, setLacksEverything] = useState(false);

  async function askForPlace() {
    setLacksPlace(true);
    page.current?.scrollToEnd();
    await wait(250);
    // Falling back after 250 ms lets the next refused save raise the flag anew.
    setLacksPlace(false);
  }

  function canSave({ hasCourier, hasPickup, pickup }: Chosen): boolean {
    if (!hasPickup) {
      if (!hasCourier) setLacksEverything(true);
      return hasCourier;
    }
    // Without an address list this is true, and the missing `_id` stops the save instead. An empty
    // list gives false and asks for a place.
    const hasPrimary = pickup.address?.some(({ is_primary }) => is_primary) ?? true;
    // A store may have no record of its places yet.
    if (!hasPrimary) void askForPlace();
    else if (!pickup._id) showSnackbar({ text: NO_PICKUP, duration: 'long', isError: true });
    return hasPrimary && Boolean(pickup._id);
  }

  return { page, lacksPlace, lacksEverything, setLacksEverything, canSave };
}
