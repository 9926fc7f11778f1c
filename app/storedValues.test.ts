/*
 * Makes sure that a value stored under looser rules doesn't stop the seller from changing
 * something else in the same form. Each case puts such a value into the sandbox account, opens the
 * form, changes another field and saves. The message of success shows that the old value was let
 * through.
 */
import type { RouteKey } from '../core/navigation/params';
import type { Account } from '../sandbox/seed/account.types';
import { fileOf, openDevice } from '../testing/device';
import { openApp } from '../testing/openApp';

type Case = {
  /** Stored as no rule would let it in today. */
  store: (account: Account) => void;
  open: RouteKey;
  press?: (string | RegExp)[];
  /**
   * Spread into app.type, so the label of the field comes first and the new text second.
   */
  change: [field: string, text: string];
  saved: string | RegExp;
};

/**
 * The keys become the names of the tests, so they are worded to go before "bars no other change".
 */
const FORMS: Record<string, Case> = {
  'a company whose name has more than 50 letters, and "-" for a website': {
    // The name has 67 characters: 3 for "PT ", 6 times 10, and 4 for "Jaya".
    store: ({ user }) =>
      Object.assign(user.seller ?? {}, { name: `PT ${'Sejahtera '.repeat(6)}Jaya`, website: '-' }),
    open: 'companyProfile',
    change: ['Alamat Lengkap', 'Jl. Melati No. 7'],
    saved: 'Profil perusahaan berhasil diubah',
  },
  'an owner with a short first name': {
    store: ({ user }) => Object.assign(user.profile, { name: 'M. Iqbal' }),
    open: 'editProfile',
    change: ['No Handphone', '81298765432'],
    saved: 'Profile berhasil dirubah',
  },
  'a shareholder with a title': {
    store: ({ registers }) =>
      Object.assign(registers.shareholders[0] ?? {}, { name: 'H. Ahmad Fauzi' }),
    open: 'companyShareHolder',
    press: ['Pilihan', 'Ubah Pemegang Saham'],
    change: ['Persentase Kepemilikan', '55'],
    saved: 'Pemegang saham telah diubah',
  },
  'a member of the staff with a degree': {
    store: ({ registers }) =>
      Object.assign(registers.human_resources[0] ?? {}, { name: 'Rina, S.T.' }),
    open: 'companySdm',
    press: ['Lihat Detail', 'Ubah SDM'],
    change: ['Pengalaman Bekerja', '13'],
    saved: 'SDM telah diubah.',
  },
  'a job of a client with a dot': {
    store: ({ registers }) =>
      Object.assign(registers.work_experiences[0] ?? {}, { employer: 'PT. Maju' }),
    open: 'jobExp',
    press: ['Lihat Detail', 'Ubah'],
    change: ['Nama Pekerjaan', 'Pengadaan Kursi'],
    saved: 'Pengalaman pekerjaan telah diubah.',
  },
};

test.each(Object.entries(FORMS))('%s bars no other change', async (_, form) => {
  openDevice([fileOf('a.pdf', 'application/pdf')]);
  const app = await openApp('about', { signedIn: true });
  // Has to come before the form is opened, which is why the app starts on another page.
  form.store(app.market.account());
  await app.open(form.open);
  for (const name of form.press ?? []) await app.press(name);
  await app.type(...form.change);
  await app.press('Simpan');
  await app.waitFor(form.saved);
});
