import type { PagedList } from '../../core/state/pagedList';
import type { AvailableLoan } from '../../services/types/loan';

/** The orders that are open for one kind of financing. */
export type AvailableLoanList = PagedList<AvailableLoan> & {
  /** A further page is loading. */
  isLoadingMore: boolean;
};
