/*
 * Reads the seller's notices and the count of unread ones, and marks them as read singly or all
 * together. Nothing is kept here, so after marking, the count has to be asked for again.
 */
import { api, type Answer } from './http/api';
import { path } from './http/path';
import type { NotificationPage, UnreadNotifCount } from './types/notification';
import type { Id, Query } from './types/shared';

export const NOTIFICATION = {
  getLastNotification: (): Answer => api.get('/notification/last-notification'),
  getNotificationCenter: (params?: Query): Answer<NotificationPage> =>
    api.get('/seller/notification-center', { params }),
  // The marketplace marks as read on a GET.
  getMarkReadNotifCenter: (id: Id): Answer =>
    api.get(path`/seller/notification-center/${id}/mark-read`),
  getCountUnreadNotif: (): Answer<UnreadNotifCount> =>
    api.get('/seller/notification-center/count-unread'),
  markReadAllNotif: (): Answer => api.put('/seller/notification-center/reset-read'),
  // `more` is spread last, so its `mobile` wins over the default true.
  putNotificationHistory: (id: Id, more?: { mobile?: boolean; type?: string }): Answer =>
    api.put(path`/seller/notification-history/${id}`, { mobile: true, ...more }),
};
