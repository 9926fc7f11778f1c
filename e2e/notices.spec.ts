/*
 * Covers closing and reopening the store, and reading notices singly and all together. Both tests
 * drive the screens as a seller and then compare the marketplace's request log with an exact list,
 * so a double press that sent twice would fail. The expected unread counts come from the seeded
 * account, not from fixed numbers.
 */
import type { Page } from '@playwright/test';
import { button, expect, expectScreen, test } from './app.ts';

const CLOSING = '/seller/schedule/close';
const NOTICES = '/seller/notification-center';

/** The bell of Beranda; its name may carry the count. */
const bell = (app: Page) => app.getByRole('button', { name: /^Notifikasi/ }).first();

test('the seller closes the store for a day and opens it again', async ({ seller: app, shop }) => {
  const { control } = shop.market;
  // The dates offered depend on the clock, so it is fixed before the schedule is opened. The test
  // picks no day itself: with 5 August as today, saving yields 5 to 6 August.
  await app.clock.setFixedTime(new Date('2024-08-05T09:00:00+07:00'));
  await app.getByRole('tab', { name: 'Akun' }).click();
  await app.getByText('Jadwal Operasional Toko').click();
  await button(app, 'Atur Tanggal Libur').click();
  await button(app, 'Simpan').dblclick();
  await expect(app.getByText('Senin, 05 Agustus 2024 - Selasa, 06 Agustus 2024')).toBeVisible();
  await button(app, 'Buka Toko').click();
  await expect(button(app, 'Atur Tanggal Libur')).toBeVisible();

  // Reads the whole exchange in order: state, closing, state again, reopening. The end
  // 16:59:59.999Z is the last millisecond of 6 August at +07:00, and reopening sends null for both
  // dates.
  const sent = control.requests(CLOSING).map(({ method, body }) => [method, body]);
  expect(sent).toEqual([
    ['GET', {}],
    [
      'POST',
      {
        start_date: '2024-08-05T00:00:00.000Z',
        end_date: '2024-08-06T16:59:59.999Z',
        open_store: false,
      },
    ],
    ['GET', {}],
    ['POST', { start_date: null, end_date: null, open_store: true }],
  ]);
  await button(app, 'Kembali').click();
  await expectScreen(app, 'profile');
  await button(app, 'Kembali').click();
  await expect(app.getByRole('tab', { name: 'Akun' })).toBeVisible();
});

test('a notice opens its order and is read then; all are read at once', async ({
  seller: app,
  shop,
}) => {
  const { control } = shop.market;
  const { notifications } = shop.market.account();
  // filter() makes a new array, so news.length stays the count at the start even after notices
  // have been read.
  const news = notifications.filter(({ type, hasRead }) => type === 'transaction' && !hasRead);
  const tab = app.getByRole('tab', { name: /^Transaksi/ }).last();
  // Leaves the request made by opening the bell as the first one in the log, whose query is
  // checked below.
  control.clearRequests();
  await bell(app).click();
  await expect(tab).toHaveText(`Transaksi${news.length}`);
  const [first] = control.requests(NOTICES);
  expect(first?.query).toEqual({ page: '1', limit: '10', type: 'transaction' });

  await app.getByText(news[0]?.description ?? '').click();
  await expectScreen(app, 'detailTransaction');
  await button(app, 'Kembali').click();
  await expectScreen(app, 'notification');
  await expect(tab).toHaveText(`Transaksi${news.length - 1}`);

  control.clearRequests();
  await button(app, 'Tandai Sudah Dibaca').click();
  await button(app, 'Ya, Sudah').dblclick();
  // A plain string must match the whole text, so this passes only once the number behind the name
  // is gone.
  await expect(tab).toHaveText('Transaksi');
  await expect(button(app, 'Tandai Sudah Dibaca')).toBeDisabled();
  const paths = control.requests().map(({ method, path }) => `${method} ${path}`);
  // One PUT despite the double press, followed by a fresh list and a fresh count. Sorting makes
  // their order irrelevant.
  expect(paths.toSorted()).toEqual([
    `GET ${NOTICES}`,
    `GET ${NOTICES}/count-unread`,
    `PUT ${NOTICES}/reset-read`,
  ]);
});
