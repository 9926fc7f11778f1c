import type { ProtectedProcess } from './types.ts';

/** One-time codes: the last one, how many were sent, and when the first of them was. */
export const codes = (): Partial<
  Record<ProtectedProcess, { code: string; count: number; since: number }>
> => ({});

/** What a checked password or code opens, once. */
export const access = (): Record<string, ProtectedProcess> => ({});
