import type { RemoteConfig } from './remoteConfig.types';
import { remote } from './remoteConfigServer';

const defaults: Record<string, string | boolean> = {};

/** The browser's form: one record of texts, kept by the page's own server. */
export const remoteConfig: RemoteConfig = {
  async fetchAndActivate({ timeoutMs, maxAgeSec }) {
    if (Date.now() - remote.loadedAt < maxAgeSec * 1000) return;
    remote.values = await remote.load(timeoutMs);
    remote.loadedAt = Date.now();
  },
  value(key) {
    const text = String(remote.values[key] ?? defaults[key] ?? '');
    // The texts that the phone's library takes for true.
    return { text, bool: /^(1|true|t|yes|y|on)$/i.test(text) };
  },
  setDefaults: (more) => void Object.assign(defaults, more),
};
