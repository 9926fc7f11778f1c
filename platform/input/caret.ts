import { useLayoutEffect, useRef } from 'react';
import type { TextInputChangeEvent } from 'react-native';

/**
 * For a field that rewrites what is typed: a browser then sends the caret to the end. Give the
 * field the returned `onChange`; the caret stays as far from the end as it was typed.
 */
export function useCaret(text: string) {
  const typed = useRef<{ field: HTMLInputElement; behind: number }>(undefined);
  const putBack = () => {
    if (!typed.current) return;
    const { field, behind } = typed.current;
    const caret = Math.max(0, field.value.length - behind);
    if (document.activeElement === field) field.setSelectionRange(caret, caret);
    typed.current = undefined;
  };
  useLayoutEffect(putBack, [text]);
  return ({ nativeEvent }: TextInputChangeEvent) => {
    const field = nativeEvent.target as unknown as HTMLInputElement;
    const caret = field?.selectionEnd;
    if (typeof caret !== 'number') return;
    typed.current = { field, behind: field.value.length - caret };
    // A refused key changes no text, and so renders nothing again.
    queueMicrotask(putBack);
  };
}
