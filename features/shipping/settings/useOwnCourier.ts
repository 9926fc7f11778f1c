/*
 * Holds the own courier's fields and switches while the seller edits them, apart from the stored
 * `selfData`. `show` copies arrived settings in, the switches and `bind` work on that copy, and
 * `settings` turns it back into numbers for saving, after `validate` has passed. Whether a radius
 * is required follows from the switches and the store's point.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector, type AppState } from '../../../core/state/appState';
import { useForm } from '../../../foundation/form/useForm';
import { VALID } from '../../../foundation/form/validationResult';
import type { SelfShipmentSettings } from '../../../services/types/shipping';
import { numberIn, OWN_COURIER, replaceFirstZero } from './ownCourierFields';

/** Whether there is a point around which the own courier delivers, also one that waits for the admins. */
function selectHasPoint(state: AppState) {
  const { latitude, longitude, changes } = selectSeller(state) ?? {};
  return Boolean(latitude || longitude || changes?.new_data?.latitude);
}

/** The store's own courier as the seller is changing it. */
export function useOwnCourier() {
  const storedRadius = useAppSelector((state) => state.shipment.selfData.radius);
  const hasPoint = useAppSelector(selectHasPoint);
  const [isActive, setActive] = useState(false);
  const [isEverywhere, setEverywhere] = useState(false);
  // The radius on the map, apart from the one in the field. It is a number when it comes from the
  // settings and text when it comes from the field.
  const [mapRadius, setMapRadius] = useState<number | string>(0);
  const { form, bind, change, amend, fill, setRequired, validate } = useForm(OWN_COURIER);
  const { feeShip, shippingMinimum, shippingMaximum, shippingRadius } = form;

  const hasRadius = isActive && hasPoint && !isEverywhere;
  // An effect event reads the radius as it is now without making it a dependency. The effect
  // therefore runs at first and when `hasRadius` flips, not with each digit typed.
  const checkRadius = useEffectEvent((isRequired: boolean) => {
    setRequired('shippingRadius', isRequired);
    change('shippingRadius', shippingRadius.value);
  });
  useEffect(() => checkRadius(hasRadius), [hasRadius]);

  return {
    isActive,
    isEverywhere,
    hasPoint,
    mapRadius,
    bind,
    change,
    /** Settings that have arrived. They turn switches on, never off. */
    show(settings: SelfShipmentSettings) {
      fill({
        feeShip: String(settings.shipping_cost ?? ''),
        shippingMinimum: replaceFirstZero(settings.etd_min),
        shippingMaximum: replaceFirstZero(settings.etd_max),
        shippingRadius: replaceFirstZero(settings.radius),
      });
      setMapRadius(settings.radius ?? 0);
      if (settings.is_active) setActive(true);
      if (settings.isAllAreasIndonesia) setEverywhere(true);
    },
    /** Takes the messages away. */
    forgive() {
      for (const key of Object.keys(OWN_COURIER) as (keyof typeof OWN_COURIER)[]) amend(key, VALID);
    },
    switchOn(isOn: boolean) {
      setActive(isOn);
      // One that was on before keeps its radius.
      if (isOn && !shippingRadius.value) setEverywhere(true);
    },
    switchEverywhere(isOn: boolean) {
      // In both directions the field goes back to the stored radius: a 30 typed over a stored 12
      // is dropped.
      change('shippingRadius', replaceFirstZero(storedRadius));
      setEverywhere(isOn);
    },
    // Typing leaves the map alone until this is called.
    updateMap: () => setMapRadius(shippingRadius.value),
    /** What doesn't show can't be wrong. */
    validate: () => !isActive || validate(),
    // The field may still hold a radius while the courier goes everywhere. With 12 in it and
    // `isEverywhere` on, 0 is sent.
    settings: (): SelfShipmentSettings => ({
      is_active: isActive,
      isAllAreasIndonesia: isEverywhere,
      shipping_cost: numberIn(feeShip.value),
      etd_min: numberIn(shippingMinimum.value),
      etd_max: numberIn(shippingMaximum.value),
      radius: isEverywhere ? 0 : numberIn(shippingRadius.value),
    }),
  };
}

export type OwnCourier = ReturnType<typeof useOwnCourier>;
