import { useEffect, useRef } from 'react';

/**
 * Gives a value as it was last drawn, at any later moment, by a function that stays the same: for
 * answers that come long after the press, and for rows that mustn't be drawn anew with each change.
 */
export function useNewest<Value>(value: Value): () => Value {
  const newest = useRef(value);
  useEffect(() => {
    newest.current = value;
  });
  return () => newest.current;
}
