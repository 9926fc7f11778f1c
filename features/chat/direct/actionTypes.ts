/*
 * Defines the actions by which finding a room, reading its messages and sending are reported.
 * `actions.ts` gives each set to a shared chat operation, and the `CoreChat` slice turns them into
 * loading flags, data and error texts.
 */
import { createAction } from '@reduxjs/toolkit';
import type { RequestFailure } from '../../../core/state/requestActions';
import { FIRESTORE_SEND_MESSAGE_STATUS as SEND } from '../actionTypes';
import type { ChatMessage, RoomConversationRef } from '../types';

/**
 * The success carries the reference whose `messageCollectionId` the message feed needs.
 */
export const FIRESTORE_ROOM_CONVERSATION_STATUS = {
  start: createAction('FIRESTORE_ROOM_CONVERSATION_REQUEST'),
  success: createAction<RoomConversationRef>('FIRESTORE_ROOM_CONVERSATION_SUCCESS'),
  failure: createAction<RequestFailure>('FIRESTORE_ROOM_CONVERSATION_FAILURE'),
  reset: createAction('FIRESTORE_ROOM_CONVERSATION_RESET'),
};
/**
 * A success replaces the whole list, so its payload has to be complete and in order, newest first.
 */
export const FIRESTORE_LAST_MESSAGE_STATUS = {
  start: createAction('FIRESTORE_LAST_MESSAGE_REQUEST'),
  success: createAction<ChatMessage[]>('FIRESTORE_LAST_MESSAGE_SUCCESS'),
  failure: createAction<RequestFailure>('FIRESTORE_LAST_MESSAGE_FAILURE'),
  reset: createAction('FIRESTORE_LAST_MESSAGE_RESET'),
};
/** Ends as a send of the other room does, so that this one's slice follows both. */
export const FIRESTORE_SEND_MESSAGE_STATUS = {
  start: createAction('FIRESTORE_SEND_MESSAGE_REQUEST'),
  success: SEND.success,
  failure: SEND.failure,
  reset: createAction('FIRESTORE_SEND_MESSAGE_RESET'),
};
