/*
 * Drives a ButtonMain through raw responder events, because the faded look exists only between
 * grant and release.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { fakeClock, settle } from '../../testing/time';
import { ButtonMain } from '../buttons/ButtonMain';

test('a button fades as long as a finger holds it', async () => {
  fakeClock();
  await render(<ButtonMain title="Simpan" />);
  const button = screen.getByRole('button', { name: 'Simpan' });
  const faded = { opacity: 0.6 };
  // The press handling may call persist and measure on a touch, so the fake one carries empty
  // versions.
  const touch = { persist() {}, currentTarget: { measure() {} }, nativeEvent: {} };
  expect(button).not.toHaveStyle(faded);
  await fireEvent(button, 'responderGrant', touch);
  expect(button).toHaveStyle(faded);
  await fireEvent(button, 'responderRelease', touch);
  await settle(200);
  expect(button).not.toHaveStyle(faded);
});
