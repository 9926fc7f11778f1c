import { formatDate, toDate, type Moment } from './formatDate';

export { formatDate, setDay, setMonth, toDate, type Moment } from './formatDate';

const DAY = 86_400_000;

type DateParts = { day: string; date: number | ''; month: string; year: number | '' };

/** "5 Januari 2024", or its parts; empty for a missing date. */
export function setFullDate(date: Moment, unread?: unknown, parts?: false): string;
export function setFullDate(date: Moment, unread: unknown, parts: true): DateParts;
export function setFullDate(date: Moment, _unread?: unknown, parts = false): string | DateParts {
  if (!parts) return formatDate(date, 'D MMMM YYYY');
  const known = toDate(date);
  if (!known) return { day: '', date: '', month: '', year: '' };
  return {
    day: formatDate(known, 'dddd'),
    date: known.getDate(),
    month: formatDate(known, 'MMMM'),
    year: known.getFullYear(),
  };
}

/** "5 Januari 2024, 9:5": hours and minutes have no leading zero. Without a date it is now. */
export function setFullDateTime(date: Moment = new Date()): string {
  return formatDate(date, 'D MMMM YYYY, H:m');
}

/** By the hours that they are ahead of Greenwich. */
const ZONES: Readonly<Record<number, string>> = { 8: 'WITA', 9: 'WIT' };

/**
 * The moment in a pattern with hours, and the name of the zone whose clock it shows: the phone's, or
 * that of Western Indonesia where the phone is abroad.
 */
export function formatWithZone(moment: Moment, pattern: string): string {
  const date = toDate(moment);
  if (!date) return '';
  const zone = ZONES[date.getTimezoneOffset() / -60];
  return `${formatDate(date, pattern, zone ? 'device' : 'WIB')} ${zone ?? 'WIB'}`;
}

/** "5 Januari 2024 - 09.05" on the clock of Western Indonesia; callers write " WIB" after it. */
export function setFullDateTimeDash(date: Moment): string {
  // The server's times are in UTC, also those that don't say so.
  const isBare =
    typeof date === 'string' && /\d:\d\d(\.\d+)?$/.test(date) && !/[+-]\d\d:\d\d$/.test(date);
  return formatDate(isBare ? `${date}Z` : date, 'LL - LT', 'WIB');
}

/** The date in a pattern of `formatDate`. Without a date it is now. */
export function dateFormatter(date: Moment = new Date(), pattern = 'ddd MMM YYYY'): string {
  return formatDate(date, pattern);
}

/** The day of a chat's last message, as it reads on the day of `today`. */
export function chatDateFormatter(date: Moment, today: Moment = new Date()): string {
  const now = toDate(today) ?? new Date();
  if (isEqualDate(date, now)) return 'Hari ini';
  const yesterday = new Date(now.getFullYear(), now.getMonth(), now.getDate() - 1);
  return isEqualDate(date, yesterday) ? 'Kemarin' : formatDate(date, 'DD MMMM YYYY');
}

type InvoicePayment = {
  invoice?: { payment_term?: unknown } | null;
  logs?: readonly { log_status?: { id?: number } | null }[] | null;
  invoice_date?: string | null;
  proforma_date?: string | null;
};

const PAID = 8;

/** The invoice's date; until the order is paid, or billed on credit, the proforma's. */
export function invoiceDate(payment: InvoicePayment | null | undefined): string {
  const isInvoiced =
    payment?.invoice?.payment_term || payment?.logs?.some((log) => log.log_status?.id === PAID);
  const date = isInvoiced ? payment?.invoice_date : payment?.proforma_date;
  return formatDate(date, 'DD MMMM YYYY, HH:mm:ss') || '-';
}

/** Whether both fall on one calendar day. */
export function isEqualDate(a: Moment, b: Moment): boolean {
  const day = toDate(a)?.toDateString();
  return day !== undefined && day === toDate(b)?.toDateString();
}

/** Whole days from now, negative for the past. */
export function subTraceDate(date: Moment): number {
  return Math.trunc(((toDate(date)?.getTime() ?? Date.now()) - Date.now()) / DAY);
}

const PRESET_DAYS: Readonly<Record<string, number>> = { 'this-day': 1, '7-day': 7, '30-day': 30 };

/** A range of days that begins today. */
export function calculateDateFilters(
  preset: string,
): { startDate: Date; endDate: Date } | { startDate: null; endDate: null } {
  const days = PRESET_DAYS[preset];
  if (!days) return { startDate: null, endDate: null };
  const today = new Date();
  const [year, month, day] = [today.getFullYear(), today.getMonth(), today.getDate()];
  return {
    startDate: new Date(year, month, day),
    endDate: new Date(year, month, day + days, 0, 0, 0, -1),
  };
}
