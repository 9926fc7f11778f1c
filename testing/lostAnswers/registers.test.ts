/*
 * Feeds loseAnswers the changes to a company's registers: shareholders, staff, machines, documents
 * and capital. open goes as far as the last button, so press is a single label throughout. Where
 * correct is given, it swaps one field or the uploaded file, which makes the corrected request
 * differ from the first. The two deletions share a template and name their own steps for again,
 * because a repeat starts from the list and not from the question.
 */
import { fileOf, openDevice } from '../device';
import { openApp } from '../openApp';
import { loseAnswers } from './lostAnswer';

loseAnswers([
  {
    // An equal one is there already.
    name: 'a second Budi Santoso becomes a shareholder',
    write: { method: 'POST', path: '/seller/shareholders' },
    async open() {
      const app = await openApp('companyShareHolder', { signedIn: true });
      // Makes sure that the equal record has loaded before a second one is entered.
      await app.waitFor('Budi Santoso');
      await app.press('Tambah Pemegang Saham');
      await app.type('Nama Pemegang Saham', 'Budi Santoso');
      await app.type('Persentase Kepemilikan', '60');
      await app.press('Perseorangan');
      await app.press('Lokal');
      return app;
    },
    press: ['Simpan'],
    // The share goes from 60 to 55 while the name stays, so the name still cannot tell this record
    // from the one already there.
    correct: (app) => app.type('Persentase Kepemilikan', '55'),
    truth: 'Pemegang saham telah ditambahkan',
  },
  {
    name: 'somebody joins the staff',
    write: { method: 'POST', path: '/seller/human-resource' },
    async open() {
      // Each list serves one pick: open gets cv.pdf, and cv-benar.pdf is kept for correct.
      openDevice(
        [fileOf('cv.pdf', 'application/pdf')],
        [fileOf('cv-benar.pdf', 'application/pdf')],
      );
      const app = await openApp('formCompanySdm', { signedIn: true, from: 'companySdm' });
      await app.type('Nama', 'Pegawai Uji');
      await app.press('Tenaga Terampil');
      await app.type('Bidang SDM', 'Arsitek');
      await app.type('Pengalaman Bekerja', '5');
      await app.press('Klik untuk upload dokumen');
      await app.press('Dokumen');
      // The file's name shows that the form has taken it; saving earlier could send the form
      // without its document.
      await app.waitFor('cv.pdf');
      return app;
    },
    press: ['Simpan'],
    async correct(app) {
      // The first file has to go before the upload field can be pressed again.
      await app.press(/^Hapus/);
      await app.press('Klik untuk upload dokumen');
      await app.press('Dokumen');
      await app.waitFor('cv-benar.pdf');
    },
    truth: 'SDM telah ditambahkan.',
  },
  {
    name: 'a machine is changed',
    write: { method: 'PUT', path: '/seller/machine-equipment/machine-1' },
    async open() {
      const app = await openApp('tools', { signedIn: true });
      // The write path names machine-1, so the menu opened here must belong to that record.
      await app.press('Pilihan');
      await app.press('Ubah Mesin & Peralatan');
      await app.type('Nama Mesin/Alat', 'Gergaji Meja');
      return app;
    },
    press: ['Simpan'],
    // Types a longer name, so the corrected request differs from the one with "Gergaji Meja".
    correct: (app) => app.type('Nama Mesin/Alat', 'Gergaji Meja Besar'),
    truth: /^Mesin & peralatan telah diubah/,
  },
  {
    name: 'a document is given',
    write: { method: 'PATCH', path: '/seller/documents/tdp_file' },
    async open() {
      openDevice([fileOf('surat.pdf', 'application/pdf')]);
      // The same value goes into the param and the item's type, and it ends the write path above.
      // If one of them is changed, the others must follow.
      const document_type = 'tdp_file';
      const params = { document_type, item: { type: document_type, name: 'TDP' } };
      const app = await openApp('documentForm', { signedIn: true, from: 'document', params });
      await app.type('Nomor Dokumen', 'ABC123');
      await app.press('Klik untuk upload dokumen');
      await app.press('Dokumen');
      await app.waitFor('surat.pdf');
      // Pressed in place of entering a date, which completes the form.
      await app.press('Seumur Hidup');
      return app;
    },
    press: ['Simpan'],
    async correct(app) {
      // open lined up a single file, so the second one has to be supplied before the upload field
      // is pressed again.
      openDevice([fileOf('surat-benar.pdf', 'application/pdf')]);
      await app.press(/^Hapus/);
      await app.press('Klik untuk upload dokumen');
      await app.press('Dokumen');
      await app.waitFor('surat-benar.pdf');
    },
    truth: 'Berhasil mengubah dokumen',
  },
  {
    name: 'a document is given to the older server',
    write: { method: 'POST', path: '/add-document' },
    async open() {
      openDevice([fileOf('izin.pdf', 'application/pdf')]);
      const app = await openApp('formDoc', { signedIn: true, from: 'help' });
      await app.type('Nama Dokumen', 'Izin Usaha');
      await app.type('Nomor Dokumen', 'IU-1');
      // One press on the upload field is enough in this form; the choice "Dokumen", which the
      // other forms ask for, is not pressed.
      await app.press('Klik untuk upload dokumen');
      await app.press('Seumur Hidup');
      return app;
    },
    press: ['Simpan'],
    truth: /^Dokumen berhasil/,
  },
  ...(['companyShareHolder', 'tools'] as const).map((list) => ({
    name: `a record of ${list} is deleted`,
    write: {
      method: 'DELETE' as const,
      path: `/seller/${list === 'tools' ? 'machine-equipment/machine-1' : 'shareholders/shareholder-budi'}`,
    },
    // The map binds list: "tools" gives a path ending in machine-equipment/machine-1,
    // "companyShareHolder" one ending in shareholders/shareholder-budi. open already presses up to
    // the question, so press just confirms, while again walks the whole way from the menu.
    async open() {
      const app = await openApp(list, { signedIn: true });
      await app.press('Pilihan');
      await app.press(/^Hapus/);
      return app;
    },
    press: ['Yakin'],
    again: ['Pilihan', 'Hapus', 'Yakin'],
    truth: /(berhasil|telah) dihapus/,
  })),
  {
    name: 'the company’s capital is changed',
    write: { method: 'PUT', path: '/seller/capital' },
    async open() {
      const app = await openApp('modal', { signedIn: true });
      await app.type('Modal Dasar (Sesuai Akta)', '750000000');
      return app;
    },
    press: ['Simpan'],
    // Raises the amount from 750000000 to 850000000, so the two requests can be told apart.
    correct: (app) => app.type('Modal Dasar (Sesuai Akta)', '850000000'),
    truth: 'Modal perusahaan berhasil diperbaharui!',
  },
]);
