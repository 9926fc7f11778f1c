import { useState } from 'react';
import { filePart } from '../../foundation/files';
import { media, type MediaAsset } from '../../platform/files/media';

/** In bytes; a picture without a known size counts as too large. */
const LIMIT = 300_000;
const CAMERA = { quality: 1, maxWidth: 200, maxHeight: 200 };

/** A new logo or portrait, until it is saved. */
export function useSmallPhoto() {
  const [photo, setPhoto] = useState<MediaAsset | null>(null);
  const [isTooLarge, setTooLarge] = useState(false);
  const [isChoosing, setChoosing] = useState(false);

  async function take(pick: Promise<MediaAsset[] | null>, limit: number) {
    const [picked] = (await pick) ?? [];
    if (picked) {
      const fits = limit === Infinity || (picked.fileSize ?? limit) < limit;
      if (fits) setPhoto(picked);
      setTooLarge(!fits);
    }
    setChoosing(false);
  }

  return {
    uri: photo?.uri,
    /** For the form. The marketplace has always been told that it is a PNG, whatever it is. */
    part: photo && filePart({ ...photo, type: 'image/png' }),
    /** Once it is saved. */
    forget: () => setPhoto(null),
    /** The last choice was refused. */
    isTooLarge,
    choose() {
      setTooLarge(false);
      setChoosing(true);
    },
    /** Of the sheet that asks where the picture comes from. */
    sheet: {
      open: isChoosing,
      onSwipeComplete: () => setChoosing(false),
      onCamera: () => void take(media.camera(CAMERA), Infinity),
      onGallery: () => void take(media.gallery({ maxBytes: LIMIT - 1 }), LIMIT),
    },
  };
}

export type SmallPhoto = ReturnType<typeof useSmallPhoto>;
