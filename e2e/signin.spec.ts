import type { Page } from '@playwright/test';
import { button, chooseGoogle, expect, expectTabs, fillLogin, openLogin, test } from './app.ts';

const login = (app: Page) => button(app, 'Login');

const EMAIL = 'Budi@MajuJaya.example';

test('a returning seller signs in and stays signed in', async ({ app, shop }) => {
  await openLogin(app);
  await expect(login(app)).toBeDisabled();
  await fillLogin(app, EMAIL, 'Rahasia');
  await expect(app.getByText('Kata Sandi terlalu pendek')).toBeVisible();
  await expect(login(app)).toBeDisabled();
  await app.keyboard.press('Enter');
  await fillLogin(app, EMAIL);
  await app.keyboard.press('Enter');
  await expectTabs(app);

  const { control } = shop.market;
  const [sent, ...more] = control.requests('/login');
  expect(more).toEqual([]);
  expect(sent?.body).toMatchObject({ email: 'budi@majujaya.example' });
  expect(sent?.headers.authorization).toBeUndefined();
  expect(control.requests('/seller/profile')[0]?.headers.authorization).toBe('***');

  await app.reload();
  await expectTabs(app);
  await expect(app.getByText('Login Penjual')).toHaveCount(0);
});

const FAILURES = [
  { name: 'refuses', rule: { refuse: 'Email atau kata sandi salah', code: 202 }, text: /salah/ },
  { name: 'knows no session', rule: { refuse: 'Sesi berakhir', code: 401 }, text: 'Sesi berakhir' },
  { name: 'answers oddly', rule: { refuse: 'Coba lagi', code: 418 }, text: 'Coba lagi' },
  { name: 'breaks down', rule: { status: 500 }, text: /.+/ },
  { name: 'is out of reach', rule: { drop: true }, text: /Koneksi Anda terputus/ },
];

for (const { name, rule, text } of FAILURES) {
  test(`the seller can try again after the server ${name}`, async ({ app, shop }) => {
    shop.market.control.route({ method: 'POST', path: '/login', ...rule });
    await openLogin(app);
    await fillLogin(app, EMAIL);
    await login(app).click();
    await expect(app.getByRole('alert').getByText(text)).toBeVisible();
    await app.getByRole('button', { name: 'Tutup pesan' }).click();
    await expect(app.getByText('Daftar Sekarang')).toBeVisible();
    shop.market.control.clearRoutes();
    await login(app).click();
    await expectTabs(app);
  });
}

test('the seller can try again after the code for it broke off', async ({ app, shop }) => {
  const files = '**/interceptors-*.js';
  await app.route(files, (route) => route.abort());
  await openLogin(app);
  await fillLogin(app, EMAIL);
  await login(app).click();
  await expect(app.getByRole('alert').getByText(/Koneksi Anda terputus/)).toBeVisible();
  expect(shop.market.control.requests('/login')).toEqual([]);
  await app.unroute(files);
  await login(app).click();
  await expectTabs(app);
});

test('a sign-in whose code hangs ends, and isn’t sent later', async ({ app, shop }) => {
  const line = Promise.withResolvers<void>();
  await app.route('**/interceptors-*.js', async (route) => {
    await line.promise;
    await route.continue();
  });
  await app.clock.install();
  await openLogin(app);
  await fillLogin(app, EMAIL);
  await login(app).click();
  await app.waitForTimeout(500);
  await app.clock.fastForward(30_000);
  await expect(app.getByRole('alert').getByText(/Koneksi Anda terputus/)).toBeVisible();
  const loaded = app.waitForResponse('**/interceptors-*.js');
  line.resolve();
  await (await loaded).finished();
  await app.getByRole('button', { name: 'Tutup pesan' }).click();
  expect(shop.market.control.requests('/login')).toEqual([]);
  await login(app).click();
  await expectTabs(app);
});

test('a slow sign-in takes one press', async ({ app, shop }) => {
  shop.market.control.route({ method: 'POST', path: '/login', delayMs: 1500 });
  shop.market.control.route({ method: 'GET', path: '/seller/profile', delayMs: 1500 });
  await openLogin(app);
  await fillLogin(app, EMAIL);
  await login(app).click();
  await expect(login(app)).toBeDisabled();
  await expectTabs(app);
  expect(shop.market.control.requests('/login')).toHaveLength(1);
  await expect(app.getByText('Persiapkan Data')).toHaveCount(0);
});

test('Google signs a known seller in and leads an unknown one to the registration', async ({
  app,
}) => {
  await openLogin(app);
  const button = app.getByRole('button', { name: 'Login dengan Google' });
  await chooseGoogle(app, null);
  await button.click();
  await expect(app.getByText('Login Penjual')).toBeVisible();

  await chooseGoogle(app, 'rina@baru.example');
  await button.click();
  await expect(app.getByText('Daftar Sebagai Penjual')).toBeVisible();
  // The notice of why may still be there.
  const reason = app.getByText('Akun Anda belum terdaftar');
  await expect(reason.last()).toBeVisible();
  await app.getByRole('button', { name: 'Masuk', exact: true }).click();
  await expect(reason.first()).toBeVisible();

  await chooseGoogle(app, 'budi@majujaya.example');
  await button.click();
  await expectTabs(app);
});

test('a forgotten password is replaced through the mailed link', async ({ app, shop }) => {
  const { control } = shop.market;
  await openLogin(app);
  await app.getByText('Atur Ulang Kata Sandi').click();
  const email = app.getByLabel('Alamat Email');
  const send = app.getByRole('button', { name: 'Reset Kata Sandi' });
  await email.fill('siapa@toko.example');
  await send.click();
  await expect(app.getByText('Email tidak terdaftar')).toBeVisible();

  control.route({ method: 'POST', path: '/forgot-password', drop: true, times: 1 });
  await email.fill('budi@majujaya.example');
  await send.click();
  await expect(app.getByText(/Koneksi Anda terputus/)).toBeVisible();
  control.clearRoutes();
  control.route({ method: 'POST', path: '/forgot-password', delayMs: 800 });
  await send.click();
  await expect(send).toBeDisabled();
  await expect(app.getByText(/dikirim ke email budi@majujaya.example/)).toBeVisible();
  await app.getByRole('button', { name: 'Mengerti' }).click();
  await expect(login(app)).toBeVisible();

  const link = control.outbox().at(-1)?.link ?? '';
  await app.goto(shop.url + link);
  await app.getByLabel('Kata Sandi', { exact: true }).fill('SandiBaru1');
  await app.getByLabel('Konfirmasi Kata Sandi').fill('SandiBaru1');
  control.route({ method: 'POST', path: '/reset-password', refuse: 'Coba lagi nanti', times: 1 });
  const save = app.getByRole('button', { name: 'Simpan' });
  await save.click();
  await expect(app.getByText('Coba lagi nanti')).toBeVisible();
  control.route({ method: 'POST', path: '/reset-password', delayMs: 800 });
  await save.click();
  await expect(save).toBeDisabled();
  await app.getByRole('button', { name: 'Masuk Ke Vorna Sekarang' }).click();

  await fillLogin(app, 'budi@majujaya.example', 'SandiBaru1');
  await login(app).click();
  await expectTabs(app);
});
