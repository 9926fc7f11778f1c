/*
 * Checks when the search fields report their text and what they show, by driving rendered fields
 * on fake timers. Tables run the same steps over several fields, which differ in their delay; the
 * remaining tests cover a field whose parent holds the value and one that takes its starting text
 * from outside.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { settle } from '../../testing/time';
import { FormTextSearch, FormTextSearchLoan } from './FormTextSearch';
import { InputTextSearch } from './InputTextSearch';

type SearchProps = { placeholder?: string; onChangeText?: (text: string) => void };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Adds to what the field already shows: typing "r" into "gula" gives "gular".
 */
const type = (text: string) => userEvent.type(screen.getByPlaceholderText('Cari'), text);

/**
 * Binds a delay so that this field fits the tables, which pass a placeholder and a callback alone.
 */
const Delayed = (props: SearchProps) => <InputTextSearch {...props} debounce={250} />;

test.each<[string, ComponentType<SearchProps>, number]>([
  ['InputTextSearch with a delay', Delayed, 250],
  ['FormTextSearch', FormTextSearch, 350],
  ['FormTextSearchLoan', FormTextSearchLoan, 1000],
])('%s reports the empty text once, then each text that has rested', async (_, Search, delay) => {
  const callback = jest.fn();
  await render(<Search placeholder="Cari" onChangeText={callback} />);
  await settle(delay - 1);
  // One millisecond short of the delay even the first, empty report must still be waiting.
  expect(callback).not.toHaveBeenCalled();
  await settle(1);
  await type('beras');
  await settle(delay);
  await screen.unmount();
  // A further full delay after unmounting shows that no late report follows.
  await settle(delay);
  expect(callback.mock.calls).toEqual([[''], ['beras']]);
});

test.each<[string, ComponentType<SearchProps>]>([
  ['InputTextSearch with a delay', Delayed],
  ['InputTextSearch without one', InputTextSearch],
  ['FormTextSearch', FormTextSearch],
])(
  '%s reports words without the blanks around them, and at once that there are none',
  async (...row) => {
    const callback = jest.fn();
    const Search = row[1];
    await render(<Search placeholder="Cari" onChangeText={callback} />);
    const field = screen.getByPlaceholderText('Cari');
    await settle(350);
    // The third text differs from the second by its last blank alone, so the three yield two
    // reports, "beras" and "beras merah", while the field keeps showing each as typed.
    for (const text of ['beras ', 'beras  merah', 'beras  merah ']) {
      await fireEvent.changeText(field, text);
      expect(field).toHaveProp('value', text);
      await settle(350);
    }
    await fireEvent.changeText(field, '');
    // Far less than either delay, as an emptied field doesn't wait for it.
    await settle(1);
    // Just the last three, because the delayed fields also report the empty text at the start and
    // the one without a delay doesn't.
    expect(callback.mock.calls.slice(-3)).toEqual([['beras'], ['beras merah'], ['']]);
  },
);

test('a search without a delay reports every key and shows what its parent holds', async () => {
  const callback = jest.fn();
  const clear = jest.fn();
  await render(
    <InputTextSearch placeholder="Cari" value="a" onChangeText={callback} onClosePress={clear} />,
  );
  await settle(5000);
  await type('b');
  await userEvent.press(screen.getByRole('button', { name: 'Hapus' }));
  // The parent never takes over "ab", and pressing the clear button calls `onClosePress` without
  // reporting an empty text.
  expect(callback.mock.calls).toEqual([['ab']]);
  expect(clear).toHaveBeenCalledTimes(1);
});

test('a new value replaces what was typed, the same value does not', async () => {
  const callback = jest.fn();
  const view = (value: string) => (
    <FormTextSearch placeholder="Cari" value={value} onChangeText={callback} />
  );
  await render(view('gula'));
  await type('r');
  await screen.rerender(view('gula'));
  expect(screen.getByDisplayValue('gular')).toBeOnTheScreen();
  await screen.rerender(view(''));
  await settle(350);
  // The field started with "gula", so an empty report can come from the new value alone.
  expect(callback.mock.calls.at(-1)).toEqual(['']);
});
