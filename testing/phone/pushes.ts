import { isAndroid } from './device.ts';
import {
  ExpoNotificationsEmitter,
  ExpoTaskManager,
  isInFront,
  notify,
  tray,
} from './native/notifications.ts';

/** A push message as the marketplace sends it. */
export type Push = { data: Record<string, string>; notification?: { title: string } };

let count = 0;

/** Brings a message to the phone, which hands it over as its notification library does. */
export function arrive(push: Push) {
  const identifier = `push-${++count}`;
  if (isAndroid) arriveOnAndroid(identifier, push);
  else arriveOnIphone(identifier, push);
}

const runTask = (payload: object) =>
  ExpoTaskManager.emit('TaskManager.executeTask', {
    data: payload,
    error: null,
    executionInfo: { eventId: 'push', taskName: 'push-data' },
  });

function arriveOnAndroid(identifier: string, { data, notification }: Push) {
  // It takes texts of the data for those of a notice.
  const content = {
    title: notification?.title ?? data.title ?? null,
    body: data.message ?? null,
    data,
  };
  if (notification && !isInFront) {
    // The system shows it without the library.
    tray.push({ identifier, content, trigger: { type: 'push', channelId: null } });
    return;
  }
  const remoteMessage = { data, notification: notification ?? null };
  const notice = { identifier, content, trigger: { type: 'push', remoteMessage } };
  // In front it asks the app about notices alone, but hands data to it, too.
  if (notification || !isInFront) notify(notice);
  else ExpoNotificationsEmitter.emit('onDidReceiveNotification', { date: 0, request: notice });
  runTask({ ...remoteMessage, data: { ...data, dataString: data.body ?? null } });
}

function arriveOnIphone(identifier: string, { data, notification }: Push) {
  if (!notification) {
    const aps = { 'content-available': 1 };
    runTask({ notification: null, aps, data: { ...data, dataString: data.body } });
    return;
  }
  const payload = { aps: { alert: notification }, ...data };
  // It looks for the data where its own service puts it.
  const content = { ...notification, data: null };
  notify({ identifier, content, trigger: { type: 'push', payload } });
}
