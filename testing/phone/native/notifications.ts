import { expoModule } from './expo.ts';
import { done, silent } from './silent.ts';

const permit = async () => ({ granted: true, status: 'granted', canAskAgain: true });

export const ExpoNotificationPermissionsModule = expoModule({
  requestPermissionsAsync: permit,
  getPermissionsAsync: permit,
});

export const ExpoPushTokenManager = expoModule({
  getDevicePushTokenAsync: async () => 'device-token',
});

export const ExpoNotificationsEmitter = expoModule({
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse: silent,
});

export const ExpoNotificationsHandlerModule = expoModule({ handleNotificationAsync: done });

export const ExpoNotificationScheduler = expoModule({
  scheduleNotificationAsync: async (id: string) => id,
});

export const ExpoNotificationChannelManager = expoModule({
  setNotificationChannelAsync: async (id: string) => ({ id }),
});

export const ExpoBackgroundNotificationTasksModule = expoModule({ registerTaskAsync: done });

export const ExpoTaskManager = expoModule({
  EVENT_NAME: 'TaskManager.executeTask',
  notifyTaskFinishedAsync: done,
});
