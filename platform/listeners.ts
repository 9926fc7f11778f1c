/** Those who want to hear of something. */
export function listeners<Told extends unknown[] = []>() {
  const all = new Set<(...told: Told) => void>();
  return {
    /** Returns the call that stops it. */
    add(hear: (...told: Told) => void) {
      all.add(hear);
      return () => {
        all.delete(hear);
      };
    },
    tell(...told: Told) {
      for (const hear of all) hear(...told);
    },
  };
}
