/*
 * Holds one notice at a time: a new one takes the place of the last and starts its own countdown,
 * and a tap or the countdown's end clears it and tells the watchers.
 */
import { listeners } from '../listeners';
import type { LocalNotice } from './notices.types';

const SHOWN_MS = 5000;

type Shown = { id: number; notice: LocalNotice; onTap: (notice: LocalNotice) => void };

let shown: Shown | undefined;
let count = 0;
let timer: ReturnType<typeof setTimeout> | undefined;
const watchers = listeners();

function setShown(next: Shown | undefined) {
  clearTimeout(timer);
  shown = next;
  watchers.notify();
}

/** The browser's tray: the newest notice, drawn over the app by `NoticeTray`. */
export const tray = {
  shown: () => shown,
  watch: watchers.add,
  put(notice: LocalNotice, onTap: (notice: LocalNotice) => void) {
    const id = ++count;
    setShown({ id, notice, onTap });
    timer = setTimeout(() => tray.remove(id), SHOWN_MS);
  },
  remove(id: number) {
    // An id that is no longer shown changes nothing, so a late call can't take away a newer
    // notice.
    if (shown?.id === id) setShown(undefined);
  },
  tap({ id, notice, onTap }: Shown) {
    tray.remove(id);
    onTap(notice);
  },
};
