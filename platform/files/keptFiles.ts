/**
 * Stores files under their addresses in IndexedDB, or in a map where there is no `indexedDB`. The
 * database is reached through `ask`, which opens it, runs one request in a transaction of its own
 * and closes it again, so that calls share no connection. Files are written as bytes with their
 * type, and `get` makes a `Blob` of them again.
 */
const STORE = 'files';

/** Earlier versions of the app kept each file as a `Blob`, which some private windows refuse. */
type Kept = Blob | { bytes: ArrayBuffer; type: string };

/** Stands in for the browser's database in tests. */
const memory = new Map<string, Blob>();

const hasDatabase = () => typeof indexedDB !== 'undefined';

async function ask<Result>(
  mode: IDBTransactionMode,
  run: (files: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  const opening = indexedDB.open('kept-files', 1);
  const database = await new Promise<IDBDatabase>((resolve, reject) => {
    // Fires before `success` when the database is new; without the store made here, opening a
    // transaction on it would throw.
    opening.addEventListener('upgradeneeded', () => opening.result.createObjectStore(STORE));
    opening.addEventListener('success', () => resolve(opening.result));
    opening.addEventListener('error', () => reject(opening.error));
  });
  try {
    const change = database.transaction(STORE, mode);
    const request = run(change.objectStore(STORE));
    // Waits for the transaction and not just for the request: a write counts only once it is
    // committed. A failed request aborts the transaction and so rejects here.
    await new Promise<void>((resolve, reject) => {
      change.addEventListener('complete', () => resolve());
      change.addEventListener('abort', () => reject(change.error));
    });
    return request.result;
  } finally {
    database.close();
  }
}

/** The bytes of drafts, which outlive the page. */
export const keptFiles = {
  async addresses(): Promise<string[]> {
    if (!hasDatabase()) return [...memory.keys()];
    return (await ask('readonly', (files) => files.getAllKeys())).map(String);
  },
  async get(address: string): Promise<Blob | undefined> {
    if (!hasDatabase()) return memory.get(address);
    const kept = await ask<Kept | undefined>('readonly', (files) => files.get(address));
    if (!kept || kept instanceof Blob) return kept;
    return new Blob([kept.bytes], { type: kept.type });
  },
  async set(address: string, file: Blob): Promise<void> {
    if (!hasDatabase()) return void memory.set(address, file);
    // The bytes are read before `ask` opens its transaction, since one that waits for other work
    // without a request commits by itself.
    const kept: Kept = { bytes: await file.arrayBuffer(), type: file.type };
    await ask('readwrite', (files) => files.put(kept, address));
  },
  async delete(address: string): Promise<void> {
    if (hasDatabase()) await ask('readwrite', (files) => files.delete(address));
    else memory.delete(address);
  },
};
