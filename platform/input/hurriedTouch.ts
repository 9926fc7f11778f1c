import { isUnread, shownView } from './shownView';

export type Spot = { x: number; y: number; at: number };

const HURRY_MS = 500;
const SAME_PLACE = 24;

/** Before the first touch, and after one that has swiped or scrolled: a press may follow at once. */
const NOWHERE: Spot = { x: 0, y: 0, at: -Infinity };

let last = NOWHERE;
/** What showed when a touch last counted. */
let met = shownView();

const isAtLast = ({ x, y }: Spot) => Math.hypot(x - last.x, y - last.y) < SAME_PLACE;

/**
 * Whether a finger comes down before anybody can have read what is under it: on a sheet or dialog
 * that has just opened, or so soon after its last touch ended there, while the view has changed.
 */
export function beginTouch(next: Spot, began = next.at) {
  const isSoon = next.at - last.at < HURRY_MS && isAtLast(next);
  last = next;
  if (isUnread(began) || (isSoon && met !== shownView())) return true;
  met = shownView();
  return false;
}

export function endTouch(spot: Spot) {
  last = isAtLast(spot) ? spot : NOWHERE;
}

export function cancelTouch() {
  last = NOWHERE;
}
