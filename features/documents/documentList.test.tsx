/*
 * Checks the document list as a seller sees it: its tabs, details, deletion, the tax certificate,
 * the licence entry and a refused load. Tests that need other stored data change
 * `app.market.account()` before the tab in question is loaded, since the list shows what the
 * market answers.
 */
import { act } from '@testing-library/react-native';
import { openApp } from '../../testing/openApp';
import { getEfakturWhitelist } from '../tax/actions';

const LIST = '/seller/documents';

test('a document is deleted once, and the list tells what comes of it', async () => {
  const app = await openApp('document', { signedIn: true });
  const { control } = app.market;
  await app.press('Ditolak');
  await app.waitFor('KET-00045/SKB/2025');
  expect(app.sees('012345678901000')).toBe(false);
  await app.press('Lihat Detail');
  expect(app.sees('Detail Dokumen')).toBe(true);
  await app.press('Hapus');
  // Cleared after the first loads, so the comparison holds only the confirmed deletion and the
  // reload after it.
  control.clearRequests();
  await app.press('Yakin');
  await app.waitFor('Dokumen berhasil dihapus');
  expect(control.requests().map(({ method, path }) => `${method} ${path}`)).toEqual([
    `DELETE ${LIST}/skb_pph23_file`,
    `GET ${LIST}`,
  ]);
  await app.waitFor('Belum ada data yang ditolak.');
  // Documents under review open the same detail, but without a way to delete them.
  await app.press('Direview');
  await app.waitFor('AHU-0012345');
  await app.press('Lihat Detail');
  expect(app.sees('Detail Dokumen')).toBe(true);
  expect(app.sees('Hapus')).toBe(false);
});

test('a change shows beside what was there before', async () => {
  const app = await openApp('document', { signedIn: true });
  const [entry] = app.market.account().documents;
  // The date is built in local time with month 2 as March, so the expected texts hold in any time
  // zone. `forever: null` makes the new validity a day, while the old `forever: true` shows as
  // "Seumur Hidup".
  Object.assign(entry?.data ?? {}, {
    createdAt: new Date(2024, 2, 5, 14, 3, 22).toISOString(),
    changes: {
      action: 'update',
      new_data: { doc_number: '3174', forever: null, valid_until: '2030-01-31 00:00:00' },
      old_data: { doc_number: '9999', forever: true, doc_ref: 'files.example/old.pdf' },
    },
  });
  await app.press('Disetujui');
  await app.waitFor('05 Mar 2024, 14:03:22');
  expect(app.sees('Diubah')).toBe(true);
  await app.press('Lihat Detail');
  for (const text of [
    '3174',
    'Data Sebelumnya: 9999',
    '2030-01-31',
    'Data Sebelumnya: Seumur Hidup',
    'Ditambahkan:\n2024/03/05, 14:03:22',
    'Lihat Lampiran',
  ]) {
    expect([text, app.sees(text)]).toEqual([text, true]);
  }
});

// `is_active` is looked at first: an inactive certificate is "Deactivated" whatever `expired`
// says, and an active one counts as expired only at 0.
test.each([
  [{ is_active: true, expired: 0 }, 'Expired'],
  [{ is_active: false, expired: 20 }, 'Deactivated'],
  [{ is_active: true, expired: 20 }, 'Diunggah'],
])('the tax certificate %j is %s', async (certificate, state) => {
  const app = await openApp('about', { signedIn: true });
  const { control, account } = app.market;
  Object.assign(account().tax.sertel, certificate);
  account().documents.length = 1;
  await app.open('document');
  await app.waitFor('KTP Pemilik Perusahaan');
  expect(app.sees('Sertifikat Elektronik Pajak')).toBe(false);
  // Until the whitelist lets the seller in, here by "all", the certificate is left out.
  control.setRemoteConfig({ efaktur_user_whitelist: '["all"]' });
  await act(async () => app.store.dispatch(getEfakturWhitelist()));
  await app.waitFor('Sertifikat Elektronik Pajak');
  expect(app.sees(state)).toBe(true);
});

test.each([
  ['Sedang Direview', 'Lihat Status Pengajuan'],
  ['DITOLAK', 'Revisi & Ajukan Ulang'],
])('an application for a licence that is "%s" offers "%s"', async (status, title) => {
  const app = await openApp('about', { signedIn: true });
  const { documents, licence } = app.market.account();
  const entry = documents.find(({ type }) => type === 'nib_file');
  // Leaves one entry without data, so that the state of the licence decides what it offers.
  documents.splice(0, documents.length, { ...entry, data: {} });
  licence.submission = { status };
  await app.open('document');
  await app.press(title);
  await app.waitForRoute('register-nib-detail');
});

test('a refused list says why it is empty', async () => {
  const app = await openApp('about', { signedIn: true });
  // Refused once only, so "Coba Lagi" gets the list.
  app.market.control.route({ method: 'GET', path: LIST, refuse: 'Akun ditangguhkan', times: 1 });
  await app.open('document');
  await app.waitFor('Akun ditangguhkan');
  await app.press('Coba Lagi');
  await app.waitFor('KTP Pemilik Perusahaan');
});
