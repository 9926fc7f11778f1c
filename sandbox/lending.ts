import { dayOf, now, nowText } from './clock.ts';
import type { Account } from './seed/account.types.ts';
import { FINANCERS, type Loan, SHARE } from './seed/loans.ts';
import type { Order } from './seed/order.types.ts';
import type { AvailableLoan, PoApplicationStatus } from './seed/types.ts';

const DAY = 86_400_000;

export const financerOf = (slug: string | undefined) =>
  FINANCERS.find((financer) => financer.slug === slug?.toLowerCase());

/** "1,2% per bulan" as a part of one. */
const monthlyOf = (slug: string | undefined) => {
  const percent = financerOf(slug)?.interest?.replace(',', '.') ?? '';
  return (Number.parseFloat(percent) || 0) / 100;
};

/** What the lender takes for collecting the money. */
export const COLLECTING = 25_000;

/** All amounts of a loan follow from the order's value and the lender's interest. */
export function figuresOf(order: Order, { tenor, slug }: Pick<Loan, 'tenor' | 'slug'>) {
  const approved = Math.round(order.price_total_buyer * SHARE);
  const interest = Math.round((approved * monthlyOf(slug) * tenor) / 30);
  const admin_fee = 150_000;
  return {
    approved,
    interest,
    admin_fee,
    value_repayment: approved + interest + COLLECTING,
    collect_fee: approved - admin_fee,
  };
}

export const dueOf = ({ at, tenor }: Loan) => new Date(Date.parse(at) + tenor * DAY).toISOString();

/** As the calendar counts them: tomorrow night is one day away. */
export const daysUntil = (date: string | undefined) =>
  date ? (Date.parse(dayOf(date)) - Date.parse(dayOf(now()))) / DAY : 0;

/** Loans of one kind, or all, each with its order. */
export function loansOf(account: Account, kind?: Loan['kind']) {
  return account.loans
    .filter((loan) => !kind || loan.kind === kind)
    .flatMap((loan) => {
      const order = account.orders.find((one) => one.invoice_number === loan.invoice_number);
      return order ? [{ loan, order }] : [];
    });
}

export type LoanOfOrder = ReturnType<typeof loansOf>[number];

const isUnpaid = ({ loan }: LoanOfOrder) => ['Diterima', 'Dicairkan'].includes(loan.stage);

/** What is still to be paid back, and the part of it that is due. */
export function unpaidOf(loans: LoanOfOrder[]) {
  const unpaid = loans.filter(isUnpaid);
  const due = unpaid.filter(({ loan }) => daysUntil(dueOf(loan)) <= 0);
  const sum = (list: LoanOfOrder[]) =>
    list.reduce((all, { order, loan }) => all + figuresOf(order, loan).value_repayment, 0);
  return {
    all: { amount: sum(unpaid), count: unpaid.length },
    due: { amount: sum(due), count: due.length },
  };
}

/** The seller has asked a lender for it. */
export function addLoan(
  account: Account,
  asked: Pick<Loan, 'invoice_number' | 'kind' | 'slug' | 'tenor' | 'application'>,
): Loan {
  const at = nowText();
  const history = [{ created_at: at, status: 'Diproses', notes: '' }];
  const loan: Loan = { ...asked, stage: 'Diproses', at, history };
  // Lists begin with the newest.
  account.loans.unshift(loan);
  return loan;
}

/** Credit orders that wait for the buyer's money, or, for the other kind, for their delivery. */
const OPEN = { invoice: [7, 18, 24, 29], po: [5, 37, 38] };

export function availableOf(account: Account, kind: Loan['kind']): AvailableLoan[] {
  const loans = loansOf(account, kind);
  return account.orders
    .filter((order) => order.payment_type === 'postpaid' && OPEN[kind].includes(order.status_id))
    .flatMap((order) => {
      const loan = loans.find((one) => one.order === order)?.loan;
      // A purchase order shows its progress; an invoice's loan moves to the seller's own once decided.
      const isDecided = loan && loan.stage !== 'Diproses';
      return isDecided && kind === 'invoice' ? [] : [available(order, loan)];
    });
}

function available(order: Order, loan: Loan | undefined): AvailableLoan {
  const status: PoApplicationStatus | null = loan?.application ?? null;
  return {
    invoice_number: order.invoice_number,
    vso: order.sales_order_number,
    grand_total: order.price_total_buyer,
    buyer_name: order.users?.profile?.name,
    buyer_group: order.buyer_name,
    created_at: order.createdAt,
    due_at: order.due_at,
    payment_remaining: daysUntil(order.due_at),
    payment_duration: Number(order.payment_term),
    product: order.products[0],
    vendors: FINANCERS.map(({ slug, type, icon }) => ({ slug, type, icon })),
    status,
    registration_status: 'approved',
    ...(loan && {
      tenor_proposed: loan.tenor,
      submitted_note: 'Pengajuan terkirim',
      rejected_reason: loan.rejected_reason,
      submitted_loan_to: financerOf(loan.slug)?.name,
    }),
  };
}

/** The seller's list is up to date with these orders' loans. */
export function showLoans(account: Account, rows: { invoice_number?: string }[]) {
  const shown = rows.map(({ invoice_number }) => invoice_number);
  for (const loan of account.loans) {
    if (shown.includes(loan.invoice_number)) loan.hasMoved = false;
  }
}
