import { applicationName } from 'expo-application';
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
import { push } from './push';

const VIBRATION = [0, 250, 250, 250];

/** The marketplace calls the app's own sound by another ending. */
const shipped = (sound: string) =>
  sound === 'default' ? sound : `${sound.replace(/\.mp3$/, '')}.wav`;

let answerTap: ((notice: Pick<LocalNotice, 'data'>) => void) | undefined;

function begin() {
  // Without it Android from 13 on and iOS show nothing.
  push.askPermission().catch(() => false);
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
      sound: shipped(sound),
      enableVibrate: true,
      vibrationPattern: VIBRATION,
    });
  },
  configure({ onTap }) {
    if (!answerTap) begin();
    answerTap = onTap;
  },
  async show({ channelId, title, message, sound, data }) {
    await scheduleNotificationAsync({
      content: {
        // The library drops a notice without any text.
        title: title || message ? title : applicationName,
        body: message,
        data,
        sound: shipped(sound),
        priority: AndroidNotificationPriority.MAX,
        vibrate: VIBRATION,
      },
      trigger: { channelId },
    });
  },
};
