import type { Doc, Fields } from '../platform/cloud/cloud.types.ts';
import { now } from './clock.ts';

/** As the network carries a time. */
export const time = (text: string) => ({ $time: text });

/** Becomes the moment at which the record is stored. */
export const STORED_AT = time('now');

export type CloudState = {
  /** The records of each collection by their ids: `records['room-users']`. */
  records: Record<string, Record<string, Fields>>;
  /** Who a custom token was made for. */
  users: Record<string, string>;
  /** No new connection comes about. */
  isBroken: boolean;
  /** The newest time in milliseconds that a record got. */
  last: number;
};

export const emptyCloud = (): CloudState => ({ records: {}, users: {}, isBroken: false, last: 0 });

/** The chat's database. What a path names, alternates: collection, record, collection. */
export function createCloud(state: () => CloudState) {
  // No two records get the same time, however fast they come.
  const tick = () =>
    time(new Date((state().last = Math.max(now(), state().last + 1))).toISOString());
  const watchers = new Set<{ change(collection: string): void; end(): void }>();

  const cloud = {
    /** By their ids, as the database gives them. */
    all: (...collection: string[]): Doc[] =>
      Object.entries(state().records[collection.join('/')] ?? {})
        .toSorted(([a], [b]) => (a < b ? -1 : 1))
        .map(([id, data]) => ({ id, data })),
    one: (...path: string[]): Fields | undefined =>
      state().records[path.slice(0, -1).join('/')]?.[path.at(-1) ?? ''],
    /** Sets the named fields of a record, which may be a new one. */
    set(path: string[], fields: Fields) {
      const collection = path.slice(0, -1).join('/');
      const records = (state().records[collection] ??= {});
      const id = path.at(-1) ?? '';
      records[id] = { ...records[id], ...(stored(fields, tick()) as Fields) };
      for (const watcher of watchers) watcher.change(collection);
    },
    add(collection: string[], fields: Fields) {
      const id = crypto.randomUUID();
      cloud.set([...collection, id], fields);
      return id;
    },
    /** Hears which collection has changed, until it is stopped or the connections break. */
    watch(watcher: { change(collection: string): void; end(): void }) {
      watchers.add(watcher);
      return () => watchers.delete(watcher);
    },
    /** Ends all connections; while it is broken there are no new ones. */
    breakOff(isBroken: boolean) {
      state().isBroken = isBroken;
      for (const watcher of watchers) watcher.end();
    },
  };
  return cloud;
}

export type Cloud = ReturnType<typeof createCloud>;

function stored(value: unknown, moment: unknown): unknown {
  if (Array.isArray(value)) return value.map((one) => stored(one, moment));
  if (value === null || typeof value !== 'object') return value;
  if ('$time' in value && value.$time === 'now') return moment;
  const fields = Object.entries(value).map(([name, field]) => [name, stored(field, moment)]);
  return Object.fromEntries(fields);
}
