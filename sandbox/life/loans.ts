/*
 * Moves a loan on by one step whenever the buyer or the lender has to act.
 */
import type { Loan } from '../seed/loans.ts';
import type { Habit } from './live.ts';

export const loans: Habit = (market, account) =>
  account.loans.flatMap((loan) => {
    const step = nextStep(loan);
    const what = `${loan.kind} ${loan.invoice_number} ${step}`;
    return step ? [{ what, answer: () => void market.act[step](loan.invoice_number) }] : [];
  });

function nextStep({ stage, application }: Loan) {
  // The application comes before the stage: a loan can be 'Diproses' while the buyer hasn't
  // agreed, and the lender must not accept it then.
  if (application === 'rejected_buyer') return undefined;
  if (application === 'pending_buyer') return 'buyerAgreesToLoan';
  if (stage === 'Diproses') return 'lenderAccepts';
  return stage === 'Diterima' ? 'lenderPaysOut' : undefined;
}
