import { setMonth } from '../../../foundation/dates';

/** Places in the tables below, as texts; empty ones filter nothing. */
export type Period = { period: string; year: string };

export const ANY_PERIOD: Period = { period: '', year: '' };

export const months = Array.from({ length: 12 }, (_, index) => setMonth(index + 1, 'id'));

const thisYear = new Date().getFullYear();
export const years = Array.from({ length: 100 }, (_, index) => String(thisYear - index));

/** As the marketplace is asked for it: January is 1. */
export const periodQuery = ({ period, year }: Period) => ({
  period: period === '' ? undefined : Number(period) + 1,
  year: year === '' ? undefined : years[Number(year)],
});
