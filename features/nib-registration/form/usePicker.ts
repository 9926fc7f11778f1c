import { useEffect, useEffectEvent, useState } from 'react';
import {
  useAppDispatch,
  useAppSelector,
  type AppState,
  type Thunk,
} from '../../../core/state/appState';
import type { PagedList } from '../../../core/state/pagedList';
import { PAGINATE_TYPE, type PaginateType } from '../../../foundation/constants/paging';
import { setRegisterNibAddressData, setRegisterNibKbliData } from '../../../foundation/lists';
import type { MasterQuery } from '../../../services/types/master';
import { getRegisterNibAddress, getRegisterNibKbli } from '../actions';
import { selectKbli, selectRegions } from '../selectors';

type Source<Row, Choice> = {
  select: (state: AppState) => PagedList<Row>;
  load: (query: MasterQuery, type?: PaginateType) => Thunk<Promise<unknown>>;
  choices: (rows: readonly Row[]) => Choice[];
};

/** A long list of the marketplace for an `InputSelectMain`: searched there, and page by page. */
function usePicker<Row, Choice>({ select, load, choices }: Source<Row, Choice>, step?: string) {
  const dispatch = useAppDispatch();
  const list = useAppSelector(select);
  const [keyword, setKeyword] = useState('');
  const { data, isLoading, hasNextPage, nextPage } = list;
  const search = keyword ? { keyword } : {};
  const loadFirst = () => void dispatch(load({ ...search, page: 1 }, PAGINATE_TYPE.RESET));
  const restart = useEffectEvent((_search: string, _step?: string) => loadFirst());
  useEffect(() => restart(keyword, step), [keyword, step]);
  return {
    data: choices(data),
    state: list,
    onSearchChange: setKeyword,
    onEndReached: () => {
      if (hasNextPage && !isLoading) void dispatch(load({ ...search, page: nextPage }));
    },
    // A list that failed to load has nothing to scroll: its next opening asks again.
    onSelectPress: () => {
      if (data.length === 0 && !isLoading) loadFirst();
    },
  };
}

/** Both steps of the form share the list, so each change of `step` loads it again. */
export const useRegionPicker = (step?: string) =>
  usePicker(
    { select: selectRegions, load: getRegisterNibAddress, choices: setRegisterNibAddressData },
    step,
  );

export const useKbliPicker = () =>
  usePicker({ select: selectKbli, load: getRegisterNibKbli, choices: setRegisterNibKbliData });
