/** What the server tells comes while the seller types already: what was changed meanwhile stays. */
export function keepEdits<Values extends object>(
  opened: Values,
  now: Values,
  told: Values,
): Values {
  const next = Object.entries(now).map(([name, value]) => {
    const [before, after] = [opened, told].map((form) => form[name as keyof Values]);
    if (value === before) return [name, after];
    // The groups of fields are compared field by field.
    return [
      name,
      name.startsWith('form') ? keepEdits(before as object, value, after as object) : value,
    ];
  });
  return Object.fromEntries(next) as Values;
}
