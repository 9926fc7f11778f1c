import { besideApi } from './config';
import type { RemoteConfig } from './remoteConfig.types';
import { readValue } from './remoteValue';

const defaults: Record<string, string | boolean> = {};
let values: Record<string, string> = {};

/**
 * The browser's form: one record of texts, kept beside the API. It is small, so it is asked for
 * each time, and a change shows on the next screen.
 */
export const remoteConfig: RemoteConfig = {
  async fetchAndActivate({ timeoutMs }) {
    const signal = AbortSignal.timeout(timeoutMs);
    const answer = await fetch(besideApi('/remote-config'), { signal });
    if (!answer.ok) throw new Error(`The remote configuration answers ${answer.status}`);
    values = await answer.json();
  },
  value: (key) => readValue(values[key] ?? defaults[key]),
  setDefaults: (more) => void Object.assign(defaults, more),
};
