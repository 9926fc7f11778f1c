type Id = string | number | undefined;

/** By what lists know a row from one answer to the next. */
export function rowId(row: unknown): Id {
  const { _id, id } = (row ?? {}) as { _id?: string | number; id?: string | number };
  return _id ?? id;
}

/**
 * A list's rows after an answer with its first page, or with a further one. A row that says the
 * same as before stays the same record, so that nothing renders it again; one that newer rows have
 * pushed onto the next page meanwhile doesn't show twice, and an empty one not at all.
 */
export function joinRows<Row>(
  held: readonly Row[],
  received: readonly Row[],
  { isMore, idOf = rowId }: { isMore: boolean; idOf?: (row: Row) => Id },
): readonly Row[] {
  const known = new Map(held.map((row) => [idOf(row), row]));
  const rows = received.filter(Boolean).map((row) => {
    const before = idOf(row) === undefined ? undefined : known.get(idOf(row));
    if (!before || before === row) return row;
    return JSON.stringify(before) === JSON.stringify(row) ? before : row;
  });
  if (!isMore) return rows;
  const ids = new Set(rows.map(idOf));
  ids.delete(undefined);
  return [...held.filter((row) => !ids.has(idOf(row))), ...rows];
}
