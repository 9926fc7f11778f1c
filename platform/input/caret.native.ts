import type { HostInstance, TextInputChangeEvent, TextInputInstance } from 'react-native';

export const caretAfter = ({ nativeEvent: { selection, text } }: TextInputChangeEvent): number =>
  selection?.end ?? text.length;

/** The text itself comes from React Native, which leaves the caret wherever the system moves it. */
export const putCaret = (input: HostInstance, _shown: string, place: number) =>
  (input as TextInputInstance).setSelection(place, place);
