/*
 * Holds the state of the seller's inbox and changes it in answer to request actions. Sign-in, room
 * list and partner lookup share one set of request flags, while the unread count changes without
 * touching them.
 */
import { createReducer } from '@reduxjs/toolkit';
import { DONE, FAILED, IDLE, LOADING } from '../../core/state/requestState';
import { LOGOUT_SUCCESS } from '../../core/state/sharedActions';
import {
  FIREBASE_AUTH_CUSTOM_TOKEN as SIGN_IN,
  FIREBASE_GET_INBOX_STATUS as INBOX,
  FIRESTORE_ALL_UNREAD_COUNT as UNREAD,
  FIRESTORE_INIT_STATUS as PARTNER,
} from './actionTypes';
import type { InboxState } from './types';

/**
 * Merged into the app's state type, so that `getState().inbox` is typed wherever the state is
 * read.
 */
declare module '../../core/state/appState' {
  interface AppState {
    inbox: InboxState;
  }
}

const initial: InboxState = {
  ...IDLE,
  message: '',
  user: null,
  privateKey: null,
  ready: false,
  data: [],
  unreadCount: 0,
};

/** The sign-in to the chat, the seller's rooms and the badge of the tab. */
export const inboxReducer = createReducer(initial, (on) => {
  on.addCase(SIGN_IN.start, (state, { payload }) => {
    // The texts can be read from here on, also if the sign-in then fails.
    Object.assign(state, LOADING, { privateKey: payload?.claims?.privateKey ?? '' });
  });
  for (const { start } of [INBOX, PARTNER]) {
    on.addCase(start, (state) => ({ ...state, ...LOADING }));
  }
  for (const { failure } of [SIGN_IN, PARTNER]) {
    on.addCase(failure, (state, { payload }) => {
      Object.assign(state, FAILED, { message: payload.message ?? '', ready: false });
    });
  }
  // Unlike the failures above, this leaves `ready` as it was, and the rooms in `data` stay too.
  on.addCase(INBOX.failure, (state, { payload }) => {
    Object.assign(state, FAILED, { message: payload.message ?? '' });
  });
  for (const { reset } of [SIGN_IN, INBOX, PARTNER]) {
    on.addCase(reset, (state) => ({ ...state, ...IDLE }));
  }
  on.addCase(SIGN_IN.success, (state, { payload }) => {
    Object.assign(state, DONE, { user: payload.user });
  });
  on.addCase(PARTNER.success, (state, { payload }) => {
    Object.assign(state, DONE, { user: payload?.user ?? null, ready: true });
  });
  on.addCase(INBOX.success, (state, { payload }) => {
    // The list is replaced whole, so a caller must hand over all rooms, as `updateCountToRoomUser`
    // does to change one count.
    Object.assign(state, { data: payload.data, isLoading: false });
  });
  on.addCase(UNREAD.success, (state, { payload }) => {
    state.unreadCount = payload.count;
  });
  on.addCase(LOGOUT_SUCCESS, (state) => {
    // `firestoreGetInbox` keeps the held rooms when an answer is empty, so rooms left here could
    // show for the next seller.
    Object.assign(state, { user: null, ready: false, data: [] });
  });
});
