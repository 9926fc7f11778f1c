import type { GestureResponderEvent } from 'react-native';

type Spot = { x: number; y: number; at: number };

const HURRY_MS = 500;
const SAME_PLACE = 24;

/** Before the first touch, and after one that has swiped or scrolled: a press may follow at once. */
export const NOWHERE: Spot = { x: 0, y: 0, at: -Infinity };

export const isSamePlace = (last: Spot, { x, y }: Spot) =>
  Math.hypot(x - last.x, y - last.y) < SAME_PLACE;

/** Whether a touch comes so soon at the place of the last one that nobody can have read what is there. */
export const isHurriedAfter = (last: Spot, next: Spot) =>
  next.at - last.at < HURRY_MS && isSamePlace(last, next);

type Area = { contains?: (other: Area) => boolean };

const spotOf = ({ nativeEvent }: GestureResponderEvent): Spot => ({
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
  at: nativeEvent.timestamp,
});

let last = NOWHERE;
let lastArea: Area | undefined;

/** Press areas say that the present touch is theirs. */
export function claimTouch(event?: GestureResponderEvent) {
  lastArea = event?.currentTarget as Area | undefined;
}

/**
 * On the phone the outermost view asks this of each touch, and keeps the hurried ones that would
 * meet something else than the last one did: a screen or sheet that it has opened.
 */
export function isHurriedTouch(event: GestureResponderEvent) {
  const next = spotOf(event);
  const area = event.target as Area;
  const isHurried = isHurriedAfter(last, next) && !lastArea?.contains?.(area);
  last = next;
  // Until the press area around it claims it.
  if (!isHurried) lastArea = area;
  return isHurried;
}

/** And tells where it ends. */
export function endTouch(event: GestureResponderEvent) {
  if (!isSamePlace(last, spotOf(event))) last = NOWHERE;
}

export function cancelTouch() {
  last = NOWHERE;
}
