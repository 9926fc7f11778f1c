import { openDevice } from '../../testing/device';
import { openApp } from '../../testing/openApp';

const REASON = 'Apa alasan Anda memberikan nilai tersebut?';
const ADVICE = 'Apa yang harus kami tingkatkan?';
const SURVEY = '/seller/product/create-nps';

/**
 * Without an argument the rate stays undefined, which opens the survey with no score given.
 */
const openSurvey = (rate?: number) =>
  openApp('feedback', { signedIn: true, params: { rate }, from: 'productList' });

describe('the survey', () => {
  test('what was answered is sent; a failure keeps it for another try', async () => {
    const app = await openSurvey(0);
    const { control } = app.market;
    await app.type(REASON, 'Aplikasinya mudah');
    await app.type(ADVICE, 'Tambah pilihan kurir');
    // Only the first attempt is dropped; the second press of the same button gets through.
    control.route({ method: 'POST', path: SURVEY, drop: true, times: 1 });
    await app.press('Selesai');
    await app.waitFor(/mungkin sudah/);
    expect(app.sees('Berhasil')).toBe(false);

    await app.press('Ubah Nilai');
    await app.press('7');
    // Leaves the sheet after 7 was picked but not submitted, so the score must still be 0.
    await app.press('Nanti Dulu');
    await app.waitUntilGone('Nanti Dulu');
    // Forgets the dropped attempt, so the list below holds just the second one.
    control.clearRequests();
    await app.press('Selesai');
    await app.waitFor('Terimakasih sudah mengisi survey');
    // A score of 0 has to arrive as 0 and not count as missing.
    expect(control.requests(SURVEY).map(({ body }) => body)).toEqual([
      { rating: 0, reason: 'Aplikasinya mudah', suggestion: 'Tambah pilihan kurir' },
    ]);
    await app.press('OK');
    await app.waitForRoute('productList');
    expect(app.screens()).not.toContain('feedback');
    // Returning must reuse the list the survey was opened from, not put a second one on top.
    expect(app.screens()?.filter((name) => name === 'productList')).toHaveLength(1);
  });

  test('unanswered questions say so, and a new score shows', async () => {
    const app = await openSurvey();
    await app.press('Selesai');
    await app.waitFor('Alasan wajib diisi');
    await app.waitFor('Saran wajib diisi');
    // Nine characters with the full stop, one short of the minimum of 10.
    await app.type(REASON, 'Sembilan.');
    await app.waitFor('Alasan minimum 10 karakter');
    await app.press('Ubah Nilai');
    await app.press('9');
    await app.press('Lanjut');
    await app.waitFor(/^9/);
    expect(app.market.control.requests(SURVEY)).toEqual([]);
  });
});

test('a partner’s page opens once the seller knows that it lies outside', async () => {
  const { opened } = openDevice();
  const app = await openApp('legal-aid', { signedIn: true });
  await app.press('Chat Sekarang');
  await app.press('Batal');
  await app.waitUntilGone('Informasi');
  expect(opened).toEqual([]);
  await app.press('Ajukan Sekarang');
  await app.press('Lanjutkan');
  // One entry shows that the cancelled choice was replaced and not opened as well.
  expect(opened).toEqual(['http://127.0.0.1/outside/izin']);
  await app.waitUntilGone('Informasi');
});

test('the page of the app’s version', async () => {
  const app = await openApp('about', { signedIn: true });
  await app.waitFor(/^Versi Aplikasi\s+1\.0\.0$/);
});
