import { daysAgo, nowText } from '../clock.ts';
import type { Order } from './order.types.ts';
import type { Fund } from './statuses.ts';
import type { SellerBankAccount, SellerIncome } from './types.ts';

export const incomeOf = (orders: Order[]) =>
  orders.reduce((sum, { seller_trx_fee }) => sum + seller_trx_fee.seller_gain, 0);

/** The payouts that the orders' income tells of: one that reached the bank, one under way, one failed. */
export function sellerWithdrawals(orders: Order[], bank: SellerBankAccount): SellerIncome[] {
  const payout = (fund: Fund, status: string, days: number, reason?: string): SellerIncome => ({
    ...withdrawal(incomeOf(orders.filter((order) => order.fund === fund)), bank, `WD-${fund}`),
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

export function withdrawal(amount: number, bank: SellerBankAccount, id: string): SellerIncome {
  const { bank_name, account_number, account_name } = bank;
  const now = nowText();
  return {
    type: 'Withdraw',
    amount,
    status: 'Submitted',
    updatedAt: now,
    bank_account: { bank_name, account_number, account_name },
    disbursement_id: id,
    logs: [{ createdAt: now, title: 'Submitted', note: 'Penarikan diajukan', status: 'Submitted' }],
  };
}
