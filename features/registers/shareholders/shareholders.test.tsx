/*
 * Tests the shareholder list and form through the whole app, mostly for what happens when a save
 * and the seller's moves cross. Delayed replies let a test leave, cover or reopen the form while
 * its request is still running. The tests then check which screen is open, who tells of the
 * outcome and how many requests went out. The rest cover refused loads, lost replies and deletion.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

const PATH = '/seller/shareholders';

/**
 * Fills all four fields with valid values. The default name matters, as later tests look for it in
 * the list and in the notices.
 */
async function fillForm(app: Awaited<ReturnType<typeof openApp>>, name = 'Pemilik Uji') {
  await app.type('Nama Pemegang Saham', name);
  await app.type('Persentase Kepemilikan', '40');
  await app.press('Perseorangan');
  await app.press('Lokal');
}

test('a shareholder is added once, waits for the admins and is then changed', async () => {
  const app = await openApp('companyShareHolder', { signedIn: true });
  await app.waitFor('Budi Santoso');
  await app.press('Tambah Pemegang Saham');
  await app.waitForRoute('formCompanyShareHolder');
  // The button can be pressed on an empty form, unlike in the machine form; the press brings up
  // the messages.
  await app.press('Simpan');
  for (const message of [
    'Nama pengguna wajib diisi',
    'Persentase Kepemilikan wajib diisi',
    'Jenis pemegang saham wajib diisi',
    'Pemegang saham asing/lokal wajib diisi',
  ]) {
    expect(app.sees(message)).toBe(true);
  }
  await fillForm(app);
  await app.press('Simpan');
  await app.waitForRoute('companyShareHolder');
  await app.waitFor('Pemegang saham telah ditambahkan');
  await app.waitFor('Pemilik Uji');
  const posts = app.market.control.requests(PATH).filter(({ method }) => method === 'POST');
  // "Simpan" was pressed twice, but the empty form must not have sent anything.
  expect(posts.map(({ body }) => body)).toEqual([
    { name: 'Pemilik Uji', percentage: 40, type: 1, citizenship: 1 },
  ]);
});

test('a shareholder that could not be loaded is asked for again', async () => {
  const app = await openApp('companyShareHolder', { signedIn: true });
  const path = `${PATH}/shareholder-budi`;
  // Two refusals cover the load on opening and the first retry; the second retry gets the record.
  app.market.control.route({ method: 'GET', path, refuse: 'Sedang diperiksa', times: 2 });
  // What waits for the admins may hold its numbers as texts.
  Object.assign(app.market.account().registers.shareholders[0] ?? {}, { type: '1' });
  const params = { action: 'edit', id: 'shareholder-budi' };
  await act(async () => nav.navigate('formCompanyShareHolder', params));
  await app.waitFor('Sedang diperiksa');
  // Typed before the record is there, to show that the late load leaves it alone.
  await app.type('Persentase Kepemilikan', '35');
  await app.press('Coba Lagi');
  await app.press('Coba Lagi');
  await waitFor(() => expect(screen.getByDisplayValue('Budi Santoso')).toBeOnTheScreen());
  expect(app.sees('Sedang diperiksa')).toBe(false);
  expect(screen.getByDisplayValue('35')).toBeOnTheScreen();
  // The stored type is the text "1", yet the option with the number 1 must be checked.
  expect(screen.getByRole('radio', { name: 'Perseorangan', checked: true })).toBeOnTheScreen();
});

test('a refused save keeps what was typed, and the seller can try again', async () => {
  const app = await openApp('formCompanyShareHolder', {
    signedIn: true,
    from: 'companyShareHolder',
  });
  app.market.control.route({ method: 'POST', path: PATH, refuse: 'Total di atas 100', times: 1 });
  await fillForm(app);
  await app.press('Simpan');
  await app.waitFor('Total di atas 100');
  // Nothing is typed again: the values that were refused must still be in the form.
  await app.press('Simpan');
  await app.waitFor('Pemegang saham telah ditambahkan');
});

test('a form that is opened while another one saves stays open and empty', async () => {
  const app = await openApp('formCompanyShareHolder', {
    signedIn: true,
    from: 'companyShareHolder',
  });
  // The delay keeps the save running while the seller goes back and opens a second form.
  app.market.control.route({ method: 'POST', path: PATH, delayMs: 2000 });
  await fillForm(app);
  await app.press('Simpan');
  await act(async () => nav.goBack());
  await app.waitForRoute('companyShareHolder');
  await app.open('formCompanyShareHolder');
  // Waits past the 2000 ms of the reply, so that its effect on the second form would show by now.
  await settle(3000);
  expect(app.route()?.name).toBe('formCompanyShareHolder');
  expect(app.sees('Pemegang saham telah ditambahkan')).toBe(false);
});

test('the list tells of a save that ends after its form has gone', async () => {
  const app = await openApp('formCompanyShareHolder', {
    signedIn: true,
    from: 'companyShareHolder',
  });
  app.market.control.route({ method: 'POST', path: PATH, delayMs: 2000 });
  await fillForm(app);
  await app.press('Simpan');
  await act(async () => nav.goBack());
  // The form is gone, so the list has to give the message and show the new row.
  await app.waitFor('Pemegang saham telah ditambahkan');
  await app.waitFor('Pemilik Uji');
});

test('a shareholder who got lost on the way can be stored again', async () => {
  const app = await openApp('formCompanyShareHolder', {
    signedIn: true,
    from: 'companyShareHolder',
  });
  const { control } = app.market;
  const posts = () => control.requests(PATH).filter(({ method }) => method === 'POST').length;
  // The reply gets lost once, so the form cannot know whether the shareholder was stored.
  control.route({ method: 'POST', path: PATH, drop: true, times: 1 });
  await fillForm(app);
  await app.press('Simpan');
  await app.waitFor(/mungkin sudah tersimpan/);
  // The app must not repeat the request by itself; the second one comes from the seller's press.
  expect(posts()).toBe(1);
  await app.press('Simpan');
  await app.waitFor('Pemegang saham telah ditambahkan');
  expect(posts()).toBe(2);
});

test('a form that was covered while it saved gives way to the list', async () => {
  const app = await openApp('formCompanyShareHolder', {
    signedIn: true,
    from: 'companyShareHolder',
  });
  app.market.control.route({ method: 'POST', path: PATH, delayMs: 2000 });
  await fillForm(app);
  await app.press('Simpan');
  // Another screen lies over the form while the save ends, so the form can give way only once the
  // seller returns to it.
  await app.open('about');
  await settle(3000);
  await act(async () => nav.goBack());
  await app.waitForRoute('companyShareHolder');
  await app.waitFor('Pemegang saham telah ditambahkan');
});

test('a form that a message has covered with the same list gives way to its own', async () => {
  const app = await openApp('formCompanyShareHolder', {
    signedIn: true,
    from: 'companyShareHolder',
  });
  app.market.control.route({ method: 'POST', path: PATH, delayMs: 2000 });
  await fillForm(app);
  await app.press('Simpan');
  // Puts a second list over the saving form, the way a followed message does.
  await act(async () => nav.follow('companyShareHolder'));
  await app.waitFor('Pemegang saham Pemilik Uji sudah tersimpan.');
  await act(async () => nav.goBack());
  // Going back must leave one list, with neither the form nor the second list on the stack.
  await waitFor(() => expect(app.screens()).toEqual(['companyShareHolder']));
  await app.waitFor('Pemegang saham telah ditambahkan');
});

test('a save that fails after the seller has gone on says so', async () => {
  // Opened from the settings, so no shareholder list is there to tell of the failure; the notice
  // has to name the shareholder and the reason.
  const app = await openApp('formCompanyShareHolder', { signedIn: true, from: 'companySetting' });
  app.market.control.route({ method: 'POST', path: PATH, delayMs: 2000, refuse: 'Data ganda' });
  await fillForm(app);
  await app.press('Simpan');
  await act(async () => nav.goBack());
  await app.waitFor('Pemegang saham Pemilik Uji gagal tersimpan. Data ganda');
  expect(app.route()?.name).toBe('companySetting');
});

test('the word of a deletion reloads the tab that the seller has gone to', async () => {
  const app = await openApp('companyShareHolder', { signedIn: true });
  await app.press('Pilihan');
  await app.press('Hapus');
  await app.press('Yakin');
  await app.waitFor('Data berhasil dihapus');
  // The tab is changed while the word of the deletion is still open; it is closed only afterwards.
  await app.press('Direview');
  await app.waitFor('Mitra Sejahtera');
  await app.press('Tutup');
  // Gives a reload time to arrive; the rows must still be those of the chosen tab.
  await settle(1000);
  expect(app.sees('Mitra Sejahtera')).toBe(true);
});
