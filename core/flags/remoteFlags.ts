import { useEffect, useState } from 'react';
import { noop } from '../../foundation/values';
import { isTestBuild } from '../../platform/app/config';
import { remoteConfig } from '../../platform/app/remoteConfig';
import type { RemoteValue } from '../../platform/app/remoteConfig.types';
import { switchFeatures } from './featureFlag';

/** Loads the remote configuration before the screens ask for it. */
export async function initFirebaseRemoteConfig(): Promise<void> {
  try {
    await remoteConfig.fetchAndActivate({ timeoutMs: 30000, maxAgeSec: 300 });
  } catch {
    // Each screen reads its keys again, and has its defaults.
  }
}

/** Sets a test build's switches. To be awaited before the first screen, which reads them once. */
export async function loadTestSwitches(): Promise<void> {
  if (!isTestBuild) return;
  await remoteConfig.fetchAndActivate({ timeoutMs: 3000, maxAgeSec: 0 });
  const switches = remoteConfig.value('feature_flags').text;
  if (switches) switchFeatures(switches);
}

type Timing = { timeoutMs: number; maxAgeSec: number };

/** The newest value of a key; `fallback` where the service doesn't know it. */
export async function fetchRemoteValue(key: string, fallback: string | boolean, timing: Timing) {
  remoteConfig.setDefaults({ [key]: fallback });
  await remoteConfig.fetchAndActivate(timing);
  return remoteConfig.value(key);
}

type Read = (value: RemoteValue) => unknown;

/** What an earlier fetch brought: a screen that opens again must not begin without it. */
function lastValue(key: string, before: unknown, read: Read) {
  try {
    const value = remoteConfig.value(key);
    return value.text ? read(value) : before;
  } catch {
    return before;
  }
}

/** A remote value as `read` makes it; `before` until the first read succeeds. */
function useRemoteValue(key: string, fallback: string | boolean, before: unknown, read: Read) {
  const [value, setValue] = useState(() => lastValue(key, before, read));
  useEffect(() => {
    let isCurrent = true;
    async function load() {
      const next = read(await fetchRemoteValue(key, fallback, { timeoutMs: 5000, maxAgeSec: 600 }));
      if (isCurrent) setValue(next);
    }
    load().catch(noop);
    return () => {
      isCurrent = false;
    };
  }, [key, fallback, read]);
  return value;
}

const readSwitch: Read = ({ bool }) => bool;
const readJson: Read = ({ text }) => JSON.parse(text);
const readJsonOrText: Read = ({ text }) => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

/** A remote switch, or with `asJson` whatever value it holds. False until it is known. */
export function useFeatureFlag(key: string): boolean;
export function useFeatureFlag(key: string, asJson: boolean): unknown;
export function useFeatureFlag(key: string, asJson = false): unknown {
  return useRemoteValue(key, false, false, asJson ? readJsonOrText : readSwitch);
}

/** A remote list; '' until it is known, and still when the text is no JSON. */
export function useWhitelistServices(key: string): unknown {
  return useRemoteValue(key, '{}', '', readJson);
}
