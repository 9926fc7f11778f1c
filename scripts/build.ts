import { readdirSync, statSync } from 'node:fs';
import { devNull } from 'node:os';
import { join, resolve } from 'node:path';
import type { Os } from '../testing/phone/device.ts';
import { wholeAddresses } from './addresses.ts';
import { compressFiles } from './compress.ts';
import { sparing } from './memory.ts';
import { type Outcome, run } from './run.ts';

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
  'babel.config.cjs',
  'index.ts',
  'metro.config.cjs',
  'package-lock.json',
];

export async function buildWeb(folder = '.', isShown = false) {
  const built = await build('web', WEB, folder, [], isShown);
  if (built.ok) await compressFiles(join(folder, WEB));
  return built;
}

/**
 * The phone's bundle, as Hermes bytecode. What leads errors back to their lines is in a file
 * beside it, as in a release.
 */
export const buildAndroid = (folder = '.') => build('android', ANDROID, folder, ['--source-maps']);

const build = (platform: string, to: string, folder: string, more: string[], isShown = false) =>
  run('expo', ['export', '--platform', platform, '--output-dir', to, ...sparing.args, ...more], {
    folder,
    isShown,
    env: sparing.env,
  });

const phoneFolder = (phone: Os) => join('dist/phone', phone);

/** A phone's bundle as `testing/phone` runs it, once its engine has taken it, too. */
export async function buildPhone(phone: Os): Promise<Outcome> {
  const env = { ...wholeAddresses('http://127.0.0.1:4000'), ...sparing.env };
  const more = [
    '--no-bytecode',
    '--no-minify',
    '--output-dir',
    phoneFolder(phone),
    ...sparing.args,
  ];
  const built = await run('expo', ['export', '--platform', phone, ...more], { env });
  if (!built.ok) return built;
  return run(hermesCompiler(), ['-emit-binary', '-O0', '-out', devNull, phoneBundle(phone)]);
}

export function phoneBundle(phone: Os): string {
  const folder = join(phoneFolder(phone), '_expo/static/js', phone);
  const [name = ''] = readdirSync(folder).filter((file) => file.endsWith('.js'));
  return join(folder, name);
}

function hermesCompiler() {
  const folders: Record<string, string> = { darwin: 'osx-bin', win32: 'win64-bin' };
  const folder = folders[process.platform] ?? 'linux64-bin';
  return resolve('node_modules/hermes-compiler/hermesc', folder, 'hermesc');
}

// Below, each file is the one that its build writes last: a build that was broken off lacks it.

/** For a look at the app: larger than a release, and built in a third of the time. */
export function freshWeb() {
  process.env.QUICK ??= '1';
  return fresh(join(WEB, 'index.html.br'), () => buildWeb('.', true));
}
export const freshPhone = (phone: Os) =>
  fresh(join(phoneFolder(phone), 'metadata.json'), () => buildPhone(phone));

/** Builds unless the last build is newer than everything it was made from. */
async function fresh(last: string, make: () => Promise<Outcome>) {
  if (timeOf(last) > newest([...SOURCES, ...SETTINGS])) return;
  console.log('Building the app, this takes about a minute ...');
  const { ok, output } = await make();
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
