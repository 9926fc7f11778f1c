/*
 * Asks the platform for a still of a video. The uri is kept beside the answer, so after a change
 * the old still reads as '' at once.
 */
import { useEffect, useState } from 'react';
import { fileUrl } from '../../foundation/files';
import { media, type MediaAsset } from '../../platform/files/media';

export const isVideo = ({ type }: MediaAsset) => type?.includes('video') ?? false;

/** A still of a video, '' while there is none. */
export function useVideoFrame(uri: string | undefined, atMs = 10_000): string {
  const [frame, setFrame] = useState({ uri, address: '' });
  useEffect(() => {
    if (!uri) return undefined;
    // Drops an answer that comes after the uri has changed or the component has gone.
    let isShown = true;
    const show = (address: string) => isShown && setFrame({ uri, address });
    media.videoFrame(fileUrl(uri), atMs).then(show, () => show(''));
    return () => {
      isShown = false;
    };
  }, [uri, atMs]);
  return frame.uri === uri ? frame.address : '';
}
