import { useState } from 'react';
import { useOnReturn } from '../../core/navigation/useOnFocus';
import { recordKey } from '../../core/state/joinRows';
import { lacksSuccess } from '../../core/state/refusals';
import { useList } from '../../core/state/useList';
import type { Moment } from '../../foundation/dates';
import { DISBURSEMENT } from '../../services/disbursement';
import type { SellerIncome } from '../../services/types/income';
import {
  asDay,
  choose,
  filterGroups,
  historyQuery,
  rangeText,
  type FilterChoice,
  type HistoryQuery,
} from './filter/historyFilter';
import type { IncomeFlow } from './types';

const ALL: HistoryQuery = { type: '' };

/** Only withdrawals have a number, and not all of them. */
const nameOf = (entry: SellerIncome) => entry.disbursement_id || recordKey(entry);

/** The history of the balance, and what the seller narrows it by. */
export function useHistory(flow: IncomeFlow) {
  const [choice, setChoice] = useState<FilterChoice>({});
  const [startDate, setStartDate] = useState<Moment>(() => new Date());
  const [endDate, setEndDate] = useState<Moment>(startDate);
  const [finalDate, setFinalDate] = useState('');
  const [unfolded, setUnfolded] = useState<string>();
  // The count makes it another search, also when the seller asks for the same again.
  const [search, setSearch] = useState({ query: ALL, count: 0 });
  const list = useList({
    query: search,
    load: ({ page, query }) => DISBURSEMENT.getIncomeBalanceHistory(historyQuery(page, query)),
    rows: ({ sellerIncome }) => sellerIncome,
    refused: lacksSuccess,
  });
  useOnReturn(list.reload);

  function show(query: HistoryQuery) {
    setUnfolded(undefined);
    setSearch(({ count }) => ({ query, count: count + 1 }));
    flow.close();
  }

  return {
    list,
    /** Where the unfolded one is now: newer ones may have come above it. */
    indexDetail: list.data?.findIndex((entry) => nameOf(entry) === unfolded) ?? -1,
    onPressShowDetail(index: number) {
      const entry = list.data?.[index];
      const pressed = entry && nameOf(entry);
      setUnfolded((open) => (open === pressed ? undefined : pressed));
    },

    filterData: filterGroups(choice),
    startDate,
    endDate,
    finalDate,
    openBottomSheetFilter: () => flow.show('filter'),
    onPressFilter: (group: number, option: number) =>
      setChoice((chosen) => choose(chosen, group, option)),
    onPressShowResult() {
      const { type = '', status = '' } = choice;
      const days = { start_date: asDay(startDate), end_date: asDay(endDate ?? startDate) };
      show({ type, status, ...(finalDate && days) });
    },
    onPressResetFilter() {
      setChoice({});
      setFinalDate('');
      show(ALL);
    },
    onPressOpenCalendar: () => flow.show('dates', 650),
    onDateFilterChange: (date: Moment, kind: 'START_DATE' | 'END_DATE') =>
      kind === 'END_DATE' ? setEndDate(date) : setStartDate(date),
    onPressSubmitCalendar() {
      setFinalDate(rangeText(startDate, endDate));
      flow.show('filter', 600);
    },
  };
}
