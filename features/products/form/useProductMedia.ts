import { useState } from 'react';
import type { Outcome } from '../../../core/state/send';
import { files } from '../../../platform/files/files';
import { media as device, type MediaPickResult } from '../../../platform/files/media';
import type { ProductDetail } from '../../../services/types/product';
import { storedPath, type CategoryPath } from './categories';
import {
  NO_MEDIA,
  openingMedia,
  without,
  withFiles,
  withPhotos,
  withVideo,
  type Media,
} from './media';
import { useLowerLevels } from './useLowerLevels';

/** The product's photos, video, documents and category. */
export function useProductMedia(
  product: ProductDetail | undefined,
  report: (outcome: Outcome) => void,
) {
  const [media, setMedia] = useState(() => openingMedia(product));
  const [path, setPath] = useState<CategoryPath>(() => (product ? storedPath(product) : []));
  // Picks take their time: each change builds on what the form holds by then.
  const change = (next: (now: Media) => Partial<Media>) =>
    setMedia((now) => ({ ...now, ...next(now) }));
  useLowerLevels(path, report);

  async function setVideo() {
    const picked = await device.gallery({ mediaType: 'video' });
    change((now) => (picked ? withVideo(now, picked) : { videoError: false }));
  }
  async function selectFile() {
    const picked = await files.pick({ types: ['doc', 'docx', 'pdf', 'xlsx', 'xls'] });
    if (picked) change((now) => withFiles(now, picked));
  }
  async function selectCertificate() {
    const picked = await files.pick({ types: ['pdf', 'images'] });
    if (picked) change(() => ({ certificate: picked[0] }));
  }

  return {
    ...media,
    addPhotos: ({ assets = [] }: MediaPickResult) => change((now) => withPhotos(now, assets)),
    onDeletePhoto: (index: number) => change((now) => without(now, 'image', index)),
    setVideo: () => void setVideo(),
    onDeleteVidio: () => change((now) => withVideo(now, null)),
    selectFile: () => void selectFile(),
    deleteSupportedFile: (index: number) => change((now) => without(now, 'supportedFile', index)),
    selectCertificate: () => void selectCertificate(),
    deleteCertificate: () => change(() => ({ certificate: null })),
    path,
    setPath,
    /** Supporting files and certificate stay for the next product. */
    reset() {
      change(({ supportedFile, certificate }) => ({ ...NO_MEDIA, supportedFile, certificate }));
      setPath([]);
    },
  };
}

/** What the form holds of them, and how it changes. */
export type MediaForm = ReturnType<typeof useProductMedia>;
