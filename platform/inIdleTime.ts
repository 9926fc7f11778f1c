/**
 * Brings code that may be needed later, piece by piece, while the browser has nothing else to do.
 * Returns the call that ends it.
 */
export function inIdleTime(pieces: (() => Promise<unknown>)[]): () => void {
  let isOver = false;
  const next = async () => {
    const piece = pieces.shift();
    if (!piece || isOver) return;
    // One that doesn't come is asked for again when it is needed.
    await piece().catch(() => undefined);
    wait();
  };
  // Some browsers have no such call: there each piece comes when it is needed.
  const wait = () => void globalThis.requestIdleCallback?.(() => void next());
  wait();
  return () => {
    isOver = true;
  };
}
