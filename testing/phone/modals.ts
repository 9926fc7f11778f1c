import { timeGlobals } from './clock.ts';
import { isAndroid } from './device.ts';
import { onDrawn, roots, send, textOf, type View, within } from './drawing.ts';
import { fault } from './faults.ts';
import { closeKeyboard } from './keyboard.ts';

/** A modal that the system shows or is still closing, and the one that it lies over. */
type Shown = { view: View; over: View | undefined; isLeaving: boolean };

const { setTimeout } = timeGlobals;
const SHOWING_MS = 20;
const FADING_MS = 400;

let shown: Shown[] = [];
const dropped = new Set<number>();

const isModal = ({ name }: View) => name.endsWith('ModalHostView');
const isSame = (a?: View, b?: View) => a?.tag === b?.tag;

/** All that should show, each after the one that it lies in. */
function wanted(views: readonly View[], over?: View): { view: View; over: View | undefined }[] {
  return views.flatMap((view) => {
    if (!isModal(view)) return wanted(view.children, over);
    if (view.props.visible === false) return [];
    return [{ view, over }, ...wanted(view.children, view)];
  });
}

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
  modal.isLeaving = true;
  const isFading = !isAndroid && modal.view.props.animationType === 'fade';
  const end = () => {
    shown = shown.filter((other) => other !== modal);
    // An unmounted one tells nobody.
    const isMounted = [...within(roots())].some((view) => isSame(view, modal.view));
    if (!isAndroid && isMounted) send(modal.view, 'topDismiss');
  };
  if (isAndroid) end();
  else setTimeout(end, isFading ? FADING_MS : SHOWING_MS);
}

onDrawn(() => {
  const now = wanted(roots());
  for (const modal of shown) {
    if (!modal.isLeaving && !now.some(({ view }) => isSame(view, modal.view))) dismiss(modal);
  }
  for (const { view, over } of now) {
    if (!dropped.has(view.tag) && !shown.some((modal) => isSame(modal.view, view))) {
      present(view, over);
    }
  }
});

/** Those that stand open, as they are drawn now, the newest last. */
export function modals(): View[] {
  const views = [...within(roots())];
  return shown.flatMap((modal) => views.find((view) => isSame(view, modal.view)) ?? []);
}
