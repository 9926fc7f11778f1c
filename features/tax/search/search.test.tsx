/*
 * Drives the search page through the whole app against a simulated market, from typing a keyword
 * to deleting, canceling and downloading. Most tests start from find, which waits for the first
 * results, and then bend one route for one call, so that the same press first fails or lags and
 * then works.
 */
import { links } from '../../../platform/web/links';
import { invoiceOf } from '../../../testing/invoiceOf';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

const NSFP = '/seller/efaktur/nsfp';

const open = () => openApp('search-tax-invoice', { signedIn: true });

// Two characters are below the shortest search, so no request may go out even after the wait.
// "0024" matches 002-40.00000021 because numbers are compared without their punctuation.
test('from the third character on each state has its group', async () => {
  const app = await open();
  await app.type('Cari NSFP', '00');
  await settle(500);
  expect(app.market.control.requests(NSFP)).toEqual([]);
  await app.type('Cari NSFP', '0024');
  for (const text of ['Stok NSFP', 'eFaktur Terbit', 'Pending Batal', '002-40.00000021']) {
    await app.waitFor(text);
  }
  await app.type('Cari NSFP', '9999');
  await app.waitFor('NSFP tidak ditemukan');
  await app.press('Hapus');
  expect(app.sees('NSFP tidak ditemukan')).toBe(false);
});

/**
 * Waits for the heading of the stock group, so the keyword has to match at least one number in
 * stock.
 */
const find = async (keyword = '0024') => {
  const app = await open();
  await app.type('Cari NSFP', keyword);
  await app.waitFor('Stok NSFP');
  return app;
};

test('a number in stock is deleted once the seller has agreed', async () => {
  const app = await find('002-40.00000021');
  const path = `${NSFP}/:id`;
  // The refusal holds for one call: the first deletion shows the market's message and the second
  // goes through.
  app.market.control.route({ method: 'DELETE', path, refuse: 'NSFP sedang dipakai', times: 1 });
  await app.press('Hapus 002-40.00000021');
  await app.waitFor('Yakin Akan Menghapus NSFP\n002-40.00000021?');
  await app.press('Hapus');
  await app.waitFor('NSFP sedang dipakai');
  await settle(500);
  await app.press('Hapus 002-40.00000021');
  await app.press('Hapus');
  await app.waitFor('NSFP Berhasil Dihapus');
  await app.waitFor('NSFP tidak ditemukan');
});

test('the voucher of a waiting cancellation shows, unless the seller has left meanwhile', async () => {
  const app = await find();
  const path = '/seller/efaktur/voucher/:id';
  // The answer takes 500 ms and the test waits 700 on the other page, so it arrives while the
  // seller is away.
  app.market.control.route({ method: 'GET', path, delayMs: 500, times: 1 });
  await app.press('Lihat voucher pembatalan');
  await app.press(`#${invoiceOf('inPayout')}`);
  await app.waitForRoute('detailTransaction');
  await settle(700);
  await app.press('Kembali');
  await app.waitForRoute('search-tax-invoice');
  expect(app.sees(/^VCR/)).toBe(false);
  await app.press('Lihat voucher pembatalan');
  await app.waitFor(/^VCR/);
  await app.press('Tutup');
  await app.waitUntilGone(/^VCR/);
});

test('an issued invoice opens; one without a document is no success', async () => {
  const opened = jest.spyOn(links, 'open').mockResolvedValue(true);
  const app = await find();
  const path = `${NSFP}/:id`;
  app.market.control.route({ method: 'POST', path, withoutData: true, times: 1 });
  await app.press('Unduh e-Faktur');
  await app.waitFor('E-Faktur belum tersedia');
  expect(opened).not.toHaveBeenCalled();
  await app.press('Unduh e-Faktur');
  await settle(100);
  expect(opened.mock.calls).toEqual([[expect.stringMatching(/^http.*\/faktur-pajak-\d+\.pdf$/)]]);
});

test('a card says why its invoice was canceled or failed', async () => {
  const app = await find();
  // The invoice fails after the first results have come; the next keyword sends a new search that
  // can show it.
  app.market.act.taxInvoiceFails('paidUntaxed');
  await app.press('Alasan Dibatalkan');
  await app.waitFor('Kesalahan Alamat');
  await app.press('Tutup');
  await app.type('Cari NSFP', '00000021');
  await app.press('Alasan Gagal Terbit');
  await app.waitFor('NPWP pembeli tidak ditemukan');
});
