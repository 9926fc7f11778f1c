/**
 * The marketplace's own time: the machine's, until a test moves it. A process has one clock, as it
 * has one `Date`; a new marketplace and every reset put it right again.
 */
let ahead = 0;

const DAY = 86_400_000;

export const now = () => Date.now() + ahead;
export const nowText = () => new Date(now()).toISOString();

const fromNow = (days: number) => new Date(now() + days * DAY).toISOString();
export const daysAgo = (days: number) => fromNow(-days);
export const daysAhead = (days: number) => fromNow(days);

/** The day of a moment in Jakarta, as "2026-03-31". */
export const dayOf = (moment: string | number) =>
  new Date(new Date(moment).getTime() + lengthOf({ hours: 7 })).toISOString().slice(0, 10);

/**
 * Whether a moment lies within the days that a request names, as "2026-03-31" or with a time behind
 * it. They are Jakarta's, whatever the clock of this machine.
 */
export function isWithin(moment: string, from = '', until = '') {
  const day = dayOf(moment);
  return day >= from.trim().slice(0, 10) && (!until || day <= until.trim().slice(0, 10));
}

export type Span = { days?: number; hours?: number; minutes?: number; seconds?: number };

export const lengthOf = ({ days = 0, hours = 0, minutes = 0, seconds = 0 }: Span) =>
  days * DAY + ((hours * 60 + minutes) * 60 + seconds) * 1000;

/** Moves the clock on by a span, or to a moment. */
export function moveClock(to: Span | string) {
  ahead = typeof to === 'string' ? Date.parse(to) - Date.now() : ahead + lengthOf(to);
}

export function resetClock() {
  ahead = 0;
}
