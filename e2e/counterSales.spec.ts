import type { Page } from '@playwright/test';
import { button, expect, expectScreen, test } from './app.ts';

const SALES = '/seller/order-offline';
const COFFEE = { product_id: 'product-kopi-bubuk', quantity: 1 };

/** From the seller's account to the confirmation of a sale of one bag of coffee. */
async function sellCoffee(app: Page) {
  await app.getByRole('tab', { name: 'Akun' }).click();
  await app.getByText('Vorna Kasir', { exact: true }).click();
  await expect(app.getByText('Total Transaksi').first()).toBeVisible();
  await button(app, 'Tambah').click();
  await expectScreen(app, 'pilihProduk');
  const card = app
    .locator('div', { has: app.getByText('Kopi Bubuk', { exact: true }) })
    .filter({ has: app.getByText(/^Sto/) })
    .last();
  await expect(card.getByText('Rp. 15.000')).toBeVisible();
  await expect(card.getByText('Stock : 5')).toBeVisible();
  await button(card, 'Tambah').click();
  await expect(card.getByText('Stock : 4')).toBeVisible();
  const bar = app.getByRole('button', { name: '1 Produk (1 item)' });
  await expect(bar).toContainText('Rp15.000');
  await bar.click();
  await expect(app.getByText('Konfirmasi Pesanan')).toBeVisible();
  await expect(app.getByText('1x', { exact: true })).toBeVisible();
  await expect(app.getByText('Rp.15.000', { exact: true })).toBeVisible();
}

test('a sale leads to the counting of cash', async ({ seller: app }) => {
  await sellCoffee(app);
  await button(app, 'Cash').click();
  await expectScreen(app, 'konfirmasi-cash');
});

test('a sale with a voucher is paid by QRIS', async ({ seller: app, shop: { market } }) => {
  const asked = (path: string) => market.control.requests(path);
  await sellCoffee(app);
  const phone = app.getByLabel('No. HP Pembeli');
  await phone.pressSequentially('628135550');
  await expect(phone).toHaveValue('628135550');
  expect(asked(`${SALES}/buyer/find-buyer-data`)).toHaveLength(0);
  await phone.pressSequentially('1');
  await app.getByText('Rina Wulandari').click();
  await app.getByText('Punya Kode Voucher?').click();
  await app.getByRole('radio', { name: /KASIR2RB/ }).click();
  await button(app, 'Pakai Promo').click();
  await expect(app.getByText('Voucher Diskon Rp2.000')).toBeVisible();
  await expect(app.getByText('Rp.15.000', { exact: true })).toHaveCSS(
    'text-decoration-line',
    'line-through',
  );
  await expect(app.getByText('Rp.13.000', { exact: true })).toBeVisible();
  const products = [COFFEE];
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
});
