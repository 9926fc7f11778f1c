import { useEffect, useEffectEvent, useRef } from 'react';
import { onSignOut } from '../../../core/session/onSignOut';
import { useAppDispatch } from '../../../core/state/appState';
import { createRoomUser } from '../actions';
import type { OpenRoom } from './room';

/** New rooms that are in the inboxes, or on their way: the seller may have left one and come back. */
const entered = new Set<string>();
onSignOut(() => entered.clear());

/**
 * Enters a new room into both members' inboxes once there is a message in it: one that was refused
 * must not reach the buyer that way.
 */
export function useEntering(hasMessages: boolean) {
  const dispatch = useAppDispatch();
  const tried = useRef<{ room: OpenRoom; text: string }>(undefined);

  async function enter() {
    const { room, text = '' } = tried.current ?? {};
    if (!room?.isNew || !room.partner || entered.has(room.roomId)) return;
    entered.add(room.roomId);
    const members = [room.seller.id, room.partner];
    const isDone = await dispatch(createRoomUser(room.roomId, members, text));
    if (!isDone) entered.delete(room.roomId);
  }
  // The answer to the first message may have got lost.
  const onFirst = useEffectEvent(() => void enter());
  useEffect(() => {
    if (hasMessages) onFirst();
  }, [hasMessages]);

  return {
    /** Before a message goes out. */
    remember: (room: OpenRoom, text: string) => {
      tried.current = { room, text };
    },
    enter,
  };
}
