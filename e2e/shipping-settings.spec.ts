import type { Page } from '@playwright/test';
import { button, expect, expectScreen, openScreen, test } from './app.ts';

const SETTINGS = '/seller/shipment';
const SAVED = 'Pengiriman telah disimpan.';

/** What of a map the page has asked for. */
function watchMaps(app: Page) {
  const asked: string[] = [];
  app.on('request', (request) => {
    if (/leaflet|\/tiles\//.test(request.url())) asked.push(request.url());
  });
  return asked;
}

test('from the notice on Beranda the seller sets how the store sends its goods', async ({
  seller: app,
  shop,
}) => {
  const { control } = shop.market;
  const { shipping } = shop.market.account();
  shipping.self.isAllAreasIndonesia = true;
  const maps = watchMaps(app);
  await button(app, 'Selengkapnya disini.').first().click();
  await expectScreen(app, 'shipment');

  await expect(app.getByText('Layanan Kurir Pribadi ke Seluruh Indonesia')).toBeVisible();
  await button(app, 'Tutup').click();
  await button(app, 'Layanan Kilat Ekspres').click();
  await app.getByRole('checkbox', { name: 'Besok Sampai' }).click();
  expect(maps).toEqual([]);

  await app.getByRole('switch', { name: 'Kurir Pribadi ke seluruh Area di Indonesia' }).click();
  const circle = app.getByLabel('Peta', { exact: true }).locator('path');
  await expect(circle).toBeVisible();
  expect(maps.some((address) => address.includes('/tiles/'))).toBe(true);
  await app.getByPlaceholder('Masukkan radius maksimum').fill('40');
  await button(app, 'Update Peta').click();

  await button(app, 'Tambah Alamat Lain').click();
  const dialog = app.getByRole('dialog', { name: 'Tambah Alamat' });
  await dialog.getByLabel('Nama Alamat').fill('Kios Tebet');
  await dialog.getByLabel('Detail Lokasi Alamat').fill('Jl. Tebet Raya No. 7');
  await dialog.getByRole('button', { name: 'Simpan' }).dblclick();
  await expect(app.getByText('Alamat Ambil di Tempat berhasil ditambah')).toBeVisible();
  await expect(app.getByText('Kios Tebet')).toBeVisible();

  control.clearRequests();
  await button(app, 'Simpan').dblclick();
  await expect(app.getByText(SAVED)).toBeVisible();
  await expectScreen(app, 'HomeStack');
  const writes = control.requests().filter(({ path, method }) => {
    return method === 'PUT' && path.startsWith(SETTINGS);
  });
  expect(writes.map(({ path }) => path)).toEqual([
    `${SETTINGS}/pickup-shipment/activation/${shipping.pickup._id}`,
    `${SETTINGS}/shipment`,
    `${SETTINGS}/self-shipment`,
  ]);
  expect(shipping.self).toMatchObject({ isAllAreasIndonesia: false, radius: 40 });
  expect(shipping.pickup.address).toHaveLength(3);
  expect(shipping.couriers[0]?.services?.map(({ is_active }) => is_active)).toEqual([
    true,
    true,
    false,
  ]);
});

test('on a slow or broken line nothing is written that had not been loaded', async ({
  seller: app,
  shop,
}) => {
  const { control } = shop.market;
  const { shipping } = shop.market.account();
  const before = structuredClone(shipping.self);
  const own = `${SETTINGS}/self-shipment`;
  control.route({ method: 'GET', path: own, drop: true, times: 1 });
  control.route({ method: 'GET', path: `${SETTINGS}/shipment`, delayMs: 1500 });
  await openScreen(app, 'shipment');
  await expect(app.getByText(/^Yah.. Koneksi Anda terputus/)).toBeVisible();
  const save = button(app, 'Simpan');
  const fee = app.getByPlaceholder('Masukkan Ongkos Kirim');
  await save.click();
  await expect(fee).toHaveValue('Rp20.000');
  expect(shipping.self).toEqual(before);

  // The answer alone is lost: the marketplace has what was saved.
  control.route({ method: 'PUT', path: own, drop: 'after', times: 1 });
  await fee.fill('25000');
  await save.click();
  await expect(app.getByText(SAVED)).toBeVisible();
});

test('a point that the seller taps on the map goes with the new pick-up address', async ({
  seller: app,
  shop,
}) => {
  await openScreen(app, 'address-coordinate');
  const map = app.getByLabel('Peta', { exact: true });
  await expect(map.locator('img.leaflet-tile-loaded').first()).toBeVisible();
  await map.click({ position: { x: 100, y: 400 } });
  await expect(app.getByText(/Jakarta Pusat/)).toBeVisible();
  await button(app, 'Kirim').click();
  await expectScreen(app, 'HomeStack');

  await openScreen(app, 'updateAddress');
  await expect(app.getByText('Ubah Alamat Penjemputan')).toBeVisible();
  await app.getByLabel('Alamat Lengkap').fill('Jl. K.H. Mas Mansyur No. 3');
  await button(app, 'Simpan').click();
  await expect(app.getByText('Alamat penjemputan berhasil diubah')).toBeVisible();
  await expectScreen(app, 'HomeStack');
  const { seller } = shop.market.account().user;
  expect(seller?.address).toBe('Jl. K.H. Mas Mansyur No. 3');
  expect(Number(seller?.latitude)).toBeCloseTo(-6.18, 1);
});

test('the map may be left while it still zooms', async ({ seller: app }) => {
  await openScreen(app, 'address-coordinate');
  const map = app.getByLabel('Peta', { exact: true });
  await expect(map.locator('img.leaflet-tile-loaded').first()).toBeVisible();
  await map.locator('.leaflet-map-pane').evaluate((pane) => {
    const watcher = new MutationObserver(() => {
      if (!pane.classList.contains('leaflet-zoom-anim')) return;
      watcher.disconnect();
      history.back();
    });
    watcher.observe(pane, { attributes: true });
  });
  await map.dblclick({ position: { x: 100, y: 400 } });
  await expectScreen(app, 'HomeStack');
  // The zoom's own end, at which an error would fail this test.
  await app.waitForTimeout(500);
});
