/*
 * Tests the kit's smaller pieces through its public index, along with two helpers from utils.
 * Components are rendered and then found by text, role or label, and colours are compared as hex
 * values. Several tests rerender with new props, to show that a look follows what the parent
 * passes.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import {
  colors,
  fonts,
  VornaAlert,
  VornaAnchorText,
  VornaCaption,
  VornaCheckbox,
  VornaChip,
  VornaIcon,
  VornaText,
  VornaTextArea,
} from './index';
import { deviceCheck, isEmpty } from './utils';

// Emptiness goes by content, not truthiness: zero, false and a lone space are not empty. A key or
// an array element that holds undefined still counts as content.
test.each([
  [null, true],
  [undefined, true],
  ['', true],
  [[], true],
  [{}, true],
  [' ', false],
  [0, false],
  [false, false],
  [() => null, false],
  [{ a: undefined }, false],
  [[undefined], false],
])('isEmpty(%p) is %p', (value, expected) => expect(isEmpty(value)).toBe(expected));

test('a browser counts as Android', () => {
  // Both names are asked, as a helper that always answered true would pass the first check alone.
  expect([deviceCheck('android'), deviceCheck('ios')]).toEqual([true, false]);
});

// A variant without a font entry must still render its text. It gets no variant style at all,
// rather than falling back to the colour of the default one.
test('tokens that screens ask for but the kit lacks have no value', async () => {
  expect([colors.whiteMilky, fonts.bodySmallBold]).toEqual([undefined, undefined]);
  await render(<VornaText variant="bodySmallBold">Halo</VornaText>);
  expect(screen.getByText('Halo')).not.toHaveStyle({ color: '#444B55' });
});

test("a text's own style wins over its variant", async () => {
  await render(
    <VornaText variant="Heading6" style={{ color: '#000000' }}>
      Judul
    </VornaText>,
  );
  // The font stays in the expectation to show that the caller's style overrides the colour and
  // leaves the rest of the variant in place.
  const font = { fontFamily: 'Ubuntu-Bold', fontSize: 18, lineHeight: 26 };
  expect(screen.getByText('Judul')).toHaveStyle({ ...font, color: '#000000' });
});

/**
 * Poses as an icon and prints the names of the props it receives. Object.keys lists a key even
 * when its value is undefined, so this tells a missing width from an undefined one.
 */
function PropNames(props: object) {
  return <Text>{Object.keys(props).join()}</Text>;
}

test('an icon gets a width and height only when it is given a size', async () => {
  await render(<VornaIcon icon={PropNames} />);
  expect(screen.getByText('color')).toBeOnTheScreen();
  // Zero is the telling case: a truthiness test on size would drop it, while the comparison with
  // undefined keeps it.
  await screen.rerender(<VornaIcon icon={PropNames} size={0} />);
  expect(screen.getByText('color,width,height')).toBeOnTheScreen();
});

test('a link darkens while pressed, and a disabled one ignores presses', async () => {
  const onPress = jest.fn();
  // No label is given, so the default Submit is what the queries look for.
  await render(<VornaAnchorText onPress={onPress} />);
  const link = screen.getByRole('button', { name: 'Submit' });
  expect(screen.getByText('Submit')).toHaveStyle({ ...fonts.BodyLargeSemibold, color: '#009EA9' });
  await fireEvent(link, 'pressIn');
  expect(screen.getByText('Submit')).toHaveStyle({ color: '#005F65' });
  await fireEvent(link, 'pressOut');
  await screen.rerender(<VornaAnchorText disable onPress={onPress} />);
  expect(screen.getByText('Submit')).toHaveStyle({ color: '#8C9197' });
  await userEvent.press(link);
  expect(onPress).not.toHaveBeenCalled();
});

// The first row sets both flags to pin down that error beats success.
test.each([
  [{ isError: true, isSuccess: true }, '#EE3124'],
  [{ isSuccess: true }, '#25974C'],
  [{}, '#444B55'],
])('a caption with %p is %s', async (outcome, color) => {
  await render(<VornaCaption caption="Status" {...outcome} />);
  expect(screen.getByText('Status')).toHaveStyle({ color });
});

test('an alert is closed by its parent', async () => {
  const onClose = jest.fn();
  await render(<VornaAlert dismiss variant="warning" description="Ditolak" onClose={onClose} />);
  // Climbs from the description to its column and then to the bordered box. Another wrapper in
  // VornaAlert would shift this path.
  const box = screen.getByText('Ditolak').parent?.parent;
  expect(box).toHaveStyle({ borderColor: '#F7931E', borderLeftWidth: 4 });
  await userEvent.press(screen.getByRole('button', { name: 'Tutup' }));
  expect(onClose).toHaveBeenCalledTimes(1);
  // The alert is still there after onClose, because nothing in the test stops rendering it.
  expect(screen.getByText('Ditolak')).toBeOnTheScreen();
});

test('a checkbox reports the wished-for value and shows the given one', async () => {
  const onChange = jest.fn();
  // checked is left out and defaults to true, which is why the press below reports false.
  await render(<VornaCheckbox label="Syariah" onChange={onChange} />);
  await userEvent.press(screen.getByText('Syariah'));
  expect(onChange).toHaveBeenCalledWith(false);
  // The parent did not pass the new value back, so the box must remain checked.
  expect(screen.getByRole('checkbox', { name: 'Syariah', checked: true })).toBeOnTheScreen();
  await screen.rerender(<VornaCheckbox disable checked={false} label="x" onChange={onChange} />);
  await userEvent.press(screen.getByText('x'));
  // The count is still one from the first press, so the disabled box reported nothing.
  expect(onChange).toHaveBeenCalledTimes(1);
});

// The rows follow the order of precedence: an error replaces the border of a checked or unchecked
// box, and disabled replaces the error.
test.each([
  [{ checked: true }, '#009EA9', '#62C4CB'],
  [{ checked: false }, '#FFFFFF', '#8C9197'],
  [{ checked: false, isError: true }, '#FFFFFF', '#EE3124'],
  [{ checked: true, isError: true }, '#009EA9', '#EE3124'],
  [{ checked: true, isError: true, disable: true }, '#E7E8E9', '#8C9197'],
])('checkbox %p', async (props, backgroundColor, borderColor) => {
  await render(<VornaCheckbox {...props} />);
  // The drawn box is the first child of the pressable row; its 24 by 24 is the default lg size.
  const box = screen.getByRole('checkbox').children[0];
  expect(box).toHaveStyle({ backgroundColor, borderColor, width: 24, height: 24 });
});

// The last row uses a variant that is neither solid nor outline, and so gets the tint.
test.each([
  [{}, '#FFFFFF', '#009EA9', '#009EA9'],
  [{ variant: 'solid', color: 'error' }, '#EE3124', '#EE3124', '#FFFFFF'],
  [{ variant: 'soft', color: 'success' }, '#F2FCF5', '#F2FCF5', '#25974C'],
] as const)('chip %p', async (props, backgroundColor, borderColor, color) => {
  await render(<VornaChip {...props} />);
  expect(screen.getByText('Option')).toHaveStyle({ color });
  expect(screen.getByText('Option').parent).toHaveStyle({ backgroundColor, borderColor });
});

// Walks one field through its border colours: success, error over success, focus over error, back
// to error on blur, and neutral once the messages are gone.
test("a text area's border follows focus first, then its messages", async () => {
  await render(<VornaTextArea label="Alamat" successMessage="Tersimpan" />);
  const input = screen.getByLabelText('Alamat');
  // The border belongs to the input's parent, not to the input. It is read anew on each call, so
  // it reflects the latest render.
  const border = (borderColor: string) => expect(input.parent).toHaveStyle({ borderColor });
  border('#25974C');
  await screen.rerender(<VornaTextArea label="Alamat" successMessage="Ya" errorMessage="Salah" />);
  border('#EE3124');
  expect(screen.getByText('Salah')).toHaveStyle({ color: '#EE3124' });
  await fireEvent(input, 'focus');
  border('#009EA9');
  await fireEvent(input, 'blur');
  border('#EE3124');
  await screen.rerender(<VornaTextArea label="Alamat" />);
  border('#DEE3ED');
});
