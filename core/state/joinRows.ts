type Id = string | number | undefined;

/** By what lists know a row from one answer to the next. */
export function rowId(row: unknown): Id {
  const { _id, id } = (row ?? {}) as { _id?: string | number; id?: string | number };
  return _id ?? id;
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
  const known = new Map(held.map((row) => [idOf(row), row]));
  const ids = new Set<Id>();
  const rows = received.flatMap((row) => {
    const id = row ? idOf(row) : undefined;
    if (!row || ids.has(id)) return [];
    if (id === undefined) return row;
    ids.add(id);
    const before = known.get(id);
    return before && JSON.stringify(before) === JSON.stringify(row) ? before : row;
  });
  if (!isMore) return rows;
  return [...held.filter((row) => !ids.has(idOf(row))), ...rows];
}
