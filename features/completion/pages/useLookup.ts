import { useEffect, useRef, useState } from 'react';
import type { ChooseItem } from '../../../components/choices/ChooseItem';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import type { getBUMN } from '../actions';
import type { CompleteState } from '../types';

/** A list of the marketplace, as the slice holds it. */
export type Lookup<Item extends ChooseItem> = {
  load: typeof getBUMN;
  list: (state: CompleteState) => readonly Item[];
  isLoading: (state: CompleteState) => boolean;
  paginator: (state: CompleteState) => CompleteState['paginatorBUMN'];
};

const PAUSE_MS = 800;
const SHORTEST = 3;

/** Such a list for a picker: searched at the marketplace, and growing as the seller scrolls. */
export function useLookup<Item extends ChooseItem>(lookup: Lookup<Item>) {
  const { load, list, paginator } = lookup;
  const dispatch = useAppDispatch();
  const data = useAppSelector((state) => list(state.complete));
  const isLoading = useAppSelector((state) => lookup.isLoading(state.complete));
  const hasNextPage = useAppSelector((state) => paginator(state.complete)?.hasNextPage ?? false);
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
