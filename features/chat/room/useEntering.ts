import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { createRoomUser } from '../actions';
import type { OpenRoom } from './room';

/**
 * Enters a new room into both members' inboxes once there is a message in it: one that was refused
 * must not reach the buyer that way.
 */
export function useEntering() {
  const dispatch = useAppDispatch();
  const hasMessages = useAppSelector(({ inboxChat }) => inboxChat.data.length > 0);
  const tried = useRef<{ room: OpenRoom; text: string }>(undefined);
  const isEntered = useRef(false);

  async function enter() {
    const { room, text = '' } = tried.current ?? {};
    if (!room?.isNew || !room.partner || isEntered.current) return;
    isEntered.current = true;
    const members = [room.seller.id, room.partner];
    isEntered.current = await dispatch(createRoomUser(room.roomId, members, text));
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
