import type { HostInstance, TextInputChangeEvent } from 'react-native';

/** Where a key or a paste has left the caret. A browser doesn't tell it of an e-mail field. */
export function caretAfter({ nativeEvent }: TextInputChangeEvent): number {
  const field = nativeEvent.target as Partial<HTMLInputElement> | undefined;
  return field?.selectionEnd ?? nativeEvent.text.length;
}

/** Puts the caret into the text that the field shows from now on. */
export function putCaret(input: HostInstance, shown: string, place: number) {
  const field = input as unknown as Partial<HTMLInputElement>;
  if (typeof field.selectionEnd !== 'number') return;
  // React puts a refused key's text back only later, and the caret would go to its end.
  if (field.value !== shown) field.value = shown;
  field.setSelectionRange?.(place, place);
}
