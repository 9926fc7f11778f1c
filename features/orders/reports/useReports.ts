/*
 * Connects the report history in the store to the paged list components.
 */
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { paginateType } from '../../../core/state/pagedList';
import { useStoredList } from '../../../core/state/useStoredList';
import { setPaginationParams } from '../../../foundation/lists';
import { getExportHistory } from '../actions';

/** The reports that the seller has asked for, newest first. */
export function useReports() {
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => state.transaction.exportHistory);
  return useStoredList({
    rows: stored.data,
    hasMore: stored.hasNextPage,
    // The kind of load is translated into a paging type, which both sets the page parameters and
    // goes along with the action, so the two always agree.
    load: (load) => {
      const type = paginateType(load);
      return dispatch(getExportHistory(setPaginationParams({}, stored, type), type));
    },
  });
}
