/*
 * Keeps the chosen sorting and period, turns them into a query and loads the matching pages into
 * the store. A choice goes through `choose`, which changes the query given to `useStoredList`; its
 * `load` dispatches the request, and the rows come back through the selector. The list is emptied
 * when the screen goes.
 */
import { useEffect, useState } from 'react';
import { useOnArrival, useOnLoss } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { paginateType } from '../../../core/state/pagedList';
import { useStoredList } from '../../../core/state/useStoredList';
import { setPaginationParams } from '../../../foundation/lists';
import { getCountUnreadNotif } from '../../notifications/actions';
import { getTransactionFeeList, getTransactionFeeListReset } from '../actions';
import { ANY_PERIOD, periodQuery, type Period } from './period';
import { sortQuery, type Sorting } from './sorting';

type Choice = { sorting?: Sorting; period: Period };

/** The monthly invoices, in the marketplace's order and of any month until the seller chooses. */
export function useTransactionFee() {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(({ transactionFee }) => transactionFee.list);
  const [{ sorting, period, count }, setChoice] = useState<Choice & { count: number }>({
    period: ANY_PERIOD,
    count: 0,
  });
  const choose = (more: Partial<Choice>) =>
    // The count makes it another search, also when the seller asks for the same again.
    setChoice((chosen) => ({ ...chosen, ...more, count: chosen.count + 1 }));

  // With "Nilai terkecil" and Februari 2024 this is sort "fee", sorttype "asc", period 2 and year
  // "2024". What is not chosen stays undefined.
  const query = { ...sortQuery(sorting), ...periodQuery(period) };
  const list = useStoredList({
    rows: stored.data,
    hasMore: stored.hasNextPage,
    query: { ...query, count },
    // The count is left out of the request; it only tells one search from the next.
    load: (load) => {
      const type = paginateType(load);
      return dispatch(getTransactionFeeList(setPaginationParams({ ...query }, stored, type), type));
    },
  });

  // Nothing is changed in the choice here, only the count rises, so the same search runs again.
  useOnLoss(stored.isSuccess || stored.isError, stored.isLoading, () => choose({}));
  useOnArrival(() => void dispatch(getCountUnreadNotif()));
  // The effect does nothing but return its cleanup, so the reset runs on unmount and the next
  // visit starts without old rows.
  useEffect(() => () => void dispatch(getTransactionFeeListReset()), [dispatch]);

  return {
    list,
    sorting,
    /** The same again takes the sorting away. */
    sortBy: (chosen: Sorting) =>
      choose({ sorting: chosen.id === sorting?.id ? undefined : chosen }),
    period,
    setPeriod: (chosen: Period) => choose({ period: chosen }),
  };
}
