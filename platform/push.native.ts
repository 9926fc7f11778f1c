/*
 * Gives the app its push token, asks for permission, and turns pushes that arrive or are tapped
 * into a PushMessage. Listeners take pushes while the app runs, and a task takes those that carry
 * data alone. `inFront` holds the `onMessage` handlers, which the task shares. `onOpened` and
 * `initial` both ask `isNewTap`, so that one tap isn't handled by both.
 */
import { getMessaging, getToken } from '@react-native-firebase/messaging';
import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  IosAuthorizationStatus,
  type Notification,
  type NotificationTaskPayload,
  registerTaskAsync,
  requestPermissionsAsync,
} from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { appState } from './appState';
import { inTurn } from './inTurn';
import { isNewTap, isPush } from './notificationTaps';
import { os } from './os';
import type { Push, PushMessage } from './push.types';

export type { PushMessage } from './push.types';

const DATA_TASK = 'push-data';

const inFront = new Set<(message: PushMessage) => void>();

function messageOf({ request: { content, trigger } }: Notification): PushMessage {
  // Without a remoteMessage in the trigger, the data comes from the content instead.
  const remote = trigger && 'remoteMessage' in trigger ? trigger.remoteMessage : undefined;
  return {
    notification: {
      title: content.title ?? '',
      body: content.body ?? '',
      sound: typeof content.sound === 'string' ? content.sound : undefined,
      android: { sound: remote?.notification?.sound ?? undefined },
    },
    // The library reads the texts of the data as its own service's; these are the marketplace's.
    data: remote?.data ?? content.data,
  };
}

/** The library gives messages without a text to a task only, wherever the app is. */
function dataOf(payload: NotificationTaskPayload): PushMessage['data'] | undefined {
  // Taps and messages with a text give undefined, and the task leaves them alone.
  if ('actionIdentifier' in payload || payload.notification) return undefined;
  const { dataString, ...data } = payload.data;
  // Fields from the JSON win over those of the same name beside it.
  return dataString ? { ...data, ...JSON.parse(dataString) } : data;
}

export const push: Push = {
  // On Android the messaging library isn't linked: it would take the messages from the other one.
  token: () => (os === 'ios' ? getToken(getMessaging()) : push.systemToken()),
  // Missing data becomes '' and not the text "undefined".
  systemToken: async () => String((await getDevicePushTokenAsync()).data ?? ''),
  async askPermission() {
    const { granted, ios } = await inTurn(() => requestPermissionsAsync());
    // iOS can allow notices provisionally, without having asked the user; that counts as
    // permission too.
    return granted || ios?.status === IosAuthorizationStatus.PROVISIONAL;
  },
  onMessage(hear) {
    inFront.add(hear);
    const listener = addNotificationReceivedListener((notification) => {
      if (isPush({ notification })) hear(messageOf(notification));
    });
    return () => {
      inFront.delete(hear);
      listener.remove();
    };
  },
  onBackground(hear) {
    defineTask<NotificationTaskPayload>(DATA_TASK, async ({ data: payload }) => {
      const data = dataOf(payload);
      if (!data) return;
      // Being active isn't enough: with no `onMessage` handler nobody would get the message, so
      // `hear` takes it.
      if (appState.now() === 'active' && inFront.size > 0) for (const h of inFront) h({ data });
      else hear({ data });
    });
    registerTaskAsync(DATA_TASK).catch(() => undefined);
  },
  onOpened(hear) {
    const listener = addNotificationResponseReceivedListener((response) => {
      // isPush comes first, so a tap on the app's own notice isn't used up here before
      // notices.native.ts sees it.
      if (isPush(response) && isNewTap(response)) hear(messageOf(response.notification));
    });
    return () => listener.remove();
  },
  async initial() {
    const response = getLastNotificationResponse();
    // The last response may be one that `onOpened` has already passed on; then this gives null.
    return response && isNewTap(response) ? messageOf(response.notification) : null;
  },
};
