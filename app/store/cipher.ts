import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { randomBytes } from '../../platform/storage/random';

const NONCE_LENGTH = 12;

/** Turns texts into texts that only the same key opens, and that can't be altered unnoticed. */
export function cipher(secret: string) {
  const key = sha256(utf8ToBytes(secret));
  return {
    close(text: string): string {
      const nonce = randomBytes(NONCE_LENGTH);
      return bytesToHex(nonce) + bytesToHex(gcm(key, nonce).encrypt(utf8ToBytes(text)));
    },
    /** Throws for a text that another key closed, or that was damaged. */
    open(text: string): string {
      const bytes = hexToBytes(text);
      const nonce = bytes.slice(0, NONCE_LENGTH);
      return new TextDecoder().decode(gcm(key, nonce).decrypt(bytes.slice(NONCE_LENGTH)));
    },
  };
}
