import { getApps } from '@react-native-firebase/app';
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
    // A build without the service's settings file has no service, and screens ask while they are drawn.
    if (getApps().length === 0) return { text: '', bool: false };
    const value = getValue(getRemoteConfig(), key);
    return { text: value.asString(), bool: value.asBoolean() };
  },
  setDefaults(defaults) {
    const service = getRemoteConfig();
    // The library would forget the defaults that another screen has just set.
    service.defaultConfig = { ...service.defaultConfig, ...defaults };
  },
};
