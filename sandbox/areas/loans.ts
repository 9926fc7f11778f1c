/*
 * Reports on the loans a seller has: totals, monthly statistics, lists, details and the sum to pay
 * back today. loansOf pairs loans with their orders, filter narrows the pairs, and rowOf and
 * detailOf turn them into answers with amounts from figuresOf. Invoice loans and those against
 * purchase orders run through the same helpers but leave in differently named fields.
 */
import { dayOf, now } from '../clock.ts';
import { drawn } from '../files.ts';
import {
  daysUntil,
  dueOf,
  COLLECTING,
  figuresOf,
  financerOf,
  type LoanOfOrder,
  loansOf,
  showLoans,
  unpaidOf,
} from '../lending.ts';
import type { Api } from '../marketplace.ts';
import { contains, notFound, ok, page, type Query } from '../reply.ts';
import type { Account } from '../seed/account.types.ts';
import { FINANCERS, type Loan, STAGES } from '../seed/loans.ts';
import type { LoanEvaluation } from '../seed/types.ts';

/** The seller's own loans. Some of these answers come without the usual envelope. */
export function loans(api: Api) {
  // The summaries must be registered first. ownLoans ends with a route for my/:invoice, which
  // would otherwise take words such as badge or statistic for invoice numbers.
  summaries(api);
  ownLoans(api);
}

const my = '/seller/finance/my';

function summaries(api: Api) {
  api.get(`${my}/financing-summary`, (c) => {
    const invoice = unpaidOf(loansOf(c.var.account, 'invoice'));
    const po = unpaidOf(loansOf(c.var.account, 'po'));
    // No kind is given to loansOf, so the waiting sum covers loans against invoices and purchase
    // orders together.
    const waiting = loansOf(c.var.account).filter(({ loan }) => loan.stage === 'Diproses');
    return ok(c, {
      total_finance: invoice.all.amount + po.all.amount,
      total_finance_in_progress: waiting.reduce(
        (sum, { order, loan }) => sum + figuresOf(order, loan).approved,
        0,
      ),
      po_financing: { unpaid: po.all.amount, unpaid_in_due: po.due.amount },
      invoice_financing: { unpaid: invoice.all.amount, unpaid_in_due: invoice.due.amount },
    });
  });

  api.get(`${my}/statistic`, (c) => ok(c, evaluationOf(c.var.account)));

  // The two counts differ in scope: no stage is checked for invoice loans, while those against
  // purchase orders count once granted.
  api.get(`${my}/badge`, (c) =>
    ok(c, {
      number_of_inv_financing: loansOf(c.var.account, 'invoice').length,
      number_of_po_financing: grantedPo(c.var.account).length,
    }),
  );

  api.get(`${my}/vendors`, (c) =>
    ok(
      c,
      FINANCERS.map(({ slug, name }) => ({ value: slug, label: name })),
    ),
  );
  api.get(`${my}/po-financing/financier`, (c) =>
    c.json(FINANCERS.map((financer) => ({ id: financer.slug, ...financer }))),
  );

  api.get(`${my}/summary`, (c) => {
    const { all, due } = unpaidOf(loansOf(c.var.account, 'invoice'));
    return ok(c, {
      not_pay: { total: all.amount, invoice: all.count },
      not_pay_temp: { total: due.amount, invoice: due.count },
    });
  });

  api.get(`${my}/po-financing/summary`, (c) => {
    const { all, due } = unpaidOf(loansOf(c.var.account, 'po'));
    return ok(c, {
      unpaid_financing: { amount: all.amount, total: all.count },
      unpaid_in_due_date: { amount: due.amount, total: due.count },
    });
  });
}

function ownLoans(api: Api) {
  api.get(my, (c) => {
    const found = filter(loansOf(c.var.account, 'invoice'), c.req.query(), c.req.query('bank'));
    const rows = found.map((one) => ({ ...rowOf(one), bank_status: { label: one.loan.stage } }));
    return ok(c, page(c, 'finances', rows));
  });

  // This route and check-or-update stand above po-financing/:invoice, which would otherwise match
  // their last word as an invoice number.
  api.get(`${my}/po-financing/list`, (c) => {
    const { account } = c.var;
    const found = filter(grantedPo(account), c.req.query(), c.req.query('financier_id'));
    const rows = found.map((one) => ({
      ...rowOf(one),
      status: { label: one.loan.stage.toLowerCase() },
      financier_code: one.loan.slug,
    }));
    const answer = page(c, 'my_finances', rows);
    showLoans(account, answer.my_finances);
    return ok(c, answer);
  });

  api.get(`${my}/po-financing/check-or-update`, (c) => {
    const moved = loansOf(c.var.account, 'po').filter(({ loan }) => loan.hasMoved);
    const hasMoved = (invoice: string) => moved.some(({ loan }) => loan.invoice_number === invoice);
    const asked = c.req.queries('inv_numbers[]') ?? [];
    // The answers carry no invoice numbers, so the caller relies on their order: the first status
    // belongs to the first number asked. A number without a matching loan counts as unchanged.
    return c.json(asked.map((one) => ({ status: hasMoved(one) ? 'changed' : 'unchanged' })));
  });

  api.get(`${my}/po-financing/:invoice`, (c) => {
    const one = loanOf(c.var.account, c.req.param('invoice'), 'po');
    // The order's fields move to the top level of the answer, and status shrinks to its label.
    const { status, histories, order, ...values } = detailOf(one);
    const external_loan_no = `AKAD-${one.order.invoice_number}`;
    return c.json({
      ...order,
      status_histories: histories,
      po_financing: { ...values, external_loan_no, status_financing: status.label },
    });
  });

  // Who pays back today owes the interest of the days until today.
  api.get(`${my}/:invoice/repay`, (c) => {
    // Without a kind, the first loan with this invoice number is taken, whether invoice or po.
    const { order, loan } = loanOf(c.var.account, c.req.param('invoice'));
    // daysUntil counts below zero for a past moment, hence the minus. The days stop at the tenor:
    // with a tenor of 30, a loan from 10 days ago is charged for 10 days, one from 45 days ago for
    // 30.
    const days = Math.min(loan.tenor, -daysUntil(loan.at));
    // tenor comes after the spread so that the elapsed days replace the agreed ones.
    const { value_repayment } = figuresOf(order, { ...loan, tenor: days });
    return ok(c, { value_repayment });
  });

  api.get(`${my}/:invoice`, (c) => {
    const { order, ...values } = detailOf(loanOf(c.var.account, c.req.param('invoice'), 'invoice'));
    return ok(c, { ...order, ...values });
  });
}

/** Of the payment to the seller. */
const PROOFS = ['siup_file.png', 'skb_pph23_file.png'];

/** A purchase order's loan is the seller's own once it is granted. */
const grantedPo = (account: Account) =>
  loansOf(account, 'po').filter(({ loan }) => !['Diproses', 'Ditolak'].includes(loan.stage));

const loanOf = (account: Account, invoice: string, kind?: Loan['kind']) =>
  loansOf(account, kind).find(({ loan }) => loan.invoice_number === invoice) ??
  notFound('Pinjaman');

function filter(list: LoanOfOrder[], query: Query, slug: string | undefined) {
  // A status of 7 picks the first stage and 8 the second. Other text gives NaN, finds nothing by
  // index and is looked up by its lowercase name. An unknown or absent status leaves stage
  // undefined, which drops that condition.
  const { keyword, date = '', status } = query;
  // Invoice loans are filtered by a number, those against purchase orders by the stage's name.
  const stage = STAGES[Number(status) - 7] ?? STAGES.find((one) => one.toLowerCase() === status);
  // date works as a prefix of the loan's day, so 2024-05 finds a month and 2024-05-12 one day; an
  // absent date becomes an empty text, which fits whatever the day is.
  return list.filter(
    ({ loan, order }) =>
      (!stage || loan.stage === stage) &&
      (!slug || slug === 'all' || loan.slug === slug) &&
      dayOf(loan.at).startsWith(date) &&
      contains(`${order.sales_order_number} ${order.invoice_number}`, keyword),
  );
}

/**
 * A loan of kind po for invoice inv-7 becomes FIN-PO-INV-7.
 */
const numberOf = ({ kind, invoice_number }: Loan) => `FIN-${kind}-${invoice_number}`.toUpperCase();

function rowOf({ loan, order }: LoanOfOrder) {
  const financer = financerOf(loan.slug);
  return {
    finance_number: numberOf(loan),
    vso: order.sales_order_number,
    invoice_number: order.invoice_number,
    total: figuresOf(order, loan).approved,
    bank_process_date: loan.at,
    due_date: dueOf(loan),
    duration_day: loan.tenor,
    remaining_day: daysUntil(dueOf(loan)),
    icon: financer?.icon,
    bank_name: financer?.name,
  };
}

function detailOf({ loan, order }: LoanOfOrder) {
  // approved is taken out because the detail gives it as value_approved; the other figures are
  // spread into the answer.
  const { approved, ...figures } = figuresOf(order, loan);
  const name = financerOf(loan.slug)?.name;
  // docs and docs_date pair up by position, so both are built from PROOFS; at other stages both
  // are empty.
  const isPaidOut = ['Dicairkan', 'Lunas'].includes(loan.stage);
  // collect_fee has to stay below the spread: COLLECTING replaces the figure of that name, whose
  // own value goes out as paid_to_seller.
  return {
    order: {
      finance_number: numberOf(loan),
      invoice_number: order.invoice_number,
      price_total: order.price_total_buyer,
      price_subtotal_seller: order.price_subtotal_seller,
      paid_to_seller: figures.collect_fee,
      bank: { name, account_name: name, branch: 'Jakarta', account_number: '8808112233445566' },
      seller_name: order.seller?.name,
      buyer_name: order.buyer_name,
      vendor_name: name,
      docs: isPaidOut ? PROOFS.map(drawn) : [],
      docs_date: isPaidOut ? PROOFS.map(() => loan.at) : [],
    },
    vendor_name: name,
    loan_no: `K-${order.invoice_number}`,
    due_date: dueOf(loan),
    value_approved: approved,
    penalty: 0,
    ...figures,
    collect_fee: COLLECTING,
    status: { desc: `Pinjaman ${loan.stage.toLowerCase()}`, label: loan.stage },
    histories: loan.history,
  };
}

function evaluationOf({ loans: list }: Account): LoanEvaluation {
  // Counts by the month of loan.at, not by the day of the decision. Loans still in Diproses are
  // left out, and refused picks either Ditolak or the remaining stages.
  const count = (kind: Loan['kind'], refused: boolean, monthsAgo: number) => {
    const month = new Date(`${dayOf(now()).slice(0, 7)}-01`);
    // month stands on the first day, so stepping back can't spill over into the wrong month, as 31
    // March minus one month would. From January 2025, one month back gives December 2024.
    month.setUTCMonth(month.getUTCMonth() - monthsAgo);
    return list.filter(
      (loan) =>
        loan.kind === kind &&
        loan.stage !== 'Diproses' &&
        (loan.stage === 'Ditolak') === refused &&
        dayOf(loan.at).startsWith(month.toISOString().slice(0, 7)),
    ).length;
  };
  return {
    invoice_financing_statistic: {
      accepted_current_month: count('invoice', false, 0),
      accepted_last_month: count('invoice', false, 1),
      rejected_current_month: count('invoice', true, 0),
      rejected_last_month: count('invoice', true, 1),
    },
    po_financing_statistic: {
      accepted_by_financier_current_month: count('po', false, 0),
      accepted_by_financier_last_month: count('po', false, 1),
      rejected_by_financier_current_month: count('po', true, 0),
      rejected_by_financier_last_month: count('po', true, 1),
      accepted_by_buyer_current_month: count('po', false, 0),
      accepted_by_buyer_last_month: count('po', false, 1),
      rejected_by_buyer_current_month: 0,
      rejected_by_buyer_last_month: 0,
    },
  };
}
