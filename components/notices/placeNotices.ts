export type Panel = {
  height: number;
  /** In the middle of the screen; else at its lower edge. */
  isCentred: boolean;
};

type Room = {
  height: number;
  /** What the phone's own bars cover. */
  top: number;
  bottom: number;
};

export const GAP = 12;

/**
 * How far above the lower edge notices of this size end: above the panel that lies over the page, or
 * above its buttons where there is no room. Nothing when its buttons aren't known: the upper edge is
 * the place where they cover none.
 */
export function placeNotices(room: Room, size: number, foot: number, panel?: Panel) {
  if (!panel) return foot || room.bottom;
  const beneath = panel.isCentred ? (room.height - panel.height) / 2 : 0;
  const edge = beneath + panel.height;
  if (room.height - room.top - edge >= size + 2 * GAP) return edge;
  return foot ? beneath + foot : undefined;
}
