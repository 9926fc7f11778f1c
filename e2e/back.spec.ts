/*
 * Checks where the browser's back and forward buttons lead in the built app: through sheets,
 * dialogs, screens and tabs, and at last out of it. The helpers open something, press back and
 * compare the screen on top with the expected one. Many tests end in `expectLeaving`, which proves
 * that no surplus entry is left in the history. Some run twice, the second time in a browser
 * without the `navigation` object, where the app has less to go by.
 */
import type { Page } from '@playwright/test';
import type { Running } from '../sandbox/serve.ts';
import { button, expect, expectScreen, expectTabs, openScreen, signIn } from './app.ts';
import { ordersOf, test } from './orderHosts.ts';

const NAME = 'Kopi Arabika 250gr';
const nameOf = (app: Page) => app.getByLabel('Nama Produk', { exact: true });

/** The form for a new product with a name typed in, and the sheet with units over it. */
async function openUnits(app: Page) {
  await openScreen(app, 'addProduct');
  const hint = button(app, 'Mengerti');
  // It waits for the answer.
  await expect(hint).toBeVisible();
  // Back doesn't dismiss this hint; only its own button does, which is why it is pressed next.
  await app.goBack();
  await expect(hint).toBeVisible();
  await hint.click();
  await expect(hint).toBeHidden();
  await nameOf(app).fill(NAME);
  await chooseUnit(app);
}

const units = (app: Page) => app.getByRole('dialog', { name: 'Satuan Stok Unit' });

async function chooseUnit(app: Page) {
  await app
    .getByRole('button', { name: /^Satuan / })
    .first()
    .click();
  await expect(units(app)).toBeVisible();
}

/** The form is as it was, and one more press leaves it. */
async function expectForm(app: Page) {
  await expect(units(app)).toBeHidden();
  await expect(nameOf(app)).toHaveValue(NAME);
  await expectScreen(app, 'addProduct');
}

const AGES = ['a new', 'an old'] as const;

/** An old browser counts a framed page's entries, and can't be sent to one of the app's by its name. */
async function makeOld(app: Page) {
  // An init script runs before the page's own scripts, but only from the next load on. Hence the
  // reload, after which the seller is still signed in.
  await app.addInitScript(() => Object.defineProperty(window, 'navigation', { value: undefined }));
  await app.reload();
  await expectTabs(app);
}

for (const age of AGES) {
  test(`the back button of ${age} browser closes a sheet and keeps the form`, async ({
    seller: app,
  }) => {
    // This has to come before the form is opened, since its reload would throw away what was
    // typed.
    if (age === 'an old') await makeOld(app);
    await openUnits(app);
    await app.goBack();
    await expectForm(app);

    await chooseUnit(app);
    // Both steps are asked for in one go, before the app can answer the first. Together they may
    // close the sheet but not the form under it, whose name must still be there.
    await app.evaluate(() => {
      history.back();
      history.back();
    });
    await expectForm(app);

    await app.goBack();
    await expectTabs(app);
    await app.goForward();
    await expectScreen(app, 'addProduct');
  });
}

test('of two dialogs over an order it closes the upper one first', async ({
  seller: app,
  shop,
}) => {
  await ordersOf(app, shop).open('receivedTempo', 'detail');
  await button(app, 'Unggah Faktur Pajak').click();
  await button(app, 'Tanggal Faktur Pajak, Pilih Tanggal').click();
  await expect(button(app, 'Pilih Tanggal')).toBeVisible();
  // The date picker lies over the invoice dialog. The first press takes only the picker, the
  // second the dialog, and the order's screen stays beneath.
  await app.goBack();
  await expect(button(app, 'Pilih Tanggal')).toBeHidden();
  await expect(app.getByText('Pilih Berkas Faktur')).toBeVisible();
  await app.goBack();
  await expect(app.getByText('Pilih Berkas Faktur')).toBeHidden();
  await expectScreen(app, 'detailTransaction');
});

test('it does so after a reload, and on the page that the tab began with', async ({
  seller: app,
}) => {
  // The reload brings the app back to its tabs, while the browser still holds the entries made
  // before it. The sheet must close properly on top of such a history.
  await openScreen(app, 'notification');
  await app.reload();
  await expectTabs(app);
  await openUnits(app);
  await app.goBack();
  await expectForm(app);
});

test('it leads back from a push message’s screen to the sheet, then closes that', async ({
  seller: app,
  shop,
}) => {
  await openUnits(app);
  shop.market.control.push({
    notification: { title: 'Pesanan baru', body: 'Segera proses pesanan.' },
    data: { type: 'new-order', invoice_number: 'INV-1' },
  });
  await app.getByText('Segera proses pesanan.').click();
  await expectScreen(app, 'detailTransaction');
  // The push message's screen lies over the open sheet, so the presses undo it in reverse: order,
  // sheet, then the form with its name intact.
  await app.goBack();
  await expect(units(app)).toBeVisible();
  await app.goBack();
  await expectForm(app);
});

/** A sale over the counter, paid in cash. */
async function sell(app: Page) {
  await button(app, 'Tambah').click();
  await expectScreen(app, 'pilihProduk');
  await button(app, 'Tambah').first().click();
  // The button's text counts the cart. Goods left over from an earlier sale would change it, so
  // repeated sales also show that each begins with an empty cart.
  await app.getByRole('button', { name: '1 Produk (1 item)' }).click();
  await button(app, 'Cash').click();
  await button(app, 'Sudah Bayar').click();
  await button(app, 'Saya Sudah Menerima Pembayaran').click();
  await expectScreen(app, 'vornaKasir');
}

const TABS = [
  ['Transaksi', 'TransactionStack'],
  ['Pinjaman', 'LoanStack'],
  ['Chat', 'InboxStack'],
  ['Akun', 'ProfileStack'],
] as const;

const tab = (app: Page, name: string) => app.getByRole('tab', { name });

/** The app's own, in builds for tests. */
declare const testControls: { open: (key: string, params?: object) => void };

/** As a notice's button does: it closes all over the tabs. */
async function returnToOrders(app: Page) {
  await app.evaluate(() => testControls.open('drawer', { screen: 'Transaksi' }));
  await expectScreen(app, 'TransactionStack');
}

/** Nothing is left in the app: one press more leads to what the tab showed before. */
async function expectLeaving(app: Page) {
  await expectScreen(app, 'HomeStack');
  // The tab showed about:blank before the app was loaded. If the app had left an entry too many,
  // this press would stay at its address and the check would fail.
  await app.goBack();
  await expect(app).toHaveURL('about:blank');
}

test('from any tab it leads to Beranda, and from there out of the app', async ({ seller: app }) => {
  for (const [name, screen] of TABS) {
    await tab(app, name).click();
    await expectScreen(app, screen);
    await app.goBack();
    await expectScreen(app, 'HomeStack');
  }
  // Going from Transaksi to Akun doesn't stack the tabs: a single press leads from Akun to
  // Beranda, not back to Transaksi.
  await tab(app, 'Transaksi').click();
  await tab(app, 'Akun').click();
  await expectScreen(app, 'ProfileStack');
  await app.goBack();
  await expectLeaving(app);
});

test('from an order it leads to the tab from which that was opened, also after a reload', async ({
  seller: app,
  shop,
}) => {
  const orders = ordersOf(app, shop);
  await orders.open('receivedTempo', 'detail');
  await app.goBack();
  await expectScreen(app, 'TransactionStack');
  await orders.openDetail('receivedTempo');
  await app.reload();
  await expectTabs(app);
  await orders.open('receivedTempo', 'detail');
  // Although an order was open before the reload as well, the count of presses is that of a fresh
  // start: order to Transaksi, Transaksi to Beranda, then out.
  await app.goBack();
  await expectScreen(app, 'TransactionStack');
  await app.goBack();
  await expectLeaving(app);
});

test('it leads through the screens that another has put in its own place', async ({
  seller: app,
}) => {
  await openScreen(app, 'set-holiday-date');
  await button(app, 'Simpan').click();
  // No press gets past the spinner that covers the page at first.
  await button(app, 'Ubah Tanggal Libur').click({ trial: true });
  // The test never opened "profile" itself: the app put it beneath while one screen took another's
  // place, and the press has to find it there.
  await app.goBack();
  await expectScreen(app, 'profile');
  await app.goBack();
  await expectLeaving(app);
});

test('a product begun right after the registration outlives a press over its sheet', async ({
  seller: app,
}) => {
  await openScreen(app, 'finishComplete');
  await button(app, 'Tambah Produk').click();
  await button(app, 'Mengerti').click();
  await nameOf(app).fill(NAME);
  await chooseUnit(app);
  await app.goBack();
  await expectForm(app);
  // One press leads from the form to Beranda. The screen that ended the registration doesn't come
  // up again.
  await app.goBack();
  await expectLeaving(app);
});

test('it closes a chat’s emoji panel before the room', async ({ seller: app }) => {
  await tab(app, 'Chat').click();
  await app.getByRole('button', { name: /Rina/ }).click();
  await expectScreen(app, 'inbox-chat');
  await button(app, 'Emoji').click();
  const smiley = button(app, '😀');
  await expect(smiley).toBeVisible();
  await app.goBack();
  await expect(smiley).toBeHidden();
  await expectScreen(app, 'inbox-chat');
  await app.goBack();
  await expectScreen(app, 'InboxStack');
});

/** A lender's page, which has led on to a second one. */
async function openLender(app: Page, shop: Running) {
  const { invoice_number } = shop.market.order('receivedTempo');
  const uri = `${shop.url}/web-seller/pengajuan/modal-nusantara/${invoice_number}`;
  const site = app.frameLocator('iframe');
  await tab(app, 'Akun').click();
  await expectScreen(app, 'ProfileStack');
  await openScreen(app, 'loan-webview', { uri });
  // This press moves the frame on to its second page, within the same screen of the app. Waiting
  // for the text below makes sure that the move has happened before anyone presses back.
  await site.getByRole('button', { name: 'Kirim Pengajuan' }).click();
  await expect(site.getByText('Pengajuan untuk invoice ini sudah kami terima.')).toBeVisible();
}

for (const age of AGES) {
  test(`of a lender’s pages one press closes all in ${age} browser`, async ({
    seller: app,
    shop,
  }) => {
    if (age === 'an old') await makeOld(app);
    await openLender(app, shop);
    await app.goBack();
    await expectScreen(app, 'ProfileStack');
    await app.goBack();
    await expectLeaving(app);
  });
}

test('no press is lost on a lender’s pages that the app’s own arrow has closed', async ({
  seller: app,
  shop,
}) => {
  await openLender(app, shop);
  await button(app, 'Kembali').last().click();
  await expectScreen(app, 'ProfileStack');
  const screens = ['notification', 'companyShareHolder', 'help'];
  for (const screen of screens) await openScreen(app, screen);
  // Three screens opened in a row are left one per press: help to companyShareHolder, to
  // notification, to ProfileStack. An entry left by the lender's frame would swallow a press and
  // shift this order.
  for (const screen of ['companyShareHolder', 'notification', 'ProfileStack']) {
    await app.goBack();
    await expectScreen(app, screen);
  }
  await app.goBack();
  await expectLeaving(app);
});

test('“forward” leads nobody who signs in to what was open in the session before', async ({
  seller: app,
  shop,
}) => {
  const canGoForward = () => app.evaluate(() => navigation.canGoForward);
  await tab(app, 'Akun').click();
  await expectScreen(app, 'ProfileStack');
  await openScreen(app, 'help');
  await app.goBack();
  await expectScreen(app, 'ProfileStack');
  // First there must be something to go forward to, or the later check for its absence would prove
  // nothing.
  expect(await canGoForward()).toBe(true);
  await button(app, 'Keluar').click();
  await button(app, 'Ya').click();
  await expect(app.getByText('Login Penjual')).toBeVisible();
  await signIn(app, shop);
  expect(await canGoForward()).toBe(false);
  await app.goBack();
  await expect(app).toHaveURL('about:blank');
});

test('a reload right after a closed sheet comes through on a slow line', async ({
  seller: app,
  shop,
}) => {
  await button(app, 'Ringkasan Persentase Rating').click();
  await button(app, 'Tutup').click();
  // Only the page itself is held back, for four seconds. That leaves time for a late step in the
  // history, caused by closing the sheet, to break off the reload if the app let it.
  await app.route(`${shop.url}/`, async (route) => {
    await app.waitForTimeout(4000);
    await route.continue();
  });
  await app.reload();
  await expectTabs(app);
});

/** Browsers keep 50 entries of a tab: what lies below these must still be there. */
const OFTEN = 60;

test(`after ${OFTEN} sales it leaves the cashier, and then the app`, async ({ seller: app }) => {
  test.setTimeout(300_000);
  await openScreen(app, 'vornaKasir');
  // Each sale passes through other screens and ends at the cashier again. If it left even one
  // entry, sixty would push the page before the app out of the browser's fifty.
  for (let sales = 0; sales < OFTEN; sales += 1) await sell(app);
  await app.goBack();
  await expectLeaving(app);
});

for (const age of AGES) {
  test(`after ${OFTEN} returns from an order to the list it leaves the app in ${age} browser`, async ({
    seller: app,
    shop,
  }) => {
    test.setTimeout(300_000);
    if (age === 'an old') await makeOld(app);
    const id = shop.market.order('receivedTempo').invoice_number;
    for (let orders = 0; orders < OFTEN; orders += 1) {
      await openScreen(app, 'detailTransaction', { transaction_id: id });
      await openScreen(app, 'statusTransaction', { id });
      await returnToOrders(app);
    }
    // The sixty rounds opened 120 screens in all. The last one is opened straight over the list,
    // so one press must reach Transaksi and the next Beranda.
    await openScreen(app, 'statusTransaction', { id });
    await app.goBack();
    await expectScreen(app, 'TransactionStack');
    await app.goBack();
    await expectLeaving(app);
  });
}

test('“forward” opens what a press on back has left, but no form that was saved', async ({
  seller: app,
}) => {
  const canGoForward = () => app.evaluate(() => navigation.canGoForward);
  const said = app.getByText('Pemegang saham telah diubah');
  // Closed by the app, they leave entries in the browser's history that serve what opens next.
  const screens = ['notification', 'help', 'review', 'profile', 'vornaKasir'];
  for (const screen of screens) await openScreen(app, screen);
  await returnToOrders(app);
  await openScreen(app, 'companyShareHolder');
  await button(app, 'Pilihan').first().click();
  await button(app, 'Ubah Pemegang Saham').click();
  await expectScreen(app, 'formCompanyShareHolder');
  await app.goBack();
  await expectScreen(app, 'companyShareHolder');
  await app.goForward();
  await expectScreen(app, 'formCompanyShareHolder');

  // Opening and leaving help puts an entry in front of the form, so that "forward" still has
  // somewhere to go after saving.
  await openScreen(app, 'help');
  await app.goBack();
  await app.getByLabel('Persentase Kepemilikan').fill('7');
  await button(app, 'Simpan').click();
  await expect(said).toBeVisible();
  await button(app, 'Tutup').click();
  await expect(said).toBeHidden();
  expect(await canGoForward()).toBe(true);
  // The browser does have an entry ahead, but going there must not bring back the saved form: the
  // list stays on top.
  await app.goForward();
  expect(await canGoForward()).toBe(false);
  await expectScreen(app, 'companyShareHolder');

  await app.goBack();
  await expectScreen(app, 'TransactionStack');
  // The list itself was left by a press on back, so "forward" may open it again, though without
  // the message about the saved change.
  await app.goForward();
  await expectScreen(app, 'companyShareHolder');
  await expect(button(app, 'Pilihan').first()).toBeVisible();
  await expect(said).toBeHidden();
  await app.goBack();
  await expectScreen(app, 'TransactionStack');
  await app.goBack();
  await expectLeaving(app);
});
