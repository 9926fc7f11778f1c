/** The phone has a tray of its own. */
export function NoticeTray() {
  return null;
}
