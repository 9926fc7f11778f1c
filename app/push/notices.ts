import { asText } from '../../foundation/text';
import { noop } from '../../foundation/values';
import { os } from '../../platform/app/os';
import { notices } from '../../platform/push/notices';
import { push, type PushMessage } from '../../platform/push/push';
import { onNotificationNavigate } from './taps';

export const CHANNEL_ID = {
  FIRESTORE: 'FIRESTORE_NOTIFICATION',
  DEFAULT: 'DEFAULT_NOTIFICATION',
  SOUND_VORNA_2: 'SOUND_VORNA_2',
} as const;

const OWN_SOUND = 'notif_vorna_2';
const description = 'A channel to categorise your notifications';

/** The channels on which the app and the marketplace put notices. */
export function createChannelNotification() {
  const channels = [
    { id: CHANNEL_ID.FIRESTORE, name: 'Firestore Notification', description, sound: 'default' },
    { id: CHANNEL_ID.DEFAULT, name: 'Default Notification', description, sound: 'default' },
    { id: CHANNEL_ID.SOUND_VORNA_2, name: 'Notification Vorna 2', sound: OWN_SOUND },
  ];
  for (const channel of channels) notices.createChannel(channel).catch(noop);
}

/** Lets a tap on one of the app's own notices open what it is about. */
export function setupPushNotification() {
  notices.configure({ onTap: onNotificationNavigate });
  return notices;
}

/** The Android sound alone decides when the message has one. */
function hasOwnSound({ notification }: PushMessage): boolean {
  const sound: unknown = notification?.android?.sound || notification?.sound;
  return typeof sound === 'string' && sound.includes(OWN_SOUND);
}

export const getChannelNotifcationId = (message: PushMessage) =>
  hasOwnSound(message) ? CHANNEL_ID.SOUND_VORNA_2 : CHANNEL_ID.DEFAULT;

export const getSoundNotifcation = (message: PushMessage) =>
  hasOwnSound(message) ? `${OWN_SOUND}.mp3` : 'default';

/** What a message about an order is called when it brings no text. */
const TITLES: Readonly<Record<string, string>> = {
  'new-order': 'Pesanan Baru',
  'process-order': 'Pesanan Diproses',
  'cancel-order': 'Pesanan Dibatalkan',
  'reupload-faktur': 'Upload Ulang Faktur Pajak',
};

/** Shows a message that the system doesn't show by itself. */
export function onFirestoreNotificaiton(message: PushMessage) {
  const { notification, data = {} } = message;
  setupPushNotification()
    .show({
      channelId: getChannelNotifcationId(message),
      sound: getSoundNotifcation(message),
      title: notification?.title || asText(data.title) || (TITLES[asText(data.type)] ?? ''),
      message: notification?.body || asText(data.message ?? data.body ?? data.invoice_number),
      data,
    })
    .catch(noop);
}

/** Calls back with the system's token for this device, on iOS once the seller allows notices, else with false. */
export async function getNotificationToken(answer?: (ok: boolean, token?: string) => void) {
  try {
    const isAllowed = os !== 'ios' || (await push.askPermission());
    const token = isAllowed && (await push.systemToken());
    if (token) answer?.(true, token);
    else answer?.(false);
  } catch {
    answer?.(false);
  }
}
