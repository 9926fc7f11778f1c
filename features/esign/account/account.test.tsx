/*
 * Runs the account screen in the whole app against a simulated marketplace, from the request for
 * an account to the list of documents. Most tests set the account or a rule for one route first,
 * then press and type as the seller would. The waits are set around the delays in useESign, so
 * changing a delay there means changing them here.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { VAR_STORAGE } from '../../../foundation/deviceStorage';
import { changeAppState } from '../../../platform/app/appState';
import { storage } from '../../../platform/storage/storage';
import { links } from '../../../platform/web/links';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

const BASE = '/seller/fulfillment/esign';
const ACCOUNT = { method: 'GET', path: `${BASE}/get-user-privy` };
const REGISTER = `${BASE}/register-user-privy`;

let opened: jest.SpyInstance;
beforeEach(() => {
  // Keeps the provider's page from really opening, and reports it as opened.
  opened = jest.spyOn(links, 'open').mockResolvedValue(true);
});
afterEach(() => opened.mockRestore());

/** Over another screen, once the marketplace has answered. */
async function open(status?: string, message?: string) {
  const app = await openApp('help', { signedIn: true });
  // Without a status the marketplace's own starting account stays, which the screen shows as not
  // yet registered.
  if (status) app.market.account().esign.account = { status, message, nama: 'Budi' };
  await app.open('esign');
  await app.waitFor('E-Sign & E-Meterai');
  await settle(100);
  return app;
}

test('the account is asked for once, with the e-mail in small letters and one zero before the number', async () => {
  const app = await open();
  await app.press('Aktifkan Sekarang');
  await app.type('Alamat Email', 'Uji@Toko.example');
  // Zeros at the start don't count as digits of the number, so three of them are still too short.
  await app.type('Nomor HP', '000');
  expect(app.sees('Nomor HP minimum 8 digit')).toBe(true);
  // Both spellings end as 81234567890 in the field; the single zero comes back only in the
  // request.
  for (const typed of ['+62 812-3456-7890', '081234567890']) {
    await app.type('Nomor HP', typed);
    expect(screen.getByLabelText('Nomor HP').props.value).toBe('81234567890');
  }
  // The delay keeps the first request under way while the second press comes.
  app.market.control.route({ method: 'POST', path: REGISTER, delayMs: 100 });
  const send = screen.getByRole('button', { name: 'Aktifkan Privy' });
  await userEvent.press(send);
  await userEvent.press(send);
  await settle(300);
  const sent = app.market.control.requests(REGISTER).map(({ body }) => body);
  expect(sent).toEqual([{ email: 'uji@toko.example', phone_number: '081234567890' }]);
  expect(opened).toHaveBeenCalledWith(expect.stringMatching(/\/outside\/privy\/registration$/));
});

// Two refusals with a message of their own, a server failure and a lost connection: after each the
// form can be sent again.
test.each([
  [{ refuse: 'Email sudah dipakai' }, 'Email sudah dipakai'],
  [{ refuse: 'Nomor HP sudah terdaftar', status: 422 }, 'Nomor HP sudah terdaftar'],
  [{ status: 504 }, 'Server Sedang Mengalami Gangguan'],
  [{ drop: true as const }, /^Yah.. Koneksi Anda terputus/],
])('the account that can’t be asked for leaves what was typed: %j', async (rule, text) => {
  const app = await open();
  await app.press('Aktifkan Sekarang');
  await app.type('Alamat Email', 'uji@toko.example');
  await app.type('Nomor HP', '81234567890');
  app.market.control.route({ method: 'POST', path: REGISTER, ...rule });
  await app.press('Aktifkan Privy');
  await app.waitFor(text);
  expect(screen.getByLabelText('Alamat Email').props.value).toBe('uji@toko.example');
  expect(screen.getByRole('button', { name: 'Aktifkan Privy' })).toBeEnabled();
});

// 'pending' is presented like no account at all. 'closed' is a status the app doesn't know, so it
// reports an error and falls back to the same button.
test.each([
  ['rejected', 'Foto KTP buram', ['Pengajuan Ditolak', 'Foto KTP buram', 'Ajukan Ulang di Privy']],
  ['pending', undefined, ['Aktifkan Sekarang']],
  ['closed', undefined, ['Internal server error', 'Aktifkan Sekarang']],
])('the account reads as it stands: %s', async (status, message, texts) => {
  const app = await open(status, message);
  for (const text of texts) expect(app.sees(text)).toBe(true);
});

test('the account leads on to the documents once it is accepted', async () => {
  const app = await open('waiting_verification');
  app.market.act.signerAcceptsAccount();
  await app.press('Update Status Pengajuan');
  // The congratulation comes 1000 ms after the answer: not yet at 900, but there after 600 more.
  await settle(900);
  expect(app.sees('Coba Sekarang')).toBe(false);
  await settle(600);
  await app.press('Coba Sekarang');
  // Start takes 500 + 2000 = 2500 ms, so at 2400 the screen is still the old one and at 3000 the
  // list has replaced it.
  await settle(2400);
  expect(app.route()?.name).toBe('esign');
  await settle(600);
  expect(app.route()?.name).toBe('esign-list');
  expect(app.screens()).not.toContain('esign');
  expect(app.sees(/\(VRN4821\)/)).toBe(true);
  // The flag on the profile is what lets the next visit skip the congratulation.
  expect(app.market.account().user.seller?.flagging).toContain('privy_registered');
  expect(await storage.get(VAR_STORAGE.ESIGN)).toContain('vrn4821');
});

test('the account leads nobody on who has left', async () => {
  // With the flag already seen, the screen would move on by itself 2000 ms after the answer.
  const app = await openApp('help', { signedIn: true, seen: ['privy_registered'] });
  app.market.account().esign.account = { status: 'registered' };
  await app.open('esign');
  // Leaves in the middle of those 2000 ms; the wait after it outlasts the rest.
  await settle(1000);
  await act(async () => nav.goBack());
  await settle(3000);
  expect(app.screens()).toEqual(['help']);

  // Nor does an answer that comes after the seller has left.
  app.market.control.route({ ...ACCOUNT, delayMs: 500 });
  await app.open('esign');
  // Leaves at 200 ms, before the answer at 500; the 4000 ms then cover the answer and the move
  // that it must not start.
  await settle(200);
  await act(async () => nav.goBack());
  await settle(4000);
  expect(app.screens()).toEqual(['help']);
});

test('the account that can’t be read says so', async () => {
  const app = await openApp('help', { signedIn: true });
  app.market.control.route({ ...ACCOUNT, refuse: 'Layanan sedang dipelihara' });
  await app.open('esign');
  await app.waitFor('Layanan sedang dipelihara');
  // Whether there is an account nobody knows.
  app.market.control.clearRoutes();
  // Set only after the failed read, so the heading below proves that the button asked again.
  app.market.account().esign.account = { status: 'waiting_verification' };
  await app.press('Coba Lagi');
  await app.waitFor('Pengajuan Sedang Diproses!');
});

test('who comes back from the provider’s page sees how far the account is', async () => {
  const app = await open();
  await app.press('Aktifkan Sekarang');
  await app.type('Alamat Email', 'uji@toko.example');
  await app.type('Nomor HP', '0812');
  await app.press('Aktifkan Privy');
  await app.waitFor('Nomor HP minimum 8 digit');
  // The number was too short, so nothing may have reached the marketplace.
  expect(app.market.control.requests(REGISTER)).toEqual([]);
  await app.type('Nomor HP', '081234567890');
  await app.press('Aktifkan Privy');
  await app.waitUntilGone('Lengkapi Data Pribadi');
  // The first return finds 'waiting_otp', which changes nothing on the screen; the second must
  // still ask again.
  for (const status of ['waiting_otp', 'waiting_verification']) {
    await act(async () => changeAppState('background'));
    // Changed while the app is in the background, so only a read on return can find it.
    app.market.account().esign.account = { status };
    await act(async () => changeAppState('active'));
    await settle(500);
  }
  await app.waitFor('Pengajuan Sedang Diproses!');
});
