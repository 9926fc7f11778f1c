/*
 * Takes a seller through canceling and correcting tax invoices in the app, against a sandbox
 * marketplace, and compares what that marketplace was asked to change with what the screens say.
 * `start` has to come before anything that needs e-Faktur, because it flags the account and only
 * then signs in. `openOrder` has an invoice issued, opens its order and returns the number from
 * which the correction test builds its expected paths. The last test leaves `start` out and
 * expects no way to correct the same kind of order.
 */
import type { Page } from '@playwright/test';
import type { Running } from '../sandbox/serve.ts';
import { button, expect, expectScreen, openScreen, signIn, signInWith } from './app.ts';
import { ordersOf, test } from './orderHosts.ts';

const E = '/seller/efaktur';

/** A seller who knows the walkthroughs, with e-Faktur switched on. */
async function start(app: Page, shop: Running) {
  // The flag has to be on the account before the sign-in below. For an account without a seller or
  // a list of flags this does nothing, and the tests fail only later, at a screen.
  shop.market.account().user.seller?.flagging?.push('nsfp_efaktur');
  await signInWith(app, shop, 'EFAKTUR', 'EFAKTUR_CANCEL', 'EFAKTUR_REVISION');
}

/** What the marketplace was asked to change. */
const changes = ({ market }: Running) =>
  market.control
    .requests()
    .filter(({ method, path }) => method !== 'GET' && path.startsWith(E))
    .map(({ method, path, body }) => [method, path, body]);

test('a tax invoice is canceled once its buyer has agreed', async ({ app, shop }) => {
  await start(app, shop);
  await button(app, 'E-Faktur').click();
  await expectScreen(app, 'tax-invoice');
  const { invoice_number } = shop.market.order('billed');
  // Every div around the card matches as well. Ancestors come first in document order, so `last`
  // takes the innermost div that holds both the number and the button. The locator is looked up
  // anew at each use, so it follows the card from tab to tab.
  const cardWith = (action: string) =>
    app
      .locator('div')
      .filter({ hasText: `#${invoice_number}` })
      .filter({ has: button(app, action) })
      .last();

  await app.getByRole('tab', { name: /^eFaktur Terbit/ }).click();
  // The page has come to rest.
  await expect(button(cardWith('Menu'), 'Menu')).toBeInViewport({ ratio: 1 });
  await button(cardWith('Menu'), 'Menu').click();
  await app.getByText('Batalkan eFaktur').click();
  await button(app, 'Ya, Batalkan').click();
  await app.getByRole('checkbox', { name: 'Faktur Kadaluarsa' }).click();
  await app.getByRole('checkbox', { name: 'Kesalahan Alamat' }).click();
  // Two presses may send only one request: the list at the end has a single PUT with reasons.
  await button(app, 'Simpan').dblclick();
  await expect(app.getByText('Pembatalan dalam proses.')).toBeVisible();
  // The order's page, with the chat.
  await button(app, 'Hubungi Pembeli').click();
  await expectScreen(app, 'detailTransaction');
  await app.goBack();

  await app.getByRole('tab', { name: /^Pending Batal/ }).click();
  const waiting = cardWith('Konfirmasi Pembatalan');
  await expect(button(waiting, 'Lihat voucher pembatalan')).toBeInViewport({ ratio: 1 });
  await button(waiting, 'Lihat voucher pembatalan').click();
  await expect(app.getByText(/^VCR\d+$/)).toBeVisible();
  await button(app, 'Tutup').click();
  await button(waiting, 'Konfirmasi Pembatalan').dblclick();
  await expect(app.getByText('E-Faktur Berhasil Dibatalkan')).toBeVisible();
  await app.getByRole('tab', { name: /^Dibatalkan/ }).click();
  await expect(cardWith('Alasan Dibatalkan')).toBeVisible();
  const path = `${E}/cancel/${invoice_number}`;
  // Both steps go to the same path, the confirmation with an empty list. The reasons are expected
  // in the reverse of the order in which they were ticked, and `toEqual` minds the order.
  expect(changes(shop)).toEqual([
    ['PUT', path, { reason: ['Kesalahan Alamat', 'Faktur Kadaluarsa'] }],
    ['PUT', path, { reason: [] }],
  ]);
});

/** The detail of an order whose tax invoice the marketplace has just issued. */
async function openOrder(app: Page, shop: Running) {
  const { invoice_number } = shop.market.act.taxInvoiceIsIssued('receivedTempo');
  await ordersOf(app, shop).open('receivedTempo', 'detail');
  await expect(button(app, 'Lihat Faktur Pajak PPN')).toBeVisible();
  return invoice_number;
}

test('a tax invoice is corrected from its order', async ({ app, shop }) => {
  await start(app, shop);
  const invoice_number = await openOrder(app, shop);
  await button(app, 'Revisi Faktur Pajak PPN').click();
  await expect(app.getByText('Revisi Faktur Pajak', { exact: true })).toBeVisible();
  expect(shop.market.control.requests(`${E}/nsfp/${invoice_number}`)).toHaveLength(1);
  await expect(button(app, 'Simpan')).toBeDisabled();
  await app.getByPlaceholder('Masukkan nama penandatangan').fill('Rina Wijaya');
  await button(app, 'Simpan').click();
  for (const signer of ['Budi Santoso', 'Rina Wijaya']) {
    await expect(app.getByText(signer, { exact: true })).toBeVisible();
  }
  // The first "Simpan" only leads to the view with both names. This one sends, and `others` stays
  // empty only if its two presses make one POST.
  await button(app, 'Simpan').dblclick();
  await expect(app.getByText('E-faktur behasil direvisi.')).toBeVisible();
  const [revision, ...others] = changes(shop);
  expect(others).toEqual([]);
  expect(revision).toEqual([
    'POST',
    `${E}/revision/${invoice_number}`,
    expect.objectContaining({ signer: 'Rina Wijaya', tarif_ppn: 11, reference: invoice_number }),
  ]);
  // `objectContaining` lets further fields pass, so the count catches one that is added or lost.
  // Without a body it would be 0.
  expect(Object.keys(Object(revision?.[2]))).toHaveLength(8);
});

test('with e-Faktur off its screen says so, and no order offers a correction', async ({
  app,
  shop,
}) => {
  await signIn(app, shop);
  await openOrder(app, shop);
  // `openOrder` has already waited for the button that shows the invoice. Without that wait,
  // `toBeHidden` would also pass on a page that is still empty.
  await expect(button(app, 'Revisi Faktur Pajak PPN')).toBeHidden();
  await openScreen(app, 'tax-invoice');
  await expect(app.getByText('Layanan Sedang Dalam Pemeliharaan')).toBeVisible();
});
