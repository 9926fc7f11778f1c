type Key = number | '';

/**
 * The lists that the tab has built. After an action the open one loads at once, the others when
 * they next show. It works while the tab lies under other screens and nothing of it is rendered.
 */
export function openLists() {
  const loads = new Map<Key, () => void>();
  let stale: readonly Key[] = [];
  let open: Key | undefined;

  function catchUp() {
    const due = open;
    if (due === undefined || !stale.includes(due)) return;
    stale = stale.filter((key) => key !== due);
    loads.get(due)?.();
  }
  return {
    add(key: Key, load: () => void) {
      loads.set(key, load);
      return () => {
        loads.delete(key);
      };
    },
    /** This one shows now. */
    show(key: Key) {
      open = key;
      catchUp();
    },
    reload() {
      stale = [...loads.keys()];
      catchUp();
    },
  };
}

export type OpenLists = ReturnType<typeof openLists>;
