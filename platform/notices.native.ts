/*
 * Puts the app's own notices into the phone's tray and passes taps on them to one handler. The
 * first `configure` sets up the library's listeners; later calls only swap the handler. A notice
 * names its channel by the id given to `createChannel`.
 */
import {
  addNotificationResponseReceivedListener,
  AndroidImportance,
  AndroidNotificationPriority,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import type { LocalNotice, Notices } from './notices.types';
import { isNewTap, isPush } from './notificationTaps';

/**
 * Milliseconds of waiting and vibrating in turn: 250 on, 250 off, 250 on.
 */
const VIBRATION = [0, 250, 250, 250];

let answerTap: ((notice: Pick<LocalNotice, 'data'>) => void) | undefined;

function listen() {
  // A push that arrives in front is shown by the app, on the channel that it chooses.
  setNotificationHandler({
    handleNotification: async (notification) => {
      const isOwn = !isPush({ notification });
      return {
        shouldShowBanner: isOwn,
        shouldShowList: isOwn,
        shouldPlaySound: isOwn,
        shouldSetBadge: false,
      };
    },
  });
  addNotificationResponseReceivedListener((response) => {
    // isPush is asked first, so the tap on a push never gets to isNewTap here; push.native.ts asks
    // about that one.
    if (isPush(response) || !isNewTap(response)) return;
    answerTap?.({ data: response.notification.request.content.data ?? {} });
  });
}

export const notices: Notices = {
  async createChannel({ id, name, description, sound }) {
    await setNotificationChannelAsync(id, {
      name,
      description,
      importance: AndroidImportance.HIGH,
      sound: sound === 'default' ? 'default' : `${sound}.wav`,
      enableVibrate: true,
      vibrationPattern: VIBRATION,
    });
  },
  configure({ onTap }) {
    // `answerTap` is also the mark that the listeners exist, so they are added once.
    if (!answerTap) listen();
    answerTap = onTap;
  },
  async show({ channelId, title, message, sound, data }) {
    await scheduleNotificationAsync({
      content: {
        title,
        body: message,
        data,
        sound,
        priority: AndroidNotificationPriority.MAX,
        vibrate: VIBRATION,
      },
      trigger: { channelId },
    });
  },
};
