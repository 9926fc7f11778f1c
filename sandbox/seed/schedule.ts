import type { ClosingSchedule } from './types.ts';

/** Nobody begins on holiday. */
export const schedule = (): ClosingSchedule => ({ is_closed: false, close_date: [] });
