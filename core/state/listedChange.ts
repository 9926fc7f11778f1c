import { dataOf, lookFor, type Sending } from './makeSure';
import type { Outcome } from './outcome';

/** A record of a register as the look-up of a change reads it. */
export type Listed = {
  _id?: string;
  changes?: { action?: string; new_data?: object | null } | null;
};
type Rows = readonly Listed[] | undefined;

const entriesOf = (record: unknown): [string, unknown][] =>
  Array.isArray(record) ? record : Object.entries(record as object);

/** What a record, or the form that carries it, says besides its files: those get new addresses. */
export const plainEntries = (record: unknown) =>
  entriesOf(record).filter(([, value]) => typeof value !== 'object');

/** What a list leaves out contradicts nothing. */
function says(row: Listed, record: unknown) {
  const values = { ...row, ...row.changes?.new_data } as Record<string, unknown>;
  return plainEntries(record).every(([name, sent]) => {
    const stored = values[name];
    return stored === undefined || String(stored).trim() === String(sent).trim();
  });
}

const find = (rows: Rows, id: unknown) => rows?.find(({ _id }) => _id === id);

/** The new record, once it is there. An equal one from before proves nothing. */
export const findAdded = <Row extends Listed>(
  rows: readonly Row[] | undefined,
  record: unknown,
  before: Rows,
) => rows?.find((row) => !find(before, row._id) && says(row, record));

type Adding<Row extends Listed> = {
  /** As the list will have it; files don't count. */
  record: unknown;
  /** All that the seller has entered, where `record` isn't that. */
  entered?: unknown;
  /** All records, or all among which the new one must be. */
  loadAll: () => Promise<Outcome<readonly Row[]>>;
  create: () => Promise<Outcome>;
  /** Saves what is entered now onto the record that an earlier try has left. */
  update?: (id: string | undefined) => Promise<Outcome>;
};

/** How `makeSure` adds a record to a list: after a lost answer it looks there for a new one. */
export function adding<Row extends Listed>(given: Adding<Row>): Sending<unknown, readonly Row[]> {
  const { record, entered = record, loadAll, create, update } = given;
  return {
    entered,
    before: () => dataOf(loadAll()),
    sendOnce: create,
    find: (before) => lookFor(loadAll(), (now) => findAdded(now, record, before)),
    correct: update && ((found) => update((found as Row | undefined)?._id)),
  };
}

/** Whether a record has gone, or goes as soon as the admins agree. */
export function isRemoved(rows: Rows, id: unknown) {
  const row = find(rows, id);
  return !row || row.changes?.action === 'delete';
}
