/*
 * Drives the whole app through the sign-in, the password reset and the gate, as a seller would by
 * typing and pressing. A market behind the app answers the requests, and rules on its routes make
 * it refuse, delay or drop them. A rule has to be set before the press that sends its request.
 * Steps that change the navigation or the store from outside the screens are wrapped in act, so
 * that React has rendered their effects before the next check.
 */
import { act } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { isIntroduced, keepIntroduced } from '../../core/session/introductions';
import { storeData, VAR_STORAGE } from '../../foundation/deviceStorage';
import { storage } from '../../platform/storage/storage';
import { browserGoogle, google } from '../../platform/web/google';
import { links } from '../../platform/web/links';
import { openApp } from '../../testing/openApp';

// The second row passes without a lower-case letter. The first has neither a capital nor a digit,
// the third contains a space, and the last has only six characters.
test.each([
  ['abcdefgh', 'false'],
  ['ABCDEFG1', 'true'],
  ['Abcdefg 1', 'false'],
  ['Abcde1', 'false'],
])('the password "%s" is remembered as strong: %s', async (password, isStrong) => {
  const app = await openApp('login');
  await app.type('Kata sandi', password);
  // Nothing was submitted: typing alone stores the verdict, as text and not as a boolean.
  expect(await storage.get(VAR_STORAGE.CHANGE_PASSWORD)).toBe(isStrong);
});

test('an error that leads buyers to the web site carries a link to it', async () => {
  const app = await openApp('login');
  const refuse = 'Silakan masuk di https://www.umkm.example/login';
  app.market.control.route({ method: 'POST', path: '/login', refuse, code: 202 });
  await app.type('Email', 'pembeli@toko.example');
  await app.type('Kata sandi', 'Rahasia123');
  await app.press('Login');
  await app.waitFor('Silakan masuk di');
  expect(app.sees('https://umkm.example/login')).toBe(true);
});

test('a Google account that is no seller’s leads to the registration, which says so', async () => {
  // Set before the app opens, so that the sign-in screen finds Google offered at its first
  // rendering.
  jest.replaceProperty(google, 'isOffered', true);
  browserGoogle.account = { idToken: 'a@toko.example', email: 'a@toko.example', name: 'Ani' };
  const app = await openApp('login');
  await app.press('Login dengan Google');
  await app.waitForRoute('register');
  await app.waitFor('Akun Anda belum terdaftar');
});

test('the reset limit has its own notice', async () => {
  const app = await openApp('forgot', { from: 'login' });
  // Code 429 picks the limit notice, so the refusal's own text must not appear.
  const rule = { method: 'POST', path: '/forgot-password', refuse: 'Terlalu sering', code: 429 };
  app.market.control.route(rule);
  await app.type('Alamat Email', 'budi@majujaya.example');
  await app.press('Reset Kata Sandi');
  await app.waitFor(/sebanyak 3 kali dalam 1 hari/);
  expect(app.sees('Terlalu sering')).toBe(false);
});

test('the notice of the reset link names the address to which it went', async () => {
  const app = await openApp('forgot', { from: 'login' });
  // The delay keeps the request open long enough to type a second address. The mail went to the
  // first one, so the notice has to name that.
  app.market.control.route({ method: 'POST', path: '/forgot-password', delayMs: 1000 });
  await app.type('Alamat Email', 'budi@majujaya.example');
  await app.press('Reset Kata Sandi');
  await app.type('Alamat Email', 'siti@majujaya.example');
  await app.waitFor(/telah dikirim ke email budi@majujaya.example/);
});

test('a strong password is accepted whichever field was typed first, a used-up link leads on', async () => {
  // The market knows no such token, so the form can be filled in properly and the save is still
  // refused.
  const app = await openApp('reset', { params: { token: 'none' } });
  await app.type('Konfirmasi Kata Sandi', 'Rahasia123');
  // Nine characters with a capital and a digit are strong enough, so the only complaint left is
  // that the two fields differ.
  await app.type('Kata Sandi', 'Rahasia12');
  expect(app.sees('Kata sandi dan konfirmasi kata sandi harus sama')).toBe(true);
  await app.type('Kata Sandi', 'Rahasia123');
  expect(app.sees(/harus sama|Password harus memiliki/)).toBe(false);
  // Both fields get the same text, which rules out the complaint about a difference and leaves the
  // space as the only fault.
  for (const field of ['Konfirmasi Kata Sandi', 'Kata Sandi']) await app.type(field, 'Rahasia 123');
  expect(app.sees('Kata sandi tidak boleh mengandung spasi')).toBe(true);
  for (const field of ['Konfirmasi Kata Sandi', 'Kata Sandi']) await app.type(field, 'Rahasia123');
  await app.press('Simpan');
  await app.waitFor('Link reset kata sandi tidak berlaku');
  await app.press('Masuk Ke Vorna Sekarang');
  await app.waitForRoute('login');
});

test('a new password whose answer got lost may hold already, though the link is used up', async () => {
  const app = await openApp('login');
  // Asks the market for the mail directly, without the forgot screen; the token is then read from
  // the newest mail in the outbox.
  await app.market.app.request('/api/forgot-password', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ email: 'budi@majujaya.example' }),
  });
  const { token } = app.market.control.outbox().at(-1) ?? {};
  await act(async () => nav.navigate('reset', { token }));
  // The market carries out the first save and only its answer is lost. The rule is used up after
  // that, so the second save does get an answer: the link has been used.
  app.market.control.route({ method: 'POST', path: '/reset-password', drop: 'after', times: 1 });
  await app.type('Kata Sandi', 'Rahasia456');
  await app.type('Konfirmasi Kata Sandi', 'Rahasia456');
  await app.press('Simpan');
  await app.waitFor(/Koneksi Anda terputus.* mungkin sudah berlaku/);
  await app.press('Simpan');
  // The anchor matters: the second notice has to begin with this sentence, without the connection
  // message that stood before it the first time.
  await app.waitFor(/^Kata sandi yang Anda kirim mungkin sudah berlaku/);
  await app.press('Masuk Ke Vorna Sekarang');
  await app.type('Email', 'budi@majujaya.example');
  // Signing in with the new password proves that the save without an answer took effect.
  await app.type('Kata sandi', 'Rahasia456');
  await app.press('Login');
  await app.waitForRoute('HomeStack');
});

// The second path carries a query that must not end up in the parameters: only the transaction's
// number is expected.
test.each([
  ['landing-page/landing-finance', 'loan-available', undefined],
  ['order/INV-0003?source=email', 'detailTransaction', { transaction_id: 'INV-0003' }],
])('the link %s from before the sign-in opens above the tabs', async (path, route, params) => {
  const app = await openApp('login');
  // Opened while nobody is signed in, so the link has to be kept until the gate has reset the
  // navigation to the drawer and opens it on top.
  await act(async () => void links.open(`vornaseller://${path}`));
  await app.type('Email', 'budi@majujaya.example');
  await app.type('Kata sandi', 'Rahasia123');
  await app.press('Login');
  await app.waitForRoute(route);
  expect(app.route()?.params).toEqual(params);
  // The drawer must lie below the linked screen, so that going back leads to the tabs.
  expect(app.screens()).toEqual(['drawer', route]);
});

test('the gate leaves the data-completion wizard above it alone', async () => {
  const app = await openApp('gate', { signedIn: true, seed: 'new' });
  await app.press('Selanjutnya');
  await app.waitForRoute('complete');
  await act(async () => {
    // Makes the seller complete while the wizard covers the gate. The gate leads on only when it
    // has the focus, so the wizard must still be there afterwards; going back gives the gate the
    // focus and with it the way to the tabs.
    app.store.dispatch({ type: 'COMPLETE_DATA', payload: true });
  });
  expect(app.route()?.name).toBe('complete');
  await act(async () => nav.goBack());
  await app.waitForRoute('HomeStack');
});

test('a seller whose profile could not be loaded can try again from the gate', async () => {
  const app = await openApp('login');
  // The sign-in itself succeeds and only the first loading of the profile fails, so the seller
  // reaches the gate with an error, and the retry gets a normal answer.
  app.market.control.route({ method: 'GET', path: '/seller/profile', drop: true, times: 1 });
  await app.type('Email', 'budi@majujaya.example');
  await app.type('Kata sandi', 'Rahasia123');
  await app.press('Login');
  await app.waitFor('Data belum dapat dimuat');
  // This seller does have a company, so being told to prepare its data would be wrong.
  expect(app.sees('Persiapkan Data')).toBe(false);
  await app.press('Coba Lagi');
  await app.waitForRoute('HomeStack');
});

test('a new seller who has signed in with the wrong account can sign out', async () => {
  const app = await openApp('gate', { signedIn: true, seed: 'new' });
  // A pattern, because the text of the link begins with a space.
  await app.press(/Keluar/);
  await app.press('Ya');
  // The first screen of a phone on which the app was never opened signed out.
  await app.waitForRoute('register');
  expect(app.store.getState().core.auth).toBeNull();
});

test.each([
  ['the same seller', 'siti@rahayu.example', true],
  ['another seller', 'ani@rahayu.example', false],
])('what was introduced before is remembered for %s', async (_, email, isKnown) => {
  const app = await openApp('gate', { signedIn: true, seed: 'new' });
  await storeData(VAR_STORAGE.INCOME_BALANCE, 'true');
  expect(await isIntroduced(VAR_STORAGE.INCOME_BALANCE)).toBe(true);
  // Has to run before the sign-out, while the seller to whom the introduction belongs is still
  // signed in.
  await keepIntroduced(VAR_STORAGE.INCOME_BALANCE);
  await app.press(/Keluar/);
  await app.press('Ya');
  await app.waitForRoute('register');
  const [siti] = app.market.state.accounts;
  // Turns the market's first account into the seller of the row. With the old _id it is still the
  // same seller; with "user-ani" it is another one, who must not inherit what was introduced. The
  // password isn't touched, so both rows sign in with the same one.
  if (siti) Object.assign(siti.user, { email, _id: isKnown ? siti.user._id : 'user-ani' });
  await act(async () => nav.navigate('login'));
  await app.type('Email', email);
  await app.type('Kata sandi', 'Rahasia123');
  await app.press('Login');
  // Waits for the gate's page, so that the new sign-in is complete before the mark is read.
  await app.waitFor('Persiapkan Data');
  expect(await isIntroduced(VAR_STORAGE.INCOME_BALANCE)).toBe(isKnown);
});
