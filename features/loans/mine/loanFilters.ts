import type { SortFilterOption } from '../../../components/loans/ModalSortFilter';

/** What the seller filters one of the two lists by. */
export type LoanFilters = {
  keyword: string;
  date: Date | '';
  status: SortFilterOption | null;
  bank: SortFilterOption | null;
};

export const NO_FILTERS: LoanFilters = { keyword: '', date: '', status: null, bank: null };
