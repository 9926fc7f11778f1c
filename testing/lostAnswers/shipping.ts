/*
 * Exports the shipping cases as a list: the pickup address, the couriers, switching the places off
 * and adding one. Three of them share one open, which stops on the loaded shipping screen, and
 * their press does the rest. The address has an open of its own that already types the new street,
 * so its press just saves.
 */
import { act } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { openApp } from '../openApp';
import { settle } from '../time';
import type { LostAnswer } from './lostAnswer';

/**
 * Completed by each path: `${SETTINGS}/pickup-shipment/activation/:id` starts with
 * /seller/shipment/pickup-shipment.
 */
const SETTINGS = '/seller/shipment';
const SEEN = ['info_active_self_courier', 'info_radius_self_courier'];

/** Above another screen, to which a saved one returns. */
async function open() {
  const app = await openApp('payment-status', { signedIn: true, seen: SEEN });
  // Navigates from the first screen instead of opening this one directly, which leaves a screen
  // below to go back to. act has the updates applied before the wait begins.
  await act(async () => nav.navigate('shipment'));
  await app.waitFor('Pengiriman Maksimum');
  // The text can be there while the screen is still coming in, so a pause follows before the
  // caller presses.
  await settle(600);
  return app;
}

export const shipping: LostAnswer[] = [
  {
    name: 'the address is changed at which couriers fetch parcels',
    write: { method: 'PUT', path: '/seller/profile/update-address' },
    async open() {
      const app = await openApp('updateAddress', { signedIn: true, from: 'payment-status' });
      // Waits for the stored district, so the street is typed into a form that has its data.
      await app.waitFor('DKI Jakarta, Jakarta Selatan, Kebayoran Baru');
      await app.type('Alamat Lengkap', 'Jl. Panglima Polim No. 5');
      return app;
    },
    press: ['Simpan'],
    truth: 'Alamat penjemputan berhasil diubah',
  },
  {
    name: 'the store’s couriers are saved',
    write: { method: 'PUT', path: `${SETTINGS}/shipment` },
    open,
    press: ['Layanan Kilat Ekspres', 'Kargo', 'Simpan'],
    truth: 'Pengiriman telah disimpan.',
  },
  {
    name: 'the store’s places are switched off',
    write: { method: 'PUT', path: `${SETTINGS}/pickup-shipment/activation/:id` },
    open,
    press: ['Ambil di Tempat', 'Simpan'],
    truth: 'Pengiriman telah disimpan.',
  },
  {
    name: 'a place is added',
    write: { method: 'PUT', path: `${SETTINGS}/pickup-shipment/add-address/:id` },
    open,
    // A function and not a list of labels, because two fields are typed between the presses.
    // "Simpan" must come last, as it sends what was typed.
    async press(app) {
      await app.press('Tambah Alamat Lain');
      await app.type('Nama Alamat', 'Kios Pasar');
      await app.type('Detail Lokasi Alamat', 'Pasar Baru Blok C');
      await app.press('Simpan');
    },
    truth: 'Alamat Ambil di Tempat berhasil ditambah',
  },
];
