/*
 * Turns the browser's callbacks for geolocation into a promise. A refusal gets its own error,
 * while a timeout or any other failure counts as an unknown position.
 */
import { positionRefused, positionUnknown, type Location } from './location.types';

export type { Position } from './location.types';

export const location: Location = {
  current: ({ highAccuracy, timeoutMs, maxAgeMs }) =>
    new Promise((resolve, reject) => {
      // A throw inside this function rejects the promise, so callers handle a missing geolocation
      // like other failures.
      const { geolocation } = navigator;
      // Pages without a safe connection have none.
      if (!geolocation) throw positionUnknown();
      geolocation.getCurrentPosition(
        ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
        ({ code, PERMISSION_DENIED }) =>
          reject(code === PERMISSION_DENIED ? positionRefused() : positionUnknown()),
        { enableHighAccuracy: highAccuracy, timeout: timeoutMs, maximumAge: maxAgeMs },
      );
    }),
};
