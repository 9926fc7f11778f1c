/*
 * Drives the rating page and the page of a rated purchase through the whole app, against a
 * simulated market whose routes a test can answer or refuse. The tests on ratings and documents
 * begin with `open`, which fills the store with the two answers that the page draws on. The
 * exception is the test of a failed load, which has to reach the page without a rating in the
 * store.
 */
import { act, screen } from '@testing-library/react-native';
import { LOGIN_STATE } from '../../../core/session/actions';
import { documentFinancing } from '../../../foundation/constants/dashboard';
import type { SellerRating } from '../../../services/types/dashboard';
import type { DocumentCheck } from '../../../services/types/document';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';
import { getCheckDocument, getRatingSeller } from '../../dashboard/actions';

/** With what Beranda would have loaded. */
async function open(rating: object = {}, check: object = {}) {
  const app = await openApp('detailRatingSeller', { signedIn: true, from: 'drawer' });
  const { control } = app.market;
  // Both routes have to be in place before the dispatches below, which fetch from them.
  control.route({ method: 'GET', path: '/seller/finance/rating', data: rating });
  control.route({ method: 'GET', path: '/seller/finance/my/document-check', data: check });
  // Inside `act`, so that the updates which the two answers cause are applied before a test looks
  // at the page.
  await act(async () => {
    await app.store.dispatch(getRatingSeller());
    await app.store.dispatch(getCheckDocument());
  });
  return app;
}

/**
 * Has no transaction history at all. The label comes in capitals and is expected as "Sangat baik";
 * the 2 of 50 returned is expected as "2 dari 50 pengiriman".
 */
const RATING: SellerRating = {
  total_rating: 87,
  rating_label: 'SANGAT BAIK',
  delivery: {
    progress: 92,
    details: [{ type: 'returned', percentage: 4, achieved: 2, total: 50 }],
  },
  financing: { details: [{ type: 'po', percentage: 67, achieved: 2, total: 3 }, { total: 0 }] },
};

test('the store rating shows as Beranda has loaded it', async () => {
  const { waitFor, sees } = await open(RATING);
  for (const text of [
    'PT Maju Jaya Sentosa',
    'Berdiri sejak Mar 2021',
    'Sangat baik',
    '92%',
    '2 dari 50 pengiriman',
    'Pinjaman Sukses 2 dari 3 Pengajuan',
    'Belum ada Pengajuan',
  ]) {
    await waitFor(text);
  }
  // No entry of RATING is about cancelled orders, so no row for them may show.
  expect(sees('Pesanan Dibatalkan')).toBe(false);
});

/**
 * Null is a case of its own: default parameters replace undefined but let null through, so the
 * empty object that `open` uses by default would not cover it.
 */
const UNKNOWN = {
  total_rating: null,
  rating_label: null,
  delivery: null,
  transaction: null,
  financing: null,
};

test('a store that is not rated yet has a page of zeros', async () => {
  const { waitFor, press } = await open(UNKNOWN, { progress: null, documents: null });
  await waitFor('0 dari 0 Transaksi');
  await waitFor('-');
  await press('Ringkasan Persentase Rating');
  await waitFor('Kelengkapan Dokument');
  // Four on the page, the same four in the summary.
  expect(screen.getAllByText('0%')).toHaveLength(8);
});

const documents: DocumentCheck['documents'] = [
  { type: 'npwp_file', status: true },
  { type: 'siup_file', status: false },
];

test('a rating that could not be loaded is no zero, and is asked for again', async () => {
  const { market, store, ...app } = await openApp();
  const path = '/seller/finance/rating';
  // Refused before the sign-in, so that no earlier load can have left a rating in the store.
  market.control.route({ method: 'GET', path, refuse: 'Sedang dihitung' });
  await act(async () => store.dispatch(LOGIN_STATE.SUCCESS({ token: market.signIn() })));
  await app.waitForRoute('HomeStack');
  await app.open('detailRatingSeller');
  await app.waitFor('Sedang dihitung');
  // Withdraws the refusal, so that the retry can bring a rating.
  market.control.clearRoutes();
  await app.press('Coba Lagi');
  await app.waitFor('Riwayat Transaksi');
  expect(app.sees('Sedang dihitung')).toBe(false);
});

test('missing documents unfold and lead to where they are given', async () => {
  const app = await open({}, { progress: 50, documents });
  const { press, waitFor, sees, waitForRoute, market } = app;
  expect(sees('Belum Lengkap')).toBe(false);
  await press('Segera Lengkapi Data Anda!');
  await waitFor('NPWP');
  await waitFor('SIUP');
  await press('Segera Lengkapi Data Anda!');
  // Gives the folding time to end before the absence is checked.
  await settle(500);
  expect(sees('Belum Lengkap')).toBe(false);
  await press('Segera Lengkapi Data Anda!');
  await press('Lengkapi Data');
  await waitForRoute('document');
  // He gives the missing one there.
  const path = '/seller/finance/my/document-check';
  // Set while he is on the document page, so only a new load on the way back can bring it. The
  // list still has SIUP as missing: the progress of 100 is what makes the data count as complete.
  market.control.route({ method: 'GET', path, data: { progress: 100, documents } });
  await press('Kembali');
  await waitFor('Data Anda Sudah Lengkap');
  expect(sees(/Segera Lengkapi/)).toBe(false);
});

test('complete documents are listed', async () => {
  const { press, waitFor, waitUntilGone, sees } = await open({}, { progress: 100, documents });
  expect(sees('Lengkapi Data')).toBe(false);
  await press('Lihat Dokumen');
  // The names come from the app's own constant, while the answer mentions just two types.
  for (const { name } of documentFinancing) await waitFor(name);
  await press('Tutup');
  await waitUntilGone('Data Dokumen');
});

// Only `single: true` takes the button away; missing params and false both keep it.
test.each([
  [undefined, true],
  [{ single: false }, true],
  [{ single: true }, false],
])('a rated purchase opened with %j has a way on: %p', async (params, hasButton) => {
  const { waitFor, sees } = await openApp('reviewDetail', { signedIn: true, params });
  await waitFor('VSO-2021-12-15-0001185');
  expect(sees('Lihat Detail Transaksi')).toBe(hasButton);
});
