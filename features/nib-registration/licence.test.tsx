/*
 * Drives the licence screens inside the whole app against a simulated market and checks both the
 * texts shown and the requests sent. A test first seeds the account's application or prepares an
 * answer for one path, then presses and types by the labels a seller sees, and last compares
 * route, texts and request bodies. REFUSED is the application as it is loaded and SENT the body
 * that its resubmission must have, so a change to a field in one usually needs the same change in
 * the other.
 */
import { KBLI, REGIONS } from '../../sandbox/seed/licence';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';

const [home, office] = REGIONS;
const [batik] = KBLI;

/**
 * Regions and the KBLI entry are whole objects here, as the form's pickers hand them out.
 */
const REFUSED = {
  status: 'Ditolak',
  createdAt: '2026-03-05T03:00:00.000Z',
  nama: 'Siti Rahayu',
  nomor_induk: '3174012345678901',
  tanggal_lahir: '1990-01-31',
  jenis_kelamin: 'P',
  telp: '6281234567890',
  daerah_id: home,
  total_modal_dasar: 50_000_000,
  kbli: batik,
  proyek_daerah_id: office,
  alamat: 'Jl. Melati No. 5',
  luas_tanah: '120',
  satuan: '',
  jumlah_tki_l: '8',
  jenis_produksi: 'Batik tulis',
  kapasitas: 900_000_000,
};

/**
 * Status and createdAt do not go back. Each region shrinks to its region_id, while the one KBLI
 * entry gives two fields, kbli and id_ruang_lingkup.
 */
const SENT = {
  nama: 'Siti Rahayu',
  nomor_induk: '3174012345678901',
  tanggal_lahir: '1990-01-31',
  jenis_kelamin: 'P',
  telp: '6281234567890',
  daerah_id: home?.region_id,
  total_modal_dasar: 50_000_000,
  kbli: batik?.kbli,
  id_ruang_lingkup: batik?.id_ruang_lingkup,
  proyek_daerah_id: office?.region_id,
  alamat: 'Jl. Melati No. 5',
  luas_tanah: '120',
  satuan: '',
  jumlah_tki_l: '8',
  jenis_produksi: 'Batik tulis',
  kapasitas: 900_000_000,
};

const UPDATE = '/seller/update-seller-nib';

test('a refused application is revised, also when the first try fails', async () => {
  const app = await openApp('about', { signedIn: true });
  const { control, account } = app.market;
  account().licence.submission = REFUSED;
  await app.open('register-nib-detail');
  for (const text of [
    '05 Maret 2026',
    '31-01-1990',
    'Perempuan',
    '(+62) 812-3456-7890',
    'Rp50.000.000',
    '120 m2',
    'Gandaria Utara, Kebayoran Baru, Jakarta Selatan, DKI Jakarta',
  ]) {
    // The expected texts are formatted values of REFUSED: 1990-01-31 reads 31-01-1990, P reads
    // Perempuan, and 6281234567890 reads (+62) 812-3456-7890.
    await app.waitFor(text);
  }
  await app.press('Revisi & Ajukan kembali');
  await app.press('Selanjutnya');
  await app.press('Simpan');
  // With times: 1 only the first PATCH is refused; the second try reaches the market's ordinary
  // answer.
  control.route({ method: 'PATCH', path: UPDATE, refuse: 'Dokumen belum lengkap', times: 1 });
  await app.press('Ajukan Sekarang');
  await app.waitFor('Dokumen belum lengkap');
  expect(app.sees('Berhasil')).toBe(false);

  // Drops the refused PATCH from the log, so that the comparison below sees the retry alone and
  // also proves that it went out once.
  control.clearRequests();
  await app.press('Simpan');
  await app.press('Ajukan Sekarang');
  await app.waitFor('Pengajuan daftar NIB telah dikirim.');
  expect(control.requests(UPDATE).map(({ method, body }) => ({ method, body }))).toEqual([
    { method: 'PATCH', body: SENT },
  ]);
  await app.press('Ok');
  await app.waitForRoute('register-nib-detail');
  expect(app.sees('Sedang Direview')).toBe(true);
  expect(app.sees('Revisi & Ajukan kembali')).toBe(false);
  // The form is gone from the stack, so going back from the new detail does not lead into an
  // application already sent.
  expect(app.screens()).toEqual(['about', 'register-nib-detail', 'register-nib-detail']);
});

test('a correction is sent as it stands, also when the step bar leads past "Selanjutnya"', async () => {
  const app = await openApp('register-nib-form', { signedIn: true, params: { data: REFUSED } });
  const { control, account } = app.market;
  account().licence.submission = REFUSED;
  await app.press('Selanjutnya');
  await app.press('Langkah 1');
  // The step bar lets the seller leave the first step with an empty name; the gap is reported only
  // on saving.
  await app.type('Nama Lengkap', '');
  await app.press('Langkah 2');
  await app.press('Simpan');
  await app.waitFor('Nama Lengkap wajib diisi');
  // The trailing space is deliberate: the body checked below holds the name without it.
  await app.type('Nama Lengkap', 'Siti Aminah ');
  await app.press('Langkah 2');
  await app.press('Simpan');
  await app.press('Ajukan Sekarang');
  await app.waitFor('Pengajuan daftar NIB telah dikirim.');
  expect(control.requests(UPDATE)[0]?.body).toEqual({ ...SENT, nama: 'Siti Aminah' });
});

test('a form that is left before its sending ends opens nothing, and the next one is new', async () => {
  const app = await openApp('register-nib-form', {
    signedIn: true,
    from: 'about',
    params: { data: REFUSED },
  });
  const { control, account } = app.market;
  account().licence.submission = REFUSED;
  // The answer takes 3000 ms, so both presses of "Kembali" and the opening of a new form happen
  // while the request is still on its way.
  control.route({ method: 'PATCH', path: UPDATE, delayMs: 3000 });
  await app.press('Selanjutnya');
  await app.press('Simpan');
  await app.press('Ajukan Sekarang');
  await app.press('Kembali');
  await app.press('Kembali');
  await app.waitForRoute('about');
  await app.open('register-nib-form');
  // 5000 ms outlast the delay of 3000. The checks after it therefore run once the old form's
  // answer has come in.
  await settle(5000);
  expect(app.route()?.name).toBe('register-nib-form');
  expect(app.sees('Berhasil')).toBe(false);
  expect(control.requests(UPDATE)).toHaveLength(1);
});

// Three malformed values: a plain string, null, and an object whose fields have the wrong types.
// In the last, 'Bandung' is no region object, so the address must still count as not filled in.
test.each([['Ditolak'], [null], [{ daerah_id: 'Bandung', kbli: null, telp: {} }]])(
  'a push message that brings %j still opens a form that works',
  async (data) => {
    const app = await openApp('register-nib-form', {
      signedIn: true,
      params: { data: data as never },
    });
    await app.press('Selanjutnya');
    expect(app.sees('Alamat Sesuai KTP wajib diisi')).toBe(true);
    await app.press('Langkah 2');
    await app.press('Simpan');
    expect(app.sees('Detail Alamat wajib diisi')).toBe(true);
  },
);

test('the newest search fills the list, however late the others answer', async () => {
  const app = await openApp('about', { signedIn: true });
  const { control } = app.market;
  control.route({ method: 'GET', path: '/nib/address', drop: true, times: 1 });
  await app.open('register-nib-form');
  // Leaves time for the dropped first load to fail before the picker is opened and asks again.
  await settle(100);
  await app.press(/^Alamat Sesuai KTP, /);
  await app.waitFor(/^Gandaria Utara/);
  control.route({ method: 'GET', path: '/nib/address', delayMs: 4000, times: 1 });
  await app.type('Cari Alamat Sesuai KTP', 'Bandung');
  // Long enough for the search for Bandung to go out, yet shorter than its delay of 4000 ms, so
  // the search for Sanur overtakes it.
  await settle(1600);
  await app.type('Cari Alamat Sesuai KTP', 'Sanur');
  await settle(6000);
  expect(app.sees(/^Sanur, Denpasar Selatan/)).toBe(true);
  // Dago would show here if the late answer for Bandung had replaced the list for Sanur.
  expect(app.sees(/^Dago/)).toBe(false);
  expect(control.requests('/nib/address').map(({ query }) => query)).toEqual([
    { page: '1' },
    // The list that failed to load is asked for again once it is needed.
    { page: '1' },
    { page: '1', keyword: 'Bandung' },
    // The emptied field.
    { page: '1' },
    { page: '1', keyword: 'Sanur' },
  ]);
});

test('the detail says that there is nothing, and offers another try after a failure', async () => {
  const app = await openApp('about', { signedIn: true });
  const path = '/seller/get-seller-nib';
  app.market.control.route({ method: 'GET', path, status: 500, times: 1 });
  await app.open('register-nib-detail');
  // Has to be in place before "Coba Lagi" is pressed, since the retry must meet an answer without
  // data and not the earlier failure.
  app.market.control.route({ method: 'GET', path, withoutData: true });
  await app.press('Coba Lagi');
  await app.waitFor('Belum ada data apapun.');
});
