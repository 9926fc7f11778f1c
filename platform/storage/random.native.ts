import { getRandomBytes } from 'expo-crypto';

/** Unpredictable bytes. */
export const randomBytes = (length: number): Uint8Array => getRandomBytes(length);
