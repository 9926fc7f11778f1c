/*
 * Checks, with the browser's scroll bars left switched on, that the profile screen's scrolling
 * area loses no width to one.
 */
import { installedChromium } from '../scripts/chromium.ts';
import { expect, openScreen, test } from './app.ts';

// The runner hides them by itself; sellers' browsers on a computer don't.
test.use({
  launchOptions: {
    executablePath: installedChromium(),
    ignoreDefaultArgs: ['--hide-scrollbars'],
  },
});

test('no scroll bar takes room from a page', async ({ seller: app }) => {
  await openScreen(app, 'profile');
  const row = app.getByText('Vorna Kasir', { exact: true }).last();
  await expect(row).toBeVisible();
  const taken = await row.evaluate((inside) => {
    // Climbs from the row to the nearest ancestor whose content is over 100 pixels taller than its
    // box. offsetWidth minus clientWidth is what a bar or border takes: 360 - 345 would give 15.
    // Without such an ancestor the result is null, which fails too.
    let view = inside.parentElement;
    while (view && view.scrollHeight <= view.clientHeight + 100) view = view.parentElement;
    return view && view.offsetWidth - view.clientWidth;
  });
  expect(taken).toBe(0);
});
