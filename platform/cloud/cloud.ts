import { config, isTestBuild } from '../app/config';
import type { CloudApps } from './cloud.types';

export type * from './cloud.types';

/**
 * Loads the client of the cloud that keeps the chat. A build for tests without a project of its own
 * has the stand-in marketplace in its place.
 */
export async function loadCloud(): Promise<CloudApps> {
  const isStandIn = isTestBuild && !config('FIREBASE_CORE_PROJECT_ID');
  const { cloudApps } = await (isStandIn
    ? import('./marketCloud/apps')
    : import('./firebaseCloud'));
  return cloudApps;
}
