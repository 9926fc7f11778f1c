import { daysAgo, now, nowText } from '../clock.ts';
import type { Trade } from './account.types.ts';
import type { Order } from './order.types.ts';
import type { Fund } from './statuses.ts';
import type { SellerBankAccount, SellerIncome } from './types.ts';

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

export const bank = (trade?: Trade): SellerBankAccount | undefined => trade && { ...ACCOUNT };

/** The payout that an order's income went with, as the seed names it. */
export const payoutOf = (fund: Fund | undefined) =>
  fund && [62, 64, 65].includes(fund) ? `WD-${fund}` : undefined;

/** Newest first: one under way, one that failed and one that reached the bank. */
export function withdrawals(trade?: Trade): SellerIncome[] {
  if (!trade) return [];
  const payout = (fund: Fund, status: string, days: number, reason?: string): SellerIncome => ({
    ...withdrawal(
      incomeOf(trade.orders.filter((order) => order.fund === fund)),
      ACCOUNT,
      payoutOf(fund),
    ),
    status,
    updatedAt: daysAgo(days),
    logs: [
      { createdAt: daysAgo(days), title: status, note: 'Status penarikan', reason, status },
      { createdAt: daysAgo(days + 1), title: 'Submitted', note: 'Penarikan diajukan' },
    ],
  });
  return [
    payout(62, 'Processing', 1),
    payout(64, 'Failed', 5, 'INVALID_DESTINATION'),
    payout(65, 'Success', 14),
  ];
}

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
    logs: [{ createdAt: at, title: 'Submitted', note: 'Penarikan diajukan', status: 'Submitted' }],
  };
}
