import type { Doc, Query } from '../../../platform/cloud/cloud.types.ts';
import { fromValue, type Value } from './values.ts';

/** A condition of a query, by itself or among others. */
type FieldFilter = { field: { fieldPath: string }; op: string; value: Value };
type Filter = { fieldFilter?: FieldFilter; compositeFilter?: { filters: Filter[] } };

/** Records that the client wants to follow: what a query gives, or those named. */
export type Target = {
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

const OPS = { EQUAL: '==', ARRAY_CONTAINS: 'array-contains', IN: 'in' } as const;

/** Of a record by its whole name, or of what it belongs to. */
export const pathOf = (name: string) => name.split('/documents/')[1]?.split('/') ?? [];

const filters = ({ fieldFilter, compositeFilter }: Filter): FieldFilter[] =>
  fieldFilter ? [fieldFilter] : (compositeFilter?.filters ?? []).flatMap(filters);

/** A query of the client as the app has written it. */
export function queryOf({ parent, structuredQuery }: NonNullable<Target['query']>): Query {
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
export const withTimes = ({ id, data }: Doc): Doc => ({
  id,
  data: Object.fromEntries(
    Object.entries(data).map(([name, value]) => {
      const isTime = value !== null && typeof value === 'object' && '$time' in value;
      return [name, isTime ? new Date(String(value.$time)) : value];
    }),
  ),
});
