/*
 * Lists changes to a seller's money as data: withdrawing the balance, and storing a bank account
 * under two different seeds. In each case open brings the app to just before the request, press
 * takes the last step, and truth is the text that shows the change went through. The password step
 * is shared, but it ends the withdrawal and comes midway through the bank account.
 */
import { openApp } from '../openApp';
import type { App, LostAnswer } from './lostAnswer';

async function enterPassword(app: App) {
  await app.type('Kata Sandi', 'Rahasia123');
  await app.press('Konfirmasi dan Simpan');
}

export const money: LostAnswer[] = [
  {
    name: 'the balance is withdrawn',
    write: { method: 'POST', path: '/disbursement/seller/seller-income/withdraw' },
    async open() {
      const app = await openApp('income-balance-detail', { signedIn: true });
      // The amount must begin with a digit from 1 to 9, so "Rp 0" does not let the withdrawal
      // start.
      await app.waitFor(/^Rp [1-9]/);
      await app.press('Tarik Saldo');
      await app.waitFor(/A\/N/);
      await app.press('Tarik Saldo');
      await app.press('Kata Sandi');
      return app;
    },
    press: enterPassword,
    truth: 'Penarikan Diproses!',
  },
  ...(['seller', 'new'] as const).map((seed) => ({
    name: `the bank account of the ${seed} is stored`,
    write: { method: 'PUT', path: '/disbursement/bank-account' } as const,
    async open() {
      const app = await openApp('bank', { signedIn: true, seed });
      // The pattern takes either label, so one open serves both seeds.
      await app.press(/^(Ubah|Tambahkan) Nomor Rekening$/);
      await app.press(/^Bank, /);
      await app.press('Bank Samudra Raya');
      await app.type('Nomor Rekening', '1234567890');
      await app.press('Cek');
      await app.press('Simpan');
      await enterPassword(app);
      await app.press('E-Mail');
      await app.waitFor('Masukkan Kode Verifikasi');
      return app;
    },
    // The code is read when press runs, after open has asked for it by e-mail. The newest outbox
    // entry counts, and an empty outbox gives an empty string. Typing is the whole last step, with
    // no button after it.
    press: (app: App) =>
      app.type('Kode verifikasi', app.market.control.outbox().at(-1)?.token ?? ''),
    truth: /^Rekening Anda Berhasil/,
  })),
];
