/*
 * Signs in and visits the five tabs and the loan search in a browser from which several newer
 * functions have been removed. A screen that called one of them without a substitute would break
 * here, although it works in the runner's own browser.
 */
import { button, expect, expectTabs, fillLogin, openLogin, openScreen } from './app.ts';
import { test } from './orderHosts.ts';

test('the sign-in and the tabs need nothing that a phone of some years lacks', async ({ app }) => {
  // Has to be registered before the login page is opened, because such a script runs ahead of the
  // page's own code on navigation.
  await app.addInitScript(() => {
    Reflect.deleteProperty(globalThis, 'requestIdleCallback');
    Reflect.deleteProperty(AbortSignal, 'timeout');
    for (const name of ['toSpliced', 'toSorted', 'toReversed', 'with']) {
      Reflect.deleteProperty(Array.prototype, name);
    }
  });
  await openLogin(app);
  await fillLogin(app, 'budi@majujaya.example');
  await button(app, 'Login').click();
  await expectTabs(app);
  for (const [name, text] of [
    ['Beranda', 'Info Penting'],
    ['Transaksi', /^VSO-/],
    ['Pinjaman', 'Total Tagihan'],
    ['Chat', 'Kotak Masuk'],
    ['Akun', 'Pengaturan Perusahaan'],
  ] as const) {
    await app.getByRole('tab', { name }).click();
    await expect(app.getByText(text).filter({ visible: true }).first()).toBeVisible();
  }
  await openScreen(app, 'loan-available');
  await button(app, 'Cari').filter({ visible: true }).click();
  await app.getByPlaceholder('Cari berdasarkan VSO').filter({ visible: true }).fill('VSO');
  // An absent error message is true at once, so the search gets half a second in which it could
  // fail.
  await app.waitForTimeout(500);
  await expect(app.getByText('Halaman ini gagal ditampilkan')).toHaveCount(0);
});
