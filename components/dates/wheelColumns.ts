/*
 * Works out the columns of a date or time wheel from the shown date and its limits: for each, the
 * value, the options and a `put` that gives the whole date after a turn. Day limits are brought to
 * noon, or set far away when left out, and the shown date and a turned month or year are clamped
 * to them. Time columns offer the full range of hours and minutes and clamp only the result.
 */
import { setMonth } from '../../foundation/dates';
import { twoDigits } from '../../foundation/numbers';
import { dayOf, sameDay, today } from './days';

export type Limits = { minimum?: Date | null; maximum?: Date | null };

export type WheelColumn = {
  name: string;
  value: number;
  options: readonly { value: number; text: string }[];
  /** The date with this column turned to the value. */
  put: (value: number) => Date;
};

function options(from: number, to: number, write: (value: number) => string = twoDigits) {
  const values = Array.from({ length: to - from + 1 }, (_, index) => from + index);
  return values.map((value) => ({ value, text: write(value) }));
}

/** The same date, or the limit that it lies beyond. */
export function within(date: Date, { minimum, maximum }: Limits) {
  // The minimum is tested first, so it wins should the limits cross.
  if (minimum && date < minimum) return minimum;
  return maximum && date > maximum ? maximum : date;
}

function dayLimits({ minimum, maximum }: Limits) {
  const year = today().getFullYear();
  return {
    minimum: minimum ? sameDay(minimum) : dayOf(year - 100, 0, 1),
    maximum: maximum ? sameDay(maximum) : dayOf(year + 50, 11, 31),
  };
}

/** The day at which a date wheel stops. */
export const wheelDay = (date: Date, limits: Limits) => within(sameDay(date), dayLimits(limits));

/**
 * Day 0 of the next month is the last of this one: `daysIn(2026, 1)` asks for 0 March and gets 28.
 */
const daysIn = (year: number, month: number) => dayOf(year, month + 1, 0).getDate();

/** Day, month and year; each offers only what the limits allow beside the other two. */
export function dayColumns(date: Date, limits: Limits): WheelColumn[] {
  const { minimum, maximum } = dayLimits(limits);
  const shown = wheelDay(date, limits);
  const [year, month, day] = [shown.getFullYear(), shown.getMonth(), shown.getDate()];
  const isFirstYear = year === minimum.getFullYear();
  const isLastYear = year === maximum.getFullYear();
  const isFirstMonth = isFirstYear && month === minimum.getMonth();
  const isLastMonth = isLastYear && month === maximum.getMonth();
  // The day is cut to the target month's length before the limits apply: 31 January 2026 turned to
  // February becomes the 28th, where a Date alone would run on to 3 March.
  const at = (toYear: number, toMonth: number) =>
    wheelDay(dayOf(toYear, toMonth, Math.min(day, daysIn(toYear, toMonth))), limits);
  return [
    {
      name: 'Tanggal',
      value: day,
      options: options(
        isFirstMonth ? minimum.getDate() : 1,
        isLastMonth ? maximum.getDate() : daysIn(year, month),
      ),
      // Needs no clamping, because the options already end at the limits and at the month's
      // length.
      put: (value) => dayOf(year, month, value),
    },
    {
      name: 'Bulan',
      value: month,
      options: options(
        isFirstYear ? minimum.getMonth() : 0,
        isLastYear ? maximum.getMonth() : 11,
        (value) => setMonth(value + 1, 'id'),
      ),
      put: (value) => at(year, value),
    },
    {
      name: 'Tahun',
      value: year,
      options: options(minimum.getFullYear(), maximum.getFullYear()),
      put: (value) => at(value, month),
    },
  ];
}

export function timeColumns(date: Date, limits: Limits): WheelColumn[] {
  // `setHours` changes its Date in place, so it works on a copy and the caller's date stays as it
  // was.
  const at = (hours: number, minutes: number) =>
    within(new Date(new Date(date).setHours(hours, minutes, 0, 0)), limits);
  const [hours, minutes] = [date.getHours(), date.getMinutes()];
  return [
    { name: 'Jam', value: hours, options: options(0, 23), put: (value) => at(value, minutes) },
    { name: 'Menit', value: minutes, options: options(0, 59), put: (value) => at(hours, value) },
  ];
}
