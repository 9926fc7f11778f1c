/*
 * Feeds loseAnswers the changes to how a store ships: the pickup address, the couriers and the
 * places where buyers collect. Saving may close the screen or leave it showing what is stored, so
 * a repeat cannot simply press the same labels. again therefore finds its way back to the form or
 * checks what is on screen before it presses.
 */
import { act } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { openApp } from '../openApp';
import { settle } from '../time';
import { loseAnswers, pressAll, type App } from './lostAnswer';

/**
 * The couriers' path repeats the last word: `${SETTINGS}/shipment` is /seller/shipment/shipment.
 */
const SETTINGS = '/seller/shipment';
const SEEN = ['info_active_self_courier', 'info_radius_self_courier'];

/** Above another screen, to which a saved one returns. */
async function open() {
  const app = await openApp('payment-status', { signedIn: true, seen: SEEN });
  await act(async () => nav.navigate('shipment'));
  await app.waitFor('Pengiriman Maksimum');
  // The pause follows the wait for the text, so the first press meets a screen that has come to
  // rest.
  await settle(600);
  return app;
}

/**
 * Shared by open and again, so a repeat enters the very same address after reaching the form anew.
 */
async function typeAddress(app: App) {
  await app.open('updateAddress');
  // The stored district has to be on screen before the street is typed, so that typing does not
  // run ahead of the loading.
  await app.waitFor('DKI Jakarta, Jakarta Selatan, Kebayoran Baru');
  await app.type('Alamat Lengkap', 'Jl. Panglima Polim No. 5');
}

loseAnswers([
  {
    name: 'the address is changed at which couriers fetch parcels',
    write: { method: 'PUT', path: '/seller/profile/update-address' },
    async open() {
      const app = await openApp('payment-status', { signedIn: true });
      await typeAddress(app);
      return app;
    },
    press: ['Simpan'],
    // Its screen has closed.
    async again(app) {
      // The first try may have been stored though its answer was lost. The same address then
      // changes nothing, which is why truth also accepts "tidak ada perubahan data".
      await typeAddress(app);
      await app.press('Simpan');
    },
    truth: /^Alamat penjemputan berhasil diubah|tidak ada perubahan data/,
  },
  {
    name: 'the store’s couriers are saved',
    write: { method: 'PUT', path: `${SETTINGS}/shipment` },
    open,
    press: ['Layanan Kilat Ekspres', 'Kargo', 'Simpan'],
    // The page shows what is stored, once it could be loaded.
    async again(app) {
      // Without the courier on screen, "Simpan" is pressed first to get the page back.
      if (!app.sees('Kilat Ekspres')) await pressAll(app, 'Simpan');
      // The two services are pressed only if they do not already count as chosen, since a second
      // press could undo the choice.
      if (!app.sees(/2 layanan terpilih/)) await pressAll(app, 'Layanan Kilat Ekspres', 'Kargo');
      await app.press('Simpan');
    },
    truth: 'Pengiriman telah disimpan.',
  },
  {
    name: 'the store’s places are switched off',
    write: { method: 'PUT', path: `${SETTINGS}/pickup-shipment/activation/:id` },
    open,
    press: ['Ambil di Tempat', 'Simpan'],
    again: ['Simpan'],
    truth: 'Pengiriman telah disimpan.',
  },
  {
    name: 'a place is added',
    write: { method: 'PUT', path: `${SETTINGS}/pickup-shipment/add-address/:id` },
    async open() {
      // Calls the function at the top of the module, not itself: a method in an object literal
      // does not bind its own name.
      const app = await open();
      await app.press('Tambah Alamat Lain');
      await app.type('Nama Alamat', 'Kios Pasar');
      await app.type('Detail Lokasi Alamat', 'Pasar Baru Blok C');
      return app;
    },
    press: ['Simpan'],
    // Moves the place from Blok C to Blok D and keeps its name.
    correct: (app) => app.type('Detail Lokasi Alamat', 'Pasar Baru Blok D'),
    truth: 'Alamat Ambil di Tempat berhasil ditambah',
  },
]);
