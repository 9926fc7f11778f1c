type Draft = Readonly<Record<string, unknown>>;

/** Each text in these is a field of its own. */
const GROUPS = new Set(['formNib', 'formDoc', 'formAddress']);

const written = (value: unknown) => JSON.stringify(value ?? null);

/**
 * The draft that another tab has stored, with what was entered or removed in this one since
 * `before`.
 */
export function joinedDraft(stored: Draft, before: Draft, own: Draft): Draft {
  const fields = Object.keys({ ...stored, ...own }).map((name) => {
    const [theirs, former, now] = [stored[name], before[name], own[name]];
    if (GROUPS.has(name))
      return [name, joinedDraft(groupOf(theirs), groupOf(former), groupOf(now))];
    return [name, written(now) === written(former) ? theirs : now];
  });
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined)) as Draft;
}

/** A draft of an older version may lack any. */
const groupOf = (value: unknown) => (value ?? {}) as Draft;
