/*
 * Feeds loseAnswers both directions of a store holiday, closing and opening again. They write to
 * the same path, so the truth tells them apart: it is the button for the opposite action.
 */
import { openApp } from '../openApp';
import { loseAnswers } from './lostAnswer';

/**
 * as const keeps 'POST' a literal type; without it the shared constant would widen to string.
 */
const write = { method: 'POST', path: '/seller/schedule/close' } as const;

loseAnswers([
  {
    name: 'a store holiday is saved',
    write,
    open: () => openApp('set-holiday-date', { signedIn: true }),
    press: ['Simpan'],
    truth: 'Buka Toko',
  },
  {
    name: 'a store on holiday opens again',
    write,
    async open() {
      const app = await openApp('profile', { signedIn: true });
      const close_date = ['2024-08-05T02:00:00.000Z', '2024-08-06T02:00:00.000Z'];
      // The holiday is put straight into the market's account before the schedule is opened, so
      // that screen loads a closed store. This is why the app starts on the profile.
      app.market.account().schedule = { is_closed: true, close_date };
      await app.open('operational-schedule');
      return app;
    },
    press: ['Buka Toko'],
    truth: 'Atur Tanggal Libur',
  },
]);
