import { useIsFocused } from '@react-navigation/native';
import { useEffect, useSyncExternalStore } from 'react';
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
  useEffect(() => {
    if (isSeen && place) void dispatch(readShownMessages(place, messages));
  }, [dispatch, isSeen, place, messages]);
}
