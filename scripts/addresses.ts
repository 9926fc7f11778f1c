import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

/**
 * The development settings, with the marketplace's own address before each that begins with "/",
 * also inside a list. On a phone "/" leads nowhere, nor does it on a page of another server.
 */
export function settingsFor(url: string): Record<string, string> {
  const settings = Object.entries(parseEnv(readFileSync('.env', 'utf8')));
  return Object.fromEntries(
    settings.map(([name, value = '']) => [name, value.replaceAll(/(^|")\//g, `$1${url}/`)]),
  );
}
