import { daysAgo } from '../clock.ts';
import type { Trade } from './account.types.ts';
import type { ExportHistoryEntry } from './types.ts';

export type Report = Required<Pick<ExportHistoryEntry, 'created_at' | 'status_name'>> & {
  file_path?: string;
  /** The orders that it lists. */
  invoices: string[];
};

/** Order reports that the seller has asked for, newest first. */
export function reports(trade?: Trade): Report[] {
  if (!trade) return [];
  const invoices = trade.orders.map(({ invoice_number }) => invoice_number);
  return [{ created_at: daysAgo(9), status_name: 'Gagal', invoices }];
}
