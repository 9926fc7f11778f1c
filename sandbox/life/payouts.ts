/*
 * Has the bank pay out the seller's withdrawals while they are still 'Submitted'.
 */
import type { Habit } from './live.ts';

export const payouts: Habit = (market, { user, withdrawals }) =>
  withdrawals
    .filter(({ status }) => status === 'Submitted')
    .map(({ disbursement_id = '' }) => ({
      what: disbursement_id,
      answer: () => market.act.bankPaysOut(user.email),
    }));
