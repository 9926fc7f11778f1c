import { existsSync } from 'node:fs';
import { build } from './build.ts';
import { compressFiles } from './compress.ts';
import { checkReleaseSettings } from './releaseSettings.cjs';
import { type Outcome, run } from './run.ts';

/** Gradle and Xcode have the app's code built by themselves, and that build reads this file, too. */
const OWN = '.env.production.local';

const files = (to: string, platforms: string[], finish?: typeof compressFiles) => () =>
  build({ platforms, to, settings: {}, isShown: true, finish });

const project = (phone: string) => () =>
  run('expo', ['prebuild', '--clean', '--platform', phone], { isShown: true });

/** What a release consists of, see `RELEASE.md`. */
const PARTS: Record<string, () => Promise<Outcome>> = {
  web: files('dist/release', ['web'], compressFiles),
  android: project('android'),
  ios: project('ios'),
  update: files('dist/update', ['android', 'ios']),
};

async function release(part: string): Promise<boolean> {
  const make = PARTS[part];
  if (!make) throw new Error(`Say which part: npm run release ${Object.keys(PARTS).join('|')}`);
  if (existsSync(OWN)) process.loadEnvFile(OWN);
  if (process.env.EXPO_PUBLIC_ENV !== 'prod') {
    throw new Error(`A release needs ${OWN}, with EXPO_PUBLIC_ENV=prod: see RELEASE.md.`);
  }
  // Before anything that was made earlier is taken away.
  checkReleaseSettings(process.env, part);
  // What this part may leave open: the bundler would look for a file called "?".
  for (const [name, value] of Object.entries(process.env)) {
    if (value === '?') process.env[name] = '';
  }
  return (await make()).ok;
}

try {
  process.exitCode = (await release(process.argv[2] ?? '')) ? 0 : 1;
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
}
