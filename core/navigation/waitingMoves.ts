import { showSnackbar } from '../../foundation/notices';
import { noop } from '../../foundation/values';
import { within } from '../../platform/timing/wait';
import { startAnew } from '../../platform/web/otherTabs';
import { reportError } from '../reporting/crash';
import { screenCode } from './screenCode';

type Move = {
  /** The route keys and tabs that it opens. */
  names: readonly string[];
  go: () => void;
  /** A step on a way that must not be lost; any other gives way to what the seller does next. */
  isStep?: boolean;
};
type Waiting = Move & { isReady?: boolean; hasFailed?: boolean };

/** From then on a press that has opened nothing yet needs a sign. */
const SIGN_AFTER_MS = 500;
/** So long a file may take before a message says that it does. */
const PATIENCE_MS = 20_000;

let waiting: Waiting[] = [];

/** Makes a move as soon as the code of its screens is there. Until then the last screen stays. */
export function moveWhenHere(move: Move) {
  dropWaiting();
  if (waiting.length === 0 && move.names.every(screenCode.isHere)) return move.go();
  waiting.push(move);
  tellOfWaiting();
  void prepare(move);
}

/** The seller goes elsewhere: what was pressed before doesn't open any more. */
export function dropWaiting() {
  waiting = waiting.filter(({ isStep }) => isStep);
  tellOfWaiting();
}

async function prepare(move: Waiting) {
  try {
    await within(PATIENCE_MS, Promise.all(move.names.map(screenCode.load)), () => {
      throw new Error('The screen takes too long');
    });
    move.isReady = true;
  } catch (error) {
    reportError(error);
    if (waiting.includes(move)) fail(move);
  }
  // In the order in which they were asked for.
  while (waiting[0]?.isReady) waiting.shift()?.go();
  tellOfWaiting();
}

let hideFailure = noop;

function fail(move: Waiting) {
  waiting = waiting.filter((other) => other !== move);
  tellOfWaiting();
  // After an update of the app the page asks for files that are gone: only a new page knows others.
  const retry = move.hasFailed ? startAnew : () => moveWhenHere(move);
  move.hasFailed = true;
  hideFailure();
  hideFailure = showSnackbar({
    text: 'Halaman belum dapat dibuka. Periksa koneksi Anda.',
    duration: move.isStep ? 'indefinite' : 'long',
    action: { text: 'Coba Lagi', onPress: retry },
  });
}

let sign: ReturnType<typeof setTimeout> | undefined;
let hideSign = noop;

/** A screen that waits for its own next step shows so itself. */
function tellOfWaiting() {
  if (waiting.some(({ isStep }) => !isStep)) {
    sign ??= setTimeout(() => {
      hideSign = showSnackbar({ text: 'Memuat halaman ...', duration: 'indefinite' });
    }, SIGN_AFTER_MS);
  } else if (sign) {
    clearTimeout(sign);
    sign = undefined;
    hideSign();
  }
}
