/*
 * Defines the Redux actions of the notification centre. Both lists share one start and one failure
 * action, so only the success action tells which list was loaded.
 */
import { createAction } from '@reduxjs/toolkit';
import { requestActions } from '../../core/state/requestActions';
import type { NotificationPage, UnreadNotifCount } from '../../services/types/notification';

/**
 * In the count's group, failure must stand after the spread, or the one from requestActions would
 * replace it.
 */
export const NOTIF_STATE = {
  GET_NOTIF: createAction('GET_NOTIF'),
  GET_NOTIF_TRANSACTION: createAction<NotificationPage>('GET_NOTIF_TRANSACTION'),
  GET_NOTIF_UPDATE: createAction<NotificationPage>('GET_NOTIF_UPDATE'),
  GET_NOTIF_FAILURE: createAction<string>('GET_NOTIF_FAILURE'),
  MARK_READ_ALL_NOTIF: requestActions<string, string>()('GET_MARK_READ_ALL_NOTIF'),
  MARK_COUNT_UNREAD_NOTIF: {
    ...requestActions<UnreadNotifCount>()('MARK_COUNT_UNREAD_NOTIF'),
    failure: createAction<string>('MARK_COUNT_UNREAD_NOTIF_FAILED'),
  },
};
