/*
 * Tells videos by their type; an asset without one is none.
 */
import type { MediaAsset } from '../../platform/files/media';

export const isVideo = ({ type }: MediaAsset) => type?.includes('video') ?? false;
