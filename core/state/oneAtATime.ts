import { asNewTry, noteFailure } from './lastFailures';
import { OUTDATED, refusedWith, type Failure } from './outcome';
import { sessionCheck } from './sessionCheck';

/** What a write is about, as an order's invoice number; `true` for what there is only one of. */
export type Subject = string | number | true | undefined;

/** The writes under way: when each began, and the check whether its session still runs. */
const running = new Map<string, { since: number; isSameSession: () => boolean }>();

/** A press on the same button that comes before the button can show that it is busy. */
const DOUBLE_PRESS_MS = 1000;

const HELD_BACK: Failure = {
  ...refusedWith('Perubahan sebelumnya masih diproses, silakan coba sesaat lagi ya.'),
  end: 'heldBack',
};

export const keyOf = (write: string, subject: Subject) => `${write} ${subject}`;

/**
 * Runs a write unless the same one is under way for the same subject. A double press gets
 * `OUTDATED`, as there is nothing to tell; any later one a failure that says why it wasn't sent.
 * Without a subject nothing holds a write back.
 */
export async function oneAtATime<Result>(
  write: string,
  subject: Subject,
  run: () => Promise<Result>,
): Promise<Result | Failure> {
  if (subject === undefined) return asNewTry(write, run);
  const key = keyOf(write, subject);
  const before = running.get(key);
  // What a former seller's session has left unanswered holds nobody up.
  if (before?.isSameSession()) {
    if (Date.now() - before.since < DOUBLE_PRESS_MS) return OUTDATED;
    noteFailure(key, HELD_BACK);
    return HELD_BACK;
  }
  const mine = { since: Date.now(), isSameSession: sessionCheck() };
  running.set(key, mine);
  try {
    return await asNewTry(key, run);
  } finally {
    if (running.get(key) === mine) running.delete(key);
  }
}
