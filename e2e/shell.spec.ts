/*
 * Exercises what surrounds the single screens: sign-in and its end, links, push messages, tabs,
 * the back key, lost connections and forced updates. The tests change the sandbox market's state
 * or answers behind the page's back, then check how the open page reacts. Tests that start from
 * seller are already signed in, while those that start from app begin on the public screens.
 * Several open a second page or browser context to see what passes between them and what must not.
 */
import type { Locator, Page } from '@playwright/test';
import {
  button,
  expect,
  expectScreen,
  expectTabs,
  fillLogin,
  fingerOn,
  middleOf,
  test,
} from './app.ts';

const tab = (app: Page, name: string) => app.getByRole('tab', { name });

/**
 * Needs the login form to be open and doesn't wait for the outcome; callers check for the screen
 * they expect.
 */
async function signIn(app: Page) {
  await fillLogin(app, 'budi@majujaya.example');
  await button(app, 'Login').click();
}

test('a stored sign-in opens the tabs, and no public screen shows on the way', async ({
  seller,
}) => {
  // The script runs at the next load, ahead of the page's own code, so it has to be added before
  // the reload. It notes the text of headings, buttons and tabs at every change of the document,
  // which catches a screen that shows for a moment and is gone before an ordinary check could
  // look.
  await seller.addInitScript(() => {
    const seen = new Set<string>();
    Object.assign(globalThis, { seen });
    new MutationObserver(() => {
      for (const element of document.querySelectorAll(
        '[role=heading], [role=button], [role=tab]',
      )) {
        seen.add(element.textContent ?? '');
      }
    }).observe(document, { childList: true, subtree: true });
  });
  await seller.reload();
  await expect(tab(seller, 'Beranda')).toBeVisible();
  const seen = await seller.evaluate(() => [...Reflect.get(globalThis, 'seen')] as string[]);
  // Proves that the observer was at work; an empty set would pass the next check for the wrong
  // reason. There, the word boundary lets a longer word such as 'Daftarkan' through.
  expect(seen.join()).toContain('Beranda');
  expect(seen.filter((text) => /login|daftar\b/i.test(text))).toEqual([]);
});

test('a session that the marketplace ends leaves nothing over the public screens', async ({
  seller,
  shop,
}) => {
  shop.market.account().terms = { tnc: false, privacy: false };
  // As a page of the seller's web site has left it in an earlier run.
  await seller.evaluate(() => (document.cookie = 'access_token=x; path=/; secure'));
  await seller.reload();
  await expect(seller.getByText('Syarat & Ketentuan Baru')).toBeVisible();
  // The session ends on the market's side while the terms sheet is open, so agreeing meets a
  // session that is no longer known. The sheet has to go along with the sign-in.
  shop.market.state.sessions = {};
  await seller.getByRole('checkbox').click();
  await button(seller, 'Setuju').click();
  await expect(seller.getByText('Login Penjual')).toBeVisible();
  // The cookie set above must be gone as well, not just the app's own record of the session.
  expect(await seller.evaluate(() => document.cookie)).toBe('');
  await signIn(seller);
  await expect(tab(seller, 'Beranda')).toBeVisible();
});

test('a session that ends or begins in one tab does so in the others', async ({
  seller,
  shop,
  context,
}) => {
  // Pages of one context share their storage, so the second tab is signed in without a login.
  const other = await context.newPage();
  await other.goto(shop.url);
  await expectTabs(other);
  // Just one request is answered with 401, so at most one tab hears it from the market. The other
  // has to learn it from its neighbour, and the sign-in below has to travel the same way.
  shop.market.control.route({ method: 'GET', path: '*', status: 401, times: 1 });
  await seller.reload();
  await expect(seller.getByText('Login Penjual')).toBeVisible({ timeout: 20_000 });
  await expect(other.getByText('Login Penjual')).toBeVisible({ timeout: 20_000 });
  await signIn(other);
  await expectTabs(seller);
});

test('a link to the loan offers is followed after the sign-in', async ({ app, shop }) => {
  await expect(app.getByText('Daftar Sebagai Penjual')).toBeVisible();
  await app.goto(`${shop.url}/landing-page/landing-finance`);
  await expect(app.getByText('Login Penjual')).toBeVisible();
  await signIn(app);
  await expectScreen(app, 'loan-available');
  // Back from the loan offers leads to the home tab and not to the sign-in form that came before
  // them.
  await app.goBack();
  await expect(tab(app, 'Beranda')).toBeVisible();
});

test('a link in the address bar opens its order and leaves the address', async ({
  seller,
  shop,
}) => {
  await seller.goto(`${shop.url}/order/INV-1`);
  await expectScreen(seller, 'detailTransaction');
  // The order's path is used to open the screen and then dropped from the address.
  expect(seller.url()).toBe(`${shop.url}/`);
});

test('a push shows over an open sheet, and its tap opens the order in its place', async ({
  seller,
  shop,
}) => {
  await button(seller, 'Ringkasan Persentase Rating').click();
  await seller.request.post(`${shop.url}/control/push`, {
    data: {
      message: {
        notification: { title: 'Pesanan baru', body: 'Segera proses pesanan.' },
        data: { type: 'new-order', invoice_number: 'INV-1' },
      },
    },
  });
  await seller.getByText('Segera proses pesanan.').click();
  await expectScreen(seller, 'detailTransaction');
  await expect(button(seller, 'Tutup')).toBeHidden();

  // What a screen is given stays in the page's memory.
  expect(seller.url()).toBe(`${shop.url}/`);
  // Storage objects are spread into plain ones so that their entries can be handed back. The
  // invoice number may turn up neither there nor in the history state.
  const kept = await seller.evaluate(() => [history.state, { ...localStorage, ...sessionStorage }]);
  expect(JSON.stringify(kept)).not.toContain('INV-1');

  // The wait is set up before the reload, as an answer that arrived earlier would be missed. The
  // empty list shows that a message already received isn't delivered again.
  const asked = seller.waitForResponse(/push-messages/);
  await seller.reload();
  expect(await (await asked).json()).toMatchObject({ messages: [] });
});

test('a message about another order takes the place of the open one, with what was open over it', async ({
  seller,
  shop,
}) => {
  const lead = async (plan: 'newByQris' | 'newTempo') => {
    const { invoice_number, sales_order_number } = shop.market.order(plan);
    // The order number in the text keeps the two messages apart, so the tap can't land on the
    // earlier one.
    const body = `Ada pesanan ${sales_order_number}`;
    const data = { type: 'new-order', invoice_number };
    shop.market.control.push({ notification: { title: 'Pesanan', body }, data });
    await seller.getByText(body).click();
    await expect(seller.getByText(`#${sales_order_number}`)).toBeVisible();
  };
  await lead('newByQris');
  await button(seller, 'Terima Pesanan').click();
  await expect(seller.getByText('Terima Pesanan?')).toBeVisible();
  await lead('newTempo');
  await expect(seller.getByText('Terima Pesanan?')).toBeHidden();
  // A single step back reaches the tabs, which shows that the second order replaced the first
  // instead of lying on top of it.
  await seller.goBack();
  await expectTabs(seller);
});

test('a push message reaches the browsers of its seller alone, and what is for all every one', async ({
  seller,
  shop,
  browser,
}) => {
  const { control, act, account } = shop.market;
  // A new context shares no storage with the seller's, so this page is a visitor who isn't signed
  // in.
  const others = await browser.newContext();
  const guest = await others.newPage();
  const answers: Promise<string>[] = [];
  // Listening starts before the page is opened, so that its first answer is caught. The bodies are
  // read in the background and awaited together at the end.
  guest.on('response', (answer) => {
    if (answer.url().includes('push-messages')) answers.push(answer.text());
  });
  await guest.goto(shop.url);
  await expect(guest.getByText('Daftar Sebagai Penjual')).toBeVisible();
  // Waits until the seller's browser is registered with the account; a message sent sooner would
  // have no device to go to. The single entry also shows that the guest isn't counted.
  await expect.poll(() => account().devices).toHaveLength(1);

  act.adminApprovesDocument('npwp_file');
  await expect(seller.getByText('Admin telah memeriksa data yang Anda kirim.')).toBeVisible();
  control.push({ notification: { title: 'Untuk semua' } });
  await expect(guest.getByText('Untuk semua')).toBeVisible();
  await expect(seller.getByText('Untuk semua')).toBeVisible();
  // Looks through what the guest's browser was sent, not just what it showed. The message for all
  // has already arrived by then, so answers from the time of the approval are included.
  expect((await Promise.all(answers)).join()).not.toContain('Disetujui');
  await others.close();
});

test('a tab opens however it is pressed, and has no address of its own', async ({ seller }) => {
  const { tap } = await fingerOn(seller);
  // A mouse press and a touch, both held for 700 ms, and the two keys that work a button. Holding
  // must not turn into something other than opening the tab.
  const ways: ((target: Locator) => Promise<void>)[] = [
    (target) => target.click({ delay: 700 }),
    async (target) => tap(await middleOf(target), 700),
    (target) => target.press('Enter'),
    (target) => target.press(' '),
  ];
  for (const press of ways) {
    await press(tab(seller, 'Akun'));
    await expectScreen(seller, 'ProfileStack');
    await expect(tab(seller, 'Akun')).toHaveAttribute('aria-selected', 'true');
    await press(tab(seller, 'Beranda'));
    await expectScreen(seller, 'HomeStack');
  }
  await expect(seller.locator('[role=tab][href]')).toHaveCount(0);
});

test('the app is blocked while there is no connection', async ({ seller, context }) => {
  await context.setOffline(true);
  const notice = seller.getByText(/^Saat ini Koneksi Anda terputus/);
  await expect(notice).toBeVisible();
  // The click has to fail: while offline, something covers the tabs or keeps them from being
  // pressed. The short timeout saves waiting out the default one.
  await expect(tab(seller, 'Akun').click({ timeout: 1000 })).rejects.toThrow();
  await context.setOffline(false);
  await expect(notice).toBeHidden();
  await expect(seller.getByText('Anda sudah kembali terhubung.')).toBeVisible();
  // The good news goes away by itself, without a press.
  await expect(seller.getByText('Anda sudah kembali terhubung.')).toBeHidden();
  await tab(seller, 'Akun').click();
  await expectScreen(seller, 'ProfileStack');
});

test('the browser’s back key walks back through the screens', async ({ seller }) => {
  await button(seller, 'Notifikasi').click();
  // A press elsewhere takes the place of one whose screen is still coming.
  await expectScreen(seller, 'notification');
  await button(seller, 'NetLog').click();
  await expect(seller.getByText(/^GET 200/).first()).toBeVisible();
  // One step back for the log and one for the notifications.
  await seller.goBack();
  await seller.goBack();
  await expect(tab(seller, 'Beranda')).toBeVisible();
});

test('a page that is too old is loaded anew by its only button', async ({ app, shop }) => {
  const latest = { is_force_update: 'true', latest_version: '99.0.0', notes: 'Lebih cepat' };
  shop.market.control.setRemoteConfig(latest);
  await app.reload();
  await expect(app.getByText('Lebih cepat')).toBeVisible();
  // The demand is lifted before the button is pressed, so the freshly loaded page can get past it.
  // Waiting for the load starts together with the click, so a quick reload isn't missed.
  shop.market.control.setRemoteConfig({ is_force_update: 'false' });
  await Promise.all([app.waitForEvent('load'), button(app, 'Perbarui Sekarang').click()]);
  await expect(button(app, 'Login')).toBeVisible();
  await expect(app.getByText('Lebih cepat')).toBeHidden();
});
