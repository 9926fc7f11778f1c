import { useState } from 'react';
import { media, type MediaAsset } from '../../../platform/media';

/** In bytes; a picture without a known size counts as too large. */
const LIMIT = 300_000;
const CAMERA = { quality: 1, maxWidth: 200, maxHeight: 200 };

/** The company's new logo, until it is saved. */
export function useLogo() {
  const [logo, setLogo] = useState<MediaAsset | null>(null);
  const [isTooLarge, setTooLarge] = useState(false);
  const [isChoosing, setChoosing] = useState(false);

  async function take(pick: Promise<MediaAsset[] | null>, limit: number) {
    const [picked] = (await pick) ?? [];
    if (picked) {
      const fits = limit === Infinity || (picked.fileSize ?? limit) < limit;
      if (fits) setLogo(picked);
      setTooLarge(!fits);
    }
    setChoosing(false);
  }

  return {
    logo,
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
      onGallery: () => void take(media.gallery(), LIMIT),
    },
  };
}

export type Logo = ReturnType<typeof useLogo>;
