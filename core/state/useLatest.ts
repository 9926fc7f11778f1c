import { useEffect, useRef } from 'react';

/**
 * Gives a value as of the latest render, at any later moment, by a function that stays the same: for
 * answers that come long after the press, and for rows that mustn't render again with each change.
 */
export function useLatest<Value>(value: Value): () => Value {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return () => latest.current;
}
