import { isAndroid } from './device.ts';
import { onDrawn, responder, roots, textOf, type View } from './drawing.ts';
import { fault } from './faults.ts';

const isList = ({ name }: View) => name.endsWith('ScrollView');
const isRow = ({ name, props }: View) =>
  name === 'AndroidHorizontalScrollView' && props.scrollEnabled !== false;

const nameOf = (view: View) => textOf(view).slice(0, 200);
const told = new Set<number>();

/** A part of the page that didn't change is the same object as before. */
const known = new WeakMap<View, View[]>();

/**
 * Rows from which Android takes the finger when they are inside another: React Native leaves a touch
 * only to an inner row that has `nestedScrollEnabled`.
 */
function weakRows(view: View): View[] {
  const before = known.get(view);
  if (before) return before;
  const inner = view.children.flatMap(weakRows);
  const found = rowsOf(view, inner);
  known.set(view, found);
  return found;
}

function rowsOf(view: View, inner: View[]): View[] {
  // A modal is a window of its own.
  if (view.name.endsWith('ModalHostView')) return [];
  if (!isRow(view)) return inner;
  for (const row of inner) {
    if (!told.has(row.tag)) fault(`A swipe on it moves the row around it: ${nameOf(row)}`);
    told.add(row.tag);
  }
  return view.props.nestedScrollEnabled === true ? [] : [view];
}

if (isAndroid) onDrawn(() => void roots().flatMap(weakRows));

/** Whether it begins where the view around it ends: Android's lists take no finger out there. */
const hangsOutside = ({ props }: View) =>
  ['top', 'right', 'bottom', 'left'].some((side) => props[side] === '100%');

/**
 * Called as a finger touches a view. While something around a list answers the finger, neither
 * system scrolls the list.
 */
export function checkList(touched: View, around: readonly View[]) {
  const views = [touched, ...around];
  if (isAndroid && views.slice(views.findIndex(isList)).some(hangsOutside) && views.some(isList)) {
    fault(`It hangs out of the view around it, and can't be scrolled: ${nameOf(touched)}`);
  }
  const answering = views.findIndex(({ tag }) => tag === responder()?.tag);
  const list = views.slice(0, Math.max(0, answering)).find(isList);
  if (list) fault(`Nobody can scroll this from ${nameOf(touched)}: ${nameOf(list)}`);
}

/** Called while a finger swipes: Android's lists take it as soon as it strays, unless told not to. */
export function checkSwipe(around: readonly View[]) {
  if (isAndroid && !responder()?.isAlone && around.some(isList)) fault('A list takes this swipe');
}
