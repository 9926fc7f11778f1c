import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

const OWN = /(^|")\//g;

/**
 * Of the development settings those with addresses that begin with "/", also inside a list, with the
 * marketplace's own before them. On a phone "/" leads nowhere, nor does it on another server's page.
 */
export function wholeAddresses(url: string): Record<string, string> {
  const settings = Object.entries(parseEnv(readFileSync('.env', 'utf8')));
  const addresses = settings.filter(([, value = '']) => value.search(OWN) >= 0);
  return Object.fromEntries(
    addresses.map(([name, value = '']) => [name, value.replaceAll(OWN, `$1${url}/`)]),
  );
}
