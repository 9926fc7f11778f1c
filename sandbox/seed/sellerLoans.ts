import { daysAgo } from '../clock.ts';
import type { Loan } from './loans.ts';

/** Loans against the seed's credit orders. */
export function sellerLoans(): Loan[] {
  return [
    loan('INV-0018', 'invoice', 'modal-nusantara', 'Diproses', 2),
    loan('INV-0020', 'invoice', 'amanah-syariah', 'Dicairkan', 12),
    loan('INV-0032', 'invoice', 'modal-nusantara', 'Lunas', 42),
    { ...loan('INV-0008', 'po', 'dana-cakrawala', 'Diproses', 2), application: 'pending_buyer' },
    { ...loan('INV-0016', 'po', 'dana-cakrawala', 'Dicairkan', 9), application: 'approved_buyer' },
    { ...loan('INV-0033', 'po', 'amanah-syariah', 'Lunas', 60), application: 'approved_buyer' },
  ];
}

function loan(
  invoice_number: string,
  kind: Loan['kind'],
  slug: string,
  stage: Loan['stage'],
  days: number,
): Loan {
  return { invoice_number, kind, slug, stage, tenor: 30, at: daysAgo(days) };
}
