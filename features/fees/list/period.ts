import { setMonth } from '../../../foundation/dates';

/** A month and a year as the seller reads them; empty ones filter nothing. */
export type Period = { period: string; year: string };

export const ANY_PERIOD: Period = { period: '', year: '' };

export const months = Array.from({ length: 12 }, (_, index) => setMonth(index + 1, 'id'));

/** The newest first, as of now: the app may stay open over New Year. */
export function pastYears() {
  const thisYear = new Date().getFullYear();
  return Array.from({ length: 100 }, (_, index) => String(thisYear - index));
}

/** As the marketplace is asked for it: January is 1. */
export const periodQuery = ({ period, year }: Period) => ({
  period: period === '' ? undefined : months.indexOf(period) + 1,
  year: year === '' ? undefined : year,
});
