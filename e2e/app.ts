import { expect, test as base, type Locator, type Page } from '@playwright/test';
import { resolve } from 'node:path';
import { type Running, serve } from '../sandbox/serve.ts';

const folder = process.env.WEB_FOLDER ?? resolve(import.meta.dirname, '../dist/web');

/** The app's own, in builds for tests. */
declare const testControls: {
  signIn: (token: string) => void;
  screen: () => string | undefined;
  open: (key: string, params?: object) => void;
};

/** The built app against a marketplace of the test's own. */
export const test = base.extend<{ shop: Running; app: Page; seller: Page }>({
  // eslint-disable-next-line no-empty-pattern -- the runner reads the fixtures from this pattern
  shop: async ({}, give) => {
    const shop = await serve({ port: 0, folder, control: true });
    await give(shop);
    await shop.close();
  },
  app: async ({ page, shop }, give) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    page.on('console', (message) => {
      if (message.text().includes('Content Security Policy')) errors.push(message.text());
    });
    await page.goto(shop.url);
    await give(page);
    if (errors.length > 0) throw new Error(`The page failed: ${errors.join('\n')}`);
  },
  /** The app with the seed's first seller on Beranda, without the way through the sign-in screen. */
  seller: async ({ app, shop }, give) => {
    await signIn(app, shop);
    await give(app);
  },
});

/**
 * As the seed's first seller, who arrives on Beranda. Whoever signs in has seen the first start: after
 * a sign-out the app offers no account, whether or not its first screen had already come.
 */
export async function signIn(app: Page, { market }: Running) {
  await app.evaluate((token) => {
    localStorage.setItem('hasOpenApp', 'true');
    testControls.signIn(token);
  }, market.signIn());
  await expectTabs(app);
}

/** The same after a start of the app with features that this build has switched off. */
export async function signInWith(app: Page, shop: Running, ...features: string[]) {
  const switches = Object.fromEntries(features.map((feature) => [feature, true]));
  shop.market.control.setRemoteConfig({ feature_flags: JSON.stringify(switches) });
  await app.reload();
  await signIn(app, shop);
}

export const button = (page: Page | Locator, name: string) =>
  page.getByRole('button', { name, exact: true });

/** The app's second start: the first one offers an account. */
export async function openLogin(app: Page) {
  await expect(app.getByText('Daftar Sebagai Penjual')).toBeVisible();
  await app.reload();
  await expect(app.getByText('Login Penjual')).toBeVisible();
}

export async function fillLogin(app: Page, email: string, password = 'Rahasia123') {
  await app.getByLabel('Email', { exact: true }).fill(email);
  await app.getByLabel('Kata sandi', { exact: true }).fill(password);
}

export async function fillRegistration(app: Page, email: string) {
  await app.getByLabel('Nama Lengkap').fill('Siti Aminah');
  await app.getByLabel('Alamat Email').fill(email);
  await app.getByLabel('No Handphone').fill('08123456789');
  await app.getByRole('checkbox').click();
}

/** The account that the browser's Google dialog "chooses"; null closes it. */
export const chooseGoogle = (app: Page, email: string | null) =>
  app.evaluate((chosen) => {
    const googleAccount = chosen && { idToken: chosen, email: chosen, name: 'Rina' };
    Object.assign(globalThis, { googleAccount });
  }, email);

/** Where a seller with company data arrives. */
export const expectTabs = (app: Page) =>
  expect(app.getByRole('tab', { name: 'Beranda' })).toBeVisible({ timeout: 20_000 });

/** Where a seller without them arrives. */
export const expectGate = (app: Page) =>
  expect(app.getByText('Persiapkan Data')).toBeVisible({ timeout: 20_000 });

/** Waits until the screen with this route key, or a tab's name in reports, is on top. */
export async function expectScreen(app: Page, name: string) {
  await expect
    .poll(() => app.evaluate(() => testControls.screen()), { timeout: 20_000 })
    .toBe(name);
}

/** Opens a screen that no other leads to yet, or that is far away. */
export async function openScreen(app: Page, key: string, params?: object) {
  await app.evaluate(([name, given]) => testControls.open(name, given), [key, params] as const);
  await expectScreen(app, key);
}

type Chosen = Parameters<Locator['setInputFiles']>[0];

/** Answers the file dialog that a press on this opens. */
export async function chooseFile(app: Page, opener: Locator, file: Chosen) {
  const chooser = app.waitForEvent('filechooser');
  await opener.click();
  await (await chooser).setFiles(file);
}

/** The name under which a press on this saves a file. */
export async function savedBy(app: Page, saver: Locator) {
  const [file] = await Promise.all([app.waitForEvent('download'), saver.click()]);
  return file.suggestedFilename();
}

/** The page that opens beside the app. */
export async function pageOpenedBy(app: Page, act: () => Promise<void>) {
  const [page] = await Promise.all([app.waitForEvent('popup'), act()]);
  return page;
}

/** A small document. */
export const pdf = (name: string) => ({
  name,
  mimeType: 'application/pdf',
  buffer: Buffer.from('%PDF-1.4'),
});

/** A JPEG of some megabytes, as phones take them: noise, which no file holds in less. */
export async function largePhoto(app: Page) {
  const address = await app.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 1600, height: 1200 });
    const picture = new ImageData(canvas.width, canvas.height);
    picture.data.forEach((_, at) => {
      picture.data[at] = at % 4 === 3 ? 255 : Math.random() * 255;
    });
    canvas.getContext('2d')?.putImageData(picture, 0, 0);
    return canvas.toDataURL('image/jpeg', 1);
  });
  const buffer = Buffer.from(address.slice(address.indexOf(',') + 1), 'base64');
  return { name: 'IMG_1.jpg', mimeType: 'image/jpeg', buffer };
}

/** A tab in front of the app hides it, as going to another app does on a phone. */
export const hide = (app: Page, isHidden: boolean) =>
  app.evaluate((hidden) => {
    const visibilityState = hidden ? 'hidden' : 'visible';
    Object.defineProperty(document, 'visibilityState', {
      value: visibilityState,
      configurable: true,
    });
    document.dispatchEvent(new Event('visibilitychange'));
  }, isHidden);

/** A finger: the runner itself has only quick taps. */
export async function fingerOn(app: Page) {
  const finger = await app.context().newCDPSession(app);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  const drag =
    (direction: 1 | -1) =>
    async ({ x, y }: Point) => {
      await touch('touchStart', { x, y });
      for (const way of [30, 100, 170, 250])
        await touch('touchMove', { x, y: y + way * direction });
      await touch('touchEnd');
    };
  return {
    async tap(point: Point, heldMs = 0) {
      await touch('touchStart', point);
      if (heldMs > 0) await app.waitForTimeout(heldMs);
      await touch('touchEnd');
    },
    pullDown: drag(1),
    /** Scrolls on. */
    pushUp: drag(-1),
  };
}

export type Point = { x: number; y: number };

export async function middleOf(view: Locator): Promise<Point> {
  await view.scrollIntoViewIfNeeded();
  const box = await view.boundingBox();
  if (!box) throw new Error(`${String(view)} can't be seen`);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** Pulls the page down from its start. */
export const pullDown = async (app: Page, from = 250) =>
  (await fingerOn(app)).pullDown({ x: 180, y: from });

export { expect };
