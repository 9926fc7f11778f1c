import type { RouteParams } from '../../../core/navigation/params';
import { getProfile } from '../../../core/session/profile';
import { selectSeller } from '../../../core/session/selectors';
import type { Thunk } from '../../../core/state/appState';
import { createRoomMessageByRoomId, findRoom, getMessageRoomByRoomId } from '../actions';
import type { ChatAuthor, RoomConversationRef } from '../types';

export type RoomItem = NonNullable<NonNullable<RouteParams['inbox-chat']>['item']>;

/** Where the room's messages are, and who writes there. */
export type OpenRoom = RoomConversationRef & {
  roomId: string;
  /** It isn't in the inboxes yet. */
  isNew: boolean;
  seller: ChatAuthor & { id: string };
  partner: string | undefined;
};

/** The buyer. A room that an order opens has no members yet. */
export const partnerOf = ({ userId, id }: RoomItem, sellerId: string) =>
  userId ? userId.find((member) => member !== sellerId) : id;

/**
 * Finds the place of a room's messages, or makes it; nothing when neither could be done, or when the
 * seller has left the room meanwhile.
 */
export const openRoom =
  (item: RoomItem, isLeft: () => boolean): Thunk<Promise<OpenRoom | undefined>> =>
  async (dispatch, getState) => {
    if (!item.roomId) return undefined;
    // A push message may start the app with this room.
    if (!selectSeller(getState())) await dispatch(getProfile());
    const { _id: id, name } = selectSeller(getState()) ?? {};
    if (!id || isLeft()) return undefined;
    const partner = partnerOf(item, id);
    // The screen that opened it as new may not have been able to look: in a second room both would miss
    // their earlier messages.
    let shared = '';
    if (item.isNew) {
      try {
        shared = await findRoom(id, partner ?? '');
      } catch {
        return undefined;
      }
      if (isLeft()) return undefined;
    }
    const roomId = shared || item.roomId;
    const isNew = Boolean(item.isNew) && !shared;
    const lookUp = async () => {
      const found = await dispatch(getMessageRoomByRoomId(roomId));
      return found && { ...found, roomId, isNew, seller: { id, name }, partner };
    };
    const room = await lookUp();
    if (!room || room.messageCollectionId) return room;
    const isMade = await dispatch(createRoomMessageByRoomId(roomId));
    if (!isMade || isLeft()) return undefined;
    // Both sides may have made one at the same time: what is found now is the same for both.
    const made = await lookUp();
    return made?.messageCollectionId ? made : undefined;
  };
