import { useState } from 'react';

type Known = { id?: string | number | null };

/** The row that a sheet marks before it is confirmed: at each opening the parent's choice. */
export function useMarked<Item extends Known>(visible: boolean, value: Item | null | undefined) {
  const start = visible && value?.id ? value : undefined;
  const [marked, setMarked] = useState(start);
  const [startId, setStartId] = useState(start?.id);
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible || start?.id !== startId) {
    setWasVisible(visible);
    setStartId(start?.id);
    setMarked(start);
  }
  return [marked, setMarked] as const;
}
