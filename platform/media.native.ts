/*
 * Lets the user take a photo or choose pictures and videos through Expo's pickers, and scales
 * pictures down to the wanted size. Both ways end in `fitAll`, which gives null for a cancelled or
 * empty pick, and a failure on either way gives null too. `videoFrame` stands apart and passes its
 * errors on.
 */
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  CameraType,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerAsset,
  type MediaType as PickerMediaType,
} from 'expo-image-picker';
import { getThumbnailAsync } from 'expo-video-thumbnails';
import { files } from './files';
import type { Media, MediaAsset, MediaType, PictureSize } from './media.types';

export type { MediaAsset, MediaPickResult, MediaType } from './media.types';

const KINDS: Record<MediaType, PickerMediaType[]> = {
  photo: ['images'],
  video: ['videos'],
  mixed: ['images', 'videos'],
};

/** The picker itself only makes pictures coarser, not smaller. */
async function fit(asset: ImagePickerAsset, size: PictureSize): Promise<MediaAsset> {
  const { uri, width, height, fileSize, mimeType, fileName } = asset;
  const { maxWidth = Infinity, maxHeight = Infinity, quality } = size;
  const name = fileName ?? uri.slice(uri.lastIndexOf('/') + 1);
  // The smaller ratio keeps both sides within their limits: 4000 by 3000 into 1000 by 1000 gives
  // 0.25 and 0.33, so it becomes 1000 by 750. Without limits this is Infinity and the file stays
  // as it is.
  const scale = Math.min(maxWidth / width, maxHeight / height);
  if (scale >= 1 || asset.type !== 'image') {
    // The picker may leave out the size; then the file itself tells it.
    const bytes = fileSize ?? new File(uri).size;
    return { uri, width, height, fileSize: bytes, type: mimeType, fileName: name };
  }
  const wanted = { width: Math.round(width * scale), height: Math.round(height * scale) };
  const picture = await ImageManipulator.manipulate(uri).resize(wanted).renderAsync();
  const saved = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  // What is saved is a JPEG whatever came in, so the ending changes too: a.b.png becomes a.b.jpg.
  const fileNameJpeg = `${name.replace(/\.[^.]*$/, '')}.jpg`;
  return {
    ...wanted,
    uri: saved.uri,
    fileSize: new File(saved.uri).size,
    type: 'image/jpeg',
    fileName: fileNameJpeg,
  };
}

const fitAll = (assets: ImagePickerAsset[] | null, size: PictureSize) =>
  assets?.length ? Promise.all(assets.map((asset) => fit(asset, size))) : null;

export const media: Media = {
  async camera(options = {}) {
    const { quality = 1 } = options;
    try {
      await requestCameraPermissionsAsync();
      const { assets } = await launchCameraAsync({
        mediaTypes: KINDS.photo,
        quality,
        cameraType: CameraType.back,
      });
      // Awaited here, so that a failure while scaling also reaches the catch.
      return await fitAll(assets, options);
    } catch {
      return null;
    }
  },
  async gallery({ mediaType = 'photo', limit = 1, ...size } = {}) {
    try {
      const { assets } = await launchImageLibraryAsync({
        mediaTypes: KINDS[mediaType],
        quality: size.quality ?? 1,
        allowsMultipleSelection: limit !== 1,
        selectionLimit: limit,
      });
      return await fitAll(assets, size);
    } catch {
      return null;
    }
  },
  async videoFrame(uri, atMs) {
    return (await getThumbnailAsync(await files.locate(uri), { time: atMs })).uri;
  },
};
