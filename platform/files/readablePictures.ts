import { listeners } from '../listeners';

/** Is called with a text for the seller when pictures that he wanted don't come. */
export const refusedPictures = listeners<[text: string]>();

/**
 * Of a pick those that the device could draw; null when none is left. `names` are those of all that
 * were picked.
 */
export function readablePictures<Picked>(
  taken: readonly (Picked | undefined)[],
  names: readonly string[],
): Picked[] | null {
  const found = taken.filter((one) => one !== undefined);
  const lost = names.filter((_, at) => taken[at] === undefined).join(', ');
  if (lost) refusedPictures.notify(`${lost} tidak dapat dibaca. Pilih gambar JPG atau PNG.`);
  return found.length > 0 ? found : null;
}
