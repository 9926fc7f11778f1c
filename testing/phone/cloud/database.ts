import type { Doc, Fields, Query } from '../../../platform/cloud/cloud.types.ts';
import { found } from '../../../platform/cloud/marketCloud/query.ts';
import { type Cloud, STORED_AT } from '../../../sandbox/cloud.ts';
import { fromFields, fromValue, toFields, toValue, type Value } from './values.ts';

type FieldFilter = { field: { fieldPath: string }; op: string; value: Value };
type Filter = { fieldFilter?: FieldFilter; compositeFilter?: { filters: Filter[] } };
type Target = {
  targetId: number;
  query?: {
    parent: string;
    structuredQuery: {
      from: [{ collectionId: string }];
      where?: Filter;
      orderBy?: { field: { fieldPath: string }; direction: string }[];
      limit?: number;
    };
  };
  documents?: { documents: string[] };
};
type Write = {
  update: { name: string; fields?: Record<string, Value> };
  updateTransforms?: { fieldPath: string }[];
  currentDocument?: { exists?: boolean };
};
/** What the client says: which records it follows, or what it writes. */
export type Message = {
  database: string;
  addTarget?: Target;
  removeTarget?: number;
  writes?: Write[];
};
export type Send = (message: object) => void;

const OPS = { EQUAL: '==', ARRAY_CONTAINS: 'array-contains', IN: 'in' } as const;
const TOKEN = btoa('token');

const pathOf = (name: string) => name.split('/documents/')[1]?.split('/') ?? [];

const filters = ({ fieldFilter, compositeFilter }: Filter): FieldFilter[] =>
  fieldFilter ? [fieldFilter] : (compositeFilter?.filters ?? []).flatMap(filters);

/** A query of the client as the app has written it. */
function queryOf({ parent, structuredQuery }: NonNullable<Target['query']>): Query {
  const { from, where = {}, orderBy = [], limit } = structuredQuery;
  return {
    path: [...pathOf(parent), from[0].collectionId],
    where: filters(where).map(({ field, op, value }) => [
      field.fieldPath,
      OPS[op as keyof typeof OPS],
      fromValue(value),
    ]),
    newestBy: orderBy.find(({ direction }) => direction === 'DESCENDING')?.field.fieldPath,
    limit,
  };
}

/** Times can be compared only as such. */
const withTimes = ({ id, data }: Doc): Doc => ({
  id,
  data: Object.fromEntries(
    Object.entries(data).map(([name, value]) => {
      const isTime = value !== null && typeof value === 'object' && '$time' in value;
      return [name, isTime ? new Date(String(value.$time)) : value];
    }),
  ),
});

/** The records of the marketplace's cloud, in the words of its real client. */
export function createDatabase(cloud: Cloud) {
  let last = Date.now();
  /** Later with each call. */
  const tick = () => new Date(++last).toISOString();
  const versions = new Map<string, { text: string; time: string }>();

  /** When a record became what it is. */
  function changedAt(name: string, fields: Fields) {
    const text = JSON.stringify(fields);
    const known = versions.get(name);
    if (known?.text === text) return known.time;
    const version = { text, time: tick() };
    versions.set(name, version);
    return version.time;
  }

  function recordsOf(database: string, { query, documents }: Target) {
    const named = (path: string[], fields: Fields): [string, Fields] => [
      [database, 'documents', ...path].join('/'),
      fields,
    ];
    if (query) {
      const wanted = queryOf(query);
      const all = cloud.all(...wanted.path);
      return found(wanted, all.map(withTimes)).map(({ id }) =>
        named([...wanted.path, id], cloud.one(...wanted.path, id) ?? {}),
      );
    }
    return (documents?.documents ?? []).flatMap((name) => {
      const fields = cloud.one(...pathOf(name));
      return fields ? [named(pathOf(name), fields)] : [];
    });
  }

  return {
    /** Tells of the records that the client asks for, now and with every change. */
    listen(send: Send, mayRead: boolean) {
      const targets = new Map<number, () => void>();
      const state = (targetChangeType: string, targetId: number) =>
        send({ targetChange: { targetChangeType, targetIds: [targetId], resumeToken: TOKEN } });
      const settle = () => send({ targetChange: { readTime: tick(), resumeToken: TOKEN } });

      function add(database: string, target: Target) {
        const { targetId } = target;
        if (!mayRead) {
          const cause = { code: 7, message: 'Missing or insufficient permissions.' };
          const targetChange = { targetChangeType: 'REMOVE', targetIds: [targetId], cause };
          return send({ targetChange });
        }
        const held = new Map<string, string>();
        const tell = () => {
          const records = new Map(recordsOf(database, target));
          for (const [name, fields] of records) {
            const updateTime = changedAt(name, fields);
            if (held.get(name) === updateTime) continue;
            held.set(name, updateTime);
            const document = { name, fields: toFields(fields), updateTime };
            send({ documentChange: { document, targetIds: [targetId] } });
          }
          for (const name of held.keys()) {
            if (records.has(name)) continue;
            held.delete(name);
            send({ documentRemove: { document: name, removedTargetIds: [targetId] } });
          }
        };
        state('ADD', targetId);
        tell();
        state('CURRENT', targetId);
        targets.set(targetId, tell);
        return settle();
      }

      const change = () => {
        for (const tell of targets.values()) tell();
        settle();
      };
      const end = cloud.watch({ change, end: () => undefined });
      return {
        end,
        hear({ database, addTarget, removeTarget }: Message) {
          if (addTarget) add(database, addTarget);
          if (!removeTarget) return;
          targets.delete(removeTarget);
          state('REMOVE', removeTarget);
        },
      };
    },

    write(send: Send) {
      function store({ update: { name, fields }, updateTransforms = [], currentDocument }: Write) {
        const path = pathOf(name);
        if (currentDocument?.exists && !cloud.one(...path)) {
          throw new Error(`No document to update: ${name}`);
        }
        const times = updateTransforms.map(({ fieldPath }) => [fieldPath, STORED_AT]);
        cloud.set(path, { ...fromFields(fields), ...Object.fromEntries(times) });
        const stored = cloud.one(...path) ?? {};
        return {
          updateTime: changedAt(name, stored),
          transformResults: updateTransforms.map(({ fieldPath }) => toValue(stored[fieldPath])),
        };
      }
      return {
        end: () => undefined,
        hear({ writes }: Message) {
          try {
            const answer = writes
              ? { writeResults: writes.map(store), commitTime: tick() }
              : { streamId: '1' };
            send({ ...answer, streamToken: TOKEN });
          } catch (error) {
            send({ error: { code: 5, status: 'NOT_FOUND', message: String(error) } });
          }
        },
      };
    },
  };
}
