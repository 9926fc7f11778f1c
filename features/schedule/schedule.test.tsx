/*
 * Walks through the holiday screens in the whole app, with a simulated market that holds the
 * account's schedule. `openSchedule` stores a schedule before the screen opens, because the screen
 * loads on arrival, and hands back `posts`, the bodies sent to change it. Tests that depend on the
 * day set the clock once the app is up; where the schedule changes as well, they leave the screen
 * and open it again.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';

const PATH = '/seller/schedule/close';
/**
 * Two o'clock UTC is nine in the morning in Jakarta, so these are 5 and 6 August there.
 */
const HOLIDAY = ['2024-08-05T02:00:00.000Z', '2024-08-06T02:00:00.000Z'];

/** At which hours of the seller's day a holiday begins and ends. */
const hoursOf = (body: unknown) => {
  // A missing date becomes an invalid Date whose hour is NaN, which fails the comparisons instead
  // of slipping through.
  const { start_date, end_date } = body as Record<string, string>;
  return [start_date, end_date].map((date) => new Date(date ?? '').getHours());
};

const button = (name: string) => screen.getByRole('button', { name });

async function openSchedule(close_date?: string[] | null) {
  const app = await openApp('profile', { signedIn: true });
  // Closed even when there are no days, which shows that the days alone decide whether a holiday
  // appears.
  app.market.account().schedule = { is_closed: true, close_date };
  await app.open('operational-schedule');
  await app.waitFor(close_date?.length ? 'Buka Toko' : 'Atur Tanggal Libur');
  // Reads the requests anew at each call. Loads use the same path, so they are filtered out by
  // method.
  const posts = () =>
    app.market.control
      .requests(PATH)
      .flatMap(({ method, body }) => (method === 'POST' ? [body] : []));
  return { ...app, posts };
}

// Each row is a list of arguments, so the last one passes an empty array.
test.each([[null], [undefined], [[]]])('closing days %j are no holiday', async (days) => {
  const app = await openSchedule(days);
  expect(app.sees('Buka Toko')).toBe(false);
});

test('a schedule that can’t be loaded says so, and loads again', async () => {
  const app = await openApp('profile', { signedIn: true });
  app.market.account().schedule = { is_closed: true, close_date: HOLIDAY };
  // Two refusals use up the arrival and the first retry; the second retry gets through.
  app.market.control.route({ method: 'GET', path: PATH, refuse: 'Sedang gangguan', times: 2 });
  await app.open('operational-schedule');
  await app.waitFor('Sedang gangguan');
  await app.press('Coba Lagi');
  await app.press('Coba Lagi');
  await app.waitFor('Buka Toko');
  expect(app.sees('Sedang gangguan')).toBe(false);
});

test('a store that could not be opened stays closed, one that was opens at once', async () => {
  const app = await openSchedule(HOLIDAY);
  expect(app.sees('Senin, 05 Agustus 2024 - Selasa, 06 Agustus 2024')).toBe(true);
  // Refuses the first attempt only. The second press succeeds, which makes two posts in all.
  app.market.control.route({ method: 'POST', path: PATH, refuse: 'Gagal', times: 1 });
  await app.press('Buka Toko');
  await waitFor(() => expect(screen.queryByLabelText('Memuat')).toBeNull());
  expect(app.sees(/^Senin, 05 Agustus/)).toBe(true);
  await app.press('Buka Toko');
  await app.waitFor('Atur Tanggal Libur');
  expect(app.posts()).toHaveLength(2);
});

test('a new first day needs a new last day, which may be the same', async () => {
  const app = await openSchedule();
  // Months count from 0, so this is 5 August at 15:00. Without a holiday to come the form begins
  // with the 5th and the 6th.
  jest.setSystemTime(new Date(2024, 7, 5, 15));
  await app.press('Atur Tanggal Libur');
  await app.press(/^Mulai, /);
  // Confirms the 5th unchanged, which still empties the last day.
  await app.press('Pilih');
  await app.waitFor('Pilih Tanggal');
  expect(button('Simpan')).toBeDisabled();

  await app.press(/^Selesai, /);
  expect(button('4 Agustus 2024')).toBeDisabled();
  // Nothing was picked, so this hands over null and saving stays disabled.
  await app.press('Pilih');
  expect(button('Simpan')).toBeDisabled();
  await app.press(/^Selesai, /);
  await app.press('5 Agustus 2024');
  await app.press('Pilih');

  app.market.control.route({ method: 'POST', path: PATH, drop: true, times: 2 });
  await app.press('Simpan');
  await app.waitFor(/mungkin sudah/);
  // An unclear outcome leaves the form open with its days, so it can be saved again as it is.
  await app.press('Simpan');
  await app.waitFor('Senin, 05 Agustus 2024 - Senin, 05 Agustus 2024');
  // The form is no longer on the stack, so going back leads from the schedule to the profile.
  expect(app.screens()).toEqual(['drawer', 'profile', 'operational-schedule']);
  await app.press('Kembali');
  await app.waitForRoute('profile');
  await app.press('Kembali');
  await app.waitForRoute('HomeStack');
  // That day counts whole.
  const [start, end] = hoursOf(app.posts().at(-1));
  // The first day begins at midnight UTC, which is 7, 8 or 9 o'clock in Indonesia's three time
  // zones.
  expect(start).toBeLessThanOrEqual(9);
  expect(end).toBe(23);
});

/**
 * Still to come on 5 August, already running on the 12th: the two tests below differ in the clock.
 */
const PLANNED = ['2024-08-10T02:00:00.000Z', '2024-08-15T02:00:00.000Z'];

test('who puts off the end of a planned holiday leaves the store open until it begins', async () => {
  const app = await openSchedule([]);
  jest.setSystemTime(new Date(2024, 7, 5, 15));
  app.market.account().schedule = { is_closed: false, close_date: PLANNED };
  // Leaving and coming back makes the screen load the schedule set above.
  await app.press('Kembali');
  await app.open('operational-schedule');
  await app.press('Ubah Tanggal Libur');
  await app.press(/^Selesai, /);
  await app.press('17 Agustus 2024');
  await app.press('Pilih');
  await app.press('Simpan');
  await app.waitFor('Sabtu, 10 Agustus 2024 - Sabtu, 17 Agustus 2024');

  // Nor does it end without a question.
  expect(app.sees('Buka Toko')).toBe(false);
  await app.press('Batalkan Libur');
  await app.press('Tidak');
  await settle(500);
  // The one post is the saved change; "Tidak" has sent nothing.
  expect(app.posts()).toHaveLength(1);
  await app.press('Batalkan Libur');
  await app.press('Yakin');
  await app.waitFor('Atur Tanggal Libur');
  expect(app.posts().at(-1)).toMatchObject({ open_store: true });
});

test('a holiday that runs is shortened to today at most', async () => {
  const app = await openSchedule([]);
  jest.setSystemTime(new Date(2024, 7, 12, 15));
  app.market.account().schedule = { is_closed: true, close_date: PLANNED };
  await app.press('Kembali');
  await app.open('operational-schedule');
  await app.press('Ubah Tanggal Libur');
  await app.press(/^Selesai, /);
  // Yesterday is out of reach although the holiday began on the 10th.
  expect(button('11 Agustus 2024')).toBeDisabled();
  await app.press('12 Agustus 2024');
  await app.press('Pilih');
  await app.press('Simpan');
  await app.waitFor('Sabtu, 10 Agustus 2024 - Senin, 12 Agustus 2024');
});
