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

/**
 * On which side of the target a bubble stands, and where. A wished side that has no room for it
 * gives way to the roomier one.
 */
export function placeBubble(target: Area, room: Room, width: number, wish?: string) {
  const end = target.y + target.height;
  const above = target.y - room.top;
  const below = room.bottom - end;
  const roomier = above > below ? 'top' : 'bottom';
  const isFree = (wish === 'top' && above >= ENOUGH) || (wish === 'bottom' && below >= ENOUGH);
  const side = isFree ? wish : roomier;

  const middle = target.x + target.width / 2;
  const left = Math.max(EDGE, Math.min(middle - width / 2, room.width - width - EDGE));
  // Beside a target that fills the screen the bubble lies over it.
  const top = side === 'top' ? room.top : Math.min(end, room.bottom - ENOUGH);
  const bottom = side === 'top' ? Math.max(target.y, room.top + ENOUGH) : room.bottom;
  return {
    side,
    left,
    top,
    height: bottom - top,
    /** From the bubble's left edge to its tip. */
    tip: Math.max(CORNER, Math.min(middle - left, width - CORNER)),
  };
}
