export type Area = { x: number; y: number; width: number; height: number };

type Room = {
  width: number;
  /** Between these the bubble is free of the phone's own bars. */
  top: number;
  bottom: number;
};

const EDGE = 12;
const CORNER = 20;
/** What a bubble of a few lines with its buttons takes. */
const ENOUGH = 180;

const between = (low: number, value: number, high: number) => Math.max(low, Math.min(value, high));

/**
 * On which side of the target a bubble shows, and where. A wished side that has no room for it
 * gives way to the roomier one. Wherever the target is, the bubble stays inside the room: nothing
 * else can be pressed until it is closed.
 */
export function placeBubble(target: Area, room: Room, width: number, wish?: string) {
  const end = target.y + target.height;
  const above = target.y - room.top;
  const below = room.bottom - end;
  const roomier = above > below ? 'top' : 'bottom';
  const isFree = (wish === 'top' && above >= ENOUGH) || (wish === 'bottom' && below >= ENOUGH);
  const side = isFree ? wish : roomier;

  const middle = target.x + target.width / 2;
  const left = between(EDGE, middle - width / 2, room.width - width - EDGE);
  // Beside a target that fills the screen the bubble lies over it.
  const top = side === 'top' ? room.top : between(room.top, end, room.bottom - ENOUGH);
  const bottom = side === 'top' ? between(room.top + ENOUGH, target.y, room.bottom) : room.bottom;
  return {
    side,
    left,
    top,
    height: bottom - top,
    /** From the bubble's left edge to its tip. */
    tip: between(CORNER, middle - left, width - CORNER),
  };
}
