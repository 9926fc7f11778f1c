import { onSignOut } from '../../../core/session/onSignOut';
import { sessionCheck } from '../../../core/state/sessionCheck';
import { noop } from '../../../foundation/values';
import type { Doc, Query, Stop } from '../../../platform/cloud/cloud.types';
import { firestore } from '../connection';

/** `isLatest`: the listener still runs, and nothing newer has come. */
export type OnDocs = (docs: Doc[], isLatest: () => boolean) => void;

const running = new Set<Stop>();

/**
 * Follows a part of the chat's database until it is stopped or the session ends. After that it
 * reports nothing more, whatever is still on its way. It never rejects: `fail` gets every error.
 */
export async function listen(query: Query, onDocs: OnDocs, fail: (error: unknown) => void) {
  const isSameSession = sessionCheck();
  let latest = 0;
  let end: Stop = noop;
  const stop = () => {
    if (running.delete(stop)) end();
  };
  const isOn = () => running.has(stop) && isSameSession();
  running.add(stop);
  try {
    const db = await firestore().firestoreConnection();
    if (!isOn()) return stop;
    end = db.listen(
      query,
      (docs) => {
        const own = ++latest;
        if (isOn()) onDocs(docs, () => isOn() && own === latest);
      },
      (error) => isOn() && fail(error),
    );
  } catch (error) {
    if (isOn()) fail(error);
  }
  return stop;
}

onSignOut(() => {
  for (const stop of running) stop();
});

/** For effects: ends what is starting as soon as it has started. */
export const stopOf =
  (started: Promise<Stop>): Stop =>
  () =>
    void started.then((stop) => stop());
