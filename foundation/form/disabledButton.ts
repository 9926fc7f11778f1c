type Form = Readonly<Record<string, unknown>>;

function isIncomplete(entry: unknown): boolean {
  if (typeof entry !== 'object' || entry === null) return false;
  if ('checked' in entry && entry.checked === false) return true;
  return 'value' in entry && (!entry.value || ('error' in entry && Boolean(entry.error)));
}

/**
 * Whether a form that keeps its own field records still lacks something. Fields of `optional` count
 * by their error alone, those of `present` by being there at all.
 */
export function validateDisabledButton(
  form: Form | null | undefined,
  optional: readonly string[] = [],
  present: readonly string[] = [],
): boolean {
  return Object.entries(form ?? {}).some(([key, entry]) => {
    if (optional.includes(key)) {
      return (
        typeof entry === 'object' && entry !== null && 'error' in entry && Boolean(entry.error)
      );
    }
    return present.includes(key) ? !entry : isIncomplete(entry);
  });
}
