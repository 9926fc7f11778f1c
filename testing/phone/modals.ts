import { timeGlobals } from './clock.ts';
import { isAndroid } from './device.ts';
import { onDrawn, roots, send, textOf, type View, within } from './drawing.ts';
import { fault } from './faults.ts';
import { closeKeyboard } from './keyboard.ts';

/** A modal that the system shows or is still closing, and the one that it is over. */
type Shown = { view: View; over: View | undefined; isLeaving: boolean };

const { setTimeout } = timeGlobals;
const SHOWING_MS = 20;
const FADING_MS = 400;

let shown: Shown[] = [];
const dropped = new Set<number>();

const isModal = ({ name }: View) => name.endsWith('ModalHostView');
const isSame = (a?: View, b?: View) => a?.tag === b?.tag;
const isMounted = (view: View) => [...within(roots())].some((other) => isSame(other, view));

type Found = { view: View; inner: Found[] };

/** A part of the page that didn't change is the same object as before. */
const known = new WeakMap<View, Found[]>();

function modalsIn(view: View): Found[] {
  const before = known.get(view);
  if (before) return before;
  const inner = view.children.flatMap(modalsIn);
  const found = isModal(view) ? [{ view, inner }] : inner;
  known.set(view, found);
  return found;
}

/** All that should show, each after the one that it is in. */
const wanted = (found: Found[], over?: View): Pick<Shown, 'view' | 'over'>[] =>
  found
    .filter(({ view }) => view.props.visible !== false)
    .flatMap(({ view, inner }) => [{ view, over }, ...wanted(inner, view)]);

function present(view: View, over: View | undefined) {
  // iOS shows one over the page and one over each modal, and drops every other without a word.
  if (!isAndroid && shown.some((other) => isSame(other.over, over))) {
    dropped.add(view.tag);
    fault(`An iPhone doesn't show a modal while another stands: ${textOf(view).slice(0, 200)}`);
    return;
  }
  shown.push({ view, over, isLeaving: false });
  // The field below it can't be typed into any more.
  closeKeyboard();
  setTimeout(() => send(view, 'topShow'), SHOWING_MS);
}

function dismiss(modal: Shown) {
  if (!isAndroid && shown.some(({ over, isLeaving }) => isSame(over, modal.view) && !isLeaving)) {
    fault(`An iPhone closes only what lies over a modal: ${textOf(modal.view).slice(0, 200)}`);
  }
  modal.isLeaving = true;
  const isFading = !isAndroid && modal.view.props.animationType === 'fade';
  const end = () => {
    shown = shown.filter((other) => other !== modal);
    // An unmounted one calls nobody.
    if (!isAndroid && isMounted(modal.view)) send(modal.view, 'topDismiss');
  };
  if (isAndroid) end();
  else setTimeout(end, isFading ? FADING_MS : SHOWING_MS);
}

onDrawn(() => {
  const now = wanted(roots().flatMap(modalsIn));
  // What is unmounted goes before anything else changes, the inner views before those around them.
  const unmounted = shown.filter(({ view }) => !isMounted(view)).toReversed();
  for (const modal of [...unmounted, ...shown]) {
    const rendered = now.find(({ view }) => isSame(view, modal.view));
    if (rendered) modal.view = rendered.view;
    else if (!modal.isLeaving) dismiss(modal);
  }
  for (const { view, over } of now) {
    if (!dropped.has(view.tag) && !shown.some((modal) => isSame(modal.view, view))) {
      present(view, over);
    }
  }
});

/** Those that are open, the newest last. */
export const modals = (): View[] => shown.map(({ view }) => view);
