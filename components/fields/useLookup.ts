import { useEffect, useRef, useState } from 'react';
import {
  useAppDispatch,
  useAppSelector,
  type AppState,
  type Thunk,
} from '../../core/state/appState';
import type { MasterQuery } from '../../services/types/master';

/** A list of the marketplace to choose from, as a slice holds it. */
export type Lookup<Item> = {
  /** "init" and "search" load the first page, "loadmore" the next one. */
  load: (query: MasterQuery, kind: 'init' | 'search' | 'loadmore') => Thunk<Promise<void>>;
  list: (state: AppState) => readonly Item[];
  isLoading: (state: AppState) => boolean;
  hasNextPage: (state: AppState) => boolean;
};

const PAUSE_MS = 800;
const SHORTEST = 3;

/** Such a list for a picker: searched at the marketplace, and growing as the seller scrolls. */
export function useLookup<Item>(lookup: Lookup<Item>) {
  const { load } = lookup;
  const dispatch = useAppDispatch();
  const data = useAppSelector(lookup.list);
  const isLoading = useAppSelector(lookup.isLoading);
  const hasNextPage = useAppSelector(lookup.hasNextPage);
  const [keyword, setKeyword] = useState('');
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const reload = (text = '') => {
    clearTimeout(pause.current);
    setKeyword(text);
    void dispatch(text ? load({ keyword: text }, 'search') : load({}, 'init'));
  };

  return {
    data,
    isLoading,
    onSearch: (text: string) => {
      clearTimeout(pause.current);
      // A picker that opens reports its empty search: the list that shows is the whole one already.
      if (!text && !keyword && data.length > 0) return;
      pause.current = setTimeout(() => reload(text.length < SHORTEST ? '' : text), PAUSE_MS);
    },
    onBottomReached: () => {
      if (!hasNextPage || isLoading) return;
      void dispatch(load(keyword ? { keyword } : {}, 'loadmore'));
    },
    /** The next opening starts from the whole list again. */
    onReset: () => reload(),
  };
}
