/*
 * Two runs through the loan screens, one for an invoice and one for a purchase order, each ending
 * with an application to the first of three lenders. What the app shows is checked against what it
 * sent, which the sandbox marketplace keeps in a request log. That log is shared state: asked()
 * reads and empties it, so where it is called decides which requests a later check can see.
 * Important presses are double clicks, and the exact request lists after them prove that a second
 * press sends nothing more.
 */
import type { Page } from '@playwright/test';
import type { Running } from '../sandbox/serve.ts';
import { button, expect, expectScreen, pullDown, signInWith, test } from './app.ts';

const F = '/seller/finance';

/** What the app has asked the marketplace for since the last look. */
function asked({ market }: Running) {
  const requests = market.control.requests().map(({ method, path }) => `${method} ${path}`);
  // Emptying the log makes the next call start from zero. A call whose result is dropped serves
  // only to forget what came before.
  market.control.clearRequests();
  return requests;
}

async function openOrders(app: Page) {
  await app.getByRole('tab', { name: 'Pinjaman' }).click();
  await expect(app.getByText('Selamat Datang di Pinjaman Vorna')).toBeVisible();
  await button(app, 'Detail').click();
  await expectScreen(app, 'loan-available');
}

test('an invoice becomes money: from the list of open orders to the lender’s page', async ({
  seller: app,
  shop,
}) => {
  await openOrders(app);
  await expect(button(app, 'Lihat Rincian').first()).toBeVisible();
  const documents = ['invoice', 'po'].map((kind) => `/seller/documents/check-${kind}-financing`);
  const opened = asked(shop);
  for (const path of [F, `${F}/my`, `${F}/counter`, '/global/finance', ...documents]) {
    expect(opened).toContain(`GET ${path}`);
  }

  const order = 'INV-0016';
  const underWay = app.getByText('Anda telah mengajukan ke MODAL NUSANTARA');
  // One order has been applied for before the test starts. The count must rise to 2 at the end,
  // which shows that the new application reached the list.
  await expect(underWay).toHaveCount(1);
  await button(app, 'Lihat Rincian').first().click();
  await expectScreen(app, 'loanApply');
  const lenders = button(app, 'Ajukan Pinjaman');
  await expect(lenders).toHaveCount(3);
  await expect(app.getByText('Syariah', { exact: true }).last()).toBeVisible();
  await expect(app.getByText(/^Bagi Hasil :/)).toHaveCount(1);
  // Opening the apply screen is judged by the last four requests. pop() takes off the newest,
  // which must be the list of lenders, and leaves three to be compared in sorted order.
  const loaded = asked(shop).slice(-4);
  expect(loaded.pop()).toBe('GET /global/finance');
  // These three go out together, and may arrive in any order.
  expect(loaded.toSorted()).toEqual([
    'GET /seller/documents',
    `GET ${F}/po-financing/${order}`,
    `GET /seller/transaction/orders/${order}`,
  ]);

  await lenders.first().dblclick();
  await expectScreen(app, 'loan-webview');
  // The log was emptied when the apply screen had loaded, so this sees the double click alone. The
  // default {} lets a missing request fail in the comparison below instead of while it is taken
  // apart, and a second request would land in "more".
  const [{ query } = {}, ...more] = shop.market.control.requests(`${F}/direct/${order}`);
  expect([query, more]).toEqual([{ bank_name: 'modal-nusantara' }, []]);
  const page = app.frameLocator('iframe');
  await page.getByRole('button', { name: 'Kirim Pengajuan' }).click();
  await expect(page.getByText(/sudah kami terima/)).toBeVisible();

  await button(app, 'Kembali').click();
  await expectScreen(app, 'loanApply');
  await button(app, 'Kembali').click();
  await expectScreen(app, 'loan-available');
  // The wheel acts on what lies under the mouse, so the mouse is put over the page first. The list
  // is then scrolled up before it is pulled down to load again.
  await app.mouse.move(180, 500);
  await app.mouse.wheel(0, -2000);
  await pullDown(app, 400);
  await expect(underWay).toHaveCount(2);
  await expect(button(app, 'Bandingkan Pinjaman').first()).toBeDisabled();
});

test('a purchase order becomes money: terms, tenor, consent, and one application', async ({
  app,
  shop,
}) => {
  const { market } = shop;
  // The account has to be changed before signing in, which is why this test takes the plain app
  // and signs in itself. Without accepted terms the consent step appears.
  market.account().poTerms = false;
  await signInWith(app, shop, 'PO_FINANCING');
  await openOrders(app);
  await app.getByRole('tab', { name: /^PO Financing/ }).click();
  await button(app, 'Ajukan Pinjaman').click();
  await expectScreen(app, 'loanApply');
  await expect(app.getByText('Ringkasan Purchase Order (PO) Financing')).toBeVisible();
  await expect(app.getByText('-', { exact: true })).toHaveCount(3);

  const lenders = button(app, 'Ajukan Pinjaman');
  await expect(lenders).toHaveCount(3);
  // Forgets the loading of the screen, so that the exact list below holds just the terms being
  // read and accepted.
  asked(shop);
  await lenders.first().dblclick();
  await app.getByRole('checkbox').click();
  await button(app, 'Ya, Saya Setuju').dblclick();
  await expect(app.getByText('Nilai Minimal Tenor Pinjaman: 31 hari')).toBeVisible();
  const terms = '/seller/approval-po-financing-tnc';
  // This list is not sorted: the terms must be fetched before they are accepted, and the double
  // press on the consent may send one POST.
  expect(asked(shop)).toEqual([`GET ${terms}`, `POST ${terms}`]);

  // 31 is the lowest tenor the message allows, so this tries the edge of the range. It travels as
  // the text '31', not as a number.
  await app.getByRole('textbox', { name: 'Tenor' }).fill('31');
  await button(app, 'Konfirmasi').dblclick();
  await button(app, 'Ya, Ajukan').dblclick();
  await expect(app.getByText('Berhasil!')).toBeVisible();
  const order = 'INV-0009';
  const sent = market.control.requests(`${F}/po-financing/apply-loan`).map(({ body }) => body);
  // Comparing the whole list, not just its first entry, makes a second application from either
  // double click fail the test.
  expect(sent).toEqual([{ inv_number: order, financier_code: 'modal-nusantara', tenor: '31' }]);

  asked(shop);
  await button(app, 'Ok').click();
  // Steps up to the parent of the heading, so that the status is counted within the history and
  // not elsewhere on the screen.
  const history = app.getByText('Riwayat Pinjaman').locator('..');
  await expect(history.getByText('Menunggu Persetujuan Pembeli')).toHaveCount(1);
  await expect(lenders.first()).toBeDisabled();
  // Both the loan and its order are loaded again after the message is closed. They are sorted
  // because their order of arrival doesn't matter.
  expect(asked(shop).toSorted()).toEqual([
    `GET ${F}/po-financing/${order}`,
    `GET /seller/transaction/orders/${order}`,
  ]);
});
