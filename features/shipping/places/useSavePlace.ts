/*
 * Gives a dialog the `save` function for a pickup place, with a flag that tells when a change is
 * under way. A given place goes straight to the update request; without one, `adding` gets the
 * ways to create, update and load, and makes up the sending from them. Success runs in a fixed
 * order: `onSaved`, a pause, the snackbar, then the reload of the pickup record.
 */
import { nanoid } from '@reduxjs/toolkit';
import { useState } from 'react';
import {
  useAddPickupShipmentAddress,
  useUpdatePickupShipmentAddress,
} from '../../../components/shipping/requests';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { adding } from '../../../core/state/listedChange';
import { useChange } from '../../../core/state/useChange';
import { showSnackbar } from '../../../foundation/notices';
import { wait } from '../../../foundation/wait';
import type { PickupAddress, PickupAddressBody } from '../../../services/types/shipping';
import { getPickupShipment } from '../actions';
import { loadPlaces, WHERE } from '../lookUps';

/** A place with the record that it belongs to. */
export type HeldPlace = PickupAddress & { pickup_id?: string };

/** The dialog has left before the list changes. */
export const AFTER_DIALOG = 350;

/** Changes the given place, or adds one. */
export function useSavePlace(place: HeldPlace | undefined, onSaved: () => void) {
  const dispatch = useAppDispatch();
  const pickupId = useAppSelector((state) => state.shipment.pickup.data._id);
  // Made once per mount, so a second try at the same new place has the same `about` as the first.
  const [draft] = useState(nanoid);
  const { addPickupShipmentAddressSend } = useAddPickupShipmentAddress();
  const { updatePickupShipmentAddressSend } = useUpdatePickupShipmentAddress();
  const { isBusy, change } = useChange();

  async function save(body: PickupAddressBody) {
    const action = { text: 'Tutup' };
    const name = 'Alamat Ambil di Tempat';
    const done = place ? 'diubah' : 'ditambah';
    const texts = { about: `place ${place?._id ?? draft}`, name, done, where: WHERE };
    // A given place brings its own `pickup_id`; a new one goes under the record in the state.
    const store = (pickup: string | undefined, id: string | undefined) =>
      updatePickupShipmentAddressSend(pickup, id, body);
    const outcome = place
      ? await change({ ...texts, send: () => store(place.pickup_id, place._id) })
      : await change({
          ...texts,
          ...adding({
            record: body,
            loadAll: loadPlaces,
            create: () => addPickupShipmentAddressSend(pickupId, body),
            update: (id) => store(pickupId, id),
          }),
        });
    // Ends without a snackbar, without `onSaved` and without a reload.
    if (outcome.end === 'outdated') return;
    if (!outcome.ok) {
      if (!outcome.isAway) showSnackbar({ text: outcome.message, action });
      return;
    }
    onSaved();
    await wait(AFTER_DIALOG);
    if (!outcome.isAway) showSnackbar({ text: `${name} berhasil ${done}`, action });
    // Runs even when `isAway` held back the snackbar, so the state still gets the stored place.
    void dispatch(getPickupShipment());
  }

  return { save, isSaving: isBusy };
}
