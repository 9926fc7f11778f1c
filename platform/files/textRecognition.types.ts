/** A paragraph as it is written on a photo. */
export type TextBlock = { text: string };

export type TextRecognition = {
  /** Reads a picked photo, block by block; none where nothing is found. Rejects when it fails. */
  recognize(uri: string): Promise<TextBlock[]>;
};
