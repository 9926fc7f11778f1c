import type { GestureResponderEvent } from 'react-native';

const FINGER = 8;

/** A phone's text fields scroll under the finger, too. */
export function swipeStart({ target }: GestureResponderEvent) {
  const { tagName = '' } = target as unknown as Partial<Element>;
  return tagName.includes('TextInput') ? Infinity : FINGER;
}
