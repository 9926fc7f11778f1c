import type { OrderFiles, TransactionOrder } from '../../services/types/order';
import type { DoneCheck } from './changeOrder';

// What an order shows once it has been changed, for `changeOrder`.

/**
 * No step of the seller's leads there: refused, canceled, expired, paid back, complained about, or
 * changed as the buyer wished.
 */
const ASIDE = [4, 9, 10, 15, 16, 17, 26, 27, 28, 30, 31, 32, 34];

export const stepOf = ({ status, status_id }: TransactionOrder) => status?.id ?? status_id;

export const isAt =
  (step: number): DoneCheck =>
  (now) =>
    stepOf(now) === step;

/** It has gone on from these steps. */
export function isPast(steps: readonly (number | undefined)[], now: TransactionOrder) {
  const step = stepOf(now);
  return step !== undefined && !steps.includes(step) && !ASIDE.includes(step);
}

export const hasNewFile =
  (kind: keyof OrderFiles): DoneCheck =>
  ({ files }, before) =>
    Boolean(files?.[kind]) && files?.[kind] !== before.files?.[kind];

/** A paid order stays where it is when it gets its tax invoice. */
export const isBilled: DoneCheck = (now, before) =>
  isPast([stepOf(before)], now) || hasNewFile('ppn')(now, before);
