import config from '../playwright.config.ts';
import { button, expect, pageOpenedBy, test } from './app.ts';

// The runner lets every page open; browsers block what comes too long after a press.
test.use({
  launchOptions: {
    ...config.use?.launchOptions,
    ignoreDefaultArgs: ['--disable-popup-blocking'],
  },
});

test('a page that comes too late for the browser opens from the message about it', async ({
  seller: app,
  shop,
}) => {
  const path = '/seller/fulfillment/esign/register-user-privy';
  shop.market.control.route({ method: 'POST', path, delayMs: 6000 });
  await app.getByText('E-Sign & E-Meterai').click();
  await button(app, 'Aktifkan Sekarang').click();
  await app.getByLabel('Alamat Email').fill('uji@toko.example');
  await app.getByLabel('Nomor HP').fill('81234567890');
  await button(app, 'Aktifkan Privy').click();
  // Whatever the runner asks the page counts as a press, so it asks nothing until then.
  await app.waitForTimeout(7000);
  await expect(app.getByText('Browser memblokir halaman baru.')).toBeVisible();
  expect(app.context().pages()).toHaveLength(1);

  const page = await pageOpenedBy(app, () =>
    app.getByRole('link', { name: 'Buka Halaman' }).click(),
  );
  await expect(page.getByText('Pendaftaran tanda tangan elektronik')).toBeVisible();
  expect(await page.evaluate(() => window.opener)).toBeNull();
  await expect(app.getByText('Browser memblokir halaman baru.')).toBeHidden();
});

test('a double press opens one page', async ({ seller: app }) => {
  const page = await pageOpenedBy(app, () => app.getByLabel('Lihat toko').dblclick());
  await page.waitForLoadState();
  await app.waitForTimeout(500);
  expect(app.context().pages()).toHaveLength(2);
});
