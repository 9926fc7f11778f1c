/*
 * Answers from Expo's modules which version is installed, which update runs and whether the store
 * has a newer one.
 */
import { nativeApplicationVersion } from 'expo-application';
import { checkForUpdate } from 'expo-in-app-updates';
import { isEmbeddedLaunch, manifest } from 'expo-updates';
import type { AppInfo } from './appInfo.types';

function labelOf(update: object): string | undefined {
  const metadata: unknown = 'metadata' in update ? update.metadata : undefined;
  // A manifest without a `metadata` object, or without a label in it, gives undefined.
  if (typeof metadata !== 'object' || !metadata || !('label' in metadata)) return undefined;
  return String(metadata.label);
}

export const appInfo: AppInfo = {
  version: nativeApplicationVersion ?? '',
  updateLabel: async () => (isEmbeddedLaunch ? undefined : labelOf(manifest)),
  hasStoreUpdate: async () => (await checkForUpdate()).updateAvailable,
};
