import { wait } from '../../timing/wait';
import type { Doc, Query } from '../cloud.types';
import { Refused } from './ask';
import { RETRY_MS } from './changes';
import { found, laidOver } from './query';

type Following = {
  query: Query;
  read: () => Promise<Doc[]>;
  /** Lays the writes over the records that are still on their way to the database. */
  withWrites: (records: readonly Doc[]) => readonly Doc[];
  next: (docs: Doc[]) => void;
  refused: (error: Error) => void;
};

/** Between two loads: a burst of changes comes over some time. */
const PAUSE_MS = 100;

/**
 * Keeps a query's result up to date. One load runs at a time, however many changes come: those that
 * come meanwhile are loaded together after it.
 */
export function follow({ query, read, withWrites, next, refused }: Following) {
  let records: readonly Doc[] | undefined;
  let shown: string | undefined;
  let latest = 0;
  let isLoading = false;
  let hasChanged = false;
  /** Stored since the running load began, whose answer may lack them. */
  let stored: Doc[] = [];
  let isOver = false;

  /** Hands over the result as it is now known, if it has changed. */
  function show() {
    if (!records || isOver) return;
    const docs = found(query, withWrites(records));
    const text = JSON.stringify(docs);
    if (text === shown) return;
    shown = text;
    next(docs);
  }

  async function run() {
    const own = ++latest;
    const isLatest = () => own === latest && !isOver;
    [isLoading, hasChanged, stored] = [true, false, []];
    try {
      const answer = await read();
      if (!isLatest()) return;
      records = laidOver(answer, stored);
      show();
      await wait(PAUSE_MS);
      if (!isLatest()) return;
      isLoading = false;
      if (hasChanged) void run();
    } catch (error) {
      if (!isLatest()) return;
      isLoading = false;
      if (error instanceof Refused) refused(error);
      else setTimeout(() => isLatest() && run(), RETRY_MS);
    }
  }

  const load = () => {
    if (isLoading) hasChanged = true;
    else void run();
  };
  return {
    show,
    load,
    /** For another user: what is still on its way doesn't count. */
    begin: () => void run(),
    /** Records as the database has just stored them. */
    take(fresh: readonly Doc[]) {
      stored.push(...fresh);
      if (records) records = laidOver(records, fresh);
      show();
      load();
    },
    end() {
      isOver = true;
    },
  };
}
