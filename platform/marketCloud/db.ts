/*
 * Serves live queries, single reads and writes on records that are grouped by the address of their
 * collection. A write stays in `writes` until it is answered, and its records are laid over what
 * was read, so listeners see it before the server has confirmed it. A change told by the shared
 * connection makes the listeners of that collection load again. That connection keeps the token it
 * was opened with, so `userChanged` has to follow a change of user.
 */
import type { CloudDb, Doc, Fields, Query } from '../cloud.types';
import { randomId } from '../randomId';
import { ask, Refused } from './ask';
import { hearChanges, RETRY_MS } from './changes';
import { follow } from './follow';
import { found, laidOver } from './query';
import { unanswered } from './values';

type Listening = ReturnType<typeof follow> & { collection: string };

/** What the database hasn't answered yet. Only a record that exists can be changed. */
type Write = { collection: string; records: Doc[]; isNew: boolean };

/**
 * Encoding each part keeps a slash inside an id from adding a level: ['a', 'b/c'] becomes a/b%2Fc.
 */
const address = (path: readonly string[]) => path.map(encodeURIComponent).join('/');

/** `token` gives the one of now, '' while nobody is signed in. */
export function createDb(token: () => string): CloudDb & { userChanged(): void } {
  const all = new Set<Listening>();
  const writes = new Set<Write>();
  let stopHearing: (() => void) | undefined;

  const at = (collection: string) => [...all].filter((one) => one.collection === collection);
  const read = (collection: string) => ask<Doc[]>(token(), 'GET', `records/${collection}`);
  // A Set keeps the order of insertion, so later writes lie over earlier ones.
  const withWrites = (collection: string, records: readonly Doc[], own = [...writes]) =>
    own
      .filter((write) => write.collection === collection)
      .reduce((known, write) => laidOver(known, write.records, write), records);

  /** All listeners share one connection, which lasts as long as there is any. */
  function restart() {
    stopHearing?.();
    stopHearing = undefined;
    if (all.size === 0) return;
    stopHearing = hearChanges(token(), {
      begun: () => all.forEach((one) => one.load()),
      changed: (collection) => at(collection).forEach((one) => one.load()),
    });
  }

  function listen(query: Query, next: (docs: Doc[]) => void, fail: (error: Error) => void) {
    const collection = address(query.path);
    const stop = () => {
      one.end();
      all.delete(one);
      // With nobody left, restart closes the connection and opens none.
      if (all.size === 0) restart();
    };
    const following = follow({
      query,
      read: () => read(collection),
      withWrites: (records) => withWrites(collection, records),
      next,
      refused(error) {
        stop();
        fail(error);
      },
    });
    const one: Listening = { ...following, collection };
    all.add(one);
    // Only the first listener opens the connection: reopening it for a later one would make all
    // the others load again.
    if (all.size === 1) restart();
    one.begin();
    return stop;
  }

  /** Shows at once. Without an answer it is tried again, as long as the same user is signed in. */
  async function write(own: Write, send: (writer: string) => Promise<Doc[]>) {
    const writer = token();
    const trySending = async (): Promise<Doc[]> => {
      try {
        return await send(writer);
      } catch (error) {
        // A refusal is final, and a write isn't sent on for a user who has left. Any other error
        // counts as no answer, and the same write goes out again after RETRY_MS.
        if (error instanceof Refused || token() !== writer) throw error;
        await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
        return trySending();
      }
    };
    const show = () => at(own.collection).forEach((one) => one.show());
    writes.add(own);
    show();
    try {
      const stored = await trySending();
      // It leaves the set before `take`, so that withWrites no longer counts it as open.
      writes.delete(own);
      at(own.collection).forEach((one) => one.take(stored));
    } catch (error) {
      writes.delete(own);
      // Takes the failed write off the screen again; other open writes stay laid over.
      show();
      throw error;
    }
  }

  function updateAll(path: string[], ids: string[], change: Fields) {
    const collection = address(path);
    const records = ids.map((id) => ({ id, data: unanswered(change) }));
    return write({ collection, records, isNew: false }, (writer) =>
      ask(writer, 'PATCH', `records/${collection}`, { ids, change }),
    );
  }

  return {
    /** What everybody hears of depends on who asks. */
    userChanged() {
      restart();
      all.forEach((one) => one.begin());
    },
    listen,
    get: async (query) => {
      const collection = address(query.path);
      // The answer may lack those that arrive only while it is under way.
      const own = [...writes];
      return found(query, withWrites(collection, await read(collection), own));
    },
    async add(path, data) {
      // The id is made once, before sending, so each retry puts to the same address.
      const id = randomId();
      const collection = address(path);
      const records = [{ id, data: unanswered(data) }];
      await write({ collection, records, isNew: true }, (writer) =>
        ask(writer, 'PUT', `records/${address([...path, id])}`, data),
      );
      return { id };
    },
    // A path ends with the record's id: ['a', 'b'] changes record b of collection a.
    update: (path, change) => updateAll(path.slice(0, -1), path.slice(-1), change),
    updateAll,
  };
}
