import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { useOnLeave, useOnReturn } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { loadGuard } from '../../../core/state/loadGuard';
import { showClosable } from '../../../foundation/notices';
import { wait } from '../../../foundation/wait';
import { location } from '../../../platform/maps/location';
import type { Position } from '../../../platform/maps/location.types';
import { geocoder } from '../../../platform/maps/places';
import {
  resetAddressCoordinate,
  setAddressCoordinate,
  setLocation,
} from '../../geolocation/actions';
import type { AddressCoordinateState } from '../../geolocation/types';

const WANTED = { highAccuracy: true, timeoutMs: 15_000, maxAgeMs: 10_000 };

/** A point whose address nobody knows is a point all the same. */
async function addressOf(position: Position) {
  const [found] = await geocoder.reverse(position).catch(() => []);
  return found?.formatted_address ?? null;
}

/** Looks a stored point's address up: once, as the profile loads again while the screen is open. */
function useStoredAddress() {
  const last = useRef<{ at: string; address: ReturnType<typeof addressOf> }>(undefined);
  return async (point: Position) => {
    const at = `${point.latitude},${point.longitude}`;
    if (last.current?.at !== at) last.current = { at, address: addressOf(point) };
    const address = await last.current.address;
    // The next load asks again: perhaps only the line was lost.
    if (!address) last.current = undefined;
    return address;
  };
}

/** Where the company is on the map. The map's screen and this one share the point in the store. */
export function usePin() {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const navigation = useNavigation();
  const pin = useAppSelector((state) => state.addressCoordinate);
  const [isPinSet, setPinSet] = useState(false);
  const [isMoved, setMoved] = useState(false);
  const [isLocating, setLocating] = useState(false);
  const [lookups] = useState(loadGuard);
  /** Takes the message of the last try down. */
  const hideFailure = useRef<() => void>(undefined);
  const findStored = useStoredAddress();
  /**
   * The point from before another screen was opened, until the seller confirms another one on the
   * map. That screen may be a chat, or this one once more, and empty the store.
   */
  const former = useRef<AddressCoordinateState>(undefined);

  const hold = ({ value, location: address }: AddressCoordinateState) => {
    dispatch(setLocation(address));
    dispatch(setAddressCoordinate(value));
  };

  useEffect(() => {
    dispatch(resetAddressCoordinate());
    return () => {
      lookups.end();
      dispatch(resetAddressCoordinate());
    };
  }, [dispatch, lookups]);

  useOnLeave(() => {
    former.current = former.current ?? pin;
  });
  useOnReturn(() => {
    if (former.current) hold(former.current);
    former.current = undefined;
  });

  function openMap(coordinate: Position) {
    former.current = pin;
    nav.navigate('address-coordinate', {
      coordinate,
      callback: (isChosen: boolean) => {
        former.current = undefined;
        setPinSet(isChosen);
        setMoved(isChosen);
      },
    });
  }

  async function locate() {
    const position = await location.current(WANTED);
    const address = await addressOf(position);
    // The seller may have gone elsewhere meanwhile.
    if (!navigation.isFocused()) return;
    hold({ value: position, location: address });
    openMap(position);
  }

  return {
    point: pin.value,
    /** Nothing until a point is chosen. */
    address: isPinSet && pin.value.latitude && pin.value.longitude ? pin.location : undefined,
    isLocating,
    /** The seller has chosen another point than the stored one. */
    isMoved,
    /** Takes over the stored point once its address is known. */
    async showStored(point: Position) {
      const isLatest = lookups.begin();
      if (!point.latitude || !point.longitude) return;
      const address = await findStored(point);
      if (!address || !isLatest()) return;
      setPinSet(true);
      setMoved(false);
      const found = { value: point, location: address };
      if (former.current) former.current = found;
      else hold(found);
    },
    handleChange() {
      lookups.end();
      openMap(pin.value);
    },
    async handleLocate() {
      lookups.end();
      hideFailure.current?.();
      setLocating(true);
      const failure = await locate().catch((error: Error) => error);
      setLocating(false);
      if (!failure) return;
      await wait(100);
      const text = failure.message || "Can't get your current location";
      hideFailure.current = showClosable(text);
    },
  };
}

export type Pin = ReturnType<typeof usePin>;
