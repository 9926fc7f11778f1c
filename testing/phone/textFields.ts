import { timeGlobals } from './clock.ts';
import { isAndroid } from './device.ts';
import { onCommand, onDrawn, roots, send, type View, within } from './drawing.ts';

/** What the phone's own field holds. The app hears of it, and answers with what it should hold. */
type Field = {
  text: string;
  start: number;
  end: number;
  /** How much the app was told: an answer to less than that comes too late. */
  events: number;
  /** What the app rendered last. */
  rendered: string;
  /** The selection that the app knows of. */
  told: string;
  isFocused: boolean;
};

/** What the app wants to be done before the next frame. */
type Wish = { view: View; count: number; text: string | null; place?: [number, number] };

const { setTimeout } = timeGlobals;
const FRAME_MS = 16;

const fields = new Map<number, Field>();
let commands: Wish[] = [];
let renders: Wish[] = [];

const renderedIn = ({ props }: View) => String(props.text ?? '');

export function fieldOf(view: View): Field {
  const text = renderedIn(view);
  const field = fields.get(view.tag) ?? {
    text,
    start: 0,
    end: 0,
    events: 0,
    rendered: text,
    told: '0,0',
    isFocused: false,
  };
  fields.set(view.tag, field);
  return field;
}

/** What the seller reads there. */
export const textIn = (view: View) => fields.get(view.tag)?.text ?? renderedIn(view);

/** An iPhone tells the text, too. */
function tellSelection(view: View) {
  const field = fieldOf(view);
  const { text, start, end, events: eventCount } = field;
  if (!field.isFocused || field.told === `${start},${end}`) return;
  field.told = `${start},${end}`;
  const selection = { start, end };
  send(view, 'topSelectionChange', isAndroid ? { selection } : { selection, text, eventCount });
}

export function select(view: View, start: number, end = start) {
  Object.assign(fieldOf(view), { start, end });
  tellSelection(view);
}

/** A key or a paste: this takes the place of what is between the two. */
export function enter(view: View, entered: string, start: number, end: number) {
  const field = fieldOf(view);
  const text = field.text.slice(0, start) + entered + field.text.slice(end);
  if (text === field.text) return select(view, start + entered.length);
  const caret = start + entered.length;
  // Android counts its own note of the new text, too.
  const events = field.events + (isAndroid ? 2 : 1);
  Object.assign(field, { text, start: caret, end: caret, events });
  const selection = { start: caret, end: caret };
  send(view, 'topChange', { text, eventCount: events, selection });
  tellSelection(view);
}

/** Android keeps a caret inside a text in its proportion, and one at its end there. */
function androidReplaces(field: Field, text: string) {
  const { length } = field.text;
  const move = (place: number) =>
    place === length ? text.length : Math.floor((place * text.length) / length);
  Object.assign(field, { text, start: move(field.start), end: move(field.end) });
}

function runOnAndroid({ view, count, text, place }: Wish) {
  const field = fieldOf(view);
  if (count < field.events) return;
  const fromEnd = field.text.length - field.start;
  const isCaret = field.start === field.end;
  if (text !== null) {
    androidReplaces(field, text);
    tellSelection(view);
  }
  const { length } = field.text;
  const [start, end] = place ?? (isCaret ? [length - fromEnd, length - fromEnd] : [-1, -1]);
  if (start === -1) return;
  const clamp = (wanted: number) => Math.max(0, Math.min(wanted, length));
  select(view, clamp(start), clamp(end));
}

/** An iPhone keeps the caret as far from the end, and tells nobody what the app has done. */
function runOnIphone({ view, count, text, place }: Wish) {
  const field = fieldOf(view);
  if (count !== field.events) return;
  if (text !== null && text !== field.text) {
    const caret = Math.max(0, text.length - (field.text.length - field.start));
    Object.assign(field, { text, start: caret, end: caret });
  }
  if (!place || Math.min(...place) < 0 || Math.max(...place) > field.text.length) return;
  Object.assign(field, { start: place[0], end: place[1] });
  field.told = place.join();
}

/** Android runs an app's commands before it shows what was rendered before them. */
function showFrame() {
  const wishes = isAndroid ? [...commands, ...renders] : [...renders, ...commands];
  commands = [];
  renders = [];
  for (const wish of wishes) (isAndroid ? runOnAndroid : runOnIphone)(wish);
}

function wish(list: Wish[], one: Wish) {
  if (commands.length + renders.length === 0) setTimeout(showFrame, FRAME_MS);
  list.push(one);
}

onDrawn(() => {
  if (fields.size === 0) return;
  for (const view of within(roots())) {
    const field = fields.get(view.tag);
    const text = renderedIn(view);
    if (!field || field.rendered === text) continue;
    field.rendered = text;
    wish(renders, { view, text, count: Number(view.props.mostRecentEventCount) });
  }
});

onCommand((view, name, [count, text, start, end]) => {
  if (name !== 'setTextAndSelection') return;
  wish(commands, {
    view,
    count: Number(count),
    text: text as string | null,
    place: [Number(start), Number(end)],
  });
});
