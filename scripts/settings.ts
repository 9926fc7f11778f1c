import { existsSync, readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

type Settings = Record<string, string>;

const read = (file: string) =>
  existsSync(file) ? (parseEnv(readFileSync(file, 'utf8')) as Settings) : {};

/**
 * What a build for development is made with: the environment first, then the developer's own file,
 * then the project's. A release's own file lies beside them, and the bundler would read it, too.
 */
export function developmentSettings(): Settings {
  const files = { ...read('.env'), ...read('.env.local') };
  const missing = Object.entries(files).filter(([name]) => process.env[name] === undefined);
  return { ...Object.fromEntries(missing), EXPO_NO_DOTENV: '1' };
}

const OWN = /(^|")\//g;

/**
 * Of the development settings those with addresses that begin with "/", also inside a list, with the
 * marketplace's own before them. On a phone "/" leads nowhere, nor does it on another server's page.
 */
export function wholeAddresses(url: string): Settings {
  const addresses = Object.entries(read('.env')).filter(([, value]) => value.search(OWN) >= 0);
  return Object.fromEntries(
    addresses.map(([name, value]) => [name, value.replaceAll(OWN, `$1${url}/`)]),
  );
}
