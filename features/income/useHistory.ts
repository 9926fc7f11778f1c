import { useState } from 'react';
import { useOnReturn } from '../../core/navigation/useOnFocus';
import { recordKey } from '../../core/state/joinRows';
import { lacksSuccess } from '../../core/state/refusals';
import { useList } from '../../core/state/useList';
import type { Moment } from '../../foundation/dates';
import { DISBURSEMENT } from '../../services/disbursement';
import type { SellerIncome } from '../../services/types/income';
import {
  choose,
  daysOf,
  filterGroups,
  historyQuery,
  rangeText,
  type FilterChoice,
} from './filter/historyFilter';
import type { IncomeFlow } from './types';

/** Only withdrawals have a number, and not all of them. */
const nameOf = (entry: SellerIncome) => entry.disbursement_id || recordKey(entry);

/** The history of the balance, and what the seller narrows it by. */
export function useHistory(flow: IncomeFlow) {
  // The count makes it another search, also when the seller asks for the same again.
  const [search, setSearch] = useState({ choice: {} as FilterChoice, count: 0 });
  /** In the filter sheet, until "Tampilkan Hasil". */
  const [choice, setChoice] = useState(search.choice);
  /** In the calendar, until "Pilih". */
  const [[startDate, endDate], setDays] = useState<readonly [Moment, Moment]>([null, null]);
  const [unfolded, setUnfolded] = useState<string>();
  const list = useList({
    query: search,
    load: ({ page, choice: chosen }) =>
      DISBURSEMENT.getIncomeBalanceHistory(historyQuery(page, chosen)),
    rows: ({ sellerIncome }) => sellerIncome,
    refused: lacksSuccess,
  });
  useOnReturn(list.reload);

  function show(chosen: FilterChoice) {
    setUnfolded(undefined);
    setSearch(({ count }) => ({ choice: chosen, count: count + 1 }));
    flow.close();
  }

  return {
    list,
    isFiltered: Object.values(search.choice).some(Boolean),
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
    finalDate: rangeText(choice),
    openBottomSheetFilter() {
      setChoice(search.choice);
      flow.show('filter');
    },
    onPressFilter: (group: number, option: number) =>
      setChoice((chosen) => choose(chosen, group, option)),
    onPressShowResult: () => show(choice),
    onPressResetFilter: () => show({}),
    onPressOpenCalendar() {
      const start = choice.start_date ?? new Date();
      setDays([start, choice.end_date ?? start]);
      flow.show('dates', 650);
    },
    onDateFilterChange: (date: Moment, kind: 'START_DATE' | 'END_DATE') =>
      setDays(([start, end]) => (kind === 'END_DATE' ? [start, date] : [date, end])),
    onPressSubmitCalendar() {
      setChoice((chosen) => ({ ...chosen, ...daysOf(startDate, endDate) }));
      flow.show('filter', 600);
    },
    onCloseCalendar: () => flow.show('filter', 600),
  };
}
