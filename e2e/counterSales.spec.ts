/*
 * Plays counter sales from picking a product to payment, in cash and by QRIS. sellCoffee brings
 * the two full sales to the confirmation screen, where their ways part; the touch test opens the
 * product screen directly. What the screen shows is compared with the requests the market
 * received, so that a double or hasty press is caught even when the screen looks right. The market
 * also supplies values a test can't know beforehand, such as invoice number and fee.
 */
import type { Locator, Page } from '@playwright/test';
import { button, expect, expectScreen, fingerOn, middleOf, openScreen, test } from './app.ts';

const SALES = '/seller/order-offline';
const COFFEE = { product_id: 'product-kopi-bubuk', quantity: 1 };

/**
 * Outer elements match as well, since they contain the same texts. In document order the innermost
 * match comes last, and that is the card itself.
 */
const cardOf = (app: Page, product: string) =>
  app
    .locator('div', { has: app.getByText(product, { exact: true }) })
    .filter({ has: app.getByText(/^Sto/) })
    .last();

/** From the seller's account to the confirmation of a sale of one bag of coffee. */
async function sellCoffee(app: Page) {
  await app.getByRole('tab', { name: 'Akun' }).click();
  await app.getByText('Vorna Kasir', { exact: true }).click();
  await expect(app.getByText('Total Transaksi').first()).toBeVisible();
  await button(app, 'Tambah').click();
  await expectScreen(app, 'pilihProduk');
  const card = cardOf(app, 'Kopi Bubuk');
  await expect(card.getByText('Rp. 15.000')).toBeVisible();
  await expect(card.getByText('Stock : 5')).toBeVisible();
  await button(card, 'Tambah').click();
  // The stock shown falls from 5 to 4 as soon as a piece is picked, before a sale is stored.
  await expect(card.getByText('Stock : 4')).toBeVisible();
  const bar = app.getByRole('button', { name: '1 Produk (1 item)' });
  await expect(bar).toContainText('Rp15.000');
  await bar.click();
  await expect(app.getByText('Konfirmasi Pesanan')).toBeVisible();
  await expect(app.getByText('1x', { exact: true })).toBeVisible();
  await expect(app.getByText('Rp.15.000', { exact: true })).toBeVisible();
}

test('a sale is paid in cash, with its change', async ({ seller: app, shop: { market } }) => {
  // Compares the start of the path, so that finish-order below the sales path is found along with
  // the sale itself.
  const sent = (method: string) =>
    market.control.requests().filter((one) => one.method === method && one.path.startsWith(SALES));
  await sellCoffee(app);
  await button(app, 'Cash').click();
  await expect(app.getByText('Pembayaran Cash')).toBeVisible();
  await button(app, 'Rp20.000').click();
  // The change: 20.000 given for 15.000 leaves 5.000.
  await expect(app.getByText('Rp5.000', { exact: true }).first()).toBeVisible();
  await button(app, 'Sudah Bayar').dblclick();
  await expect(app.getByText('Silahkan konfirmasi pembayaran secara cash')).toBeVisible();
  // Fields without a value are sent as empty strings, not left out, and the exact comparison below
  // insists on that.
  const none = { payment_gateway_registery: '', buyer_user_id: '', buyer_phone: '' };
  const body = { product_items: [COFFEE], payment_method: 'CASH', ...none, voucher_code: '' };
  // A list of exactly one body also shows that the second press of the double click stored
  // nothing.
  expect(sent('POST').map((request) => request.body)).toEqual([body]);
  await expect(app.getByText('Rp20.000', { exact: true }).last()).toBeVisible();
  await expect(app.getByText('Rp5.000', { exact: true }).last()).toBeVisible();

  await button(app, 'Saya Sudah Menerima Pembayaran').click();
  await expectScreen(app, 'vornaKasir');
  const [sale] = market.account().sales;
  expect(sent('PUT').map(({ path }) => path)).toEqual([
    `${SALES}/finish-order/${sale?.invoice_number}`,
  ]);
  const row = app
    .locator('div', { has: app.getByText(sale?.order_number ?? '', { exact: true }) })
    .filter({ has: button(app, 'Lihat Detail') })
    .last();
  await expect(row.getByText('Selesai')).toBeVisible();
  await expect(row.getByText('Cash')).toBeVisible();
});

// Runs once with quick taps and once with touches held for more than half a second, as a held
// touch may be handled differently.
for (const heldMs of [0, 550]) {
  test(`touches of ${heldMs} ms that don't wait count pieces, but store and finish no sale unseen`, async ({
    seller: app,
    shop: { market },
  }) => {
    // Takes in whatever isn't a GET, so an unexpected finishing request would show up as well as a
    // second sale.
    const sent = () => market.control.requests().filter(({ method }) => method !== 'GET');
    const finger = await fingerOn(app);
    /** The finger stays where it is, whatever comes up under it. */
    const hurry = async (view: Locator, aside = 0) => {
      // Measured once, before the first touch. The later touches hit the same point even after the
      // button has gone and another has taken its place.
      const { x, y } = await middleOf(view);
      for (let touch = 0; touch < 6; touch += 1) {
        await finger.tap({ x: x + aside, y }, heldMs);
        await app.waitForTimeout(120);
      }
    };
    await openScreen(app, 'pilihProduk');
    const card = cardOf(app, 'Kopi Bubuk');
    const add = button(card, 'Tambah');
    // Where "+" comes up.
    await hurry(add, 44);
    await expect(card.getByText('Stock : 0')).toBeVisible();
    await hurry(button(card, 'Kurangi satu'));
    await expect(add).toBeVisible();

    await add.click();
    await app.getByText('1 Produk (1 item)').click();
    const before = sent().length;
    await hurry(button(app, 'Cash'));
    await expect(app.getByText('Pembayaran Cash')).toBeVisible();
    // A request set off by one of the last touches may arrive late, so the count is taken after a
    // pause.
    await app.waitForTimeout(500);
    expect(sent()).toHaveLength(before);
    await hurry(button(app, 'Sudah Bayar'));
    await expect(button(app, 'Saya Sudah Menerima Pembayaran')).toBeVisible();
    await app.waitForTimeout(500);
    // Everything sent since the confirmation screen must be this one POST. A PUT here would mean
    // that the touches had run on into the button that finishes the sale.
    expect(sent().slice(before)).toMatchObject([{ method: 'POST', path: SALES }]);
  });
}

test('a sale with a voucher is paid by QRIS', async ({ seller: app, shop: { market } }) => {
  const asked = (path: string) => market.control.requests(path);
  await sellCoffee(app);
  const phone = app.getByLabel('No. HP Pembeli');
  // Typed key by key, so that the field sees each stage. Nine digits must not start a search for
  // the buyer; the tenth, typed below, brings up the name.
  await phone.pressSequentially('628135550');
  await expect(phone).toHaveValue('628135550');
  expect(asked(`${SALES}/buyer/find-buyer-data`)).toHaveLength(0);
  await phone.pressSequentially('1');
  await app.getByText('Rina Wulandari').click();
  await app.getByText('Punya Kode Voucher?').click();
  await app.getByRole('radio', { name: /KASIR2RB/ }).click();
  await button(app, 'Pakai Promo').click();
  await expect(app.getByText('Voucher Diskon Rp2.000')).toBeVisible();
  // The old price stays readable but struck through, next to the new one: 15.000 less 2.000 is
  // 13.000.
  await expect(app.getByText('Rp.15.000', { exact: true })).toHaveCSS(
    'text-decoration-line',
    'line-through',
  );
  await expect(app.getByText('Rp.13.000', { exact: true })).toBeVisible();
  const products = [COFFEE];
  // The voucher check names the goods "products", while the stored sale calls the same list
  // "product_items".
  const body = { buyer_user_id: 'buyer-rina', products, voucher_code: 'KASIR2RB' };
  expect(asked(`${SALES}/buyer/check-promo`)).toMatchObject([{ body }]);

  await button(app, 'QRIS').dblclick();
  await expectScreen(app, 'payment-qr');
  const stored = asked(SALES).filter(({ method }) => method === 'POST');
  expect(stored.map((request) => request.body)).toEqual([
    {
      product_items: products,
      payment_method: 'QREN',
      payment_gateway_registery: 'vorna-pay',
      buyer_user_id: 'buyer-rina',
      buyer_phone: '6281355501234',
      voucher_code: 'KASIR2RB',
    },
  ]);

  const [sale] = market.account().sales;
  // The fee comes from the stored sale. A fee of 100, for example, would give 13100, shown as
  // Rp13.100 with the Indonesian thousands separator.
  const withFee = 13_000 + (sale?.payment_fee ?? 0);
  await expect(app.getByText(`Rp${withFee.toLocaleString('id')}`, { exact: true })).toBeVisible();
  const time = app.getByText(/^\d\d ?: ?\d\d$/);
  const before = (await time.textContent()) ?? '';
  // Retries until the text differs from the first reading, which shows that the clock is running.
  await expect(time).not.toHaveText(before);
  // An answer can come while the press is still going on, which then waits for the dialog's end.
  const notPaid = app.waitForEvent('dialog').then(async (dialog) => {
    await dialog.accept();
    return dialog.message();
  });
  await button(app, 'Cek Status Pembayaran').click();
  expect(await notPaid).toBe('Pembayaran belum Terverifikasi');
  // The status button is pressed once before and once after this, so the change of answer comes
  // from the payment alone.
  market.act.buyerPaysSale();
  await button(app, 'Cek Status Pembayaran').click();
  await expect(app.getByText('Pembayaran Berhasil')).toBeVisible();
  await button(app, 'Kembali ke Daftar Transaksi').click();
  await expectScreen(app, 'vornaKasir');
});
