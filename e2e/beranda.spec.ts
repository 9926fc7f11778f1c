/*
 * Browser tests of the seller's home page: signing in and walking through its hints and corners, a
 * hint that opens further down, layout that must hold still, and answers that come late, refused
 * or empty. Each test first tells the market how to behave through `shop.market.control`, and then
 * signs in, reloads or navigates so that the page loads under that rule. The first test goes
 * through the login itself, while the others start from the `seller` fixture and need a reload to
 * start over.
 */
import { button, expect, expectScreen, fillLogin, openLogin, test } from './app.ts';

test('a seller signs in, sees how the store is doing and looks into its corners', async ({
  app,
  shop,
}) => {
  shop.market.control.setRemoteConfig({ is_whitelist_fund_disburs: 'all' });
  await openLogin(app);
  await fillLogin(app, 'budi@majujaya.example');
  await button(app, 'Login').click();

  await expect(app.getByText('Fitur Baru Saldo Pendapatan!')).toBeVisible({ timeout: 20_000 });
  await button(app, 'Selanjutnya').click();
  await expectScreen(app, 'income-balance-detail');
  await button(app, 'Selesai').click();
  // The hint has to be gone before the step back, or the checks below could run against a page it
  // still covers.
  await expect(button(app, 'Selesai')).toBeHidden();
  await app.goBack();

  const { notifications } = shop.market.account();
  // Counted from the market's own account, so the expected badge follows the data: with three
  // unread notifications the button must read exactly "3".
  const unread = notifications.filter(({ hasRead }) => !hasRead).length;
  await expect(app.getByRole('button', { name: 'Notifikasi' })).toHaveText(String(unread));
  // The first digit must be 1 to 9, so a balance of "Rp. 0" doesn't pass as a loaded one.
  await expect(app.getByRole('button', { name: /^Saldo Pendapatan, Rp\. [1-9]/ })).toBeVisible();
  await expect(app.getByText('PT Maju Jaya Sentosa')).toBeVisible();
  await expect(app.getByText('Rating Toko - Sangat baik')).toBeVisible();
  await expect(app.getByText('87', { exact: true })).toBeVisible();
  await expect(app.getByText('4.7', { exact: true })).toBeVisible();

  for (const [name, screen] of [
    ['Produk', 'gateProduct'],
    ['Pendaftaran NIB', 'register-nib'],
    ['E-Faktur', 'tax-invoice'],
  ] as const) {
    await button(app, name).click();
    await expectScreen(app, screen);
    await app.goBack();
    // The next button is on the home page, so each round waits until that is back before the loop
    // goes on.
    await expectScreen(app, 'HomeStack');
  }
});

test('a hint that opens while the page is scrolled away comes into view, and what it points at', async ({
  seller: app,
  shop,
}) => {
  shop.market.control.setRemoteConfig({ is_whitelist_fund_disburs: 'all' });
  await app.reload();
  await button(app, 'Selanjutnya').click();
  await expectScreen(app, 'income-balance-detail');
  await button(app, 'Selesai').click();
  await expect(button(app, 'Selesai')).toBeHidden();
  await app.goBack();

  const news = app.getByText('Terdapat Status Baru!');
  // The wheel acts on whatever lies under the pointer, so the pointer has to be over the page
  // first.
  await app.mouse.move(180, 400);
  await expect(async () => {
    await app.mouse.wheel(0, 2000);
    // `isVisible` looks once and doesn't wait, so every try is one scroll and one look, 50 ms
    // apart. The page is thus kept scrolled down until the hint opens.
    expect(await news.isVisible()).toBe(true);
  }).toPass({ intervals: [50], timeout: 20_000 });
  // A tenth of the target may be cut off, but the hint's own button must be wholly in view.
  await expect(button(app, 'Pencairan Dana')).toBeInViewport({ ratio: 0.9 });
  await expect(button(app, 'Selanjutnya')).toBeInViewport({ ratio: 1 });
  await button(app, 'Selanjutnya').click();
  await expectScreen(app, 'fund-disbursement');
});

test('nothing on the page moves while answers come', async ({ seller: app, shop }) => {
  shop.market.control.setRemoteConfig({ is_whitelist_fund_disburs: 'all' });
  const menu = app.getByRole('heading', { name: 'Manajemen Toko' });
  // Gives undefined while the heading has no box, which is why its visibility is awaited before
  // the first measurement.
  const top = async () => (await menu.boundingBox())?.y;
  const isLoaded = async () => {
    await expect(app.getByText('Info Penting')).toBeVisible();
    await expect(app.getByText('VSO-0016')).toBeVisible();
    await expect(app.getByRole('progressbar')).toHaveCount(0);
  };
  await isLoaded();
  // Half a second on every GET leaves a time in which the heading is drawn and the answers are
  // still out.
  shop.market.control.route({ method: 'GET', path: '/*', delayMs: 500 });

  await app.reload();
  await expect(menu).toBeVisible();
  // Proves that the place is measured before the answers, not after them.
  await expect(app.getByText('Info Penting')).toHaveCount(0);
  const place = await top();
  await isLoaded();
  expect(await top()).toBe(place);
  await app.getByRole('button', { name: 'Selanjutnya' }).click();
  await expectScreen(app, 'income-balance-detail');
  await button(app, 'Selesai').click();
  await expect(button(app, 'Selesai')).toBeHidden();

  // The handle refers to the array inside the page, so reading it later also gives the shifts
  // pushed since then. Observing begins on the other screen, before the way back.
  const moved = await app.evaluateHandle(() => {
    const shifts: unknown[] = [];
    const note = (list: PerformanceObserverEntryList) => shifts.push(...list.getEntries());
    new PerformanceObserver(note).observe({ type: 'layout-shift' as never });
    return shifts;
  });
  // Registered before going back, since an answer that came in between would be missed.
  const last = app.waitForResponse(/\/seller\/finance\/my\/statistic/);
  await app.goBack();
  await last;
  await isLoaded();
  expect(await moved.jsonValue()).toEqual([]);

  await app.getByRole('tab', { name: 'Akun' }).click();
  await expectScreen(app, 'ProfileStack');
  await app.getByRole('tab', { name: 'Beranda' }).click();
  await expect(menu).toBeVisible();
  // Measured on return and again once everything is loaded, against the place from the first load.
  expect(await top()).toBe(place);
  await isLoaded();
  expect(await top()).toBe(place);
});

test('no slow, refused or empty answer takes the page away', async ({ seller: app, shop }) => {
  const { control } = shop.market;
  const company = app.getByText('PT Maju Jaya Sentosa');
  const rating = app.getByText('87', { exact: true });
  const banner = app.getByRole('link', { name: 'Banner 1' });
  // Old rules are cleared first, so only the given one holds for the reload. Whatever the rule,
  // the menu must appear.
  const reopen = async (rule: { delayMs?: number; refuse?: string; withoutData?: boolean }) => {
    control.clearRoutes();
    control.route({ method: 'GET', path: '/*', ...rule });
    await app.reload();
    await expect(button(app, 'Produk')).toBeVisible();
  };
  await expect(rating).toBeVisible();

  await reopen({ delayMs: 3000 });
  await expect(company).toBeVisible();
  await expect(rating).toHaveCount(0);
  await expect(rating).toBeVisible();
  await expect(banner).toBeVisible();

  await reopen({ refuse: 'Sedang gangguan' });
  const again = app.getByRole('button', { name: 'Coba Lagi' }).first();
  await expect(again).toBeVisible();
  await expect(company).toBeVisible();
  // The refusal is lifted before the press, so the retry gets a real answer.
  control.clearRoutes();
  await again.click();
  await expect(app.getByText('VSO-0016')).toBeVisible();

  await reopen({ withoutData: true });
  await expect(company).toBeVisible();
  await expect(banner).toHaveCount(0);
  await button(app, 'Ulasan').click();
  await expectScreen(app, 'review');
  control.clearRoutes();
  await app.goBack();
  await expect(rating).toBeVisible();
});
