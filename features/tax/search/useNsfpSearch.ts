import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { digitsOf } from '../../../foundation/text';
import type { NsfpRecord, NsfpStatusGroup } from '../../../services/types/tax';
import { resetSearch, searchNsfp } from '../actions';
import { useOnNumbersChanged } from '../numbers/useNsfpHandlers';
import { STATUS } from '../texts';

const SHORTEST = 3;

type Found = {
  _id: string;
  item: NsfpRecord;
  /** The state whose group it is in. */
  status: string;
  /** Above the first of a group. */
  title?: string;
};

const titleOf = (status: string) => STATUS.find(({ key }) => key === status)?.title ?? '';

function rowsOf(groups: readonly NsfpStatusGroup[]): Found[] {
  return groups.flatMap(({ _id: status = '', items = [] }) =>
    items.map((item, at) => ({
      _id: `${status} ${item._id ?? item.serial_number ?? at}`,
      item,
      status,
      title: at === 0 ? titleOf(status) : undefined,
    })),
  );
}

/** "002-40.00000021", as the app writes a number, is kept as its digits. */
const keywordOf = (text: string) => (/^[\s.-]*\d[\d\s.-]*$/.test(text) ? digitsOf(text) : text);

/** Searches the numbers of all states while the seller types. */
export function useNsfpSearch() {
  const dispatch = useAppDispatch();
  const [keyword, setKeyword] = useState('');
  const { data, isLoading, isSuccess, isError, message } = useAppSelector(({ tax }) => tax.search);
  const search = (text = keyword) => {
    void dispatch(searchNsfp({ status: 'all', keyword: keywordOf(text) }));
  };
  // The next visit starts empty.
  useEffect(() => () => void dispatch(resetSearch()), [dispatch]);
  useOnNumbersChanged(() => {
    if (isSuccess || isLoading) search();
  });

  return {
    keyword,
    /** Also for a short text, when the seller asks for it. */
    search: () => search(),
    type(text: string) {
      setKeyword(text);
      if (text.length < SHORTEST) dispatch(resetSearch());
      else search(text);
    },
    hasSearched: isSuccess,
    list: {
      data: isSuccess ? rowsOf(data) : undefined,
      isLoading,
      failure: isError ? message : undefined,
      onRetry: () => search(),
    },
  };
}
