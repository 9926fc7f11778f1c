/*
 * Takes photos and videos with the phone's camera or gallery and passes them one by one through
 * `fitPicture`. Both launch through `open`, which first stores a purpose; in a later run `left`
 * reads it back and joins it to the photo that the picker still has pending. `hasOpened` guards
 * this: once this run has opened something, the stored purpose belongs to that. Failures in
 * picking give null, whereas those of `videoFrame` reach the caller.
 */
import {
  CameraType,
  getPendingResultAsync,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerAsset,
  type MediaType as PickerMediaType,
} from 'expo-image-picker';
import { getThumbnailAsync } from 'expo-video-thumbnails';
import { storage } from '../storage/storage';
import { overModals } from '../views/modals';
import { files } from './files';
import type { Media, MediaAsset, MediaType, PictureSize } from './media.types';
import { fitPicture } from './phonePictures';
import { readablePictures, refusedPictures } from './readablePictures';

export type { MediaAsset, MediaPickResult, MediaType } from './media.types';

const KINDS: Record<MediaType, PickerMediaType[]> = {
  photo: ['images'],
  video: ['videos'],
  mixed: ['images', 'videos'],
};

const nameOf = ({ fileName, uri }: ImagePickerAsset) =>
  fileName ?? uri.slice(uri.lastIndexOf('/') + 1);

function take(asset: ImagePickerAsset, size: PictureSize) {
  const { uri, width, height, mimeType: type } = asset;
  return fitPicture({ uri, width, height, type, fileName: nameOf(asset) }, size);
}

/**
 * A cancelled pick has null for its assets and counts as an empty list. Results that are undefined
 * stay in `taken`, so that each name keeps the index of its picture.
 */
async function takeAll(picked: ImagePickerAsset[] | null, size: PictureSize) {
  const assets = picked ?? [];
  const taken: (MediaAsset | undefined)[] = [];
  // One after the other: several large photos may not fit into the memory.
  for (const asset of assets) taken.push(await take(asset, size));
  return readablePictures(taken, assets.map(nameOf));
}

/** What the camera was opened for, as the last thing that this app or its last run has opened. */
const PURPOSE_KEY = 'camera-purpose';

const NOT_ALLOWED = 'Kamera belum diizinkan. Izinkan di Pengaturan ponsel, menu Vorna UMKM.';

let hasOpened = false;

/** Opens the camera or the gallery. */
async function open<Answer>(launch: () => Promise<Answer>, purpose = '') {
  // Set before the first wait, so that a `left` called while the purpose is being stored already
  // gives null.
  hasOpened = true;
  // The gallery passes no purpose, so its empty text replaces that of an earlier camera, and
  // `left` gives nothing for it. A failed write is ignored: the camera or gallery still opens.
  await storage.set(PURPOSE_KEY, purpose).catch(() => {});
  return overModals(launch);
}

export const media: Media = {
  async camera({ purpose, ...options } = {}) {
    const { quality = 1 } = options;
    try {
      const { granted } = await requestCameraPermissionsAsync();
      // Once refused, the system doesn't ask again.
      if (!granted) {
        refusedPictures.notify(NOT_ALLOWED);
        return null;
      }
      const settings = { mediaTypes: KINDS.photo, quality, cameraType: CameraType.back };
      const { assets } = await open(() => launchCameraAsync(settings), purpose);
      // Awaited here so that a failure while fitting the photo also lands in the `catch` and gives
      // null.
      return await takeAll(assets, options);
    } catch {
      return null;
    }
  },
  async left(size = {}) {
    // By now the purpose is that of another photo.
    if (hasOpened) return null;
    try {
      const purpose = await storage.get(PURPOSE_KEY);
      const answer = await getPendingResultAsync();
      // The pending result may be an error, which has no `assets`.
      if (!purpose || !answer || !('assets' in answer)) return null;
      const [photo] = (await takeAll(answer.assets, size)) ?? [];
      return photo ? { purpose, photo } : null;
    } catch {
      return null;
    }
  },
  async gallery({ mediaType = 'photo', limit = 1, ...size } = {}) {
    try {
      // A limit of 1 switches multiple selection off; 0 and larger limits switch it on.
      const settings = {
        mediaTypes: KINDS[mediaType],
        quality: size.quality ?? 1,
        allowsMultipleSelection: limit !== 1,
        selectionLimit: limit,
      };
      const { assets } = await open(() => launchImageLibraryAsync(settings));
      return await takeAll(assets, size);
    } catch {
      return null;
    }
  },
  async videoFrame(uri, atMs) {
    return (await getThumbnailAsync(await files.locate(uri), { time: atMs })).uri;
  },
};
