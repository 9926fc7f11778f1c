import { filterNsfp, filterNsfpReset, setFilterList } from '../actions';
import { filtersOf } from '../sorting';
import type { TaxScreenTools } from './state';

/** The tabs of serial numbers, and how their lists are sorted. */
export function tabs({ view, dispatch, getState }: TaxScreenTools) {
  /** Marks one way of sorting; -1 for none. */
  function setFilter(index: number) {
    const { filterList } = getState().tax;
    dispatch(setFilterList(filterList.map(({ title }, at) => ({ title, active: at === index }))));
  }

  return {
    setFilter,
    handleChangeStatus(statusIndex: number) {
      view.set({ statusIndex });
      dispatch(filterNsfpReset());
      dispatch(setFilterList(filtersOf(statusIndex)));
    },
    /** The search and the walkthrough leave choices behind that may be another tab's. */
    toggleModalFilter() {
      const { statusIndex, modalFilter } = view.get();
      dispatch(setFilterList(filtersOf(statusIndex)));
      setFilter(getState().tax.filterNsfp.index);
      view.set({ modalFilter: !modalFilter });
    },
    handleApplyFilter() {
      const { filterList, filterNsfp: applied } = getState().tax;
      const index = filterList.findIndex(({ active }) => active);
      // No list would load, and so none would report the sorting as done.
      if (index !== applied.index) dispatch(filterNsfp(index));
      view.set({ modalFilter: false });
    },
    /** Closed without applying: what is in force is marked again. */
    handleCloseModalFilter() {
      setFilter(getState().tax.filterNsfp.index);
      view.set({ modalFilter: false });
    },
    resetFilter() {
      setFilter(-1);
      dispatch(filterNsfpReset());
    },
  };
}
