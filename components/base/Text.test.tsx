/*
 * Pins down which style wins when several flags of Text are combined, and what its press callback
 * receives.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from './Text';

// The order in which flags are written doesn't matter: red with white gives white because white
// stands later in the table of looks. An explicit fontWeight beats bold's weight but leaves its
// font file, while semiBold overrides both.
test.each<[ComponentProps<typeof Text>, object]>([
  [{}, { fontSize: 10, color: '#444B55', fontWeight: '400' }],
  [{ red: true, white: true }, { color: '#FFFFFF' }],
  [{ success: true, error: true }, { color: '#E21D0F' }],
  [
    { h1: true, fontSize: 12 },
    { fontSize: 12, fontWeight: '800' },
  ],
  [
    { bold: true, fontWeight: '400' },
    { fontFamily: 'OpenSans-Bold', fontWeight: '400' },
  ],
  [
    { bold: true, semiBold: true },
    { fontFamily: 'OpenSans-SemiBold', fontWeight: '600' },
  ],
  [{ error: true, style: { color: '#000000' } }, { color: '#000000' }],
])('the later look wins: %j', async (flags, style) => {
  await render(<Text {...flags}>Pesanan</Text>);
  expect(screen.getByText('Pesanan')).toHaveStyle(style);
});

test('a press hands over nothing that a parent could take for a value', async () => {
  const onPress = jest.fn();
  await render(<Text onPress={onPress}>Pesanan</Text>);
  await userEvent.press(screen.getByText('Pesanan'));
  // One call with an empty argument list: the touch event must not come through.
  expect(onPress.mock.calls).toEqual([[]]);
});
