/*
 * Sends the requests that a form needs on opening: three once on mount, and the categories again
 * whenever the product switches between goods and services. The outcomes of the NPS status and the
 * categories go to `report`; those of the profile and the shipment are dropped.
 */
import { useEffect, useEffectEvent } from 'react';
import { getProfile } from '../../../core/session/profile';
import { useAppDispatch } from '../../../core/state/appState';
import type { Outcome } from '../../../core/state/send';
import { getShipment } from '../../shipping/actions';
import { getCategories, getNpsStatus } from '../actions';
import type { ProductType } from '../types';

/** What a form that has just opened needs from the marketplace. */
export function useOpeningLoads({ service }: ProductType, report: (outcome: Outcome) => void) {
  const dispatch = useAppDispatch();
  // Kept out of the dependencies: a `report` that is a new function on each render doesn't send
  // the requests again.
  const reportOutcome = useEffectEvent(report);
  useEffect(() => {
    void dispatch(getNpsStatus()).then(reportOutcome);
    void dispatch(getProfile());
    void dispatch(getShipment());
  }, [dispatch]);

  // As a number it changes only with `checked`; a new `service` object with the same value loads
  // nothing.
  const type_product = service.checked ? 2 : 1;
  useEffect(() => {
    void dispatch(getCategories({ type_product })).then(reportOutcome);
  }, [dispatch, type_product]);
}
