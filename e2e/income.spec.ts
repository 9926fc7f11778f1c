/*
 * Follows the seller's money: adding a bank account, withdrawing the balance by password or code,
 * finding orders by the state of their payout, and opening a month's fee down to its invoice.
 * openIncome, confirmAccount and confirmPassword are steps of the withdrawal, and each starts on
 * the screen that the step before it leaves. Many buttons are pressed with dblclick, and the
 * recorded requests then show that each action went out once.
 */
import type { Page } from '@playwright/test';
import { button, expect, expectScreen, openScreen, savedBy, test } from './app.ts';

const INCOME = '/disbursement/seller/seller-income';

// Asks for `shop` alone, so that the setting is in place before Playwright prepares `seller` for a
// test.
test.beforeEach(({ shop }) => {
  shop.market.control.setRemoteConfig({ is_whitelist_fund_disburs: 'all' });
});

/** From the tour on Beranda to the balance. */
async function openIncome(app: Page) {
  await button(app, 'Selanjutnya').click();
  await expect(app.getByText('Tarik Saldo Pendapatan')).toBeVisible();
  await button(app, 'Selesai').click();
}

/** From the sheet with amount and account to the choice between password and code. */
async function confirmAccount(app: Page) {
  // Waits for the account to show before pressing on, as the withdrawal needs it.
  await expect(app.getByText(/^1230045678901 A\/N/)).toBeVisible();
  // The balance screen has a button of the same name; the one in the sheet comes last.
  await button(app, 'Tarik Saldo').last().dblclick();
  await expect(app.getByText('Pilih Metode Verifikasi')).toBeVisible();
}

async function confirmPassword(app: Page) {
  await button(app, 'Kata Sandi').dblclick();
  await app.getByPlaceholder('Masukkan Kata Sandi Anda').fill('Rahasia123');
  await button(app, 'Konfirmasi dan Simpan').dblclick();
}

test('a first bank account, with every button pressed twice', async ({ seller, shop }) => {
  const { market } = shop;
  // Taken away before the screen opens, so that it offers to add an account.
  market.account().bank = undefined;
  await openScreen(seller, 'bank');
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
  // Matches a countdown below two minutes, such as "01:59 (1/3)". The count has to be at 1
  // although the button was pressed twice.
  await expect(seller.getByText(/^0[01]:\d\d \(1\/3\)$/)).toBeVisible();
  // Read only once the countdown shows, when the code has been sent; the newest message is the
  // last in the outbox.
  const { token = '' } = market.control.outbox().at(-1) ?? {};
  // Filling in the code is enough, no button follows it.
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
    // Paths are compared whole, so a longer path that begins the same does not count. One request
    // each is left of all the double clicks.
    expect(asked.filter((other) => other === path)).toHaveLength(1);
  }
});

test('the balance goes to the bank, by password and by code, with every button pressed twice', async ({
  seller,
  shop,
}) => {
  const { market } = shop;
  // A function, because the number is read again after each withdrawal.
  const sent = () => market.control.requests(`${INCOME}/withdraw`).length;
  await openIncome(seller);
  await button(seller, 'Tarik Saldo').dblclick();
  await confirmAccount(seller);
  await confirmPassword(seller);
  await expect(seller.getByText('Penarikan Diproses!')).toBeVisible();
  await button(seller, 'Tutup').dblclick();
  await expect(seller.getByText('Rp 0', { exact: true })).toBeVisible();
  // With nothing left to withdraw the button has to be disabled, which also stops a second
  // withdrawal from here.
  await expect(button(seller, 'Tarik Saldo')).toBeDisabled();
  expect(sent()).toBe(1);

  const badge = seller.getByRole('button', { name: /^Saldo Pendapatan, Rp/ });
  // Else Beranda's next tour covers it, as soon as the notice of the bank's refusal has gone.
  await seller.evaluate(() => localStorage.setItem('@MyApp:fund', 'user-budi'));
  await seller.goBack();
  await expect(badge).toHaveText('Rp. 0');
  // The refusal gives the seller a balance again, so that the second half can withdraw it with a
  // code instead of the password.
  market.act.bankRefuses();
  // Set up before the click, or the request could be gone before anyone waits for it. The
  // pattern's end allows nothing after the last "&", so a request with a further filter does not
  // match.
  const first = seller.waitForRequest(/history\?page=1&limit=10&$/);
  await badge.click();
  await first;
  await button(seller, 'Tarik Saldo').dblclick();
  await confirmAccount(seller);
  await button(seller, 'Whatsapp').dblclick();
  await expect(seller.getByText(/^0[01]:\d\d \(1\/3\)$/)).toBeVisible();
  const { token = '' } = market.control.outbox().at(-1) ?? {};
  await seller.getByRole('textbox', { name: 'Kode verifikasi' }).fill(token);
  await expect(seller.getByText('Penarikan Diproses!')).toBeVisible();
  await button(seller, 'Tutup').click();
  await expect(seller.getByText('Rp 0', { exact: true })).toBeVisible();
  // One withdrawal by password and one by code; the double clicks have added none.
  expect(sent()).toBe(2);
});

test('whoever leaves while the password is checked withdraws nothing', async ({ seller, shop }) => {
  const { control } = shop.market;
  // Holds the answer back for 800 ms, which leaves time to go away while the check is still
  // running.
  control.route({ method: 'POST', path: '/check-password', delayMs: 800 });
  await openIncome(seller);
  await button(seller, 'Tarik Saldo').click();
  // Three ways out: the two buttons, and the browser's own way back for undefined. Each has to end
  // at the sheet with the amount, where the next round starts.
  for (const leave of ['Tutup', 'Kembali', undefined]) {
    await confirmAccount(seller);
    const checked = seller.waitForResponse(/check-password/);
    await confirmPassword(seller);
    await (leave ? button(seller, leave).last().click() : seller.goBack());
    // The round is over only when the late answer has come, since it is this answer that could
    // still set off a withdrawal.
    await checked;
  }
  await expect(seller.getByRole('dialog', { name: 'Tarik Saldo' })).toBeVisible();
  // Three checks prove that each round got as far as sending the password; without them the 0
  // below would say little.
  expect(control.requests('/check-password')).toHaveLength(3);
  expect(control.requests(`${INCOME}/withdraw`)).toHaveLength(0);
});

test('orders by what has become of their money, with the tour from Beranda on', async ({
  seller,
  shop,
}) => {
  await openIncome(seller);
  await seller.goBack();
  await expect(seller.getByText('Terdapat Status Baru!')).toBeVisible();
  // Both waits start before the click that sets the requests off: one for the first page of
  // orders, one for the summary.
  const asked = [/disbursement\/orders\?page=1&limit=10&order_status=61$/, /orders\/summary$/].map(
    (address) => seller.waitForRequest(address),
  );
  await button(seller, 'Selanjutnya').click();
  await Promise.all(asked);
  // Steps 2 to 5 go on with the same button, while the sixth ends the tour with another.
  for (const step of ['2/6', '3/6', '4/6', '5/6']) {
    await expect(seller.getByText(step)).toBeVisible();
    await button(seller, 'Selanjutnya').click();
  }
  await expect(seller.getByText('6/6')).toBeVisible();
  await button(seller, 'Selesai').click();

  await button(seller, 'Cairkan Saldo').first().click();
  await expectScreen(seller, 'income-balance-detail');
  await seller.goBack();
  await seller.getByText('VSO-0028').click();
  await expectScreen(seller, 'detailTransaction');
  await seller.goBack();
  await seller.getByRole('tab', { name: 'Proses Pencairan' }).click();
  await expect(seller.getByText('VSO-0030')).toBeVisible();
  await expect(button(seller, 'Cairkan Saldo')).toBeHidden();

  // Another screen covers the pages as they slide.
  const stuck = shop.market.account().orders.find(({ fund }) => fund === 63);
  const tab = seller.getByRole('tab', { name: 'Gagal Masuk Saldo Pendapatan' });
  await tab.click();
  await openScreen(seller, 'help');
  await seller.waitForTimeout(500);
  await seller.goBack();
  // At least nine tenths of the order has to be in view: the pages must have finished sliding
  // although another screen covered them meanwhile.
  await expect(seller.getByText(stuck?.sales_order_number ?? '')).toBeInViewport({ ratio: 0.9 });
  await expect(tab).toHaveAttribute('aria-selected', 'true');
});

test('the fee of a month, down to its tax invoice', async ({ seller }) => {
  await openScreen(seller, 'transaction-fee');

  const lastMonth = new Date();
  // Day 0 is the last day of the month before. From 31 March this gives the end of February, where
  // taking one off the month would run over into March again. In January it gives December of the
  // year before, so the year is read only afterwards.
  lastMonth.setDate(0);
  const name = lastMonth.toLocaleDateString('id-ID', { month: 'long' });
  const year = lastMonth.getFullYear();
  await button(seller, 'Filter periode').click();
  // Month and year are chosen in turn, each in its own list. The button's new name shows that a
  // choice has been taken over before the next one begins.
  for (const [field, choice] of [
    ['Pilih Periode', name],
    ['Pilih Tahun', String(year)],
  ] as const) {
    await seller.getByRole('button', { name: field }).click();
    await seller.getByRole('radio', { name: choice, exact: true }).click();
    await button(seller, 'Simpan').click();
    await expect(seller.getByRole('button', { name: `${field}, ${choice}` })).toBeVisible();
  }
  await button(seller, 'Terapkan').click();
  await expect(seller.getByRole('heading', { name: `${name} ${year}` })).toBeVisible();
  // The filter leaves a single month, so the next click has only one button to find.
  await expect(button(seller, 'Lihat Detail')).toHaveCount(1);

  await button(seller, 'Lihat Detail').click();
  await button(seller, 'Faktur PPN').click();
  await seller.getByRole('button', { name: /^FAKTURPPN-/ }).click();
  await expectScreen(seller, 'previewDocument');
  expect(await savedBy(seller, button(seller, 'Simpan PDF'))).toMatch(/^faktur-ppn-.*\.pdf$/);
});
