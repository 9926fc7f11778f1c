import { useState } from 'react';

/** The marketplace takes so many orders at once. */
const MOST = 10;

/** Which orders the bulk action is for. They stay chosen when another filter leaves them out. */
export function useSelection() {
  const [keys, setKeys] = useState<readonly string[]>([]);
  const [isAll, setAll] = useState(false);
  const clear = () => {
    setKeys([]);
    setAll(false);
  };
  return {
    keys,
    isAll,
    isFull: keys.length >= MOST,
    clear,
    toggle(key: string) {
      if (!keys.includes(key)) return setKeys([...keys, key]);
      setKeys(keys.filter((other) => other !== key));
      setAll(false);
    },
    /** Adds what is there until no more fits. */
    addAll(loaded: readonly string[]) {
      setKeys([...new Set([...keys, ...loaded])].slice(0, MOST));
      setAll(true);
    },
  };
}

export type Selection = ReturnType<typeof useSelection>;
