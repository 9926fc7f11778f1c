/*
 * Takes a visitor from the registration form to the gate that a new seller meets, by mailed link
 * or by Google account, and checks what the form says when something is missing or refused. The
 * tests start on the public form and steer the sandbox market with control.route, which delays,
 * fails, refuses or drops chosen requests. Request bodies are read from the market's log and the
 * mailed link from its outbox, so no real mail is involved. A route with times: 1 wears off after
 * one request, which lets the same test go on to success.
 */
import type { Page } from '@playwright/test';
import { button, chooseGoogle, expect, expectGate, fillRegistration, test } from './app.ts';

const register = (app: Page) => button(app, 'Daftar');

test('a new seller registers, activates the account through the mailed link and signs in', async ({
  app,
  shop,
}) => {
  const { control } = shop.market;
  // The delay holds the answer back long enough for the disabled button to be seen; with an
  // instant answer that state could pass unnoticed.
  control.route({ method: 'POST', path: '/register', delayMs: 800 });
  // Recording the consent fails for the whole test, yet the registration has to go through and
  // show the mail notice all the same.
  control.route({ method: 'POST', path: '/user/tnc/register', status: 500 });
  await fillRegistration(app, 'siti@aminah.example');
  await register(app).click();
  await expect(register(app)).toBeDisabled();
  await expect(app.getByText('Buka email untuk melanjutkan verifikasi akun')).toBeVisible();
  const bodyOf = (path: string) => control.requests(path)[0]?.body;
  // toEqual allows no further fields. The phone number goes out as digits starting with 62 and
  // without a plus sign, and an empty referral code is sent as an empty string.
  expect(bodyOf('/register')).toEqual({
    email: 'siti@aminah.example',
    name: 'Siti Aminah',
    phone_number: '628123456789',
    referal: '',
  });
  expect(bodyOf('/user/tnc/register')).toMatchObject({
    is_agree: true,
    type: 'tnc',
    email: 'siti@aminah.example',
  });
  await button(app, 'Mengerti').click();
  await expect(app.getByText('Login Penjual')).toBeVisible();

  // The newest mail is the one for this registration. Its link is a path, so the address of the
  // running shop goes in front.
  await app.goto(shop.url + control.outbox().at(-1)?.link);
  await expect(app.getByLabel('Alamat Email')).toHaveValue('siti@aminah.example');
  // Without exact this label would also match the confirmation field, whose label contains the
  // same words.
  await app.getByLabel('Kata Sandi', { exact: true }).fill('Rahasia123');
  // One character short of 'Rahasia123', so the two differ and saving stays blocked until the
  // confirmation is typed in full.
  await app.getByLabel('Konfirmasi Kata Sandi').fill('Rahasia12');
  await expect(app.getByText('Kata sandi dan konfirmasi kata sandi harus sama')).toBeVisible();
  await expect(button(app, 'Simpan')).toBeDisabled();
  await app.getByLabel('Konfirmasi Kata Sandi').fill('Rahasia123');

  // Refuses the first attempt alone. The second press succeeds without retyping, which shows that
  // the passwords outlive a refusal.
  control.route({ method: 'POST', path: '/activate-account', refuse: 'Coba lagi nanti', times: 1 });
  await button(app, 'Simpan').click();
  await expect(app.getByText('Coba lagi nanti')).toBeVisible();
  await button(app, 'Simpan').click();
  await expect(app.getByText('Pendaftaran Berhasil')).toBeVisible();
  await button(app, 'Lengkapi Data').click();
  await expectGate(app);
});

test('a link that was used before says that the account is active', async ({ app, shop }) => {
  await fillRegistration(app, 'siti@aminah.example');
  await register(app).click();
  await button(app, 'Mengerti').click();
  const mail = shop.market.control.outbox().at(-1);
  // The account is marked active in the market's state, not by following the link, so the link is
  // still unopened when the page first meets it. If no account were found nothing would be marked,
  // and the expected text would not appear.
  const account = shop.market.state.accounts.find(({ user }) => user.email === mail?.to);
  Object.assign(account ?? {}, { active: true });
  await app.goto(shop.url + mail?.link);
  await expect(app.getByText('Akun Anda Sudah Aktif')).toBeVisible();
  // The password field is still on the page but takes no input, so the link can't set a new
  // password.
  await expect(app.getByLabel('Kata Sandi', { exact: true })).not.toBeEditable();
  await app.getByRole('button', { name: 'Ke halaman login' }).click();
  await expect(app.getByText('Login Penjual')).toBeVisible();
});

test('the Enter key leads to the next field, and the empty one says so', async ({ app }) => {
  await app.getByLabel('Nama Lengkap').press('Enter');
  await expect(app.getByLabel('Alamat Email')).toBeFocused();
  await expect(app.getByText('Nama wajib diisi')).toBeVisible();
});

test('what is missing comes into view as the form is sent', async ({ app }) => {
  // A screen this low can't hold the whole form. Clicking the checkbox scrolls down to it and
  // pushes the name field out of sight, which the next check confirms before the form is sent.
  await app.setViewportSize({ width: 360, height: 420 });
  await app.getByRole('checkbox').click();
  await expect(app.getByLabel('Nama Lengkap')).not.toBeInViewport();
  await register(app).click();
  await expect(app.getByText('Nama wajib diisi')).toBeInViewport();
  // The page itself has not scrolled, with its header on top.
  expect(await app.evaluate(() => document.documentElement.scrollTop)).toBe(0);
});

test('the form tells what the server refuses', async ({ app }) => {
  await fillRegistration(app, 'budi@majujaya.example');
  await register(app).click();
  await expect(app.getByText('Email sudah terdaftar.')).toBeVisible();
  // Entering and leaving the field without a change must not clear the server's refusal: the
  // button stays disabled until another address is typed.
  await app.getByLabel('Alamat Email').focus();
  await app.getByLabel('Alamat Email').blur();
  await expect(register(app)).toBeDisabled();
  await app.getByLabel('Alamat Email').fill('baru@toko.example');
  // With the address accepted, a wrong referral code is refused in its turn, and a valid one then
  // lets the same form through.
  await app.getByLabel('Kode Referal').fill('SALAH');
  await register(app).click();
  await expect(app.getByText('Kode Referal Tidak Valid')).toBeVisible();
  await button(app, 'Mengerti').click();
  await app.getByLabel('Kode Referal').fill('TEMANUMKM');
  await register(app).click();
  await expect(app.getByText('Konfirmasi Email')).toBeVisible();
});

test('a Google registration without an answer offers the sign-in', async ({ app, shop }) => {
  // The market takes the registration but its answer is lost, so the app can't know the outcome.
  // The account does exist, which is why the Google sign-in at the end reaches the gate.
  shop.market.control.route({ method: 'POST', path: '/register', drop: 'after', times: 1 });
  await expect(register(app)).toBeVisible();
  await chooseGoogle(app, 'rina@baru.example');
  await button(app, 'Daftar dengan Google').click();
  await app.getByLabel('No Handphone').fill('8123456789');
  await app.getByRole('checkbox').click();
  await button(app, 'Lanjutkan').click();
  await expect(
    app.getByText(/mungkin sudah diterima. Coba masuk dengan akun Google/),
  ).toBeVisible();
  await button(app, 'Mengerti').click();
  await button(app, 'Masuk').click();
  await button(app, 'Login dengan Google').click();
  await expectGate(app);
});

test('a seller registers with a Google account', async ({ app, shop }) => {
  await expect(register(app)).toBeVisible();
  await chooseGoogle(app, 'rina@baru.example');
  await button(app, 'Daftar dengan Google').click();
  await expect(app.getByText('Halo Rina Anda mendaftar sebagai rina@baru.example')).toBeVisible();
  await app.getByLabel('No Handphone').fill('8123456789');
  await app.getByRole('checkbox').click();
  await button(app, 'Lanjutkan').click();
  await button(app, 'Lengkapi Data').click();
  await expectGate(app);
  // The name comes from the Google account, as this path has no name to type.
  const [sent] = shop.market.control.requests('/register');
  expect(sent?.body).toMatchObject({ name: 'Rina', auth_provider: 'google' });
});
