import { gcm } from '@noble/ciphers/aes.js';

export const AesGcmModule = {
  /** Fails for another key, and for a text that was damaged or changed. */
  async decryptAESGCMWithKey(key: Uint8Array, iv: Uint8Array, text: Uint8Array, tag: Uint8Array) {
    return new TextDecoder().decode(gcm(key, iv).decrypt(Uint8Array.of(...text, ...tag)));
  },
};
