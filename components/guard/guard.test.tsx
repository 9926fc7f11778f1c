/*
 * Follows one screen through failure and recovery: the error is caught and reported, the message
 * shows, and a press on the button brings the content.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { reports } from '../../platform/reporting/reports';
import { ScreenGuard } from './ScreenGuard';

test('a screen that fails is reported and can be tried again', async () => {
  // React logs errors that a boundary catches, which would clutter the test's output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let isBroken = true;
  function Screen() {
    if (isBroken) throw new Error('No such field');
    return <Text>Pesanan</Text>;
  }
  await render(
    <ScreenGuard>
      <Screen />
    </ScreenGuard>,
  );
  expect(screen.getByText('Halaman ini gagal ditampilkan')).toBeOnTheScreen();
  expect(reports.at(-1)).toMatchObject({ to: 'errors', name: 'report' });
  // Must change before the press, since trying again renders `Screen` anew and it would throw once
  // more.
  isBroken = false;
  await userEvent.press(screen.getByText('Coba Lagi'));
  expect(screen.getByText('Pesanan')).toBeOnTheScreen();
});
