type Id = string | number | undefined;

/** By what lists know a row from one answer to the next. */
export function rowId(row: unknown): Id {
  const { _id, id } = (row ?? {}) as { _id?: string | number; id?: string | number };
  return _id ?? id;
}

const keys = new WeakMap<object, string>();
let count = 0;

/**
 * For rows without an id, which `joinRows` keeps as long as they say the same: with this as its
 * `keyExtractor` a list also knows them again when others have come before them.
 */
export function recordKey(row: object) {
  const key = keys.get(row) ?? `record ${(count += 1)}`;
  keys.set(row, key);
  return key;
}

/**
 * A list's rows after an answer with its first pages, or with a further one. A row that says the
 * same as before stays the same record, so that nothing renders it again; one that newer rows have
 * pushed onto the next page meanwhile doesn't show twice, and an empty one not at all.
 */
export function joinRows<Row>(
  held: readonly Row[],
  received: readonly Row[],
  { isMore, idOf = rowId }: { isMore: boolean; idOf?: (row: Row) => Id },
): readonly Row[] {
  const nameOf = (row: Row) => idOf(row) ?? JSON.stringify(row);
  const known = new Map(held.map((row) => [nameOf(row), row]));
  const ids = new Set<Id>();
  const rows = received.filter(Boolean).flatMap((row) => {
    const id = idOf(row);
    if (id !== undefined && ids.has(id)) return [];
    ids.add(id);
    const before = known.get(nameOf(row));
    known.delete(nameOf(row));
    return before && JSON.stringify(before) === JSON.stringify(row) ? before : row;
  });
  const names = new Set(rows.map(nameOf));
  return isMore ? [...held.filter((row) => !names.has(nameOf(row))), ...rows] : rows;
}
