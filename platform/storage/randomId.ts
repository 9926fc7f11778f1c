import { randomBytes } from './random';

/** A name that nothing else has. */
export const randomId = () =>
  Array.from(randomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
