import { NativeModules } from 'react-native';
import { files } from './files';
import type { TextBlock, TextRecognition } from './textRecognition.types';

export type { TextBlock } from './textRecognition.types';

/**
 * The native half of `@react-native-ml-kit/text-recognition`. Its own front is written in a way that
 * our compiler settings refuse, and adds nothing.
 */
type Recognizer = {
  recognize(address: string, script: 'Latin'): Promise<{ blocks: TextBlock[] }>;
};

export const textRecognition: TextRecognition = {
  async recognize(uri) {
    const recognizer = NativeModules.TextRecognition as Recognizer;
    const { blocks } = await recognizer.recognize(await files.locate(uri), 'Latin');
    return blocks.map(({ text }) => ({ text }));
  },
};
