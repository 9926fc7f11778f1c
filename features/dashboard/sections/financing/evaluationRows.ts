import { months } from '../../../../foundation/constants/dashboard';
import type { LoanEvaluation } from '../../../../services/types/dashboard';

export type FinancingKind = 'invoice' | 'po';

/** Whose answers there were to the seller's submissions, this month and the month before. */
export function evaluationRows(kind: FinancingKind, evaluation: LoanEvaluation) {
  const { invoice_financing_statistic: invoice, po_financing_statistic: po } = evaluation;
  // Of a seller without submissions the server may send null.
  const counts: Partial<Record<string, number>> = (kind === 'po' ? po : invoice) ?? {};
  const row = (name: string, field: string) => ({
    name,
    now: counts[`${field}_current_month`],
    before: counts[`${field}_last_month`],
  });
  if (kind === 'invoice') {
    return {
      accepted: [row('Disetujui penyedia pinjaman', 'accepted')],
      rejected: [row('Ditolak penyedia pinjaman', 'rejected')],
    };
  }
  return {
    accepted: [
      row('Disetujui Pembeli', 'accepted_by_buyer'),
      row('Disetujui penyedia pinjaman', 'accepted_by_financier'),
    ],
    rejected: [
      row('Ditolak Pembeli', 'rejected_by_buyer'),
      row('Ditolak penyedia pinjaman', 'rejected_by_financier'),
    ],
  };
}

/** "Des 2025" in January 2026. */
export function monthBefore(today: Date) {
  const before = new Date(today.getFullYear(), today.getMonth() - 1, 1);
  return `${months[before.getMonth()]} ${before.getFullYear()}`;
}
