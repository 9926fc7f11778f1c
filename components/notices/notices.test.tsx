import { act, render, screen } from '@testing-library/react-native';
import { hideSnackbar, showSnackbar } from '../../foundation/notices';
import { pressButton } from '../../testing/gestures';
import { NoticeHost } from './NoticeHost';

const show = (text: string, onPress?: () => void) => {
  const action = { text: onPress ? 'Coba Lagi' : 'Tutup', onPress };
  return act(async () => showSnackbar({ text, duration: 'indefinite', action }));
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

  await show('Saldo gagal dimuat', retry);
  await show('Server sedang gangguan');
  await act(async () => hideSnackbar('Saldo gagal dimuat'));
  await pressButton('Tutup');
  expect(screen.queryByRole('button')).toBeNull();
});
