import { workerData } from 'node:worker_threads';

export type Os = 'android' | 'ios';

/** What the made-up phone is started with; `tells` prints each step and what shows after it. */
export type Start = { os: Os; bundle: string; road: string; tells: boolean };

export const start: Start = workerData;
export const isAndroid = start.os === 'android';
