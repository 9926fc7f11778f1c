import { useLayoutEffect, useReducer, useRef } from 'react';
import type {
  HostInstance,
  TextInputChangeEvent,
  TextInputSelectionChangeEvent,
} from 'react-native';
import { caretAfter, putCaret } from '../../platform/input/caret';
import { editOf, numberEditOf, placeIn, type Edit } from './edit';

/** Between these places stand the digits of a number that is written with signs. */
export type Digits = readonly [first: number, last: number];

/** The text as it is meant, and its parts. */
export type Change = (text: string, edit: Edit) => void;

type Field = { shown: string; digits?: Digits; change?: Change };

type Typed = { text: string; caret: number; behind: string };

/**
 * For a field that may rewrite what is typed: its caret stands only among the digits, and after
 * each key as far from the end as it was typed.
 */
export function useCaret({ shown, digits, change }: Field) {
  const [first, last] = digits ?? [0, shown.length];
  const input = useRef<HostInstance>(undefined);
  const caretAfterKey = useRef<number>(undefined);
  /** Counted from the end, where it stays when something else changes the text. */
  const selected = useRef({ start: 0, end: 0 });
  /** Not yet written out. */
  const typed = useRef<Typed>(undefined);
  /** Where Android will report the caret; until then it tells of places on the way there. */
  const awaited = useRef<number>(undefined);
  const isTouched = useRef(false);
  const [, render] = useReducer((count: number) => count + 1, 0);

  function keep(start: number, end: number) {
    selected.current = { start: shown.length - start, end: shown.length - end };
  }

  function put(wanted: number, from: number) {
    const place = Math.max(first, Math.min(wanted, last));
    keep(place, place);
    awaited.current = place === from ? undefined : place;
    if (input.current) putCaret(input.current, shown, place);
  }

  useLayoutEffect(() => {
    if (!typed.current) return;
    const { text, caret, behind } = typed.current;
    typed.current = undefined;
    awaited.current = undefined;
    if (text === shown) keep(caret, caret);
    else put(placeIn(shown, behind), caret);
  });

  return {
    onChange(event: TextInputChangeEvent) {
      input.current = event.currentTarget as HostInstance;
      caretAfterKey.current = caretAfter(event);
    },
    onChangeText(text: string) {
      const caret = caretAfterKey.current ?? text.length;
      caretAfterKey.current = undefined;
      const start = Math.max(0, shown.length - selected.current.start);
      const end = Math.max(0, shown.length - selected.current.end);
      const edit = (digits ? numberEditOf : editOf)(
        { text: shown, start, end, first },
        text,
        caret,
      );
      typed.current = { text, caret, behind: edit.behind };
      // A refused key changes nothing else.
      render();
      change?.(edit.before + edit.entered + edit.behind, edit);
    },
    onTouchStart() {
      isTouched.current = true;
    },
    onSelectionChange({ currentTarget, nativeEvent }: TextInputSelectionChangeEvent) {
      const { start, end } = nativeEvent.selection;
      const text = 'text' in nativeEvent ? nativeEvent.text : undefined;
      const isOnItsWay = start === end && start !== (awaited.current ?? start);
      if (typed.current || (text === undefined ? isOnItsWay : text !== shown)) return;
      const isTap = isTouched.current || ('type' in nativeEvent && nativeEvent.type === 'mouseup');
      isTouched.current = false;
      awaited.current = undefined;
      keep(start, end);
      input.current = currentTarget as HostInstance;
      if (start !== end || (start >= first && start <= last)) return;
      // An amount on the right has its empty part in front: a tap there means to go on typing.
      put(start === 0 && isTap ? last : start, start);
    },
  };
}
