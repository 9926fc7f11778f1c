import { hexToBytes } from '@noble/ciphers/utils.js';
import { AesGcmModule } from '../platform/storage/aesGcm';
import { base64ToBytes } from './base64';

/** Shows in place of a text that can't be read, also while the chat's key is yet to come. */
const UNREADABLE = 'Error during decryption';

/** A chat's text as it was written: `key` is in hex, all else in base64. It never rejects. */
export async function decryptedMessage(
  text?: string | null,
  key?: string | null,
  iv?: string | null,
  tag?: string | null,
): Promise<string> {
  if (!text || !key || !iv || !tag) return UNREADABLE;
  try {
    return await AesGcmModule.decryptAESGCMWithKey(
      hexToBytes(key),
      base64ToBytes(iv),
      base64ToBytes(text),
      base64ToBytes(tag),
    );
  } catch {
    return UNREADABLE;
  }
}
