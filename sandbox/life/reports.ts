/*
 * Finishes reports one by one: only the first that is still 'Diproses' waits.
 */
import type { Habit } from './live.ts';

export const reports: Habit = (market, { user, reports }) =>
  reports
    .filter(({ status_name }) => status_name === 'Diproses')
    .slice(0, 1)
    .map(({ created_at }) => ({
      what: created_at,
      answer: () => void market.act.reportIsReady(user.email),
    }));
