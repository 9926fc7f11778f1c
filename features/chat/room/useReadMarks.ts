import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useSyncExternalStore } from 'react';
import { useAppDispatch } from '../../../core/state/appState';
import { appState } from '../../../platform/app/appState';
import { readShownMessages } from '../actions';
import type { ChatMessage } from '../types';

const isInFront = () => appState.now() === 'active';

/** What the buyer has written is read once it shows before the seller's eyes. */
export function useReadMarks(place: string | undefined, messages: readonly ChatMessage[]) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isSeen = useSyncExternalStore(appState.onChange, isInFront) && isFocused;
  /** Each is marked once: where the database refuses that, it comes back as unread at once. */
  const marked = useRef(new Set<string>());
  useEffect(() => {
    if (!isSeen || !place) return;
    const unmarked = messages.filter(({ id }) => !marked.current.has(id));
    for (const { id } of unmarked) marked.current.add(id);
    void dispatch(readShownMessages(place, unmarked));
  }, [dispatch, isSeen, place, messages]);
}
