import { formatDate, type Moment } from '../../../foundation/dates';
import { STATUSES } from '../statuses';

type FilterOption = { filterTitle: string; isActive: boolean; value: string };
export type FilterGroup = { title: string; filterList: FilterOption[] };

/** What narrows the history; a member that is missing narrows nothing. The days are "2024-01-31". */
export type FilterChoice = {
  type?: string;
  status?: string;
  start_date?: string;
  end_date?: string;
};

const TYPES = { Income: 'Pengembalian Saldo', Withdraw: 'Penarikan Saldo' };

const group = (title: string, options: Record<string, string>, chosen?: string): FilterGroup => ({
  title,
  filterList: Object.entries(options).map(([value, filterTitle]) => ({
    filterTitle,
    isActive: value === chosen,
    value,
  })),
});

/** Only withdrawals have a status to choose by. */
export const filterGroups = ({ type, status }: FilterChoice): FilterGroup[] => [
  group('Jenis Saldo', TYPES, type),
  ...(type === 'Income' ? [] : [group('Status', STATUSES, status)]),
];

/** The choice after a press. Another type, or the same again, begins without a status. */
export function choose(choice: FilterChoice, groupIndex: number, optionIndex: number) {
  const value = filterGroups(choice)[groupIndex]?.filterList[optionIndex]?.value;
  return groupIndex === 0
    ? { ...choice, type: value, status: undefined }
    : { ...choice, status: value };
}

const asDay = (date: Moment) => formatDate(date, 'YYYY-MM-DD');

/** The days as the calendar gives them. One without an end is that day alone. */
export const daysOf = (start: Moment, end: Moment) => ({
  start_date: asDay(start),
  end_date: asDay(end ?? start),
});

/** "2024-01-01 - 2024-01-31", or one day. */
export const rangeText = ({ start_date, end_date }: FilterChoice) =>
  [...new Set([start_date, end_date])].filter(Boolean).join(' - ');

/** The marketplace is given an empty part for each value that isn't chosen. */
export function historyQuery(page: number, choice: FilterChoice) {
  const parts = Object.entries({ page, limit: 10, type: '', ...choice });
  return `?${parts.map(([name, value]) => (value ? `${name}=${value}` : '')).join('&')}`;
}
