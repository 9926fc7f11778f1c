/*
 * Checks the buttons through what a user or screen reader meets: role, name, state and height. The
 * first table covers which states let a press through, the second the height during loading. The
 * last two tests cover ticking one option of several and the closing of a menu.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { VornaButton } from '../../kit';
import { Button } from '../base/Button';
import { ButtonDescription } from './ButtonDescription';
import { ButtonDropdown } from './ButtonDropdown';
import { ButtonHorizontal } from './ButtonHorizontal';
import { ButtonIcon } from './ButtonIcon';
import { ButtonMain } from './ButtonMain';
import { ButtonMainLine } from './ButtonMainLine';
import { ButtonText } from './ButtonText';

type Pressed = () => void;

// The number is how many calls one press should cause. Loading doesn't mean the same everywhere:
// `ButtonMain`, `ButtonMainLine` and `ButtonIcon` block presses, whereas `Button` and
// `ButtonHorizontal` still pass them on and expect 1.
test.each<[string, (onPress: Pressed) => ReactElement, number]>([
  ['ButtonMain', (onPress) => <ButtonMain title="A" onPress={onPress} />, 1],
  ['ButtonMain disabled', (onPress) => <ButtonMain title="A" disabled onPress={onPress} />, 0],
  ['ButtonMain loading', (onPress) => <ButtonMain title="A" isLoad onPress={onPress} />, 0],
  [
    'ButtonMainLine loading',
    (onPress) => <ButtonMainLine title="A" isLoading onPress={onPress} />,
    0,
  ],
  ['ButtonText disabled', (onPress) => <ButtonText title="A" disabled onPress={onPress} />, 0],
  [
    'ButtonIcon loading',
    (onPress) => <ButtonIcon label="A" isLoading hideLoader onPress={onPress} />,
    0,
  ],
  ['Button loading', (onPress) => <Button text="A" isLoading onPress={onPress} />, 1],
  ['Button disabled', (onPress) => <Button text="A" disabled onPress={onPress} />, 0],
  [
    'ButtonHorizontal loading',
    (onPress) => <ButtonHorizontal primaryTitle="A" loading onPressPrimary={onPress} />,
    1,
  ],
  [
    'ButtonHorizontal disabled',
    (onPress) => <ButtonHorizontal primaryTitle="A" disabled onPressPrimary={onPress} />,
    0,
  ],
])('%s answers presses %#', async (_, view, calls) => {
  // A new mock for each row keeps the counts apart. The lookup by name works even where a spinner
  // has replaced the text.
  const onPress = jest.fn();
  await render(view(onPress));
  await userEvent.press(screen.getByRole('button', { name: 'A' }));
  expect(onPress).toHaveBeenCalledTimes(calls);
});

// After a layout of 58 points the minimum is still 44, because the measured height counts during
// loading alone. The rerender with the flag set then raises it to 58.
test.each<[string, (isLoad: boolean) => ReactElement]>([
  ['ButtonMain', (isLoad) => <ButtonMain title="A" isLoad={isLoad} />],
  ['VornaButton', (isLoad) => <VornaButton label="A" size="md" isLoading={isLoad} />],
])('%s stays as high as its two lines while a spinner shows in their place', async (_, view) => {
  await render(view(false));
  const button = screen.getByRole('button', { name: 'A' });
  await fireEvent(button, 'layout', { nativeEvent: { layout: { height: 58 } } });
  expect(button).toHaveStyle({ minHeight: 44 });
  await screen.rerender(view(true));
  expect(button).toHaveStyle({ minHeight: 58 });
});

// Pins how `value` is compared with the selected ones: the number 5 matches the text '5' but not
// the number 5. A change that treats both sides alike would fail the third row.
test.each([
  ['a text value', '5', [{ value: '5' }], true],
  ['a number against its text', 5, [{ value: '5' }], true],
  ['a number against a number', 5, [{ value: 5 }], false],
])('an option of several is ticked: %s', async (_, value, selectedItem, isTicked) => {
  await render(<ButtonDescription multiple title="A" value={value} selectedItem={selectedItem} />);
  expect(screen.getByRole('checkbox', { checked: isTicked })).toBeOnTheScreen();
});

// The empty `toHaveBeenCalledWith()` demands a call without arguments, so the press event must not
// leak into the entry's handler.
test('a menu closes before its entry acts', async () => {
  const onPress = jest.fn();
  await render(<ButtonDropdown menu={[{ name: 'Unduh', onPress }]} />);
  await userEvent.press(screen.getByRole('button', { name: 'Menu' }));
  await userEvent.press(screen.getByText('Unduh'));
  expect(onPress).toHaveBeenCalledWith();
  expect(screen.getByRole('button', { name: 'Menu', expanded: false })).toBeOnTheScreen();
});
