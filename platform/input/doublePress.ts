/** What phones and browsers tell of a press. */
export type PressEvent = { nativeEvent: object; preventDefault: () => void };

export type Spot = { x: number; y: number; at: number };

const PAUSE_MS = 500;
const SAME_PLACE = 24;

/**
 * When something came up, and for how long after that nobody can have read it. On a sheet no touch
 * counts by then, on a screen none at the place of the last press, which may have led there.
 */
export type Shown = { at: number; anywhereMs: number; samePlaceMs: number };

type Touch = Spot & {
  /** On the app's own clock: phones count their touches' times from elsewhere. */
  began: number;
  isSamePlace: boolean;
  isSecond: boolean;
};

/** Before the first press, and after a swipe: the next press counts at once. */
const NOWHERE: Spot = { x: 0, y: 0, at: -Infinity };

/** Where and when the last press ended. */
let last = NOWHERE;
/** The area for quick presses that it was in. */
let lastArea: string | undefined;
/** When a sheet, dialog or screen last left the page. */
let leftAt = -Infinity;
/** The finger's, until its press is done. A mouse, a keyboard and a screen reader have none. */
let touch: Touch | undefined;

const isNear = (one: Spot, other: Spot) =>
  Math.hypot(one.x - other.x, one.y - other.y) < SAME_PLACE;

export function beginTouch(spot: Spot, began = spot.at) {
  const isSamePlace = isNear(spot, last);
  touch = { ...spot, began, isSamePlace, isSecond: isSamePlace && spot.at - last.at < PAUSE_MS };
}

/**
 * A touch that has pressed nothing, as on a disabled button, leaves no trace: whoever goes on until
 * the button is free gets through. Unless it follows a press: then it is still the same quick hand.
 */
export function endTouch(spot: Spot) {
  if (!touch) return;
  const hasMoved = !isNear(touch, spot);
  Object.assign(touch, spot);
  if (touch === last) return;
  if (hasMoved) cancelTouch();
  else if (touch.isSecond) last = touch;
}

/** The finger swipes or scrolls. */
export function cancelTouch() {
  last = NOWHERE;
  touch = undefined;
}

/** Called as its press is reported: a screen reader's comes without a touch. */
export function forgetTouch() {
  const done = touch;
  setTimeout(() => {
    if (touch === done) touch = undefined;
  });
}

/** A browser gives a press to what is under the finger's end: one that came down before meant this. */
export function viewLeft() {
  leftAt = performance.now();
}

export const isSecondTouch = () => touch?.isSecond === true;

/** A browser counts a mouse's clicks; other presses have no number. */
const clickNumber = ({ nativeEvent }: Partial<PressEvent>) =>
  (nativeEvent as { detail?: number } | undefined)?.detail ?? 0;

/**
 * Whether a press is one of its own, neither the second half of a double press nor too early for what
 * has just come up. In an area for quick presses all count that follow another one there.
 */
export function pressCounts(event: Partial<PressEvent>, shown: Shown, area?: string) {
  let isSecond = clickNumber(event) > 1;
  const age = (touch?.began ?? performance.now()) - shown.at;
  // Who was only too early may press again at once.
  if ((touch || isSecond) && age < shown.anywhereMs) return false;
  if (touch) {
    if (touch.began < leftAt) return false;
    isSecond = touch.isSecond || (touch.isSamePlace && age < shown.samePlaceMs);
    last = touch;
  }
  const goesOn = area !== undefined && area === lastArea;
  lastArea = area;
  return !isSecond || goesOn;
}
