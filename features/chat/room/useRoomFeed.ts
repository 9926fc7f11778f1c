import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { selectSeller } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import {
  getLatestMessages,
  getPresenceStatusPartner,
  resetRoomConversation,
  stopOf,
} from '../actions';
import { openRoom, partnerOf, type OpenRoom, type RoomItem } from './room';

type Opening = Promise<OpenRoom | undefined>;

/** Follows the room's messages and its partner's presence for as long as it is open. */
export function useRoomFeed(item: RoomItem) {
  const dispatch = useAppDispatch();
  const sellerId = useAppSelector((state) => selectSeller(state)?._id);
  const partner = partnerOf(item, sellerId);
  const [place, setPlace] = useState<string>();
  const [hasFailed, setFailed] = useState(false);
  const opening = useRef<Opening>(undefined);
  const isLeft = useRef(false);
  // A push message may name none, and then there is nothing to try again.
  const hasRoom = Boolean(item.roomId);

  /** The room once it is found. What has failed is tried anew with the next call. */
  const find = (): Opening => {
    opening.current ??= (async () => {
      setFailed(false);
      const room = await dispatch(openRoom(item, () => isLeft.current));
      if (!room) opening.current = undefined;
      setFailed(!room);
      setPlace(room?.messageCollectionId);
      return room;
    })();
    return opening.current;
  };
  const open = useEffectEvent(() => void find());
  useEffect(() => {
    // A push message may open the room before the seller's profile is there.
    if (sellerId) open();
  }, [sellerId]);
  useEffect(
    () => () => {
      isLeft.current = true;
      dispatch(resetRoomConversation());
    },
    [dispatch],
  );

  useEffect(
    () => (place ? stopOf(dispatch(getLatestMessages(place))) : undefined),
    [dispatch, place],
  );
  useEffect(
    () => (place && partner ? stopOf(dispatch(getPresenceStatusPartner(partner))) : undefined),
    [dispatch, place, partner],
  );
  return {
    find,
    partner,
    isOpening: hasRoom && !place && !hasFailed,
    failure: hasRoom && hasFailed ? 'Percakapan belum dapat dibuka.' : undefined,
  };
}
