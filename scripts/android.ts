import { execFile } from 'node:child_process';
import { existsSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { promisify } from 'node:util';
import { develop } from './develop.ts';

const { ANDROID_HOME } = process.env;
const adb = ANDROID_HOME ? join(ANDROID_HOME, 'platform-tools', 'adb') : 'adb';
const call = promisify(execFile);

/** Lets every phone that is there reach a port of this machine as its own. */
async function share(port: string) {
  const { stdout } = await call(adb, ['devices']);
  const phones = [...stdout.matchAll(/^(\S+)\tdevice$/gm)].map(([, serial = '']) => serial);
  const reverse = ['reverse', `tcp:${port}`, `tcp:${port}`];
  await Promise.all(phones.map((serial) => call(adb, ['-s', serial, ...reverse])));
}

// That one has the production's Firebase. Where there is none, Expo makes another.
if (existsSync('android/of-release')) rmSync('android', { recursive: true });

const { port } = new URL(develop('run:android'));
await share(port).catch(() => {
  console.warn(`The app won't reach the marketplace: ${adb} failed. Is ANDROID_HOME set?`);
});
// An emulator comes up later, and a phone that was unplugged has forgotten it.
for (;;) {
  await setTimeout(2000);
  await share(port).catch(() => undefined);
}
