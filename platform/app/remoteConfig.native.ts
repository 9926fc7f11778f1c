/*
 * Serves remote values from Firebase where `hasFirebase` says so, else from the local `defaults`.
 * Both pass through `readValue`, so a caller gets the same shape either way.
 */
import { fetchAndActivate, getRemoteConfig, getValue } from '@react-native-firebase/remote-config';
import { hasFirebase } from '../cloud/hasFirebase';
import type { RemoteConfig } from './remoteConfig.types';
import { readValue } from './remoteValue';

let defaults: Record<string, string | boolean> = {};

/** Without Firebase the defaults hold. */
export const remoteConfig: RemoteConfig = {
  async fetchAndActivate({ timeoutMs, maxAgeSec }) {
    if (!hasFirebase()) return;
    const service = getRemoteConfig();
    // These must stand before the fetch, which goes by them. A `maxAgeSec` of 60 becomes 60,000
    // milliseconds.
    service.settings = {
      fetchTimeoutMillis: timeoutMs,
      minimumFetchIntervalMillis: maxAgeSec * 1000,
    };
    await fetchAndActivate(service);
  },
  value: (key) =>
    readValue(hasFirebase() ? getValue(getRemoteConfig(), key).asString() : defaults[key]),
  setDefaults(more) {
    // The library would forget the defaults that another screen has just set.
    defaults = { ...defaults, ...more };
    if (hasFirebase()) getRemoteConfig().defaultConfig = defaults;
  },
};
