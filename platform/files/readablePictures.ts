import { listeners } from '../listeners';

/** Is called when a pick lacks pictures that the device couldn't draw. */
export const refusedPictures = listeners();

/** Of a pick those that the device could draw; null when none is left. */
export function readablePictures<Picked>(taken: readonly (Picked | undefined)[]): Picked[] | null {
  const found = taken.filter((one) => one !== undefined);
  if (found.length < taken.length) refusedPictures.notify();
  return found.length > 0 ? found : null;
}
