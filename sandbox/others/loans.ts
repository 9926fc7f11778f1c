/*
 * Moves a loan along on behalf of the buyer and the lender. The buyer's answer goes through
 * `decide`, which writes `application`; the lender's steps go through `move`, which writes `stage`
 * and the history: Diproses, then Diterima or Ditolak, and from Diterima on to Dicairkan and
 * Lunas. Both find the loan with `loanIn`, which refuses a step out of turn, and end with a notice
 * to the seller.
 */
import { nowText } from '../clock.ts';
import type { Marketplace, OrderKey } from '../marketplace.ts';
import { notify } from '../notify.ts';
import type { Loan } from '../seed/loans.ts';
import type { PoApplicationStatus } from '../seed/types.ts';

// A loan is known by its order.

/** To a loan against the buyer's purchase order. */
export const buyerAgreesToLoan = (market: Marketplace, key: OrderKey) =>
  decide(market, key, 'approved_buyer', 'Pembeli Menyetujui Pinjaman');

export function buyerRefusesLoan(
  market: Marketplace,
  key: OrderKey,
  reason = 'Pembeli memilih membayar lebih cepat',
) {
  const { loan } = decide(market, key, 'rejected_buyer', 'Pembeli Menolak Pinjaman');
  loan.rejected_reason = reason;
}

export const lenderAccepts = (market: Marketplace, key: OrderKey) =>
  move(market, key, 'Diproses', 'Diterima');

export const lenderRefuses = (
  market: Marketplace,
  key: OrderKey,
  reason = 'Usaha Anda belum berjalan selama satu tahun',
) => move(market, key, 'Diproses', 'Ditolak', reason);

export const lenderPaysOut = (market: Marketplace, key: OrderKey) =>
  move(market, key, 'Diterima', 'Dicairkan');

export const lenderBooksRepayment = (market: Marketplace, key: OrderKey) =>
  move(market, key, 'Dicairkan', 'Lunas');

/**
 * The condition is part of the search, so among several loans of an order the first one that waits
 * for this step is taken. A loan in another state counts as none, and the error comes before
 * anything is changed. The account is that of the order's owner, not always the first seller's.
 */
function loanIn(market: Marketplace, key: OrderKey, isNext: (loan: Loan) => boolean) {
  const order = market.order(key);
  const account = market.ownerOf(order);
  const loan = account.loans.find(
    (one) => one.invoice_number === order.invoice_number && isNext(one),
  );
  if (!loan) throw new Error(`${order.invoice_number} has no loan that waits for this`);
  return { account, order, loan };
}

function decide(market: Marketplace, key: OrderKey, answer: PoApplicationStatus, title: string) {
  const found = loanIn(market, key, ({ application }) => application === 'pending_buyer');
  Object.assign(found.loan, { application: answer, hasMoved: true });
  tell(market, found, title);
  return found;
}

type Stage = Loan['stage'];

/**
 * `lenderPaysOut` asks for a loan in Diterima and leaves it in Dicairkan, so a second call finds
 * none and throws. The newest entry of the history stands first.
 */
function move(market: Marketplace, key: OrderKey, from: Stage, to: Stage, notes = '') {
  const found = loanIn(market, key, ({ stage }) => stage === from);
  Object.assign(found.loan, { stage: to, hasMoved: true });
  found.loan.history.unshift({ created_at: nowText(), status: to, notes });
  tell(market, found, `Pinjaman ${to}`);
}

function tell(market: Marketplace, found: ReturnType<typeof loanIn>, title: string) {
  const { account, order, loan } = found;
  const params = { invoice_number: order.invoice_number, type: loan.kind === 'po' ? 1 : 0 };
  notify(market, account, {
    title,
    description: `Pinjaman untuk pesanan ${order.sales_order_number}.`,
    data: { route_mobile: 'loan-detail', route_params_mobile: JSON.stringify(params) },
  });
}
