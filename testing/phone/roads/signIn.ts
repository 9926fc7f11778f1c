import { press, see, type } from '../hands.ts';

export async function road() {
  await press('Masuk');
  await type('Email', 'budi@majujaya.example');
  await type('Kata sandi', 'Rahasia1234');
  await press('Login');
  await press('Tutup pesan');
  await type('Kata sandi', 'Rahasia123');
  await press('Login');
  await see('Beranda');
}
