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
/**
 * These show when what is over them has gone: those that wait for the seller or their screen, and
 * minor ones.
 */
let covered: Snackbar[] = [];
const timers: { [Kind in Notice['kind']]?: ReturnType<typeof setTimeout> } = {};

export const useNotices = () => useViewStore(board);

function put(kind: Notice['kind'], shown: Board['snackbar' | 'toast']) {
  clearTimeout(timers[kind]);
  board.set({ [kind]: shown });
  if (!shown) return;
  const { notice, hide: hideThis } = shown;
  const duration =
    notice.kind === 'snackbar'
      ? SNACKBAR_MS[notice.duration ?? 'short']
      : (notice.duration ?? TOAST_MS);
  if (duration > 0) timers[kind] = setTimeout(hideThis, duration);
}

const remove = (kind: Notice['kind']) => put(kind, kind === 'snackbar' ? covered.pop() : undefined);

const waitsForAnswer = ({ duration, action }: SnackbarNotice) =>
  duration === 'indefinite' && Boolean(action?.onPress ?? action?.address);

/** One snackbar and one toast show at a time: the newest replaces the last, but a minor one waits. */
export function show(notice: Notice) {
  count += 1;
  const appear = new Animated.Value(0);
  const shown = { id: `notice-${count}`, notice, appear, hide: () => hide(notice) };
  if (notice.kind === 'toast') return put('toast', { ...notice, ...shown });

  const { snackbar: last } = board.get();
  const { isMinor = false, text } = notice;
  const next = { ...notice, ...shown };
  if (last && isMinor && !last.isMinor && !waitsForAnswer(last)) {
    if (![last, ...covered].some((other) => other.text === text)) covered.push(next);
    return;
  }
  const isSign = last?.duration === 'indefinite';
  const comesBack = last?.isMinor ? !isMinor || isSign : last && waitsForAnswer(last);
  if (last && comesBack) covered.push(last);
  put('snackbar', next);
}

export function hide(notice: Notice) {
  covered = covered.filter((other) => other.notice !== notice);
  if (board.get()[notice.kind]?.notice === notice) remove(notice.kind);
}

export const hideToasts = () => remove('toast');

export function hidePassing(text: string) {
  covered = covered.filter((other) => other.text !== text || waitsForAnswer(other));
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
