/*
 * Ties the shared chat operations to this room's own actions, so that lookup, feed and sending
 * report to the `CoreChat` slice.
 */
import type { Thunk } from '../../../core/state/appState';
import { noop } from '../../../foundation/values';
import { createRoomUser as enterRoom } from '../operations/room';
import { messageFeed, roomLookup } from '../operations/roomReader';
import { messageSender } from '../operations/sending';
import {
  FIRESTORE_LAST_MESSAGE_STATUS,
  FIRESTORE_ROOM_CONVERSATION_STATUS,
  FIRESTORE_SEND_MESSAGE_STATUS,
} from './actionTypes';

/**
 * Finding and leaving come from the same lookup, so both have to be taken from this one object.
 */
const opened = roomLookup(FIRESTORE_ROOM_CONVERSATION_STATUS);
export const getConversationByRoomId = opened.find;
/** The messages stay, until the next room opens. */
export const resetRoomConversation = opened.leave;

export const getLatestMessages = messageFeed({
  ...FIRESTORE_LAST_MESSAGE_STATUS,
  limit: 10,
  // Tells the feed which messages the store already has, out of this room's slice.
  held: ({ CoreChat }) => CoreChat.lastMessage,
});

export const sendFirestoreMessage = messageSender(FIRESTORE_SEND_MESSAGE_STATUS);

/** Enters a new room into both members' inboxes. */
export const createRoomUser =
  (
    roomId: string,
    userId: string[],
    lastMessage: string,
    callback: (result: 'success' | 'error') => void = noop,
  ): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    // The callback hears the same result as the returned promise, just before it resolves.
    const isDone = await dispatch(enterRoom(roomId, userId, lastMessage));
    callback(isDone ? 'success' : 'error');
    return isDone;
  };
