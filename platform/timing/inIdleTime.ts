/** The screen that has just opened needs the line for itself. */
const HEAD_START_MS = 2000;
/** A busy phone has more urgent things to do, but not for ever. */
const PATIENCE_MS = 5000;

/**
 * Brings code that may be needed later, piece by piece, while the browser has nothing else to do.
 * Returns the call that ends it.
 */
export function inIdleTime(pieces: (() => Promise<unknown>)[]): () => void {
  // Some browsers don't know: there each piece comes when it is needed.
  const { requestIdleCallback } = globalThis;
  if (!requestIdleCallback) return () => undefined;
  let isOver = false;
  const wait = () => requestIdleCallback(() => void next(), { timeout: PATIENCE_MS });
  const next = async () => {
    const piece = pieces.shift();
    if (!piece || isOver) return;
    // One that doesn't come is asked for again when it is needed.
    await piece().catch(() => undefined);
    wait();
  };
  const start = setTimeout(wait, HEAD_START_MS);
  return () => {
    isOver = true;
    clearTimeout(start);
  };
}
