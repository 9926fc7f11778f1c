import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { useOnReturn } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector, type AppState } from '../../../core/state/appState';
import { useList } from '../../../core/state/useList';
import { showSnackbar } from '../../../foundation/notices';
import { TAX } from '../../../services/tax';
import type { NsfpListPage, NsfpRecord } from '../../../services/types/tax';
import { filterNsfpFailure, filterNsfpSuccess, getStatus } from '../actions';
import { sortOf } from '../sorting';
import { useOnNumbersChanged } from './useNsfpHandlers';

const PAGE = 10;

type Search = { status: string; index: number };

const load = ({ status, index, page }: Search & { page: number }) =>
  TAX.getNsfpList({ status, limit: PAGE, page, ...sortOf(status, index) });

/** The numbers in one state, sorted as the seller has chosen for all lists. */
export function useNsfpList(status: string) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<AppState>();
  const index = useAppSelector(({ tax }) => tax.filterNsfp.index);
  const isSorting = useAppSelector(({ tax }) => tax.filterNsfp.isLoading);
  const list = useList<NsfpListPage, NsfpRecord, Search>({
    load,
    query: { status, index },
    rows: ({ nsfpList }) => nsfpList,
    keepsRows: true,
  });
  const { isLoading, failure, onRefresh } = list;

  useOnNumbersChanged(onRefresh);
  useOnReturn(() => {
    onRefresh();
    // Every list that was opened reloads on the return.
    if (!getState().tax.status.isLoading) void dispatch(getStatus());
  });

  // What the list says is about the present sorting: an answer to the one before doesn't count.
  useEffect(() => {
    if (!isSorting || isLoading) return;
    dispatch(failure === undefined ? filterNsfpSuccess() : filterNsfpFailure());
  }, [dispatch, isSorting, isLoading, failure]);

  /** Rows of another sorting, as the present one couldn't be loaded. */
  const isOutdated = failure !== undefined && !list.hasMore && list.data !== undefined;
  const tell = useEffectEvent(() => showSnackbar({ text: failure ?? '' }));
  useEffect(() => {
    if (isOutdated) tell();
  }, [isOutdated]);

  return { list, isSorted: index !== -1 && !isSorting && !isOutdated };
}
