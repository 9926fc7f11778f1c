/*
 * Withdraws the balance, giving a wrong password first. The field must still be there for the
 * right one, which then lets the withdrawal through.
 */
import { controls, press, see, signIn, type } from '../hands.ts';

export async function road() {
  await signIn();
  controls().open('income-balance-detail', {
    openTooltip: false,
    backHandlerBalance: () => undefined,
  });
  await press('Tarik Saldo');
  await press('Tarik Saldo');
  await press('Kata Sandi');
  await type('Masukkan Kata Sandi Anda', 'Rahasia999');
  await press('Konfirmasi dan Simpan');
  await type('Masukkan Kata Sandi Anda', 'Rahasia123');
  await press('Konfirmasi dan Simpan');
  await see('Penarikan Diproses!');
}
