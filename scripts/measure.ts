import { chromium } from '@playwright/test';
import {
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { join, resolve } from 'node:path';
import { serve } from '../sandbox/serve.ts';
import { findChromium } from './chromium.ts';
import { run } from './run.ts';

const EMPTY_APP = `
import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { View } from 'react-native';
registerRootComponent(() => createElement(View));
`;

/** An app of the same versions that shows nothing: what our own code costs is the difference. */
function emptyApp(): string {
  const folder = resolve('dist/empty');
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, 'index.js'), EMPTY_APP);
  writeFileSync(join(folder, 'package.json'), '{ "name": "empty", "main": "index.js" }');
  writeFileSync(
    join(folder, 'app.json'),
    '{ "expo": { "name": "Empty", "slug": "empty", "platforms": ["android", "web"], "web": { "bundler": "metro", "output": "single" } } }',
  );
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  return folder;
}

async function bundle(project: string, platform: 'web' | 'android', ...flags: string[]) {
  const folder = resolve('dist/measure');
  rmSync(folder, { recursive: true, force: true });
  const output = ['--platform', platform, '--output-dir', folder, ...flags];
  const built = await run('expo', ['export', ...output], { folder: project });
  if (!built.ok) throw new Error(built.output);
  return folder;
}

/** What the app loads to start: in the browser the page's own scripts, on the phone its one bundle. */
function codeBytes(folder: string, platform: 'web' | 'android'): number {
  const bundles =
    platform === 'web'
      ? [...readFileSync(join(folder, 'index.html'), 'utf8').matchAll(/src="\/([^"]+\.js)"/g)]
          .map(([, name]) => name)
          .filter((name) => name !== undefined)
      : readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) =>
          name.endsWith('.hbc'),
        );
  return bundles.reduce((sum, name) => sum + statSync(join(folder, name)).size, 0);
}

/** The modules that run until the first screen stands. */
async function modulesRun(folder: string): Promise<string[]> {
  const shop = await serve({ port: 0, folder });
  const browser = await chromium.launch({ executablePath: await findChromium() });
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
  // The bundle registers each module through this function; the wrapper notes when one runs.
  await page.addInitScript(`
    window.modulesRun = [];
    let define;
    Object.defineProperty(window, '__d', {
      configurable: true,
      set(value) { define = value; },
      get() {
        return (factory, id, dependencies, name, ...rest) => define(function (...given) {
          window.modulesRun.push(String(name ?? id));
          return factory.apply(this, given);
        }, id, dependencies, name, ...rest);
      },
    });
  `);
  await page.goto(shop.url);
  await page.waitForTimeout(3000);
  const names = await page.evaluate<string[]>('window.modulesRun');
  await browser.close();
  await shop.close();
  return names;
}

const empty = emptyApp();
const rows = [
  ['bytes for the browser', 'web'],
  ['bytes for Android (Hermes)', 'android'],
] as const;
for (const [title, platform] of rows) {
  const ours = codeBytes(await bundle('.', platform), platform);
  const least = codeBytes(await bundle(empty, platform), platform);
  console.log(`${title}: ${ours} (an empty app: ${least})`);
}

// Only a development bundle knows its modules' names.
const names = await modulesRun(await bundle('.', 'web', '--dev'));
const screens = names.filter((name) => /^features\/.*(Screen|parts)/.test(name));
console.log(
  `modules run before the first screen: ${names.length}, of features' screens: ${screens.length}`,
);
console.log(screens.join('\n'));
