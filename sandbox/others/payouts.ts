import { nowText } from '../clock.ts';
import type { Account, Marketplace } from '../marketplace.ts';
import { announce } from '../notify.ts';
import { moveFund, moveTo } from '../orderFlow.ts';
import type { SellerIncome } from '../seed/types.ts';
import { payoutStep } from '../seed/withdrawals.ts';

/** The money is on the seller's account; without an e-mail the first seller's. */
export function bankPaysOut(market: Marketplace, seller?: string) {
  const { account, payout, orders } = running(market, seller);
  write(payout, 'Success');
  for (const order of orders) {
    moveFund(order, 65);
    if (order.status_id === 21) moveTo(market, order, 11, { by: 'Sistem' });
  }
  tell(market, account, 'Penarikan Saldo Berhasil');
}

/** The money comes back into the balance. Any other reason than a wrong account is a fault. */
export function bankRefuses(market: Marketplace, reason = 'INVALID_DESTINATION', seller?: string) {
  const { account, payout, orders } = running(market, seller);
  write(payout, 'Failed', reason);
  const code = reason === 'INVALID_DESTINATION' ? 'WRONG_BANK_ACCOUNT' : 'GENERAL_ERROR';
  for (const order of orders) moveFund(order, 64, code);
  tell(market, account, 'Penarikan Saldo Gagal');
}

/** The newest payout that the bank hasn't answered, and the orders whose income it is. */
function running(market: Marketplace, seller?: string) {
  const account = market.account(seller);
  const payout = account.withdrawals.find(({ status = '' }) =>
    ['Submitted', 'Processing'].includes(status),
  );
  if (!payout) throw new Error('No payout waits for the bank');
  const orders = account.orders.filter(({ payout_id }) => payout_id === payout.disbursement_id);
  return { account, payout, orders };
}

function write(payout: SellerIncome, status: string, reason?: string) {
  const createdAt = nowText();
  Object.assign(payout, { status, reason, updatedAt: createdAt });
  payout.logs = [payoutStep(status, createdAt, reason), ...(payout.logs ?? [])];
}

const tell = (market: Marketplace, account: Account, title: string) =>
  announce(market, account, title, 'income-balance-detail', 'Lihat riwayat pada Saldo Pendapatan.');
