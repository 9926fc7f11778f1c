/** Functions that are called whenever something happens. */
export function listeners<Args extends unknown[] = []>() {
  const all = new Set<(...args: Args) => void>();
  return {
    /** Returns the call that stops it. */
    add(listener: (...args: Args) => void) {
      all.add(listener);
      return () => {
        all.delete(listener);
      };
    },
    notify(...args: Args) {
      for (const listener of all) listener(...args);
    },
  };
}
