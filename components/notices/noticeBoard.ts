import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { useViewStore, viewStore } from '../../core/state/viewStore';
import type { Notice, SnackbarNotice, ToastNotice } from '../../foundation/notices';

/** What a toast's body is given. Both calls hide it. */
type ToastRecord = {
  id: string;
  message: string;
  type?: string;
  onHide: () => void;
  onDestroy: () => void;
};

/** The body of each type of toast; a type that is missing here is shown plainly. */
export type ToastBodies = { [type: string]: (toast: ToastRecord) => ReactNode };

/** `appear` lives here, as the notice moves into each sheet that opens under it. */
type Shown = { id: string; notice: Notice; appear: Animated.Value; hide: () => void };
type Snackbar = Shown & SnackbarNotice;
export type Board = {
  bodies: ToastBodies;
  snackbar?: Snackbar;
  toast?: Shown & ToastNotice;
};

const SNACKBAR_MS = { short: 2500, long: 4000, indefinite: 0 };
const TOAST_MS = 5000;

const board = viewStore<Board>({ bodies: {} });
let count = 0;
/** These stay until the seller or their screen is done with them, so they come back. */
let covered: Snackbar[] = [];
const timers: { [Kind in Notice['kind']]?: ReturnType<typeof setTimeout> } = {};

export const useNotices = () => useViewStore(board);

function remove(kind: Notice['kind']) {
  clearTimeout(timers[kind]);
  board.set({ [kind]: kind === 'snackbar' ? covered.pop() : undefined });
}

const waitsForAnswer = ({ duration, action }: SnackbarNotice) =>
  duration === 'indefinite' && Boolean(action?.onPress ?? action?.address);

/** One snackbar and one toast show at a time: the newest replaces the last. */
export function show(notice: Notice) {
  const { kind } = notice;
  const { snackbar } = board.get();
  if (notice.kind === 'snackbar' && notice.isMinor && snackbar && !snackbar.isMinor) return;
  if (kind === 'snackbar' && snackbar && waitsForAnswer(snackbar)) covered.push(snackbar);
  clearTimeout(timers[kind]);
  count += 1;
  const id = `notice-${count}`;
  const appear = new Animated.Value(0);
  const hideThis = () => hide(notice);
  board.set({ [kind]: { ...notice, id, notice, appear, hide: hideThis } });
  const duration =
    notice.kind === 'snackbar'
      ? SNACKBAR_MS[notice.duration ?? 'short']
      : (notice.duration ?? TOAST_MS);
  if (duration > 0) timers[kind] = setTimeout(hideThis, duration);
}

export function hide(notice: Notice) {
  covered = covered.filter((other) => other.notice !== notice);
  if (board.get()[notice.kind]?.notice === notice) remove(notice.kind);
}

export const hideToasts = () => remove('toast');

export function hidePassing(text: string) {
  const { snackbar, toast } = board.get();
  if (snackbar?.text === text && !waitsForAnswer(snackbar)) remove('snackbar');
  if (toast?.message === text) remove('toast');
}

export const setBodies = (bodies: ToastBodies) => board.set({ bodies });

export function clearBoard() {
  covered = [];
  remove('snackbar');
  remove('toast');
}
