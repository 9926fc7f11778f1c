import { act, render, screen } from '@testing-library/react-native';
import { showSnackbar } from '../../foundation/notices';
import { noop } from '../../foundation/values';
import { pressButton } from '../../testing/gestures';
import { NoticeHost } from './NoticeHost';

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
  await show('Server sedang gangguan');
  expect(sees('Saldo gagal dimuat')).toBe(false);
  await pressButton('Tutup');
  await pressButton('Coba Lagi');
  expect(retry).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('button')).toBeNull();

  const hide = await show('Saldo gagal dimuat', retry);
  await show('Server sedang gangguan');
  await hide();
  await pressButton('Tutup');
  expect(screen.queryByRole('button')).toBeNull();
});

test('whoever shows a message takes down that one, not another that says the same', async () => {
  const [first, second] = [jest.fn(), jest.fn()];
  await render(<NoticeHost renderToastType={{}} />);
  const hideFirst = await show('Koneksi terputus', first);
  await show('Koneksi terputus', second);
  await show('Koneksi terputus');
  await hideFirst();
  await pressButton('Tutup');
  await pressButton('Coba Lagi');
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  expect(screen.queryByRole('button')).toBeNull();
});
