/*
 * Drives the job form and the job list through the whole app and checks both the messages and the
 * request bodies. One test adds a job with a proof of the wrong type first and the right one
 * second. The other saves a stored job without touching it and checks that no file is sent along.
 */
import { screen } from '@testing-library/react-native';
import { fileOf, openDevice } from '../../../testing/device';
import { openApp } from '../../../testing/openApp';

const PATH = '/seller/work-experience';
/**
 * Looks the button up afresh at each call, so it has to be called again after every change to the
 * form.
 */
const save = () => expect(screen.getByRole('button', { name: 'Simpan' }));

test('a job is added once all of it is given, its proof as a picture or PDF', async () => {
  const app = await openApp('formJobExp', { signedIn: true, from: 'jobExp' });
  // Two picks are prepared: the first press of "Dokumen" gets the text file, the second the PDF.
  openDevice([fileOf('kontrak.txt', 'text/plain')], [fileOf('kontrak.pdf', 'application/pdf')]);
  await app.type('Nama Pekerjaan', 'Proyek 1');
  await app.waitFor('Nama pekerjaan hanya dapat diinput menggunakan huruf dan spasi');
  await app.type('Nama Pekerjaan', 'Renovasi Kantor');
  await app.type('Pemberi Pekerjaan', 'PT Maju Jaya');
  await app.type('Nilai Pekerjaan', '1500000');
  await app.press(/^Tahun Pekerjaan/);
  await app.press('2021');
  // Every other field is filled by now, so the missing proof alone keeps the button disabled.
  save().toBeDisabled();
  await app.press('Klik untuk upload dokumen');
  await app.press('Dokumen');
  await app.waitFor('Format lampiran tidak sesuai');
  // The refused file must not go out: the posts compared below hold a single body, the one with
  // the PDF.
  await app.press('Simpan');
  await app.press('kontrak.txt');
  await app.press('Dokumen');
  await app.press('Simpan');
  await app.waitFor('Pengalaman pekerjaan telah ditambahkan.');
  await app.waitFor('PT Maju Jaya • 2021');
  const posts = app.market.control.requests(PATH).filter(({ method }) => method === 'POST');
  expect(posts.map(({ body }) => body)).toEqual([
    {
      job_name: 'Renovasi Kantor',
      employer: 'PT Maju Jaya',
      job_value: '1500000',
      year: '2021',
      evidence: { name: 'kontrak.pdf', type: 'application/pdf', size: 10 },
    },
  ]);
});

test('a job can be saved as it stands; its stored proof stays where it is', async () => {
  const app = await openApp('jobExp', { signedIn: true });
  await app.press('Lihat Detail');
  expect(app.sees('Rp425.000.000')).toBe(true);
  await app.press('Ubah');
  await app.waitForRoute('formJobExp');
  // It can be replaced, not taken away.
  expect(screen.queryByLabelText('Hapus file')).toBeNull();
  await app.press('Simpan');
  await app.waitFor('Pengalaman pekerjaan telah diubah.');
  // `toEqual` overlooks keys that are undefined, so this proves that no proof has a value in the
  // body, not that the key is absent.
  expect(app.market.control.requests(`${PATH}/job-1`).map(({ body }) => body)).toEqual([
    {
      job_name: 'Pengadaan Meja Sekolah',
      employer: 'Dinas Pendidikan',
      job_value: '425000000',
      year: '2023',
    },
  ]);
});
