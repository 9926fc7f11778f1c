/*
 * Plays the capital form through against the market behind the app: loading, saving, refusals and
 * lost answers. What the tests guard above all is that typed figures survive each answer, and that
 * saving stays closed until the stored record is known. Delays set on a route open a gap in which
 * the seller types or leaves.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

const PATH = '/seller/capital';
const AUTHORIZED = 'Modal Dasar (Sesuai Akta)';
const ISSUED = 'Modal Ditempatkan (Sesuai Akta)';

const save = () => expect(screen.getByRole('button', { name: 'Simpan' }));
/**
 * Compares the field's shown value, so the amount is given as formatted text, such as 'Rp7' for a
 * typed 7.
 */
const holds = (field: string, amount: string) =>
  expect(screen.getByLabelText(field)).toHaveProp('value', amount);

test('a change is saved, waits for the admins and shows beside the old figures', async () => {
  const app = await openApp('modal', { signedIn: true });
  await settle(100);
  // Mounting and gaining focus together may cause one load, not two.
  expect(app.market.control.requests(PATH)).toHaveLength(1);
  save().toBeDisabled();
  await app.type(AUTHORIZED, '0');
  expect(app.sees('Modal dasar wajib diisi')).toBe(true);
  save().toBeDisabled();
  await app.type(AUTHORIZED, '500000000');
  // 500,000,000 is the stored figure, so typing it back counts as no change. Only 600,000,000
  // opens the button.
  save().toBeDisabled();
  await app.type(AUTHORIZED, '600000000');
  app.market.control.clearRequests();
  await app.press('Simpan');
  await app.waitFor('Modal perusahaan berhasil diperbaharui!');
  expect(app.market.control.requests(PATH).map(({ method, body }) => [method, body])).toEqual([
    ['PUT', { authorized_capital: 600_000_000, issued_capital: 250_000_000 }],
    ['GET', {}],
  ]);
  // The field shows the proposed figure, and the stored one moves to the line below it.
  holds(AUTHORIZED, 'Rp600.000.000');
  expect(app.sees(/Data Sebelumnya: Rp500.000.000/)).toBe(true);
  await app.type(ISSUED, '1');
  // Now a change waits for the admins, so typing no longer opens the button.
  save().toBeDisabled();
});

test('an answer fills the fields that the seller has not changed since the last one', async () => {
  const app = await openApp('about', { signedIn: true });
  const { control, account } = app.market;
  // The load takes a second, so the 7 is typed before its answer. Settling for 1500 ms lets the
  // answer arrive: it fills the untouched field and leaves the 7.
  control.route({ method: 'GET', path: PATH, delayMs: 1000 });
  await app.open('modal');
  await app.type(ISSUED, '7');
  await settle(1500);
  holds(ISSUED, 'Rp7');
  holds(AUTHORIZED, 'Rp500.000.000');

  control.route({ method: 'PUT', path: PATH, delayMs: 1000 });
  await app.type(AUTHORIZED, '8');
  await app.press('Simpan');
  // Typed while the PUT with 8 and 7 is under way. The 9 has to outlive both the save and the
  // reload after it, yet must not be part of what was sent.
  await app.type(ISSUED, '9');
  await settle(3000);
  holds(ISSUED, 'Rp9');
  expect(account().capital.changes?.new_data).toEqual({ authorized_capital: 8, issued_capital: 7 });
});

test.each([
  ['a record', false],
  ['none', true],
])('nothing is saved before a load has answered, here with %s', async (_, withoutData) => {
  const app = await openApp('about', { signedIn: true });
  const { control } = app.market;
  control.route({ method: 'GET', path: PATH, withoutData });
  // This refusal meets the first load only; the retry gets the answer set above it, with or
  // without a record.
  control.route({ method: 'GET', path: PATH, refuse: 'Server sedang sibuk', times: 1 });
  await app.open('modal');
  await app.waitFor('Server sedang sibuk');
  await app.press('OK');
  await app.type(AUTHORIZED, '8');
  await app.type(ISSUED, '7');
  // Both fields are filled and changed, and still nothing may be saved, since no load has
  // succeeded.
  save().toBeDisabled();
  await app.press('Coba Lagi');
  await settle(100);
  expect(app.sees('Coba Lagi')).toBe(false);
  holds(AUTHORIZED, 'Rp8');
  save().toBeEnabled();
});

test('a failure is said once and loses nothing, also when the seller has left meanwhile', async () => {
  const app = await openApp('modal', { signedIn: true, from: 'finance' });
  const { control } = app.market;
  await settle(100);
  await app.type(ISSUED, '7');
  // With the request dropped, the app can't tell whether the figures were stored, so the message
  // says that they may have been.
  control.route({ method: 'PUT', path: PATH, drop: true, times: 2 });
  await app.press('Simpan');
  await app.waitFor(/mungkin sudah tersimpan/);
  await app.press('OK');
  control.route({ method: 'PUT', path: PATH, refuse: 'Modal terlalu kecil', times: 1 });
  await app.press('Simpan');
  await app.waitFor('Modal terlalu kecil');
  await app.press('OK');
  await app.waitUntilGone('Modal terlalu kecil');
  holds(ISSUED, 'Rp7');
  control.route({ method: 'PUT', path: PATH, refuse: 'Masih terlalu kecil', delayMs: 1000 });
  await app.press('Simpan');
  // Leaves while the PUT is still a second from its refusal. The dialog is gone with the screen,
  // so the failure comes as a notice that names what failed.
  await act(async () => nav.goBack());
  await app.waitFor('Modal perusahaan gagal tersimpan. Masih terlalu kecil');
});

test('the figures of before show with the word that the admins have refused a change', async () => {
  const app = await openApp('about', { signedIn: true });
  const { capital } = app.market.account();
  // Both sides are copies, made before the record itself is altered below; the record would
  // otherwise end up holding itself.
  const changes = { old_data: { ...capital }, new_data: { ...capital, issued_capital: 9 } };
  Object.assign(capital, { approval_status: 3, changes });
  await app.open('modal');
  await app.waitFor(/^Perubahan modal terakhir Anda ditolak/);
  // The refused 9 isn't shown; the field holds the stored figure and can be changed again.
  holds(ISSUED, 'Rp250.000.000');
  await app.type(ISSUED, '8');
  save().toBeEnabled();
});
