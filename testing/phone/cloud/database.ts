import type { Fields } from '../../../platform/cloud/cloud.types.ts';
import { found } from '../../../platform/cloud/marketCloud/query.ts';
import { type Cloud, STORED_AT } from '../../../sandbox/cloud.ts';
import { pathOf, queryOf, type Target, withTimes } from './query.ts';
import { fromFields, toFields, toValue, type Value } from './values.ts';

type Write = {
  update: { name: string; fields?: Record<string, Value> };
  updateTransforms?: { fieldPath: string }[];
  currentDocument?: { exists?: boolean };
};
/** What the client says: which records it follows from now on or no longer, or what it writes. */
export type Message = {
  database: string;
  addTarget?: Target;
  removeTarget?: number;
  writes?: Write[];
};
type Send = (message: object) => void;

/** By which the client would go on after a break; here it hears everything anew. */
const TOKEN = btoa('token');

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

  /** The records that the client wants to follow, by their names. */
  function recordsOf(database: string, { query, documents }: Target) {
    const wanted = query && queryOf(query);
    const paths = wanted
      ? found(wanted, cloud.all(...wanted.path).map(withTimes)).map(({ id }) => [
          ...wanted.path,
          id,
        ])
      : (documents?.documents ?? []).map(pathOf);
    return new Map(
      paths.flatMap((path) => {
        const fields = cloud.one(...path);
        return fields ? [[[database, 'documents', ...path].join('/'), fields] as const] : [];
      }),
    );
  }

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

  /** Tells of the records that the client follows, now and with every change. */
  function listen(send: Send, mayRead: boolean) {
    const followed = new Map<number, () => void>();
    const tell = (targetChangeType: string, targetId: number, more?: object) =>
      send({ targetChange: { targetChangeType, targetIds: [targetId], ...more } });
    /** What was told until now belongs together. */
    const settle = () => send({ targetChange: { readTime: tick(), resumeToken: TOKEN } });

    function follow(database: string, target: Target) {
      const { targetId } = target;
      const held = new Map<string, string>();
      const tellChanges = () => {
        const records = recordsOf(database, target);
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
      tell('ADD', targetId);
      tellChanges();
      tell('CURRENT', targetId, { resumeToken: TOKEN });
      followed.set(targetId, tellChanges);
      settle();
    }

    const change = () => {
      for (const tellChanges of followed.values()) tellChanges();
      settle();
    };
    return {
      end: cloud.watch({ change, end: () => undefined }),
      hear({ database, addTarget, removeTarget }: Message) {
        if (addTarget && mayRead) follow(database, addTarget);
        else if (addTarget) {
          const cause = { code: 7, message: 'Missing or insufficient permissions.' };
          tell('REMOVE', addTarget.targetId, { cause });
        }
        if (!removeTarget) return;
        followed.delete(removeTarget);
        tell('REMOVE', removeTarget);
      },
    };
  }

  /** Stores what the client writes. It begins without anything, to be let in. */
  const write = (send: Send) => ({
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
  });

  return { listen, write };
}
