import { getExtFile } from '../../../foundation/files';
import type { PickedDocument } from '../../../platform/files/files';
import type { MediaAsset } from '../../../platform/files/media';
import type { ProductAsset, ProductDetail } from '../../../services/types/product';
import type { ProductMedia, ProductMediaList } from '../types';

/** Photos, video and documents of a product. A list without entries is null. */
export type Media = {
  image: ProductMediaList | null;
  video: ProductMediaList | null;
  /** The last picked video was too large. */
  videoError: boolean;
  supportedFile: ProductMediaList | null;
  /** The certificate of the TKDN value. */
  certificate: ProductMedia | null;
  /** The last picked certificate was too large: the one before stays. */
  certificateError: boolean;
  /** What the seller took out: it is sent with a stored product's changes. */
  delAssets: ProductMedia[];
};

export const NO_MEDIA: Media = {
  image: null,
  video: null,
  videoError: false,
  supportedFile: null,
  certificate: null,
  certificateError: false,
  delAssets: [],
};

const PHOTOS = 10;
const PHOTOS_AT_ONCE = 5;
const VIDEO_BYTES = 10_000_000;
const CERTIFICATE_BYTES = 5_000_000;

const listOf = (assets: ProductMedia[]) => (assets.length > 0 ? { assets } : null);

const TYPES: Partial<Record<string, string>> = { image: 'image/jpeg', video: 'video/mp4' };

function storedEntry(asset: ProductAsset): ProductMedia {
  const { type = '', asset_ref = '', originalname } = asset;
  const ending = getExtFile(asset_ref);
  const isFile = type === 'product_file';
  return {
    ...asset,
    fileName: asset_ref.slice(asset_ref.lastIndexOf('/') + 1),
    uri: `https://${asset_ref}`,
    type: TYPES[type] ?? `${type}/${ending}`,
    ...(isFile && { originalname: originalname ?? `File Pendukung.${ending}` }),
    isEdit: 1,
  };
}

function storedCertificate({ tkdn_ref }: ProductDetail): ProductMedia | null {
  if (!tkdn_ref) return null;
  const [ending = ''] = getExtFile(tkdn_ref).split('?');
  const type = ending === 'pdf' ? 'application/pdf' : 'image/';
  return { uri: `https://${tkdn_ref}`, type, name: `file_tkdn.${ending}`, isEdit: 1 };
}

export function openingMedia(product?: ProductDetail): Media {
  if (!product) return NO_MEDIA;
  const stored = (kind: string) =>
    (product.assets ?? []).filter(({ type }) => type === kind).map(storedEntry);
  return {
    ...NO_MEDIA,
    // Some old products have no photo; they can be changed all the same.
    image: { assets: stored('image') },
    video: listOf(stored('video')),
    supportedFile: listOf(stored('product_file')),
    certificate: storedCertificate(product),
  };
}

const heldBy = (list: ProductMediaList | null) => list?.assets ?? [];

/** How many photos the gallery lets the seller choose. */
export const photosWanted = ({ image }: Media) =>
  Math.min(PHOTOS_AT_ONCE, PHOTOS - heldBy(image).length);

export function withPhotos({ image }: Media, picked: readonly MediaAsset[]): Partial<Media> {
  const photos = [...heldBy(image), ...picked.slice(0, PHOTOS_AT_ONCE)];
  return { image: listOf(photos.slice(0, PHOTOS)) };
}

export function without(media: Media, kind: 'image' | 'supportedFile', index: number) {
  const assets = heldBy(media[kind]);
  return {
    [kind]: listOf(assets.filter((_, place) => place !== index)),
    delAssets: [...media.delAssets, ...assets.slice(index, index + 1)],
  };
}

/** The new video in place of the old one; null for none. */
export function withVideo(media: Media, picked: readonly MediaAsset[] | null): Partial<Media> {
  const videoError = (picked?.[0]?.fileSize ?? 0) > VIDEO_BYTES;
  const stored = heldBy(media.video).filter(({ isEdit }) => isEdit === 1);
  return {
    videoError,
    video: picked && !videoError ? { assets: [...picked] } : null,
    delAssets: [...media.delAssets, ...stored],
  };
}

export function withCertificate(picked: PickedDocument | undefined): Partial<Media> {
  if (!picked) return {};
  const certificateError = (picked.size ?? 0) > CERTIFICATE_BYTES;
  return certificateError ? { certificateError } : { certificateError, certificate: picked };
}

export function withFiles({ supportedFile }: Media, picked: PickedDocument[]): Partial<Media> {
  const files = picked.map(({ name, size, ...file }) => ({
    ...file,
    fileName: name,
    originalname: name,
    fileSize: size,
  }));
  return { supportedFile: listOf([...heldBy(supportedFile), ...files]) };
}
