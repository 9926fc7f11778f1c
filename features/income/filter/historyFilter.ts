import { formatDate, type Moment } from '../../../foundation/dates';
import { STATUSES } from '../statuses';

type FilterOption = { filterTitle: string; isActive: boolean; value: string };
export type FilterGroup = { title: string; filterList: FilterOption[] };

/** What is chosen in the filter sheet; a member that is missing narrows nothing. */
export type FilterChoice = { type?: string; status?: string };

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
  return groupIndex === 0 ? { type: value } : { ...choice, status: value };
}

export const asDay = (date: Moment) => formatDate(date, 'YYYY-MM-DD');

/** "2024-01-01 - 2024-01-31", or one day. */
export const rangeText = (start: Moment, end: Moment) =>
  [...new Set([asDay(start), asDay(end)])].filter(Boolean).join(' - ');

/** The members of a first page's query, all but the page. They stay for the pages behind it. */
export type HistoryQuery = {
  type: string;
  status?: string;
  start_date?: string;
  end_date?: string;
};

/** The marketplace is given an empty part for each value that isn't chosen. */
export function historyQuery(page: number, query: HistoryQuery) {
  const parts = Object.entries({ page, limit: 10, ...query });
  return `?${parts.map(([name, value]) => (value ? `${name}=${value}` : '')).join('&')}`;
}
