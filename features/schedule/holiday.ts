/** What both screens change, see `makeSure`. */
export const HOLIDAY = {
  about: 'store holiday',
  name: 'Jadwal libur toko',
  where: 'Periksa "Jadwal Operasional Toko"',
};

/**
 * The first and the last day count whole. Indonesia's midnight still belongs to the day before where
 * only the UTC day is read, so the first one begins some hours later.
 */
export function wholeDays(first: Date, last: Date) {
  const [start_date, end_date] = [new Date(first), new Date(last)];
  start_date.setUTCHours(0, 0, 0, 0);
  end_date.setHours(23, 59, 59, 999);
  return { start_date, end_date };
}
