import { daysAgo } from '../clock.ts';
import type { Trade } from './account.types.ts';
import type { Loan } from './loans.ts';
import type { PoFinancingAccess } from './types.ts';

/** Loans against the seed's credit orders. */
export function loans(trade?: Trade): Loan[] {
  if (!trade) return [];
  return [
    loan('INV-0018', 'invoice', 'modal-nusantara', 'Diproses', 2),
    loan('INV-0020', 'invoice', 'amanah-syariah', 'Dicairkan', 12),
    loan('INV-0032', 'invoice', 'modal-nusantara', 'Lunas', 42),
    { ...loan('INV-0008', 'po', 'dana-cakrawala', 'Diproses', 2), application: 'pending_buyer' },
    { ...loan('INV-0016', 'po', 'dana-cakrawala', 'Dicairkan', 9), application: 'approved_buyer' },
    { ...loan('INV-0033', 'po', 'amanah-syariah', 'Lunas', 60), application: 'approved_buyer' },
  ];
}

export const poAccess = (trade?: Trade): PoFinancingAccess =>
  trade ? { allowed: true, status: { code: 'approved' } } : { allowed: false, status: null };

/** Whether the seller has agreed to the terms of purchase-order financing. */
export const poTerms = (trade?: Trade) => trade !== undefined;

/** Whether the seller knows that the documents suffice for this kind of financing. */
export const knowsFinancing = (trade?: Trade) => {
  const isKnown = trade !== undefined;
  return { invoice: isKnown, po: isKnown };
};

function loan(
  invoice_number: string,
  kind: Loan['kind'],
  slug: string,
  stage: Loan['stage'],
  days: number,
): Loan {
  const at = daysAgo(days);
  const history = [{ created_at: at, status: stage, notes: '' }];
  return { invoice_number, kind, slug, stage, tenor: 30, at, history };
}
