import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { useOnOpen } from '../../core/navigation/useOnFocus';
import { useAppDispatch } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import type { MapHandle } from '../../platform/maps/MapView.types';
import type { Position } from '../../platform/maps/location.types';
import { geocoder, places } from '../../platform/maps/places';
import { setAddressCoordinate } from './actions';

const NOWHERE: Position = { latitude: 0, longitude: 0 };
const JAKARTA: Position = { latitude: -6.1773421, longitude: 106.8212939 };
const NEAR = { latitudeDelta: 0.02, longitudeDelta: 0.02 };
const NEARER = { latitudeDelta: 0.01, longitudeDelta: 0.01 };

const isPoint = ({ latitude, longitude }: Position) => latitude !== 0 || longitude !== 0;

/** The marker's point with its address, until the seller hands it over. */
export function useAddressCoordinate({ params }: ScreenProps<'address-coordinate'>['route']) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const map = useRef<MapHandle>(null);
  const given = params?.coordinate ?? NOWHERE;
  const [start] = useState({ ...(isPoint(given) ? given : JAKARTA), ...NEAR });
  const [marker, setMarker] = useState(given);
  const [address, setAddress] = useState('');
  const [isBusy, setBusy] = useState(false);
  const [choices] = useState(loadGuard);

  /** The marker follows the newest choice, however late the others' answers come. */
  async function choose(find: () => Promise<Position & { address: string }>) {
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
    setAddress(found.address);
    return found;
  }

  /** A point whose address nobody knows is a point all the same. */
  const choosePoint = (point: Position) =>
    void choose(async () => {
      const [first] = await geocoder.reverse(point).catch(() => []);
      return { ...point, address: first?.formatted_address ?? '' };
    });
  useOnOpen(() => {
    if (isPoint(given)) choosePoint(given);
  });

  return {
    map,
    start,
    marker,
    address,
    isBusy,
    canSend: isPoint(marker),
    choosePoint,
    async choosePlace(id: string) {
      const place = await choose(async () => {
        const { formatted_address, ...point } = await places.details(id);
        return { ...point, address: formatted_address };
      });
      if (place) map.current?.animateTo({ ...place, ...NEARER });
    },
    send() {
      const point = { ...marker, places: address };
      // Where no screen waits for it, it is held for the next one that takes a point.
      if (params?.callback) params.callback(point);
      else dispatch(setAddressCoordinate(point));
      nav.goBack();
    },
  };
}
