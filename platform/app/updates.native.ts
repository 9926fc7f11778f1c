import {
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEnabled,
  reloadAsync,
  setUpdateRequestHeadersOverride,
} from 'expo-updates';
import { appState } from './appState';
import { config } from './config';
import { os } from './os';

const AWAY_MS = 600_000;

/**
 * Looks for new app code at the start and at each return to the app, and installs it once the
 * seller has been away for ten minutes. Returns the call that stops it.
 */
export function keepUpdated(): () => void {
  if (!isEnabled) return () => undefined;
  const channel = config(
    os === 'ios' ? 'IOS_CODEPUSH_DEPLOYMENT_KEY' : 'ANDROID_CODEPUSH_DEPLOYMENT_KEY',
  );
  if (channel) setUpdateRequestHeadersOverride({ 'expo-channel-name': channel });

  let isFetched = false;
  let leftAt: number | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const look = async () => {
    if (isFetched || !(await checkForUpdateAsync()).isAvailable) return;
    isFetched = (await fetchUpdateAsync()).isNew;
  };
  const install = () => {
    if (isFetched) reloadAsync().catch(() => undefined);
  };

  look().catch(() => undefined);
  const stop = appState.onChange((activity) => {
    clearTimeout(timer);
    if (activity === 'background') {
      leftAt = Date.now();
      timer = setTimeout(install, AWAY_MS);
    } else if (activity === 'active') {
      // A phone may stop the clocks of an app that it doesn't show.
      if (leftAt !== undefined && Date.now() - leftAt >= AWAY_MS) install();
      leftAt = undefined;
      look().catch(() => undefined);
    }
  });
  return () => {
    clearTimeout(timer);
    stop();
  };
}
