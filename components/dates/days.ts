import { toDate, type Moment } from '../../foundation/dates';

/**
 * A calendar's day is noon, the seller's time: callers send the UTC day, and midnight in Indonesia
 * still belongs to the day before.
 */
export const dayOf = (year: number, month: number, day: number) => new Date(year, month, day, 12);

export const sameDay = (date: Date) => dayOf(date.getFullYear(), date.getMonth(), date.getDate());

export const today = () => sameDay(new Date());

/** Days by number, to be compared; undefined for none. */
export function dayNumber(moment: Moment) {
  const date = toDate(moment);
  return date
    ? Math.round(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / 864e5)
    : undefined;
}

export function isPastDay(moment: Moment) {
  const day = dayNumber(moment);
  return day !== undefined && day < (dayNumber(new Date()) ?? 0);
}

/** Six weeks from Monday that hold the month, so that every month is equally high. */
export function monthDays(year: number, month: number) {
  const first = new Date(year, month, 1);
  const before = (first.getDay() + 6) % 7;
  return Array.from({ length: 42 }, (_, index) => dayOf(year, month, 1 - before + index));
}
