import {
  CameraType,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerAsset,
  type MediaType as PickerMediaType,
} from 'expo-image-picker';
import { getThumbnailAsync } from 'expo-video-thumbnails';
import { overModals } from '../views/modals';
import { files } from './files';
import type { Media, MediaAsset, MediaType, PictureSize } from './media.types';
import { fitPicture } from './phonePictures';
import { readablePictures } from './readablePictures';

export type { MediaAsset, MediaPickResult, MediaType } from './media.types';

const KINDS: Record<MediaType, PickerMediaType[]> = {
  photo: ['images'],
  video: ['videos'],
  mixed: ['images', 'videos'],
};

function take(asset: ImagePickerAsset, size: PictureSize) {
  const { uri, width, height, mimeType: type } = asset;
  const fileName = asset.fileName ?? uri.slice(uri.lastIndexOf('/') + 1);
  return fitPicture({ uri, width, height, type, fileName }, size);
}

async function takeAll(assets: ImagePickerAsset[] | null, size: PictureSize) {
  const taken: (MediaAsset | undefined)[] = [];
  // One after the other: several large photos may not fit into the memory.
  for (const asset of assets ?? []) taken.push(await take(asset, size));
  return readablePictures(taken);
}

export const media: Media = {
  async camera(options = {}) {
    const { quality = 1 } = options;
    try {
      await requestCameraPermissionsAsync();
      const settings = { mediaTypes: KINDS.photo, quality, cameraType: CameraType.back };
      const { assets } = await overModals(() => launchCameraAsync(settings));
      return await takeAll(assets, options);
    } catch {
      return null;
    }
  },
  async gallery({ mediaType = 'photo', limit = 1, ...size } = {}) {
    try {
      const settings = {
        mediaTypes: KINDS[mediaType],
        quality: size.quality ?? 1,
        allowsMultipleSelection: limit !== 1,
        selectionLimit: limit,
      };
      const { assets } = await overModals(() => launchImageLibraryAsync(settings));
      return await takeAll(assets, size);
    } catch {
      return null;
    }
  },
  async videoFrame(uri, atMs) {
    return (await getThumbnailAsync(await files.locate(uri), { time: atMs })).uri;
  },
};
