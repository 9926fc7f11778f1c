import { useState } from 'react';
import { useOnLoss, useOnOpen } from '../../../core/navigation/useOnFocus';
import { getProfile } from '../../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { isRefused } from '../../../core/state/refusals';
import type { Outcome } from '../../../core/state/send';
import { setErrorMessage } from '../../../foundation/errors';
import { showSnackbar } from '../../../foundation/notices';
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

  async function askFor(part: Part) {
    if (part === 'places') return dispatch(getPickupShipment());
    if (part === 'couriers') return dispatch(getShipment());
    const outcome = await dispatch(getSelfShipment());
    if (outcome.ok && failureOf(outcome) === undefined) onOwnCourier(outcome.reply.data ?? {});
    return outcome;
  }

  /** One failure shows, however many there are. */
  async function failureIn(parts: readonly Part[]) {
    setRunning((count) => count + 1);
    const failures = await Promise.all(
      parts.map(async (part) => {
        const outcome = await askFor(part);
        if (outcome.end === 'outdated') return undefined;
        const failure = failureOf(outcome);
        if (failure === undefined) setArrived((all) => [...new Set([...all, part])]);
        return failure;
      }),
    );
    setRunning((count) => count - 1);
    return failures.find((message) => message !== undefined);
  }

  async function load(parts: readonly Part[], isTold = true) {
    setArrived((all) => all.filter((part) => !parts.includes(part)));
    setFailed(false);
    const failure = await failureIn(parts);
    if (failure === undefined) return;
    setFailed(true);
    if (isTold) onFailure(failure);
  }

  /** What has arrived counts until newer settings are there. */
  async function reload(parts: readonly Part[]) {
    const text = await failureIn(parts);
    if (text !== undefined) showSnackbar({ text, isMinor: true });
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
    reload,
    isLoading: running > 0,
    hasFailed,
    missing: PARTS.filter((part) => !parts.includes(part)),
    hasCouriers: arrived.includes('couriers'),
    hasOwnCourier: arrived.includes('own'),
  };
}
