import type { Browser, Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { ORDER_NOTICES } from '../sandbox/seed/orderNotices.ts';
import { serve } from '../sandbox/serve.ts';

/** The app's own, in builds for tests. */
declare const testControls: { signIn: (token: string) => void; open: (key: string) => void };

/** How much slower than this machine the phone is. */
const SLOWER = 4;
/** So long an answer of the marketplace takes while Beranda loads. */
const ANSWER_MS = 300;
const TURNS = 5;

/** The cheapest phone's line. */
const LINE = {
  offline: false,
  latency: 150,
  downloadThroughput: 1_600_000 / 8,
  uploadThroughput: 1_600_000 / 8,
};

/** Of some turns the middle one: the machine may do something else during the others. */
const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** A window of a phone that has opened the app before: it starts with the login. */
async function openPhone(browser: Browser) {
  const context = await browser.newContext({ viewport: { width: 360, height: 740 } });
  await context.addInitScript(() => localStorage.setItem('hasOpenApp', 'true'));
  const page = await context.newPage();
  return { page, tools: await context.newCDPSession(page), close: () => context.close() };
}

/** When the page holds all the texts and nothing loads, by its own clock. It looks at each frame. */
async function standsAt(page: Page, texts: string[], within = '#root'): Promise<number> {
  const found = await page.waitForFunction(
    ({ wanted, place }) => {
      const part = document.querySelector(place);
      const isThere = wanted.every((text) => part?.textContent?.includes(text));
      return isThere && !part?.querySelector('[role="progressbar"]') && performance.now();
    },
    { wanted: texts, place: within },
    { polling: 'raf', timeout: 60_000 },
  );
  return Number(await found.jsonValue());
}

/** The scripts that came, as gzip, and the letters, in KB. */
async function loaded(page: Page, folder: string) {
  const files = await page.evaluate(() =>
    performance.getEntriesByType('resource').map((entry) => ({
      path: new URL(entry.name).pathname,
      size: (entry as PerformanceResourceTiming).encodedBodySize,
    })),
  );
  const sum = (kind: RegExp, sizeOf: (file: (typeof files)[number]) => number) =>
    files.filter(({ path }) => kind.test(path)).reduce((total, file) => total + sizeOf(file), 0) /
    1000;
  return {
    scripts: sum(/\.js$/, ({ path }) => gzipSync(readFileSync(join(folder, path))).length),
    fonts: sum(/\.(woff2|ttf)$/, ({ size }) => size),
  };
}

export type Build = { folder: string; text: string };

/**
 * How long the builds take until their first text shows, in seconds: on a fast line and on a
 * phone's. They take turns, so that a busy machine slows all of them.
 */
export async function measureStarts(browser: Browser, builds: Build[]) {
  const results = builds.map((build) => ({
    ...build,
    fast: new Array<number>(),
    slow: new Array<number>(),
    scripts: 0,
    fonts: 0,
  }));
  for (let turn = 0; turn < TURNS; turn += 1) {
    for (const result of results) {
      for (const times of [result.fast, result.slow]) {
        const shop = await serve({ port: 0, folder: result.folder });
        const { page, tools, close } = await openPhone(browser);
        await tools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
        if (times === result.slow) await tools.send('Network.emulateNetworkConditions', LINE);
        await page.goto(shop.url, { waitUntil: 'commit' });
        times.push((await standsAt(page, [result.text])) / 1000);
        Object.assign(result, await loaded(page, result.folder));
        await close();
        await shop.close();
      }
    }
  }
  return results.map(({ fast, slow, scripts, fonts }) => ({
    fast: median(fast),
    slow: median(slow),
    scripts,
    fonts,
  }));
}

/** One seller's way from the login to Beranda and to the orders, in ms and requests. */
async function visit(browser: Browser, folder: string) {
  const shop = await serve({ port: 0, folder, control: true });
  shop.market.account().user.seller?.flagging?.push(...ORDER_NOTICES);
  const { page, tools, close } = await openPhone(browser);
  let asked: { url: string; headers: Record<string, string> }[] = [];
  page.on('request', (request) => {
    const url = request.url();
    // A phone gets its push messages without asking.
    if (request.method() !== 'GET' || !/\/api\/|\/remote-config/.test(url)) return;
    asked.push({ url, headers: request.headers() });
  });
  await page.goto(shop.url);
  await standsAt(page, ['Login Penjual']);
  // What comes ahead of its use.
  await page.waitForTimeout(6000);

  const wait = { method: 'GET', path: '/*', delayMs: ANSWER_MS } as const;
  shop.market.control.route(wait);
  await tools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  asked = [];
  const begun = await page.evaluate((token) => {
    const now = performance.now();
    testControls.signIn(token);
    return now;
  }, shop.market.signIn());
  const whole = (await standsAt(page, ['Info Penting', 'VSO-0016'])) - begun;
  const atSignIn = [...asked];
  const alone = await page.evaluate(async (requests) => {
    const from = performance.now();
    const ask = async ({ url, headers }: (typeof requests)[number]) =>
      (await fetch(url, { headers })).text();
    // The profile says where the seller goes: all others wait for it.
    const [first, ...others] = requests.toSorted(
      (a, b) =>
        Number(b.url.endsWith('/seller/profile')) - Number(a.url.endsWith('/seller/profile')),
    );
    if (first) await ask(first);
    await Promise.all(others.map(ask));
    return performance.now() - from;
  }, atSignIn);

  shop.market.control.clearRoutes();
  await page.evaluate(() => testControls.open('help'));
  await page.waitForTimeout(2000);
  asked = [];
  await page.goBack();
  await page.waitForTimeout(3000);
  const atReturn = [...asked];

  await page.evaluate(() => {
    document.addEventListener(
      'click',
      ({ timeStamp }) => Object.assign(globalThis, { pressedAt: timeStamp }),
      true,
    );
  });
  const openOrders = async () => {
    await page.getByRole('tab', { name: /^Transaksi/ }).click();
    const at = await standsAt(page, ['VSO-'], '[data-testid="orders-"]');
    return at - (await page.evaluate(() => Number(Reflect.get(globalThis, 'pressedAt'))));
  };
  const firstOrders = await openOrders();
  await page.waitForTimeout(2000);
  await page.getByRole('tab', { name: 'Beranda' }).click();
  await page.waitForTimeout(2000);
  const secondOrders = await openOrders();
  await close();
  await shop.close();
  return { whole, alone, atSignIn, atReturn, firstOrders, secondOrders };
}

/** What a signed-in seller waits for, in seconds, and what the app asks for meanwhile. */
export async function measureVisits(browser: Browser, folder: string) {
  const visits: Awaited<ReturnType<typeof visit>>[] = [];
  for (let turn = 0; turn < TURNS; turn += 1) visits.push(await visit(browser, folder));
  const middle = (of: 'whole' | 'alone' | 'firstOrders' | 'secondOrders') =>
    median(visits.map((one) => one[of])) / 1000;
  const most = (of: 'atSignIn' | 'atReturn', part = '') =>
    Math.max(...visits.map((one) => one[of].filter(({ url }) => url.includes(part)).length));
  return {
    beranda: middle('whole'),
    requestsAlone: middle('alone'),
    orders: [middle('firstOrders'), middle('secondOrders')],
    requests: [most('atSignIn'), most('atReturn')],
    configurations: [most('atSignIn', '/remote-config'), most('atReturn', '/remote-config')],
  };
}
