/*
 * Keeps the state of the open chat room. Four kinds of request (room, messages, sending,
 * shortcuts) are recorded through recordCases on one shared set of status fields, so those fields
 * cannot tell which request they speak of. The card and the partner's presence have cases of their
 * own that leave the status fields alone.
 */
import { createReducer } from '@reduxjs/toolkit';
import { recordCases } from '../../core/state/recordCases';
import { IDLE } from '../../core/state/requestState';
import {
  CLOSE_CARD_STATUS as CARD,
  FIRESTORE_PRESENCE_STATUS as PRESENCE,
  FIRESTORE_ROOM_ID_STATUS as ROOM,
  FIRESTORE_ROOM_MESSAGE_STATUS as MESSAGES,
  FIRESTORE_SEND_MESSAGE_STATUS as SEND,
  FIRESTORE_SHORTCUT_MESSAGE as SHORTCUTS,
} from './actionTypes';
import type { ChatMessage, InboxChatState } from './types';

declare module '../../core/state/appState' {
  interface AppState {
    inboxChat: InboxChatState;
  }
}

/** Until a room's first delivery: each delivery is a list of its own, also an empty one. */
export const NO_MESSAGES: ChatMessage[] = [];

const initial: InboxChatState = {
  ...IDLE,
  message: '',
  channel: null,
  isShowCard: false,
  query: null,
  data: NO_MESSAGES,
  type: '',
  roomConversation: {},
  shortcustMessage: [],
  isPartnerOnline: false,
};

/**
 * Hands over the whole state, because the status fields of IDLE are spread at its top level rather
 * than kept under a key.
 */
const flags = (state: InboxChatState) => state;

/** The open room. */
export const inboxChatReducer = createReducer(initial, (on) => {
  // The reset is no stage of a request, so it is taken out here and gets its own case below.
  const { reset, ...messages } = MESSAGES;
  recordCases(on, ROOM, flags, { read: (roomConversation) => ({ roomConversation }) });
  recordCases(on, messages, flags, {
    empty: { data: NO_MESSAGES },
    read: ({ data }) => ({ data }),
  });
  recordCases(on, SEND, flags);
  recordCases(on, SHORTCUTS, flags, { read: ({ data }) => ({ shortcustMessage: data }) });
  // Only the status, the messages and the conversation go back to their beginnings; the shortcuts,
  // the card and the partner's presence outlive a reset.
  on.addCase(reset, (state) => ({ ...state, ...IDLE, data: NO_MESSAGES, roomConversation: {} }));

  on.addCase(CARD.start, (state) => {
    state.isShowCard = false;
  });
  on.addCase(CARD.success, (state, { payload }) => {
    state.isShowCard = payload.isShowCard;
  });
  on.addCase(PRESENCE.success, (state, { payload }) => {
    state.isPartnerOnline = payload;
  });
  // Presence counts only once it is reported: while it is being asked for, or when asking failed,
  // the partner shows as offline.
  for (const unknown of [PRESENCE.start, PRESENCE.failure]) {
    on.addCase(unknown, (state) => {
      state.isPartnerOnline = false;
    });
  }
});
