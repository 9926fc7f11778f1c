import { useRef } from 'react';
import { useOnReturn } from '../navigation/useOnFocus';

/** How many changes have ended without anybody knowing whether they were stored. */
let doubts = 0;

export const noteDoubt = () => {
  doubts += 1;
};

/**
 * Loads what a screen shows again when the seller comes back to it after such a change: its message
 * has sent him there to look.
 */
export function useOnDoubt(load: () => void) {
  const known = useRef(doubts);
  useOnReturn(() => {
    if (known.current === doubts) return;
    known.current = doubts;
    load();
  });
}
