import type { Paginator } from '../http/reply';

export type NotificationItem = {
  id?: string | number;
  /** The list that holds it, and what a tap opens. */
  type?: 'transaction' | 'update' | 'info' | (string & {});
  /** Its category, which chooses the icon. */
  label?: string;
  title?: string;
  description?: string;
  createdAt?: string;
  hasRead?: boolean;
  url?: string | null;
  /** A picture's host and path, without a scheme. */
  banner?: string;
  payload?: { product_id?: string };
};

/** This list alone pages in its own way, without a `paginator`. */
export type NotificationPage = Omit<Paginator, 'itemCount' | 'pageCount' | 'prevPage'> & {
  docs?: NotificationItem[];
  totalPages?: number;
};

export type UnreadNotifCount = { total?: number; transaction?: number; update?: number };
