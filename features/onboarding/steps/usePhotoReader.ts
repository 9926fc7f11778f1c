import { useState } from 'react';
import { loadGuard } from '../../../core/state/loadGuard';
import type { MediaAsset } from '../../../platform/files/media';
import { textRecognition } from '../../../platform/files/textRecognition';
import type { FindNumber } from './findNumber';

/** Reads the number off a document's photo. */
export function usePhotoReader(find: FindNumber, onFound: (number: string) => void) {
  const [guard] = useState(loadGuard);
  const [isReading, setReading] = useState(false);

  async function read(photo: MediaAsset[] | null) {
    // The number of a photo that is taken away meanwhile would be the wrong one.
    const isLatest = guard.begin();
    const uri = photo?.[0]?.uri;
    setReading(Boolean(uri));
    if (!uri) return;
    // Where reading fails, the seller types the number.
    const blocks = await textRecognition.recognize(uri).catch(() => []);
    if (!isLatest()) return;
    setReading(false);
    const number = find(blocks);
    if (number) onFound(number);
  }

  return { isReading, read: (photo: MediaAsset[] | null) => void read(photo) };
}
