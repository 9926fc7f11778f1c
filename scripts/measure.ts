/*
 * Builds the app and an empty one for web and Android, measures both, and prints a table. The
 * builds come first, since the browser and the server use their files; starts and visits follow,
 * then the writes of the wizard. The limit column mostly holds what the empty app reaches, and the
 * goal is only printed: a missed one doesn't fail the run.
 */
import { chromium, type Page } from '@playwright/test';
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { type Running, serve } from '../sandbox/serve.ts';
import { ANDROID, buildAndroid, buildWeb, WEB } from './build.ts';
import { findChromium } from './chromium.ts';
import { writeEmptyApp } from './emptyApp.ts';
import { measureStarts, measureVisits } from './slowPhone.ts';

/** The app's own, in builds for tests. */
declare const testControls: { signIn: (token: string) => void };

/** The phone's bundle in MB. */
function bytecode(folder: string): number {
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  const bundles = names.filter((name) => name.endsWith('.hbc'));
  // Adds up all bundles before dividing: two of 3,000,000 and 1,500,000 bytes give 4.5. A folder
  // without any gives 0.
  return bundles.reduce((sum, name) => sum + statSync(join(folder, name)).size, 0) / 1e6;
}

/** How often the device is written to while a seller types 20 letters into the wizard. */
async function draftWrites(page: Page, shop: Running) {
  shop.market.reset('new');
  await page.goto(shop.url);
  // The page must have started before `testControls` can be called in it.
  await page.getByText('Masuk').first().waitFor();
  await page.evaluate((token) => testControls.signIn(token), shop.market.signIn());
  await page.getByRole('button', { name: 'Selanjutnya' }).click();
  await page.getByRole('radio', { name: 'Tidak' }).click();
  const name = page.getByPlaceholder('Masukkan Nama Perusahaan');
  await name.focus();
  // Lets writes caused by the steps before run out, so that they aren't counted.
  await page.waitForTimeout(1000);
  await page.evaluate(() => {
    const { setItem } = Storage.prototype;
    Object.assign(globalThis, { writes: 0 });
    // Replaced on the prototype, this counts localStorage and sessionStorage alike. It must be a
    // `function`, as an arrow would lose the storage that `this` stands for, and it still passes
    // the value on to the real `setItem`.
    Storage.prototype.setItem = function count(key, value) {
      Object.assign(globalThis, { writes: Reflect.get(globalThis, 'writes') + 1 });
      setItem.call(this, key, value);
    };
  });
  // These are 20 characters with the spaces, typed over about two seconds. Saving at every letter
  // would give at least 20 writes.
  await name.pressSequentially('Toko Maju Jaya Abadi', { delay: 100 });
  // A write that is delayed until after the last letter still counts.
  await page.waitForTimeout(1000);
  return page.evaluate(() => Number(Reflect.get(globalThis, 'writes')));
}

const empty = writeEmptyApp();
// One build at a time, four in all. The first that fails ends the script before anything is
// measured.
for (const build of [buildWeb, buildAndroid]) {
  for (const folder of ['.', empty]) {
    const { ok, output } = await build(folder);
    if (!ok) throw new Error(output);
  }
}
const browser = await chromium.launch({ executablePath: await findChromium() });
/**
 * The results are taken by position, so the app has to stay first in this list.
 */
const [ours, least] = await measureStarts(browser, [
  { folder: WEB, text: 'Login Penjual' },
  { folder: join(empty, WEB), text: 'Kosong' },
]);
if (!ours || !least) throw new Error('A start was not measured');
const visits = await measureVisits(browser, WEB);
/**
 * Port 0 lets the system pick a free one, so a marketplace that is already running isn't in the
 * way.
 */
const shop = await serve({ port: 0, folder: WEB, control: true });
const page = await browser.newPage({ viewport: { width: 412, height: 892 } });
const writes = await draftWrites(page, shop);
await browser.close();
await shop.close();

/**
 * Rounds to one decimal, so 1.46 is shown as 1.5 and 2.04 as 2. Text passes unchanged, which lets
 * a row hold a list or stay blank.
 */
const written = (value: number | string) =>
  typeof value === 'number' ? Number(value.toFixed(1)) : value;
const row = (what: string, app: number | string, limit: number | string, goal: string) => ({
  what,
  app: written(app),
  limit: written(limit),
  goal,
});
const each = (values: number[]) => values.map(written).join(', ');
// Where the app is divided by its baseline the limit is 1: a start of 900 against 600 shows as
// 1.5.
console.table([
  row('login shows, against the empty app', ours.fast / least.fast, 1, '1.5'),
  row('the same at 1.6 Mbit/s, s', ours.slow, least.slow, '2.5'),
  row('scripts of that start, KB gzip', ours.scripts, least.scripts, '300'),
  row('Beranda whole, against its requests', visits.beranda / visits.requestsAlone, 1, '1.4'),
  row('Transaksi, first and second visit, s', each(visits.orders), '', '1.5, 0.8'),
  row('requests of sign-in, of each return', each(visits.requests), '', ''),
  row('of them /remote-config', each(visits.configurations), '', '1, 1'),
  row('fonts of the start, KB', ours.fonts, least.fonts, '120'),
  row('Android bytecode, MB', bytecode(ANDROID), bytecode(join(empty, ANDROID)), '9'),
  row('writes for 20 letters in the wizard', writes, 1, '7'),
]);
