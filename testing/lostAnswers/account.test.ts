/*
 * Hands five changes of a seller's account to `loseAnswers`, which opens each one afresh for
 * several kinds of broken answer. An `open` stops just short of the request in `write`, `press`
 * sends it, and `truth` then has to show on the screen. Whatever an `open` sets up must therefore
 * work again on every run.
 */
import { act, waitFor } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { getTNCStatusReset } from '../../core/session/terms';
import { openApp } from '../openApp';
import { loseAnswers } from './lostAnswer';

loseAnswers([
  {
    name: 'the password is changed',
    write: { method: 'PUT', path: '/seller/account/reset_password' },
    async open() {
      const app = await openApp('changePassword', { signedIn: true });
      await app.waitUntilGone('Memuat');
      await app.type('Kata Sandi Lama', 'Rahasia123');
      await app.type('Kata Sandi Baru', 'Baru12345');
      await app.type('Ulangi Kata Sandi Baru', 'Baru12345');
      return app;
    },
    press: ['Simpan'],
    truth: 'Kata Sandi Berhasil Diubah',
  },
  {
    name: 'the account is deleted',
    write: { method: 'PUT', path: '/seller/delete-account' },
    // Stops with the confirmation open, so that "Ya" alone sends the request. After an unsure end
    // `again` starts one step earlier, with "Konfirmasi".
    async open() {
      const app = await openApp('account-delete', { signedIn: true });
      await app.type('Kata Sandi', 'Rahasia123');
      await app.type('Konfirmasi Kata Sandi', 'Rahasia123');
      await app.press('Konfirmasi');
      return app;
    },
    press: ['Ya'],
    again: ['Konfirmasi', 'Ya'],
    // The marketplace no longer knows who asks for it a second time.
    truth: (app) => waitFor(() => expect(app.route()?.name).toMatch(/^(register|login)$/)),
  },
  {
    name: 'the owner’s name is changed',
    write: { method: 'PATCH', path: '/seller/account' },
    async open() {
      const app = await openApp('editProfile', { signedIn: true });
      await app.waitUntilGone('Memuat');
      await app.type('Nama Lengkap Pemilik Perusahaan', 'Pemilik Uji');
      return app;
    },
    press: ['Simpan'],
    // Used where the first request is cut off: the second press then sends "Pemilik Benar", and
    // the result is compared with a smooth run that got the same correction.
    correct: (app) => app.type('Nama Lengkap Pemilik Perusahaan', 'Pemilik Benar'),
    truth: 'Profile berhasil dirubah',
  },
  {
    name: 'new terms are agreed to',
    write: { method: 'POST', path: '/user/tnc/agree' },
    async open() {
      const app = await openApp('help', { signedIn: true });
      // The marketplace has to hold the missing consent before the app's status is reset; privacy
      // stays agreed, so only the terms are open.
      app.market.account().terms = { tnc: false, privacy: true };
      await act(async () => app.store.dispatch(getTNCStatusReset()));
      // Each value gets its own `act`, so React can render and run effects on false before true
      // arrives. In a single `act` the two could be batched and the change go unnoticed.
      for (const payload of [false, true]) {
        await act(async () => app.store.dispatch({ type: 'COMPLETE_DATA', payload }));
      }
      await app.press('Saya sudah membaca dan menyetujui');
      return app;
    },
    press: ['Setuju'],
    truth: (app) => app.waitUntilGone('Syarat & Ketentuan Baru'),
  },
  {
    name: 'a new account is activated',
    write: { method: 'POST', path: '/activate-account' },
    async open() {
      const app = await openApp('login');
      // Registers directly with the marketplace, since only the activation is tested here.
      await app.market.app.request('/api/register', {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({
          email: 'siti@toko.example',
          name: 'Siti',
          phone_number: '62812345',
        }),
      });
      // The newest message in the outbox carries the token that the activation screen is opened
      // with.
      const { token } = app.market.control.outbox().at(-1) ?? {};
      await act(async () => nav.navigate('activate', { token }));
      await app.type('Kata Sandi', 'Rahasia123');
      await app.type('Konfirmasi Kata Sandi', 'Rahasia123');
      return app;
    },
    press: ['Simpan'],
    // Both fields change together, to "Rahasia1234", so that the password and its confirmation
    // still match.
    async correct(app) {
      await app.type('Kata Sandi', 'Rahasia1234');
      await app.type('Konfirmasi Kata Sandi', 'Rahasia1234');
    },
    truth: 'Pendaftaran Berhasil',
  },
]);
