/*
 * Drives the document form through the whole app against a simulated market, apart from a first
 * table that checks the number rules directly. The form tests type and press by visible text, then
 * look at messages, routes or the requests that were made. Files to pick have to be given to
 * `openDevice` first, and a refusal or delay must be set before the press on "Simpan" that should
 * meet it.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import type { LegalityDocumentType } from '../../services/types/document';
import { fileOf, openDevice } from '../../testing/device';
import { openApp } from '../../testing/openApp';
import { rerendersOf } from '../../testing/rerenders';
import { settle } from '../../testing/time';
import { documentRules } from './documentRules';

const pdf = () => fileOf('surat.pdf', 'application/pdf');

// Length is checked before the characters, and too long before too short, so each row shows the
// first rule that fails. "12345678901234" has 14 digits, one short for npwp_file and one over for
// nib_file. "01.234.567-90100" is 16 characters long and so gets past the length, only to fail for
// its dots and dash. Numbers outside the digit types may hold those signs, but not a "#".
test.each<[LegalityDocumentType, string, string]>([
  ['npwp_file', '12345678901234', 'NPWP minimal 15 digit'],
  ['npwp_file', '123456789012345', ''],
  ['npwp_file', '1234567890123456', ''],
  ['npwp_file', '12345678901234567', 'NPWP maksimal 16 digit'],
  ['identity_file', '123', 'NPWP minimal 16 digit'],
  ['nib_file', '12345678901234', 'NPWP maksimal 13 digit'],
  ['npwp_file', '01.234.567-90100', 'NPWP hanya dapat diinput dengan alphanumeric'],
  ['siup_file', '510#SIUP', 'NPWP hanya dapat diinput dengan alphanumeric'],
  ['siup_file', '510SIUP', ''],
  ['skb_pph23_file', 'KET-00099/SKB/2026', ''],
  ['sk_menhumkam', 'AHU-0012345.AH.01.01 TAHUN 2026', ''],
])('%s with the number %s: "%s"', (type, number, message) => {
  expect(documentRules(type).check(number, 'NPWP').message).toBe(message);
});

const open = async (
  type: LegalityDocumentType,
  more: { npwpNotValid?: boolean; data?: object } = {},
) => {
  // `data` is split off because it belongs inside `item`; what remains, such as `npwpNotValid`,
  // goes beside it in the params. Starting from `document` gives the form a list to go back to.
  const { data = {}, ...params } = more;
  return openApp('documentForm', {
    signedIn: true,
    from: 'document',
    params: { document_type: type, item: { type, name: 'TDP', data }, ...params },
  });
};

const YEAR = new Date().getFullYear();

/** The last day of next year's present month, or as near to it as there is. */
const chooseDate = async (app: Awaited<ReturnType<typeof openApp>>) => {
  await app.press('Pilih Tanggal');
  await app.press(String(YEAR + 1));
  // The same label is pressed a second time to take the date; the wait for a text ending in the
  // year tells that it reached the field.
  await app.press('Pilih Tanggal');
  await app.waitFor(new RegExp(`${YEAR + 1}$`));
};

const choose = async (app: Awaited<ReturnType<typeof openApp>>) => {
  await app.press('Klik untuk upload dokumen');
  await app.press('Dokumen');
  await app.waitFor('surat.pdf');
};

test('a document is sent once, and after a refusal nothing is typed again', async () => {
  openDevice([pdf()]);
  const app = await open('tdp_file');
  const { control } = app.market;
  const path = '/seller/documents/tdp_file';
  await app.press('Simpan');
  expect(app.sees('TDP wajib diisi')).toBe(true);
  await app.type('Nomor Dokumen', 'ABC123');
  await choose(app);
  await app.press('Simpan');
  await app.waitFor('Berlaku sampai wajib diisi');
  expect(control.requests(path)).toEqual([]);
  await chooseDate(app);
  // The refusal counts for one request only, so the second press goes through with the same,
  // untouched fields.
  control.route({ method: 'PATCH', path, refuse: 'Lampiran buram', times: 1 });
  await app.press('Simpan');
  await app.waitFor('Lampiran buram');
  // Without this the refused PATCH would be in the list compared below.
  control.clearRequests();
  await app.press('Simpan');
  await app.waitFor('Berhasil mengubah dokumen');
  await app.press('Ok');
  await app.waitForRoute('document');
  await app.waitFor('ABC123');
  expect(control.requests().map(({ method, path: asked }) => [method, asked])).toEqual([
    ['PATCH', path],
    ['GET', '/seller/documents'],
  ]);
  const [sent] = control.requests(path);
  expect(sent?.body).toMatchObject({ doc_number: 'ABC123', forever: 'false' });
  expect(sent?.body.valid_until).toMatch(
    new RegExp(`^${YEAR + 1}-\\d\\d-\\d\\d \\d\\d:\\d\\d:\\d\\d$`),
  );
});

test('a key typed renders its own field again', async () => {
  const app = await open('tdp_file');
  // The first key is typed before the measuring starts, so only the step from "A" to "AB" counts.
  await app.type('Nomor Dokumen', 'A');
  const drawn = await rerendersOf(() => app.type('Nomor Dokumen', 'AB'));
  const fields = ['FormMain', 'ValidityField', 'AttachmentField'];
  expect(new Set(drawn.filter((name) => fields.includes(name)))).toEqual(new Set(['FormMain']));
});

test('a stored document can only be changed with a new attachment', async () => {
  const data = { doc_number: 'A1', forever: true, doc_ref: 'files.example/a.pdf' };
  const app = await open('tdp_file', { data });
  // Two different messages: nothing changed at first, then a new number without a new file.
  // Neither press sends a request.
  await app.press('Simpan');
  await app.waitFor('Perubahan gagal disimpan. Karena tidak ada perubahan data.');
  await app.type('Nomor Dokumen', 'A2');
  await app.press('Simpan');
  await app.waitFor(/^Gagal mengubah data dokumen/);
  expect(app.market.control.requests('/seller/documents/tdp_file')).toEqual([]);
});

test('a document that has run out is renewed: with the number on the new one, and until a day that is asked for', async () => {
  openDevice([pdf()]);
  const data = { doc_number: 'KET-00045/SKB/2025', valid_until: '2020-01-31 00:00:00' };
  const app = await open('skb_pph23_file', { data });
  await choose(app);
  // Opening the picker and closing it chooses nothing, so the date from 2020 that has run out
  // isn't accepted in its place.
  await app.press('Pilih Tanggal');
  await app.press('Tutup');
  await app.press('Simpan');
  await app.waitFor('Berlaku sampai wajib diisi');
  await chooseDate(app);
  await app.type('Nomor Dokumen', 'KET-00099/SKB/2026');
  await app.press('Simpan');
  await app.waitFor('Berhasil mengubah dokumen');
  const [sent] = app.market.control.requests('/seller/documents/skb_pph23_file');
  expect(sent?.body.doc_number).toBe('KET-00099/SKB/2026');
  expect(String(sent?.body.valid_until)).toMatch(String(YEAR + 1));
});

const TAX_NUMBER = { doc_number: '01.234.567.8-901.000', doc_ref: 'files.example/a.pdf' };

test.each([{ forever: true }, { valid_until: '2020-01-31 00:00:00' }])(
  'the gate lets a seller go on whose tax number is there, however it is written: %j',
  async (until) => {
    const app = await openApp('documentForm', {
      signedIn: true,
      from: 'help',
      params: {
        document_type: 'npwp_file',
        item: { type: 'npwp_file', name: 'NPWP', data: { ...TAX_NUMBER, ...until } },
        npwpNotValid: true,
      },
    });
    expect(screen.getByDisplayValue('012345678901000')).toBeOnTheScreen();
    await app.press('Simpan');
    await app.waitForRoute('help');
    expect(app.market.control.requests('/seller/documents/npwp_file')).toEqual([]);
  },
);

// Params may be partial, missing or of the wrong shape. Without a usable item the form opens for
// NPWP, and a null `data` still leaves the name of the item in the title.
test.each([
  [{ document_type: 'npwp_file' }, 'Ubah Dokumen NPWP'],
  [undefined, 'Ubah Dokumen NPWP'],
  [{ item: 'npwp' as never }, 'Ubah Dokumen NPWP'],
  [{ item: { type: 'tdp_file', name: 'TDP', data: null as never } }, 'Ubah Dokumen TDP'],
])('opened with %j', async (params, title) => {
  const app = await openApp('documentForm', { signedIn: true, params });
  await app.waitFor(title);
});

test('a form that is opened while another one saves stays open and empty', async () => {
  openDevice([pdf()]);
  const app = await open('tdp_file');
  // The answer takes 2000 ms, which is time enough to leave and open a second form; settling for
  // 3000 lets it arrive there.
  app.market.control.route({ method: 'PATCH', path: '/seller/documents/:type', delayMs: 2000 });
  await app.type('Nomor Dokumen', 'ABC123');
  await choose(app);
  await app.press('Seumur Hidup');
  await app.press('Simpan');
  await act(async () => nav.goBack());
  await app.waitForRoute('document');
  await app.open('documentForm');
  await settle(3000);
  expect(app.sees('Berhasil mengubah dokumen')).toBe(false);
  expect(app.route()?.name).toBe('documentForm');
  await act(async () => nav.goBack());
  await app.waitFor('ABC123');
});

test('a document that was saved while another screen covered its form says so on the way back', async () => {
  openDevice([pdf()]);
  const app = await open('tdp_file');
  app.market.control.route({ method: 'PATCH', path: '/seller/documents/:type', delayMs: 2000 });
  await app.type('Nomor Dokumen', 'ABC123');
  await choose(app);
  await app.press('Seumur Hidup');
  await app.press('Simpan');
  await app.open('about');
  await settle(3000);
  expect(app.sees('Berhasil mengubah dokumen')).toBe(false);
  // The dialog waits for the form to be in view, and its "Ok" then still leads to the list.
  await act(async () => nav.goBack());
  await app.waitFor('Berhasil mengubah dokumen');
  await app.press('Ok');
  await app.waitForRoute('document');
  await app.waitFor('ABC123');
});

test('an attachment of up to 5 MB is sent', async () => {
  // Below 5 MB whether a megabyte is counted as 1,000,000 or 1,048,576 bytes.
  openDevice([fileOf('surat.pdf', 'application/pdf', 4_900_000)]);
  const app = await open('tdp_file');
  await app.type('Nomor Dokumen', 'ABC123');
  await choose(app);
  await app.press('Seumur Hidup');
  await app.press('Simpan');
  await app.waitFor('Berhasil mengubah dokumen');
});
