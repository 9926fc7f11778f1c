/*
 * Tests in what order snackbars show, cover each other and come back, by rendering the host and
 * looking for their texts and buttons. The first two tests press buttons, with messages that last
 * until then; the later ones use a fake clock, which they move past the time of a short message.
 */
import { act, render, screen } from '@testing-library/react-native';
import { showSnackbar, type SnackbarNotice } from '../../foundation/notices';
import { noop } from '../../foundation/values';
import { pressButton } from '../../testing/gestures';
import { fakeClock, settle } from '../../testing/time';
import { NoticeHost } from './NoticeHost';

/**
 * Shows a message that lasts, and gives back what takes it down. With `onPress` it waits for an
 * answer and so comes back from under another; without it, its button only closes it, and the next
 * message replaces it for good.
 */
const show = async (text: string, onPress?: () => void) => {
  const action = { text: onPress ? 'Coba Lagi' : 'Tutup', onPress };
  let hide = noop;
  await act(async () => {
    hide = showSnackbar({ text, duration: 'indefinite', action });
  });
  return () => act(async () => hide());
};
const sees = (text: string) => screen.queryByText(text) !== null;

test('a message that waits for an answer comes back from under another, unless it is taken back', async () => {
  const retry = jest.fn();
  await render(<NoticeHost renderToastType={{}} />);
  await show('Saldo gagal dimuat', retry);
  await show('Server sedang gangguan');
  // The first of these two goes for good, as it waits for no answer. So one press of "Tutup" is
  // enough to bring the failed balance back.
  await show('Server sedang gangguan');
  expect(sees('Saldo gagal dimuat')).toBe(false);
  await pressButton('Tutup');
  await pressButton('Coba Lagi');
  expect(retry).toHaveBeenCalledTimes(1);
  // With no button left, nothing is showing and nothing else has come from under it.
  expect(screen.queryByRole('button')).toBeNull();

  const hide = await show('Saldo gagal dimuat', retry);
  await show('Server sedang gangguan');
  // The message is covered now, so this has to take it from those that wait; else "Tutup" would
  // bring it up again.
  await hide();
  await pressButton('Tutup');
  expect(screen.queryByRole('button')).toBeNull();
});

test('whoever shows a message takes down that one, not another that says the same', async () => {
  const [first, second] = [jest.fn(), jest.fn()];
  await render(<NoticeHost renderToastType={{}} />);
  // Both messages with a handler end up covered, the first beneath the second. Their texts are the
  // same, so only the notice itself tells them apart.
  const hideFirst = await show('Koneksi terputus', first);
  await show('Koneksi terputus', second);
  await show('Koneksi terputus');
  await hideFirst();
  await pressButton('Tutup');
  await pressButton('Coba Lagi');
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  expect(screen.queryByRole('button')).toBeNull();
});

const DONE = { text: 'Pesanan diterima' };
const OLD = { text: 'Koneksi terputus', isMinor: true };
/**
 * It lasts, but has no action: a sign, which doesn't count as waiting for an answer.
 */
const WAITING: SnackbarNotice = {
  text: 'Memuat halaman ...',
  isMinor: true,
  duration: 'indefinite',
};
const RETRY = { text: 'Coba Lagi', onPress: noop };
const LOST: SnackbarNotice = { text: 'Saldo gagal dimuat', duration: 'indefinite', action: RETRY };

// Each row has the messages in the order they are asked for, then in the order they are seen. With
// DONE, WAITING, OLD, the last two wait under the first; the one added last comes up first, so OLD
// shows before WAITING.
test.each<[string, SnackbarNotice[], SnackbarNotice[]]>([
  ['after a message of success', [DONE, OLD], [DONE, OLD]],
  ['after one that has come later', [OLD, DONE], [DONE, OLD]],
  ['once, of what fails twice', [DONE, OLD, OLD], [DONE, OLD]],
  ['both, one of which lasts', [DONE, WAITING, OLD], [DONE, OLD, WAITING]],
  ['at once, over one that comes back', [LOST, OLD], [OLD, LOST]],
  ['at once, over a sign that comes back', [WAITING, OLD], [OLD, WAITING]],
])('a minor message shows %s', async (_, asked, expected) => {
  fakeClock();
  await render(<NoticeHost renderToastType={{}} />);
  await act(async () => {
    for (const notice of asked) showSnackbar(notice);
  });
  for (const { text } of expected) {
    expect([text, sees(text)]).toEqual([text, true]);
    // A short message lasts 2500 ms, so each step of 2600 ends one and brings up the next: the
    // looks are at 0, 2600 and 5200, the changes at 2500 and 5000.
    await settle(2600);
  }
});

test('a minor message that is taken back while it waits doesn’t show', async () => {
  fakeClock();
  await render(<NoticeHost renderToastType={{}} />);
  await act(async () => {
    showSnackbar(DONE);
    // The second pair of brackets takes the message back at once, while DONE still covers it.
    showSnackbar(WAITING)();
  });
  await settle(2600);
  expect([sees(DONE.text), sees(WAITING.text)]).toEqual([false, false]);
});
