/*
 * Drives the template screen in the whole app, against a simulated marketplace, and checks both
 * what the seller sees and which changes were sent. Each test prepares the account and any failing
 * routes first and calls show() afterwards, since opening the screen already loads the templates
 * and may send the usual ones. The helpers read the rows from the labels of their grips.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';
import { defaultTemplateChat } from './defaults';

const PATH = '/chat-core/shortcut-message';
const FIELD = 'Tulis template chat dengan maksimal 50 karakter';
const ROW = 50;

/**
 * Without an argument the account keeps the templates it comes with; an empty list does count as
 * given and leaves it with none.
 */
async function openTemplates(templates?: string[]) {
  const app = await openApp('payment-status', { signedIn: true });
  const account = app.market.account();
  if (templates) {
    // The numbers become 2, 5 and 8 instead of 1, 2 and 3, so a test can see when the screen
    // renumbers. The text doubles as the id, which makes the requests readable.
    account.chatTemplates = templates.map((template, index) => ({
      id: template,
      order: 3 * index + 2,
      template,
    }));
  }
  /** What was sent, without the loads. */
  const changes = () =>
    app.market.control
      .requests()
      .flatMap(({ method, path, body }) =>
        method !== 'GET' && path.includes(PATH) ? [[method, path.split('/').at(-1), body]] : [],
      );
  // Separate from the set-up, so that a route added in between already applies to the first load.
  const show = async () => {
    await app.open('template-chat');
    await app.waitForRoute('template-chat');
    await settle(100);
  };
  return { ...app, account, changes, show };
}

/**
 * Cuts off the six characters of "Geser " and so gives the texts in the order of the rows.
 */
const texts = () =>
  screen.getAllByLabelText(/^Geser /).map(({ props }) => props['aria-label'].slice(6));

const at = (pageY: number) => ({ nativeEvent: { pageX: 10, pageY } });

/** Holds a row at its grip and lets it go so many rows further. */
async function drag(text: string, rows: number) {
  // The rows get their height by hand, as nothing is laid out in a test; the row is found two
  // parents above its grip.
  for (const grip of screen.getAllByLabelText(/^Geser /)) {
    const row = grip.parent?.parent;
    if (row) await fireEvent(row, 'layout', { nativeEvent: { layout: { height: ROW } } });
  }
  // Looked up again for every event, because the drag may have rendered the row anew in between.
  const grip = () => screen.getByLabelText(`Geser ${text}`);
  await fireEvent(grip(), 'responderGrant', at(300));
  await settle(250);
  // One row further is 50 + 12 = 62, so a drag by -2 goes from 300 to 176.
  await fireEvent(grip(), 'responderMove', at(300 + rows * (ROW + 12)));
  await fireEvent(grip(), 'responderRelease', at(300 + rows * (ROW + 12)));
  await settle(100);
}

test('a template is added, changed and deleted', async () => {
  const app = await openTemplates(['satu', 'dua', 'tiga']);
  await app.show();
  // Three templates are too few to lose one. The deletion of the same row works further down,
  // after a fourth has been added.
  expect(screen.getByRole('button', { name: 'Hapus satu' })).toBeDisabled();

  await app.press('Tambah Template');
  await app.type(FIELD, 'abcd');
  expect(screen.getByRole('button', { name: 'Simpan' })).toBeDisabled();
  // The space at the end counts as the fifth character and is also sent, as the POST below shows.
  await app.type(FIELD, 'abcd ');
  expect(app.sees('5/50')).toBe(true);
  await app.press('Simpan');
  await app.waitFor('Berhasil tambah template chat');

  await app.press('Ubah dua');
  expect(app.sees('Ubah Template')).toBe(true);
  await app.type(FIELD, 'Segera dikirim');
  await app.press('Simpan');
  await app.waitFor('Berhasil edit template chat');

  await app.press('Hapus satu');
  await app.press('Ya, hapus');
  await app.waitFor('Berhasil hapus template chat');
  await waitFor(() => expect(texts()).toEqual(['Segera dikirim', 'tiga', 'abcd ']));
  // The three rows are renumbered before the new one is added with 4. No PUT follows the deletion:
  // the gap it leaves at 1 does not change the order of the rest.
  expect(app.changes()).toEqual([
    // The marketplace had other numbers than the seller saw.
    ['PUT', 'satu', { order: 1, template: 'satu' }],
    ['PUT', 'dua', { order: 2, template: 'dua' }],
    ['PUT', 'tiga', { order: 3, template: 'tiga' }],
    ['POST', 'shortcut-message', { order: 4, template: 'abcd ' }],
    ['PUT', 'dua', { order: 2, template: 'Segera dikirim' }],
    ['DELETE', 'satu', {}],
  ]);
});

test('what could not be saved stays in its sheet', async () => {
  const app = await openTemplates();
  await app.show();
  // Refuses one POST only, so the second press on "Simpan" succeeds with the text that stayed in
  // the field.
  app.market.control.route({ method: 'POST', path: PATH, refuse: 'Ditolak', code: 404, times: 1 });
  await app.press('Tambah Template');
  await app.type(FIELD, 'Segera dikirim');
  await app.press('Simpan');
  await app.waitFor('Ditolak');
  expect(screen.getByDisplayValue('Segera dikirim')).toBeOnTheScreen();
  await app.press('Simpan');
  await app.waitFor('Berhasil tambah template chat');
  await waitFor(() => expect(texts()).toContain('Segera dikirim'));
});

test('no more than 14 can be added', async () => {
  const app = await openTemplates(Array.from({ length: 14 }, (_, index) => `template ${index}`));
  await app.show();
  await app.press('Tambah Template');
  await app.waitFor('Tidak dapat menambah lebih dari 14 template.');
  // The message takes the place of the sheet, which does not open at all.
  expect(app.sees('Simpan')).toBe(false);
});

test('dragged templates keep their new places, and no two share a number', async () => {
  const app = await openTemplates(['satu', 'dua', 'tiga']);
  await app.show();
  await drag('tiga', -2);
  expect(texts()).toEqual(['tiga', 'satu', 'dua']);
  const first = app.changes();
  // All three are sent, "satu" as well, although the marketplace already had it at 2.
  expect(first).toEqual([
    ['PUT', 'tiga', { order: 1, template: 'tiga' }],
    ['PUT', 'satu', { order: 2, template: 'satu' }],
    ['PUT', 'dua', { order: 3, template: 'dua' }],
  ]);
  // Loses the answer for "satu" once; the rows still show the new order afterwards.
  app.market.control.route({ method: 'PUT', path: `${PATH}/satu`, drop: true, times: 1 });
  await drag('tiga', 1);
  expect(texts()).toEqual(['satu', 'tiga', 'dua']);
  // The one that got lost goes along with the next move, "dua" has stayed where it is.
  await drag('dua', -1);
  // The second drag sends "satu" and "tiga" and leaves out "dua", which stays third. The last one
  // sends "satu" again with 1, although it did not move, next to the two that changed places.
  expect(app.changes().slice(first.length)).toEqual([
    ['PUT', 'satu', { order: 1, template: 'satu' }],
    ['PUT', 'tiga', { order: 2, template: 'tiga' }],
    ['PUT', 'satu', { order: 1, template: 'satu' }],
    ['PUT', 'dua', { order: 2, template: 'dua' }],
    ['PUT', 'tiga', { order: 3, template: 'tiga' }],
  ]);
  expect(app.account.chatTemplates.map(({ id, order }) => [id, order])).toEqual([
    ['satu', 1],
    ['dua', 2],
    ['tiga', 3],
  ]);
});

test('a seller without templates gets the usual ones, once', async () => {
  const app = await openTemplates([]);
  await app.show();
  await waitFor(() => expect(texts()).toHaveLength(7));
  // The bodies are compared in order, so the seven have to be sent as they are listed.
  expect(app.changes().map(([, , body]) => body)).toEqual(defaultTemplateChat);
});

test.each([
  ['refused', { refuse: 'Tidak ditemukan', code: 404 }],
  ['without a list', { withoutData: true }],
])('an answer that is %s adds nothing to the templates there are', async (_, rule) => {
  const app = await openTemplates();
  // Applies to the first load alone, so "Coba Lagi" gets the four templates of the account. A
  // failed load taken for an empty one would show up as POSTs.
  app.market.control.route({ method: 'GET', path: PATH, times: 1, ...rule });
  await app.show();
  expect(app.changes()).toEqual([]);
  await app.press('Coba Lagi');
  await waitFor(() => expect(texts()).toHaveLength(4));
});

test('as long as none can be added, the usual ones are tried once a visit', async () => {
  const app = await openTemplates([]);
  // Has no "times", so every attempt to add one is refused.
  app.market.control.route({ method: 'POST', path: PATH, refuse: 'Ditolak' });
  await app.show();
  await app.waitFor('Belum ada template chat');
  // Gives a second round the chance to start before the count. Seven requests are one round,
  // fourteen would be two.
  await act(async () => {});
  expect(app.changes()).toHaveLength(7);
});
