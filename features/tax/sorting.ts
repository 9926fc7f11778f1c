import type { Query } from '../../services/types/shared';
import type { SortOption } from './types';

export const options = (...titles: string[]): SortOption[] =>
  titles.map((title) => ({ active: false, title }));

/** How every state's numbers can be sorted. */
export const DEFAULT_FILTER = options(
  'Terbaru Ditambahkan',
  'Terlama Ditambahkan',
  'Angka Terkecil',
  'Angka Terbesar',
);

const UPDATED_FILTER = options('Perubahan Terbaru');
const INVOICE_FILTER = options('Tanggal Invoice Terbaru', 'Tanggal Invoice Terlama');

/** How the numbers of the tab at `index` can be sorted: only issued invoices have a date. */
export function filtersOf(index: number): SortOption[] {
  if (index === 0) return DEFAULT_FILTER;
  const ofAll = [...DEFAULT_FILTER, ...UPDATED_FILTER];
  return index === 1 ? [...ofAll, ...INVOICE_FILTER] : ofAll;
}

/** The request's parameter for each place in that list. */
const SORTS: readonly Query[] = [
  { nsfp_created_at: 'desc' },
  { nsfp_created_at: 'asc' },
  { sort_serial_number: 'asc' },
  { sort_serial_number: 'desc' },
  { nsfp_updated_at: 'desc' },
  { sort_invoice_date: 'desc' },
  { sort_invoice_date: 'asc' },
];

const UNSORTED: Readonly<Record<string, Query>> = {
  available: { sort_serial_number: 'asc' },
  created: { sort_invoice_date: 'desc' },
};

/** The sorting at `index`, or the state's own when the seller has chosen none. */
export const sortOf = (status: string, index: number): Query =>
  SORTS[index] ?? UNSORTED[status] ?? { nsfp_updated_at: 'desc' };
