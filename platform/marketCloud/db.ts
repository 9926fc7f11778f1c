import type { CloudDb, Doc, Fields, Query } from '../cloud.types';
import { randomId } from '../randomId';
import { ask, Refused } from './ask';
import { hearChanges, RETRY_MS } from './changes';
import { found } from './query';
import { unanswered } from './values';

type Listening = {
  collection: string;
  load(): Promise<void>;
  /** Draws anew from what is known. */
  show(): void;
  /** A record as the database has just stored it. */
  take(record: Doc): void;
};

/** A write that the database hasn't answered yet. Only a record that exists can be changed. */
type Write = { collection: string; record: Doc; isNew: boolean };

const address = (path: readonly string[]) => path.map(encodeURIComponent).join('/');

const laidOver = (records: readonly Doc[], { id, data }: Doc): Doc[] => [
  ...records.filter((record) => record.id !== id),
  { id, data: { ...records.find((record) => record.id === id)?.data, ...data } },
];

/** `token` gives the one of now, '' while nobody is signed in. */
export function createDb(token: () => string): CloudDb & { userChanged(): void } {
  const all = new Set<Listening>();
  const writes = new Set<Write>();
  let stopHearing: (() => void) | undefined;

  const at = (collection: string) => [...all].filter((one) => one.collection === collection);
  const read = (collection: string) => ask<Doc[]>(token(), 'GET', `records/${collection}`);
  const withWrites = (collection: string, records: readonly Doc[], own = [...writes]) =>
    own
      .filter((write) => write.collection === collection)
      .reduce(
        (known, { record, isNew }) =>
          isNew || known.some(({ id }) => id === record.id) ? laidOver(known, record) : known,
        [...records],
      );

  /** All listeners share one connection, which lasts as long as there is any. */
  function restart() {
    stopHearing?.();
    stopHearing = undefined;
    if (all.size === 0) return;
    stopHearing = hearChanges(token(), {
      begun: () => all.forEach((one) => void one.load()),
      changed: (collection) => at(collection).forEach((one) => void one.load()),
    });
  }

  function listen(query: Query, next: (docs: Doc[]) => void, fail: (error: Error) => void) {
    const collection = address(query.path);
    let records: Doc[] | undefined;
    let shown: string | undefined;
    let newest = 0;

    const one: Listening = {
      collection,
      show() {
        if (!records || !all.has(one)) return;
        const docs = found(query, withWrites(collection, records));
        const text = JSON.stringify(docs);
        if (text === shown) return;
        shown = text;
        next(docs);
      },
      take(record) {
        if (records) records = laidOver(records, record);
        one.show();
        void one.load();
      },
      async load() {
        const turn = ++newest;
        const isCurrent = () => turn === newest && all.has(one);
        try {
          const stored = await read(collection);
          if (!isCurrent()) return;
          records = stored;
          one.show();
        } catch (error) {
          if (!isCurrent()) return;
          if (!(error instanceof Refused)) {
            setTimeout(() => isCurrent() && one.load(), RETRY_MS);
            return;
          }
          stop();
          fail(error);
        }
      },
    };
    const stop = () => {
      all.delete(one);
      if (all.size === 0) restart();
    };
    all.add(one);
    if (all.size === 1) restart();
    void one.load();
    return stop;
  }

  /** Shows at once. Without an answer it is tried again, as long as the same user is signed in. */
  async function write(method: 'PUT' | 'PATCH', path: string[], fields: Fields) {
    const [collection, id = ''] = [address(path.slice(0, -1)), path.at(-1)];
    const record = { id, data: unanswered(fields) };
    const own: Write = { collection, record, isNew: method === 'PUT' };
    const writer = token();
    const send = async (): Promise<Fields> => {
      try {
        return await ask<Fields>(writer, method, `records/${address(path)}`, fields);
      } catch (error) {
        if (error instanceof Refused || token() !== writer) throw error;
        await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
        return send();
      }
    };
    const show = () => at(collection).forEach((one) => one.show());
    writes.add(own);
    show();
    try {
      const data = await send();
      writes.delete(own);
      at(collection).forEach((one) => one.take({ id, data }));
    } catch (error) {
      writes.delete(own);
      show();
      throw error;
    }
  }

  return {
    /** What everybody hears of depends on who asks. */
    userChanged() {
      restart();
      all.forEach((one) => void one.load());
    },
    listen,
    get: async (query) => {
      const collection = address(query.path);
      // The answer may lack those that arrive only while it is under way.
      const own = [...writes];
      return found(query, withWrites(collection, await read(collection), own));
    },
    async add(path, data) {
      const id = randomId();
      await write('PUT', [...path, id], data);
      return { id };
    },
    update: (path, change) => write('PATCH', path, change),
  };
}
