import type { Page } from '@playwright/test';
import type { Marketplace } from '../sandbox/marketplace.ts';
import type { PlanName } from '../sandbox/seed/plans.ts';
import type { Running } from '../sandbox/serve.ts';
import { button, expect, expectScreen } from './app.ts';
import { HOSTS, ordersOf, test, type Host } from './orderHosts.ts';

const PREPAID = 'acceptedOwnCourier';
const TEMPO = 'acceptedTempo';

const CHOSEN = 'Berhasil memilih kurir untuk pengiriman pesanan Anda';
const OFFLINE = /^Yah.. Koneksi Anda terputus/;

const pathOf = (market: Marketplace, plan: PlanName, ending: string) =>
  `/seller/transaction/orders/${market.order(plan).invoice_number}/${ending}`;

/** The seller sending orders, and pressing everything twice. */
function sellerOn(app: Page, shop: Running, host: Host) {
  const orders = ordersOf(app, shop);
  return {
    ...orders,
    /** What is on the order's card or page. */
    text: (text: string | RegExp) =>
      host === 'list' ? orders.list.getByText(text) : app.getByText(text).last(),
    /** The order's own page, which has more to press than its card. */
    async toDetail(plan: PlanName) {
      if (host === 'list') await orders.openDetail(plan);
    },
    async choose(courier: string, service: string) {
      // The order's card names its courier, too.
      const sheet = app.getByRole('dialog').last();
      await sheet.getByRole('button', { name: courier }).click();
      await app.waitForTimeout(200); // The card unfolds under the finger.
      await app.getByRole('radio', { name: service }).first().click();
      await orders.press('Lanjutkan');
    },
    /** A message at the lower edge, which covers the buttons there until it is closed. */
    async read(text: string | RegExp) {
      await expect(app.getByText(text).last()).toBeVisible();
      await button(app, 'Tutup').last().click();
    },
    /** What the marketplace was asked to change about an order. */
    changes: (plan: PlanName) => orders.changes(plan).map(([, path]) => path.split('/').at(-1)),
  };
}

for (const host of HOSTS) {
  const toOrders = host === 'list' ? 'Kembali ke Daftar Pesanan' : 'Kembali ke Detail Pesanan';
  const screen = host === 'list' ? 'TransactionStack' : 'detailTransaction';
  const failure = host === 'list' ? 'Gagal Mengubah Status Transaksi' : 'Terdapat Kesalahan';

  const start = async (app: Page, shop: Running, plan: PlanName) => {
    const seller = sellerOn(app, shop, host);
    await seller.open(plan, host);
    await seller.press('Kirim Pesanan');
    return seller;
  };

  test.describe(`as the order ${host}`, () => {
    test('a paid order goes out once, is tracked, cancelled and sent anew', async ({
      seller: app,
      shop,
    }) => {
      const seller = await start(app, shop, PREPAID);
      await expect(app.getByText('1 dari 2')).toBeVisible();
      await expect(app.getByText('Ongkir yang dibayar pembeli Rp20.000')).toBeVisible();
      await expect(app.getByText('Mulai dari Rp15.000')).toBeVisible();
      await expect(button(app, 'Lanjutkan')).toBeDisabled();
      await app.getByRole('button', { name: 'Kilat Ekspres' }).click();
      await expect(app.getByText('Lebih Untung Rp5.000')).toBeVisible();
      await app.getByRole('radio', { name: 'Reguler' }).click();
      await seller.press('Lanjutkan');
      await expect(app.getByText('2 dari 2')).toBeVisible();
      await expect(app.getByText('Alamat Penjemputan')).toBeVisible();
      await seller.press('Ajukan Pickup');
      await seller.read(CHOSEN);
      expect(seller.changes(PREPAID)).toEqual(['send-order-shipping-subcription']);

      await seller.toDetail(PREPAID);
      await seller.press('Lacak');
      const tracking = app.getByRole('dialog', { name: 'Lacak' });
      await expect(tracking.getByText('Kilat Ekspres')).toBeVisible();
      await app.keyboard.press('Escape');

      if (host === 'list') {
        await seller.back();
        await seller.press('Menu pengiriman');
      }
      await button(app, 'Batalkan Pengiriman').last().click();
      await seller.press('Ya, Batalkan Pengiriman');
      await seller.press('Pilih Kurir Baru');
      await seller.choose('Pos Nusantara', 'Reguler');
      await app.getByRole('radio', { name: 'Antar ke Gerai' }).click();
      await seller.press('Lanjutkan');
      await seller.read(CHOSEN);
      await expect(seller.text(/Pos Nusantara/)).toBeVisible();
      expect(shop.market.order(PREPAID).shipment.shipping_type).toBe('dropoff');
      expect(seller.changes(PREPAID)).toHaveLength(3);
    });

    test('an order on credit goes out once the bank has the seller’s money', async ({
      seller: app,
      shop,
    }) => {
      const seller = await start(app, shop, TEMPO);
      await expect(app.getByText('1 dari 3')).toBeVisible();
      await seller.choose('Kilat Ekspres', 'Reguler');
      await expect(app.getByText('2 dari 3')).toBeVisible();
      await expect(app.getByText(/^Lebih Untung/)).toHaveCount(0);
      await seller.press('Ajukan Pickup');
      await expect(app.getByText('Metode Pembayaran')).toBeVisible();
      expect(seller.changes(TEMPO)).toEqual([]);
      await app.getByRole('radio', { name: 'BCA' }).click();
      await seller.press('Bayar');

      await expectScreen(app, 'payment-confirmation');
      await expect(app.getByText('Rp15.000')).toBeVisible();
      const left = app.getByRole('timer').first();
      const before = await left.textContent();
      await expect(left).not.toHaveText(before ?? '');
      await button(app, 'Kembali ke Pesanan').click();
      expect(seller.changes(TEMPO)).toEqual(['create-payment-shipping-subscription']);

      await seller.press('Bayar Pengiriman');
      await expect(button(app, toOrders)).toBeVisible();
      shop.market.act.bankHasShippingPayment(TEMPO);
      await button(app, toOrders).click();
      await expect(seller.text(/Kilat Ekspres/)).toBeVisible();
      await expect(app.getByText('Bayar Pengiriman')).toHaveCount(0);
    });

    test('an own courier’s number goes with the order, and can be changed', async ({
      seller: app,
      shop,
    }) => {
      const seller = await start(app, shop, PREPAID);
      await seller.choose('Kurir Pribadi', 'Kurir Pribadi');
      await expectScreen(app, 'formAwb');
      await app.getByLabel('Nomor Resi').fill('KP-1');
      await seller.press('Simpan');
      await seller.press('Konfirmasi');
      await seller.read('AWB berhasil ditambahkan.');
      await expectScreen(app, screen);
      await expect(app.getByText(CHOSEN)).toHaveCount(0);

      await seller.toDetail(PREPAID);
      await seller.press('Ubah AWB');
      await expect(app.getByLabel('Nomor Resi')).toHaveValue('KP-1');
      await app.getByLabel('Nomor Resi').fill('KP-2');
      await seller.press('Ubah');
      await seller.press('Konfirmasi');
      await expect(app.getByText('AWB telah diubah.')).toBeVisible();
      await expectScreen(app, 'detailTransaction');
      await expect(app.getByText(/KP-2/).last()).toBeVisible();
      expect(seller.changes(PREPAID)).toEqual(['send-order', 'change-awb']);
    });

    test('a bad line neither loses a paid order nor sends it twice', async ({
      seller: app,
      shop,
    }) => {
      const { market } = shop;
      const { control } = market;
      const offers = {
        method: 'GET',
        path: pathOf(market, PREPAID, 'couriers-shipping-subscription'),
      };
      const sending = {
        method: 'PUT',
        path: pathOf(market, PREPAID, 'send-order-shipping-subcription'),
      };
      control.route({ ...offers, refuse: 'Kurir sedang sibuk', times: 1 });
      const seller = await start(app, shop, PREPAID);
      await seller.read('Kurir sedang sibuk');
      control.route({ ...offers, drop: true, times: 1 });
      await button(app, 'Coba Lagi').click();
      await seller.read(OFFLINE);
      control.route({ ...offers, delayMs: 1500, times: 1 });
      await button(app, 'Coba Lagi').click();

      await seller.choose('Kilat Ekspres', 'Reguler');
      control.route({ ...sending, refuse: 'courier does not exist', times: 1 });
      await seller.press('Ajukan Pickup');
      await expect(app.getByText(failure)).toBeVisible();
      await expect(app.getByText(/terdapat kendala Kurir kosong/)).toBeVisible();
      await button(app, 'Mengerti').click();
      await expect(app.getByText(failure)).toBeHidden();
      await seller.press('Kirim Pesanan');

      await seller.choose('Kilat Ekspres', 'Reguler');
      control.route({ ...sending, drop: true, times: 1 });
      await seller.press('Ajukan Pickup');
      await expect(app.getByText(/mungkin sudah diatur/)).toBeVisible();
      await seller.press('Kirim Pesanan');

      await seller.choose('Pos Nusantara', 'Reguler');
      control.clearRequests();
      control.route({ ...sending, delayMs: 2000, drop: 'after', times: 1 });
      await seller.press('Lanjutkan');
      // The answer alone was lost: the order says that it has been sent.
      await expect(app.getByText(CHOSEN)).toBeVisible();
      await expect(seller.text(/Pos Nusantara/)).toBeVisible();
      expect(seller.changes(PREPAID)).toHaveLength(1);
    });

    test('a bad line never makes the seller pay twice', async ({ seller: app, shop }) => {
      const { market } = shop;
      const { control } = market;
      const methods = { method: 'GET', path: '/transaction/shipping-subcription-payment-list' };
      const payment = {
        method: 'POST',
        path: pathOf(market, TEMPO, 'create-payment-shipping-subscription'),
      };
      const detail = {
        method: 'GET',
        path: pathOf(market, TEMPO, 'payment-shipping-subcription-detail'),
      };
      control.route({ ...methods, drop: true, times: 1 });
      const seller = await start(app, shop, TEMPO);
      await seller.choose('Kilat Ekspres', 'Reguler');
      await seller.press('Ajukan Pickup');
      await expect(app.getByText(OFFLINE)).toBeVisible();
      control.route({ ...methods, refuse: 'Sedang gangguan', times: 1 });
      await button(app, 'Coba Lagi').click();
      await expect(app.getByText('Sedang gangguan')).toBeVisible();
      control.route({ ...methods, delayMs: 1000, times: 1 });
      await button(app, 'Coba Lagi').click();
      await app.getByRole('radio', { name: 'BCA' }).click();

      control.route({ ...payment, refuse: 'Bank sedang gangguan', times: 1 });
      await seller.press('Bayar');
      await seller.read('Bank sedang gangguan');
      control.route({ ...payment, drop: true, times: 1 });
      await seller.press('Bayar');
      await seller.read(/mungkin sudah dibuat/);

      // The seller goes back while the payment is under way: it counts all the same.
      control.clearRequests();
      control.route({ ...payment, delayMs: 1500, times: 1 });
      control.route({ ...detail, refuse: 'Belum siap', times: 1 });
      await seller.press('Bayar');
      await seller.press('Sebelumnya');
      await expectScreen(app, 'payment-confirmation');
      await expect(app.getByText('Belum siap')).toBeVisible();
      await button(app, 'Coba Lagi').click();
      await expect(app.getByText('Rp15.000')).toBeVisible();
      expect(seller.changes(TEMPO)).toHaveLength(1);
      await button(app, 'Kembali ke Pesanan').click();
      await expect(seller.text('Bayar Pengiriman')).toBeVisible();
    });

    test('a bad line keeps the typed number, and sends the order once', async ({
      seller: app,
      shop,
    }) => {
      const { market } = shop;
      const { control } = market;
      const sending = { method: 'PUT', path: pathOf(market, PREPAID, 'send-order') };
      const change = { method: 'PUT', path: pathOf(market, PREPAID, 'change-awb') };
      const seller = await start(app, shop, PREPAID);
      const submit = async (name: string) => {
        await seller.press(name);
        await seller.press('Konfirmasi');
      };
      await seller.choose('Kurir Pribadi', 'Kurir Pribadi');
      await app.getByLabel('Nomor Resi').fill('KP-1');
      control.route({ ...sending, refuse: 'Nomor resi tidak sesuai', times: 1 });
      await submit('Simpan');
      await seller.read('Nomor resi tidak sesuai');
      control.route({ ...sending, drop: true, times: 1 });
      await submit('Simpan');
      await seller.read(/mungkin sudah diatur/);
      control.clearRequests();
      control.route({ ...sending, delayMs: 1500, times: 1 });
      await submit('Simpan');
      await expect(button(app, 'Loading...')).toBeDisabled();
      await seller.read('AWB berhasil ditambahkan.');

      await seller.toDetail(PREPAID);
      await seller.press('Ubah AWB');
      await app.getByLabel('Nomor Resi').fill('KP-2');
      control.route({ ...change, drop: 'after', times: 1 });
      await submit('Ubah');
      await expect(app.getByText('AWB telah diubah.')).toBeVisible();
      expect(seller.changes(PREPAID)).toEqual(['send-order', 'change-awb']);
    });
  });
}
