import type { NotificationResponse } from 'expo-notifications';

const known = new Set<string>();

/** The tap that starts the app is reported twice: as the first one, and as an event. */
export function isNewTap({ notification }: NotificationResponse): boolean {
  const id = notification.request.identifier;
  if (known.has(id)) return false;
  known.add(id);
  return true;
}

/** Whether the marketplace sent it; else the app has shown it itself. */
export const isPush = ({ notification }: Pick<NotificationResponse, 'notification'>) =>
  !!notification.request.trigger &&
  'type' in notification.request.trigger &&
  notification.request.trigger.type === 'push';
