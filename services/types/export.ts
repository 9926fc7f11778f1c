import type { Paginator } from '../http/reply';

/** An order report that the seller has asked for. */
export type ExportHistoryEntry = {
  created_at?: string;
  /** "Selesai", "Gagal", or another text while it is being prepared. */
  status_name?: string;
  /** With or without a scheme. */
  file_path?: string;
};

export type ExportHistory = { exports?: ExportHistoryEntry[]; paginator?: Paginator };

export type ExportOrdersRequest = {
  keyword: string;
  start_date: string;
  end_date: string;
  type: number | null;
  status: number | null;
};
