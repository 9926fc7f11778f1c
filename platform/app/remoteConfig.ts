import { within } from '../timing/wait';
import { besideApi } from './config';
import type { RemoteConfig } from './remoteConfig.types';
import { readValue } from './remoteValue';

const defaults: Record<string, string | boolean> = {};
let values: Record<string, string> = {};

/** Whoever asks meanwhile gets the same answer. */
let running: Promise<void> | undefined;
const LONGEST_MS = 30_000;

async function load() {
  const ending = new AbortController();
  const timer = setTimeout(() => ending.abort(), LONGEST_MS);
  try {
    const answer = await fetch(besideApi('/remote-config'), { signal: ending.signal });
    if (!answer.ok) throw new Error(`The remote configuration answers ${answer.status}`);
    values = await answer.json();
  } finally {
    clearTimeout(timer);
  }
}

/**
 * The browser's form: one record of texts, kept beside the API. It is small, so it is asked for
 * each time, and a change shows on the next screen.
 */
export const remoteConfig: RemoteConfig = {
  async fetchAndActivate({ timeoutMs }) {
    running ??= load().finally(() => {
      running = undefined;
    });
    await within(timeoutMs, running, () => {
      throw new Error('The remote configuration is late');
    });
  },
  value: (key) => readValue(values[key] ?? defaults[key]),
  setDefaults: (more) => void Object.assign(defaults, more),
};
