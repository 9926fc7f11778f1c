/*
 * Gives the company's pin as a readable address and offers two ways to move it, both of which lead
 * to the map screen. The point belongs to the caller and changes only through onChange, when the
 * map calls back. What is kept here is the address found last, together with the point it was
 * found for, so that the address of an earlier point can't show under a new one.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { showSnackbar } from '../../../foundation/notices';
import { location } from '../../../platform/maps/location';
import type { Position } from '../../../platform/maps/location.types';
import { geocoder } from '../../../platform/maps/places';

const WANTED = { highAccuracy: true, timeoutMs: 15_000, maxAgeMs: 10_000 };

const nameOf = ({ latitude, longitude }: Position) => `${latitude}, ${longitude}`;

/** The address of a point, or its numbers until somebody knows one. */
function useAddress(point: Position) {
  const { latitude, longitude } = point;
  const [found, setFound] = useState({ at: '', address: '' });
  const at = nameOf(point);
  const isKnown = found.at === at;
  useEffect(() => {
    // A zero in either number means that there is no point, so nothing is looked up; neither is a
    // point that has had its answer.
    if (isKnown || !latitude || !longitude) return undefined;
    let isLatest = true;
    // A failed or empty lookup is kept as '' for this point. That makes isKnown true, which
    // prevents another request, and the numbers are shown instead, such as "-6.2, 106.8".
    const keep = (address = '') => isLatest && setFound({ at, address });
    geocoder.reverse({ latitude, longitude }).then(
      ([first]) => keep(first?.formatted_address),
      () => keep(),
    );
    // Runs when the point changes or the component goes, so a late answer for the old point can't
    // replace the new one's.
    return () => {
      isLatest = false;
    };
  }, [at, isKnown, latitude, longitude]);
  return { address: (isKnown && found.address) || at, setFound };
}

/** Where the company is on the map, and the ways to another point. */
export function usePin(point: Position, onChange: (point: Position) => void) {
  const nav = useNav();
  const navigation = useNavigation();
  const { address, setFound } = useAddress(point);
  const [isLocating, setLocating] = useState(false);

  const openMap = (coordinate?: Position) =>
    nav.navigate('address-coordinate', {
      coordinate,
      callback({ places, ...chosen }) {
        // Storing the map's own address under the new point spares the reverse lookup that the
        // change would otherwise start.
        setFound({ at: nameOf(chosen), address: places ?? '' });
        onChange(chosen);
      },
    });

  async function locate() {
    setLocating(true);
    // A rejection is turned into a value, so setLocating(false) is reached either way.
    const position = await location.current(WANTED).catch((error: Error) => error);
    setLocating(false);
    // The seller may have gone elsewhere meanwhile.
    if (!navigation.isFocused()) return;
    if (!(position instanceof Error)) return openMap(position);
    // The map serves him all the same.
    openMap();
    showSnackbar({ text: position.message, duration: 'long' });
  }

  return {
    /** Nothing until a point is chosen. */
    address: point.latitude && point.longitude ? address : undefined,
    isLocating,
    handleChange: () => openMap(point),
    handleLocate: () => void locate(),
  };
}

export type Pin = ReturnType<typeof usePin>;
