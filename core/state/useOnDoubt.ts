import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useViewStore, viewStore } from './viewStore';

/** How many changes have ended with a message that sends the seller to look for himself. */
const doubts = viewStore({ count: 0 });

export const noteDoubt = () => doubts.set({ count: doubts.get().count + 1 });

/** Loads what a screen shows again after such a change, as soon as the screen is in view. */
export function useOnDoubt(load: () => void) {
  const isFocused = useIsFocused();
  const { count } = useViewStore(doubts);
  const known = useRef(count);
  const event = useEffectEvent(load);
  useEffect(() => {
    if (!isFocused || known.current === count) return;
    known.current = count;
    event();
  }, [isFocused, count]);
}
