import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import type { Os } from '../testing/phone/device.ts';
import { compressFiles } from './compress.ts';
import { sparing } from './memory.ts';
import { type Outcome, run } from './run.ts';
import { developmentSettings, wholeAddresses } from './settings.ts';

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
  'app.json',
  'app.config.ts',
  'babel.config.cjs',
  'index.ts',
  'metro.config.cjs',
  'package-lock.json',
];

type Settings = Record<string, string>;

type Build = {
  platforms: string[];
  to: string;
  settings?: Settings;
  folder?: string;
  args?: string[];
  isShown?: boolean;
  /** What is left to do with the built files. */
  finish?: (folder: string) => Promise<Outcome | void>;
};

/** Builds the app. What was built before stays until the new files are whole. */
export async function build(plan: Build): Promise<Outcome> {
  const { platforms, settings = developmentSettings(), folder = '.', args = [], isShown } = plan;
  const to = join(folder, plan.to);
  const next = `${plan.to}.next`;
  const built = await run(
    'expo',
    [
      'export',
      ...platforms.flatMap((platform) => ['--platform', platform]),
      '--output-dir',
      next,
      ...sparing.args,
      ...args,
    ],
    { folder, isShown, env: { ...settings, ...sparing.env } },
  );
  const made = join(folder, next);
  const finished = built.ok ? await plan.finish?.(made) : undefined;
  if (!built.ok || finished?.ok === false) {
    rmSync(made, { recursive: true, force: true });
    return finished ?? built;
  }
  rmSync(to, { recursive: true, force: true });
  renameSync(made, to);
  writeFileSync(noteOf(to), markOf(settings));
  if (isShown) console.log(`Moved to ${to}`);
  return built;
}

export const buildWeb = (folder?: string, isShown?: boolean) =>
  build({ platforms: ['web'], to: WEB, folder, isShown, finish: compressFiles });

/**
 * The phone's bundle, as Hermes bytecode. What leads errors back to their lines is in a file
 * beside it, as in a release.
 */
export const buildAndroid = (folder?: string) =>
  build({ platforms: ['android'], to: ANDROID, folder, args: ['--source-maps'] });

const phoneFolder = (phone: Os) => join('dist/phone', phone);
const phoneSettings = () => ({
  ...developmentSettings(),
  ...wholeAddresses('http://127.0.0.1:4000'),
});

/** A phone's bundle as `testing/phone` runs it, once its engine has taken it, too. */
export const buildPhone = (phone: Os) =>
  build({
    platforms: [phone],
    to: phoneFolder(phone),
    settings: phoneSettings(),
    args: ['--no-bytecode', '--no-minify'],
    finish: (folder) => checkTranslates(bundleIn(folder, phone)),
  });

/** The compiler replaces the file that it writes to: never name a device such as `/dev/null`. */
async function checkTranslates(bundle: string): Promise<Outcome> {
  const folder = mkdtempSync(join(tmpdir(), 'vorna-hermes-'));
  const to = join(folder, 'bundle.hbc');
  const outcome = await run(hermesCompiler(), ['-emit-binary', '-O0', '-out', to, bundle]);
  rmSync(folder, { recursive: true, force: true });
  return outcome;
}

export const phoneBundle = (phone: Os) => bundleIn(phoneFolder(phone), phone);

function bundleIn(built: string, phone: Os): string {
  const folder = join(built, '_expo/static/js', phone);
  const [name = ''] = readdirSync(folder).filter((file) => file.endsWith('.js'));
  return join(folder, name);
}

function hermesCompiler() {
  const folders: Record<string, string> = { darwin: 'osx-bin', win32: 'win64-bin' };
  const folder = folders[process.platform] ?? 'linux64-bin';
  return resolve('node_modules/hermes-compiler/hermesc', folder, 'hermesc');
}

/** For a look at the app: larger than a release, and built in a third of the time. */
export function freshWeb() {
  process.env.QUICK ??= '1';
  return fresh(WEB, developmentSettings(), () => buildWeb('.', true));
}
export const freshPhone = (phone: Os) =>
  fresh(phoneFolder(phone), phoneSettings(), () => buildPhone(phone));

/** Each build leaves a note beside it, by which the same settings are known again. */
const noteOf = (built: string) => `${built}.settings`;

function markOf(settings: Settings): string {
  const all = Object.entries({ ...process.env, ...settings });
  const own = all.filter(([name]) => name.startsWith('EXPO_PUBLIC_')).toSorted();
  return createHash('sha256').update(JSON.stringify(own)).digest('hex');
}

/** Builds unless the last build is newer than its sources and has the same settings. */
async function fresh(built: string, settings: Settings, make: () => Promise<Outcome>) {
  const note = noteOf(built);
  const isSame = existsSync(note) && readFileSync(note, 'utf8') === markOf(settings);
  if (isSame && timeOf(note) > newest(SOURCES)) return;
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
