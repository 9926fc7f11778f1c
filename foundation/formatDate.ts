import { twoDigits } from './numbers';
const MONTHS = {
  id: 'Januari Februari Maret April Mei Juni Juli Agustus September Oktober November Desember',
  en: 'January February March April May June July August September October November December',
};
const DAYS = {
  id: 'Minggu Senin Selasa Rabu Kamis Jumat Sabtu',
  en: 'Sunday Monday Tuesday Wednesday Thursday Friday Saturday',
};
const SHORT_MONTHS = 'Jan Feb Mar Apr Mei Jun Jul Agt Sep Okt Nov Des';

type Language = 'id' | (string & {});
const word = (words: string, index: number) => words.split(' ')[index] ?? '';

/** 1 is January. Any number outside 1 to 11 is December. */
export function setMonth(month: number | undefined, language: Language): string {
  const isNamed = month !== undefined && month >= 1 && month <= 11;
  return word(MONTHS[language === 'id' ? 'id' : 'en'], isNamed ? month - 1 : 11);
}

/** 1 is Monday. Any number outside 1 to 6 is Sunday. */
export function setDay(weekday: number | undefined, language: Language): string {
  const isNamed = weekday !== undefined && weekday >= 1 && weekday <= 6;
  return word(DAYS[language === 'id' ? 'id' : 'en'], isNamed ? weekday : 0);
}

/** A moment as the server sends it, ISO text or milliseconds, or a date. */
export type Moment = Date | string | number | null | undefined;

/** The moment as a date; null when it is missing or no date. */
export function toDate(moment: Moment): Date | null {
  if (moment === null || moment === undefined || moment === '') return null;
  const date = new Date(typeof moment === 'string' ? readable(moment) : moment);
  return Number.isNaN(date.getTime()) ? null : date;
}

/** A day alone would be read as midnight in Greenwich: it means the day here. */
function readable(text: string) {
  const joined = text.trim().replace(/^(\d{4}-\d\d-\d\d) /, '$1T');
  return /^\d{4}-\d\d-\d\d$/.test(joined) ? `${joined}T00:00` : joined;
}

/** `clock` shows in its UTC members what the text is to show. */
const TOKENS: Readonly<Record<string, (clock: Date) => string>> = {
  D: (clock) => String(clock.getUTCDate()),
  Do: (clock) => String(clock.getUTCDate()),
  DD: (clock) => twoDigits(clock.getUTCDate()),
  MM: (clock) => twoDigits(clock.getUTCMonth() + 1),
  MMM: (clock) => word(SHORT_MONTHS, clock.getUTCMonth()),
  MMMM: (clock) => word(MONTHS.id, clock.getUTCMonth()),
  Y: (clock) => String(clock.getUTCFullYear()),
  YY: (clock) => twoDigits(clock.getUTCFullYear() % 100),
  YYYY: (clock) => String(clock.getUTCFullYear()),
  yyyy: (clock) => String(clock.getUTCFullYear()),
  ddd: (clock) => word(DAYS.id, clock.getUTCDay()).slice(0, 3),
  dddd: (clock) => word(DAYS.id, clock.getUTCDay()),
  H: (clock) => String(clock.getUTCHours()),
  HH: (clock) => twoDigits(clock.getUTCHours()),
  h: (clock) => String(clock.getUTCHours() % 12 || 12),
  hh: (clock) => twoDigits(clock.getUTCHours() % 12 || 12),
  m: (clock) => String(clock.getUTCMinutes()),
  mm: (clock) => twoDigits(clock.getUTCMinutes()),
  ss: (clock) => twoDigits(clock.getUTCSeconds()),
  A: (clock) => (clock.getUTCHours() < 12 ? 'AM' : 'PM'),
};

const TOKEN = /Do|dddd?|DD?|MM(?:MM?)?|YYYY|yyyy|YY?|HH?|hh?|mm?|ss|A/g;
const WIB_MINUTES = 7 * 60;

/**
 * The moment in a pattern such as "dddd, DD MMMM YYYY HH:mm", in Indonesian, as the device's clock
 * or the one of Western Indonesia shows it. "LL" and "LT" are the long date and the short time.
 * Gives '' for a missing moment.
 */
export function formatDate(moment: Moment, pattern: string, zone: 'device' | 'WIB' = 'device') {
  const date = toDate(moment);
  if (!date) return '';
  const offset = zone === 'WIB' ? WIB_MINUTES : -date.getTimezoneOffset();
  const clock = new Date(date.getTime() + offset * 60_000);
  return pattern
    .replace('LL', 'D MMMM YYYY')
    .replace('LT', 'HH.mm')
    .replace(TOKEN, (token) => TOKENS[token]?.(clock) ?? token);
}
