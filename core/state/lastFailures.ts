import { hidePassing } from '../../foundation/notices';
import type { Failure } from './outcome';

/** The texts of failures, each with the request or change that ended in it last. */
const sources = new Map<string, string>();

function forget(source: string) {
  for (const [text, last] of sources) {
    if (last !== source) continue;
    sources.delete(text);
    hidePassing(text);
  }
}

export function noteFailure(source: string, { message }: Pick<Failure, 'message'>) {
  if (message) sources.set(message, source);
}

/**
 * Runs what may have failed before. The message of that failure is hidden, also when it comes during
 * the new try; messages about anything else stay.
 */
export async function asNewTry<Result>(source: string, run: () => Promise<Result>) {
  forget(source);
  const result = await run();
  const { ok, message = '', end } = (result ?? {}) as Partial<Failure>;
  if (ok !== false) forget(source);
  else if (end !== 'outdated') noteFailure(source, { message });
  return result;
}
