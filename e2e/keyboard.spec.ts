/*
 * Checks what pages do when an on-screen keyboard takes a part of the window: the field in use
 * stays in view, and the tabs make way and come back. No keyboard is really there; the tests
 * shrink the viewport or fake the height of `visualViewport`, and the tests in the loop run once
 * for each of these ways. `edgesOf` measures from the top of the window, so its results compare
 * directly with the keyboard's upper edge, 812 - 360 = 452.
 */
import type { Locator, Page } from '@playwright/test';
import { button, expect, fingerOn, openScreen, test } from './app.ts';

const HEIGHT = 812;
const KEYBOARD = 360;

/** The two ways in which browsers make room for the on-screen keyboard, and for none. */
const KEYBOARDS = {
  'ends the page above it': (app: Page, height: number) =>
    app.setViewportSize({ width: 375, height: HEIGHT - height }),
  'covers the page': (app: Page, height: number) =>
    app.evaluate((covered) => {
      // `configurable` lets a later call define the height again, as the first test does with 360
      // and then 404; without it the second call would throw.
      const seen = { configurable: true, get: () => innerHeight - covered };
      Object.defineProperty(visualViewport, 'height', seen);
      // Redefining the property raises no event, so listeners learn of the new height only through
      // this one.
      visualViewport?.dispatchEvent(new Event('resize'));
    }, height),
};

/**
 * A view without a box gets NaN for its edges. Comparisons with NaN are false, so a bound checked
 * on a missing view fails, where a default of 0 might pass.
 */
const edgesOf = async (view: Locator) => {
  const { y = NaN, height = NaN } = (await view.boundingBox()) ?? {};
  return { top: y, bottom: y + height };
};

for (const [way, setKeyboard] of Object.entries(KEYBOARDS)) {
  test(`a keyboard that ${way} leaves its field in view, until the seller scrolls`, async ({
    seller: app,
  }) => {
    await openScreen(app, 'companyProfile');
    const title = app.getByRole('heading', { name: 'Profil Perusahaan' });
    const save = app.getByRole('button', { name: 'Simpan' });
    const field = app.getByLabel('Nomor Telepon', { exact: true });
    await expect(app.getByText(/^Jl. Bulungan No. 76/)).toBeVisible();
    // Brings the field down to where the keyboard will be; the check before the keyboard comes
    // confirms that it ends below 452.
    await field.evaluate((input) => input.scrollIntoView({ block: 'end' }));
    await field.click();
    const before = await edgesOf(title);
    expect((await edgesOf(field)).bottom).toBeGreaterThan(HEIGHT - KEYBOARD);

    await setKeyboard(app, KEYBOARD);
    await expect.poll(async () => (await edgesOf(save)).bottom).toBeLessThan(HEIGHT - KEYBOARD);
    await expect
      .poll(async () => (await edgesOf(field)).bottom)
      .toBeLessThanOrEqual((await edgesOf(save)).top);
    expect((await edgesOf(field)).top).toBeGreaterThan(before.bottom);
    expect(await edgesOf(title)).toEqual(before);

    // The keyboard's row of suggestions comes and goes.
    await (await fingerOn(app)).pullDown({ x: 8, y: 150 });
    await app.waitForTimeout(1000);
    const away = await edgesOf(field);
    // The seller has scrolled the field behind the keyboard. When the keyboard then grows by 44,
    // nothing may bring the field back, and as there is no change to poll for, the test waits a
    // fixed time and compares.
    expect(away.top).toBeGreaterThan(HEIGHT - KEYBOARD);
    await setKeyboard(app, KEYBOARD + 44);
    await app.waitForTimeout(300);
    expect(await edgesOf(field)).toEqual(away);
  });

  test(`a keyboard that ${way} stays for the field of a low sheet`, async ({ seller: app }) => {
    await openScreen(app, 'updateAddress');
    const field = app.getByLabel('Alamat Lengkap');
    await field.click();
    const { top } = await edgesOf(field);
    // A keyboard of 512 leaves only 300 for the sheet.
    await setKeyboard(app, HEIGHT - 300);
    await expect.poll(async () => (await edgesOf(field)).top).toBeLessThan(top);
    await app.waitForTimeout(300);
    await expect(field).toBeFocused();
  });
}

test('the tabs leave for a keyboard, and for nothing else that makes the window lower', async ({
  seller: app,
}) => {
  const tab = app.getByRole('tab', { name: 'Pinjaman' });
  const search = app.getByPlaceholder('Cari berdasarkan VSO').filter({ visible: true });
  const resize = async (width: number, height: number) => {
    await app.setViewportSize({ width, height });
    await app.waitForTimeout(300);
  };
  await tab.click();
  await button(app, 'Cari').filter({ visible: true }).click();
  await expect(search).toBeFocused();
  // The address bar comes, and the phone is turned.
  await resize(375, HEIGHT - 56);
  await expect(tab).toBeVisible();
  await resize(HEIGHT, 375);
  await expect(tab).toBeVisible();
  // At the same width, 452 is low enough to count as a keyboard while the search has the focus;
  // 756 wasn't, and neither was the turned phone's 375.
  await resize(375, HEIGHT - KEYBOARD);
  await expect(tab).toBeHidden();
  await resize(HEIGHT, 180);
  await expect(search).toBeVisible();
  await resize(375, HEIGHT - KEYBOARD);

  // An empty search ends with its keyboard.
  await resize(375, HEIGHT);
  await expect(tab).toBeVisible();
  await expect(search).toBeHidden();
  // The app gets half of the screen.
  await resize(375, HEIGHT / 2);
  // The window is now 406 high, lower than with the keyboard, but the search has closed and no
  // longer has the focus, so the tabs stay.
  await expect(tab).toBeVisible();
});

test('the tabs are back once the seller has left the field of a window that got lower', async ({
  seller: app,
}) => {
  const tab = app.getByRole('tab', { name: 'Pinjaman' });
  const search = app.getByPlaceholder('Cari berdasarkan VSO').filter({ visible: true });
  await tab.click();
  await button(app, 'Cari').filter({ visible: true }).click();
  await search.fill('VSO');
  await app.setViewportSize({ width: 375, height: HEIGHT / 2 });
  await expect(tab).toBeHidden();
  // The window keeps its 406, so leaving the field is all that can bring the tabs back.
  await search.blur();
  await expect(tab).toBeVisible();
});
