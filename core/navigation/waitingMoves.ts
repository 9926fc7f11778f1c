import { showSnackbar } from '../../foundation/notices';
import { screenCode } from './screenCode';

type Move = {
  /** The route keys and tabs that it opens. */
  names: readonly string[];
  go: () => void;
  /** A step on a way that must not be lost; any other gives way to what the seller does next. */
  isStep?: boolean;
};

/** So long a file may take before the seller hears of it. */
const PATIENCE_MS = 20_000;

let waiting: (Move & { isReady?: boolean })[] = [];

/** Makes a move as soon as the code of its screens is there. Until then the last screen stays. */
export function moveWhenHere(move: Move) {
  dropWaiting();
  if (waiting.length === 0 && move.names.every(screenCode.isHere)) return move.go();
  waiting.push(move);
  void prepare(move);
}

/** The seller goes elsewhere: what was pressed before doesn't open any more. */
export function dropWaiting() {
  waiting = waiting.filter(({ isStep }) => isStep);
}

async function prepare(move: Move & { isReady?: boolean }) {
  try {
    await inTime(Promise.all(move.names.map(screenCode.load)));
    move.isReady = true;
  } catch {
    if (waiting.includes(move)) {
      waiting = waiting.filter((other) => other !== move);
      showSnackbar({
        text: 'Halaman belum dapat dibuka. Periksa koneksi Anda.',
        duration: move.isStep ? 'indefinite' : 'long',
        action: { text: 'Coba Lagi', onPress: () => moveWhenHere(move) },
      });
    }
  }
  // In the order in which they were asked for.
  while (waiting[0]?.isReady) waiting.shift()?.go();
}

async function inTime(load: Promise<unknown>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise((_, reject) => {
    timer = setTimeout(() => reject(new Error('The screen takes too long')), PATIENCE_MS);
  });
  await Promise.race([load, end]).finally(() => clearTimeout(timer));
}
