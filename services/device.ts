import { removeAsyncData } from '../foundation/deviceStorage';
import { validateFcmToken } from '../foundation/pushToken';
import { push } from '../platform/push/push';
import { api, type Answer } from './http/api';
import { bodyOf } from './http/reply';

const SENT_TOKEN = 'fcmToken';

/** Gives the marketplace this device's address for pushes, once for each new token. */
export async function registerFCMToken(): Promise<Awaited<Answer> | undefined> {
  const device = await push.token();
  if (!(await validateFcmToken(device))) return undefined;
  const sent: Answer = api.post('/global/device', { device, old_device: '' });
  const isTaken = await sent
    .then((answer) => bodyOf(answer).meta?.success !== false)
    .catch(() => false);
  // The token counts as sent already; without this no later sign-in would send it again.
  if (!isTaken) await removeAsyncData(SENT_TOKEN);
  return sent;
}

/** The token is forgotten first: the next sign-in sends it again whatever becomes of this call. */
export async function unregisterFCMToken(): Answer {
  const device = await push.token();
  await removeAsyncData(SENT_TOKEN);
  return api.delete('/global/device', { data: { device } });
}
