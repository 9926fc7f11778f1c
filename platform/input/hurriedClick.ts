import { beginTouch, cancelTouch, endTouch } from './hurriedTouch';
import { shownView } from './shownView';

const TOUCH = ['touchstart', 'touchmove', 'touchend', 'touchcancel'];
const CLICK = ['mousedown', 'mouseup', 'click'];

const spotOf = ({ clientX, clientY, timeStamp }: MouseEvent) => ({
  x: clientX,
  y: clientY,
  at: timeStamp,
});

/**
 * Keeps the touches of a hurried finger, and the further clicks of a double click, from whatever has
 * come up under them: a sheet, another screen, the next step of a form. Returns the call that ends it.
 */
export function dropHurriedPresses() {
  const ending = new AbortController();
  const settings = { capture: true, signal: ending.signal };
  const page = globalThis.document;
  /** What showed as the present press began. A screen reader's clicks come without one. */
  let view: number | undefined;
  let isFinger = false;
  let isHurried = false;
  /** What showed at the mouse's last click that counted. */
  let met = shownView();

  function begin(event: PointerEvent) {
    // Further fingers share the lot of the first.
    if (!event.isPrimary) return;
    view = shownView();
    isFinger = event.pointerType !== 'mouse';
    isHurried = isFinger && beginTouch(spotOf(event));
  }
  const end = (event: PointerEvent) => isFinger && endTouch(spotOf(event));
  // A browser counts a mouse's clicks well, but those of a finger from one again after every third.
  function count({ detail }: MouseEvent) {
    if (isFinger) return;
    isHurried = detail > 1 && met !== shownView();
    if (!isHurried) met = shownView();
  }
  const drop = (event: Event) => {
    if (isHurried) event.stopPropagation();
  };
  const dropClick = (event: MouseEvent) => {
    // One without a count comes from the keyboard or the app itself.
    if (event.detail === 0 || view === undefined) return;
    const isLate = event.type === 'click' && view !== shownView();
    if (!isHurried && !isLate) return;
    event.stopPropagation();
    event.preventDefault();
  };
  const forget = () => {
    view = undefined;
  };
  // The browser scrolls with the finger from here on.
  const cancel = () => {
    cancelTouch();
    forget();
  };

  page?.addEventListener('pointerdown', begin, settings);
  page?.addEventListener('pointerup', end, settings);
  page?.addEventListener('pointercancel', cancel, settings);
  page?.addEventListener('mousedown', count, settings);
  for (const type of TOUCH) page?.addEventListener(type, drop, settings);
  for (const type of CLICK) page?.addEventListener(type as 'click', dropClick, settings);
  page?.addEventListener('click', forget, settings);
  return () => ending.abort();
}
