import { untilIdle } from './untilIdle';

/** The screen that has just opened needs the line for itself. */
const HEAD_START_MS = 2000;
/** The line may be back then. */
const RETRY_MS = 10_000;
const TRIES = 3;

/**
 * Brings code that may be needed later, piece by piece, while the browser has nothing else to do.
 * Returns the call that ends it.
 */
export function inIdleTime(pieces: (() => Promise<unknown>)[]): () => void {
  // Component tests have no page: there each piece comes when it is needed.
  if (!globalThis.document) return () => undefined;
  const queue = pieces.map((load) => ({ load, triesLeft: TRIES }));
  let isOver = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const wait = () => void untilIdle().then(loadNext);
  const loadNext = async () => {
    const piece = queue.shift();
    if (!piece || isOver) return;
    try {
      await piece.load();
      wait();
    } catch {
      piece.triesLeft -= 1;
      if (piece.triesLeft > 0) queue.push(piece);
      if (!isOver) timer = setTimeout(wait, RETRY_MS);
    }
  };
  timer = setTimeout(wait, HEAD_START_MS);
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}
