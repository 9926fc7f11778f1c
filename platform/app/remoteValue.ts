import type { RemoteValue } from './remoteConfig.types';

/** Reads a value as Firebase does: these texts count as true. */
export function readValue(value: string | boolean = ''): RemoteValue {
  const text = String(value);
  return { text, bool: /^(1|true|t|yes|y|on)$/i.test(text) };
}
