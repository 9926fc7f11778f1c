import {
  useAddPickupShipmentAddress,
  useUpdatePickupShipmentAddress,
} from '../../../components/shipping/requests';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { useChange } from '../../../core/state/useChange';
import { showSnackbar } from '../../../foundation/notices';
import { wait } from '../../../foundation/wait';
import type { PickupAddress, PickupAddressBody } from '../../../services/types/shipping';
import { getPickupShipment } from '../actions';
import { lookForPlace, WHERE } from '../lookUps';

/** A place with the record that it belongs to. */
export type HeldPlace = PickupAddress & { pickup_id?: string };

/** The dialog has left before the list changes. */
export const AFTER_DIALOG = 350;

/** Changes the given place, or adds one. */
export function useSavePlace(place: HeldPlace | undefined, onSaved: () => void) {
  const dispatch = useAppDispatch();
  const { _id: pickupId, address: known = [] } = useAppSelector(
    (state) => state.shipment.pickup.data,
  );
  const { addPickupShipmentAddressSend } = useAddPickupShipmentAddress();
  const { updatePickupShipmentAddressSend } = useUpdatePickupShipmentAddress();
  const { isBusy, change } = useChange();

  async function save(body: PickupAddressBody) {
    const action = { text: 'Tutup' };
    const name = 'Alamat Ambil di Tempat';
    const done = place ? 'diubah' : 'ditambah';
    const outcome = await change({
      about: `place ${place?._id ?? ''} ${JSON.stringify(body)}`,
      name,
      done,
      where: WHERE,
      send: () =>
        place
          ? updatePickupShipmentAddressSend(place.pickup_id, place._id, body)
          : addPickupShipmentAddressSend(pickupId, body),
      before: () => known.map(({ _id }) => _id),
      lookUp: (before) =>
        lookForPlace(
          ({ _id, name: stored, detail }) =>
            (place ? _id === place._id : !before.includes(_id)) &&
            stored === body.name &&
            detail === body.detail,
        ),
    });
    if (outcome.end === 'outdated') return;
    if (!outcome.ok) {
      if (!outcome.isAway) showSnackbar({ text: outcome.message, action });
      if (outcome.isUnsure) void dispatch(getPickupShipment());
      return;
    }
    onSaved();
    await wait(AFTER_DIALOG);
    if (!outcome.isAway) showSnackbar({ text: `${name} berhasil ${done}`, action });
    void dispatch(getPickupShipment());
  }

  return { save, isSaving: isBusy };
}
