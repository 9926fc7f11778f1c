/*
 * Tests of the list of counter sales and its downloadable report. The first walks from the account
 * tab through the list to the saved file and checks the request behind it; the second repeats the
 * scrolling in a browser that never reports idle time.
 */
import type { Page } from '@playwright/test';
import { button, expect, expectScreen, expectTabs, openScreen, savedBy, test } from './app.ts';

const REPORT = '/seller/order-offline/download/csv';

/** The oldest of the last seven days, on the list's second page. */
const scrollToOldest = (app: Page) =>
  expect(async () => {
    await app.mouse.move(200, 400);
    await app.mouse.wheel(0, 2000);
    // The short wait lets a failed look end quickly, so the next try scrolls on.
    await expect(app.getByText('KASIR-0003')).toBeInViewport({ timeout: 300 });
  }).toPass({ timeout: 15_000 });

test('a seller looks through the sales at the counter and takes a report of them home', async ({
  seller: app,
  shop: { market },
}) => {
  await app.getByRole('tab', { name: 'Akun' }).click();
  await app.getByText('Vorna Kasir', { exact: true }).click();
  await expectScreen(app, 'vornaKasir');
  await expect(app.getByText('KASIR-0017')).toBeVisible();
  await scrollToOldest(app);

  await button(app, 'Download laporan').click();
  await app.getByRole('button', { name: /^Rentang Waktu/ }).click();
  await button(app, 'Bulan sebelumnya').click();
  // Anchored at the start, so the 1st and the 20th match but the 11th and 21st don't.
  const days = app.getByRole('button', { name: /^(1|20) \p{L}+ \d{4}$/u });
  await days.first().click();
  await days.nth(1).click();
  await button(app, 'Pilih').click();
  const name = await savedBy(app, button(app, 'Download'));
  const result = app.getByRole('dialog', { name: 'Export Berhasil' });
  await expect(result).toBeVisible();
  expect(name).toMatch(/^\d+-laporan-kasir\.csv$/);
  // With no request the query is empty, and the match below fails instead of the destructuring.
  const [{ query } = { query: {} }] = market.control.requests(REPORT);
  expect(query).toMatchObject({ end_date: expect.stringMatching(/^\d{4}-\d\d-20 23:59:00 $/) });
  await result.getByRole('button', { name: 'Tutup' }).click();
  await expect(result).toBeHidden();
});

test('a list goes on also in a browser that is never idle', async ({ seller: app }) => {
  await app.addInitScript(() => {
    // Runs the callback only when its caller set a time limit; without one it never runs.
    window.requestIdleCallback = (run, { timeout } = {}) =>
      timeout ? Number(setTimeout(run, timeout)) : 0;
  });
  // Init scripts take effect only in a newly loaded document.
  await app.reload();
  await expectTabs(app);
  await openScreen(app, 'vornaKasir');
  await expect(app.getByText('KASIR-0017')).toBeVisible();
  await scrollToOldest(app);
});
