/*
 * Reads the three category lists from the product form's state and pairs each with the action that
 * loads it. The ids in the chosen path decide what the second and third lists ask for, so a new
 * choice above changes the query below. The rows themselves stay in the shared store.
 */
import { useEffect } from 'react';
import { LEVELS } from '../../../components/categories/levels';
import type { CategoryChoice } from '../../../core/navigation/params';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import type { Outcome } from '../../../core/state/send';
import { useStoredList } from '../../../core/state/useStoredList';
import {
  categoryChildReset,
  categoryGrandReset,
  categoryReset,
  getCategories,
  getChild,
  getGrand,
} from '../actions';
import type { CategoryQuery, LoadType } from '../types';

type Load = (loadType: LoadType) => Promise<Outcome>;

/**
 * Without `load` a level has nothing to ask for, which is so while nothing is chosen above it. Any
 * kind of load but 'loadmore' is passed on as 'init'.
 */
function useLevel({ rows, paginator }: (typeof LEVELS)[number], query: object, load?: Load) {
  return useStoredList({
    rows: useAppSelector(({ addProductReducer }) => addProductReducer[rows]),
    hasMore: useAppSelector((state) => Boolean(state.addProductReducer[paginator]?.hasNextPage)),
    query,
    load: load && ((kind) => load(kind === 'loadmore' ? kind : 'init')),
  });
}

/**
 * The lists of the three levels: the first, or what a keyword finds on any, and what lies below each
 * chosen category. They are the product form's own, which gets them back empty.
 */
export function useCategoryLevels(query: CategoryQuery, path: readonly CategoryChoice[]) {
  const dispatch = useAppDispatch();
  // The first list is emptied on arrival, the two below on leaving.
  useEffect(() => {
    dispatch(categoryReset());
    return () => {
      dispatch(categoryChildReset());
      dispatch(categoryGrandReset());
    };
  }, [dispatch]);
  // With Busana alone in the path `second` is undefined, so the third level gets no `load`.
  const [first, second] = path.map(({ value }) => value);
  return [
    useLevel(LEVELS[0], query, (kind) => dispatch(getCategories(query, kind))),
    useLevel(
      LEVELS[1],
      { first },
      first ? (kind) => dispatch(getChild({}, first, kind)) : undefined,
    ),
    useLevel(
      LEVELS[2],
      { second },
      second ? (kind) => dispatch(getGrand({}, second, kind)) : undefined,
    ),
  ] as const;
}
