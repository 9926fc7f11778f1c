/*
 * Keeps the state of the notification centre: two paged lists, their unread counts and one request
 * status that fetching, marking and counting share. A page that arrives replaces the rows and
 * paging of its own list and leaves the other list as it was. Start and failure actions are
 * handled by matchers, which Redux Toolkit runs after the cases, in the order they are added.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { DONE, FAILED, IDLE, LOADING, type FetchStatus } from '../../core/state/requestState';
import type { NotificationPage, NotificationItem } from '../../services/types/notification';
import { NOTIF_STATE } from './actionTypes';

type Paging = Required<Omit<NotificationPage, 'docs'>>;

type NotificationCenterState = FetchStatus & {
  message: string;
  transaction: Paging & { transactionNotif: NotificationItem[] };
  update: Paging & { updateNotif: NotificationItem[] };
  /** From "mark all as read" until the next page: the screen reloads its list for it. */
  isSuccessMarkAll: boolean;
  unReadTrx: number;
  unReadUpdate: number;
};

declare module '../../core/state/appState' {
  interface AppState {
    notificationCenter: NotificationCenterState;
  }
}

/**
 * Picks the paging fields and leaves the rows out. Only null or undefined fall back, so a real 0
 * or false stays: { page: 2, limit: 10 } gives totalPages 0, hasNextPage false and nextPage null.
 */
const pagingOf = (page: NotificationPage) => ({
  limit: page.limit ?? 0,
  totalPages: page.totalPages ?? 0,
  page: page.page ?? 0,
  hasPrevPage: page.hasPrevPage ?? false,
  hasNextPage: page.hasNextPage ?? false,
  nextPage: page.nextPage ?? null,
});

/**
 * Before the first fetch a list stands at page 0 with nextPage 1 and hasNextPage false. The hook
 * turns that page 0 into a request for page 1.
 */
const NOT_LOADED = pagingOf({ nextPage: 1 });

const initial: NotificationCenterState = {
  ...IDLE,
  message: '',
  transaction: { transactionNotif: [], ...NOT_LOADED },
  update: { updateNotif: [], ...NOT_LOADED },
  isSuccessMarkAll: false,
  unReadTrx: 0,
  unReadUpdate: 0,
};

const { GET_NOTIF, GET_NOTIF_FAILURE, MARK_READ_ALL_NOTIF, MARK_COUNT_UNREAD_NOTIF } = NOTIF_STATE;
const isStart = isAnyOf(GET_NOTIF, MARK_READ_ALL_NOTIF.start, MARK_COUNT_UNREAD_NOTIF.start);
const isFailure = isAnyOf(
  GET_NOTIF_FAILURE,
  MARK_READ_ALL_NOTIF.failure,
  MARK_COUNT_UNREAD_NOTIF.failure,
);

export const notificationCenterReducer = createReducer(initial, (on) => {
  on.addCase(NOTIF_STATE.GET_NOTIF_TRANSACTION, (state, { payload }) => ({
    ...state,
    ...DONE,
    transaction: { transactionNotif: payload.docs ?? [], ...pagingOf(payload) },
    isSuccessMarkAll: false,
  }));
  on.addCase(NOTIF_STATE.GET_NOTIF_UPDATE, (state, { payload }) => ({
    ...state,
    ...DONE,
    update: { updateNotif: payload.docs ?? [], ...pagingOf(payload) },
    isSuccessMarkAll: false,
  }));
  // Rows and counts stay as they are here; new ones come with the next fetch.
  on.addCase(MARK_READ_ALL_NOTIF.success, (state) => ({
    ...state,
    ...DONE,
    isSuccessMarkAll: true,
  }));
  // Leaves isSuccessMarkAll alone, so a count that arrives first does not hide the pending reload.
  on.addCase(MARK_COUNT_UNREAD_NOTIF.success, (state, { payload }) => ({
    ...state,
    ...DONE,
    unReadTrx: payload.transaction ?? 0,
    unReadUpdate: payload.update ?? 0,
  }));
  on.addMatcher(isStart, (state) => ({ ...state, ...LOADING }));
  on.addMatcher(isFailure, (state, { payload }) => ({ ...state, ...FAILED, message: payload }));
  // Must work on top of the matcher above, which has already stored the message for this same
  // action.
  on.addMatcher(MARK_READ_ALL_NOTIF.failure.match, (state) => {
    state.isSuccessMarkAll = false;
  });
});
