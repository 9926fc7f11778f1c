/** A photo or video from the camera or the gallery, or one that the server keeps. */
export type MediaAsset = {
  uri: string;
  /** In bytes; absent for a file of the server. */
  fileSize?: number;
  type?: string;
  fileName?: string;
  width?: number;
  height?: number;
};

/** A pick as the app's screens pass it on. */
export type MediaPickResult = { didCancel?: boolean; assets?: MediaAsset[] };

export type MediaType = 'photo' | 'video' | 'mixed';

export type PictureSize = {
  /** 0 to 1; 1, or none, leaves the picture as it was taken. */
  quality?: number;
  maxWidth?: number;
  maxHeight?: number;
  /** A photo of more bytes is made smaller; 5 MB when left out. */
  maxBytes?: number;
};

/**
 * Picks are null when the seller backed out, when the camera or gallery failed, and when no picture
 * could be drawn.
 */
export type Media = {
  /** Takes one photo with the back camera. `purpose` says for `left` what it is for. */
  camera(options?: PictureSize & { purpose?: string }): Promise<MediaAsset[] | null>;
  /**
   * Android may end the app while the camera is open. The next run gets the photo here, once, with
   * the purpose that the camera was opened for.
   */
  left?(size?: PictureSize): Promise<{ purpose: string; photo: MediaAsset } | null>;
  /** `limit` is how many may be chosen, 1 when left out; 0 sets no limit. */
  gallery(
    options?: PictureSize & { mediaType?: MediaType; limit?: number },
  ): Promise<MediaAsset[] | null>;
  /** A still picture of a video; gives its address. */
  videoFrame(uri: string, atMs: number): Promise<string>;
};
