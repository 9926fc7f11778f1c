/*
 * Watches the point in the store's `addressCoordinate`, gives it to `relay` and then resets it, so
 * that the same point isn't sent again when the room is next opened.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { resetAddressCoordinate } from '../../geolocation/actions';
import type { ChatLocation } from '../types';

/** Sends the point that the map has left for the chat. */
export function useLocationRelay(relay: (location: ChatLocation) => void) {
  const dispatch = useAppDispatch();
  const point = useAppSelector(({ addressCoordinate }) => addressCoordinate.value);
  const hand = useEffectEvent(() => {
    const { latitude, longitude, places } = point;
    relay({ latitude, longitude, address: places ?? '' });
    dispatch(resetAddressCoordinate());
  });
  useEffect(() => {
    // Both at 0 means no point; a single 0, as on the equator, still counts.
    const isHeld = point.latitude !== 0 || point.longitude !== 0;
    if (isHeld) hand();
  }, [point]);
}
