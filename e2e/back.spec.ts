import type { Page } from '@playwright/test';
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
  await app.addInitScript(() => Object.defineProperty(window, 'navigation', { value: undefined }));
  await app.reload();
  await expectTabs(app);
}

for (const age of AGES) {
  test(`the back button of ${age} browser closes a sheet and keeps the form`, async ({
    seller: app,
  }) => {
    if (age === 'an old') await makeOld(app);
    await openUnits(app);
    await app.goBack();
    await expectForm(app);

    await chooseUnit(app);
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
  await app.getByRole('button', { name: /^\d\d\/\d\d\/\d{4}$/ }).click();
  await expect(button(app, 'Pilih Tanggal')).toBeVisible();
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
  await app.goBack();
  await expect(units(app)).toBeVisible();
  await app.goBack();
  await expectForm(app);
});

test('one press leaves a page to which several screens have closed at once', async ({
  seller: app,
}) => {
  await openScreen(app, 'vornaKasir');
  await button(app, 'Tambah').click();
  await expectScreen(app, 'pilihProduk');
  await button(app, 'Tambah').first().click();
  await app.getByRole('button', { name: '1 Produk (1 item)' }).click();
  await button(app, 'Cash').click();
  await button(app, 'Sudah Bayar').click();
  await button(app, 'Saya Sudah Menerima Pembayaran').click();
  await expectScreen(app, 'vornaKasir');
  await app.goBack();
  await expectTabs(app);
});

const TABS = [
  ['Transaksi', 'TransactionStack'],
  ['Pinjaman', 'LoanStack'],
  ['Chat', 'InboxStack'],
  ['Akun', 'ProfileStack'],
] as const;

const tab = (app: Page, name: string) => app.getByRole('tab', { name });

/** Nothing is left in the app: one press more leads to what the tab showed before. */
async function expectLeaving(app: Page) {
  await expectScreen(app, 'HomeStack');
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

for (const age of AGES) {
  test(`of a lender’s pages one press closes all in ${age} browser`, async ({
    seller: app,
    shop,
  }) => {
    if (age === 'an old') await makeOld(app);
    const { invoice_number } = shop.market.order('receivedTempo');
    const uri = `${shop.url}/web-seller/pengajuan/modal-nusantara/${invoice_number}`;
    const site = app.frameLocator('iframe');
    await tab(app, 'Akun').click();
    await expectScreen(app, 'ProfileStack');
    await openScreen(app, 'loan-webview', { uri });
    await site.getByRole('button', { name: 'Kirim Pengajuan' }).click();
    await expect(site.getByText('Pengajuan untuk invoice ini sudah kami terima.')).toBeVisible();
    await app.goBack();
    await expectScreen(app, 'ProfileStack');
    await app.goBack();
    await expectLeaving(app);
  });
}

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
  expect(await canGoForward()).toBe(true);
  await button(app, 'Keluar').click();
  await button(app, 'Ya').click();
  await expect(app.getByText('Daftar Sebagai Penjual')).toBeVisible();
  await signIn(app, shop);
  expect(await canGoForward()).toBe(false);
  await app.goBack();
  await expect(app).toHaveURL('about:blank');
});
