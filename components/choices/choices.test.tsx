/*
 * Tests the choice fields as a user meets them: by pressing, typing, swiping and the back key,
 * then by looking at the screen and at the callbacks. Small parent components hold the choice, and
 * for the dropdowns the open flag too, because the fields take these as props. Timers are faked,
 * so a test has to settle the search delay or the closing of a sheet before it checks the result.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { pressBackdrop, pressBackKey, swipeDown } from '../../testing/gestures';
import { settle } from '../../testing/time';
import { Checkbox } from './Checkbox';
import { isChosen } from './ChooseItem';
import { FormDropdown } from './FormDropdown';
import { InputSelectMain } from './InputSelectMain';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = (text: string) => userEvent.press(screen.getByText(text));
const CITIES = ['Jakarta Barat', 'Bandung', 'Medan'].map((label, index) => ({
  label,
  value: String(index + 1),
}));
type City = (typeof CITIES)[number];

// Each row has the option's value, the chosen value and the expected mark. A number equals its
// text, yet '', 0 and null don't even match themselves. Between two objects `district_id` decides:
// 3 and '3' match although the cities are 1 and 2, while a plain 3 doesn't match an object with
// that id.
test.each([
  [7, '7', true],
  ['7', 7, true],
  ['7', '8', false],
  ['', '', false],
  [0, 0, false],
  [null, null, false],
  [{ district_id: 3, city_id: 1 }, { district_id: '3', city_id: 2 }, true],
  [{ district_id: 3 }, { district_id: 4 }, false],
  [3, { district_id: 3 }, false],
])('the option %p is marked for the choice %p: %p', (value, chosen, expected) => {
  expect(isChosen({ value }, { value: chosen })).toBe(expected);
});

type DropdownProps = { onReset?: () => void; onSearch?: (text: string) => void };

/**
 * Without `onSearch` the dropdown filters `CITIES` itself; with it the list is left as given.
 */
function Dropdown(props: DropdownProps) {
  const [open, setOpen] = useState(false);
  const [city, setCity] = useState<City>();
  return (
    <FormDropdown
      {...props}
      type="static"
      placeholderSearch="Cari"
      titleModal="Kota"
      data={CITIES}
      selItem={city}
      setSelItem={setCity}
      open={open}
      setOpen={setOpen}
    />
  );
}

test('a dropdown searches its own list, and a choice closes it', async () => {
  await render(<Dropdown />);
  await press('Pilih');
  // "Jakarta Barat" contains the first word but no "x", so a partial match isn't enough.
  await userEvent.type(screen.getByLabelText('Cari'), 'jakarta x');
  await settle(350);
  expect(screen.getByText('Data tidak ditemukan')).toBeOnTheScreen();
  await userEvent.clear(screen.getByLabelText('Cari'));
  // Finds "Bandung" in spite of the small letter.
  await userEvent.type(screen.getByLabelText('Cari'), 'ban');
  await settle(350);
  expect(screen.queryByText('Medan')).toBeNull();
  await press('Bandung');
  await settle(500);
  expect(screen.queryByText('Kota')).toBeNull();
  expect(screen.getByText('Bandung')).toBeOnTheScreen();
});

test('a server search gets every settled text, first the empty one', async () => {
  const onSearch = jest.fn();
  await render(<Dropdown onSearch={onSearch} />);
  await press('Pilih');
  // Opening alone reports the empty text once the delay is over. The three letters typed next give
  // one call, not three.
  await settle(350);
  await userEvent.type(screen.getByLabelText('Cari'), 'Ban');
  await settle(350);
  expect(onSearch.mock.calls).toEqual([[''], ['Ban']]);
  // Doesn't contain "Ban" but stays, since narrowing the list is left to whoever handles
  // `onSearch`.
  expect(screen.getByText('Medan')).toBeOnTheScreen();
});

test('the back key and a swipe close a dropdown, a tap beside it does not', async () => {
  const onReset = jest.fn();
  await render(<Dropdown onReset={onReset} />);
  // The second round also shows that the sheet opens again after it was closed.
  for (const close of [pressBackKey, swipeDown]) {
    await press('Pilih');
    await pressBackdrop();
    expect(screen.getByText('Kota')).toBeOnTheScreen();
    await close();
    await settle(500);
    expect(screen.queryByText('Kota')).toBeNull();
  }
  // One call per closing; a call from either tap on the backdrop would make it more than two.
  expect(onReset).toHaveBeenCalledTimes(2);
});

function Several() {
  const [open, setOpen] = useState(false);
  const [cities, setCities] = useState<City[]>(CITIES.slice(0, 1));
  // `includes` compares objects by identity, which works because the options handed back are those
  // of `CITIES`. The cross of a chip ends up here too, as this is the only way to change the list.
  const choose = (city: City) =>
    setCities(cities.includes(city) ? cities.filter((one) => one !== city) : [...cities, city]);
  return (
    <FormDropdown
      multiple
      titleModal="Kota"
      data={CITIES}
      selItem={cities}
      setSelItem={choose}
      open={open}
      setOpen={setOpen}
    />
  );
}

test('several options are ticked while the sheet stays open; a cross removes one', async () => {
  await render(<Several />);
  await userEvent.press(screen.getByLabelText('Kota, Jakarta Barat'));
  await userEvent.press(screen.getByRole('checkbox', { name: 'Medan' }));
  // Jakarta Barat from the start and Medan; finding both also proves that the sheet is still open.
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
  await pressBackKey();
  await settle(500);
  await userEvent.press(screen.getByLabelText('Hapus Jakarta Barat'));
  expect(screen.queryByText('Jakarta Barat')).toBeNull();
  expect(screen.getByText('Medan')).toBeOnTheScreen();
  // The press on the cross didn't open the sheet again.
  expect(screen.queryByRole('checkbox')).toBeNull();
});

/**
 * The ids start at 1, because the sheet keeps "Pilih" disabled for a record whose id is 0 or
 * missing.
 */
const CODES = [1, 2].map((id) => ({ id, name: `Industri ${id}` }));
type SelectProps = { onSelect: (code: { id: number }) => void; onSearch: (text: string) => void };

function Select({ onSelect, onSearch }: SelectProps) {
  const [code, setCode] = useState<(typeof CODES)[number]>();
  return (
    <InputSelectMain
      label="Kode KBLI"
      placeholder="Pilih kode"
      data={CODES}
      value={code}
      onSearchChange={onSearch}
      onSelectChange={(chosen) => {
        setCode(chosen);
        onSelect(chosen);
      }}
    />
  );
}

test('a record is marked first and chosen by "Pilih"; closing drops the mark', async () => {
  const [onSelect, onSearch] = [jest.fn(), jest.fn()];
  await render(<Select onSelect={onSelect} onSearch={onSearch} />);
  await press('Pilih kode');
  // As long as the search delay of this sheet, which is longer than that of the dropdowns.
  await settle(1500);
  expect(onSearch.mock.calls).toEqual([['']]);
  // Nothing is marked yet, so the button is disabled and the press has no effect.
  await press('Pilih');
  await press('Industri 1');
  await pressBackKey();
  // Meets a sheet that is closing already; both ways of closing set the flag to false, so the
  // order doesn't matter.
  await pressBackdrop();
  await settle(500);
  await press('Pilih kode');
  // Would choose "Industri 1" if its mark had outlived the closing.
  await press('Pilih');
  expect(onSelect).not.toHaveBeenCalled();

  await press('Industri 2');
  const confirm = screen.getByText('Pilih');
  await userEvent.press(confirm);
  // The second press comes before the sheet has settled, and still a single choice may be
  // reported.
  await userEvent.press(confirm);
  await settle(500);
  expect(onSelect.mock.calls).toEqual([[CODES[1]]]);
  expect(screen.queryByText('Industri 1')).toBeNull();
  // The rows are gone with the sheet, so this is the text of the box.
  expect(screen.getByText('Industri 2')).toBeOnTheScreen();
});

test('only the box of the consent takes the tick', async () => {
  const onChangeValue = jest.fn();
  await render(<Checkbox isTNC onChangeValue={onChangeValue} />);
  await userEvent.press(screen.getByText(/^Saya sudah membaca/));
  expect(onChangeValue).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('checkbox'));
  expect(onChangeValue).toHaveBeenCalledWith(true);
});
