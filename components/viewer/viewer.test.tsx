import { act, screen, waitFor } from '@testing-library/react-native';
import { files } from '../../platform/files/files';
import { openDevice } from '../../testing/device';
import { openApp } from '../../testing/openApp';

const SITE = 'http://127.0.0.1/web-seller';

// Whatever makes the document unshowable, the outcome is the same: the notice appears and the
// route is help, the screen directly below.
test.each([
  ['code instead of an address', 'previewDocument', { link: 'javascript:alert(1)//' }],
  ['a page that the server lacks', 'previewDocument', { link: 'http://127.0.0.1/files/none' }],
  ['code that calls itself a PDF', 'previewDocument', { link: 'javascript:alert(1)//.pdf' }],
  ['a PDF that is gone', 'screen-file-viewer', { params: 'files.umkm.example/none.pdf' }],
] as const)('%s leads back, once, and says so', async (_, key, params) => {
  const app = await openApp(key, { signedIn: true, from: 'help', params });
  await app.waitFor('File tidak dapat dimuat.');
  expect(app.route()?.name).toBe('help');
});

/** What the shown page posts; other windows have a source of their own. */
async function post(data: string, source?: object) {
  // A plain Event has neither field, so both are added. Without an argument the source is
  // undefined, which passes for the shown page here; an object, even an empty one, counts as
  // another window.
  const event = Object.assign(new Event('message'), { data, source });
  await act(async () => void windows.dispatchEvent(event));
}

/**
 * One target serves the whole file. The methods are bound to it because they are called on window,
 * which would otherwise be their `this`. They must be in place before a screen opens and starts
 * listening.
 */
const windows = new EventTarget();
beforeEach(() => {
  window.addEventListener = windows.addEventListener.bind(windows);
  window.removeEventListener = windows.removeEventListener.bind(windows);
});

// Of the four messages only “baru” may be saved: the first comes from another window, “lama” is
// replaced, and the last has no div. In the file name the slash of the title becomes a hyphen, and
// the 13 digits are the time in milliseconds.
test('a page is saved under its title, from the content that it last handed over', async () => {
  const device = openDevice();
  const params = { link: `${SITE}/surat`, title: 'Surat/Jalan 1', withDownload: true };
  const app = await openApp('previewDocument', { signedIn: true, from: 'help', params });
  expect(app.sees('Loading ...')).toBe(true);
  await post('<div>palsu</div>', {});
  expect(app.sees('Loading ...')).toBe(true);
  await post('<div>lama</div>');
  await post('<div>baru</div>');
  await post('tanpa isi');
  await app.press('Simpan PDF');
  await app.waitFor('File berhasil disimpan di Folder Download');
  expect(device.saved[0]?.name).toMatch(/^Vorna_UMKM_Dokumen_Surat-Jalan 1_\d{13}\.pdf$/);
  expect(await device.saved[0]?.file.text()).toBe('<div>baru</div>');
});

test('a page that hands over nothing shows all the same, and can’t be saved', async () => {
  const params = { link: `${SITE}/surat`, withDownload: true };
  const app = await openApp('previewDocument', { signedIn: true, from: 'help', params });
  // The web view is an iframe in this environment. Calling its onLoad by hand ends the loading
  // without any content having been sent.
  const [frame] = screen.container?.queryAll(({ type }) => type === 'iframe') ?? [];
  await act(async () => frame?.props.onLoad());
  expect(app.sees('Loading ...')).toBe(false);
  await app.press('Simpan PDF');
  await app.waitFor('File tidak dapat disimpan.');
});

// The query is dropped from the name, while a space and a capitalised extension survive.
test.each(['faktur.pdf', 'SCAN 1.PDF'])(
  '%s is saved as the server has it, and a failure is shown',
  async (file) => {
    const device = openDevice();
    const params = { link: `files.umkm.example/seed/${file}?v=1`, withDownload: true };
    const app = await openApp('previewDocument', { signedIn: true, from: 'help', params });
    await app.press('Simpan PDF');
    await app.waitFor('File berhasil disimpan di Folder Download');
    expect(device.saved.map(({ name }) => name)).toEqual([file]);
    // Fails just the next download. That the second press gets so far also shows that the first
    // save has released the button.
    jest.spyOn(files, 'download').mockRejectedValueOnce(new Error());
    await app.press('Simpan PDF');
    await app.waitFor('File tidak dapat disimpan.');
  },
);

// The same “back” is ignored from another window and obeyed from the page itself.
test('a page without the app bar closes its screen itself', async () => {
  const params = { link: `${SITE}/surat`, withoutNav: true };
  const app = await openApp('previewDocument', { signedIn: true, from: 'help', params });
  expect(screen.queryByRole('heading', { name: 'Dokumen' })).toBeNull();
  await post('back', {});
  expect(app.route()?.name).toBe('previewDocument');
  await post('back');
  await waitFor(() => expect(app.route()?.name).toBe('help'));
});
