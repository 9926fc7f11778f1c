import { useState } from 'react';

/** The marketplace takes so many orders at once. */
const MOST = 10;

/** Which orders the bulk action is for. They stay chosen when another filter leaves them out. */
export function useSelection() {
  const [keys, setKeys] = useState<readonly string[]>([]);
  return {
    keys,
    isFull: keys.length >= MOST,
    clear: () => setKeys([]),
    toggle: (key: string) =>
      setKeys(keys.includes(key) ? keys.filter((other) => other !== key) : [...keys, key]),
    /** Adds what is there until no more fits. */
    addAll: (loaded: readonly string[]) =>
      setKeys([...new Set([...keys, ...loaded])].slice(0, MOST)),
    /** Drops what isn't there. */
    keepOnly: (loaded: readonly string[]) => setKeys(keys.filter((key) => loaded.includes(key))),
  };
}

export type Selection = ReturnType<typeof useSelection>;
