import { useEffect, useEffectEvent } from 'react';
import { navigationRef } from '../../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { resetAddressCoordinate } from '../../geolocation/actions';
import type { ChatLocation } from '../types';

/** A form below may hold its own point there; a push message can open the chat over it. */
const isTaken = () =>
  navigationRef.getRootState()?.routes.some(({ name }) => name === 'companyProfile') ?? false;

/** Sends the point that another screen has left for the chat. */
export function useLocationRelay(relay: (location: ChatLocation) => void) {
  const dispatch = useAppDispatch();
  const point = useAppSelector(({ addressCoordinate }) => addressCoordinate.value);
  const hand = useEffectEvent(() => {
    const { latitude, longitude, places } = point;
    relay({ latitude, longitude, address: places ?? '' });
    dispatch(resetAddressCoordinate());
  });
  useEffect(() => {
    const isHeld = point.latitude !== 0 || point.longitude !== 0;
    if (isHeld && !isTaken()) hand();
  }, [point]);
}
