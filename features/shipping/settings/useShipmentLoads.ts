import { useState } from 'react';
import { useOnLoss, useOnOpen } from '../../../core/navigation/useOnFocus';
import { getProfile } from '../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { isRefused } from '../../../core/state/refusals';
import type { Outcome } from '../../../core/state/send';
import { setErrorMessage } from '../../../foundation/errors';
import type { SelfShipmentSettings } from '../../../services/types/shipping';
import {
  getPickupShipment,
  getPickupShipmentReset,
  getSelfShipment,
  getShipment,
} from '../actions';

const PARTS = ['couriers', 'own', 'places'] as const;
type Part = (typeof PARTS)[number];

type Reports = {
  onOwnCourier: (settings: SelfShipmentSettings) => void;
  onFailure: (message: string) => void;
};

/** What kept it from arriving. The store also takes what comes with a refusal. */
function failureOf(outcome: Outcome) {
  if (!outcome.ok) return outcome.message;
  return isRefused(outcome.reply.meta ?? {}) ? setErrorMessage(outcome.reply) : undefined;
}

/** Loads the settings as the screen opens, part by part, and knows which have arrived since then. */
export function useShipmentLoads({ onOwnCourier, onFailure }: Reports) {
  const dispatch = useAppDispatch();
  const [arrived, setArrived] = useState<readonly Part[]>([]);
  const [running, setRunning] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  // Its section loads it, too; the screen empties the record as it opens.
  const places = useAppSelector((state) => state.shipment.pickup);

  async function loadPart(part: Part) {
    setArrived((parts) => parts.filter((other) => other !== part));
    if (part === 'places') return dispatch(getPickupShipment());
    if (part === 'couriers') return dispatch(getShipment());
    const outcome = await dispatch(getSelfShipment());
    if (outcome.ok && failureOf(outcome) === undefined) onOwnCourier(outcome.reply.data ?? {});
    return outcome;
  }

  /** One failure shows, however many there are. */
  async function load(parts: readonly Part[], isTold = true) {
    setRunning((count) => count + 1);
    setFailed(false);
    const failures = await Promise.all(
      parts.map(async (part) => {
        const outcome = await loadPart(part);
        if (outcome.end === 'outdated') return undefined;
        const failure = failureOf(outcome);
        if (failure === undefined) setArrived((others) => [...others, part]);
        return failure;
      }),
    );
    setRunning((count) => count - 1);
    const failure = failures.find((message) => message !== undefined);
    if (failure === undefined) return;
    setFailed(true);
    if (isTold) onFailure(failure);
  }

  useOnOpen(() => {
    // A copy that another screen has loaded says nothing of how it is now.
    dispatch(getPickupShipmentReset());
    void load(PARTS);
    void dispatch(getProfile());
    return () => {
      void dispatch(getProfile());
      dispatch(getPickupShipmentReset());
    };
  });

  useOnLoss(
    places.isSuccess || places.isError,
    places.isLoading,
    () => void load(['places'], false),
  );

  const parts = places.data._id ? [...arrived, 'places'] : arrived;
  return {
    load,
    isLoading: running > 0,
    hasFailed,
    missing: PARTS.filter((part) => !parts.includes(part)),
    hasOwnCourier: arrived.includes('own'),
  };
}
