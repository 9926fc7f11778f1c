import type { MediaAsset } from '../../platform/media';

export const isVideo = ({ type }: MediaAsset) => type?.includes('video') ?? false;
