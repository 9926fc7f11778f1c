import { digitsOf } from '../../foundation/text';

/** A text after a key or a paste: what stood before the caret, what is new, and what follows. */
export type Edit = { before: string; entered: string; behind: string };

/** What was shown and selected before it, and where the part begins that can be typed into. */
export type Shown = { text: string; start: number; end: number; first: number };

export function editOf(shown: Shown, text: string, caret: number): Edit {
  const tail = text.slice(caret);
  const place = shown.text.length - tail.length;
  const from = Math.min(shown.start, caret);
  const isKnown = shown.text.endsWith(tail) && text.startsWith(shown.text.slice(0, from));
  // A fast key meets the text that an earlier one has left, before it was written out.
  if (!isKnown) return { before: text.slice(0, caret), entered: '', behind: tail };
  return {
    before: text.slice(0, from),
    entered: text.slice(from, caret),
    behind: shown.text.slice(Math.max(shown.first, place)),
  };
}

/** Of a number: a key that deletes nothing but a dot deletes the digit beyond it. */
export function numberEditOf(shown: Shown, text: string, caret: number): Edit {
  const edit = editOf(shown, text, caret);
  const { before, entered, behind } = edit;
  const deleted = shown.text.slice(caret, caret + shown.text.length - text.length);
  const isSign = /^[^\d,]+$/.test(deleted) && digitsOf(text) === digitsOf(shown.text);
  if (entered !== '' || shown.start !== shown.end || !isSign) return edit;
  return caret < shown.start
    ? { before: before.replace(/\d(?=\D*$)/, ''), entered, behind }
    : { before, entered, behind: behind.replace(/\d/, '') };
}

/** As far from the end as it was typed; where signs have moved, before the same digit. */
export function placeIn(shown: string, behind: string) {
  const place = Math.max(0, shown.length - behind.length);
  const digits = digitsOf(behind).length;
  if (digitsOf(shown.slice(place)).length === digits) return place;
  return shown.search(new RegExp(`(\\d\\D*){${digits}}$`));
}
