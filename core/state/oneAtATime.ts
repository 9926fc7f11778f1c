import { OUTDATED } from './outcome';
import { sessionCheck } from './sessionCheck';

/** What a write is about, as an order's invoice number; `true` for what there is only one of. */
export type Subject = string | number | true | undefined;

/** The writes under way, with the check whether their session still runs. */
const running = new Map<string, () => boolean>();

/**
 * Runs a write unless the same one is under way for the same subject: a second press comes before
 * the button can show that it is busy. It gets `OUTDATED`, as there is nothing to tell. Without a
 * subject nothing holds a write back.
 */
export async function oneAtATime<Result>(
  write: string,
  subject: Subject,
  run: () => Promise<Result>,
): Promise<Result | typeof OUTDATED> {
  if (subject === undefined) return run();
  const key = `${write} ${subject}`;
  // What a former seller's session has left unanswered holds nobody up.
  if (running.get(key)?.()) return OUTDATED;
  const isSameSession = sessionCheck();
  running.set(key, isSameSession);
  try {
    return await run();
  } finally {
    if (running.get(key) === isSameSession) running.delete(key);
  }
}
