import { within } from '../../../platform/timing/wait';

/** How long a seller who has pressed something waits without a connection. */
const PATIENCE_MS = 10_000;

/**
 * What an operation gives, or `late` when it takes too long: without a connection the database keeps
 * a write until there is one again.
 */
export const inTime = <Result, Late>(running: Promise<Result>, late: Late) =>
  within(PATIENCE_MS, running, () => late);
