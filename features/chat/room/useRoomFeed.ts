import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOnLoss, useOnOpen } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { noop } from '../../../foundation/values';
import {
  getLatestMessages,
  getPresenceStatusPartner,
  getShortcutMessage,
  resetRoomConversation,
  stopOf,
} from '../actions';
import { renewClient } from '../cloudApp';
import { inTime } from '../operations/patience';
import { NO_MESSAGES } from '../roomSlice';
import { openRoom, type OpenRoom, type RoomItem } from './room';
import { useReadMarks } from './useReadMarks';

type Opening = Promise<OpenRoom | undefined>;

/**
 * Follows the room's messages and its partner's presence for as long as it is open. The store has one
 * room at a time: one that another was opened over is found again on the way back.
 */
export function useRoomFeed(item: RoomItem) {
  const dispatch = useAppDispatch();
  const [room, setRoom] = useState<OpenRoom>();
  const { messageCollectionId: place, partner } = room ?? {};
  const [hasFailed, setFailed] = useState(false);
  const isStored = useAppSelector(
    ({ inboxChat }) => inboxChat.roomConversation.messageCollectionId === place,
  );
  const stored = useAppSelector(({ inboxChat }) => inboxChat.data);
  const messages = place && isStored ? stored : NO_MESSAGES;
  useReadMarks(place, messages);
  const opening = useRef<Opening>(undefined);
  const isLeft = useRef(false);
  // A push message may name none, and then there is nothing to try again.
  const hasRoom = Boolean(item.roomId);

  const begin = async (): Opening => {
    const found = await dispatch(openRoom(item, () => isLeft.current));
    if (!found) opening.current = undefined;
    setFailed(!found);
    if (found) setRoom(found);
    return found;
  };
  /** The room once it is found. What has failed is tried again with the next call. */
  const find = async (): Opening => {
    const begun = opening.current ?? begin();
    opening.current = begun;
    // Without a connection it goes on until there is one; the seller is told of that earlier.
    const found = await inTime(begun, undefined);
    if (!found) setFailed(true);
    return found;
  };
  useOnOpen(() => {
    dispatch(resetRoomConversation());
    void find();
    return () => {
      isLeft.current = true;
      dispatch(resetRoomConversation());
    };
  });

  /** The next call of `find` opens the room again. */
  const lose = useEffectEvent(() => {
    opening.current = undefined;
    setFailed(true);
  });
  useOnLoss(isStored, !place, () => {
    opening.current = undefined;
    void find();
  });
  // Each finding brings a new record, also of the same room.
  useEffect(() => {
    const { messageCollectionId: found, partner: buyer } = room ?? {};
    if (!found) return undefined;
    const stops = [
      stopOf(dispatch(getLatestMessages(found, () => lose()))),
      buyer ? stopOf(dispatch(getPresenceStatusPartner(buyer))) : noop,
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [dispatch, room]);
  return {
    messages,
    find,
    retry: () => {
      renewClient();
      setFailed(false);
      void find();
      // What can't open the room has mostly kept the ready-made sentences back, too.
      void dispatch(getShortcutMessage());
    },
    partner,
    isOpening: hasRoom && !hasFailed && (!place || messages === NO_MESSAGES),
    failure: hasRoom && hasFailed ? 'Percakapan belum dapat dibuka.' : undefined,
  };
}
