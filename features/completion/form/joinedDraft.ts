type Draft = Readonly<Record<string, unknown>>;

/** Each text in these is a field of its own. */
const GROUPS = new Set(['formNib', 'formDoc', 'formAddress']);

const written = (value: unknown) => JSON.stringify(value ?? null);

/**
 * The draft that another tab has stored, with the fields that this one has changed since `before`.
 */
export function joinedDraft(stored: Draft = {}, before: Draft = {}, own: Draft = {}): Draft {
  const fields = Object.entries(own).map(([name, value]) => {
    const [theirs, former] = [stored[name], before[name]];
    if (GROUPS.has(name))
      return [name, joinedDraft(theirs as Draft, former as Draft, value as Draft)];
    return [name, written(value) === written(former) ? theirs : value];
  });
  return { ...stored, ...Object.fromEntries(fields) };
}
