/*
 * Runs ML Kit's recognizer on what files.locate gives for the uri and keeps only each block's
 * text, not its position.
 */
import TextRecognizer from '@react-native-ml-kit/text-recognition';
import { files } from './files';
import type { TextRecognition } from './textRecognition.types';

export type { TextBlock } from './textRecognition.types';

export const textRecognition: TextRecognition = {
  async recognize(uri) {
    const { blocks } = await TextRecognizer.recognize(await files.locate(uri));
    return blocks.map(({ text }) => ({ text }));
  },
};
