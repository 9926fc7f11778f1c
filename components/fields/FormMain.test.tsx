/*
 * Checks the form field from the inside out: first the plain functions that write, read and cut
 * numbers and place the caret, then `NumberInput` and `FormMain` as rendered. In the tables a `|`
 * marks the caret, and two of them enclose a selection; `marksIn` splits such a string into the
 * text and its positions. The rendered tests send text through the input's events and compare what
 * is shown or reported to the parent.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { marksIn } from '../../testing/keys';
import { FormMain } from './FormMain';
import { NumberInput } from './NumberInput';
import { numberEditOf, placeIn } from './edit';
import { fittingDigits, maskNumber, readNumber, type NumberMask } from './maskedNumber';

const RUPIAH = { prefix: 'Rp', delimiter: '.' };

// Zero is an amount and is written as "Rp0", whereas null, an empty string and unreadable text
// give an empty string, without a prefix or suffix standing alone.
test.each([
  [1500000, RUPIAH, 'Rp1.500.000'],
  ['2500', RUPIAH, 'Rp2.500'],
  [0, RUPIAH, 'Rp0'],
  [11, { suffix: '%' }, '11%'],
  [null, RUPIAH, ''],
  ['', { suffix: '%' }, ''],
  ['abc', RUPIAH, ''],
])('%p is written as the amount %p %p', (value, mask, text) => {
  expect(maskNumber(value, mask)).toBe(text);
});

// Each row holds the text after the edit, the text shown before it, and the number read. Deleting
// a dot takes a digit along, or the mask would put the dot straight back: from "Rp1.|500" the 1
// before it goes, which leaves 500, and from "Rp1|.500" the 5 behind it goes, which leaves 100.
// Null means that no digit is left, undefined that the edit is refused, as with 501 where 100 is
// the maximum.
test.each([
  ['a digit at the end', 'Rp1.5000|', 'Rp1.500|', 15000],
  ['the last digit deleted', 'Rp|', 'Rp5|', null],
  ['the sign after the number deleted', '11|', '11%|', 1],
  ['a dot deleted behind it', 'Rp1|500', 'Rp1.|500', 500],
  ['a dot deleted before it', 'Rp1|500', 'Rp1|.500', 100],
  ['the same number pasted without its dot', '1500|', '|1.500|', 1500],
  ['another number pasted over it', '123000|', '|165.000|', 123000],
  ['a digit typed over it', '5|', '|5%|', 5],
  ['a digit at a lone 0', 'Rp2|0', 'Rp|0', 2],
  ['a digit before the sign', '3|Rp250', '|Rp250', 3250],
  ['a pasted text', ' Rp 2.000 |', '|', 2000],
  ['a pasted amount with cents', 'Rp 1.500.000,00\n|', '|', 1500000],
  ['one from a spreadsheet', '1500000.5|', '|Rp2.000|', 1500000],
  ['one with commas between thousands', '1,500,000|', '|', 1500000],
  ['one with a line for no cents', '\u20681.500.000,-\u2069|', '|', 1500000],
  ['the last digit deleted after a dot', 'Rp1.50|', 'Rp1.500|', 150],
  ['two at once, on a slow phone', 'Rp1.5|', 'Rp150|', 15],
  ['digits pasted over the last ones', 'Rp1.75|', 'Rp1.|500|', 175],
  ['more than is allowed', '501|%', '50|%', undefined],
])('%s: "%s" after "%s" is read as %p', (_, typed, shown, number) => {
  const old = marksIn(shown);
  const isZero = old.text === 'Rp0';
  // `first` is where the digits that count begin: behind "Rp" at 2, but behind a lone zero at 3.
  // So a 2 typed into "Rp|0" reads as 2 and not as 20.
  const first = old.text.startsWith('Rp') ? (isZero ? 3 : 2) : 0;
  const { text, start } = marksIn(typed);
  const max = shown.includes('%') ? 100 : undefined;
  expect(readNumber(numberEditOf({ ...old, first }, text, start), max)).toBe(number);
});

// The caret is found from the text behind it, because the mask may add or drop signs before it. In
// "12349| 5" it stands at 5; the written "1234 95" has a new blank, so the same caret belongs at
// 6, before the last 5.
test.each([
  ['Rp15|.234', 'Rp15|.234'],
  ['1234 59|678', '1234 59|67 8'],
  ['12349| 5', '1234 9|5'],
  ['000-01|1.12', '000-01|.112'],
  ['budi san|TOSO', 'BUDI SAN|TOSO'],
])('the caret of the typed "%s" stands in the written "%s"', (typed, written) => {
  const { text, start } = marksIn(typed);
  const shown = marksIn(written);
  expect(placeIn(shown.text, text.slice(start))).toBe(shown.start);
});

// Only digits count towards the 16, so dots and dashes never use up room. A digit too many in a
// full field leaves the shown text as it was, rather than pushing out its last digit; a long paste
// into an empty field keeps its first 16 digits.
test.each([
  ['a pasted tax number', '01.234.567.8-901.000', '', '012345678901000'],
  ['a pasted number after a blank', ' 3175070101900001', '31750701', '3175070101900001'],
  ['one digit more in a full field', '31750790101900001', '3175070101900001', '3175070101900001'],
  ['the same with signs', '3179507-010190.0001', '317507-010190.0001', '317507-010190.0001'],
  ['a pasted text that is too long', '31750701019000012345', '', '3175070101900001'],
])('of %s, "%s", a field for 16 digits keeps what fits', (_, text, shown, kept) => {
  expect(fittingDigits(text, shown, 16)).toBe(kept);
});

/**
 * Plays the parent that keeps the value: each reported number comes back as `value`, so the next
 * key meets the newly written text.
 */
function Amount({ mask }: { mask: NumberMask }) {
  const [amount, setAmount] = useState<number | null>(null);
  return <NumberInput aria-label="Nilai" mask={mask} value={amount} onChangeNumber={setAmount} />;
}

// The columns after the typed keys are the text shown, the text once the comma is deleted, and the
// text after a further 7. That 7 counts again: 1500000 becomes 15000007. For the share it would
// make 127, over the maximum of 100, so "12%" stays.
test.each([
  ['1500000,50', 'Rp1.500.000,', 'Rp1.500.000', 'Rp15.000.007', RUPIAH],
  ['12,5', '12,%', '12%', '12%', { suffix: '%', max: 100 }],
])('typed digits behind a comma do not count: "%s" reads "%s"', async (...row) => {
  const [typed, shown, left, typedOn, mask] = row;
  await render(<Amount mask={mask} />);
  const input = screen.getByLabelText('Nilai');
  // Keys go in one by one, and the value is read anew each time, because a digit's meaning depends
  // on the comma typed before it.
  for (const key of typed) await fireEvent.changeText(input, input.props.value + key);
  expect(input).toHaveProp('value', shown);
  // Deleting the comma ends it.
  await fireEvent.changeText(input, shown.replace(',', ''));
  expect(input).toHaveProp('value', left);
  await fireEvent.changeText(input, `${left}7`);
  expect(input).toHaveProp('value', typedOn);
});

test('an emptied amount is reported as nothing, not as 0', async () => {
  const onChangeText = jest.fn();
  await render(<FormMain label="Harga" types="currency" value={5} onChangeText={onChangeText} />);
  await userEvent.clear(screen.getByLabelText('Harga'));
  expect(onChangeText).toHaveBeenLastCalledWith(null);
});

// Limits must apply to the cleaned text, not to the copied one: the phone number is 22 characters
// long in a field for 15, yet only its 12 digits are held, without country code and zero. In
// "1.250,50 m" the fraction has to go before the dots do, or the result would be 125050.
test.each<[string, object, string, string | number]>([
  ['an amount', { types: 'currency' }, 'Rp 1.500.000,00\n', 1500000],
  ['a share', { types: 'percent' }, '42,5 %', 42],
  ['a phone number', { types: 'phone', maxLength: 15 }, '0062 (0)812-9876-54321', '812987654321'],
  ['a tax number', { type: 'numeric', maxLength: 16 }, '01.234.567.8-901.000', '012345678901000'],
  [
    'a licence number',
    { type: 'numeric', maxLength: 13 },
    '\u200e9120 0123 45678\n',
    '9120012345678',
  ],
  ['an account number', { type: 'number-pad' }, ' 0206-01-000123-50-5\n', '020601000123505'],
  ['a number of metres', { type: 'number-pad' }, '1.250,50 m', '1250'],
  ['an e-mail address', { type: 'email-address' }, 'budi@toko.id \n', 'budi@toko.id'],
  ['a name', {}, '\u2068Budi\u00a0Santoso\u2069', 'Budi Santoso'],
])('%s is held as it is meant, however it was copied', async (_, field, copied, held) => {
  const onChangeText = jest.fn();
  await render(<FormMain label="Isian" value="" {...field} onChangeText={onChangeText} />);
  await fireEvent.changeText(screen.getByLabelText('Isian'), copied);
  expect(onChangeText).toHaveBeenCalledWith(held);
});

/**
 * The state starts with a leading zero, which the field leaves out on screen because "+62" stands
 * before it.
 */
function Phone() {
  const [phone, setPhone] = useState('081');
  return <FormMain label="HP" input="phone" types="phone" value={phone} onChangeText={setPhone} />;
}

test('a phone field takes digits only and shows them after the country code', async () => {
  await render(<Phone />);
  await userEvent.type(screen.getByLabelText('HP'), '2a-3');
  expect(screen.getByDisplayValue('8123')).toBeOnTheScreen();
  expect(screen.getByText('+62')).toBeOnTheScreen();
});

test('deleting a blank of a card number deletes the digit before it', async () => {
  const onChangeText = jest.fn();
  const card = { label: 'Kartu', type: 'number-pad', input: 'virtual-account', value: '123456' };
  await render(<FormMain {...card} onChangeText={onChangeText} />);
  const input = screen.getByDisplayValue('1234 56');
  // The order of the three events matters. The caret stood at 5, behind the blank, and the change
  // reports it at 4; the new text "123456" has the same digits as before, so only these places
  // tell that a deletion took place and that the 4 must go.
  await fireEvent(input, 'selectionChange', { nativeEvent: { selection: { start: 5, end: 5 } } });
  await fireEvent(input, 'change', { nativeEvent: { target: { selectionEnd: 4 } } });
  await fireEvent.changeText(input, '123456');
  expect(onChangeText).toHaveBeenCalledWith('12356');
});

test('a field without a value keeps what is typed, hidden until the eye is pressed', async () => {
  await render(<FormMain secureTextEntry label="Kata sandi" type="password" />);
  const input = screen.getByLabelText('Kata sandi');
  await userEvent.type(input, 'rahasia');
  expect(input.props).toMatchObject({ value: 'rahasia', secureTextEntry: true });
  await userEvent.press(screen.getByLabelText('Tampilkan teks'));
  expect(input.props.secureTextEntry).toBe(false);
  // Locks the field while its text is revealed. The component stays mounted, so the typed text
  // must survive while the mask returns.
  await screen.rerender(
    <FormMain secureTextEntry label="Kata sandi" type="password" disabled={false} />,
  );
  expect(input.props).toMatchObject({ value: 'rahasia', secureTextEntry: true });
  // The pattern matches both labels of the eye, so this proves that it is gone in either state.
  expect(screen.queryByLabelText(/ teks$/)).toBeNull();
});

// The failed check stays set in both renders, so only the added message can explain the changed
// text. `disabled: false` is what makes the field read-only here.
test('the error text wins over a failed check, and a field can be read-only', async () => {
  const failed = { customValidationStock: true, disabled: false, label: 'Stok', value: '3' };
  await render(<FormMain {...failed} />);
  expect(screen.getByText(/^Stok unit tidak boleh/)).toBeOnTheScreen();
  await screen.rerender(<FormMain {...failed} message="Stok wajib diisi" />);
  expect(screen.getByText('Stok wajib diisi')).toBeOnTheScreen();
  expect(screen.queryByText(/^Stok unit tidak boleh/)).toBeNull();
  expect(screen.getByLabelText('Stok').props.editable).toBe(false);
});
