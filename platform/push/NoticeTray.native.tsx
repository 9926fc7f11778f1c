import type { NoticeTrayProps } from './NoticeTray.types';

/** The phone has a tray of its own. */
export function NoticeTray(_props: NoticeTrayProps) {
  return null;
}
