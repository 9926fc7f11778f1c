/*
 * Drives the transcript download through the whole app: from the room's menu to the chosen days,
 * the request and the saved file. `openRange` brings each test to the range sheet and gives it
 * ways to pick a day and to see what was asked and saved. The preset chosen last is kept outside
 * the components, so it passes from one test to the next and their order matters.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { formatDate } from '../../../foundation/dates';
import { wait } from '../../../foundation/wait';
import { openDevice } from '../../../testing/device';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

const PDF = '/chat-core/generate-pdf';

const download = () => screen.getByRole('button', { name: 'Download' });

async function openRange() {
  const app = await openApp('payment-status', { signedIn: true });
  const { saved } = openDevice();
  const room = app.market.cloud.all('room-users')[0]?.data as { roomId: string; userId: string[] };
  await act(async () => nav.navigate('inbox-chat', { item: { ...room, title: 'Cahaya' } }));
  await app.press('Pengaturan chat');
  await app.press('Laporkan Masalah');
  // Outlasts the 1000 ms that `choose` waits between closing the menu and opening the range.
  await settle(1100);
  const asked = () => app.market.control.requests(PDF).map(({ body }) => body);
  /** A day of the month that shows. */
  const pick = async (field: RegExp, day: string) => {
    await app.press(field);
    await app.press(day);
    await app.press('Pilih');
    await settle(500);
  };
  return { ...app, room, saved, asked, pick };
}

test('a chat of the last days is saved as a file', async () => {
  const app = await openRange();
  // No preset has been chosen yet, so both days are unset. This holds only while this test comes
  // first.
  expect(download()).toBeDisabled();
  await app.press('7 Hari');
  await app.press('Download');
  await app.waitFor('Berhasil mendownload data, silakan buka diperangkat Anda');
  // The name may hold one dot only: an address that ends in ".pdf" must not give ".pdf.pdf".
  expect(app.saved[0]?.name).toMatch(/^transcript-chat-[^.]+\.pdf$/);
  expect(app.asked()).toEqual([
    expect.objectContaining({
      messageChatId: app.room.roomId,
      receiver: { userId: app.room.userId[1], name: 'Cahaya' },
    }),
  ]);
});

const FAILED = 'Terjadi kesalahan saat mendownload data, ';

test.each([
  ['Conversation not found', 'Tidak ada percakapan, silakan pilih tanggal yang lain'],
  ['Server penuh', `${FAILED}Server penuh`],
  [undefined, `${FAILED}silakan coba beberapa saat lagi`],
])('a transcript refused with "%s" reads "%s"', async (refuse, text) => {
  const app = await openRange();
  // The last row has no message to refuse with: its request is dropped, and the text falls back to
  // the advice to try later.
  const rule = refuse ? { refuse } : { drop: true };
  app.market.control.route({ method: 'POST', path: PDF, ...rule });
  // The one chosen last is chosen still.
  await app.press('Download');
  await app.waitFor(text);
  expect(app.sees('Sedang Mempersiapkan Data')).toBe(false);
  expect(app.saved).toEqual([]);
});

test('days are chosen at most 31 apart, the first before the last', async () => {
  const app = await openRange();
  // Still chosen from the tests before, the preset is released by this press, which leaves both
  // days empty.
  await app.press('7 Hari');
  jest.setSystemTime(new Date(2026, 11, 16, 12));
  await app.pick(/^Tanggal Mulai/, '10 Desember 2026');
  await app.pick(/^Tanggal Akhir/, '9 Desember 2026');
  await app.waitFor('Tanggal Akhir tidak boleh lebih kecil dari Tanggal Mulai');
  expect(download()).toBeDisabled();
  await app.pick(/^Tanggal Akhir/, '12 Desember 2026');
  expect(download()).toBeEnabled();
  // The end is still 12 December, so now the start is the wrong one: the error goes to the field
  // changed last.
  await app.pick(/^Tanggal Mulai/, '14 Desember 2026');
  await app.waitFor('Tanggal Mulai tidak boleh lebih besar dari Tanggal Akhir');
  expect(download()).toBeDisabled();

  await app.press(/^Tanggal Akhir/);
  await app.press('Bulan berikutnya');
  // The start is 14 December, and 31 days on is 14 January: the last day that can be picked.
  expect(screen.getByLabelText('14 Januari 2027')).toBeEnabled();
  expect(screen.getByLabelText('15 Januari 2027')).toBeDisabled();
  await app.press('Bulan sebelumnya');
  await app.press('16 Desember 2026');
  await app.press('Pilih');
  await app.press('Download');
  await waitFor(() => expect(app.asked()).toHaveLength(1));
  // The days that show, and both of them whole.
  expect(app.asked()).toMatchObject([
    {
      startDate: new Date(2026, 11, 14).toISOString(),
      endDate: new Date(2026, 11, 17, 0, 0, 0, -1).toISOString(),
    },
  ]);
});

test('today may end a transcript of today', async () => {
  const app = await openRange();
  await app.press('Hari Ini');
  // The preset's start carries the present time of day, and the picked end may carry an earlier
  // one. Whole days are compared, so the same day isn't taken for reversed.
  await app.pick(/^Tanggal Akhir/, formatDate(new Date(), 'D MMMM YYYY'));
  expect(download()).toBeEnabled();
});

// The first row holds back the answer that names the file, the second the file itself, so the
// cancelling falls into either half of the work.
test.each([
  ['made', '7 Hari', 5000, 0],
  ['loaded', '31 Hari', 0, 5000],
])('a transcript cancelled while it is %s isn’t saved', async (_, preset, delayMs, loadMs) => {
  const app = await openRange();
  app.market.control.route({ method: 'POST', path: PDF, delayMs });
  const load = globalThis.fetch;
  globalThis.fetch = async (...asked) => {
    if (String(asked[0]).endsWith('.pdf')) await wait(loadMs);
    return load(...asked);
  };
  await app.press(preset);
  await app.press('Download');
  await app.waitFor('Sedang Mempersiapkan Data');
  await app.press('Batalkan');
  // Longer than the delay of 5000 ms, so a late result would have had the time to be saved or to
  // show a message.
  await settle(10_000);
  expect(app.saved).toEqual([]);
  expect(app.sees(/mendownload data/)).toBe(false);
});
