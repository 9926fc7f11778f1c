import { isAndroid } from './device.ts';
import { onCommand, roots, send, type View, within } from './drawing.ts';
import { emit } from './events.ts';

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
    send(field, 'topFocus');
  }
  move(true);
}

function leave() {
  const field = focused;
  focused = undefined;
  // One that has gone with its page gets nothing more.
  if (!field || ![...within(roots())].some(({ tag }) => tag === field.tag)) return;
  send(field, 'topEndEditing', { text: field.props.text });
  send(field, 'topBlur');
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
