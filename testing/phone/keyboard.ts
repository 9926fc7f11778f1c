import { isAndroid } from './device.ts';
import { onCommand, roots, send, type View, within } from './drawing.ts';
import { emit } from './events.ts';
import { enter, fieldOf, select, textIn } from './textFields.ts';

const PAGE = { screenX: 0, width: 360 };
const OPEN = { ...PAGE, screenY: 480, height: 300 };
const CLOSED = { ...PAGE, screenY: 780, height: 0 };

/** The field that the seller types into. Its keyboard stays open until another place is touched. */
let focused: View | undefined;
let isOpen = false;

function move(opens: boolean) {
  if (isOpen === opens) return;
  isOpen = opens;
  const [before, after] = opens ? [CLOSED, OPEN] : [OPEN, CLOSED];
  const event = isAndroid
    ? { duration: 0, easing: 'keyboard', endCoordinates: after }
    : { duration: 250, easing: 'keyboard', startCoordinates: before, endCoordinates: after };
  const name = opens ? 'Show' : 'Hide';
  if (!isAndroid) for (const first of ['ChangeFrame', name]) emit(`keyboardWill${first}`, event);
  emit(`keyboardDid${name}`, event);
}

export function focus(field: View) {
  if (focused?.tag !== field.tag) {
    leave();
    focused = field;
    fieldOf(field).isFocused = true;
    send(field, 'topFocus');
    // The finger meets the empty part behind the text.
    const { length } = textIn(field);
    select(field, field.props.selectTextOnFocus ? 0 : length, length);
  }
  move(true);
}

function leave() {
  const field = focused;
  focused = undefined;
  // One that has gone with its page gets nothing more.
  if (!field || ![...within(roots())].some(({ tag }) => tag === field.tag)) return;
  fieldOf(field).isFocused = false;
  send(field, 'topEndEditing', { text: textIn(field) });
  send(field, 'topBlur');
}

const INTO = 'Paste ';

/** A key of the keyboard, also of one with a wire; "Paste 1500" is what the menu over the field does. */
export function pressKey(key: string) {
  if (!focused) throw new Error(`No field is there for ${key}`);
  const { text, start, end } = fieldOf(focused);
  const isCaret = start === end;
  if (key === 'ArrowLeft') select(focused, isCaret ? Math.max(0, start - 1) : start);
  else if (key === 'ArrowRight') select(focused, isCaret ? Math.min(text.length, end + 1) : end);
  else if (key === 'Backspace') enter(focused, '', isCaret ? Math.max(0, start - 1) : start, end);
  else if (key === 'Delete') enter(focused, '', start, isCaret ? end + 1 : end);
  else enter(focused, key.replace(INTO, ''), start, end);
}

/** Selects a part of the field that is typed into, or puts the caret there. */
export function choose(start: number, end: number) {
  if (focused) select(focused, start, end);
}

/** The text with both ends of what is selected as "|", or its caret. */
export function markedText() {
  if (!focused) return undefined;
  const { text, start, end } = fieldOf(focused);
  const selected = start === end ? '|' : `|${text.slice(start, end)}|`;
  return text.slice(0, start) + selected + text.slice(end);
}

/** The back key closes it first, and the field stays chosen. */
export function closeKeyboard() {
  const wasOpen = isOpen;
  move(false);
  return wasOpen;
}

onCommand((view, name) => {
  if (name === 'focus') focus(view);
  if (name === 'blur' && focused?.tag === view.tag) {
    leave();
    move(false);
  }
});
