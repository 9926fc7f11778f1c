/*
 * Drives the built app in a browser through a seller's account tab: changing the account, signing
 * out, setting a new password and opening the menu's pages. The `seller` fixture hands over a page
 * already signed in, and `shop` the marketplace that answers it. Its request log is cleared just
 * before the steps of interest, so that what is read afterwards comes from these steps alone.
 */
import type { Page } from '@playwright/test';
import { button, expect, expectTabs, fillLogin, test } from './app.ts';

const ACCOUNT = '/seller/account';

async function openAccountTab(app: Page) {
  await app.getByRole('tab', { name: 'Akun' }).click();
  await expect(button(app, 'Ubah Akun')).toBeVisible();
}

test('the seller changes the account and signs out', async ({ seller: app, shop }) => {
  const { control } = shop.market;
  await openAccountTab(app);
  control.clearRequests();
  await button(app, 'Ubah Akun').click();
  const name = app.getByLabel('Nama Lengkap Pemilik Perusahaan');
  // The form has its answer once the old name is shown. Typing earlier could be overwritten by it.
  await expect(name).toHaveValue('Budi Santoso');
  await expect(app.getByLabel('No Handphone')).toHaveValue('81234567890');
  await name.fill('Pemilik Uji');
  await button(app, 'Simpan').dblclick();
  await expect(app.getByText('Profile berhasil dirubah')).toBeVisible();
  const methods = control.requests(ACCOUNT).map(({ method }) => method);
  // The double click may send one change only, followed by one fresh read. "GET GET PATCH GET"
  // passes, "GET PATCH PATCH GET" doesn't.
  expect(methods.join(' ')).toMatch(/^(GET )+PATCH GET$/);

  await button(app, 'Kembali').click();
  await expect(app.getByText('Pemilik Uji')).toBeVisible();
  const marks = ['read-has-postpaid', 'efaktur-flagging', 'efaktur-nsfp_efaktur'];
  // These marks are planted by hand, so that the check after the sign-out has something to find if
  // one of them outlives the session.
  await app.evaluate((keys) => keys.forEach((key) => localStorage.setItem(key, '1')), marks);
  await button(app, 'Keluar').click();
  await expect(app.getByText('Konfirmasi Keluar')).toBeVisible();
  control.clearRequests();
  await button(app, 'Ya').dblclick();
  await expect(app.getByText('Login Penjual')).toBeVisible();
  expect(control.requests('/global/device').map(({ method }) => method)).toEqual(['DELETE']);
  const left = await app.evaluate((keys) => keys.filter((key) => localStorage.getItem(key)), marks);
  expect(left).toEqual([]);
});

test('a slow sign-out can’t be called off any more', async ({ seller: app, shop }) => {
  await openAccountTab(app);
  // Two seconds of delay keep the sign-out under way while a click beside the dialog, Escape and
  // the back button all try to close it.
  shop.market.control.route({ method: 'DELETE', path: '/global/device', delayMs: 2000 });
  await button(app, 'Keluar').click();
  await button(app, 'Ya').click();
  await expect(button(app, 'Nanti Saja')).toBeDisabled();
  await app.mouse.click(180, 40);
  await app.keyboard.press('Escape');
  await app.goBack();
  await expect(app.getByText('Konfirmasi Keluar')).toBeVisible();
  // The app answers the press by a step in the browser's history, which would end a reload.
  await expect.poll(() => app.evaluate(() => navigation.canGoForward)).toBe(false);
  // Nor by closing the page.
  await app.reload();
  await expect(app.getByText('Login Penjual')).toBeVisible();
});

test('after a new password only that one signs in', async ({ seller: app, shop }) => {
  const { control } = shop.market;
  await openAccountTab(app);
  control.clearRequests();
  await button(app, 'Atur Kata Sandi').click();
  await app.getByLabel('Kata Sandi Lama', { exact: true }).fill('Rahasia123');
  await app.getByLabel('Kata Sandi Baru', { exact: true }).fill('Baru12345');
  await app.getByLabel('Ulangi Kata Sandi Baru', { exact: true }).fill('Baru12345');
  await button(app, 'Simpan').dblclick();
  await expect(app.getByText('Kata Sandi Berhasil Diubah')).toBeVisible();
  const changes = control.requests().filter(({ method }) => method === 'PUT');
  // One entry in the list means that the double click sent one request. Only the names of the
  // fields are compared, in their order, not what they hold.
  expect(changes.map(({ path, body }) => [path, Object.keys(body as object)])).toEqual([
    [`${ACCOUNT}/reset_password`, ['old_password', 'new_password', 'password_confirmation']],
  ]);

  await app.mouse.click(180, 40);
  await app.keyboard.press('Escape');
  await expect(app.getByText('Kata Sandi Berhasil Diubah')).toBeVisible();
  control.clearRequests();
  await button(app, 'Login Kembali').click();
  await expect(app.getByText('Login Penjual')).toBeVisible();
  // Leaving after a new password sends no DELETE for the device, unlike the ordinary sign-out
  // above.
  const changed = control.requests().filter(({ method }) => method !== 'GET');
  expect(changed.map(({ path }) => path)).toEqual(['/chat-core/presence/see-you']);

  // Without a third argument `fillLogin` types the password from before the change, which must now
  // bring an alert.
  await fillLogin(app, 'budi@majujaya.example');
  await button(app, 'Login').click();
  await expect(app.getByRole('alert')).toBeVisible();
  await fillLogin(app, 'budi@majujaya.example', 'Baru12345');
  await button(app, 'Login').click();
  await expectTabs(app);
});

test('every entry of the menu opens a page with a way back', async ({ seller: app }) => {
  await openAccountTab(app);
  const names = [
    'Pengaturan Perusahaan',
    'Dokumen',
    'Pengiriman',
    'Keuangan',
    'Vorna Kasir',
    'Masa Pembayaran Tempo',
    'Jadwal Operasional Toko',
    'Pengalaman Kerja',
    'Mesin & Peralatan',
    'Atur Kata Sandi',
    'Tentang Aplikasi',
  ];
  for (const name of names) {
    await button(app, name).click();
    await button(app, 'Kembali').click();
    // The next entry is pressed only when the menu is back, or the press could meet the page that
    // is closing.
    await expect(button(app, 'Ubah Akun')).toBeVisible();
  }
  await button(app, 'Syarat & Ketentuan').click();
  const terms = app.frameLocator('iframe');
  await expect(terms.getByText('Penjual memberikan data perusahaan')).toBeVisible();
  // `toBeHidden` is also met when the page has no such element at all.
  await expect(terms.locator('.sticky')).toBeHidden();
  await expect(terms.locator('footer')).toBeHidden();
});
