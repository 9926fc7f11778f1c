import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useStateFrom } from '../../components/base/useStateFrom';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import type { MapHandle } from '../../platform/maps/MapView.types';
import type { Position } from '../../platform/maps/location.types';
import { geocoder, places } from '../../platform/maps/places';
import { setAddressCoordinate, setLocation } from './actions';

const NOWHERE: Position = { latitude: 0, longitude: 0 };
const JAKARTA: Position = { latitude: -6.1773421, longitude: 106.8212939 };
const NEAR = { latitudeDelta: 0.02, longitudeDelta: 0.02 };
const NEARER = { latitudeDelta: 0.01, longitudeDelta: 0.01 };

/** The marker's point with its address, until the seller hands it over. */
export function useAddressCoordinate({ params }: ScreenProps<'address-coordinate'>['route']) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const held = useAppSelector((state) => state.addressCoordinate);
  const map = useRef<MapHandle>(null);
  const [start] = useState({
    latitude: held.value.latitude || JAKARTA.latitude,
    longitude: held.value.longitude || JAKARTA.longitude,
    ...NEAR,
  });
  const [marker, setMarker] = useStateFrom(params?.coordinate ?? NOWHERE);
  const [address, setAddress] = useStateFrom(held.location);
  const [isBusy, setBusy] = useState(false);
  const [choices] = useState(loadGuard);

  /** The marker follows the newest choice, however late the others' answers come. */
  async function choose(find: () => Promise<Position & { address?: string }>) {
    const isLatest = choices.begin();
    Keyboard.dismiss();
    setBusy(true);
    // A failed look-up leaves the marker where it is.
    const found = await find().catch(() => undefined);
    if (!isLatest()) return undefined;
    setBusy(false);
    if (!found) return undefined;
    const { latitude, longitude } = found;
    setMarker({ latitude, longitude });
    if (found.address) setAddress(found.address);
    return found;
  }

  return {
    map,
    start,
    marker,
    address,
    isBusy,
    handleMapPress: (point: Position) =>
      void choose(async () => {
        const [first] = await geocoder.reverse(point);
        return { ...point, address: first?.formatted_address };
      }),
    async choosePlace(id: string) {
      const place = await choose(async () => {
        const { formatted_address, ...point } = await places.details(id);
        return { ...point, address: formatted_address };
      });
      if (place) map.current?.animateTo({ ...place, ...NEARER });
    },
    send() {
      params?.callback?.(true);
      dispatch(setLocation(address));
      dispatch(setAddressCoordinate({ ...marker, places: address }));
      nav.goBack();
    },
  };
}
