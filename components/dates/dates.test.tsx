/*
 * Checks the calendar's month grid and range panel, the limits of the wheel's columns, and the
 * date field in its two ways: reporting each change at once, or only on confirmation. The clock is
 * faked, so today is fixed and timed steps move on only when a test runs the timers. The day
 * helpers are called directly, while panels and fields are worked through by the names of their
 * buttons and radios.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { formatDate } from '../../foundation/dates';
import { touchStarts } from '../../platform/input/touchStarts';
import { pressBackdrop, pressBackKey, pressButton } from '../../testing/gestures';
import { Calendar } from './Calendar';
import { InputDate } from './InputDate';
import { ModalDateRange } from './ModalDateRange';
import { dayOf, monthDays } from './days';
import { dayColumns } from './wheelColumns';

/**
 * Months count from 0, so this is 17 August 2026, and deliberately not at noon.
 */
const NOW = new Date(2026, 7, 17, 5, 30);

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

// 1 February 2026 is a Sunday, so six days of January come before it: (0 + 6) % 7 is 6, the grid
// starts on 26 January and the 1st is at index 6.
test('weeks begin on Monday and days lie at noon', () => {
  const days = monthDays(2026, 1);
  expect(days.slice(0, 7).map((day) => day.getDay())).toEqual([1, 2, 3, 4, 5, 6, 0]);
  expect(days[6]).toEqual(new Date(2026, 1, 1, 12));
  expect(new Set(days.map((day) => day.getHours()))).toEqual(new Set([12]));
});

test('today is the first range; a new first day empties the last one', async () => {
  const onSubmit = jest.fn();
  const panel = (props: { visible: boolean; reset?: boolean }) => (
    <ModalDateRange {...props} onSubmit={onSubmit} />
  );
  await render(panel({ visible: true }));
  await pressButton('Pilih');
  expect(onSubmit).toHaveBeenLastCalledWith(dayOf(2026, 7, 17), dayOf(2026, 7, 17));

  await pressButton('20 Agustus 2026');
  await pressButton('5 Agustus 2026');
  // The range now starts on the 5th and its end is null, not a leftover 17 or 20.
  await pressButton('Pilih');
  expect(onSubmit).toHaveBeenLastCalledWith(dayOf(2026, 7, 5), null);
  await pressButton('Bulan berikutnya');
  await pressButton('2 September 2026');
  await screen.rerender(panel({ visible: false }));
  await act(async () => jest.runAllTimers());
  await screen.rerender(panel({ visible: true }));
  await pressButton('Pilih');
  expect(onSubmit).toHaveBeenLastCalledWith(dayOf(2026, 7, 5), dayOf(2026, 8, 2));

  await screen.rerender(panel({ visible: true, reset: true }));
  await pressButton('Pilih');
  expect(onSubmit).toHaveBeenLastCalledWith(null, null);
});

test('a range can’t be longer than its calendar allows', async () => {
  // The 1st plus 29 days is the 30th, the last day that can be chosen; the range then holds 30
  // days with both ends counted.
  await render(<Calendar startDate={dayOf(2026, 7, 1)} maxRangeDays={29} />);
  expect(screen.getByRole('button', { name: '30 Agustus 2026' })).toBeEnabled();
  expect(screen.getByRole('button', { name: '31 Agustus 2026' })).toBeDisabled();
});

test('the wheel offers only days within the limits', () => {
  // The minimum is late in the evening of the 19th, yet that day is offered, since limits count as
  // whole days.
  const limits = { minimum: new Date(2026, 4, 19, 20), maximum: NOW };
  const offered = (date: Date) =>
    dayColumns(date, limits).map(({ options }) => [options[0]?.text, options.at(-1)?.text]);
  expect(offered(dayOf(2026, 4, 25))).toEqual([
    ['19', '31'],
    ['Mei', 'Agustus'],
    ['2026', '2026'],
  ]);
  // A date past the maximum is first brought back to 17 August 2026, so the days run from 01 to
  // 17.
  expect(offered(dayOf(2027, 0, 1))[0]).toEqual(['01', '17']);
});

test.each([
  ['a shorter month', 1, 1, dayOf(2026, 1, 28)],
  ['a shorter year', 2, 2027, dayOf(2027, 0, 31)],
])('choosing %s keeps the day as far as it can', (_, column, value, expected) => {
  // 31 January turned to February gives the 28th; turned to 2027 it stays the 31st. With no limits
  // given, the default ones are too far away to interfere.
  expect(dayColumns(dayOf(2026, 0, 31), {})[column]?.put(value)).toEqual(expected);
});

/**
 * Holds the date as a caller would and gives it to two fields, to the second as text, so a change
 * must show in both.
 */
function Birthday(props: { type?: string; onDate: (date: Date) => void }) {
  const [date, setDate] = useState<Date | string>('');
  const change = (next: Date) => {
    setDate(next);
    props.onDate(next);
  };
  return (
    <>
      <InputDate {...props} label="Lahir" value={date} onDateChange={change} />
      <InputDate disabled label="Tetap" value={formatDate(date, 'YYYY-MM-DD')} />
    </>
  );
}

test('an empty date field takes today as its sheet opens, then every change at once', async () => {
  const onDate = jest.fn();
  await render(<Birthday onDate={onDate} />);
  await pressButton('Tetap, Pilih Tanggal');
  expect(onDate).not.toHaveBeenCalled();
  await pressButton('Lahir, Pilih Tanggal');
  expect(onDate.mock.calls).toEqual([[dayOf(2026, 7, 17)]]);
  await userEvent.press(screen.getByRole('radio', { name: 'Maret' }));
  expect(screen.getAllByText('17 Maret 2026')).toHaveLength(2);
  for (const leave of [pressBackKey, pressBackdrop]) {
    expect(screen.getByRole('radio', { name: 'Maret' })).toBeOnTheScreen();
    await leave();
    await act(async () => jest.runAllTimers());
    expect(screen.queryByRole('radio', { name: 'Maret' })).toBeNull();
    await pressButton('Lahir, 17 Maret 2026');
  }
});

test('"Pilih Tanggal" takes the day at which the wheel is, though it still rolls', async () => {
  const onDate = jest.fn();
  await render(<Birthday type="date-submit" onDate={onDate} />);
  await pressButton('Lahir, Pilih Tanggal');
  const wheel = screen.getByLabelText('Tanggal');
  // The finger lands on the wheel itself; running the timers for 10 ms clears the held mark, so
  // that the second touch counts as one elsewhere.
  await fireEvent(wheel, 'touchStart');
  await act(async () => touchStarts.notify());
  await act(async () => jest.advanceTimersByTime(10));
  // 10 beyond row 8 still rounds to row 8, the 9th. The 10 ms that follow are short of the 100 ms
  // of rest, so the wheel's own timer can't have settled the day yet.
  await fireEvent.scroll(wheel, { nativeEvent: { contentOffset: { x: 0, y: 8 * 44 + 10 } } });
  await act(async () => touchStarts.notify());
  await act(async () => jest.advanceTimersByTime(10));
  await pressButton('Pilih Tanggal');
  expect(onDate.mock.calls).toEqual([[dayOf(2026, 7, 9)]]);
});

test.each([
  ['before', { minimum: new Date(2026, 7, 20) }, dayOf(2026, 7, 20)],
  ['after', { maximum: new Date(2026, 7, 10) }, dayOf(2026, 7, 10)],
])('an empty date field whose days begin or end %s today starts there', async (_, limits, day) => {
  const onDateChange = jest.fn();
  await render(<InputDate {...limits} label="Lahir" value="" onDateChange={onDateChange} />);
  await pressButton('Lahir, Pilih Tanggal');
  expect(onDateChange.mock.calls).toEqual([[day]]);
});

test('a date to be decided is reported once, when "Pilih Tanggal" is pressed', async () => {
  const onDate = jest.fn();
  await render(<Birthday type="date-submit" onDate={onDate} />);
  await pressButton('Lahir, Pilih Tanggal');
  await pressBackKey();
  await act(async () => jest.runAllTimers());
  expect(onDate).not.toHaveBeenCalled();
  // Today has to be pressed as well.
  await pressButton('Lahir, Pilih Tanggal');
  await pressButton('Pilih Tanggal');
  expect(onDate.mock.calls).toEqual([[dayOf(2026, 7, 17)]]);

  onDate.mockClear();
  await act(async () => jest.runAllTimers());
  await pressButton('Lahir, 17 Agustus 2026');
  // Turning the year and the day reports nothing yet; one call with the whole date follows the
  // confirming press.
  await userEvent.press(screen.getByRole('radio', { name: '2025' }));
  await userEvent.press(screen.getByRole('radio', { name: '09' }));
  await pressButton('Pilih Tanggal');
  expect(onDate.mock.calls).toEqual([[dayOf(2025, 7, 9)]]);
});
