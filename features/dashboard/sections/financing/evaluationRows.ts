import { months } from '../../../../foundation/constants/dashboard';
import type { LoanEvaluation } from '../../../../services/types/dashboard';

export type FinancingKind = 'invoice' | 'po';

type Row = { name: string; now?: number; before?: number };

/** Whose answers there were to the seller's submissions, this month and the month before. */
export function evaluationRows(kind: FinancingKind, evaluation: LoanEvaluation) {
  // Of a seller without submissions the server may send null.
  const invoice = evaluation.invoice_financing_statistic ?? {};
  const po = evaluation.po_financing_statistic ?? {};
  const byFinancer = kind === 'po' ? ofPurchaseOrders(po) : ofInvoices(invoice);
  const accepted: Row[] = [{ name: 'Disetujui penyedia pinjaman', ...byFinancer.accepted }];
  const rejected: Row[] = [{ name: 'Ditolak penyedia pinjaman', ...byFinancer.rejected }];
  if (kind === 'po') {
    accepted.unshift({
      name: 'Disetujui Pembeli',
      now: po.accepted_by_buyer_current_month,
      before: po.accepted_by_buyer_last_month,
    });
    rejected.unshift({
      name: 'Ditolak Pembeli',
      now: po.rejected_by_buyer_current_month,
      before: po.rejected_by_buyer_last_month,
    });
  }
  return { accepted, rejected };
}

const ofInvoices = (counts: NonNullable<LoanEvaluation['invoice_financing_statistic']>) => ({
  accepted: { now: counts.accepted_current_month, before: counts.accepted_last_month },
  rejected: { now: counts.rejected_current_month, before: counts.rejected_last_month },
});

const ofPurchaseOrders = (counts: NonNullable<LoanEvaluation['po_financing_statistic']>) => ({
  accepted: {
    now: counts.accepted_by_financier_current_month,
    before: counts.accepted_by_financier_last_month,
  },
  rejected: {
    now: counts.rejected_by_financier_current_month,
    before: counts.rejected_by_financier_last_month,
  },
});

/** "Des 2025" in January 2026. */
export function monthBefore(today: Date) {
  const before = new Date(today.getFullYear(), today.getMonth() - 1, 1);
  return `${months[before.getMonth()]} ${before.getFullYear()}`;
}
