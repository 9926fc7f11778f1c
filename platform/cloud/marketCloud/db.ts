import { randomId } from '../../storage/randomId';
import { wait } from '../../timing/wait';
import type { CloudDb, Doc, Fields, Query } from '../cloud.types';
import { ask, Refused } from './ask';
import { RETRY_MS } from './changes';
import { createListeners } from './listeners';
import { found, laidOver } from './query';
import { unanswered } from './values';

/** What the database hasn't answered yet. Only a record that exists can be changed. */
type Write = { collection: string; records: Doc[]; isNew: boolean };
type Send = (writer: string) => Promise<Doc[]>;

const address = (path: readonly string[]) => path.map(encodeURIComponent).join('/');

const withWrites = (writes: Iterable<Write>, collection: string, records: readonly Doc[]) =>
  [...writes]
    .filter((write) => write.collection === collection)
    .reduce((known, write) => laidOver(known, write.records, write), records);

/** Without an answer it is tried again, as long as the same user is signed in. */
async function sendUntilAnswered(token: () => string, send: Send) {
  const writer = token();
  const trySending = async (): Promise<Doc[]> => {
    try {
      return await send(writer);
    } catch (error) {
      if (error instanceof Refused || token() !== writer) throw error;
      await wait(RETRY_MS);
      return trySending();
    }
  };
  return trySending();
}

/** `token` gives the one of now, '' while nobody is signed in. */
export function createDb(token: () => string): CloudDb & { userChanged(): void } {
  const writes = new Set<Write>();
  /** At least the records that the query finds. */
  const read = (collection: string, { where = [] }: Query) => {
    // An address has no other values than texts.
    const equal = where.flatMap(([field, op, value]) =>
      op === '==' && typeof value === 'string' ? [[field, value]] : [],
    );
    const asked = new URLSearchParams(equal);
    return ask<Doc[]>(token(), 'GET', `records/${collection}?${asked}`);
  };
  const listeners = createListeners(token, {
    read,
    withWrites: (collection, records) => withWrites(writes, collection, records),
  });

  /** Listeners get the change at once, and what was before if it is refused. */
  async function write(own: Write, send: Send) {
    const show = () => listeners.of(own.collection).forEach((one) => one.show());
    writes.add(own);
    show();
    try {
      const stored = await sendUntilAnswered(token, send);
      writes.delete(own);
      listeners.of(own.collection).forEach((one) => one.take(stored));
    } catch (error) {
      writes.delete(own);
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
    userChanged: listeners.userChanged,
    listen: (query, next, fail) => listeners.add(address(query.path), query, next, fail),
    get: async (query) => {
      const collection = address(query.path);
      // The answer may lack those that arrive only while it is under way.
      const own = [...writes];
      return found(query, withWrites(own, collection, await read(collection, query)));
    },
    async add(path, data) {
      const id = randomId();
      const collection = address(path);
      const records = [{ id, data: unanswered(data) }];
      await write({ collection, records, isNew: true }, (writer) =>
        ask(writer, 'PUT', `records/${address([...path, id])}`, data),
      );
      return { id };
    },
    update: (path, change) => updateAll(path.slice(0, -1), path.slice(-1), change),
    updateAll,
  };
}
