import { onSignOut } from '../../../core/session/onSignOut';
import type { Thunk } from '../../../core/state/appState';
import { joinRows } from '../../../core/state/joinRows';
import { loadGuard } from '../../../core/state/loadGuard';
import { SERVER_TIME, type Stop } from '../../../platform/cloud.types';
import {
  FIRESTORE_PRESENCE_STATUS as PRESENCE,
  FIRESTORE_ROOM_ID_STATUS as ROOM,
  FIRESTORE_ROOM_MESSAGE_STATUS as MESSAGES,
} from '../actionTypes';
import { failureText } from '../cloudApp';
import { firestore } from '../connection';
import type { ChatMessage, RoomConversationRef } from '../types';
import { conversationsOf, messagesIn, quietlyIn } from './database';
import { listen } from './listen';

const MESSAGES_SHOWN = 100;

const lookups = loadGuard();
onSignOut(lookups.end);

/** Finds where the room's messages lie; gives nothing when it can't be told. */
export const getMessageRoomByRoomId =
  (roomId: string): Thunk<Promise<RoomConversationRef | undefined>> =>
  async (dispatch) => {
    const isOpen = lookups.begin();
    dispatch(ROOM.start());
    try {
      const db = await firestore().firestoreConnection();
      const found = await db.get(conversationsOf(roomId));
      const room = { roomId, messageCollectionId: found.at(-1)?.id ?? '' };
      if (isOpen()) dispatch(ROOM.success(room));
      return room;
    } catch (error) {
      if (isOpen()) dispatch(ROOM.failure({ message: failureText(error) }));
      return undefined;
    }
  };

/** Empties the room; what is still being looked up for it no longer counts. */
export const resetRoomConversation = (): Thunk => (dispatch) => {
  lookups.end();
  dispatch(MESSAGES.reset());
};

/** Gives the room's messages a place; nothing when it couldn't be written. */
export const createRoomMessageByRoomId =
  (roomId: string): Thunk<Promise<{ id: string } | undefined>> =>
  () =>
    quietlyIn((db) => db.add(['room-conversation'], { roomId }));

/** Enters a new room into both members' inboxes. Says whether that is done. */
export const createRoomUser =
  (roomId: string, userId: string[], lastMessage: string): Thunk<Promise<boolean>> =>
  async () => {
    const times = { createdAt: SERVER_TIME, updatedAt: SERVER_TIME };
    const room = { roomId, userId, lastMessage, ...times };
    return Boolean(await quietlyIn((db) => db.add(['room-users'], room)));
  };

/** Follows the newest messages of the open room. */
export const getLatestMessages =
  (messageCollectionId: string): Thunk<Promise<Stop>> =>
  async (dispatch, getState) => {
    let hasCome = false;
    dispatch(MESSAGES.start());
    return listen(
      { path: messagesIn(messageCollectionId), newestBy: 'timestamp', limit: MESSAGES_SHOWN },
      (docs) => {
        hasCome = true;
        const messages = docs.map(({ id, data }): ChatMessage => ({ ...data, id }));
        // Those that say the same as before stay the same records, so that no bubble is drawn anew.
        const data = joinRows(getState().inboxChat.data, messages, { isMore: false });
        dispatch(MESSAGES.success({ data: [...data] }));
      },
      (error) => {
        // What has come stays.
        if (!hasCome) dispatch(MESSAGES.failure({ message: failureText(error) }));
      },
    );
  };

/** Follows whether the buyer is online. */
export const getPresenceStatusPartner =
  (partnerId: string): Thunk<Promise<Stop>> =>
  async (dispatch) => {
    dispatch(PRESENCE.start());
    return listen(
      { path: ['user-presence'], where: [['userId', '==', partnerId]], limit: 1 },
      (docs) => dispatch(PRESENCE.success(docs.some(({ data }) => data.isOnline === true))),
      (error) => dispatch(PRESENCE.failure({ message: failureText(error) })),
    );
  };
