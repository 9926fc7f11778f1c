import type { FetchStatus } from '../../core/state/requestState';
import type { NotificationItem } from '../../services/types/notification';

type Paging = {
  limit: number;
  totalPages: number;
  page: number;
  hasPrevPage: boolean;
  hasNextPage: boolean;
  nextPage: number | null;
};

export type NotificationCenterState = FetchStatus & {
  message: string;
  transaction: Paging & { transactionNotif: NotificationItem[] };
  update: Paging & { updateNotif: NotificationItem[] };
  /** From "mark all as read" until the next page: the screen reloads its list for it. */
  isSuccessMarkAll: boolean;
  unReadTrx: number;
  unReadUpdate: number;
};
