import type { GestureResponderEvent } from 'react-native';

type Spot = { x: number; y: number; at: number };

const HURRY_MS = 500;
const SAME_PLACE = 24;

/** Whether a touch comes so soon at the place of the last one that nobody can have read what is there. */
export const isHurriedAfter = (last: Spot, { x, y, at }: Spot) =>
  at - last.at < HURRY_MS && Math.hypot(x - last.x, y - last.y) < SAME_PLACE;

type Area = { contains?: (other: Area) => boolean };

let last = { x: 0, y: 0, at: -Infinity };
let lastArea: Area | undefined;

/** Press areas tell that the present touch is theirs. */
export function claimTouch(event?: GestureResponderEvent) {
  lastArea = event?.currentTarget as Area | undefined;
}

/**
 * On the phone the outermost view asks this of each touch, and keeps the hurried ones that would
 * meet something else than the last one did: a screen or sheet that it has opened.
 */
export function isHurriedTouch({ nativeEvent, target }: GestureResponderEvent) {
  const next = { x: nativeEvent.pageX, y: nativeEvent.pageY, at: nativeEvent.timestamp };
  const area = target as Area;
  const isHurried = isHurriedAfter(last, next) && !lastArea?.contains?.(area);
  last = next;
  // Until the press area around it claims it.
  if (!isHurried) lastArea = area;
  return isHurried;
}
