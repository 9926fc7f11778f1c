/*
 * Plays image editing, video thumbnails, text recognition and video playback without decoding a
 * picture. Editing only keeps count of width and height: a context starts from a source, each step
 * changes its size and returns the same context, and rendering gives an image that can be saved as
 * a file of fitting length. What the camera or gallery would have given, such as the photo's size
 * and the written text, comes from picks.
 */
import { expoModule, SharedObject, SharedRef } from './expo.ts';
import { bytesAt, put } from './fileStore.ts';
import { picks } from './pickers.ts';

const BYTES_PER_POINT = 0.3;

class Image extends SharedRef {
  width: number;
  height: number;

  constructor(width: number, height: number) {
    super();
    [this.width, this.height] = [width, height];
  }
  async saveAsync({ format = 'jpeg' }: { format?: string } = {}) {
    const { width, height } = this;
    // The bytes are all zero and only their number matters: 1000 by 800 points give 240000 bytes.
    const bytes = new Uint8Array(Math.round(width * height * BYTES_PER_POINT));
    const uri = put('ImageManipulator', format === 'jpeg' ? 'jpg' : format, bytes);
    return { uri, width, height, base64: null };
  }
}

type Source = string | Image;
type Room = { maxWidth?: number; maxHeight?: number };
type Rectangle = { originX: number; originY: number; width: number; height: number };

/** What fails shows only when the picture is rendered. */
class Context extends SharedObject {
  #width: number;
  #height: number;
  #failure = '';

  constructor(source: Source, { maxWidth = Infinity, maxHeight = Infinity }: Room = {}) {
    super();
    // An address tells nothing of the size, so any file counts as big as picks.photo; an image
    // brings its own.
    const { width, height } = typeof source === 'string' ? picks.photo : source;
    // The 1 keeps a small picture from growing. With 4000 by 3000 and a maxWidth of 1000 the scale
    // is 0.25, which gives 1000 by 750.
    const scale = Math.min(1, maxWidth / width, maxHeight / height);
    [this.#width, this.#height] = [Math.round(width * scale), Math.round(height * scale)];
    const isUnreadable = typeof source === 'string' && (picks.isUnreadable || !bytesAt(source));
    if (isUnreadable) this.#failure = source;
  }
  resize({ width, height }: { width?: number | null; height?: number | null }) {
    // The scale is taken before either side changes. From 1600 by 1200, a width of 800 alone gives
    // 0.5 and so a height of 600; when both sides are given they are used as they are.
    const scale = (width ?? 0) / this.#width || (height ?? 0) / this.#height;
    this.#width = width ?? Math.round(this.#width * scale);
    this.#height = height ?? Math.round(this.#height * scale);
    return this;
  }
  rotate(angle: number) {
    // A turn by 90 or -90 swaps the sides, and one by 180 leaves them.
    if (angle % 180) [this.#width, this.#height] = [this.#height, this.#width];
    return this;
  }
  flip() {
    return this;
  }
  /**
   * The edges are measured against the size that earlier steps left, so the order of resize,
   * rotate and crop matters.
   */
  crop({ originX, originY, width, height }: Rectangle) {
    const isInside = originX >= 0 && originY >= 0;
    if (!isInside || originX + width > this.#width || originY + height > this.#height) {
      this.#failure = 'what to cut out lies outside';
    }
    [this.#width, this.#height] = [width, height];
    return this;
  }
  async renderAsync() {
    if (this.#failure) throw new Error(`Could not load the image: ${this.#failure}`);
    return new Image(this.#width, this.#height);
  }
}

export const ExpoImageManipulator = expoModule({
  manipulate: (source: Source, room?: Room) => new Context(source, room),
  Context,
  Image,
});

export const ExpoVideoThumbnails = expoModule({
  async getThumbnail(uri: string) {
    // A web address passes without a lookup, but a local one must be in the store.
    if (!bytesAt(uri) && !/^https?:/.test(uri)) throw new Error(`no video ${uri}`);
    return { uri: put('VideoThumbnails', 'jpg', new Uint8Array(1000)), width: 720, height: 1280 };
  },
});

export const TextRecognition = {
  async recognize(uri: string, script: string) {
    if (!bytesAt(uri)) throw new Error('Text recognition failed');
    if (script !== 'Latin') throw new Error(`Unsupported script ${script}`);
    // Each written line is a block of its own, and the text joins them, whatever picture was
    // given.
    return { text: picks.written.join('\n'), blocks: picks.written.map((text) => ({ text })) };
  },
};

class VideoPlayer extends SharedObject {
  play() {}
  pause() {}
  replace() {}
}

export const ExpoVideo = expoModule({
  VideoPlayer,
  VideoThumbnail: SharedRef,
  isPictureInPictureSupported: () => false,
});
