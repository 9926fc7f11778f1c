/*
 * Renders VornaButton and checks its colours, measures, spinners and blocked presses as a user or
 * screen reader would meet them. Expected colours are written out as hex values, so a changed
 * theme token fails here as well as a changed choice of token. The tables cover chosen pairs of
 * variant and colour, not all of them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ChevronRight } from '../icon';
import { colors, fonts } from '../theme';
import { VornaButton, type VornaButtonProps } from './VornaButton';

const { transparent } = colors;

/**
 * Takes fill, border and text colour in that order. The first two are looked up on the pressable
 * box, the third on the label, so the label must be on screen.
 */
function looks([backgroundColor, borderColor, color]: string[]) {
  expect(screen.getByTestId('button')).toHaveStyle({ backgroundColor, borderColor });
  expect(screen.getByText('Simpan')).toHaveStyle({ color });
}

// Columns are the name, the props, the colours at rest and the colours when pressed. Soft primary
// and soft error are both here because their resting fills use different steps, and outline
// tertiary because its pressed border differs from its pressed text.
test.each<[string, VornaButtonProps, string[], string[]]>([
  ['default', {}, ['#009EA9', '#009EA9', '#FFFFFF'], ['#005F65', '#005F65', '#FFFFFF']],
  [
    'soft primary',
    { variant: 'soft' },
    ['#F6FEFF', '#F6FEFF', '#009EA9'],
    ['#94D8DD', '#94D8DD', '#005F65'],
  ],
  [
    'soft error',
    { variant: 'soft', color: 'error' },
    ['#FDE5E4', '#FDE5E4', '#EE3124'],
    ['#F8A9A4', '#F8A9A4', '#9F2017'],
  ],
  [
    'outline tertiary',
    { variant: 'outline', color: 'tertiary' },
    [transparent, '#444B55', '#444B55'],
    ['#D5D7D9', '#8C9197', '#292D33'],
  ],
  [
    'outline warning',
    { variant: 'outline', color: 'warning' },
    [transparent, '#F7931E', '#F7931E'],
    ['#FDE8D0', '#A76213', '#A76213'],
  ],
  [
    'transparent success',
    { variant: 'transparent', color: 'success' },
    [transparent, transparent, '#25974C'],
    ['#C9E8D3', '#C9E8D3', '#165B2E'],
  ],
])('%s takes its colours at rest and pressed', async (_name, props, rest, pressed) => {
  await render(<VornaButton label="Simpan" {...props} />);
  looks(rest);
  await fireEvent(screen.getByTestId('button'), 'pressIn');
  looks(pressed);
  // Going back to the resting colours proves that releasing clears the pressed state, not just
  // that pressing sets it.
  await fireEvent(screen.getByTestId('button'), 'pressOut');
  looks(rest);
});

// Outline alone keeps a visible border when disabled, in the same grey as its text.
test.each<[VornaButtonProps['variant'], string, string]>([
  ['solid', '#E7E8E9', '#E7E8E9'],
  ['soft', '#E7E8E9', '#E7E8E9'],
  ['outline', transparent, '#8C9197'],
  ['transparent', transparent, transparent],
])('a disabled %s button is grey and ignores presses', async (variant, fill, border) => {
  const onPress = jest.fn();
  await render(<VornaButton disable label="Simpan" variant={variant} onPress={onPress} />);
  // The query itself is a check: it throws unless the button exposes its role, name and disabled
  // state.
  const button = screen.getByRole('button', { name: 'Simpan', disabled: true });
  expect(button).toHaveStyle({ backgroundColor: fill, borderColor: border });
  expect(screen.getByText('Simpan')).toHaveStyle({ color: '#8C9197' });
  await fireEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
});

// Columns are size, minimum height, horizontal padding and label font. The height is checked as
// minHeight because a label may run to two lines and stretch the box.
test.each<[VornaButtonProps['size'], number, number, object]>([
  ['lg', 52, 24, fonts.BodyLargeSemibold],
  ['md', 44, 20, fonts.BodySmallSemibold],
  ['sm', 36, 16, fonts.CaptionLargeSemibold],
])('size %s', async (size, height, paddingHorizontal, font) => {
  await render(<VornaButton size={size} label="Simpan" />);
  expect(screen.getByTestId('button')).toHaveStyle({ minHeight: height, paddingHorizontal });
  expect(screen.getByText('Simpan')).toHaveStyle({ ...font, color: '#FFFFFF' });
});

// The number is how many spinners to expect, and the flag says whether the label stays on screen
// beside them.
test.each<[string, VornaButtonProps, number, boolean]>([
  ['the label', {}, 1, false],
  ['its left icon, not the label', { iconLeft: ChevronRight }, 1, true],
  ['both icons', { iconLeft: ChevronRight, iconRight: ChevronRight }, 2, true],
])('while loading the spinner takes the place of %s', async (_name, icons, spinners, hasText) => {
  const onPress = jest.fn();
  await render(<VornaButton isLoading label="Simpan" onPress={onPress} {...icons} />);
  // A spinner has no text to search for, so it is found by its host type. Should root be missing,
  // the length check fails on undefined instead of passing.
  expect(screen.root?.queryAll((node) => node.type === 'ActivityIndicator')).toHaveLength(spinners);
  // queryByText gives null for a missing label where getByText would throw.
  expect(screen.queryByText('Simpan') !== null).toBe(hasText);
  const button = screen.getByRole('button', { name: 'Simpan', busy: true });
  // Loading disables the button, yet its fill must remain the resting one and not turn grey.
  expect(button).toHaveStyle({ backgroundColor: '#009EA9' });
  await fireEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
});
