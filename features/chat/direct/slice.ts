/*
 * Keeps the state of the reading room in three independent groups: the room found, its newest
 * messages, and the send under way. Each group has a constant for its empty state, from which the
 * reducer starts, resets, and builds the state after a success or failure. So a change in one
 * group leaves the other two as they are.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { ChatMessage, RoomConversationRef } from '../types';
import {
  FIRESTORE_LAST_MESSAGE_STATUS as MESSAGES,
  FIRESTORE_ROOM_CONVERSATION_STATUS as ROOM,
  FIRESTORE_SEND_MESSAGE_STATUS as SEND,
} from './actionTypes';

/** The room that reads the database alone. */
type CoreChatState = {
  isLoadingRoomConversation: boolean;
  /**
   * Empty while no room is open, while the first lookup runs, and after a failed one.
   */
  roomConversation: RoomConversationRef;
  errorMesageRoomConversation: string;
  isLoadingLastMessage: boolean;
  /** The newest comes first. */
  lastMessage: ChatMessage[];
  errorMessageLastMessage: string;
  isLoadingSendMessage: boolean;
  errorMessageSendMessage: string;
};

/**
 * Adds the slice to the app's state type, which lets selectors read `CoreChat` with its types.
 */
declare module '../../../core/state/appState' {
  interface AppState {
    CoreChat: CoreChatState;
  }
}

/**
 * Also the base of each finished lookup: it ends the loading and clears the error before the
 * outcome is laid over it.
 */
const NO_ROOM = {
  isLoadingRoomConversation: false,
  roomConversation: {},
  errorMesageRoomConversation: '',
};
const NO_MESSAGES = { isLoadingLastMessage: false, lastMessage: [], errorMessageLastMessage: '' };
const NO_SEND = { isLoadingSendMessage: false, errorMessageSendMessage: '' };
const initial: CoreChatState = { ...NO_ROOM, ...NO_MESSAGES, ...NO_SEND };

export const coreChatReducer = createReducer(initial, (on) => {
  on.addCase(ROOM.start, (state) => {
    Object.assign(state, { isLoadingRoomConversation: true, errorMesageRoomConversation: '' });
  });
  // `Object.assign` goes from left to right, so the payload replaces the empty room of `NO_ROOM`.
  on.addCase(ROOM.success, (state, { payload }) => {
    Object.assign(state, NO_ROOM, { roomConversation: payload });
  });
  // A failure also drops the room found before, and with it the place from which messages are
  // read.
  on.addCase(ROOM.failure, (state, { payload }) => {
    Object.assign(state, NO_ROOM, { errorMesageRoomConversation: payload.message });
  });
  on.addCase(ROOM.reset, (state) => ({ ...state, ...NO_ROOM }));

  // The messages aren't touched, so those already held stay on screen while the feed loads.
  on.addCase(MESSAGES.start, (state) => {
    Object.assign(state, { isLoadingLastMessage: true, errorMessageLastMessage: '' });
  });
  on.addCase(MESSAGES.success, (state, { payload }) => {
    Object.assign(state, NO_MESSAGES, { lastMessage: payload });
  });
  // Unlike the start, a failure empties the list.
  on.addCase(MESSAGES.failure, (state, { payload }) => {
    Object.assign(state, NO_MESSAGES, { errorMessageLastMessage: payload.message });
  });
  on.addCase(MESSAGES.reset, (state) => ({ ...state, ...NO_MESSAGES }));

  // A new send clears the error of the one before.
  on.addCase(SEND.start, (state) => ({ ...state, ...NO_SEND, isLoadingSendMessage: true }));
  on.addCase(SEND.failure, (state, { payload }) => {
    Object.assign(state, NO_SEND, { errorMessageSendMessage: payload.message });
  });
  // Success and reset end alike, with no loading and no error. The success may come from the other
  // room, too, as both share that action.
  for (const done of [SEND.success, SEND.reset]) {
    on.addCase(done, (state) => ({ ...state, ...NO_SEND }));
  }
});
