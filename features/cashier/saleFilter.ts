import { formatDate } from '../../foundation/dates';

// By what the list of sales and its report are narrowed.

export type Choice = { value: string | number; label: string };
export type DayRange = { start: Date; end: Date };
export const NO_FILTER = {
  status: null as Choice | null,
  payment: null as Choice | null,
  range: null as DayRange | null,
};

export type SaleFilter = typeof NO_FILTER;

export const isFiltered = ({ status, payment, range }: SaleFilter) =>
  Boolean(status || payment || range);

export const STATUSES: readonly Choice[] = [
  { value: 20, label: 'Selesai' },
  { value: 24, label: 'Menunggu Pembayaran' },
  { value: 21, label: 'Pembayaran Terverifikasi' },
  { value: 15, label: 'Expired' },
];

const CASH = { value: 'CASH', label: 'Bayar di Tempat' };

/** The marketplace calls QRIS by another name in each of the two requests. */
export const METHODS: Readonly<Record<'list' | 'report', readonly Choice[]>> = {
  list: [{ value: 'QR_CODE', label: 'QRIS' }, CASH],
  report: [{ value: 'QREN', label: 'QRIS' }, CASH],
};

export function rangeText(range: DayRange | null): string {
  if (!range) return '';
  return [range.start, range.end].map((day) => formatDate(day, 'DD MMMM YYYY')).join(' - ');
}

/** The chosen parts as requests carry them. */
export function queryOf({ status, payment, range }: SaleFilter) {
  return {
    ...(range && {
      start_date: `${dayText(range.start)} 00:01:00 `,
      end_date: `${dayText(range.end)} 23:59:00 `,
    }),
    ...(status && { status: status.value }),
    ...(payment && { payment_method: payment.value }),
  };
}

/** Calendars give a day's noon, which is on the same day in Greenwich. */
const dayText = (day: Date) => day.toISOString().slice(0, 10);

/** The period of a list that isn't narrowed to another. */
export function lastSevenDays() {
  const now = new Date();
  const start = new Date(now.getFullYear(), now.getMonth(), now.getDate() - 7, 0, 1);
  const [start_date, end_date] = [start, now].map((day) => formatDate(day, 'YYYY-MM-DD HH:mm:ss'));
  return { start_date, end_date };
}
