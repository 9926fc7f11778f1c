import type { Doc, Query } from '../cloud.types';

/** What a query gives of its collection's records. */
export function found({ where = [], newestBy, limit }: Query, records: readonly Doc[]): Doc[] {
  const fitting = records.filter(
    ({ data }) =>
      where.every(([field, op, value]) => fits(data[field], op, value)) &&
      (newestBy === undefined || data[newestBy] !== undefined),
  );
  const place = ({ data }: Doc) => (newestBy ? moment(data[newestBy]) : 0);
  const direction = newestBy ? -1 : 1;
  return [...fitting]
    .sort((a, b) => direction * (place(a) - place(b) || (a.id < b.id ? -1 : 1)))
    .slice(0, limit);
}

function fits(own: unknown, op: '==' | 'array-contains' | 'in', value: unknown): boolean {
  if (own === undefined) return false;
  if (op === '==') return own === value;
  const [list, one] = op === 'in' ? [value, own] : [own, value];
  return Array.isArray(list) && list.includes(one);
}

/** What the database has yet to set a time for is the newest. */
const moment = (value: unknown) => (value === null ? Number.MAX_VALUE : Number(value));

/** The records with changed fields laid over them. Without `isNew` only those that exist change. */
export function laidOver(
  records: readonly Doc[],
  changes: readonly Doc[],
  { isNew = true } = {},
): readonly Doc[] {
  const known = new Map(records.map((record) => [record.id, record]));
  for (const { id, data } of changes) {
    if (isNew || known.has(id)) known.set(id, { id, data: { ...known.get(id)?.data, ...data } });
  }
  return [...known.values()];
}
