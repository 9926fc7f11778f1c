/*
 * Loses the answers to a withdrawal and to storing a bank account, the latter for a seller from
 * each of two seeds. Both need the password; the account also needs a code from the outbox, so
 * entering that code is its last step.
 */
import { openApp } from '../openApp';
import { loseAnswers, type App } from './lostAnswer';

async function enterPassword(app: App) {
  await app.type('Kata Sandi', 'Rahasia123');
  await app.press('Konfirmasi dan Simpan');
}

/** Up to the code that the seller gets by e-mail. */
async function enterAccount(app: App, bank = 'Bank Samudra Raya') {
  // The label depends on whether an account is stored already; the pattern takes either.
  await app.press(/^(Ubah|Tambahkan) Nomor Rekening$/);
  await app.press(/^Bank, /);
  await app.press(bank);
  await app.type('Nomor Rekening', '1234567890');
  await app.press('Cek');
  await app.press('Simpan');
  await enterPassword(app);
  await app.press('E-Mail');
  await app.waitFor('Masukkan Kode Verifikasi');
}

/**
 * Reads the newest message at the moment of typing, so a second try uses the code that was sent
 * for it.
 */
const enterCode = (app: App) =>
  app.type('Kode verifikasi', app.market.control.outbox().at(-1)?.token ?? '');

loseAnswers([
  {
    name: 'the balance is withdrawn',
    write: { method: 'POST', path: '/disbursement/seller/seller-income/withdraw' },
    async open() {
      const app = await openApp('income-balance-detail', { signedIn: true });
      // Waits for an amount that doesn't start with 0, so the balance is there before it is
      // withdrawn.
      await app.waitFor(/^Rp [1-9]/);
      await app.press('Tarik Saldo');
      await app.waitFor(/A\/N/);
      await app.press('Tarik Saldo');
      await app.press('Kata Sandi');
      return app;
    },
    press: enterPassword,
    // The history says what became of it, and the balance is empty.
    again: ['Tutup'],
    refusal: 'Tarik Saldo Gagal',
    truth: /^(Penarikan Diproses!|-Rp17\.626\.350)$/,
  },
  ...(['seller', 'new'] as const).map((seed) => ({
    name: `the bank account of the ${seed} is stored`,
    write: { method: 'PUT', path: '/disbursement/bank-account' } as const,
    async open() {
      const app = await openApp('bank', { signedIn: true, seed });
      await enterAccount(app);
      return app;
    },
    press: enterCode,
    // Starts over from the bank's name, which has a new code sent.
    async again(app: App) {
      await enterAccount(app);
      await enterCode(app);
    },
    truth: /^Rekening Anda Berhasil/,
  })),
]);
