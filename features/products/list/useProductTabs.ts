/*
 * Supplies the product list's tabs from the summary in the store, along with a counter that tells
 * the lists to load again. Focus resets the store's state before asking for summary and
 * categories, while a return raises the counter.
 */
import { useState } from 'react';
import { useOnFocus, useOnReturn } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import type { ProductSummaryEntry } from '../../../services/types/product';
import { getCategories, getSummaryProduct, resetDefaultState } from '../actions';

const NONE: ProductSummaryEntry[] = [];

/** The list's tabs with their counts, and what makes them load again. */
export function useProductTabs() {
  const dispatch = useAppDispatch();
  const summary = useAppSelector(({ productReducer }) => productReducer.summary);
  // Other screens empty the store's copy, and the tabs must outlast that.
  const [entries, setEntries] = useState(NONE);
  // Set while rendering. The comparison by reference ends it: on the next render both are the same
  // array.
  if (summary.isSuccess && summary.data !== entries) setEntries(summary.data);
  const [reloads, setReloads] = useState(0);

  const reload = () => setReloads((count) => count + 1);
  useOnFocus(() => {
    dispatch(resetDefaultState());
    void dispatch(getSummaryProduct());
    void dispatch(getCategories({}, 'init'));
  });
  useOnReturn(reload);

  return {
    tabs: entries.map(({ id = 0, name = '', count = 0 }) => ({
      key: id,
      title: `${name} (${count})`,
    })),
    reloads,
    refresh() {
      // Counts and rows come from separate requests, so a refresh has to start both.
      void dispatch(getSummaryProduct());
      reload();
    },
    failure: summary.isError ? summary.message : undefined,
  };
}
