/*
 * Sends a refused licence application in again and loses the answer. The same record fills the
 * form and stands in the marketplace as the submission, so both sides start out equal.
 */
import { KBLI, REGIONS } from '../../sandbox/seed/licence';
import { openApp } from '../openApp';
import { loseAnswers } from './lostAnswer';

const [region] = REGIONS;

const REFUSED = {
  status: 'Ditolak',
  nama: 'Siti Rahayu',
  nomor_induk: '3174012345678901',
  tanggal_lahir: '1990-01-31',
  jenis_kelamin: 'P',
  telp: '6281234567890',
  daerah_id: region,
  total_modal_dasar: 50_000_000,
  kbli: KBLI[0],
  proyek_daerah_id: region,
  alamat: 'Jl. Melati No. 5',
  luas_tanah: '120',
  jumlah_tki_l: '8',
  jenis_produksi: 'Batik tulis',
  kapasitas: 900_000_000,
};

loseAnswers([
  {
    name: 'a refused licence application is revised',
    write: { method: 'PATCH', path: '/seller/update-seller-nib' },
    async open() {
      const params = { data: REFUSED };
      const app = await openApp('register-nib-form', { signedIn: true, params });
      app.market.account().licence.submission = REFUSED;
      // Goes through both steps of the form, up to the last question. `again` starts at "Simpan",
      // as the second step is still open then.
      await app.press('Selanjutnya');
      await app.press('Simpan');
      return app;
    },
    press: ['Ajukan Sekarang'],
    again: ['Simpan', 'Ajukan Sekarang'],
    // Makes the second application differ from the first in its address alone.
    correct: (app) => app.type('Detail Alamat', 'Jl. Mawar No. 6'),
    truth: 'Pengajuan daftar NIB telah dikirim.',
  },
]);
