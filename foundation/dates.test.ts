/*
 * Compares the texts and numbers of the date and countdown helpers with fixed answers, on a clock
 * that stands still at noon on 28 February 2023. The helpers in the first table run while that
 * table is built, so its test body only compares. The later tests call their helper inside the
 * body, the last one under a pretended time zone.
 */
import { calculateHoursRemaining, formatTimer, msToTime } from './countdowns';
import {
  calculateDateFilters,
  chatDateFormatter,
  dateFormatter,
  formatDate,
  formatWithZone,
  invoiceDate,
  setDay,
  setFullDate,
  setFullDateTime,
  setFullDateTimeDash,
  setMonth,
  subTraceDate,
} from './dates';

/**
 * Names no zone, and the rows that use it expect its own hour back, 9:05.
 */
const MORNING = '2024-01-05T09:05:00';

// Here and not before each test: the tables below are read first.
jest.useFakeTimers({ now: new Date(2023, 1, 28, 12) });

// Rows relative to now count from the frozen noon: 4 March 16:00 is 4 days and 4 hours away, so
// "100:00:00". 2 March 0:00 is 1.5 days away and is cut to 1, and -1.5 is cut to -1. A missing
// date means now only as `undefined`, which sets off the default parameter; `null` gives ''.
test.each([
  [setMonth(12, 'id'), 'Desember'],
  [setMonth(0, 'id'), 'Desember'],
  [setMonth(13, 'en'), 'December'],
  [setMonth(5, 'en'), 'May'],
  [setDay(7, 'id'), 'Minggu'],
  [setDay(0, 'en'), 'Sunday'],
  [setDay(5, 'id'), 'Jumat'],

  [setFullDate(MORNING), '5 Januari 2024'],
  [setFullDate(undefined), ''],
  [setFullDate('not a date'), ''],
  [setFullDateTime(MORNING), '5 Januari 2024, 9:5'],
  [setFullDateTime('2024-05-01T08:00:00'), '1 Mei 2024, 8:0'],
  [setFullDateTime(undefined), '28 Februari 2023, 12:0'],
  [dateFormatter('2024-01-05', 'dddd, DD MMM yyyy'), 'Jumat, 05 Jan 2024'],
  [dateFormatter('2024-08-05 14:07:09', 'YYYY-MM-DD hh:mm:ss A'), '2024-08-05 02:07:09 PM'],
  [dateFormatter(MORNING), 'Jum Jan 2024'],
  [dateFormatter(null, 'YYYY'), ''],

  // The server's clock is UTC, seven hours behind.
  [setFullDateTimeDash('2024-01-05T02:05:00.000Z'), '5 Januari 2024 - 09.05'],
  [setFullDateTimeDash('2024-01-05T20:05:00'), '6 Januari 2024 - 03.05'],
  [formatDate('2024-01-05T09:05:00+07:00', 'DD MMMM YYYY HH:mm', 'WIB'), '05 Januari 2024 09:05'],

  [chatDateFormatter(new Date(2023, 1, 28)), 'Hari ini'],
  [chatDateFormatter(new Date(2023, 1, 27, 23, 59)), 'Kemarin'],
  [chatDateFormatter(new Date(2023, 1, 26)), '26 Februari 2023'],
  [subTraceDate(new Date(2023, 2, 2)), 1],
  [subTraceDate(new Date(2023, 1, 27)), -1],

  [calculateHoursRemaining(new Date(2023, 1, 28, 19, 5, 9)), '07:05:09'],
  [calculateHoursRemaining(new Date(2023, 2, 4, 16)), '100:00:00'],
  [calculateHoursRemaining(new Date(2023, 1, 28, 11)), '00:00:00'],
  [formatTimer(65), '01:05'],
  [formatTimer(7500), '125:00'],
  [msToTime(3_723_000), '01:02:03'],
  [msToTime(-1), '00:00:00'],
  [msToTime(Number.NaN), '00:00:00'],
])('shows %j', (shown, wanted) => {
  expect(shown).toBe(wanted);
});

test('a date comes in parts when asked for', () => {
  // The second argument is never read; `null` only fills its place so that the third can ask for
  // parts.
  expect(setFullDate('2024-03-03', null, true)).toEqual({
    day: 'Minggu',
    date: 3,
    month: 'Maret',
    year: 2024,
  });
  expect(setFullDate('', null, true)).toEqual({ day: '', date: '', month: '', year: '' });
});

// A payment term or a log with status 8 selects `invoice_date`. The fourth row has a term but no
// such date: it gives '-' and doesn't fall back to the proforma's date.
test.each([
  [{ invoice: { payment_term: 30 }, invoice_date: MORNING }, '05 Januari 2024, 09:05:00'],
  [{ logs: [{ log_status: { id: 8 } }], invoice_date: MORNING }, '05 Januari 2024, 09:05:00'],
  [{ invoice_date: MORNING, proforma_date: '2024-01-04T08:00:00' }, '04 Januari 2024, 08:00:00'],
  [{ invoice: { payment_term: 30 }, proforma_date: MORNING }, '-'],
  [undefined, '-'],
])('the invoice date of %j is %s', (payment, wanted) => {
  expect(invoiceDate(payment)).toBe(wanted);
});

test('a range of days begins today', () => {
  const { startDate, endDate } = calculateDateFilters('7-day');
  expect(startDate).toEqual(new Date(2023, 1, 28));
  // Today is the first of the seven days: 28 + 7 is 7 March at 0:00, and one millisecond less ends
  // 6 March.
  expect(endDate).toEqual(new Date(2023, 2, 6, 23, 59, 59, 999));
  expect(calculateDateFilters('year')).toEqual({ startDate: null, endDate: null });
});

test.each([
  ['Jakarta', 7, '05 Januari 2024, 14:07 WIB'],
  ['Makassar', 8, '05 Januari 2024, 15:07 WITA'],
  ['Jayapura', 9, '05 Januari 2024, 16:07 WIT'],
  ['a phone abroad', 0, '05 Januari 2024, 14:07 WIB'],
])('in %s a time bears the name of its zone', (_, hours, wanted) => {
  // `getTimezoneOffset` counts minutes behind UTC, so 8 hours ahead is -480. Offsets 7 and 0 both
  // have no entry in `ZONES` and get the WIB clock.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(hours * -60);
  expect(formatWithZone('2024-01-05T07:07:00Z', 'DD MMMM YYYY, HH:mm')).toBe(wanted);
  jest.restoreAllMocks();
});
