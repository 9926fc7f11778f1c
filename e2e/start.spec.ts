import type { Page } from '@playwright/test';
import { newSeed } from '../sandbox/seed/accounts.ts';
import { button, expect, expectGate, expectTabs, fillLogin, signIn, test } from './app.ts';

test('the first start offers an account, every later one the sign-in', async ({ app }) => {
  await expect(app.getByRole('heading', { name: 'Daftar Sebagai Penjual' })).toBeVisible();
  await app.reload();
  await expect(app.getByRole('heading', { name: 'Login Penjual' })).toBeVisible();
});

test('the addresses of other sites don’t show the app', async ({ shop, request }) => {
  const pageOf = async (path: string) => (await request.get(`${shop.url}${path}`)).text();
  const app = await pageOf('/');
  for (const site of ['/buyer/store/1', '/web-seller/help', '/outside/whatsapp']) {
    expect(await pageOf(site)).not.toBe(app);
  }
});

test('texts show before their few letters have come, and lines stay in place when they do', async ({
  page,
  shop,
}) => {
  const letters = Promise.withResolvers<void>();
  const sizes: number[] = [];
  await page.route('**/*.woff2', async (route) => {
    await letters.promise;
    const response = await route.fetch();
    sizes.push((await response.body()).length);
    await route.fulfill({ response });
  });
  await page.goto(shop.url);
  const title = page.getByRole('heading', { name: 'Daftar Sebagai Penjual' });
  await expect(title).toBeVisible();
  const before = await title.boundingBox();
  letters.resolve();
  await expect.poll(() => sizes.length).toBeGreaterThan(0);
  await page.evaluate(() => document.fonts.ready);
  expect(sizes.reduce((sum, size) => sum + size, 0)).toBeLessThan(120_000);
  const after = await title.boundingBox();
  expect([after?.y, after?.height]).toEqual([before?.y, before?.height]);
});

test('the logo shows while the app loads, and goes when it stands', async ({ page, shop }) => {
  const scripts = Promise.withResolvers<void>();
  await page.route('**/*.js', async (route) => {
    await scripts.promise;
    await route.continue();
  });
  await page.goto(shop.url, { waitUntil: 'commit' });
  const start = page.getByRole('progressbar', { name: 'Memuat' });
  await expect(start).toBeVisible();
  await expect(page.locator('svg')).toBeVisible();
  scripts.resolve();
  await expect(page.getByText('Daftar Sebagai Penjual')).toBeVisible();
  await expect(start).toHaveCount(0);
});

test('a screen whose file breaks off can be tried again', async ({ page, shop }) => {
  const files = '**/entrance-*.js';
  await page.route(files, (route) => route.abort());
  await page.goto(shop.url);
  await page.evaluate(() => Object.assign(globalThis, { isSamePage: true }));
  const failure = page.getByText(/^Halaman belum dapat dibuka/);
  for (let time = 1; time <= 2; time += 1) {
    const asked = page.waitForRequest(files);
    await page.getByText('Coba Lagi').click();
    await asked;
    await expect(failure).toBeVisible();
  }
  await page.unroute(files);
  await page.getByText('Coba Lagi').click();
  await expect(page.getByText('Daftar Sebagai Penjual')).toBeVisible();
  expect(await page.evaluate(() => 'isSamePage' in globalThis)).toBe(true);
});

const stored = (app: Page) => app.evaluate(() => localStorage.getItem('root'));

/** The app stores its state a little after each change. */
async function lastStored(app: Page) {
  let last: string | null = null;
  await expect(async () => {
    const before = last;
    last = await stored(app);
    expect(last).not.toBeNull();
    expect(last).toBe(before);
  }).toPass({ intervals: [700] });
  return last;
}

test('of two sellers each keeps to the own account when the file that opens the stored state is missing', async ({
  seller: app,
  shop,
}) => {
  const file = '**/cipher-*.js';
  const missing = app.getByText('Halaman belum dapat dibuka');
  const reloadWithout = async () => {
    const before = await lastStored(app);
    await app.route(file, (route) => route.abort());
    await app.reload();
    await button(app, 'Coba Lagi').click();
    await expect(missing).toBeVisible();
    // Who could sign in here would land in the other's account.
    await expect(app.getByText('Login Penjual')).toHaveCount(0);
    expect(await stored(app)).toBe(before);
    await app.unroute(file);
    await button(app, 'Coba Lagi').click();
  };
  await reloadWithout();
  await expectTabs(app);

  await app.getByRole('tab', { name: 'Akun' }).click();
  await button(app, 'Keluar').click();
  await button(app, 'Ya').click();
  shop.market.state.accounts.push(...newSeed());
  await fillLogin(app, 'siti@rahayu.example');
  await button(app, 'Login').click();
  await expectGate(app);
  await reloadWithout();
  await expectGate(app);
});

test('nobody signs in beside another’s session that a tab can’t read', async ({
  app,
  shop,
  context,
}) => {
  await expect(app.getByText('Daftar Sebagai Penjual')).toBeVisible();
  const beside = await context.newPage();
  await beside.route('**/cipher-*.js', (route) => route.abort());
  await beside.goto(shop.url);
  await expect(beside.getByText('Login Penjual')).toBeVisible();
  await signIn(app, shop);
  await expect(beside.getByText('Halaman belum dapat dibuka')).toBeVisible();
  await beside.unroute('**/cipher-*.js');
  await button(beside, 'Coba Lagi').click();
  await expectTabs(beside);
});

for (const [missing, opened] of [
  ['cipher', 'Beranda'],
  ['apps', 'Chat'],
]) {
  test(`“Coba Lagi” for ${missing} loads the page anew only once the server has other files`, async ({
    seller: app,
    shop,
  }) => {
    await expect.poll(() => stored(app)).not.toBeNull();
    let [version, shown] = ['old', 'old'];
    await app.route(`${shop.url}/`, async (route, request) => {
      const response = await route.fetch();
      const page = await response.text();
      if (request.resourceType() === 'document') shown = version;
      await route.fulfill({ response, body: page.replaceAll('.js"', `.js?${version}"`) });
    });
    await app.route(`**/${missing}-*.js`, (route) =>
      shown === 'old' ? route.abort() : route.continue(),
    );
    await app.reload();
    await app.evaluate(() => Object.assign(globalThis, { isSamePage: true }));
    if (opened === 'Chat') await app.getByRole('tab', { name: opened }).click();
    await button(app, 'Coba Lagi').click();
    await expect(button(app, 'Coba Lagi')).toBeVisible();
    expect(await app.evaluate(() => 'isSamePage' in globalThis)).toBe(true);

    version = 'new';
    await Promise.all([app.waitForEvent('load'), button(app, 'Coba Lagi').click()]);
    await app.getByRole('tab', { name: opened }).click();
    await expect(button(app, 'Coba Lagi')).toHaveCount(0);
  });
}

/** What the page has loaded of the app's code. */
const scriptBytes = (app: Page) =>
  app.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).encodedBodySize, 0),
  );

test('a start loads little more than an empty app would', async ({ app }) => {
  await expect(app.getByText('Daftar Sebagai Penjual')).toBeVisible();
  // With 24,000 of the HTTP client, which may have come by now. One import of a catalogue, in what
  // shows before the sign-in, brings another 100,000.
  expect(await scriptBytes(app)).toBeLessThan(296_000);
  await app.reload();
  await expect(app.getByText('Login Penjual')).toBeVisible();
  expect(await scriptBytes(app)).toBeLessThan(267_000);
});

test('Beranda doesn’t wait for what the other screens are made of', async ({ seller }) => {
  // What comes ahead for them would count as well.
  await seller.route('**/features-*.js', (route) => route.abort());
  await seller.reload();
  await expect(seller.getByText('Manajemen Toko')).toBeVisible();
  expect(await scriptBytes(seller)).toBeLessThan(400_000);
});
