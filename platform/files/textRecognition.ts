import type { TextRecognition } from './textRecognition.types';

export type { TextBlock } from './textRecognition.types';

/** A browser reads no photos: the seller types what is written on them. */
export const textRecognition: TextRecognition = { recognize: async () => [] };
