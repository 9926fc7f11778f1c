import {
  useAddPickupShipmentAddress,
  useUpdatePickupShipmentAddress,
} from '../../../components/shipping/requests';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { isServerSilent, setErrorMessage } from '../../../foundation/errors';
import { showSnackbar } from '../../../foundation/notices';
import { wait } from '../../../foundation/wait';
import type { PickupAddress, PickupAddressBody } from '../../../services/types/shipping';
import { getPickupShipment } from '../actions';

/** A place with the record that it belongs to. */
export type HeldPlace = PickupAddress & { pickup_id?: string };

/** The dialog has left before the list changes. */
export const AFTER_DIALOG = 350;

/** Changes the given place, or adds one. */
export function useSavePlace(place: HeldPlace | undefined, onSaved: () => void) {
  const dispatch = useAppDispatch();
  const pickupId = useAppSelector((state) => state.shipment.pickup.data._id);
  const { addPickupShipmentAddress, addPickupShipmentAddressService } =
    useAddPickupShipmentAddress();
  const { updatePickupShipmentAddress, updatePickupShipmentAddressService } =
    useUpdatePickupShipmentAddress();

  async function save(body: PickupAddressBody) {
    const action = { text: 'Tutup' };
    try {
      await (place
        ? updatePickupShipmentAddressService(place.pickup_id, place._id, body)
        : addPickupShipmentAddressService(pickupId, body));
    } catch (error) {
      showSnackbar({ text: setErrorMessage(error), action });
      // It may be saved all the same: the list tells before the seller adds it once more.
      if (isServerSilent(error)) void dispatch(getPickupShipment());
      return;
    }
    onSaved();
    await wait(AFTER_DIALOG);
    showSnackbar({
      text: `Alamat Ambil di Tempat berhasil ${place ? 'diubah' : 'ditambah'}`,
      action,
    });
    void dispatch(getPickupShipment());
  }

  return {
    save,
    isSaving: addPickupShipmentAddress.isLoading || updatePickupShipmentAddress.isLoading,
  };
}
