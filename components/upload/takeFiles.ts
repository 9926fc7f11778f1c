import { showClosable } from '../../foundation/notices';
import { files, type DocumentKind, type PickedDocument } from '../../platform/files/files';
import { media, type MediaAsset, type MediaPickResult } from '../../platform/files/media';

const MB = 1_000_000;

export type PhotoSource = 'camera' | 'gallery';

type PhotoOptions = { multiple?: boolean; maxFile?: number };

/** A pick from the camera or gallery as its caller takes it; null when nothing was taken. */
export async function takePhotos(
  source: PhotoSource,
  { multiple = false, maxFile }: PhotoOptions,
): Promise<MediaPickResult | MediaAsset[] | null> {
  const assets = await (source === 'camera'
    ? media.camera()
    : media.gallery({ limit: maxFile || 1 }));
  return assets && multiple ? { didCancel: false, assets } : assets;
}

type DocumentOptions = {
  types: readonly DocumentKind[];
  multiple?: boolean;
  maxMb: number;
  /** Where the limit isn't in whole millions. */
  maxBytes?: number;
};

/** Documents within the limit, which only the first is held to; else null, and the seller knows why. */
export async function takeDocuments(options: DocumentOptions): Promise<PickedDocument[] | null> {
  const { types, multiple, maxMb, maxBytes = maxMb * MB } = options;
  const picked = await files.pick({ types, multiple });
  const size = picked?.[0]?.size ?? 0;
  if (size <= maxBytes) return picked;
  const text = `File terlalu besar, maksimum ${maxMb} MB.`;
  // The system's own screen is still leaving.
  setTimeout(() => showClosable(text), 100);
  return null;
}
