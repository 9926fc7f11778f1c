import { showSnackbar } from '../../foundation/notices';
import { noop } from '../../foundation/values';
import { listeners } from '../../platform/listeners';
import { within } from '../../platform/timing/wait';
import { beforeRetry } from '../../platform/web/missingCode';
import { reportError } from '../reporting/crash';
import { screenCode } from './screenCode';

/** The screen that asks for a move. */
export type Asking = { key: string; isShown: () => boolean; isOpen: () => boolean };

type Move = {
  /** The route keys and tabs that it opens. */
  names: readonly string[];
  go: () => void;
  /** A step on a way that must not be lost; any other gives way to what the seller does next. */
  isStep?: boolean;
  /**
   * The screen whose place a step takes: while another covers it the step waits, and it goes with
   * it. Links and push messages have none.
   */
  from?: Asking;
};
type Waiting = Move & {
  /** Its code hasn't come. Takes down the message that offers another try. */
  hideFailure?: () => void;
};

/** From then on a press that has opened nothing yet needs a sign. */
const SIGN_AFTER_MS = 500;
/** So long a file may take before a message says that it does. */
const PATIENCE_MS = 20_000;

let waiting: Waiting[] = [];
const watchers = listeners();

const isNext = ({ from, hideFailure }: Waiting) => !hideFailure && from?.isShown() !== false;

/** Makes a move as soon as the code of its screens is there. Until then the last screen stays. */
export function moveWhenHere(move: Move) {
  // The step of a form that was left, or covered, comes late: the seller is on the way elsewhere.
  if (move.from?.isShown() !== false) dropWaiting();
  waiting.push(move);
  makeMoves();
  if (waiting.includes(move)) void prepare(move);
}

/** The seller goes elsewhere: what was pressed before doesn't open any more. */
export function dropWaiting() {
  drop(({ isStep }) => !isStep);
}

/**
 * Makes the moves that can be made now, in the order in which they were asked for. To be called
 * whenever another screen shows.
 */
export function makeMoves() {
  drop(({ from }) => from?.isOpen() === false);
  const next = waiting.find(isNext);
  if (!next?.names.every(screenCode.isHere)) return;
  drop((move) => move === next);
  next.go();
  makeMoves();
}

/** For the busy flag of a screen's button: whether the screen waits for its next step. */
export const nextStep = {
  isAwaited: (key: string | undefined) => waiting.some(({ from }) => from && from.key === key),
  watch: watchers.add,
};

function drop(isOver: (move: Waiting) => boolean) {
  const over = waiting.filter(isOver);
  if (over.length === 0) return;
  waiting = waiting.filter((move) => !over.includes(move));
  for (const { hideFailure } of over) hideFailure?.();
  tellOfWaiting();
}

async function prepare(move: Waiting) {
  tellOfWaiting();
  try {
    await within(PATIENCE_MS, Promise.all(move.names.map(screenCode.load)), () => {
      throw new Error('The screen takes too long');
    });
  } catch (error) {
    reportError(error);
    if (waiting.includes(move)) fail(move);
  }
  makeMoves();
}

function fail(move: Waiting) {
  const retry = async () => {
    move.hideFailure = undefined;
    tellOfWaiting();
    await beforeRetry();
    await prepare(move);
  };
  move.hideFailure = showSnackbar({
    text: 'Halaman belum dapat dibuka. Periksa koneksi Anda.',
    duration: move.isStep ? 'indefinite' : 'long',
    action: { text: 'Coba Lagi', onPress: () => void retry(), isRetry: true },
  });
  tellOfWaiting();
}

let sign: ReturnType<typeof setTimeout> | undefined;
let hideSign = noop;

function tellOfWaiting() {
  if (waiting.some(isNext)) {
    sign ??= setTimeout(() => {
      const text = 'Memuat halaman ...';
      hideSign = showSnackbar({ text, duration: 'indefinite', isMinor: true });
    }, SIGN_AFTER_MS);
  } else if (sign) {
    clearTimeout(sign);
    sign = undefined;
    hideSign();
  }
  watchers.notify();
}
