/*
 * Hands loseAnswers the changes a seller makes around tax invoices, each as a case about an answer
 * that gets lost. In each case open brings the app to just before the last press, write names the
 * request, press ends in it, and truth is the text that a done change shows. Cases with a form
 * also have correct, which enters something else. Two helpers share the way there: one starts on
 * the tax invoice screen, the other on an order with an issued invoice.
 */
import { act } from '@testing-library/react-native';
import { FEATURE_FLAG } from '../../core/flags/featureFlag';
import { nav } from '../../core/navigation/navigation';
import { ORDER_NOTICES } from '../../sandbox/seed/orderNotices';
import { fileOf, openDevice } from '../device';
import { invoiceOf } from '../invoiceOf';
import { openApp } from '../openApp';
import { loseAnswers } from './lostAnswer';

const NSFP = '/seller/efaktur/nsfp';
const ACTIVATION = { method: 'POST', path: '/seller/efaktur/activation' } as const;

/**
 * The flag is set before the app starts, so that the first render has it already. The notice
 * counts as seen, or it could cover what is pressed next.
 */
async function openTax(open: string | RegExp) {
  FEATURE_FLAG.EFAKTUR = true;
  const app = await openApp('tax-invoice', { signedIn: true, seen: ['nsfp_efaktur'] });
  await app.press(open);
  return app;
}

/** An order whose tax invoice the marketplace issued, with what can be done with that. */
async function openIssued(press: string) {
  Object.assign(FEATURE_FLAG, { EFAKTUR: true, EFAKTUR_REVISION: true, EFAKTUR_CANCEL: true });
  // Starts on another screen, since the order's own must open only after the marketplace has
  // issued the invoice.
  const app = await openApp('help', { signedIn: true, seen: ORDER_NOTICES });
  const { invoice_number: transaction_id } = app.market.act.taxInvoiceIsIssued('receivedTempo');
  await act(async () => nav.navigate('detailTransaction', { transaction_id }));
  await app.press(press);
  return app;
}

loseAnswers([
  {
    name: 'serial numbers are entered',
    write: { method: 'POST', path: NSFP },
    async open() {
      const app = await openTax('Tambah NSFP');
      await app.type('Nomor Seri Faktur Pajak', '0012400000077');
      await app.press('Pastikan nomor yang diisi sudah benar karena tidak bisa diubah.');
      await app.press('Simpan');
      return app;
    },
    press: ['Lanjutkan'],
    // Presses find only what is in the top dialog, so the question has to go before the field can
    // be reached. The last press brings it back, ready for Lanjutkan.
    async correct(app) {
      await app.press('Batal');
      await app.type('Nomor Seri Faktur Pajak', '0012400000078');
      await app.press('Simpan');
    },
    truth: 'Stok NSFP (6)',
  },
  {
    name: 'a serial number is deleted',
    write: { method: 'DELETE', path: `${NSFP}/nsfp-21` },
    // The digit tells a number's own button, such as Hapus 002-40.00000021, from the plain Hapus
    // that confirms.
    open: () => openTax(/^Hapus \d/),
    press: ['Hapus'],
    // The question has closed.
    again: ['Hapus 002-40.00000021', 'Hapus'],
    truth: 'Stok NSFP (4)',
  },
  {
    name: 'e-Faktur is switched off',
    write: ACTIVATION,
    async open() {
      const app = await openTax('Menu sertifikat');
      await app.press('Deaktivasi Fitur E-Faktur');
      return app;
    },
    press: ['Ya, Deaktivasi'],
    truth: 'Fitur eFaktur Pajak Otomatis Sudah Dinonaktifkan.',
  },
  {
    name: 'a certificate is handed in',
    write: { method: 'POST', path: '/seller/efaktur/upload-sertel' },
    async open() {
      openDevice([fileOf('perusahaan.p12', '')]);
      const app = await openTax('Menu sertifikat');
      await app.press('Perbarui Sertifikat');
      await app.press('Lanjutkan');
      await app.press('Klik untuk unggah dokumen');
      await app.type('Passphrase', 'RahasiaSertifikat');
      return app;
    },
    press: ['Simpan'],
    correct: (app) => app.type('Passphrase', 'RahasiaBenar'),
    truth: 'Pengajuan Sedang Diproses!',
  },
  {
    name: 'a tax invoice is corrected',
    write: { method: 'POST', path: `/seller/efaktur/revision/${invoiceOf('receivedTempo')}` },
    // The order must be the one that the path of write is made from. The first Simpan belongs to
    // the way there; only the second is the press under test.
    async open() {
      const app = await openIssued('Revisi Faktur Pajak PPN');
      await app.type('Masukkan nama penandatangan', 'Rina Wijaya');
      await app.press('Simpan');
      return app;
    },
    press: ['Simpan'],
    async correct(app) {
      await app.press('Sebelumnya');
      await app.type('Masukkan nama penandatangan', 'Rina Wijayanti');
      await app.press('Simpan');
    },
    truth: 'E-faktur behasil direvisi.',
  },
  {
    name: 'the cancellation of a tax invoice is asked for',
    write: { method: 'PUT', path: `/seller/efaktur/cancel/${invoiceOf('receivedTempo')}` },
    async open() {
      const app = await openIssued('Hapus Faktur Pajak PPN');
      await app.press('Ya, Batalkan');
      await app.press('Kesalahan NPWP');
      return app;
    },
    press: ['Simpan'],
    correct: (app) => app.press('Kesalahan Alamat'),
    truth: 'Pembatalan dalam proses.',
  },
]);
