import { press, see, type } from '../hands.ts';
import { clockStyle } from '../seen.ts';

export async function road() {
  await press('Masuk');
  await type('Email', 'budi@majujaya.example');
  await type('Kata sandi', 'Rahasia1234');
  await press('Login');
  await press('Tutup pesan');
  await type('Kata sandi', 'Rahasia123');
  await press('Login');
  await see('Beranda');
  // All pages are white, and so is the clock unless the app says otherwise.
  if (clockStyle() !== 'dark') throw new Error("Nobody can read the phone's clock");
}

/** The seller is still signed in, and can leave. */
export async function afterRestart() {
  await see('Beranda');
  await press('Akun');
  await press('Keluar');
  await press('Ya');
  await see('Login Penjual');
}
