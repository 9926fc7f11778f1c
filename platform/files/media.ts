/*
 * Picks photos and videos through the browser's file dialog and draws still pictures of videos.
 * `camera` and `gallery` differ in the request and limit they hand to `take`, and turn its
 * rejections into null. `videoFrame` works on a video element that is never put on the page: it
 * waits for the first data, moves to the wanted time and draws what is there. Its failures reach
 * the caller.
 */
import { browserPage } from '../web/browserPage';
import { files } from './files';
import { holdFile } from './heldFiles';
import type { Media, MediaAsset, PictureSize } from './media.types';
import { drawn, takePictures } from './pictures';
import { readablePictures } from './readablePictures';

export type { MediaAsset, MediaPickResult, MediaType } from './media.types';

const ACCEPT = { photo: 'image/*', video: 'video/*', mixed: 'image/*,video/*' } as const;

/**
 * Whichever event comes first settles the promise; the other one then changes nothing.
 */
const happened = (target: EventTarget, event: string) =>
  new Promise<void>((resolve, reject) => {
    target.addEventListener(event, () => resolve(), { once: true });
    target.addEventListener('error', () => reject(new Error('No video')), { once: true });
  });

const nothing = () => null;
const nameOf = ({ name }: File) => name;

async function take(
  request: Parameters<typeof browserPage.chooseFiles>[0],
  size: PictureSize,
  limit: number,
): Promise<MediaAsset[] | null> {
  const chosen = await browserPage.chooseFiles(request);
  // A browser can't limit the choice itself.
  const taken = limit > 0 ? chosen.slice(0, limit) : chosen;
  return readablePictures(await takePictures(taken, size), taken.map(nameOf));
}

export const media: Media = {
  camera: (size = {}) => take({ accept: ACCEPT.photo, camera: true }, size, 1).catch(nothing),
  gallery: ({ mediaType = 'photo', limit = 1, ...size } = {}) =>
    take({ accept: ACCEPT[mediaType], multiple: limit !== 1 }, size, limit).catch(nothing),
  async videoFrame(uri, atMs) {
    const video = document.createElement('video');
    // `crossOrigin` has to be set before `src`: a video of another site loaded without it would
    // taint the canvas, which then can't be saved.
    Object.assign(video, { muted: true, preload: 'auto', crossOrigin: 'anonymous' });
    video.src = await files.locate(uri);
    await happened(video, 'loadeddata');
    const { videoWidth: width, videoHeight: height } = video;
    // Listens before the time is set, so that `seeked` can't be missed.
    const moved = happened(video, 'seeked');
    // Milliseconds become seconds and stop at the end: 2500 gives 2.5, or 2 in a video of two
    // seconds. An unknown duration is NaN and gives 0.
    video.currentTime = Math.min(atMs / 1000, video.duration || 0);
    await moved;
    const save = drawn(width, height, (on) => on.drawImage(video, 0, 0, width, height));
    return holdFile(await save());
  },
};
