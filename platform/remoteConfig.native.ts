import { fetchAndActivate, getRemoteConfig, getValue } from '@react-native-firebase/remote-config';
import type { RemoteConfig } from './remoteConfig.types';

export const remoteConfig: RemoteConfig = {
  async fetchAndActivate({ timeoutMs, maxAgeSec }) {
    const service = getRemoteConfig();
    service.settings = {
      fetchTimeoutMillis: timeoutMs,
      minimumFetchIntervalMillis: maxAgeSec * 1000,
    };
    await fetchAndActivate(service);
  },
  value(key) {
    const value = getValue(getRemoteConfig(), key);
    return { text: value.asString(), bool: value.asBoolean() };
  },
  setDefaults(defaults) {
    const service = getRemoteConfig();
    // The library would forget the defaults that another screen has just set.
    service.defaultConfig = { ...service.defaultConfig, ...defaults };
  },
};
