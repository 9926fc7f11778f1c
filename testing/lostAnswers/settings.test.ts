/*
 * Feeds loseAnswers three settings: the company's profile, the banner and a payment term. The
 * profile is a form with a save button, while the other two send their write from the press on the
 * setting itself. The banner needs its stored state prepared first, so its app starts on an
 * unrelated screen.
 */
import { screen } from '@testing-library/react-native';
import { openApp } from '../openApp';
import { settle } from '../time';
import { loseAnswers } from './lostAnswer';

loseAnswers([
  {
    name: 'the company’s profile is changed',
    write: { method: 'PATCH', path: '/seller/profile' },
    async open() {
      const app = await openApp('companyProfile', { signedIn: true });
      // Typing waits for the form's notice and a short pause after it, so the name goes into a
      // form that has finished appearing.
      await app.waitFor(/^Nama Perusahaan akan/);
      await settle(200);
      await app.type('Nama Perusahaan', 'Toko Uji');
      return app;
    },
    press: ['Simpan'],
    // Lengthens the name, so the corrected profile differs from the first.
    correct: (app) => app.type('Nama Perusahaan', 'Toko Uji Coba'),
    truth: 'Profil perusahaan berhasil diubah',
  },
  {
    name: 'the banner is switched on',
    write: { method: 'PATCH', path: '/seller/setting/banner' },
    async open() {
      const app = await openApp('payment-status', { signedIn: true });
      const banner_image = 'files.umkm.example/seed/banner-promo-lama.png';
      const banner = { banner_image, is_banner_active: false };
      // Merged into the decoration, so its other fields stay. A picture is present while the
      // banner is off, which leaves only the switch to press. The screen is opened afterwards, to
      // load this state.
      Object.assign(app.market.account().decoration, banner);
      await app.open('store-decoration');
      return app;
    },
    press: ['Banner Toko'],
    again: ['Simpan'],
    // The form is as it is stored.
    truth: () => screen.findByRole('button', { name: 'Simpan', disabled: true }),
  },
  {
    name: 'a payment term is switched on',
    write: { method: 'PATCH', path: '/seller/payment-due-date' },
    // No setup beyond opening the screen: the press on the term is itself the change.
    open: () => openApp('payment-period', { signedIn: true }),
    press: ['21 Hari'],
    truth: 'Berhasil diaktifkan.',
  },
]);
