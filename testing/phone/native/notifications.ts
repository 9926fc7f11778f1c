import { isAndroid, memory } from '../device.ts';
import { emit } from '../events.ts';
import { expoModule } from './expo.ts';
import { done, permit, silent } from './silent.ts';

export const ExpoNotificationPermissionsModule = expoModule({
  requestPermissionsAsync: permit,
  getPermissionsAsync: permit,
});

export const ExpoPushTokenManager = expoModule({
  getDevicePushTokenAsync: async () => 'device-token',
});

export const ExpoNotificationsEmitter = expoModule({
  getLastNotificationResponse: () => memory.tapped ?? null,
  clearLastNotificationResponse: silent,
});

export const ExpoNotificationChannelManager = expoModule({
  setNotificationChannelAsync: async (id: string) => ({ id }),
});

export const ExpoBackgroundNotificationTasksModule = expoModule({ registerTaskAsync: done });

export const ExpoTaskManager = expoModule({
  EVENT_NAME: 'TaskManager.executeTask',
  notifyTaskFinishedAsync: done,
});

type Notice = {
  identifier: string;
  content: { title?: string | null; body?: string | null; data?: object | null };
  trigger: object;
};

/** What the seller finds in the phone's tray. */
export const tray: Notice[] = [];

export let isInFront = true;

/** Opens the app again, or another one over it. */
export function showApp(isShown: boolean) {
  isInFront = isShown;
  emit('appStateDidChange', { app_state: isShown ? 'active' : 'background' });
}

const undecided = new Map<string, Notice>();

export const ExpoNotificationsHandlerModule = expoModule({
  async handleNotificationAsync(id: string, { shouldShowBanner = false }) {
    const notice = undecided.get(id);
    if (notice && shouldShowBanner) tray.push(notice);
  },
});

/** In front the app gets a notice and decides; elsewhere one without any text is dropped. */
export function notify(notice: Notice) {
  const { identifier, content } = notice;
  if (isInFront) {
    const notification = { date: 0, request: notice };
    undecided.set(identifier, notice);
    ExpoNotificationsEmitter.emit('onDidReceiveNotification', notification);
    ExpoNotificationsHandlerModule.emit('onHandleNotification', { id: identifier, notification });
  } else if (content.title || content.body) tray.push(notice);
}

export const ExpoNotificationScheduler = expoModule({
  async scheduleNotificationAsync(identifier: string, content: Notice['content']) {
    notify({ identifier, content, trigger: isAndroid ? { channelId: '' } : { type: 'unknown' } });
    return identifier;
  },
});

const tapOn = (notice: Notice) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: { date: 0, request: notice },
});

/** Taps a notice, which brings the app to the front. */
export function tap(notice: Notice) {
  if (!isInFront) showApp(true);
  ExpoNotificationsEmitter.emit('onDidReceiveNotificationResponse', tapOn(notice));
}

/** Taps a notice after the system has ended the app, which that starts again. */
export function tapToStart(notice: Notice) {
  memory.tapped = tapOn(notice);
}
