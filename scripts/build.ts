import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { compressFiles } from './compress.ts';
import { run } from './run.ts';

export const WEB = 'dist/web';
export const ANDROID = 'dist/android';

const SOURCES = [
  'app',
  'components',
  'core',
  'features',
  'foundation',
  'kit',
  'platform',
  'public',
  'services',
  'src',
];
const SETTINGS = [
  '.env',
  'app.json',
  'app.config.ts',
  'index.ts',
  'metro.config.cjs',
  'package-lock.json',
];

export async function buildWeb(folder = '.') {
  const built = await build('web', WEB, folder);
  if (built.ok) await compressFiles(join(folder, WEB));
  return built;
}

/**
 * The phone's bundle, as Hermes bytecode. What leads errors back to their lines stands in a file
 * beside it, as in a release.
 */
export const buildAndroid = (folder = '.') => build('android', ANDROID, folder, '--source-maps');

const build = (platform: string, to: string, folder: string, ...more: string[]) =>
  run('expo', ['export', '--platform', platform, '--output-dir', to, ...more], { folder });

/** Builds the browser app unless the last build is newer than everything it was made from. */
export async function freshWeb() {
  // Written last: a build that was broken off lacks it.
  if (timeOf(join(WEB, 'index.html.br')) > newest([...SOURCES, ...SETTINGS])) return;
  console.log('Building the app, this takes about half a minute ...');
  const { ok, output } = await buildWeb();
  if (!ok) throw new Error(output);
}

function newest(paths: string[]): number {
  return Math.max(
    0,
    ...paths.map((path) => {
      const time = timeOf(path);
      if (!time || !statSync(path).isDirectory()) return time;
      return Math.max(time, newest(readdirSync(path).map((name) => join(path, name))));
    }),
  );
}

function timeOf(path: string): number {
  return statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;
}

if (import.meta.main) {
  const [web, android] = [await buildWeb(), await buildAndroid()];
  console.log(web.output, android.output);
  process.exitCode = web.ok && android.ok ? 0 : 1;
}
