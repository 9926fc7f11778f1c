import type { Doc, Query } from '../cloud.types';
import { watchChanges } from './changes';
import { follow } from './follow';

type Listener = ReturnType<typeof follow> & { collection: string };

type Records = {
  read: (collection: string, query: Query) => Promise<Doc[]>;
  /** Lays the writes over the records that are still on their way to the database. */
  withWrites: (collection: string, records: readonly Doc[]) => readonly Doc[];
};

/** The queries that are kept up to date. `token` gives the one of now, '' while nobody is signed in. */
export function createListeners(token: () => string, { read, withWrites }: Records) {
  const all = new Set<Listener>();
  let disconnect: (() => void) | undefined;

  const of = (collection: string) => [...all].filter((one) => one.collection === collection);

  /** All listeners share one connection, which lasts as long as there is any. */
  function reconnect() {
    disconnect?.();
    disconnect = undefined;
    if (all.size === 0) return;
    disconnect = watchChanges(token(), {
      onStart: () => all.forEach((one) => one.load()),
      onChange: (collection) => of(collection).forEach((one) => one.load()),
    });
  }

  return {
    of,
    /** Returns the call that ends it. */
    add(
      collection: string,
      query: Query,
      next: (docs: Doc[]) => void,
      fail: (error: Error) => void,
    ) {
      const stop = () => {
        one.end();
        all.delete(one);
        if (all.size === 0) reconnect();
      };
      const following = follow({
        query,
        read: () => read(collection, query),
        withWrites: (records) => withWrites(collection, records),
        next,
        refused(error) {
          stop();
          fail(error);
        },
      });
      const one: Listener = { ...following, collection };
      all.add(one);
      if (all.size === 1) reconnect();
      one.begin();
      return stop;
    },
    /** Which changes are reported depends on who is signed in. */
    userChanged() {
      reconnect();
      all.forEach((one) => one.begin());
    },
  };
}
