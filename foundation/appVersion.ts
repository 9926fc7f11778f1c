import { appInfo } from '../platform/app/appInfo';
import { config } from '../platform/app/config';
import { remoteConfig } from '../platform/app/remoteConfig';

/** Whether version a is older than version b, by as many parts as b has. */
export function compareVersions(a: string, b: string): boolean {
  const parts = a.split('.');
  for (const [index, part] of b.split('.').entries()) {
    const [own, other] = [Number(parts[index] ?? 0), Number(part)];
    if (own !== other) return own < other;
  }
  return false;
}

type ForceUpdate = { isForceUpdate: boolean; notes: string };

/** Whether the seller must update first: the store has a newer version and we ask for it. */
export async function checkForceUpdate(): Promise<ForceUpdate> {
  const none = { isForceUpdate: false, notes: '' };
  if (!(await appInfo.hasStoreUpdate())) return none;

  remoteConfig.setDefaults({ latest_version: '1.0.0', is_force_update: false, notes: '' });
  await remoteConfig.fetchAndActivate({ timeoutMs: 5000, maxAgeSec: 0 });
  if (!remoteConfig.value('is_force_update').bool) return none;

  const latest = remoteConfig.value('latest_version').text;
  if (!/^\d+\.\d+\.\d+$/.test(latest)) throw new Error(`No version: ${latest}`);
  if (!compareVersions(appInfo.version, latest)) return none;
  return { isForceUpdate: true, notes: remoteConfig.value('notes').text };
}

/** The installed version, with the number of the over-the-air update that runs: "1.4.2.7". */
export async function getAppVersion(): Promise<string> {
  const label = await appInfo.updateLabel();
  return label ? `${appInfo.version}.${label.slice(1)}` : appInfo.version;
}

export function getEnvironmentAppName(): 'STAGE' | 'DEV' | '' {
  const address = config('BASE_URL');
  if (!address) return '';
  if (address === config('STAGING_BASE_URL')) return 'STAGE';
  return address === config('DEVELOPMENT_BASE_URL') ? 'DEV' : '';
}
