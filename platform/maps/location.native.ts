/*
 * Finds the phone's position in steps: permission, then a position the system already knows, then
 * a fresh one within the time limit. A lookup that fails counts as null and leads on to the next
 * step, or to `positionUnknown` after the last.
 */
import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { inQueue } from '../timing/queue';
import { within } from '../timing/wait';
import { positionRefused, positionUnknown, type Location } from './location.types';

export type { Position } from './location.types';

/** So exact, in metres, a position must be that was known before. */
const EXACT = 50;

const unknown = () => null;

export const location: Location = {
  // `timeoutMs` limits only the fresh lookup; the wait for the seller's answer to the permission
  // request isn't part of it.
  async current({ highAccuracy, timeoutMs, maxAgeMs: maxAge = 0 }) {
    const { granted } = await inQueue(requestForegroundPermissionsAsync);
    if (!granted) throw positionRefused();
    // Undefined sets no limit on accuracy, so a known position then only has to be recent enough.
    const requiredAccuracy = highAccuracy ? EXACT : undefined;
    const accuracy = highAccuracy ? Accuracy.High : Accuracy.Balanced;
    const position =
      (await getLastKnownPositionAsync({ maxAge, requiredAccuracy }).catch(unknown)) ??
      // The library itself waits without end.
      (await within(timeoutMs, getCurrentPositionAsync({ accuracy }).catch(unknown), unknown));
    if (!position) throw positionUnknown();
    const { latitude, longitude } = position.coords;
    return { latitude, longitude };
  },
};
