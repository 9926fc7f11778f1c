/*
 * Wraps a Firestore database as a `CloudDb`, so callers handle plain records, Dates and
 * `SERVER_TIME`. Every path passes through `address`, written fields through `toCloud`, and
 * results through `docsOf` and `fromCloud`.
 */
import {
  addDoc,
  collection,
  doc,
  type Firestore,
  getDocsFromServer,
  limit,
  onSnapshot,
  orderBy,
  query,
  type QuerySnapshot,
  serverTimestamp,
  Timestamp,
  updateDoc,
  where,
  writeBatch,
} from 'firebase/firestore';
import { type CloudDb, type Doc, type Fields, type Query, SERVER_TIME } from './cloud.types';

/** The database takes no more writes in one go. */
const MOST = 500;

/** `read` asks the server: what a device without a line remembers may lack a room that exists. */
export function createDb(db: Firestore, read = getDocsFromServer): CloudDb {
  const at = (path: string[]) => collection(db, address(path));
  const asked = ({ path, where: conditions = [], newestBy, limit: most }: Query) =>
    query(
      at(path),
      ...conditions.map((condition) => where(...condition)),
      ...(newestBy ? [orderBy(newestBy, 'desc')] : []),
      ...(most ? [limit(most)] : []),
    );
  return {
    get: async (wanted) => docsOf(await read(asked(wanted))),
    listen: (wanted, next, fail) =>
      onSnapshot(asked(wanted), (snapshot) => next(docsOf(snapshot)), fail),
    add: async (path, data) => {
      const { id } = await addDoc(at(path), toCloud(data));
      return { id };
    },
    update: (path, change) => updateDoc(doc(db, address(path)), toCloud(change)),
    async updateAll(path, ids, change) {
      // The batches go one after another: 1,200 ids make 500, 500 and 200. A commit that fails
      // ends the loop, with the earlier batches already stored.
      for (let start = 0; start < ids.length; start += MOST) {
        const batch = writeBatch(db);
        for (const id of ids.slice(start, start + MOST)) {
          batch.update(doc(db, address([...path, id])), toCloud(change));
        }
        await batch.commit();
      }
    },
  };
}

/** Each part is one name: an id from elsewhere can't lead to another record. */
function address(path: string[]) {
  // With the id 'x/messages/y' a path to a room would otherwise lead to a message beneath it.
  if (path.some((part) => !part || part.includes('/'))) throw new Error('No such record');
  return path.join('/');
}

/**
 * A server time that is still pending reads as null here, which is Firestore's default for
 * `data()`.
 */
const docsOf = ({ docs }: QuerySnapshot): Doc[] =>
  docs.map((one) => ({ id: one.id, data: fromCloud(one.data()) as Fields }));

/**
 * Only the outermost fields are looked at, so `SERVER_TIME` has to be a field's direct value, not
 * inside a list or record.
 */
const toCloud = (fields: Fields) =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name,
      value === SERVER_TIME ? serverTimestamp() : value,
    ]),
  );

function fromCloud(value: unknown): unknown {
  // Must come before the test for objects: a Timestamp is one, and would be taken apart into its
  // fields.
  if (value instanceof Timestamp) return value.toDate();
  if (Array.isArray(value)) return value.map(fromCloud);
  if (value === null || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, fromCloud(field)]));
}
