/*
 * Joins the stored notification lists to the screen: the chosen tab decides which list is shown
 * and which type is requested. Coming into focus refreshes the unread counts, returning reloads
 * the list, and a successful mark-all reloads it too. Rows, paging and counts live in the store,
 * while the tab is local state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useOnFocus, useOnReturn } from '../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { tellFailure } from '../../core/state/makeSure';
import { useStoredList } from '../../core/state/useStoredList';
import { getAllNotificationCenter, getCountUnreadNotif, markReadAllNotification } from './actions';

const LIMIT = 10;

/** The seller's notices: one of two lists, and how many of each are unread. */
export function useNotifications() {
  const dispatch = useAppDispatch();
  const [tab, setTab] = useState(0);
  const { transaction, update, unReadTrx, unReadUpdate, ...state } = useAppSelector(
    ({ notificationCenter }) => notificationCenter,
  );
  const type = tab === 0 ? 'transaction' : 'update';
  const { hasNextPage, nextPage, page } = tab === 0 ? transaction : update;
  const list = useStoredList({
    rows: tab === 0 ? transaction.transactionNotif : update.updateNotif,
    hasMore: hasNextPage,
    query: { type },
    keepsRows: true,
    // With page 3 shown and nextPage 4, 'loadmore' asks for page 4, 'pulldown' for page 1 and any
    // other kind for page 3 again. A list not loaded yet has page 0 and asks for 1.
    load: (kind) => {
      const isMore = kind === 'loadmore';
      // Each tab's rows are its own, also those of an earlier visit.
      const shown = kind === 'pulldown' ? 1 : page || 1;
      const params = { page: isMore ? nextPage : shown, limit: LIMIT, type };
      return dispatch(getAllNotificationCenter(params, isMore ? 'load-more' : 'SHOWN'));
    },
  });
  const count = () => void dispatch(getCountUnreadNotif());
  useOnFocus(count);
  useOnReturn(list.reload);
  // The effect event calls the current list.reload without making it a dependency, so the effect
  // below runs on a change of the flag and not whenever reload is a new function.
  const reload = useEffectEvent(list.reload);
  const { isSuccessMarkAll } = state;
  // The page that the reload brings sets the flag back to false, so the next mark-all turns it
  // true and fires this again.
  useEffect(() => {
    if (isSuccessMarkAll) reload();
  }, [isSuccessMarkAll]);
  // A count of 0 becomes undefined in the tabs.
  return {
    tab,
    setTab,
    tabs: [
      { key: 'transaction', title: 'Transaksi', count: unReadTrx || undefined },
      { key: 'update', title: 'Update', count: unReadUpdate || undefined },
    ],
    list: {
      ...list,
      // Stands after the spread so that it replaces the list's own onRetry, which it still calls
      // before counting again.
      onRetry() {
        list.onRetry();
        count();
      },
    },
    count,
    canMarkAll: unReadTrx + unReadUpdate > 0,
    isLoading: state.isLoading,
    markAll: () => void dispatch(markReadAllNotification()).then((outcome) => tellFailure(outcome)),
  };
}
