/*
 * Makes the records of payouts to the seller's bank. A new withdrawal starts as Submitted with one
 * line of history, and the seeded ones are built on that same record and then moved on to a later
 * status. Their amounts are summed from the orders that share a fund, and the fund also gives the
 * payout its id, so orders and payouts can be matched.
 */
import { daysAgo, now, nowText } from '../clock.ts';
import type { Trade } from './account.types.ts';
import type { Order } from './order.types.ts';
import type { Fund } from './statuses.ts';
import type { SellerBankAccount, SellerIncome } from './types.ts';

/**
 * The starting value 0 makes an empty list add up to 0 rather than throw.
 */
export const incomeOf = (orders: Order[]) =>
  orders.reduce((sum, { seller_trx_fee }) => sum + seller_trx_fee.seller_gain, 0);

const ACCOUNT: SellerBankAccount = {
  account_name: 'PT MAJU JAYA SENTOSA',
  account_number: '1230045678901',
  bank_name: 'Bank Nusantara',
  bank_code: 'ID_NUSANTARA',
  is_valid: true,
  approval_status: 2,
};

/**
 * Hands out a copy, so that a change to one account's bank details doesn't reach ACCOUNT, which
 * withdrawals reads too.
 */
export const bank = (trade?: Trade): SellerBankAccount | undefined => trade && { ...ACCOUNT };

/** The payout that an order's income went with, as the seed names it. */
export const payoutOf = (fund: Fund | undefined) =>
  fund && [62, 64, 65].includes(fund) ? `WD-${fund}` : undefined;

/**
 * Keyed by payout status. A status that isn't here adds no title or note to its step, since
 * spreading undefined adds nothing.
 */
const STEPS: Record<string, { title: string; note: string }> = {
  Submitted: { title: 'Penarikan Diajukan', note: 'Menunggu diproses oleh bank.' },
  Processing: { title: 'Penarikan Diproses', note: 'Bank sedang mengirim dana ke rekening.' },
  Success: { title: 'Penarikan Selesai', note: 'Dana sudah masuk ke rekening.' },
  Failed: { title: 'Penarikan Gagal', note: 'Bank menolak penarikan.' },
};

/** A line of a payout's history. */
export const payoutStep = (status: string, createdAt: string, reason?: string) => ({
  createdAt,
  ...STEPS[status],
  reason,
  status,
});

/** Newest first: one under way, one that failed and one that reached the bank. */
export function withdrawals(trade?: Trade): SellerIncome[] {
  if (!trade) return [];
  // The fields after the spread replace those of a fresh withdrawal, so their order matters. For
  // fund 64 that gives WD-64, a Failed step of 4 days ago and, below it, a Submitted step of 5
  // days ago.
  const payout = (fund: Fund, status: string, days: number, reason?: string): SellerIncome => ({
    ...withdrawal(
      incomeOf(trade.orders.filter((order) => order.fund === fund)),
      ACCOUNT,
      payoutOf(fund),
    ),
    status,
    updatedAt: daysAgo(days),
    logs: [payoutStep(status, daysAgo(days), reason), payoutStep('Submitted', daysAgo(days + 1))],
  });
  return [
    payout(62, 'Processing', 1),
    payout(64, 'Failed', 4, 'INVALID_DESTINATION'),
    payout(65, 'Success', 9),
  ];
}

/**
 * The default id is worked out at the call, from the clock; it also applies when undefined is
 * passed.
 */
export function withdrawal(
  amount: number,
  bank: SellerBankAccount,
  id = `WD-${now()}`,
): SellerIncome {
  const { bank_name, account_number, account_name } = bank;
  const at = nowText();
  return {
    type: 'Withdraw',
    amount,
    status: 'Submitted',
    updatedAt: at,
    bank_account: { bank_name, account_number, account_name },
    disbursement_id: id,
    logs: [payoutStep('Submitted', at)],
  };
}
