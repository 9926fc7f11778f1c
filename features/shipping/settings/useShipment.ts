/*
 * Joins loading, editing, checking and saving of the shipping settings into what the screen shows
 * and calls. Answers fill the store and the own courier's form, and the seller's edits stay in
 * local state until `save`. That goes step by step: everything loaded, own courier valid, enough
 * chosen, pickup switch stored, then couriers and own courier together. Each step can end the save
 * before the next one begins.
 */
import { useState } from 'react';
import { useStateFrom } from '../../../components/base/useStateFrom';
import { useNav } from '../../../core/navigation/navigation';
import { useOnNews } from '../../../core/navigation/useOnFocus';
import { getProfile } from '../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { showClosable } from '../../../foundation/notices';
import { wait } from '../../../foundation/wait';
import { getSelfShipment, getShipment, reset } from '../actions';
import { toShipments, type CourierEdit } from './courierChoice';
import { useFailureModal } from './useFailureModal';
import { useOwnCourier } from './useOwnCourier';
import { useSaveChecks } from './useSaveChecks';
import { useSaving } from './useSaving';
import { useShipmentLoads } from './useShipmentLoads';

/**
 * One array for all renders, so that untouched couriers can be told by identity before anything
 * has arrived.
 */
const NONE: readonly never[] = [];

/** How the store lets its goods be sent, until the seller saves it. */
export function useShipment() {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const pickup = useAppSelector((state) => state.shipment.pickup.data);
  const areCouriersLoading = useAppSelector((state) => state.shipment.isLoading);
  const heldCouriers = useAppSelector((state) => state.shipment.courier);
  const own = useOwnCourier();
  /** Nothing until the seller has used the switch. */
  const [pickupSwitch, setPickupSwitch] = useState<boolean>();
  // `??` keeps a false that the seller has chosen: switched off over a stored true, it stays off.
  const hasPickup = pickupSwitch ?? pickup.is_active ?? false;
  const saving = useSaving();
  const { page, canSave, ...checks } = useSaveChecks();
  const { showFailure, ...failure } = useFailureModal();
  const loads = useShipmentLoads({ onOwnCourier: own.show, onFailure: showFailure });
  // The store may keep those of an earlier visit.
  const storedCouriers = loads.hasCouriers ? heldCouriers : NONE;
  const [couriers, setCouriers] = useStateFrom(storedCouriers);
  // What the seller has changed stays.
  useOnNews(
    () => void loads.reload(couriers === storedCouriers ? ['couriers', 'places'] : ['places']),
  );

  async function save() {
    // What hasn't been loaded would be written over.
    if (loads.missing.length > 0) return loads.load(loads.missing);
    if (!own.validate()) return;
    const shipments = toShipments(couriers);
    const hasCourier = own.isActive || shipments.some(({ is_active }) => is_active);
    if (!canSave({ hasCourier, hasPickup, pickup })) return;
    // The pickup switch goes first, and nothing else is sent if it fails. Without an `_id` there
    // is nothing to switch; `canSave` lets that pass when pickup is off.
    if (pickup._id && !(await saving.switchPickup(pickup._id, hasPickup))) return;
    const saved = saving.saveCouriers({ shipments }, own.settings());
    // The save is already under way here and is awaited below, so the profile doesn't wait for it.
    void dispatch(getProfile());
    const outcome = await saved;
    // An outdated outcome ends here, with no message, no reset and no way back.
    if (outcome.end === 'outdated') return;
    await wait(100);
    dispatch(reset());
    // What the seller has entered stays, and goes out again with the next press.
    if (!outcome.ok) {
      if (!outcome.isAway) showFailure(outcome.message);
      return;
    }
    // Storing changes just flags in the slice, so the saved values get into the store by loading
    // them again.
    void dispatch(getShipment());
    void dispatch(getSelfShipment());
    nav.goBack();
    if (outcome.isAway) return;
    const text = 'Pengiriman telah disimpan.';
    showClosable(text);
  }

  return {
    page,
    isIncomplete: loads.hasFailed && loads.missing.length > 0,
    loadMissing: () => void loads.load(loads.missing),
    couriers,
    areCouriersComing: !loads.hasFailed && loads.missing.includes('couriers'),
    // `map` makes a new array even if `edit` changes nothing. The list then no longer equals
    // `storedCouriers`, and news reload the places alone.
    changeCourier: (index: number, edit: CourierEdit) =>
      setCouriers((list) => list.map((courier, at) => (at === index ? edit(courier) : courier))),
    own,
    hasOwnCourier: loads.hasOwnCourier,
    lacksOwnCourier: !loads.hasOwnCourier && !loads.isLoading,
    hasPickup,
    switchPickup() {
      own.forgive();
      setPickupSwitch(!hasPickup);
    },
    ...checks,
    ...failure,
    save: () => void save(),
    isBusy: saving.isSwitching || saving.isSaving || loads.isLoading,
    isBlocked: areCouriersLoading || saving.isSaving || (loads.isLoading && !loads.hasOwnCourier),
  };
}
