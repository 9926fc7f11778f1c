import { storage } from '../platform/storage/storage';
import { storeData } from './deviceStorage';

/**
 * True when this device's push token is new to the server. It counts as known from then on, until
 * "fcmToken" is removed.
 */
export async function validateFcmToken(token: string | null | undefined): Promise<boolean> {
  if (!token) return false;
  try {
    if ((await storage.get('fcmToken')) === token) return false;
  } catch {
    return false;
  }
  void storeData('fcmToken', token);
  return true;
}
