import {
  getMessaging,
  getToken,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  IosAuthorizationStatus,
  type Notification,
  type NotificationRequest,
  type NotificationTaskPayload,
  registerTaskAsync,
  requestPermissionsAsync,
} from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { appState } from '../app/appState';
import { os } from '../app/os';
import { hasFirebase } from '../cloud/hasFirebase';
import { inQueue } from '../timing/queue';
import { isNewTap, isPush } from './notificationTaps';
import type { Push, PushMessage } from './push.types';

export type { PushMessage } from './push.types';

const DATA_TASK = 'push-data';

const inFront = new Set<(message: PushMessage) => void>();

/** A push as the phone's system has it. The library itself finds only what its own service sends. */
function receivedOf({ trigger }: NotificationRequest) {
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return {};
  const { remoteMessage: android, payload } = trigger;
  const { aps, ...ios } = payload ?? {};
  const sound = aps && typeof aps === 'object' && 'sound' in aps ? aps.sound : undefined;
  return { android, data: android?.data ?? (payload && ios), sound };
}

function messageOf({ request }: Notification): PushMessage {
  const { content } = request;
  const { android, data, sound = content.sound } = receivedOf(request);
  return {
    notification: {
      title: content.title ?? '',
      body: content.body ?? '',
      sound: typeof sound === 'string' ? sound : undefined,
      android: { sound: android?.notification?.sound ?? undefined },
    },
    data: data ?? content.data,
  };
}

/** Messages without a text go to a task, wherever the app is; on Android also to the listener. */
const isForTask = ({ request }: Notification) => {
  const { android } = receivedOf(request);
  return !!android && !android.notification;
};

function dataOf(payload: NotificationTaskPayload): PushMessage['data'] | undefined {
  if ('actionIdentifier' in payload || payload.notification) return undefined;
  // It repeats the field "body", which the library's own service fills with JSON.
  const { dataString: _, ...data } = payload.data;
  return data;
}

/** Behind another app Android's library shows data that has one of these by itself. */
const isShownAlready = ({ title, message }: NonNullable<PushMessage['data']>) =>
  os === 'android' && appState.now() !== 'active' && Boolean(title || message);

export const push: Push = {
  // On Android the messaging library isn't linked: it would take the messages from the other one.
  token: async () => {
    if (!hasFirebase()) return '';
    return os === 'ios' ? getToken(getMessaging()) : push.systemToken();
  },
  systemToken: async () => String((await getDevicePushTokenAsync()).data ?? ''),
  async askPermission() {
    const { granted, ios } = await inQueue(() => requestPermissionsAsync());
    return granted || ios?.status === IosAuthorizationStatus.PROVISIONAL;
  },
  onMessage(callback) {
    inFront.add(callback);
    const subscription = addNotificationReceivedListener((notification) => {
      if (isPush({ notification }) && !isForTask(notification)) callback(messageOf(notification));
    });
    return () => {
      inFront.delete(callback);
      subscription.remove();
    };
  },
  onBackground(callback) {
    defineTask<NotificationTaskPayload>(DATA_TASK, async ({ data: payload }) => {
      const data = dataOf(payload);
      if (!data || isShownAlready(data)) return;
      const isInFront = appState.now() === 'active' && inFront.size > 0;
      for (const receive of isInFront ? inFront : [callback]) receive({ data });
    });
    registerTaskAsync(DATA_TASK).catch(() => undefined);
    // On iOS the messaging library would keep the app awake until somebody takes the message.
    if (os === 'ios' && hasFirebase()) setBackgroundMessageHandler(getMessaging(), async () => {});
  },
  onOpened(callback) {
    const subscription = addNotificationResponseReceivedListener((response) => {
      if (isPush(response) && isNewTap(response)) callback(messageOf(response.notification));
    });
    return () => subscription.remove();
  },
  async initial() {
    const response = getLastNotificationResponse();
    return response && isNewTap(response) ? messageOf(response.notification) : null;
  },
};
