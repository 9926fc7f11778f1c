import { isCutOff } from '../../foundation/errors';
import { wait } from '../../foundation/wait';

/** So long the line of a phone that wakes may be missing before the seller hears of it. */
const PATIENCE_MS = 8000;
const PAUSE_MS = 1000;

let patienceEnds = 0;

/** The seller is back after a long absence: what only reads is tried again while his line wakes. */
export function lineWakes() {
  patienceEnds = Date.now() + PATIENCE_MS;
}

const onlyReads = (cause: unknown) =>
  (cause as { config?: { method?: string } } | undefined)?.config?.method === 'get';

/** Waits for the next try. Says no when the failure is one to tell. */
export async function isWorthAnotherTry(cause: unknown): Promise<boolean> {
  if (Date.now() + PAUSE_MS > patienceEnds || !isCutOff(cause) || !onlyReads(cause)) return false;
  await wait(PAUSE_MS);
  return true;
}
