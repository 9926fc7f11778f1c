import { button, expect, expectScreen, test } from './app.ts';

test('a first bank account, with every button pressed twice', async ({ seller, shop }) => {
  const { market } = shop;
  market.account().bank = undefined;
  market.control.push({ notification: { title: 'Buka' }, data: { route_mobile: 'bank' } });
  await seller.getByText('Buka', { exact: true }).click();
  await expectScreen(seller, 'bank');
  await button(seller, 'Tambahkan Nomor Rekening').click();
  await seller.getByRole('button', { name: /^Bank, / }).click();
  await button(seller, 'Bank Samudra Raya').click();
  await seller.getByLabel('Nomor Rekening', { exact: true }).fill('1234567890');
  await button(seller, 'Cek').dblclick();
  await expect(seller.getByText('BUDI SANTOSO')).toBeVisible();
  await button(seller, 'Simpan').dblclick();
  await seller.getByLabel('Kata Sandi', { exact: true }).fill('Rahasia123');
  await button(seller, 'Konfirmasi dan Simpan').dblclick();
  await button(seller, 'Whatsapp').dblclick();
  await expect(seller.getByText(/^0[01]:\d\d \(1\/3\)$/)).toBeVisible();
  const { token = '' } = market.control.outbox().at(-1) ?? {};
  await seller.getByRole('textbox', { name: 'Kode verifikasi' }).fill(token);
  await expect(seller.getByText('Rekening Anda Berhasil Ditambahkan!')).toBeVisible();
  await button(seller, 'Mengerti').dblclick();
  await expect(seller.getByText('1234567890')).toBeVisible();

  const asked = market.control
    .requests()
    .filter(({ method }) => method !== 'GET')
    .map(({ path }) => path);
  const once = ['/check-password', '/disbursement/otp/request', '/disbursement/otp/verify'];
  for (const path of [...once, '/disbursement/bank-account']) {
    expect(asked.filter((other) => other === path)).toHaveLength(1);
  }
});
