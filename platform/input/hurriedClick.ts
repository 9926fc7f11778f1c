import { isHurriedAfter, isSamePlace, NOWHERE } from './hurriedTouch';

const PRESS_AREA = 'button, a, input, textarea, label, [role], [tabindex]';
const TOUCH = ['touchstart', 'touchmove', 'touchend', 'touchcancel'];
const CLICK = ['mousedown', 'mouseup', 'click'];

const areaOf = ({ target }: Event) =>
  target instanceof Element ? target.closest(PRESS_AREA) : null;
const spotOf = ({ clientX, clientY, timeStamp }: MouseEvent) => ({
  x: clientX,
  y: clientY,
  at: timeStamp,
});

/**
 * Keeps the further touches of a hurried finger, and the further clicks of a double click, from
 * whatever the first one has brought up under it: a sheet, another screen, the next page of a form.
 * Returns the call that ends it.
 */
export function dropHurriedPresses() {
  const ending = new AbortController();
  const settings = { capture: true, signal: ending.signal };
  const page = globalThis.document;
  let last = NOWHERE;
  let lastArea: Element | null = null;
  let isTouch = false;
  let isHurried = false;

  function judge(event: Event, isRepeated: boolean) {
    const area = areaOf(event);
    isHurried = isRepeated && area !== lastArea;
    if (!isHurried) lastArea = area;
  }
  function begin(event: PointerEvent) {
    isTouch = event.pointerType !== 'mouse';
    if (!isTouch) return;
    const next = spotOf(event);
    judge(event, isHurriedAfter(last, next));
    last = next;
  }
  const end = (event: PointerEvent) => {
    if (!isSamePlace(last, spotOf(event))) last = NOWHERE;
  };
  /** The browser scrolls with the finger from here on. */
  const cancel = () => {
    last = NOWHERE;
  };
  // A browser counts a mouse's clicks well, but those of a finger from one again after every third.
  const count = (event: MouseEvent) => isTouch || judge(event, event.detail > 1);
  const drop = (event: Event) => {
    if (isHurried) event.stopPropagation();
  };
  const dropClick = (event: MouseEvent) => {
    // What it began on may be gone by its end.
    const isStray = event.type === 'click' && event.detail > 1 && areaOf(event) !== lastArea;
    // A click without a count comes from the keyboard.
    if (!(isHurried || isStray) || event.detail === 0) return;
    event.stopPropagation();
    event.preventDefault();
  };

  page?.addEventListener('pointerdown', begin, settings);
  page?.addEventListener('pointerup', end, settings);
  page?.addEventListener('pointercancel', cancel, settings);
  page?.addEventListener('mousedown', count, settings);
  for (const type of TOUCH) page?.addEventListener(type, drop, settings);
  for (const type of CLICK) page?.addEventListener(type as 'click', dropClick, settings);
  return () => ending.abort();
}
