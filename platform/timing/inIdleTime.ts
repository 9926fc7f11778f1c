/** The screen that has just opened needs the line for itself. */
const HEAD_START_MS = 2000;

/**
 * Brings code that may be needed later, piece by piece, while the browser has nothing else to do.
 * Returns the call that ends it.
 */
export function inIdleTime(pieces: (() => Promise<unknown>)[]): () => void {
  // Some browsers don't know: there each piece comes when it is needed.
  const { requestIdleCallback } = globalThis;
  if (!requestIdleCallback) return () => undefined;
  let isOver = false;
  const next = async () => {
    const piece = pieces.shift();
    if (!piece || isOver) return;
    // One that doesn't come is asked for again when it is needed.
    await piece().catch(() => undefined);
    requestIdleCallback(() => void next());
  };
  const start = setTimeout(() => requestIdleCallback(() => void next()), HEAD_START_MS);
  return () => {
    isOver = true;
    clearTimeout(start);
  };
}
